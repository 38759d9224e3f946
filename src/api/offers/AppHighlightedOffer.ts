/*
 * Fetches a highlighted offer by type, unit or its own id, with the fields of HIGHLIGHT_FRAGMENT.
 * The variables are all optional.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { AppHighlightedOfferQuery, AppHighlightedOfferQueryVariables } from '@/api/types.generated';
import { HIGHLIGHT_FRAGMENT } from './HighlightFragment';

/**
 * The fragment's definition has to follow the query, as a spread needs it in the same document.
 */
export const APP_HIGHLIGHTED_OFFER_QUERY: Operation<AppHighlightedOfferQuery, AppHighlightedOfferQueryVariables> = gql`
  query AppHighlightedOffer($type: HighlightedOfferType, $unitErpId: String, $appHighlightedOfferId: String) {
    appHighlightedOffer(type: $type, unitErpId: $unitErpId, id: $appHighlightedOfferId) {
      ...HighlightFragment
    }
  }
  ${HIGHLIGHT_FRAGMENT}
`;

export const useAppHighlightedOfferQuery = queryHook(APP_HIGHLIGHTED_OFFER_QUERY);
