import type { CustomUrlType, ProductSortByType, SalesType } from '@/api/enums.generated';

type NoParams = Record<string, never>;
interface IdParams {
  id: string;
}
interface OfferFilters {
  type?: SalesType | 'activatable';
  flash?: boolean;
  cashback?: boolean;
}
interface AddressFormParams {
  /** The address to edit; without it, the form creates a new one. */
  id?: string;
  firstTime?: boolean;
  saveOnCache?: boolean;
  origin?: 'addressSheet' | 'configuration';
}

/** The params of each route. */
export interface RouteParams {
  offers_schedule: { scheduleId?: string; campaignId?: string; omniCampaignId?: string; highlightedOfferId?: string };
  cashback: NoParams;
  cashback_activation: NoParams;
  club_home: NoParams;
  club_shopping_list_details: { id: string };
  economizer: NoParams;
  economizer_details: IdParams;
  flyer_screen: NoParams;
  flyer_details: IdParams;
  club_offers: OfferFilters;
  offers_activated: OfferFilters;
  offers_product_details: IdParams;
  points: NoParams;
  points_history: NoParams;
  points_tutorial: NoParams;
  voucher_activation: { id: string; points: string; money: string; expiration: string };
  raffle: NoParams;
  raffle_detail: IdParams;
  raffle_products_group: { raffle_id: string; group_id: string };
  raffle_rules: { raffle_id: string };
  raffle_rules_web_view: { url: string };
  coupons_wallet: NoParams;
  coupons_history: NoParams;
  coupon_details: { id: string; inactivation?: boolean };
  coupons_register: NoParams;
  loyalty_card: NoParams;
  favorites: NoParams;

  auth: {
    /** Set if the login should return to the previous screen, not open the home. */
    redirecting?: boolean;
    form?: 'contacts';
  };
  change_password: NoParams;
  config: NoParams;
  stores: NoParams;
  store_details: IdParams & { /** The flag in whose theme it's shown. */ flagId?: string };
  contact_us: NoParams;
  external_site: { uri?: string; customUrl?: CustomUrlType | (string & {}) };
  my_addresses: NoParams;
  my_profile: NoParams;
  notifications: NoParams;
  register: { type: 'EMAIL' | 'CPF' | 'CNPJ'; username: string };
  select_store_new: { autoSelectStore?: boolean; gestureEnabled?: boolean };
  shopping_lists: NoParams;
  how_app_works: { firstTime?: boolean; lastStep?: boolean };
  unavaliable: NoParams;
  update: NoParams;
  work_us: NoParams;

  address_form: AddressFormParams;
  address_form_modal: AddressFormParams;
  barcode_scanner: NoParams;
  cart: NoParams;
  checkout: NoParams;
  checkout_payment_method: NoParams;
  checkout_summary: NoParams;
  combo: IdParams;
  delivery_type: { firstTime?: boolean };
  delivery_mode: { showWarning?: boolean; isInitialFlow?: boolean; isRedirecting?: boolean };
  select_address: NoParams;
  department: NoParams;
  home: NoParams;
  orders: NoParams;
  order_details: { id: string; /** Set at the end of a checkout: Back then leads home. */ next?: string };
  order_review: { id: string; openByHome?: boolean };
  pix: { id: string; /** Set if it should close by going back to the previous screen. */ back?: boolean };
  product_details: IdParams;
  search: {
    q?: string;
    departmentId?: string;
    subdepartmentId?: string;
    sortBy?: ProductSortByType;
    brandIds?: string[];
    minimumPrice?: number;
    maximumPrice?: number;
    slugPage?: string;
  };
  select_store: { type?: 'coord' | 'postalCode'; postalCode?: string; latitude?: number; longitude?: number };
  shopping_list_details: { id: string };

  more: NoParams;
  tab_menu: { screen?: `tab_${string}`; params?: object };
  main_stack: NoParams;
}

export type RouteName = keyof RouteParams;

/** The params may be omitted if the screen requires none. */
export type RouteArguments<Name extends RouteName> = {} extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];
