import type { CustomUrlType, ProductSortByType, SalesType } from '@/api/enums.generated';

type None = Record<string, never>;
interface Identified {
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

/** The params of every route, by the name with which it's opened. */
export interface RouteParams {
  offers_schedule: { scheduleId?: string; campaignId?: string; omniCampaignId?: string; highlightedOfferId?: string };
  cashback: None;
  cashback_activation: None;
  club_home: None;
  club_shopping_list_details: { id: string };
  economizer: None;
  economizer_details: Identified;
  flyer_screen: None;
  flyer_details: Identified;
  club_offers: OfferFilters;
  offers_activated: OfferFilters;
  offers_product_details: Identified;
  points: None;
  points_history: None;
  points_tutorial: None;
  voucher_activation: { id: string; points: string; money: string; expiration: string };
  raffle: None;
  raffle_detail: Identified;
  raffle_products_group: { raffle_id: string; group_id: string };
  raffle_rules: { raffle_id: string };
  raffle_rules_web_view: { url: string };
  coupons_wallet: None;
  coupons_history: None;
  coupon_details: { id: string; inactivation?: boolean };
  coupons_register: None;
  loyalty_card: None;
  favorites: None;

  auth: {
    /** Set by a screen that requires a login, which then returns there. */ redirecting?: boolean;
    form?: 'contacts';
  };
  change_password: None;
  config: None;
  stores: None;
  store_details: Identified & { /** The brand whose theme it has. */ flagId?: string };
  contact_us: None;
  external_site: { uri?: string; customUrl?: CustomUrlType | (string & {}) };
  my_addresses: None;
  my_profile: None;
  notifications: None;
  register: { type: 'EMAIL' | 'CPF' | 'CNPJ'; username: string };
  select_store_new: { autoSelectStore?: boolean; gestureEnabled?: boolean };
  shopping_lists: None;
  how_app_works: { firstTime?: boolean; lastStep?: boolean };
  unavaliable: None;
  update: None;
  work_us: None;

  address_form: AddressFormParams;
  address_form_modal: AddressFormParams;
  barcode_scanner: None;
  cart: None;
  checkout: None;
  checkout_payment_method: None;
  checkout_summary: None;
  combo: Identified;
  delivery_type: { firstTime?: boolean };
  delivery_mode: { showWarning?: boolean; isInitialFlow?: boolean; isRedirecting?: boolean };
  select_address: None;
  department: None;
  home: None;
  orders: None;
  order_details: { id: string; /** Set at the end of a checkout: Back then leads home. */ next?: string };
  order_review: { id: string; openByHome?: boolean };
  pix: { id: string; /** Set if it should close by going back to the previous screen. */ back?: boolean };
  product_details: Identified;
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

  more: None;
  tab_menu: { screen?: `tab_${string}`; params?: object };
  main_stack: None;
}

export type RouteName = keyof RouteParams;

/** The params may be omitted if the screen requires none. */
export type RouteArguments<Name extends RouteName> = {} extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];
