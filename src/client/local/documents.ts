import { gql } from '@/client/gql';
import type { Operation } from '@/client/operations';
import type { LocalState } from './LocalState';

/**
 * The compiler can't look into the template text, so it doesn't notice if a document selects other
 * fields than those named here: change both together.
 */
type LocalDocument<Field extends keyof LocalState> = Operation<Pick<LocalState, Field>, Record<string, never>>;

const fieldQuery = <Field extends keyof LocalState>(field: Field): LocalDocument<Field> => gql`{ ${field} @client }`;

/**
 * Plain text, so that three documents share one selection. A subfield that's selected but missing
 * from a cached address leaves the whole result incomplete.
 */
const address = `
  address @client {
    id
    postalCode
    neighborhood
    street
    number
    complement
    city {
      id
      name
      state {
        federativeUnit
      }
    }
    type
    coordinates {
      lat
      lng
    }
    main
  }
`;

/** The values with which a first start begins; all other fields are missing until they're written. */
export const INITIAL_DATA_QUERY: LocalDocument<keyof typeof initialData> = gql`
  {
    token @client
    ${address}
    store @client
    unit @client
    deliveryType @client
    tutorialDone @client
    tutorialPointsDone @client
    cartSummaryRemark @client
    cardResponse @client
    tokenizedCard @client
  }
`;
/**
 * `satisfies` checks the values but keeps the exact set of keys, from which the query above takes
 * its type. A key added here needs its field in that text too.
 */
export const initialData = {
  token: null,
  address: null,
  store: null,
  unit: null,
  deliveryType: null,
  tutorialDone: false,
  tutorialPointsDone: false,
  cartSummaryRemark: null,
  cardResponse: null,
  tokenizedCard: null,
} satisfies Partial<LocalState>;

/** The fields that are saved between runs: no tokens, which are stored separately, and no cards. */
export const SAVED_DATA_QUERY: Operation<Partial<LocalState>, Record<string, never>> = gql`
  {
    ${address}
    deliveryType @client
    store @client
    unit @client
    screenOpen @client
    shopType @client
    tutorialDone @client
    tutorialPointsDone @client
    searchTerms @client
    cartSummaryRemark @client
    installDate @client
    lastReviewDate @client
  }
`;

export const RECENT_SEARCHES = fieldQuery('searchTerms');
export const SCREEN_OPEN = fieldQuery('screenOpen');
export const TUTORIAL_DONE_QUERY = fieldQuery('tutorialDone');
export const TUTORIAL_POINTS_DONE_QUERY = fieldQuery('tutorialPointsDone');
export const TOKEN_QUERY = fieldQuery('token');
export const REFRESH_TOKEN_QUERY = fieldQuery('refreshToken');
export const CHATBOT_TOKEN_QUERY = fieldQuery('chatbotToken');

export const ADDRESS_QUERY: LocalDocument<'address'> = gql`
  {
    ${address}
  }
`;

export const DELIVERY_TYPE_QUERY = fieldQuery('deliveryType');
export const STORE_QUERY = fieldQuery('store');
export const UNIT_QUERY = fieldQuery('unit');
export const SHOP_TYPE_QUERY = fieldQuery('shopType');

/**
 * Null is a complete result, but an object needs both subfields: a `card` without `installments`
 * reads as undefined in the hooks.
 */
export const GET_CARD_QUERY: LocalDocument<'cardResponse'> = gql`
  {
    cardResponse @client {
      card
      installments
    }
  }
`;

export const GET_TOKENIZED_CARD: LocalDocument<'tokenizedCard'> = gql`
  {
    tokenizedCard @client {
      id
      installments
      securityCode
    }
  }
`;

export const CART_SUMMARY_REMARK_QUERY = fieldQuery('cartSummaryRemark');

/**
 * There's no initial value for this date, so the hooks return undefined until one is written or
 * restored.
 */
export const GET_INSTALL_DATE: LocalDocument<'installDate'> = gql`
  query GetInstallDate {
    installDate @client
  }
`;

export const GET_LAST_REVIEW_DATE: LocalDocument<'lastReviewDate'> = gql`
  query GetLastReviewDate {
    lastReviewDate @client
  }
`;
