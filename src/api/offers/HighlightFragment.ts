/*
 * Holds the texts, images and minimum offer count of a highlighted offer, for queries to spread.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { HighlightFragment } from '@/api/types.generated';

export const HIGHLIGHT_FRAGMENT: Fragment<HighlightFragment> = gql`
  fragment HighlightFragment on AppHighlightedOffer {
    id
    bannerImage
    displayTitle
    iconImage
    minOffersToShow
  }
`;
