/** Local state, which no query fetches. It's at the root of the cache, so that screens re-render when it changes. */
export interface LocalState {
  token: string | null;
  refreshToken: string | null;
  chatbotToken: string | null;
  address: LocalAddress | null;
  deliveryType: 'DELIVERY' | 'PICK_UP' | null;
  store: { id: string } | null;
  unit: { _id: string } | null;
  /** Undefined until a side of the app has been opened: that's how the first start is recognised. */
  screenOpen: ScreenOpenTypes;
  shopType: ShopTypes;
  tutorialDone: boolean;
  tutorialPointsDone: boolean;
  searchTerms: string[];
  cartSummaryRemark: string | null;
  cardResponse: { card: unknown; installments: number | null } | null;
  tokenizedCard: { id: string; installments: number | null; securityCode: string } | null;
  installDate: string;
  lastReviewDate: string;
}

export interface LocalAddress {
  __typename?: 'ConsumerAddress';
  id: string;
  postalCode: string | null;
  neighborhood: string | null;
  street: string | null;
  number: string | null;
  complement: string | null;
  city: { id: string; name: string | null; state: { federativeUnit: string | null } | null } | null;
  type: 'HOME' | 'WORK' | 'OTHER' | null;
  coordinates: { lat: number; lng: number } | null;
  main: boolean | null;
}

/** The side of the app that was opened last. */
export const ScreenOpenTypes = { InPlace: 'in_place', Ecommerce: 'ecommerce' } as const;
export type ScreenOpenTypes = (typeof ScreenOpenTypes)[keyof typeof ScreenOpenTypes];

export const ShopTypes = { InPlace: 'in_place', Ecommerce: 'ecommerce' } as const;
export type ShopTypes = (typeof ShopTypes)[keyof typeof ShopTypes];
