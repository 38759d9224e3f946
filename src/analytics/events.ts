/** Names of events for Mixpanel. */
export const EEventName = {
  APP_OPEN: 'App open',
  APP_NAVIGATION: 'App navigation',
  CASHBACK_ACTIVATE: 'Cashback activate',
  CASHBACK_DEACTIVATED: 'Cashback deactivate',
  BANNER_CLICK: 'Banner click',
  POPUP_CLICK: 'PopUp click',
  ADD_COUPON_TO_WALLET: 'Add coupon to wallet',
  COUPON_ACTIVATED: 'Coupon activated',
  COUPON_DEACTIVATED: 'Coupon deactivated',
  SHARE_OFFER: 'Share offer',
  LINK_CLICK: 'Link Clicked',
  FAVORITE_OFFER: 'Favorite offer',
  SEARCH: 'Search',
  FILTERS_APPLIED: 'Filters applied',
  VOUCHER_CANCELED: 'Voucher canceled',
  VOUCHER_ACTIVATED: 'Voucher activated',
  OFFER_LONG_PRESS: 'Offer long press',
} as const;
/**
 * Shares its name with the constant, so one import serves as both value and type. The type is the
 * union of the texts, such as 'Share offer', not of keys such as `SHARE_OFFER`.
 */
export type EEventName = (typeof EEventName)[keyof typeof EEventName];

/**
 * Sent as `AppType` with Mixpanel events.
 */
export const ETypeApp = { PHYGITAL: 'Phygital', CLUB: 'Club', ECOMMERCE: 'Ecommerce' } as const;
export const EPlatform = { ANDROID: 'Android', IOS: 'IOS', WEB: 'Web' } as const;

/** Names of the app's own events for Facebook. */
export const EVENTS = {
  SCREEN: 'Tela',
  FLYER: 'Encarte Digital',
  LOGIN: 'Login',
  CREATE_ACCOUNT: 'Criou Conta',
  PURCHASE: 'Pedido Realizado',
  OFFER_ACTIVATE: 'Ativou Oferta',
  SEARCH: 'Buscou Por',
  ADD_TO_CART: 'Adicionou ao Carrinho',
} as const;
/**
 * A union of the texts that Facebook receives: `SCREEN` is logged as 'Tela'. Changing a text
 * changes the event's name there.
 */
export type EVENTS = (typeof EVENTS)[keyof typeof EVENTS];
