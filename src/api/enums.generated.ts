/**
 * Gives the schema's enums a runtime form and a type form under the same name. Each constant is an
 * object whose keys equal its values, and the type after it is the union of those values.
 * TypeScript keeps values and types apart, so one ordinary import brings in both, while a
 * type-only import can't be used to read members. Unlike with a TypeScript `enum`, a plain literal
 * such as 'HOME' fits the type directly. Nothing here checks data at runtime.
 */
export const AddressType = {
  HOME: 'HOME',
  OTHER: 'OTHER',
  WORK: 'WORK'
} as const;

/**
 * `keyof typeof` gives the keys, and indexing by them gives the values: 'HOME' | 'OTHER' | 'WORK'.
 * Without `as const` above, the values would widen and this would be just `string`.
 */
export type AddressType = typeof AddressType[keyof typeof AddressType];
/**
 * Includes the three members of `WebComponent`, so a value of that type fits here, but not the
 * other way round.
 */
export const AppComponent = {
  BANNERS: 'BANNERS',
  BOTTOM_MENU: 'BOTTOM_MENU',
  DEPARTMENTS_CAROUSEL: 'DEPARTMENTS_CAROUSEL',
  FEATURED_TITLE: 'FEATURED_TITLE',
  HEADER: 'HEADER',
  LOGO_BACKGROUND: 'LOGO_BACKGROUND',
  OFFER_GRADIENT: 'OFFER_GRADIENT',
  PRODUCT_CARD: 'PRODUCT_CARD',
  RAFFLE_DETAIL_HEADER: 'RAFFLE_DETAIL_HEADER',
  SHORTCUTS: 'SHORTCUTS',
  SIDE_MENU: 'SIDE_MENU',
  STORE_DISTANCE_TAG: 'STORE_DISTANCE_TAG',
  TRIGGERS: 'TRIGGERS',
  TUTORIAL: 'TUTORIAL'
} as const;

export type AppComponent = typeof AppComponent[keyof typeof AppComponent];
/**
 * Has the same members as `SalesType` except `club`. A `SalesType` therefore has to be narrowed
 * before it is used as this type.
 */
export const AppSaleDetailsType = {
  cashback_absolute: 'cashback_absolute',
  cashback_percentage: 'cashback_percentage',
  combo: 'combo',
  cross_sell: 'cross_sell',
  general: 'general',
  percentage: 'percentage',
  personalized: 'personalized',
  points: 'points',
  progressive: 'progressive',
  takepay: 'takepay',
  unrestricted: 'unrestricted'
} as const;

export type AppSaleDetailsType = typeof AppSaleDetailsType[keyof typeof AppSaleDetailsType];
/**
 * A subset of `ConsumerAcceptedTermType`, which adds the communication, promotion and
 * responsibility terms.
 */
export const AppTermType = {
  ECOMMERCE: 'ECOMMERCE',
  LOYALTY: 'LOYALTY',
  RAFFLE_TALVEXMAIS: 'RAFFLE_TALVEXMAIS'
} as const;

export type AppTermType = typeof AppTermType[keyof typeof AppTermType];
/**
 * Differs from `UpdateStatus` in case and in wording: 'FORCED' here is 'forced' there, and
 * `NO_RECOMMENDED` has no namesake. Comparing the two directly never matches.
 */
export const AppUpdateType = {
  FORCED: 'FORCED',
  NO_RECOMMENDED: 'NO_RECOMMENDED',
  RECOMMENDED: 'RECOMMENDED'
} as const;

export type AppUpdateType = typeof AppUpdateType[keyof typeof AppUpdateType];
/**
 * `ALL` is a value of its own, so a filter for `MOBILE` that tests equality alone leaves out
 * banners marked `ALL`.
 */
export const BannerDevice = {
  ALL: 'ALL',
  DESKTOP: 'DESKTOP',
  MOBILE: 'MOBILE'
} as const;

export type BannerDevice = typeof BannerDevice[keyof typeof BannerDevice];
/**
 * `HOME` is a separate member, not a group that covers the three longer names; compare whole
 * values rather than prefixes.
 */
export const BannerType = {
  HOME: 'HOME',
  HOME_BODY: 'HOME_BODY',
  HOME_HEADER: 'HOME_HEADER',
  HOME_MAIN: 'HOME_MAIN'
} as const;

export type BannerType = typeof BannerType[keyof typeof BannerType];
export const ButtonType = {
  MENU: 'MENU',
  SHORTCUT: 'SHORTCUT',
  TRIGGER: 'TRIGGER'
} as const;

export type ButtonType = typeof ButtonType[keyof typeof ButtonType];
/**
 * Three outcomes, so a boolean can't hold them: testing for "not `VALID`" treats a check that
 * couldn't be made like a card that failed it.
 */
export const CardValidationType = {
  INVALID: 'INVALID',
  VALID: 'VALID',
  VALIDATION_UNAVAILABLE: 'VALIDATION_UNAVAILABLE'
} as const;

export type CardValidationType = typeof CardValidationType[keyof typeof CardValidationType];
export const CartDeliveryType = {
  DELIVERY: 'DELIVERY',
  PICK_UP: 'PICK_UP'
} as const;

export type CartDeliveryType = typeof CartDeliveryType[keyof typeof CartDeliveryType];
/**
 * Has the same members as `OnlinePaymentGateway`. The types are unions of equal strings, so
 * TypeScript accepts one for the other; a member added to just one ends that.
 */
export const CartOnlinePaymentMethod = {
  CREDIT_CARD: 'CREDIT_CARD',
  DEBIT_CARD: 'DEBIT_CARD',
  PAGSEGURO: 'PAGSEGURO',
  PICPAY: 'PICPAY',
  PIX: 'PIX'
} as const;

export type CartOnlinePaymentMethod = typeof CartOnlinePaymentMethod[keyof typeof CartOnlinePaymentMethod];
/**
 * Tells when payment is made, not by which means; `CartOnlinePaymentMethod` lists the means for
 * the online case.
 */
export const CartPaymentType = {
  ONLINE: 'ONLINE',
  UPON_DELIVERY: 'UPON_DELIVERY'
} as const;

export type CartPaymentType = typeof CartPaymentType[keyof typeof CartPaymentType];
export const CashbackHistoryType = {
  ACQUIRED: 'ACQUIRED',
  ADJUSTMENT: 'ADJUSTMENT',
  EXPIRED: 'EXPIRED',
  USED: 'USED'
} as const;

export type CashbackHistoryType = typeof CashbackHistoryType[keyof typeof CashbackHistoryType];
/**
 * `HIGHLIGHTED_OFFERS` and `HIGHLIGHTED_OFFERS_IMPRESSION` are separate values, so a prefix match
 * would mix the two.
 */
export const ClickTargetType = {
  EXTERNAL_BANNER: 'EXTERNAL_BANNER',
  FLYER_NOTIFICATION: 'FLYER_NOTIFICATION',
  HIGHLIGHTED_OFFERS: 'HIGHLIGHTED_OFFERS',
  HIGHLIGHTED_OFFERS_IMPRESSION: 'HIGHLIGHTED_OFFERS_IMPRESSION',
  INTERNAL_BANNER: 'INTERNAL_BANNER',
  LIST_SHARING: 'LIST_SHARING',
  NOTIFICATION: 'NOTIFICATION',
  SALES_NOTIFICATION: 'SALES_NOTIFICATION'
} as const;

export type ClickTargetType = typeof ClickTargetType[keyof typeof ClickTargetType];
export const CompositionColor = {
  MINIMAL: 'MINIMAL',
  PRIMARY: 'PRIMARY',
  SECONDARY: 'SECONDARY'
} as const;

export type CompositionColor = typeof CompositionColor[keyof typeof CompositionColor];
/**
 * Wider than `AppTermType`: a value of this type needs a check before it can be passed where that
 * one is expected.
 */
export const ConsumerAcceptedTermType = {
  COMMUNICATION: 'COMMUNICATION',
  ECOMMERCE: 'ECOMMERCE',
  LOYALTY: 'LOYALTY',
  PROMOTION: 'PROMOTION',
  RAFFLE_TALVEXMAIS: 'RAFFLE_TALVEXMAIS',
  RESPONSIBILITY: 'RESPONSIBILITY'
} as const;

export type ConsumerAcceptedTermType = typeof ConsumerAcceptedTermType[keyof typeof ConsumerAcceptedTermType];
/**
 * Same three values as `AddressType`, so the two types are interchangeable to the compiler
 * although they are declared apart.
 */
export const ConsumerAddressType = {
  HOME: 'HOME',
  OTHER: 'OTHER',
  WORK: 'WORK'
} as const;

export type ConsumerAddressType = typeof ConsumerAddressType[keyof typeof ConsumerAddressType];
/**
 * The values go over the wire exactly as written, so 'BRASIL' must not be respelled as 'BRAZIL'.
 */
export const Country = {
  ARGENTINA: 'ARGENTINA',
  BRASIL: 'BRASIL',
  URUGUAY: 'URUGUAY'
} as const;

export type Country = typeof Country[keyof typeof Country];
/**
 * `MenuCustomUrlType` holds four of these six values, so code that handles this type needs two
 * more cases.
 */
export const CustomUrlType = {
  ADEKZ: 'ADEKZ',
  CARRINHO_CERTO: 'CARRINHO_CERTO',
  CRMALL: 'CRMALL',
  CUPOM_VERDE: 'CUPOM_VERDE',
  TALVEX_MAIS: 'TALVEX_MAIS',
  VIP_COMMERCE: 'VIP_COMMERCE'
} as const;

export type CustomUrlType = typeof CustomUrlType[keyof typeof CustomUrlType];
/**
 * Listed alphabetically, not by length: `DAY` comes before `HOUR`. Don't derive a size from the
 * position.
 */
export const DurationScale = {
  DAY: 'DAY',
  HOUR: 'HOUR',
  MONTH: 'MONTH',
  YEAR: 'YEAR'
} as const;

export type DurationScale = typeof DurationScale[keyof typeof DurationScale];
export const EcommercePersonType = {
  LEGAL: 'LEGAL',
  NATURAL: 'NATURAL'
} as const;

export type EcommercePersonType = typeof EcommercePersonType[keyof typeof EcommercePersonType];
export const EcommerceSource = {
  APP: 'APP',
  ECOMMERCE: 'ECOMMERCE',
  QUORVAPROMO: 'QUORVAPROMO',
  QZR: 'QZR'
} as const;

export type EcommerceSource = typeof EcommerceSource[keyof typeof EcommerceSource];
export const EcommerceUserGender = {
  F: 'F',
  M: 'M',
  U: 'U'
} as const;

export type EcommerceUserGender = typeof EcommerceUserGender[keyof typeof EcommerceUserGender];
/**
 * These values are in mixed case, unlike most enums here, so a comparison with 'NONE' or 'PARTIAL'
 * fails.
 */
export const ErrorsTypes = {
  None: 'None',
  Partial: 'Partial',
  Total: 'Total'
} as const;

export type ErrorsTypes = typeof ErrorsTypes[keyof typeof ErrorsTypes];
export const HighlightedOfferType = {
  DEFAULT: 'DEFAULT',
  EXPANDED: 'EXPANDED'
} as const;

export type HighlightedOfferType = typeof HighlightedOfferType[keyof typeof HighlightedOfferType];
export const HomeNotificationType = {
  POPUP: 'POPUP',
  TOP: 'TOP'
} as const;

export type HomeNotificationType = typeof HomeNotificationType[keyof typeof HomeNotificationType];
/**
 * The values are lower case with an underscore in `zip_code`; upper-casing them would produce
 * strings that the type doesn't hold.
 */
export const LogisticType = {
  geo: 'geo',
  region: 'region',
  zip_code: 'zip_code'
} as const;

export type LogisticType = typeof LogisticType[keyof typeof LogisticType];
export const MediaType = {
  IMAGE: 'IMAGE',
  VIDEO: 'VIDEO'
} as const;

export type MediaType = typeof MediaType[keyof typeof MediaType];
export const MenuButtonIconType = {
  EXTERNAL: 'EXTERNAL',
  INTERNAL: 'INTERNAL'
} as const;

export type MenuButtonIconType = typeof MenuButtonIconType[keyof typeof MenuButtonIconType];
/**
 * Has the members of `MenuButtonIconType` and `NONE`. A button type can thus be absent by value,
 * which an icon type can't express.
 */
export const MenuButtonType = {
  EXTERNAL: 'EXTERNAL',
  INTERNAL: 'INTERNAL',
  NONE: 'NONE'
} as const;

export type MenuButtonType = typeof MenuButtonType[keyof typeof MenuButtonType];
/**
 * Each value here also fits `CustomUrlType`; the reverse needs a check.
 */
export const MenuCustomUrlType = {
  ADEKZ: 'ADEKZ',
  CARRINHO_CERTO: 'CARRINHO_CERTO',
  CRMALL: 'CRMALL',
  VIP_COMMERCE: 'VIP_COMMERCE'
} as const;

export type MenuCustomUrlType = typeof MenuCustomUrlType[keyof typeof MenuCustomUrlType];
/**
 * Holds both 'ANDROID' and 'android', and both 'IOS' and 'ios', as distinct values. Code that
 * tests for a platform has to cover both spellings, since `OS.IOS === OS.ios` is false.
 */
export const OS = {
  ANDROID: 'ANDROID',
  IOS: 'IOS',
  OTHERS: 'OTHERS',
  WINDOWS_PHONE: 'WINDOWS_PHONE',
  android: 'android',
  ios: 'ios'
} as const;

export type OS = typeof OS[keyof typeof OS];
/**
 * Equal to `CartOnlinePaymentMethod` member for member, so keep a switch over either one in step
 * with the other.
 */
export const OnlinePaymentGateway = {
  CREDIT_CARD: 'CREDIT_CARD',
  DEBIT_CARD: 'DEBIT_CARD',
  PAGSEGURO: 'PAGSEGURO',
  PICPAY: 'PICPAY',
  PIX: 'PIX'
} as const;

export type OnlinePaymentGateway = typeof OnlinePaymentGateway[keyof typeof OnlinePaymentGateway];
/**
 * Only the upper-case names, so the lower-case members of `OS` don't fit. `LoyaltyCard` requires
 * this type for its `deviceOsType` variable.
 */
export const OperatingSystemType = {
  ANDROID: 'ANDROID',
  IOS: 'IOS'
} as const;

export type OperatingSystemType = typeof OperatingSystemType[keyof typeof OperatingSystemType];
/**
 * The order is alphabetical, not the course of an order: `DELIVERED` comes before `IN_SEPARATION`.
 * Progress can't be worked out by comparing positions.
 */
export const OrderStatus = {
  AWAITING_PAYMENT: 'AWAITING_PAYMENT',
  AWAITING_SEPARATION: 'AWAITING_SEPARATION',
  CANCELED: 'CANCELED',
  DELIVERED: 'DELIVERED',
  DENIED: 'DENIED',
  IN_SEPARATION: 'IN_SEPARATION',
  OUT_FOR_DELIVERY: 'OUT_FOR_DELIVERY',
  PACKED: 'PACKED',
  REFUNDED: 'REFUNDED',
  UNDER_ANALYSIS: 'UNDER_ANALYSIS'
} as const;

export type OrderStatus = typeof OrderStatus[keyof typeof OrderStatus];
/**
 * Mixes purchase, voucher and points events in one list. `VOUCHER_CANCELED` is also the name of an
 * analytics event in `completedEvent.ts`, but the two types are separate.
 */
export const PointsHistoryEventType = {
  POINTS_BLOCKED: 'POINTS_BLOCKED',
  POINTS_CAMPAIGN: 'POINTS_CAMPAIGN',
  POINTS_EXPIRED: 'POINTS_EXPIRED',
  POINTS_READJUSTED: 'POINTS_READJUSTED',
  PURCHASE: 'PURCHASE',
  PURCHASE_CANCELED: 'PURCHASE_CANCELED',
  VOUCHER_CANCELED: 'VOUCHER_CANCELED',
  VOUCHER_EXPIRED: 'VOUCHER_EXPIRED',
  VOUCHER_PURCHASED: 'VOUCHER_PURCHASED'
} as const;

export type PointsHistoryEventType = typeof PointsHistoryEventType[keyof typeof PointsHistoryEventType];
export const PositionType = {
  DIVIDED: 'DIVIDED',
  FULL: 'FULL'
} as const;

export type PositionType = typeof PositionType[keyof typeof PositionType];
/**
 * The five-day limit is part of the value's name, not a number that code can read.
 * `SaleExpirationType` has its own spelling for the sale's case.
 */
export const ProductExpirationType = {
  EXPIRED: 'EXPIRED',
  EXPIRES_IN_5_DAYS: 'EXPIRES_IN_5_DAYS',
  NON_EXPIRED: 'NON_EXPIRED'
} as const;

export type ProductExpirationType = typeof ProductExpirationType[keyof typeof ProductExpirationType];
/**
 * Not interchangeable with `SortingOptions`: `ALPHABETICAL_ASC` is `ALPHABETICALLY_ASC` there and
 * `LOWER_PRICE` has the counterpart `SMALLER_PRICE`. Only `RELEVANCE` is spelled alike in both.
 */
export const ProductSortByType = {
  ALPHABETICAL_ASC: 'ALPHABETICAL_ASC',
  ALPHABETICAL_DESC: 'ALPHABETICAL_DESC',
  HIGHER_PRICE: 'HIGHER_PRICE',
  LOWER_PRICE: 'LOWER_PRICE',
  RELEVANCE: 'RELEVANCE'
} as const;

export type ProductSortByType = typeof ProductSortByType[keyof typeof ProductSortByType];
export const ProductType = {
  UNIT: 'UNIT',
  WEIGHT: 'WEIGHT'
} as const;

export type ProductType = typeof ProductType[keyof typeof ProductType];
export const Providers = {
  GoogleMapsProvider: 'GoogleMapsProvider',
  HereMapsProvider: 'HereMapsProvider'
} as const;

export type Providers = typeof Providers[keyof typeof Providers];
export const RaffleAccelerationOperation = {
  ADD: 'ADD',
  MULTIPLY: 'MULTIPLY'
} as const;

export type RaffleAccelerationOperation = typeof RaffleAccelerationOperation[keyof typeof RaffleAccelerationOperation];
/**
 * Status of a prize, not of the raffle. `PROCESSING_WINNERS` is also in `RaffleStatus`, so that
 * string alone doesn't tell which of the two it came from.
 */
export const RafflePrizeStatus = {
  AWAITING_RAFFLE_DATE: 'AWAITING_RAFFLE_DATE',
  GIVEN: 'GIVEN',
  PROCESSING_WINNERS: 'PROCESSING_WINNERS'
} as const;

export type RafflePrizeStatus = typeof RafflePrizeStatus[keyof typeof RafflePrizeStatus];
export const RaffleStatus = {
  FINISHED: 'FINISHED',
  ONGOING: 'ONGOING',
  PROCESSING_WINNERS: 'PROCESSING_WINNERS',
  SCHEDULED: 'SCHEDULED'
} as const;

export type RaffleStatus = typeof RaffleStatus[keyof typeof RaffleStatus];
/**
 * `BY_COUPON_TOTAL_VALUE` is a prefix of three other members, so match by equality; `startsWith`
 * would catch all four.
 */
export const RaffleType = {
  BY_COUPON_TOTAL_VALUE: 'BY_COUPON_TOTAL_VALUE',
  BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT: 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT',
  BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT_GROUPS_WITH_CUMULATIVE: 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT_GROUPS_WITH_CUMULATIVE',
  BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT: 'BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT',
  BY_SELECTED_ITEMS_QUANTITY: 'BY_SELECTED_ITEMS_QUANTITY',
  BY_SELECTED_ITEMS_VALUE: 'BY_SELECTED_ITEMS_VALUE'
} as const;

export type RaffleType = typeof RaffleType[keyof typeof RaffleType];
/**
 * Has the same three-way split as `ProductExpirationType`, but shares no value with it.
 */
export const SaleExpirationType = {
  ON_SALE: 'ON_SALE',
  OUT_OF_SALE: 'OUT_OF_SALE',
  SALE_EXPIRES_IN_5_DAYS: 'SALE_EXPIRES_IN_5_DAYS'
} as const;

export type SaleExpirationType = typeof SaleExpirationType[keyof typeof SaleExpirationType];
export const SalesFilter = {
  ACTIVATABLE: 'ACTIVATABLE',
  ACTIVATED: 'ACTIVATED',
  ADDITIONAL_POINTS_RATE: 'ADDITIONAL_POINTS_RATE',
  CASHBACK: 'CASHBACK'
} as const;

export type SalesFilter = typeof SalesFilter[keyof typeof SalesFilter];
/**
 * Adds `club` to the members of `AppSaleDetailsType`, so a mapping keyed by that type has no entry
 * for it.
 */
export const SalesType = {
  cashback_absolute: 'cashback_absolute',
  cashback_percentage: 'cashback_percentage',
  club: 'club',
  combo: 'combo',
  cross_sell: 'cross_sell',
  general: 'general',
  percentage: 'percentage',
  personalized: 'personalized',
  points: 'points',
  progressive: 'progressive',
  takepay: 'takepay',
  unrestricted: 'unrestricted'
} as const;

export type SalesType = typeof SalesType[keyof typeof SalesType];
export const SingUpConfirmationChannel = {
  EMAIL: 'EMAIL',
  PLATFORM: 'PLATFORM',
  SMS: 'SMS'
} as const;

export type SingUpConfirmationChannel = typeof SingUpConfirmationChannel[keyof typeof SingUpConfirmationChannel];
/**
 * Wider than `ProductSortByType`, with sorts by discount, end time and favourited date as well as
 * a random order. Convert between the two by an explicit mapping.
 */
export const SortingOptions = {
  ALPHABETICALLY_ASC: 'ALPHABETICALLY_ASC',
  ALPHABETICALLY_DESC: 'ALPHABETICALLY_DESC',
  BIGGER_DISCOUNT: 'BIGGER_DISCOUNT',
  END_TIME_ASC: 'END_TIME_ASC',
  FAVORITED_DATE_ASC: 'FAVORITED_DATE_ASC',
  FAVORITED_DATE_DESC: 'FAVORITED_DATE_DESC',
  RANDOM: 'RANDOM',
  RELEVANCE: 'RELEVANCE',
  SMALLER_PRICE: 'SMALLER_PRICE'
} as const;

export type SortingOptions = typeof SortingOptions[keyof typeof SortingOptions];
/**
 * `UnitType` with `ALL` added. Since `ALL` names no single kind, a value of this type has to be
 * narrowed before it is used as a `UnitType`.
 */
export const StoreType = {
  ALL: 'ALL',
  CLUB: 'CLUB',
  ECOMMERCE: 'ECOMMERCE',
  PHYGITAL: 'PHYGITAL'
} as const;

export type StoreType = typeof StoreType[keyof typeof StoreType];
export const TrackedActivity = {
  ACTIVE: 'ACTIVE',
  BACKGROUND: 'BACKGROUND',
  INACTIVE: 'INACTIVE'
} as const;

export type TrackedActivity = typeof TrackedActivity[keyof typeof TrackedActivity];
/**
 * The values for the optional `typeMessage` of `SendEmailToTheCompany`.
 */
export const TypeMessage = {
  CONTACT_US: 'CONTACT_US',
  WORK_WITH_US: 'WORK_WITH_US'
} as const;

export type TypeMessage = typeof TypeMessage[keyof typeof TypeMessage];
/**
 * Each value also fits `StoreType`.
 */
export const UnitType = {
  CLUB: 'CLUB',
  ECOMMERCE: 'ECOMMERCE',
  PHYGITAL: 'PHYGITAL'
} as const;

export type UnitType = typeof UnitType[keyof typeof UnitType];
/**
 * Lower-case counterpart of `AppUpdateType`, with `ok` where nothing needs updating; convert by a
 * mapping, as upper-casing 'ok' gives no member of that type.
 */
export const UpdateStatus = {
  forced: 'forced',
  ok: 'ok',
  recommended: 'recommended'
} as const;

export type UpdateStatus = typeof UpdateStatus[keyof typeof UpdateStatus];
/**
 * All three values also exist in `AppComponent`, so renaming one here without the other breaks the
 * assignment between them.
 */
export const WebComponent = {
  DEPARTMENTS_CAROUSEL: 'DEPARTMENTS_CAROUSEL',
  HEADER: 'HEADER',
  LOGO_BACKGROUND: 'LOGO_BACKGROUND'
} as const;

export type WebComponent = typeof WebComponent[keyof typeof WebComponent];
