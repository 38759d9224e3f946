/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { AppComponent } from './enums.generated';
import type { AppTermType } from './enums.generated';
import type { AppUpdateType } from './enums.generated';
import type { BannerDevice } from './enums.generated';
import type { BannerType } from './enums.generated';
import type { ButtonType } from './enums.generated';
import type { CardValidationType } from './enums.generated';
import type { CartDeliveryType } from './enums.generated';
import type { CartOnlinePaymentMethod } from './enums.generated';
import type { CartPaymentType } from './enums.generated';
import type { CashbackHistoryType } from './enums.generated';
import type { ClickTargetType } from './enums.generated';
import type { CompositionColor } from './enums.generated';
import type { ConsumerAcceptedTermType } from './enums.generated';
import type { ConsumerAddressType } from './enums.generated';
import type { CustomUrlType } from './enums.generated';
import type { DurationScale } from './enums.generated';
import type { EcommercePersonType } from './enums.generated';
import type { EcommerceSource } from './enums.generated';
import type { EcommerceUserGender } from './enums.generated';
import type { ErrorsTypes } from './enums.generated';
import type { HighlightedOfferType } from './enums.generated';
import type { HomeNotificationType } from './enums.generated';
import type { LogisticType } from './enums.generated';
import type { MediaType } from './enums.generated';
import type { MenuButtonIconType } from './enums.generated';
import type { MenuButtonType } from './enums.generated';
import type { MenuCustomUrlType } from './enums.generated';
import type { OS } from './enums.generated';
import type { OperatingSystemType } from './enums.generated';
import type { OrderStatus } from './enums.generated';
import type { PointsHistoryEventType } from './enums.generated';
import type { PositionType } from './enums.generated';
import type { ProductExpirationType } from './enums.generated';
import type { ProductSortByType } from './enums.generated';
import type { ProductType } from './enums.generated';
import type { Providers } from './enums.generated';
import type { RaffleAccelerationOperation } from './enums.generated';
import type { RafflePrizeStatus } from './enums.generated';
import type { RaffleStatus } from './enums.generated';
import type { RaffleType } from './enums.generated';
import type { SaleExpirationType } from './enums.generated';
import type { SalesFilter } from './enums.generated';
import type { SalesType } from './enums.generated';
import type { SingUpConfirmationChannel } from './enums.generated';
import type { SortingOptions } from './enums.generated';
import type { StoreType } from './enums.generated';
import type { TrackedActivity } from './enums.generated';
import type { TypeMessage } from './enums.generated';
import type { UnitType } from './enums.generated';
import type { UpdateStatus } from './enums.generated';
/**
 * Serves both for adding a product and for changing its line. It finds the line by product and
 * store, whereas the inputs for removing, remarks and similar products take a `CartItem` id. Since
 * `quantity` is the new total, sending 3 and then 2 leaves 2 in the cart, not 5.
 */
export type AddOrUpdateCartItemInput = {
  productId: string;
  /** The line's new quantity, not a difference: units, or the weight with up to three decimals. 0 removes the line. */
  quantity: number;
  /** The store's `ecommerceId`. */
  storeId: string;
  /**
   * Optional because a line need not have a variant: `cartItem.variant` in the response can be
   * null.
   */
  variantId?: string | null | undefined;
};

/**
 * Passes the enum on so that callers can import it along with the operation types. It came in
 * through `import type`, so only the type gets through: using it as a value from this module does
 * not compile. The same goes for the other enums that are exported again below.
 */
export { AppComponent };

/**
 * Each field is optional, so the type accepts even an empty object. Whether there is enough to
 * geocode shows only in the mutation's result.
 */
export type AppGeocodeAddressInput = {
  /** The city's name. After a postal code lookup, the state code follows, as in "Santa Aurora, SP". */
  city?: string | null | undefined;
  country?: string | null | undefined;
  neighborhood?: string | null | undefined;
  /**
   * A string, so house numbers such as "12A" fit.
   */
  number?: string | null | undefined;
  /** As typed, so it may contain a hyphen. */
  postalCode?: string | null | undefined;
  /** Two-letter state code. */
  state?: string | null | undefined;
  street?: string | null | undefined;
};

/**
 * The single variable of `AppGeocodeMutation`. `address` must be present even if its fields are
 * not, while `options` can be dropped when no provider order or key is to be set.
 */
export type AppGeocodeInput = {
  address: AppGeocodeAddressInput;
  options?: AppGeocodeOptionsInput | null | undefined;
};

export type AppGeocodeOptionsInput = {
  /** In order of preference. */
  providers?: Array<Providers> | null | undefined;
  secretKeys?: AppGeocodeSecretKeysInput | null | undefined;
};

export type AppGeocodeSecretKeysInput = {
  /**
   * Part of the mutation's variables, so it goes wherever those are logged, cached or queued.
   */
  googleKey?: string | null | undefined;
};

/**
 * One accepted version of one term. `CreateUser` and `UpdateConsumer` take these in their
 * `acceptedTerms` variable, beside `data` and not inside it.
 */
export type AppTermInput = {
  /** The device's unique id. */
  imei?: string | null | undefined;
  /**
   * Not the enum that `AppTermsQuery` returns, which is `AppTermType`. Code that accepts a term it
   * has just loaded has to go from one enum to the other.
   */
  type: ConsumerAcceptedTermType;
  /**
   * Text, not a number, so comparing two versions with `<` goes character by character and puts
   * "10" before "9". Testing for equality has no such trap.
   */
  version: string;
};

export { AppTermType };

export { AppUpdateType };

export { BannerDevice };

export { BannerType };

export { ButtonType };

/**
 * Full details of a card that is typed in, used by `ValidateCard` and `CreateCartOrder`. The two
 * expect the number and the document in different formats, so an object built for validation must
 * be converted before it goes into an order.
 */
export type CardInput = {
  /** `ValidateCard` sends it as typed, in groups with spaces; `CreateCartOrder` sends digits only. */
  cardNumber: string;
  /** 1 to 12 */
  expiryMonth: number;
  /** Four digits. */
  expiryYear: number;
  /** yyyy-MM-dd */
  holderBirthDate: string;
  /** CPF or CNPJ. `ValidateCard` sends it as typed, `CreateCartOrder` digits only. */
  holderDocument: string;
  holderName: string;
  /**
   * A string, so that leading zeros survive: as a number, "012" would turn into 12.
   */
  securityCode: string;
};

export { CardValidationType };

export { CartDeliveryType };

/** It has no new value: the back end toggles the line's `acceptSimilar`. */
export type CartItemToggleSimilarInput = {
  /** The `CartItem` id. */
  itemId: string;
  /** The store's `ecommerceId`. */
  storeId: string;
};

export { CartOnlinePaymentMethod };

export { CartPaymentType };

export { CashbackHistoryType };

export { ClickTargetType };

/**
 * An entry of a club shopping list is free text with a tick. It has no id and no product, so two
 * entries with the same name cannot be told apart. `ShoppingListItemInput` is the counterpart that
 * points to a product.
 */
export type ClubShoppingListItemInput = {
  checked: boolean;
  name: string;
};

export { CompositionColor };

export { ConsumerAcceptedTermType };

/**
 * Used for a new address in `CreateAddress` and for the address inside `CreateConsumerInput`. Each
 * field is optional in the type because the two callers fill in different ones, so the compiler
 * does not notice one that was forgotten.
 */
export type ConsumerAddressInput = {
  /** May be empty. */
  cityId?: string | null | undefined;
  /** Not sent at sign-up. */
  cityName?: string | null | undefined;
  complement?: string | null | undefined;
  /** Always sent at sign-up: zeros mean an unknown place. */
  coordinates?: LatLng | null | undefined;
  /** Two-letter state code. */
  federativeUnit?: string | null | undefined;
  /** Null for a new address. */
  id?: string | null | undefined;
  /** Only sent at sign-up, and always true. */
  main?: boolean | null | undefined;
  neighborhood?: string | null | undefined;
  number?: string | null | undefined;
  /** Digits only. */
  postalCode?: string | null | undefined;
  street?: string | null | undefined;
  type?: ConsumerAddressType | null | undefined;
};

export { ConsumerAddressType };

/** `id` and the fields to change. */
export type ConsumerAddressUpdateInput = {
  /**
   * The input is flat while the queries nest: `city.id` becomes `cityId`, `city.name` becomes
   * `cityName`, and `city.state.federativeUnit` becomes `federativeUnit`. An address that was read
   * therefore cannot be sent back as it is.
   */
  cityId?: string | null | undefined;
  cityName?: string | null | undefined;
  complement?: string | null | undefined;
  coordinates?: LatLng | null | undefined;
  federativeUnit?: string | null | undefined;
  /**
   * Required here, unlike in `ConsumerAddressInput`, because it picks the address to change.
   */
  id: string;
  main?: boolean | null | undefined;
  neighborhood?: string | null | undefined;
  number?: string | null | undefined;
  postalCode?: string | null | undefined;
  street?: string | null | undefined;
  type?: ConsumerAddressType | null | undefined;
};

/**
 * The `data` of the sign-up mutation. Accepted terms are not part of it, since they travel in a
 * variable of their own.
 */
export type CreateConsumerInput = {
  /** Always one address. */
  addresses: Array<ConsumerAddressInput>;
  /** yyyy-MM-dd */
  birthDate?: string | null | undefined;
  /** CPF (11 digits) or CNPJ (14 digits), digits only. */
  documentNo: string;
  email: string;
  gender?: EcommerceUserGender | null | undefined;
  /** Digits only. */
  landline?: string | null | undefined;
  name: string;
  password: string;
  /**
   * Must agree with `documentNo`, which holds 11 digits for a person's CPF and 14 for a company's
   * CNPJ. The type does not tie the two fields together.
   */
  personType: EcommercePersonType;
  /** Digits only. */
  phone?: string | null | undefined;
  source?: EcommerceSource | null | undefined;
  stateRegistration?: string | null | undefined;
};

export { CustomUrlType };

export { DurationScale };

export { EcommercePersonType };

export { EcommerceSource };

export { EcommerceUserGender };

export { ErrorsTypes };

/**
 * Both tracking mutations take this type but fill its strings in different formats. Code that
 * builds it for one mutation therefore cannot serve the other unchanged.
 */
export type GeneralTrackingInfo = {
  /** `TrackUser` sends São Paulo time as yyyy-MM-dd HH:mm:ss, `TrackUserClick` milliseconds since the epoch. */
  timestamp: string;
  /**
   * `TrackUser` sends the unit's `id_erp` or "none", `TrackUserClick` the store's `id`, the unit's `_id` or an empty
   * string.
   */
  unitId: string;
};

export { HighlightedOfferType };

export { HomeNotificationType };

/**
 * Numbers, as in the `Coordinates` that queries return. `GeocodeAddress` has `lat` and `lng` as
 * strings, so a geocoding result must be converted before it is used here.
 */
export type LatLng = {
  lat: number;
  lng: number;
};

export { LogisticType };

export { MediaType };

export { MenuButtonIconType };

export { MenuButtonType };

export { MenuCustomUrlType };

export { OS };

export { OperatingSystemType };

export { OrderStatus };

export { PointsHistoryEventType };

export { PositionType };

export { ProductExpirationType };

/**
 * Either bound may be left out. `ProductsListQuery` returns a range with the same two names in
 * `meta.price`, so a filter can be built from it.
 */
export type ProductPriceRangeInput = {
  maximumPrice?: number | null | undefined;
  minimumPrice?: number | null | undefined;
};

export { ProductSortByType };

export { ProductType };

export { Providers };

/** The app never sends it: `token` is a placeholder. */
export type Push = {
  token?: string | null | undefined;
};

export { RaffleAccelerationOperation };

export { RafflePrizeStatus };

export { RaffleStatus };

export { RaffleType };

export type RemoveCartItemInput = {
  /** The `CartItem` id. */
  itemId: string;
  /** The store's `ecommerceId`. */
  storeId: string;
};

export type ResendSignUpConfirmationInput = {
  /** EMAIL or SMS. */
  type: SingUpConfirmationChannel;
  /** The consumer's id, or empty. */
  userId: string;
};

export { SaleExpirationType };

export { SalesFilter };

export { SalesType };

export type SetCartItemRemarksInput = {
  /** The `CartItem` id. */
  itemId: string;
  /** An empty string removes the remark. */
  remarks?: string | null | undefined;
  /** The store's `ecommerceId`. */
  storeId: string;
};

/**
 * Refers to a product by `modelId`, which is also what the shopping list queries return for an
 * entry. An `EcommerceProduct` has a separate `id`, and the two must not be swapped.
 */
export type ShoppingListItemInput = {
  checked: boolean;
  modelId: string;
};

export { SingUpConfirmationChannel };

export { SortingOptions };

export { StoreType };

/**
 * Pays with a saved card, so that the number and the holder's data are not sent again.
 * `CreateCartOrder` takes it as `tokenizedCard`, while a newly typed card goes into `card`.
 */
export type TokenizedCardInput = {
  /** The `SavedCard` id. */
  id: string;
  securityCode: string;
};

export { TrackedActivity };

export { TypeMessage };

export { UnitType };

/** Empty if the shopper only accepts terms. */
export type UpdateConsumerInput = {
  /** yyyy-MM-dd */
  birthDate?: string | null | undefined;
  email?: string | null | undefined;
  gender?: EcommerceUserGender | null | undefined;
  /** Digits only. */
  landline?: string | null | undefined;
  name?: string | null | undefined;
  /** Digits only. */
  phone?: string | null | undefined;
  stateRegistration?: string | null | undefined;
};

export { UpdateStatus };

/**
 * The id can be understood only together with the type, so both are required. The fields are in
 * snake_case inside an otherwise camelCase set of variables, and must be spelled that way.
 */
export type UserClickInfo = {
  click_target_id: string;
  click_target_type: ClickTargetType;
};

/**
 * Only `activity` is required. The fields about the device and the app may be missing, so a
 * failure to read one of them need not stop the report.
 */
export type UserTrackingInfo = {
  activity: TrackedActivity;
  /**
   * Kept apart from `app_store_version` because a CodePush update replaces the app's JavaScript
   * without a new release in the store, so one store version can run several bundles.
   */
  app_codepush_version?: string | null | undefined;
  app_store_version?: string | null | undefined;
  /** The device's unique id. */
  imei?: string | null | undefined;
  model?: string | null | undefined;
  /** ANDROID or IOS, in upper case. */
  os?: OS | null | undefined;
  os_version?: string | null | undefined;
};

/**
 * For an operation without variables. The index signature maps each key to `never`, so an object
 * with any real property fails to compile and `{}` fits. The other operations without variables
 * use the same pattern.
 */
export type EconomizometerQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both the whole record and each figure in it can be null. A null total means that no value came,
 * which is not the same as a total of 0. The record has no id that could identify it in a cache.
 */
export type EconomizometerQuery = { economizometer: { __typename: 'Economizometer', total_spend: number | null, total_discount: number | null, num_purchases: number | null, last_update: string | null } | null };

export type ClubShoppingListQueryVariables = Exact<{
  clubShoppingListId: string;
}>;


/**
 * The entries carry no id, so a list on the screen needs another key than the name alone, which
 * may occur twice.
 */
export type ClubShoppingListQuery = { clubShoppingList: { __typename: 'ClubShoppingList', id: string, name: string, items: Array<{ __typename: 'ClubShoppingListItem', name: string, checked: boolean }> } | null };

export type StoresListQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Repeats the fields of `AppStoreFragment` and adds `id`. `ecommerceId` and `clubId` can be null
 * independently, so check the one that is needed. `officeHours` as a whole can be null, but once
 * it is there, a day without hours is an empty array.
 */
export type StoresListQuery = { appStores: Array<{ __typename: 'AppStore', id: string, name: string | null, retailerFlagId: string | null, storeType: StoreType | null, ecommerceId: string | null, clubId: string | null, phone: string | null, whatsapp: string | null, relationshipEmail: string | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null, address: { __typename: 'StoreAddress', postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, city: { __typename: 'City', name: string | null, state: { __typename: 'State', id: string | null, name: string | null, federativeUnit: string | null } | null } | null } | null, icon: { __typename: 'AppStoreIcon', backgroundColor: string | null, image: string | null } | null, officeHours: { __typename: 'OfficeHours', sunday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, monday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, tuesday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, wednesday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, thursday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, friday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, saturday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, holidays: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }> } | null }> };

/**
 * The token is the `token` inside the `refreshToken` object of a login, not the object itself.
 */
export type RefreshAccessTokenMutationVariables = Exact<{
  refreshToken: string;
}>;


/**
 * Brings tokens but no consumer, unlike a login, so the cached shopper stays as it is. Both tokens
 * can be null: check them before the stored ones are overwritten, or a working session may be
 * replaced by nothing.
 */
export type RefreshAccessTokenMutation = { refreshAccessToken: { __typename: 'LoginResult', accessToken: string | null, refreshToken: { __typename: 'RefreshToken', expiresIn: number | null, token: string | null } | null } | null };

/**
 * All three are required, and both versions are strings, so that values with several dots such as
 * "1.10.2" can be sent.
 */
export type CheckUpdateQueryVariables = Exact<{
  os: OS;
  os_version: string;
  app_version: string;
}>;


/**
 * `status` and `store_url` can be null independently, so an update may be announced without an
 * address to open.
 */
export type CheckUpdateQuery = { checkUpdate: { __typename: 'UpdateCheck', status: UpdateStatus | null, store_url: string | null } | null };

export type UpdateClubShoppingListMutationVariables = Exact<{
  /**
   * The list's id. Such variables are named after the mutation with `Id` added, so each of these
   * operations has its own name for it.
   */
  updateClubShoppingListId: string;
  name: string;
  /**
   * GraphQL turns a single value into a list of one, so the type also accepts one item without an
   * array. Leaving the variable out is not the same as sending `[]`, which is an explicit empty
   * list. This pattern returns in other list variables below.
   */
  items?: Array<ClubShoppingListItemInput> | ClubShoppingListItemInput | null | undefined;
}>;


/**
 * Returns the changed list with its entries, so the result can replace the cached one without
 * another query.
 */
export type UpdateClubShoppingListMutation = { updateClubShoppingList: { __typename: 'ClubShoppingList', id: string, name: string, items: Array<{ __typename: 'ClubShoppingListItem', name: string, checked: boolean }> } | null };

export type AllPaymentMethodsQueryVariables = Exact<{
  storeId: string;
}>;


/**
 * One request with two root fields. Either can be null on its own, so the screen has to cope with
 * online methods missing while offline ones are there, and the reverse. The `id` of a saved card
 * is what `TokenizedCardInput` needs. `acceptChange` tells whether an offline method deals with
 * change.
 */
export type AllPaymentMethodsQuery = { cartOnlinePaymentMethods: { __typename: 'OnlinePaymentOptions', paymentMethods: Array<{ __typename: 'OnlinePaymentOption', id: string, installments: number | null, name: string, paymentBeforeOrder: boolean | null, saveCardEnabled: boolean | null }>, savedCards: Array<{ __typename: 'SavedCard', id: string, brand: string | null, expirationDate: string | null, cardNumber: string | null, image: string | null }> } | null, cartOfflinePaymentMethods: { __typename: 'OfflinePaymentOptions', paymentMethods: Array<{ __typename: 'OfflinePaymentOption', id: string, name: string | null, image: string | null, message: string | null, acceptChange: boolean | null }> } | null };

/**
 * Has no `_id`; `CurrentFlyerQuery` adds it next to the fragment's fields. A page's `image` and
 * `thumbnail` can each be null, so one cannot be relied on as a substitute for the other.
 */
export type FlyerFragment = { __typename: 'CurrentFlyer', description: string | null, title: string | null, flyerPage: Array<{ __typename: 'FlyerPage', image: string | null, thumbnail: string | null }> };

export type ResendSignUpConfirmationAppMutationVariables = Exact<{
  input: ResendSignUpConfirmationInput;
}>;


/**
 * A failure can come back as ordinary data, with `errorMessage` filled. Test `sent` for true,
 * since both false and null are possible without any GraphQL error.
 */
export type ResendSignUpConfirmationAppMutation = { resendSignUpConfirmationApp: { __typename: 'ResendSignUpConfirmationResult', errorMessage: string | null, sent: boolean | null } | null };

export type DeleteShoppingListMutationVariables = Exact<{
  deleteShoppingListId: string;
}>;


/**
 * `success` is a string, not a boolean. A truthiness test therefore passes for any text that is
 * not empty, including "false". `SuccessResponse` has this shape in the other operations too.
 */
export type DeleteShoppingListMutation = { deleteShoppingList: { __typename: 'SuccessResponse', success: string } | null };

/**
 * A message with an optional attachment. The attachment is split over `fileName` and `fileBase64`,
 * and the type does not force them to come together.
 */
export type SendEmailToTheCompanyMutationVariables = Exact<{
  name: string;
  email: string;
  subject: string;
  message: string;
  storeId: string;
  documentNo?: string | null | undefined;
  fileName?: string | null | undefined;
  /**
   * Base64 writes 3 bytes as 4 characters, so a file of 3 MB adds about 4 MB to the request body.
   */
  fileBase64?: string | null | undefined;
  typeMessage?: TypeMessage | null | undefined;
}>;


export type SendEmailToTheCompanyMutation = { sendEmailToTheCompany: { __typename: 'MessageResponse', message: string } | null };

/**
 * A group with the numbers that govern it. `products` here holds images and EAN codes without
 * names; names come page by page from `RaffleProductGroupProductsQuery`.
 */
export type RaffleProductGroupFragment = { __typename: 'RaffleProductGroup', name: string | null, image_url: string | null, trigger_value: number | null, acceleration_value: number | null, max_per_coupon_value: number | null, id: string, products: Array<{ __typename: 'RaffleProductGroupItem', image: string | null, ean: string | null }> };

/**
 * Most fields can be null, the flags included, so a flag has three states: `!flag` treats null
 * like false, while `flag === false` does not. `paymentReservation` is a number here and
 * `alternativeLabel` a string, but the variables with these names in `CreateCartOrder` are
 * booleans.
 */
export type StoreFragment = { __typename: 'Store', id: string, ecommerceId: string | null, clubId: string | null, clubOfferImage: string | null, paymentReservation: number | null, name: string | null, active: boolean | null, cnpj: string | null, phone: string | null, whatsapp: string | null, slug: string | null, logoMobile: string | null, logo: string | null, orderReview: boolean | null, headOffice: boolean | null, customCartObservation: string | null, itemsObservation: boolean | null, observationPaymentPickUp: string | null, observationStepTimePickUp: string | null, observationPaymentDelivery: string | null, observationStepTimeDelivery: string | null, validPhoneRequiredForOnlinePayment: boolean | null, alternativeLabel: string | null, useClearSale: boolean | null, fingerprintClearsale: string | null, externalSalesAllowed: boolean | null, requireAddressOnReceipt: boolean | null, notesFooter: string | null, observationInProduct: string | null, showProporcionalPrice: boolean | null, requireConsumerDocOnReceipt: boolean | null, blockSuspiciousUsers: boolean | null, logisticType: LogisticType | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null, address: { __typename: 'StoreAddress', postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, city: { __typename: 'City', id: string, name: string | null, state: { __typename: 'State', name: string | null, federativeUnit: string | null } | null } | null } | null };

/**
 * Three ways to name the shopper, all optional, so the compiler also accepts a request without any
 * of them.
 */
export type RequestEmailPasswordRecoverMutationVariables = Exact<{
  email?: string | null | undefined;
  documentNo?: string | null | undefined;
  consumerIdentifier?: string | null | undefined;
}>;


/**
 * First step of recovery by email. `consumerId` has to be kept, because both checking the token
 * and setting the new password ask for it. It can be null, and then the flow cannot go on.
 */
export type RequestEmailPasswordRecoverMutation = { requestPasswordRecover: { __typename: 'EmailPasswordRecoverRequest', consumerId: string | null, email: string | null } | null };

export type PointsHistoryQueryVariables = Exact<{
  pageSize: number;
  page: number;
}>;


/**
 * `points` is always a number, but `money` can be null, so an amount should not be shown without a
 * check. `unit` can be null as well, for an entry that has no unit.
 */
export type PointsHistoryQuery = { getPointsHistory: { __typename: 'PointsHistoryPage', records: number, page: number, items: Array<{ __typename: 'PointsHistoryItem', type: PointsHistoryEventType, money: number | null, points: number, bonus_product: boolean | null, date: string, campaign: string | null, unit: { __typename: 'Unit', _id: string, id_erp: string | null, name: string | null } | null }> } | null };

export type AcceptRaffleOptinMutationVariables = Exact<{
  raffleId: string;
  imei?: string | null | undefined;
}>;


/**
 * Returns only the `_id` of the consent, not the raffle. A raffle that is already loaded therefore
 * keeps its old `is_optin_accepted` until it is changed or fetched again.
 */
export type AcceptRaffleOptinMutation = { acceptRaffleOptin: { __typename: 'RaffleOptin', _id: string } | null };

export type CreateConsumerDeleteRequestMutationVariables = Exact<{ [key: string]: never; }>;


export type CreateConsumerDeleteRequestMutation = { createConsumerDeleteRequest: { __typename: 'MessageResponse', message: string } | null };

export type BenefitInWalletQueryVariables = Exact<{
  benefitInWalletId: string;
}>;


/**
 * The benefit seen on its own, as a `BenefitInWallet`. The wallet's pages return `WalletBenefit`,
 * another type with other nulls: `value` and `minimumValue` are always numbers here but can be
 * null there. Code shared between the two must allow for the nulls.
 */
export type BenefitInWalletQuery = { benefitInWallet: { __typename: 'BenefitInWallet', id: string, appTitle: string | null, expiresAt: string | null, active: boolean, value: number, minimumValue: number, minimumProducts: number | null, activeAt: string | null, consumedAt: string | null, units: Array<{ __typename: 'Unit', name: string | null }> | null, products: Array<{ __typename: 'BenefitProduct', name: string | null }> | null } | null };

/**
 * None of the variables is required, so a call without any location compiles. Coordinates, postal
 * code and address id are separate ways to say where the shopper is.
 */
export type GetAllStoresQueryVariables = Exact<{
  coordinates?: LatLng | null | undefined;
  postalCode?: string | null | undefined;
  addressId?: string | null | undefined;
  pickup?: boolean | null | undefined;
}>;


/**
 * The store fields are those of `StoreFragment`, so a component typed with the fragment accepts
 * each entry. `stores` itself can be null, which needs a different check from an empty array.
 */
export type GetAllStoresQuery = { stores: Array<{ __typename: 'Store', id: string, ecommerceId: string | null, clubId: string | null, clubOfferImage: string | null, paymentReservation: number | null, name: string | null, active: boolean | null, cnpj: string | null, phone: string | null, whatsapp: string | null, slug: string | null, logoMobile: string | null, logo: string | null, orderReview: boolean | null, headOffice: boolean | null, customCartObservation: string | null, itemsObservation: boolean | null, observationPaymentPickUp: string | null, observationStepTimePickUp: string | null, observationPaymentDelivery: string | null, observationStepTimeDelivery: string | null, validPhoneRequiredForOnlinePayment: boolean | null, alternativeLabel: string | null, useClearSale: boolean | null, fingerprintClearsale: string | null, externalSalesAllowed: boolean | null, requireAddressOnReceipt: boolean | null, notesFooter: string | null, observationInProduct: string | null, showProporcionalPrice: boolean | null, requireConsumerDocOnReceipt: boolean | null, blockSuspiciousUsers: boolean | null, logisticType: LogisticType | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null, address: { __typename: 'StoreAddress', postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, city: { __typename: 'City', id: string, name: string | null, state: { __typename: 'State', name: string | null, federativeUnit: string | null } | null } | null } | null }> | null };

export type CreateClubShoppingListMutationVariables = Exact<{
  name: string;
  items?: Array<ClubShoppingListItemInput> | ClubShoppingListItemInput | null | undefined;
}>;


/**
 * Returns the new list with its id and entries, enough to add it to the cached lists without
 * loading them again.
 */
export type CreateClubShoppingListMutation = { createClubShoppingList: { __typename: 'ClubShoppingList', id: string, name: string, items: Array<{ __typename: 'ClubShoppingListItem', name: string, checked: boolean }> } | null };

export type EconomizometerPurchasesQueryVariables = Exact<{
  page: number;
  pageSize: number;
}>;


/**
 * `purchase_id` leads to the details: pass it as `purchaseId` to `EconomizometerItemsQuery`. The
 * rows are in `purchases`, whereas most paged results here call them `items`.
 */
export type EconomizometerPurchasesQuery = { economizometerPurchases: { __typename: 'EconomizometerPurchasesPage', page: number, records: number, purchases: Array<{ __typename: 'EconomizometerPurchase', purchase_id: string, total_spend: number | null, total_discount: number | null, date: string | null, unit: { __typename: 'Unit', name: string | null } | null }> } | null };

/**
 * A range of dates, both ends required and both plain strings, so the compiler does not check
 * their format or order.
 */
export type PushMessagesQueryVariables = Exact<{
  initialDate: string;
  finalDate: string;
}>;


/**
 * `appAction` is a union told apart by `__typename`, so narrow on that before reading a field.
 * `to` exists in three of the members, and only narrowing shows which kind of target it is.
 * `ActionExtraPage` has no fields because `ACTION_FIELDS` selects none for it. A message without
 * an action has null.
 */
export type PushMessagesQuery = { pushMessages: { __typename: 'PushMessageInbox', pushMessages: Array<{ __typename: 'PushMessage', id: string, title: string | null, body: string | null, read: boolean, createdAt: string | null, appAction:
        | { __typename: 'ActionExternalLink', to: string | null }
        | { __typename: 'ActionExtraPage' }
        | { __typename: 'ActionInternalPage', to: string | null }
        | { __typename: 'ActionSearch', brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
        | { __typename: 'ActionViewCampaignSales', campaignId: string }
        | { __typename: 'ActionViewCombo', comboId: string, slug: string | null }
        | { __typename: 'ActionViewDepartment', departmentId: string, slug: string | null, brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
        | { __typename: 'ActionViewFetchCustomUrl', type: CustomUrlType | null }
        | { __typename: 'ActionViewFetchExternalUrl', to: string | null }
        | { __typename: 'ActionViewFlyer', flyerId: string }
        | { __typename: 'ActionViewOmniCampaignSales', omniCampaignId: string }
        | { __typename: 'ActionViewOrder', orderId: string }
        | { __typename: 'ActionViewProduct', productId: string, slug: string | null }
        | { __typename: 'ActionViewSales', offersScheduleId: string }
       | null }> } | null };

export type ActiveVoucherQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The voucher can be null, so the screen needs a state without one. Compared with the entries of
 * `VouchersQuery`, it adds `activated_at` and the unit.
 */
export type ActiveVoucherQuery = { activeVoucher: { __typename: 'PointsVoucher', _id: string, points: number, money: number | null, activated_at: string | null, initial_date: string | null, final_date: string | null, expires_at: string | null, unit: { __typename: 'Unit', name: string | null } | null } | null };

export type AppSaleDetailsQueryVariables = Exact<{
  appSaleId: string;
}>;


/**
 * The details have the type `AppSaleDetails`, while lists return `AppSale`. A cache that keys by
 * type and id holds the two apart, so a change to `activated` or `favorited` has to reach both.
 * Beyond the list's fields there are `personalized`, `shareMessage` and the `units`.
 */
export type AppSaleDetailsQuery = { appSale: { __typename: 'AppSaleDetails', id: string, name: string | null, activated: boolean | null, activated_at: string | null, activatable: boolean | null, favorited: boolean | null, group_id: string | null, sku: string | null, additional_points_rate: number | null, cashback_absolute: number | null, cashback_percentage: number | null, discount_percentage: number | null, discounted_price: number | null, end_date: string | null, end_time: string | null, flash: boolean | null, image_url: string | null, maximum_per_client: number | null, minimum_per_client: number | null, measure_unit: string | null, product_type: ProductType | null, pay: number | null, price: number | null, take: number | null, type: SalesType | null, personalized: boolean | null, shareMessage: string | null, processing_units: { __typename: 'ProcessingUnits', packaging_unit: string | null, proportional_amount: number | null, proportional_unit: string | null, quantity_packaging: number | null, relative_price: number | null } | null, tag: { __typename: 'AppSaleTag', active: boolean | null, image: string | null } | null, units: Array<{ __typename: 'Unit', _id: string }> | null } | null };

/**
 * The list's id and a store are both needed: the list itself stores models, and the result adds
 * the product that goes with each of them.
 */
export type ShoppingListDetailsQueryVariables = Exact<{
  shoppingListItemsId: string;
  storeId: string;
  page: number;
  pageSize: number;
}>;


/**
 * `product` can be null while `modelId` and `checked` are always there. Such an entry can still be
 * ticked or removed by its `modelId`, but has no name or price to show.
 */
export type ShoppingListDetailsQuery = { shoppingListItems: { __typename: 'ShoppingListItemsPage', records: number, items: Array<{ __typename: 'ShoppingListEntry', checked: boolean, modelId: string, product: { __typename: 'EcommerceProduct', id: string, name: string | null, image: string | null, quantityDescription: string | null, price: number | null, priceWithDiscount: number | null, modelId: string | null, slug: string | null, discount: number | null, initialWeight: number | null, incrementalWeight: number | null, description: string | null, department: string | null, departmentId: string | null, stock: number | null, limitSaleCart: number | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null> } | null }> } | null };

/**
 * Two ids stand side by side. `benefitId` is the one that `ActivateBenefit` takes and that a
 * `WalletAnswer` returns, whereas `id` belongs to this wallet entry. Mixing them up compiles,
 * since both are strings.
 */
export type CouponFragment = { __typename: 'WalletBenefit', id: string, active: boolean, activeAt: string | null, benefitId: string, benefitTitle: string | null, code: string | null, consumedAt: string | null, expiresAt: string | null, validityStartsAt: string | null, value: number | null, minimumValue: number | null };

export type RaffleProductsQueryVariables = Exact<{
  page: number;
  pageSize: number;
  raffleId: string;
}>;


/**
 * The products have no id, and even `name` can be null, so a list needs something else, such as
 * the position, for its keys.
 */
export type RaffleProductsQuery = { raffleProducts: { __typename: 'RaffleProductsPage', page: number, records: number, items: Array<{ __typename: 'RaffleProductItem', image: string | null, name: string | null, type: string | null }> } | null };

export type SaveCartRemarksMutationVariables = Exact<{
  storeId: string;
  remarks: string;
}>;


/**
 * The reply holds a message and not the cart, so cart data that was loaded before goes stale and
 * has to be fetched again or patched. This applies to each mutation here that returns
 * `CartMutationResponse`.
 */
export type SaveCartRemarksMutation = { saveCartRemarks: { __typename: 'CartMutationResponse', message: string } | null };

/**
 * `addressId` is optional because not each delivery type needs an address; the type does not say
 * which ones do.
 */
export type SaveCartDeliveryTypeMutationVariables = Exact<{
  storeId: string;
  deliveryType: CartDeliveryType;
  addressId?: string | null | undefined;
}>;


/**
 * Besides a message, this can return regions to choose from, each with `isValid` and a minimum
 * amount. The chosen region's id goes to `SaveCartRegion`. The list can be null, so do not map
 * over it unchecked.
 */
export type SaveCartDeliveryTypeMutation = { saveCartDeliveryType: { __typename: 'SaveCartDeliveryTypeResponse', message: string | null, availableRegions: Array<{ __typename: 'CartRegion', id: string, name: string | null, isValid: boolean | null, minimumAmount: number | null }> | null } | null };

export type DepartmentsCarouselQueryVariables = Exact<{
  storeId: string;
}>;


/**
 * Reads the same `departments` field as `DepartmentsWithSubdepartmentsQuery` but with another
 * selection: `menuImage` is here, `children` is there. The result of one cannot stand in for the
 * other.
 */
export type DepartmentsCarouselQuery = { store: { __typename: 'Store', id: string, departments: Array<{ __typename: 'Department', id: string, name: string | null, slug: string | null, menuImage: string | null, avatarImage: string | null }> } | null };

/**
 * The refresh token is required, so read it before the local session is wiped. `pushToken` is
 * optional because a device may have none.
 */
export type LogoutMutationVariables = Exact<{
  refreshToken: string;
  pushToken?: string | null | undefined;
}>;


export type LogoutMutation = { logout: { __typename: 'MessageResponse', message: string } | null };

/**
 * Second step of recovery by email: `consumerId` comes from the request's result, and `token` is
 * what the shopper enters.
 */
export type ValidatePasswordRecoverTokenMutationVariables = Exact<{
  consumerId: string;
  token: string;
}>;


/**
 * `consumerId` can be null, so a reply without an error still needs a look before the shopper may
 * choose a password.
 */
export type ValidatePasswordRecoverTokenMutation = { validatePasswordRecoverToken: { __typename: 'PasswordRecoverValidation', consumerId: string | null } | null };

export type SimilarProductsQueryVariables = Exact<{
  ecommerceProductId: string;
  records?: number | null | undefined;
  storeId?: string | null | undefined;
}>;


/**
 * The outer product is selected without its `id`, so a cache that keys by id cannot merge it with
 * the same product from `ProductDetailsQuery`. The similar products here also lack `modelId`,
 * which they do have there.
 */
export type SimilarProductsQuery = { ecommerceProduct: { __typename: 'EcommerceProduct', similarProducts: Array<{ __typename: 'EcommerceProduct', id: string, name: string | null, slug: string | null, image: string | null, price: number | null, priceWithDiscount: number | null, quantityDescription: string | null, discount: number | null, initialWeight: number | null, incrementalWeight: number | null, stock: number | null, limitSaleCart: number | null, expiration: ProductExpirationType | null, expirationDate: string | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null> }> } | null };

export type CashbackHistoryQueryVariables = Exact<{
  page: number;
  pageSize: number;
}>;


/**
 * `records` can be null here, unlike in the other paged results that have it. Paging arithmetic on
 * it would otherwise treat null as 0 and stop too early.
 */
export type CashbackHistoryQuery = { cashbackHistory: { __typename: 'CashbackHistoryPage', page: number, records: number | null, items: Array<{ __typename: 'CashbackHistoryItem', date: string, type: CashbackHistoryType, value: number }> } | null };

export type AppSalesHomeQueryVariables = Exact<{
  page: number;
  pageSize: number;
  unit?: string | null | undefined;
  personalized?: boolean | null | undefined;
  activatable?: boolean | null | undefined;
  isFlash?: boolean | null | undefined;
  sortBy?: SortingOptions | null | undefined;
  /**
   * The elements may be null as well as the list, and a single type is accepted in place of an
   * array.
   */
  types?: Array<SalesType | null | undefined> | SalesType | null | undefined;
}>;


/**
 * The entries match `AppSaleFragment`. There is no `nextCursor`, so this result can be continued
 * by page number only; `AppSalesQuery` also offers the cursor.
 */
export type AppSalesHomeQuery = { appSales: { __typename: 'AppSalesPage', records: number, page: number, appSales: Array<{ __typename: 'AppSale', id: string, name: string | null, activated: boolean | null, activated_at: string | null, activatable: boolean | null, additional_points_rate: number | null, cashback_absolute: number | null, cashback_percentage: number | null, discount_percentage: number | null, discounted_price: number | null, end_date: string | null, end_time: string | null, flash: boolean | null, image_url: string | null, favorited: boolean | null, group_id: string | null, sku: string | null, maximum_per_client: number | null, minimum_per_client: number | null, measure_unit: string | null, product_type: ProductType | null, pay: number | null, price: number | null, take: number | null, type: SalesType | null, processing_units: { __typename: 'ProcessingUnits', packaging_unit: string | null, proportional_amount: number | null, proportional_unit: string | null, quantity_packaging: number | null, relative_price: number | null } | null, tag: { __typename: 'AppSaleTag', active: boolean | null, image: string | null } | null }> } | null };

export type ChangePasswordMutationVariables = Exact<{
  oldPassword: string;
  newPassword: string;
}>;


/**
 * Returns a message and no tokens, so the stored session is not renewed by this reply.
 */
export type ChangePasswordMutation = { changePassword: { __typename: 'MessageResponse', message: string } | null };

/**
 * A sale can be marked by `sku` or by `groupId`, which correspond to its `sku` and `group_id`.
 * Both variables are optional, so the compiler does not object if neither is sent.
 */
export type UpdateFavoriteStatusMutationVariables = Exact<{
  favorite: boolean;
  sku?: string | null | undefined;
  groupId?: string | null | undefined;
}>;


/**
 * The reply names neither the product nor the sale, so the caller must remember what it changed in
 * order to update `favorited` on loaded sales. `success` is a real boolean here, not a string.
 */
export type UpdateFavoriteStatusMutation = { updateProductFavoriteStatus: { __typename: 'ProductFavoriteStatus', favorited: boolean, success: boolean } | null };

export type AddComboToCartMutationVariables = Exact<{
  addComboToCartId: string;
  storeId: string;
}>;


export type AddComboToCartMutation = { addComboToCart: { __typename: 'CartMutationResponse', message: string } | null };

/**
 * Last step of recovery by email. It repeats the `consumerId` and the `token` of the check before
 * it, so both must be kept until the password is sent.
 */
export type ConfirmPasswordRecoverMutationVariables = Exact<{
  consumerId: string;
  token: string;
  password: string;
}>;


export type ConfirmPasswordRecoverMutation = { confirmPasswordRecover: { __typename: 'MessageResponse', message: string } | null };

export type AddOrUpdateCartItemMutationVariables = Exact<{
  data: AddOrUpdateCartItemInput;
}>;


/**
 * Brings back the whole line with its product, so the cart can be updated in place. `cartItem` can
 * be null, and a quantity of 0 removes the line, so do not count on getting one. The totals of the
 * cart are not included.
 */
export type AddOrUpdateCartItemMutation = { addOrUpdateCartItem: { __typename: 'AddOrUpdateCartItemResponse', cartItem: { __typename: 'CartItem', id: string, quantity: number, price: number, discount: number, acceptSimilar: boolean, remarks: string | null, variant: { __typename: 'ProductVariant', id: string, percentage: number | null, name: string | null, default: boolean | null } | null, product: { __typename: 'EcommerceProduct', id: string, modelId: string | null, name: string | null, slug: string | null, image: string | null, price: number | null, priceWithDiscount: number | null, discount: number | null, quantityDescription: string | null, initialWeight: number | null, incrementalWeight: number | null, stock: number | null, limitSaleCart: number | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null> } } | null } | null };

export type LoginWithGoogleMutationVariables = Exact<{
  token: string;
}>;


/**
 * Has the same shape as `LoginMutation`, so the code that stores a session can take either result.
 */
export type LoginWithGoogleMutation = { loginWithGoogle: { __typename: 'LoginResult', accessToken: string | null, refreshToken: { __typename: 'RefreshToken', expiresIn: number | null, token: string | null } | null, consumer: { __typename: 'Consumer', id: string, name: string | null, email: string | null, documentNo: string | null, birthDate: string | null, gender: EcommerceUserGender | null, personType: EcommercePersonType | null, phone: string | null, landline: string | null, stateRegistration: string | null, isSuspicious: boolean | null, isConfirmed: boolean | null, lastAcceptedTerms: Array<{ __typename: 'AcceptedTerm', type: ConsumerAcceptedTermType | null, version: string | null }> | null, addresses: Array<{ __typename: 'ConsumerAddress', id: string, postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, type: ConsumerAddressType | null, main: boolean | null, city: { __typename: 'ConsumerCity', id: string, name: string | null, state: { __typename: 'ConsumerState', federativeUnit: string } | null } | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null }> | null } | null } | null };

export type ChangeCartStoreMutationVariables = Exact<{
  storeId: string;
}>;


export type ChangeCartStoreMutation = { changeCartStore: { __typename: 'CartMutationResponse', message: string } | null };

export type CashbackExpirationsQueryVariables = Exact<{
  page: number;
  pageSize: number;
}>;


/**
 * An expiration is only a date and an amount, without an id. The same `CashbackExpiration` type
 * appears as `next_expiration` in `GetUserCashbackQuery`, which saves loading a page just for the
 * nearest one.
 */
export type CashbackExpirationsQuery = { cashbackExpirations: { __typename: 'CashbackExpirationsPage', page: number, records: number, items: Array<{ __typename: 'CashbackExpiration', date: string, value: number }> } | null };

/**
 * Saves the choice of an online method only; card data is not part of it and is sent later with
 * `CreateCartOrder`.
 */
export type SaveCartOnlinePaymentMethodMutationVariables = Exact<{
  storeId: string;
  paymentMethodId: string;
}>;


export type SaveCartOnlinePaymentMethodMutation = { saveCartOnlinePaymentMethod: { __typename: 'CartMutationResponse', message: string } | null };

export type HomeEconomizometerQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A smaller selection of the record that `EconomizometerQuery` reads, with just the discount. As
 * the record has no id, merging the two results in a cache depends on how that cache treats
 * objects without one.
 */
export type HomeEconomizometerQuery = { economizometer: { __typename: 'Economizometer', total_discount: number | null } | null };

/**
 * A sale's prices, rates and limits can all be null, and only `id` is certain. Which of them are
 * filled differs from sale to sale, so a card has to test each value before it calculates or shows
 * it.
 */
export type AppSaleFragment = { __typename: 'AppSale', id: string, name: string | null, activated: boolean | null, activated_at: string | null, activatable: boolean | null, additional_points_rate: number | null, cashback_absolute: number | null, cashback_percentage: number | null, discount_percentage: number | null, discounted_price: number | null, end_date: string | null, end_time: string | null, flash: boolean | null, image_url: string | null, favorited: boolean | null, group_id: string | null, sku: string | null, maximum_per_client: number | null, minimum_per_client: number | null, measure_unit: string | null, product_type: ProductType | null, pay: number | null, price: number | null, take: number | null, type: SalesType | null, processing_units: { __typename: 'ProcessingUnits', packaging_unit: string | null, proportional_amount: number | null, proportional_unit: string | null, quantity_packaging: number | null, relative_price: number | null } | null, tag: { __typename: 'AppSaleTag', active: boolean | null, image: string | null } | null };

export type HomeNotificationsQueryVariables = Exact<{
  type?: HomeNotificationType | null | undefined;
  storeId?: string | null | undefined;
}>;


/**
 * Of the three ids that concern the store, only `ecommerceId` is always there. The notification
 * itself has no id in this selection. `active` and the two dates can be null, so deciding whether
 * to show it needs a rule for missing values.
 */
export type HomeNotificationsQuery = { homeNotifications: Array<{ __typename: 'HomeNotification', storeId: string | null, ecommerceId: string, storeEcommerceId: string | null, image: string | null, initialDate: string | null, finalDate: string | null, active: boolean | null, type: HomeNotificationType | null, action:
      | { __typename: 'ActionExternalLink', to: string | null }
      | { __typename: 'ActionExtraPage' }
      | { __typename: 'ActionInternalPage', to: string | null }
      | { __typename: 'ActionSearch', brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
      | { __typename: 'ActionViewCampaignSales', campaignId: string }
      | { __typename: 'ActionViewCombo', comboId: string, slug: string | null }
      | { __typename: 'ActionViewDepartment', departmentId: string, slug: string | null, brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
      | { __typename: 'ActionViewFetchCustomUrl', type: CustomUrlType | null }
      | { __typename: 'ActionViewFetchExternalUrl', to: string | null }
      | { __typename: 'ActionViewFlyer', flyerId: string }
      | { __typename: 'ActionViewOmniCampaignSales', omniCampaignId: string }
      | { __typename: 'ActionViewOrder', orderId: string }
      | { __typename: 'ActionViewProduct', productId: string, slug: string | null }
      | { __typename: 'ActionViewSales', offersScheduleId: string }
     | null }> };

export type CartDeliveryTypesQueryVariables = Exact<{
  storeId: string;
  addressId?: string | null | undefined;
}>;


/**
 * Each option's `deliveryType` is the value to pass to `SaveCartDeliveryType`. `minPrice` can be
 * null, which is not the same as a minimum of 0, and `deliversAddress` can be null too.
 */
export type CartDeliveryTypesQuery = { cartDeliveryTypes: { __typename: 'CartDeliveryTypeOptions', deliveryTypes: Array<{ __typename: 'CartDeliveryTypeOption', deliveryType: CartDeliveryType, minPrice: number | null, deliversAddress: boolean | null }> } | null };

export type TrackUserMutationVariables = Exact<{
  generalTrackingInfo: GeneralTrackingInfo;
  userTrackingInfo: UserTrackingInfo;
  screen: string;
}>;


export type TrackUserMutation = { trackUser: boolean | null };

export type SaveCartOfflinePaymentMethodMutationVariables = Exact<{
  storeId: string;
  paymentMethodId: string;
  /**
   * Required by the type, even though an offline method's `acceptChange` can be false, so callers
   * must send a number in each case.
   */
  changeFor: number;
}>;


export type SaveCartOfflinePaymentMethodMutation = { saveCartOfflinePaymentMethod: { __typename: 'CartMutationResponse', message: string } | null };

export type CancelActiveVoucherMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Returns the voucher in the same selection as `ActivateVoucherMutation`, so one piece of code can
 * handle both replies. The `_id` tells which voucher to update in a loaded list.
 */
export type CancelActiveVoucherMutation = { cancelActiveVoucher: { __typename: 'PointsVoucher', _id: string, points: number, money: number | null, activated_at: string | null, initial_date: string | null, final_date: string | null, expires_at: string | null } | null };

export type AppGeocodeMutationVariables = Exact<{
  appGeocodeInput: AppGeocodeInput;
}>;


/**
 * `lat` and `lng` are strings here, so "1" + "2" gives "12" where 3 was meant: convert them first.
 * `state` and `stateCode` are separate, and `ConsumerAddressInput.federativeUnit` wants the
 * two-letter code. `errors` can be filled while the mutation as such succeeds, and `address` may
 * then be null.
 */
export type AppGeocodeMutation = { appGeocode: { __typename: 'GeocodeResult', hashId: string | null, address: { __typename: 'GeocodeAddress', street: string | null, streetId: string | null, number: string | null, neighborhood: string | null, neighborhoodId: string | null, city: string | null, cityId: string | null, state: string | null, stateCode: string | null, stateId: string | null, country: string | null, countryCode: string | null, countryId: string | null, postalCode: string | null, lat: string, lng: string, formattedAddress: string | null } | null, errors: { __typename: 'GeocodeErrors', errorType: ErrorsTypes | null, message: string | null, providerErrors: Array<{ __typename: 'GeocodeProviderError', message: string | null, providerName: Providers | null }> | null } | null, metaInformation: { __typename: 'GeocodeMetaInformation', origin: string | null, providerName: Providers | null } | null } | null };

export type PointsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `total` is certain once `points` is not null; `updated_at` may be missing, so do not derive the
 * balance's age from it unchecked.
 */
export type PointsQuery = { points: { __typename: 'PointsBalance', total: number, updated_at: string | null } | null };

export type CouponStatusQueryVariables = Exact<{
  benefitInWalletId: string;
}>;


/**
 * A small selection of the same `benefitInWallet` field, fit for asking repeatedly whether a
 * coupon has been used. It leaves out `id`, so the result does not by itself update a benefit that
 * is cached by id.
 */
export type CouponStatusQuery = { benefitInWallet: { __typename: 'BenefitInWallet', activeAt: string | null, consumedAt: string | null, active: boolean } | null };

/**
 * Only the paging and the store are required. Department, brands, search text and price range are
 * separate filters that can be sent together.
 */
export type ProductsListQueryVariables = Exact<{
  page: number;
  pageSize: number;
  storeId: string;
  departmentId?: string | null | undefined;
  brandIds?: Array<string> | string | null | undefined;
  search?: string | null | undefined;
  sortBy?: ProductSortByType | null | undefined;
  price?: ProductPriceRangeInput | null | undefined;
  slugPage?: string | null | undefined;
}>;


/**
 * `meta` describes the filters that can be offered: brands with their ids, and a price range. It
 * can be null, and so can the range inside it, so the filter sheet has to work without them. A
 * brand's `id` goes back in `brandIds`.
 */
export type ProductsListQuery = { ecommerceProducts: { __typename: 'EcommerceProductList', page: number, records: number, products: Array<{ __typename: 'EcommerceProduct', id: string, name: string | null, slug: string | null, image: string | null, price: number | null, priceWithDiscount: number | null, quantityDescription: string | null, discount: number | null, initialWeight: number | null, incrementalWeight: number | null, stock: number | null, limitSaleCart: number | null, expiration: ProductExpirationType | null, modelId: string | null, expirationDate: string | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null> }>, meta: { __typename: 'EcommerceProductListMeta', brands: Array<{ __typename: 'ProductBrand', id: string, name: string | null }>, price: { __typename: 'ProductPriceRange', minimumPrice: number | null, maximumPrice: number | null } | null } | null } | null };

export type OrdersQueryVariables = Exact<{
  page: number;
  pageSize: number;
}>;


/**
 * Paged differently from most lists here: the rows are in `results`, and `pages` takes the place
 * of `records`, so a helper that reads `items` and `records` does not work. An item's product has
 * only its unit of measurement, without an id, and may be null altogether.
 */
export type OrdersQuery = { orders: { __typename: 'OrdersPage', page: number, pages: number, results: Array<{ __typename: 'Order', id: string, active: boolean | null, quantityItems: number | null, initialScheduledTime: string | null, finalScheduledTime: string | null, scheduledDate: string | null, orderTotalValue: number | null, orderStatus: OrderStatus | null, orderCancelable: boolean | null, requestCancelDate: string | null, deliveryType: CartDeliveryType | null, createdDate: string | null, pendingPayment: boolean | null, onlinePayment: { __typename: 'OrderOnlinePayment', cardBrand: string | null, cardNumber: string | null, copyAndPasteLink: string | null, payment: CartOnlinePaymentMethod | null, qrcode: string | null, redirectUrl: string | null } | null, orderItems: Array<{ __typename: 'OrderItem', quantity: number, acceptSimilar: boolean | null, id: string, price: number, name: string | null, variantDescription: string | null, product: { __typename: 'EcommerceProduct', unitOfMeasurement: { __typename: 'UnitOfMeasurement', abbreviation: string | null, name: string | null } | null } | null }> }> } | null };

export type CartPickUpScheduleQueryVariables = Exact<{
  storeId: string;
}>;


/**
 * Days can be null, and so can a day's list of time ranges. A range's `id` is the `timeRangeId`
 * for `SaveCartPickUpSchedule`, and ranges with `disabled` set are part of the list, so they must
 * be filtered or greyed out.
 */
export type CartPickUpScheduleQuery = { cartPickUpSchedule: { __typename: 'CartPickUpSchedule', scheduleDates: Array<{ __typename: 'ScheduleDay', date: string, scheduleTimeRanges: Array<{ __typename: 'ScheduleTimeRange', disabled: boolean | null, fromTime: string | null, id: string, price: number | null, toTime: string | null }> | null } | null> } | null };

export type ClubShoppingListsQueryVariables = Exact<{ [key: string]: never; }>;


export type ClubShoppingListsQuery = { clubShoppingLists: Array<{ __typename: 'ClubShoppingList', id: string, name: string, items: Array<{ __typename: 'ClubShoppingListItem', name: string, checked: boolean }> }> };

export type RemoveCartItemMutationVariables = Exact<{
  data: RemoveCartItemInput;
}>;


export type RemoveCartItemMutation = { removeCartItem: { __typename: 'CartMutationResponse', message: string } | null };

export type GetRaffleByIdQueryVariables = Exact<{
  raffle_id: string;
}>;


/**
 * The full raffle, with rules, prizes and units that can each be null. A prize has its own
 * eligibility dates and status next to the raffle's, so the state of one does not follow from the
 * other. `winners` holds document numbers, which are personal data.
 */
export type GetRaffleByIdQuery = { getRaffleById: { __typename: 'Raffle', _id: string, status: RaffleStatus | null, banner_url: string | null, title: string | null, start_date: string | null, register_number: string | null, app_description: string | null, rules_url: string | null, max_numbers_per_person: number | null, max_numbers_per_coupon: number | null, end_date: string | null, is_optin_accepted: boolean | null, terms: string | null, rules: { __typename: 'RaffleRules', type: RaffleType, acceleration_operation: RaffleAccelerationOperation | null, acceleration_value: number | null, value: number | null, totalProducts: number | null, totalProductGroups: number | null } | null, prizes: Array<{ __typename: 'RafflePrize', _id: string, image_url: string | null, title: string | null, raffle_date: string | null, eligibility_start_date: string | null, eligibility_end_date: string | null, status: RafflePrizeStatus, winners: Array<{ __typename: 'RaffleWinner', document_no: string | null }> | null }> | null, units: Array<{ __typename: 'Unit', _id: string, name: string | null }> | null } | null };

export type FirstWalletBenefitQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The same result type as `WalletBenefitsQuery`, but without variables, so the caller has no say
 * in the page or the filters. The coupon wanted is in `items`, which may be empty.
 */
export type FirstWalletBenefitQuery = { walletBenefits: { __typename: 'WalletBenefitsPage', page: number, records: number, items: Array<{ __typename: 'WalletBenefit', id: string, active: boolean, activeAt: string | null, benefitId: string, benefitTitle: string | null, code: string | null, consumedAt: string | null, expiresAt: string | null, validityStartsAt: string | null, value: number | null, minimumValue: number | null }> } | null };

export type FetchCustomUrlMutationVariables = Exact<{
  /**
   * In camelCase here, whereas `FetchCustomUrlWithCookies` calls the same thing
   * `integration_type`. Variables built for one do not fit the other.
   */
  integrationType: CustomUrlType;
}>;


/**
 * The address itself, not an object around it, and null if there is none to open.
 */
export type FetchCustomUrlMutation = { fetchCustomUrl: string | null };

export type OfferScheduleBannerQueryVariables = Exact<{
  unit?: string | null | undefined;
  offersScheduleId?: string | null | undefined;
}>;


/**
 * Reads `appBanners`, as `ClubBannersQuery` does, but without `action`, so these banners can be
 * shown and not pressed. Both select `_id`, by which the same banner can be recognised.
 */
export type OfferScheduleBannerQuery = { appBanners: Array<{ __typename: 'AppBanner', _id: string, image_url: string | null }> };

export type InactivateUserCashbackMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Returns both amounts after the change, so the activated and the inactivated share can be updated
 * together. `inactivated_amount` can be null and must not go into a sum unchecked.
 */
export type InactivateUserCashbackMutation = { inactivateUserCashback: { __typename: 'UserCashback', activated_amount: number, inactivated_amount: number | null } | null };

export type ValidateCardMutationVariables = Exact<{
  storeId: string;
  saveCard?: boolean | null | undefined;
  card?: CardInput | null | undefined;
}>;


/**
 * The verdict is in `code`, not in an error: a reply without errors says only that the check ran.
 * `code` can be null, which needs a branch of its own.
 */
export type ValidateCardMutation = { validateCartCard: { __typename: 'CardValidation', code: CardValidationType | null, message: string | null } | null };

export type GetRecentAndOngoingRafflesQueryVariables = Exact<{
  unit_id: string;
}>;


/**
 * A summary for lists, without rules or prizes. Entries can be null and must be skipped. The
 * exhibition dates are separate from the start and end dates, so a raffle may be on display at a
 * time when it is not running.
 */
export type GetRecentAndOngoingRafflesQuery = { getRecentAndOngoingRaffles: Array<{ __typename: 'RaffleSummary', _id: string, status: RaffleStatus | null, title: string | null, banner_url: string | null, start_date: string | null, end_date: string | null, app_start_exhibition_date: string | null, app_end_exhibition_date: string | null } | null> };

export type RaffleProductGroupProductsQueryVariables = Exact<{
  page: number;
  pageSize: number;
  raffleId: string;
  productGroupUuid: string;
}>;


export type RaffleProductGroupProductsQuery = { raffleProductGroupProducts: { __typename: 'RaffleProductGroupProductsPage', page: number, records: number, items: Array<{ __typename: 'RaffleGroupProduct', image: string | null, name: string | null }> } | null };

export type CreateAddressMutationVariables = Exact<{
  data: ConsumerAddressInput;
}>;


/**
 * Returns the consumer with the complete list of addresses, not just the new one. The result can
 * therefore replace the list, but finding the new address means comparing it with the old list.
 */
export type CreateAddressMutation = { createConsumerAddress: { __typename: 'Consumer', id: string, addresses: Array<{ __typename: 'ConsumerAddress', id: string, postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, type: ConsumerAddressType | null, main: boolean | null, city: { __typename: 'ConsumerCity', id: string, name: string | null, state: { __typename: 'ConsumerState', name: string | null, federativeUnit: string } | null } | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null }> | null } | null };

export type LastPurchasedStoreQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A `Store` with few fields. Code that needs the full record has to pass the `id` on to
 * `StoreQuery`.
 */
export type LastPurchasedStoreQuery = { lastPurchasedStore: { __typename: 'Store', id: string, name: string | null, clubId: string | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null } | null };

/**
 * Middle step of recovery by SMS. `requestId` comes from `RequestSmsPasswordRecover` and takes the
 * place that `consumerId` has in the email flow.
 */
export type ValidateSmsPasswordRecoverMutationVariables = Exact<{
  requestId: string;
  code: string;
}>;


export type ValidateSmsPasswordRecoverMutation = { validateSmsPasswordRecover: { __typename: 'MessageResponse', message: string } | null };

export type StoreQueryVariables = Exact<{
  storeId?: string | null | undefined;
  slug?: string | null | undefined;
}>;


/**
 * The same fields as in an entry of `GetAllStoresQuery`, so a store from the list and one loaded
 * alone are interchangeable. An unknown id or slug has to be expected, as `store` can be null.
 */
export type StoreQuery = { store: { __typename: 'Store', id: string, ecommerceId: string | null, clubId: string | null, clubOfferImage: string | null, paymentReservation: number | null, name: string | null, active: boolean | null, cnpj: string | null, phone: string | null, whatsapp: string | null, slug: string | null, logoMobile: string | null, logo: string | null, orderReview: boolean | null, headOffice: boolean | null, customCartObservation: string | null, itemsObservation: boolean | null, observationPaymentPickUp: string | null, observationStepTimePickUp: string | null, observationPaymentDelivery: string | null, observationStepTimeDelivery: string | null, validPhoneRequiredForOnlinePayment: boolean | null, alternativeLabel: string | null, useClearSale: boolean | null, fingerprintClearsale: string | null, externalSalesAllowed: boolean | null, requireAddressOnReceipt: boolean | null, notesFooter: string | null, observationInProduct: string | null, showProporcionalPrice: boolean | null, requireConsumerDocOnReceipt: boolean | null, blockSuspiciousUsers: boolean | null, logisticType: LogisticType | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null, address: { __typename: 'StoreAddress', postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, city: { __typename: 'City', id: string, name: string | null, state: { __typename: 'State', name: string | null, federativeUnit: string | null } | null } | null } | null } | null };

export type DeleteClubShoppingListMutationVariables = Exact<{
  deleteClubShoppingListId: string;
}>;


export type DeleteClubShoppingListMutation = { deleteClubShoppingList: { __typename: 'SuccessResponse', success: string } | null };

export type CheckConsumerHasLoginAndPasswordQueryVariables = Exact<{
  username: string;
}>;


/**
 * The booleans are never null within the check, so they can be tested directly, but the check as a
 * whole can be null. The email and phone are nullable separately from `consumerHasEmail` and
 * `consumerHasPhone`, so test the text itself before showing it.
 */
export type CheckConsumerHasLoginAndPasswordQuery = { checkConsumerHasLoginAndPassword: { __typename: 'ConsumerLoginCheck', consumerExists: boolean, consumerHasPassword: boolean, consumerHasEmail: boolean, consumerHasPhone: boolean, hashedConsumerEmail: string | null, hashedConsumerPhone: string | null, isBlocked: boolean } | null };

export type DeliverySimulationQueryVariables = Exact<{
  storeId: string;
  addressId: string;
}>;


/**
 * Each delivery lists price bands by order value. With bands 0 to 100 at 10 and 100 to 200 at 5,
 * an order of 150 falls into the second and costs 5. `minOrderPrice` is a separate condition and
 * can be null.
 */
export type DeliverySimulationQuery = { deliverySimulation: { __typename: 'DeliverySimulation', deliveries: Array<{ __typename: 'SimulatedDelivery', id: string, name: string | null, minOrderPrice: number | null, deliveryValues: Array<{ __typename: 'DeliveryPriceBand', from: number, to: number, price: number }> }> } | null };

/**
 * Has no `id`, so a component that is typed with the fragment alone cannot identify its store. The
 * address also differs from that in `StoreFragment`: here the state has an id and the city has
 * none, there it is the other way round.
 */
export type AppStoreFragment = { __typename: 'AppStore', name: string | null, retailerFlagId: string | null, storeType: StoreType | null, ecommerceId: string | null, clubId: string | null, phone: string | null, whatsapp: string | null, relationshipEmail: string | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null, address: { __typename: 'StoreAddress', postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, city: { __typename: 'City', name: string | null, state: { __typename: 'State', id: string | null, name: string | null, federativeUnit: string | null } | null } | null } | null, icon: { __typename: 'AppStoreIcon', backgroundColor: string | null, image: string | null } | null, officeHours: { __typename: 'OfficeHours', sunday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, monday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, tuesday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, wednesday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, thursday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, friday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, saturday: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }>, holidays: Array<{ __typename: 'OfficeHoursSlot', start: string | null, finish: string | null }> } | null };

export type SetCartItemRemarksMutationVariables = Exact<{
  data: SetCartItemRemarksInput;
}>;


export type SetCartItemRemarksMutation = { setCartItemRemarks: { __typename: 'CartMutationResponse', message: string } | null };

/**
 * Places the order for the cart of a store. A typed card and a saved one have separate variables,
 * both optional, so neither is needed for other ways of paying, and the compiler does not prevent
 * sending both.
 */
export type CreateCartOrderMutationVariables = Exact<{
  storeId: string;
  sessionId: string;
  card?: CardInput | null | undefined;
  installments?: number | null | undefined;
  receiptDocumentNo?: string | null | undefined;
  receiptAddress?: string | null | undefined;
  tokenizedCard?: TokenizedCardInput | null | undefined;
  /**
   * A yes or no here, whereas the store's `paymentReservation` is a number that may be null.
   */
  paymentReservation?: boolean | null | undefined;
  /**
   * Also a boolean, although the store and the order hold a text under this name.
   */
  alternativeLabel?: boolean | null | undefined;
}>;


/**
 * Only `message` is certain. `orderId` can be null, so check it before opening the order. A
 * payment that goes on elsewhere uses `redirectUrl`, or `qrcode` and `copyAndPasteLink`, and these
 * are also part of an order's `onlinePayment` when it is loaded later.
 */
export type CreateCartOrderMutation = { createCartOrder: { __typename: 'CartOrderResult', copyAndPasteLink: string | null, message: string, orderId: string | null, qrcode: string | null, redirectUrl: string | null } | null };

export type RetailerFlagsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A flag's `id` is what `ConfigurationQuery` and `GetUnitsQuery` take as `retailerFlagId`.
 * `default` can be null, so a search for the default flag may find none.
 */
export type RetailerFlagsQuery = { retailerFlags: Array<{ __typename: 'RetailerFlag', default: boolean | null, id: string, logoSelectorRetailerFlag: string | null, name: string | null }> };

/**
 * The voucher's `_id` goes into `id`, and a unit has to be named too: a voucher is activated for a
 * unit, which `ActiveVoucherQuery` then returns.
 */
export type ActivateVoucherMutationVariables = Exact<{
  id: string;
  unitId: string;
}>;


export type ActivateVoucherMutation = { activateVoucher: { __typename: 'PointsVoucher', _id: string, points: number, money: number | null, initial_date: string | null, final_date: string | null, activated_at: string | null, expires_at: string | null } | null };

export type ActivateUserCashbackMutationVariables = Exact<{
  /**
   * Optional, so the mutation can be called without naming an amount. Do not send 0 to mean that:
   * 0 is a value, not a missing one.
   */
  amount?: number | null | undefined;
}>;


export type ActivateUserCashbackMutation = { activateUserCashback: { __typename: 'UserCashback', activated_amount: number, inactivated_amount: number | null } | null };

/**
 * One mutation for both directions: `active` states the wanted result and does not toggle it.
 * Sending the same value twice therefore asks for the same state.
 */
export type ActivateBenefitMutationVariables = Exact<{
  benefitId: string;
  active: boolean;
}>;


/**
 * All fields of the answer can be null, and a refusal can come as data in `error`. `takenOn` and
 * `acceptedChange` build an object of this shape, with status "success" and null for `error` and
 * `message`, so code that reads the answer has to treat those as a success.
 */
export type ActivateBenefitMutation = { activateBenefitInWallet: { __typename: 'WalletAnswer', benefitId: string | null, error: string | null, message: string | null, status: string | null } | null };

export type ReviewOrderMutationVariables = Exact<{
  orderId: string;
  grade: number;
  comment?: string | null | undefined;
}>;


export type ReviewOrderMutation = { orderReview: { __typename: 'MessageResponse', message: string } | null };

export type RemoveCartCouponMutationVariables = Exact<{
  storeId: string;
}>;


export type RemoveCartCouponMutation = { removeCartCoupon: { __typename: 'CartMutationResponse', message: string } | null };

/**
 * The filters for sales, nearly all optional. Schedules, campaigns, omni campaigns and highlighted
 * offers each come in two forms, a plain id and a `related` one; they are separate variables, so
 * putting an id in the wrong one compiles but asks for something else.
 */
export type AppSalesQueryVariables = Exact<{
  page: number;
  pageSize: number;
  unit?: string | null | undefined;
  personalized?: boolean | null | undefined;
  activatable?: boolean | null | undefined;
  favorited?: boolean | null | undefined;
  isFlash?: boolean | null | undefined;
  types?: Array<SalesType | null | undefined> | SalesType | null | undefined;
  sortBy?: SortingOptions | null | undefined;
  search?: string | null | undefined;
  departmentId?: string | null | undefined;
  categoryId?: string | null | undefined;
  offersScheduleId?: string | null | undefined;
  relatedOffersScheduleId?: string | null | undefined;
  campaignId?: string | null | undefined;
  relatedCampaignId?: string | null | undefined;
  omniCampaignId?: string | null | undefined;
  relatedOmniCampaignId?: string | null | undefined;
  highlightedOfferId?: string | null | undefined;
  relatedHighlightedOfferId?: string | null | undefined;
  /**
   * Takes the `nextCursor` of the result before. `page` stays required even when a cursor is sent,
   * so both must be kept in step.
   */
  cursor?: string | null | undefined;
}>;


/**
 * Adds `nextCursor` to what `AppSalesHomeQuery` returns. When it is null there is no cursor to go
 * on with, and sending that null would look like a first request, so stop there.
 */
export type AppSalesQuery = { appSales: { __typename: 'AppSalesPage', records: number, page: number, nextCursor: string | null, appSales: Array<{ __typename: 'AppSale', id: string, name: string | null, activated: boolean | null, activated_at: string | null, activatable: boolean | null, additional_points_rate: number | null, cashback_absolute: number | null, cashback_percentage: number | null, discount_percentage: number | null, discounted_price: number | null, end_date: string | null, end_time: string | null, flash: boolean | null, image_url: string | null, favorited: boolean | null, group_id: string | null, sku: string | null, maximum_per_client: number | null, minimum_per_client: number | null, measure_unit: string | null, product_type: ProductType | null, pay: number | null, price: number | null, take: number | null, type: SalesType | null, processing_units: { __typename: 'ProcessingUnits', packaging_unit: string | null, proportional_amount: number | null, proportional_unit: string | null, quantity_packaging: number | null, relative_price: number | null } | null, tag: { __typename: 'AppSaleTag', active: boolean | null, image: string | null } | null }> } | null };

/**
 * `minOffersToShow` can be null, so a rule that hides the highlight below a minimum needs a
 * fallback. With a minimum of 3, two offers are not enough, but `2 < null` is false in JavaScript
 * and would show them.
 */
export type HighlightFragment = { __typename: 'AppHighlightedOffer', id: string, bannerImage: string | null, displayTitle: string | null, iconImage: string | null, minOffersToShow: number | null };

export type GetUnitsQueryVariables = Exact<{
  filter?: string | null | undefined;
  unitType?: UnitType | null | undefined;
  retailerFlagId?: string | null | undefined;
}>;


/**
 * A unit has two other ids next to `_id`: `id_erp` and `ecommerce_id`, both nullable. Operations
 * differ in which of them they want, as `unitErpId` shows. `location.coordinates` is an array of
 * numbers and does not fit where a `LatLng` is expected.
 */
export type GetUnitsQuery = { units: Array<{ __typename: 'Unit', _id: string, address: string | null, ecommerce_id: string | null, id_erp: string | null, mobile: boolean | null, name: string | null, address_components: { __typename: 'UnitAddressComponents', city: string | null, city_name: string | null, complement: string | null, federative_unit: string | null, federative_unit_name: string | null, neighborhood: string | null, number: string | null, postal_code: string | null, street: string | null } | null, location: { __typename: 'UnitLocation', coordinates: Array<number>, type: string | null } | null }> | null };

export type AppTermsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `content` and `label` can be null, but `type` and `version` cannot, so whether a term has been
 * accepted can still be decided when its text is missing.
 */
export type AppTermsQuery = { appTerms: Array<{ __typename: 'AppTerm', version: string, content: string | null, type: AppTermType, label: string | null }> };

export type AppMenuButtonsQueryVariables = Exact<{
  storeId?: string | null | undefined;
  unitId?: string | null | undefined;
  ecommerce?: boolean | null | undefined;
  club?: boolean | null | undefined;
  buttonType?: ButtonType | null | undefined;
}>;


/**
 * A button may carry a `link` or a `fetchCustomUrl`, and both can be null. `club` and `ecommerce`
 * can be null as well, so a filter on them has to decide what a missing flag means.
 */
export type AppMenuButtonsQuery = { appMenuButtons: Array<{ __typename: 'MenuButton', club: boolean | null, ecommerce: boolean | null, flagText: string | null, icon: string | null, iconType: MenuButtonIconType | null, link: string | null, id: string, title: string | null, type: MenuButtonType | null, fetchCustomUrl: MenuCustomUrlType | null }> };

export type GetUserCashbackQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The complete cashback record. `is_locked` and `next_expiration` are selected here but not by the
 * mutations that move cashback, so after such a change these two may be out of date.
 */
export type GetUserCashbackQuery = { getUserCashback: { __typename: 'UserCashback', activated_amount: number, inactivated_amount: number | null, is_locked: boolean | null, activated_at: string | null, next_expiration: { __typename: 'CashbackExpiration', date: string, value: number } | null } | null };

export type PendingOrderReviewQueryVariables = Exact<{
  storeId: string;
}>;


/**
 * There are two levels that can be null, the wrapper and the `order` inside it. Only an `order`
 * means that there is something to review, so a wrapper alone must not open the prompt.
 */
export type PendingOrderReviewQuery = { lastOrderWithoutReview: { __typename: 'LastOrderWithoutReview', order: { __typename: 'Order', id: string } | null } | null };

export type GetDepartmentsQueryVariables = Exact<{
  types?: Array<SalesType | null | undefined> | SalesType | null | undefined;
  filters?: Array<SalesFilter | null | undefined> | SalesFilter | null | undefined;
  personalized?: boolean | null | undefined;
  unit?: string | null | undefined;
}>;


/**
 * Null can occur at several depths: a department, its list of categories, a single category, and
 * their ids and names. Filter them out before ids are used as keys or passed on as `departmentId`
 * or `categoryId`.
 */
export type GetDepartmentsQuery = { clubDepartments: Array<{ __typename: 'ClubDepartment', id: string | null, name: string | null, categories: Array<{ __typename: 'ClubDepartmentCategory', id: string | null, name: string | null } | null> | null } | null> };

/**
 * The card alone is not enough, as the removal also asks for a store, like the query that lists
 * the saved cards.
 */
export type RemoveConsumerCardMutationVariables = Exact<{
  storeId: string;
  tokenCreditCardId: string;
}>;


export type RemoveConsumerCardMutation = { removeConsumerCard: { __typename: 'MessageResponse', message: string } | null };

export type DepartmentsWithSubdepartmentsQueryVariables = Exact<{
  storeId: string;
}>;


/**
 * `children` goes one level down, and the subdepartments have no children of their own in this
 * selection. It can be null, so treat null like an empty list when deciding whether a department
 * can be opened.
 */
export type DepartmentsWithSubdepartmentsQuery = { store: { __typename: 'Store', id: string, departments: Array<{ __typename: 'Department', id: string, name: string | null, slug: string | null, avatarImage: string | null, children: Array<{ __typename: 'Department', id: string, name: string | null, slug: string | null }> | null }> } | null };

export type UpdateShoppingListMutationVariables = Exact<{
  updateShoppingListId: string;
  name: string;
}>;


/**
 * Only a message comes back, not the list, so the caller has to apply the new name itself.
 * `UpdateClubShoppingListMutation` differs in that it returns the changed list.
 */
export type UpdateShoppingListMutation = { updateShoppingList: { __typename: 'MessageResponse', message: string } | null };

export type UpdateShoppingListItemsMutationVariables = Exact<{
  shoppingListId: string;
  /**
   * Required, unlike the `items` of the club lists. A single item is accepted without an array and
   * counts as a list of one.
   */
  items: Array<ShoppingListItemInput> | ShoppingListItemInput;
}>;


/**
 * Returns the list with its items as models and ticks only. Names and prices come from
 * `ShoppingListDetailsQuery`, whose entries are of another type, so they are not refreshed by this
 * result.
 */
export type UpdateShoppingListItemsMutation = { updateShoppingListItems: { __typename: 'ShoppingList', id: string, consumerId: string | null, name: string, createdAt: string | null, updatedAt: string | null, items: Array<{ __typename: 'ShoppingListItem', modelId: string, checked: boolean }> } | null };

export type CompanyQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * General settings of the company, with each field nullable. For a flag, null is neither yes nor
 * no, and a plain truthiness test takes it as no. `googleApiKey` and `googleApiKeyWeb` are
 * separate keys and should not be used for each other.
 */
export type CompanyQuery = { company: { __typename: 'Company', domain: string | null, contactEmail: string | null, numberOfActiveStores: number | null, filterByGeoLocalization: boolean | null, hasStoresWithDelivery: boolean | null, hasStoresWithPickUp: boolean | null, googleApiKey: string | null, googleApiKeyWeb: string | null, useGooglePlaces: boolean | null, scriptAnalytics: string | null, scriptFacebookPixel: string | null, scriptChat: string | null, logoMobile: string | null, logo: string | null, favicon: string | null, linkAppAndroid: string | null, linkAppIos: string | null, facebookAddress: string | null, twitterAddress: string | null, youtubeAddress: string | null, instagramAddress: string | null, productObservationTag: string | null, thresholdProductExpiration: number | null, skipInitialStep: boolean | null, phygitalDomain: string | null } | null };

export type PurchaseFragment = { __typename: 'EconomizometerPurchase', purchase_id: string, total_spend: number | null, total_discount: number | null, date: string | null, unit: { __typename: 'Unit', name: string | null } | null };

export type PasswordRecoveryChannelsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Neither flag can be null once the record is there, so they can decide directly which recovery
 * flows to offer. The record itself can be null, which leaves open what is available.
 */
export type PasswordRecoveryChannelsQuery = { passwordRecoveryChannels: { __typename: 'PasswordRecoveryChannels', sms: boolean, email: boolean } | null };

/**
 * Here the unit is required, while the queries for banners and social media let it out.
 */
export type CurrentFlyerQueryVariables = Exact<{
  unit: string;
}>;


export type CurrentFlyerQuery = { currentFlyer: Array<{ __typename: 'CurrentFlyer', _id: string, description: string | null, title: string | null, flyerPage: Array<{ __typename: 'FlyerPage', image: string | null, thumbnail: string | null }> }> };

export type AddItemToClubShoppingListsMutationVariables = Exact<{
  /**
   * Several lists can be named at once, so one call adds the entry to all of them. A single id
   * does not need an array.
   */
  clubShoppingListIds: Array<string> | string;
  name: string;
}>;


export type AddItemToClubShoppingListsMutation = { addItemToClubShoppingLists: { __typename: 'SuccessResponse', success: string } | null };

export type WalletBenefitsQueryVariables = Exact<{
  page: number;
  pageSize: number;
  consumed?: boolean | null | undefined;
  expired?: boolean | null | undefined;
}>;


/**
 * `items` matches `CouponFragment`. `page` is returned along with the rows, which lets the caller
 * tell a late answer for an earlier page from the one it is waiting for.
 */
export type WalletBenefitsQuery = { walletBenefits: { __typename: 'WalletBenefitsPage', page: number, records: number, items: Array<{ __typename: 'WalletBenefit', id: string, active: boolean, activeAt: string | null, benefitId: string, benefitTitle: string | null, code: string | null, consumedAt: string | null, expiresAt: string | null, validityStartsAt: string | null, value: number | null, minimumValue: number | null }> } | null };

export type ApplyCartCouponMutationVariables = Exact<{
  storeId: string;
  coupon: string;
}>;


/**
 * The effect of a coupon is a discount, free shipping, or both, and each can be null. The new
 * totals are not part of the result, so the cart must be loaded again before a price is shown.
 */
export type ApplyCartCouponMutation = { applyCartCoupon: { __typename: 'ApplyCartCouponResponse', couponDiscountValue: number | null, freeShipping: boolean | null } | null };

/**
 * Because the back end flips the flag, a repeated call undoes the first: false becomes true, then
 * false again. Do not resend it after a lost reply without reading the line again.
 */
export type ToggleAcceptSimilarProductMutationVariables = Exact<{
  data: CartItemToggleSimilarInput;
}>;


export type ToggleAcceptSimilarProductMutation = { toggleAcceptSimilarProduct: { __typename: 'CartMutationResponse', message: string } | null };

export type RemoveCartInvalidItemsMutationVariables = Exact<{
  storeId: string;
}>;


export type RemoveCartInvalidItemsMutation = { removeCartInvalidItems: { __typename: 'CartMutationResponse', message: string } | null };

export type ClubBannersQueryVariables = Exact<{
  unit?: string | null | undefined;
}>;


/**
 * Banners that can be pressed. `action` has the same members as a push message's `appAction`, so
 * one handler can open both; an image without an action has null here.
 */
export type ClubBannersQuery = { appBanners: Array<{ __typename: 'AppBanner', _id: string, image_url: string | null, action:
      | { __typename: 'ActionExternalLink', to: string | null }
      | { __typename: 'ActionExtraPage' }
      | { __typename: 'ActionInternalPage', to: string | null }
      | { __typename: 'ActionSearch', brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
      | { __typename: 'ActionViewCampaignSales', campaignId: string }
      | { __typename: 'ActionViewCombo', comboId: string, slug: string | null }
      | { __typename: 'ActionViewDepartment', departmentId: string, slug: string | null, brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
      | { __typename: 'ActionViewFetchCustomUrl', type: CustomUrlType | null }
      | { __typename: 'ActionViewFetchExternalUrl', to: string | null }
      | { __typename: 'ActionViewFlyer', flyerId: string }
      | { __typename: 'ActionViewOmniCampaignSales', omniCampaignId: string }
      | { __typename: 'ActionViewOrder', orderId: string }
      | { __typename: 'ActionViewProduct', productId: string, slug: string | null }
      | { __typename: 'ActionViewSales', offersScheduleId: string }
     | null }> };

export type AddUserPushTokenMutationVariables = Exact<{
  pushToken: string;
  /**
   * The token that the new one replaces, if the device had one. Leave it out on the first
   * registration.
   */
  oldPushToken?: string | null | undefined;
}>;


export type AddUserPushTokenMutation = { addUserPushToken: { __typename: 'MessageResponse', message: string } | null };

export type DeleteShoppingListItemsMutationVariables = Exact<{
  shoppingListId: string;
  /**
   * Optional here, so a call without it compiles and names no items at all. Make sure that an
   * empty selection in the app does not turn into such a call by accident.
   */
  modelIds?: Array<string> | string | null | undefined;
}>;


export type DeleteShoppingListItemsMutation = { deleteShoppingListItems: { __typename: 'SuccessResponse', success: string } | null };

export type CancelOrderMutationVariables = Exact<{
  orderId: string;
  description?: string | null | undefined;
}>;


export type CancelOrderMutation = { cancelOrder: { __typename: 'MessageResponse', message: string } | null };

export type ShoppingListsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The items are only models with ticks, which is enough for counts: a list with 5 items, 2 of them
 * ticked, shows as 2 of 5. Showing the products themselves takes `ShoppingListDetailsQuery`.
 */
export type ShoppingListsQuery = { shoppingLists: Array<{ __typename: 'ShoppingList', id: string, name: string, items: Array<{ __typename: 'ShoppingListItem', checked: boolean, modelId: string }> }> };

export type AddBenefitToWalletMutationVariables = Exact<{
  code: string;
}>;


/**
 * The answer has the same type as that of `ActivateBenefit`. Its `benefitId` is the link between
 * the two, since a code that was just added can be activated with it, provided it is not null.
 */
export type AddBenefitToWalletMutation = { addBenefitToWallet: { __typename: 'WalletAnswer', error: string | null, message: string | null, status: string | null, benefitId: string | null } | null };

export type ConfigurationQueryVariables = Exact<{
  retailerFlagId?: string | null | undefined;
}>;


/**
 * Settings of the app for one retailer flag. Nearly each level can be null, so read it with
 * optional chaining, as in `configuration?.modules?.points?.active`. `composition`,
 * `authScreenConfig` and `splash` sit inside `colors`, not beside it. The colours occur three
 * times, generally and for the app and the web, with different fields, so a fallback from one to
 * another has to go field by field.
 */
export type ConfigurationQuery = { configuration: { __typename: 'Configuration', retailerFlagId: string | null, disable_register_with_cnpj: boolean | null, accountId: string | null, webview: string | null, banner: string | null, screen_components: Array<string> | null, enable_nearest_store_sheet: boolean | null, enable_link_share: boolean | null, consumer_activation_after_sign_up: boolean | null, club_active: boolean | null, ecommerce_active: boolean | null, app_update_type: AppUpdateType | null, enable_login_with_google: boolean | null, enable_bottom_menu_icon: boolean | null, enable_colorful_register_screen: boolean | null, enable_expanded_banner: boolean | null, enable_expanded_logo_home: boolean | null, enable_header_gradient: boolean | null, contacts: { __typename: 'ConfigurationContacts', phones: Array<string>, emails: Array<string> } | null, points: { __typename: 'ConfigurationPoints', end_date: string | null, rate: number | null, duration: { __typename: 'ConfigurationDuration', scale: DurationScale | null, amount: number | null } | null } | null, cashback: { __typename: 'ConfigurationCashback', end_date: string | null, observation: string | null } | null, login_configuration: { __typename: 'ConfigurationLogin', accepts_legal_person: boolean | null } | null, sharing: { __typename: 'ConfigurationSharing', list: { __typename: 'ConfigurationSharingList', header: string | null, footer: string | null } | null } | null, club: { __typename: 'ConfigurationSide', app: { __typename: 'ConfigurationSwitch', active: boolean | null } | null, web: { __typename: 'ConfigurationSwitch', active: boolean | null } | null } | null, ecommerce: { __typename: 'ConfigurationSide', app: { __typename: 'ConfigurationSwitch', active: boolean | null } | null, web: { __typename: 'ConfigurationSwitch', active: boolean | null } | null } | null, consumerApp: { __typename: 'ConfigurationConsumerApp', startWithRetailerFlagSelector: boolean | null, assets: { __typename: 'ConfigurationAssets', colors: { __typename: 'ConfigurationColors', primary: string | null, primaryText: string | null, secondary: string | null, secondaryText: string | null } | null, app: { __typename: 'ConfigurationAppAssets', alternativeFont: string | null, colors: { __typename: 'ConfigurationColors', primary: string | null, primaryText: string | null, primaryDark: string | null, primaryTextDark: string | null, primaryLight: string | null, primaryTextLight: string | null, secondary: string | null, secondaryText: string | null, secondaryDark: string | null, secondaryTextDark: string | null, secondaryLight: string | null, secondaryTextLight: string | null, splash: string | null, composition: { __typename: 'ConfigurationComposition', general: CompositionColor | null, components: Array<{ __typename: 'ConfigurationComponentColor', name: AppComponent | null, value: CompositionColor | null }> } | null, authScreenConfig: { __typename: 'ConfigurationAuthScreen', textColor: string | null, backgroundImage: string | null } | null } | null, images: { __typename: 'ConfigurationImages', masterIconNavbar: string | null, iconNavbar: string | null, roundedLogoImage: string | null } | null } | null, web: { __typename: 'ConfigurationWebAssets', colors: { __typename: 'ConfigurationColors', primary: string | null, primaryText: string | null, primaryDark: string | null, primaryTextDark: string | null, primaryLight: string | null, primaryTextLight: string | null, secondary: string | null, secondaryText: string | null, secondaryDark: string | null, secondaryTextDark: string | null, secondaryLight: string | null, secondaryTextLight: string | null, composition: { __typename: 'ConfigurationComposition', general: CompositionColor | null, components: Array<{ __typename: 'ConfigurationComponentColor', name: AppComponent | null, value: CompositionColor | null }> } | null } | null } | null } | null } | null, modules: { __typename: 'ConfigurationModules', points: { __typename: 'ConfigurationSwitch', active: boolean | null } | null, cashback: { __typename: 'ConfigurationSwitch', active: boolean | null } | null, advanced_discounts: { __typename: 'ConfigurationSwitch', active: boolean | null } | null, cashback_percentage: { __typename: 'ConfigurationSwitch', active: boolean | null } | null } | null, store_links: { __typename: 'ConfigurationStoreLinks', app_store: string | null, play_store: string | null } | null } | null };

export type NotesFooterQueryVariables = Exact<{
  storeId: string;
}>;


/**
 * Selects `id` along with the note, so the result can be merged into the same store that
 * `StoreQuery` has loaded.
 */
export type NotesFooterQuery = { store: { __typename: 'Store', id: string, notesFooter: string | null } | null };

export type AddOrderItemsToCartMutationVariables = Exact<{
  id: string;
}>;


/**
 * Tells what changed when an old order was put into the cart again. Narrow on `__typename`: a
 * removed item has just a product, an updated one also a list of updates. One with `fromQuantity`
 * 5 and `toQuantity` 3 means that two fewer were added. Null and an empty list both leave nothing
 * to report.
 */
export type AddOrderItemsToCartMutation = { addOrderItemsToCart: { __typename: 'AddOrderItemsToCartResponse', changedReBuyItems: Array<
      | { __typename: 'RemovedCartItemChange', product: { __typename: 'EcommerceProduct', name: string | null } }
      | { __typename: 'UpdatedCartItemChange', product: { __typename: 'EcommerceProduct', name: string | null }, updates: Array<
          | { __typename: 'PriceCartItemUpdate', fromPrice: number, toPrice: number }
          | { __typename: 'QuantityCartItemUpdate', fromQuantity: number, toQuantity: number }
        > }
    > | null } | null };

/**
 * `modelId` is required even when `modelIds` is sent as well, and `shoppingListIds` names the
 * lists to bring in line.
 */
export type SyncItemToShoppingListsMutationVariables = Exact<{
  modelId: string;
  modelIds?: Array<string> | string | null | undefined;
  shoppingListIds: Array<string> | string;
}>;


export type SyncItemToShoppingListsMutation = { syncItemToShoppingLists: { __typename: 'SuccessResponse', success: string } | null };

export type MeQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The shopper is null when there is none, so this also serves to tell whether someone is logged
 * in. Its fields equal those of `consumer` in the two login results, and the shared
 * `CONSUMER_FIELDS` keeps them equal.
 */
export type MeQuery = { me: { __typename: 'Consumer', id: string, name: string | null, email: string | null, documentNo: string | null, birthDate: string | null, gender: EcommerceUserGender | null, personType: EcommercePersonType | null, phone: string | null, landline: string | null, stateRegistration: string | null, isSuspicious: boolean | null, isConfirmed: boolean | null, lastAcceptedTerms: Array<{ __typename: 'AcceptedTerm', type: ConsumerAcceptedTermType | null, version: string | null }> | null, addresses: Array<{ __typename: 'ConsumerAddress', id: string, postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, type: ConsumerAddressType | null, main: boolean | null, city: { __typename: 'ConsumerCity', id: string, name: string | null, state: { __typename: 'ConsumerState', federativeUnit: string } | null } | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null }> | null } | null };

/**
 * Last step of recovery by SMS. It sends `requestId` and `code` once more, so both have to outlive
 * the check that came before.
 */
export type ConfirmSmsPasswordRecoverMutationVariables = Exact<{
  requestId: string;
  code: string;
  password: string;
}>;


export type ConfirmSmsPasswordRecoverMutation = { confirmSmsPasswordRecover: { __typename: 'MessageResponse', message: string } | null };

export type CreateShoppingListMutationVariables = Exact<{
  name: string;
}>;


/**
 * The new list comes back without `items`, although `ShoppingListsQuery` expects them. Code that
 * adds it to the loaded lists has to supply an empty array itself.
 */
export type CreateShoppingListMutation = { createShoppingList: { __typename: 'ShoppingList', id: string, name: string } | null };

export type SaveCartPickUpScheduleMutationVariables = Exact<{
  storeId: string;
  /**
   * The `id` of a time range from `CartPickUpScheduleQuery`. The day is not sent separately, so
   * the range's id has to stand for both.
   */
  timeRangeId: string;
  receiverName?: string | null | undefined;
}>;


export type SaveCartPickUpScheduleMutation = { saveCartPickUpSchedule: { __typename: 'CartMutationResponse', message: string } | null };

export type AddressesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Despite its name, `address_list` is a consumer, and the addresses are one level further down.
 * Its `id` lets the list be merged with the shopper from `MeQuery`.
 */
export type AddressesQuery = { address_list: { __typename: 'Consumer', id: string, addresses: Array<{ __typename: 'ConsumerAddress', id: string, postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, type: ConsumerAddressType | null, main: boolean | null, city: { __typename: 'ConsumerCity', id: string, name: string | null, state: { __typename: 'ConsumerState', federativeUnit: string } | null } | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null }> | null } | null };

export type AppHighlightedOfferQueryVariables = Exact<{
  type?: HighlightedOfferType | null | undefined;
  /**
   * The unit's ERP id, as in `id_erp`, and not its `_id`. Both are strings, so the compiler does
   * not catch a mix-up.
   */
  unitErpId?: string | null | undefined;
  appHighlightedOfferId?: string | null | undefined;
}>;


export type AppHighlightedOfferQuery = { appHighlightedOffer: { __typename: 'AppHighlightedOffer', id: string, bannerImage: string | null, displayTitle: string | null, iconImage: string | null, minOffersToShow: number | null } | null };

export type MarkAllPushMessagesAsReadMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Only a message comes back, so messages that are already loaded keep `read` as it was until they
 * are patched or fetched again.
 */
export type MarkAllPushMessagesAsReadMutation = { markAllPushMessagesAsRead: { __typename: 'MessageResponse', message: string } | null };

export type TrackUserClickMutationVariables = Exact<{
  generalTrackingInfo: GeneralTrackingInfo;
  userTrackingInfo: UserTrackingInfo;
  userClickInfo: UserClickInfo;
}>;


export type TrackUserClickMutation = { trackUserClick: boolean | null };

export type OrderDetailsQueryVariables = Exact<{
  orderId: string;
}>;


/**
 * The full order. The value of the items is given before and after separation, so the two can
 * differ, and `orderTotalValue` is a value of its own. `onlinePayment` and `offlinePayment` can
 * each be null. An item's `variant` is a string here, while a line of the cart has an object, so
 * the two cannot share the same rendering.
 */
export type OrderDetailsQuery = { order: { __typename: 'Order', id: string, orderStatus: OrderStatus | null, orderCancelable: boolean | null, requestCancelReason: string | null, requestCancelDate: string | null, reviewed: boolean | null, reviewGrade: number | null, reviewComment: string | null, active: boolean | null, pendingPayment: boolean | null, rescheduled: boolean | null, scheduledDate: string | null, createdDate: string | null, shippingType: string | null, scheduleCost: number | null, initialScheduledTime: string | null, finalScheduledTime: string | null, deliveryType: CartDeliveryType | null, receiverName: string | null, remarks: string | null, shippingCost: number | null, valueOfItemsBeforeSeparation: number | null, valuePaymentReservation: number | null, quantityItems: number | null, valueOfItemsAfterSeparation: number | null, orderTotalValue: number | null, receiptDocumentNo: string | null, remarksTotalValue: number | null, alternativeLabel: string | null, hasAlternativeLabel: boolean | null, address: string | null, fee: number | null, store: { __typename: 'Store', id: string, name: string | null, orderReview: boolean | null } | null, offlinePayment: { __typename: 'OrderOfflinePayment', payment: string | null, change: number | null } | null, onlinePayment: { __typename: 'OrderOnlinePayment', payment: CartOnlinePaymentMethod | null, redirectUrl: string | null, copyAndPasteLink: string | null, qrcode: string | null, cardBrand: string | null, cardNumber: string | null } | null, orderItems: Array<{ __typename: 'OrderItem', id: string, quantity: number, price: number, name: string | null, variantDescription: string | null, acceptSimilar: boolean | null, orderItemRemarks: string | null, variant: string | null, product: { __typename: 'EcommerceProduct', id: string, stock: number | null, slug: string | null, image: string | null, weighable: boolean | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', abbreviation: string | null, name: string | null } | null } | null }>, couponDiscount: { __typename: 'OrderCouponDiscount', name: string | null, value: number | null, shippingFree: boolean | null } | null } | null };

export type GetUserCashbackHomeQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Just the two amounts, for a place that does not need the lock or the expiry. Neither is an id,
 * so nothing here says whose cashback it is.
 */
export type GetUserCashbackHomeQuery = { getUserCashback: { __typename: 'UserCashback', activated_amount: number, inactivated_amount: number | null } | null };

export type CreateUserMutationVariables = Exact<{
  data: CreateConsumerInput;
  acceptedTerms?: Array<AppTermInput> | AppTermInput | null | undefined;
}>;


/**
 * Signing up returns a session like a login, but its `refreshToken` lacks `expiresIn`, so code
 * that stores sessions must cope without it. The state of an address has a `name` here that the
 * login results do not select.
 */
export type CreateUserMutation = { createConsumer: { __typename: 'LoginResult', accessToken: string | null, refreshToken: { __typename: 'RefreshToken', token: string | null } | null, consumer: { __typename: 'Consumer', birthDate: string | null, documentNo: string | null, email: string | null, gender: EcommerceUserGender | null, id: string, landline: string | null, name: string | null, personType: EcommercePersonType | null, phone: string | null, stateRegistration: string | null, isSuspicious: boolean | null, isConfirmed: boolean | null, addresses: Array<{ __typename: 'ConsumerAddress', complement: string | null, id: string, main: boolean | null, neighborhood: string | null, number: string | null, postalCode: string | null, street: string | null, type: ConsumerAddressType | null, city: { __typename: 'ConsumerCity', id: string, name: string | null, state: { __typename: 'ConsumerState', federativeUnit: string, name: string | null } | null } | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null }> | null, lastAcceptedTerms: Array<{ __typename: 'AcceptedTerm', type: ConsumerAcceptedTermType | null, version: string | null }> | null } | null } | null };

/**
 * The same selection that `GetRaffleByIdQuery` returns, so a component typed with the fragment
 * takes the query's result directly. `is_optin_accepted` can be null, which is not a consent.
 */
export type RaffleFragment = { __typename: 'Raffle', _id: string, status: RaffleStatus | null, banner_url: string | null, title: string | null, start_date: string | null, register_number: string | null, app_description: string | null, rules_url: string | null, max_numbers_per_person: number | null, max_numbers_per_coupon: number | null, end_date: string | null, is_optin_accepted: boolean | null, terms: string | null, rules: { __typename: 'RaffleRules', type: RaffleType, acceleration_operation: RaffleAccelerationOperation | null, acceleration_value: number | null, value: number | null, totalProducts: number | null, totalProductGroups: number | null } | null, prizes: Array<{ __typename: 'RafflePrize', _id: string, image_url: string | null, title: string | null, raffle_date: string | null, eligibility_start_date: string | null, eligibility_end_date: string | null, status: RafflePrizeStatus, winners: Array<{ __typename: 'RaffleWinner', document_no: string | null }> | null }> | null, units: Array<{ __typename: 'Unit', _id: string, name: string | null }> | null };

/**
 * Needs an address, an item of the schedule and a time range, whereas the schedule for picking up
 * gets by with the time range alone.
 */
export type SaveCartDeliveryScheduleMutationVariables = Exact<{
  addressId: string;
  storeId: string;
  deliveryScheduleItemId: string;
  timeRangeId: string;
  receiverName?: string | null | undefined;
}>;


export type SaveCartDeliveryScheduleMutation = { saveCartDeliverySchedule: { __typename: 'CartMutationResponse', message: string } | null };

export type EconomizometerItemsQueryVariables = Exact<{
  purchaseId: string;
  pageSize: number;
  page: number;
}>;


/**
 * The lines of one purchase. `purchase_id` is the same in each of them, so it cannot serve as a
 * key for a row. The quantity and the values can be null, so do not recompute `total_value`
 * without checking: 3 items at 2 make 6 only if both are there.
 */
export type EconomizometerItemsQuery = { economizometerItems: { __typename: 'EconomizometerItemsPage', records: number, page: number, items: Array<{ __typename: 'EconomizometerItem', purchase_id: string, product_name: string | null, num_items: number | null, unit_value: number | null, total_value: number | null, discount_value: number | null, measure_unit: string | null }> } | null };

export type GetUserLuckyNumberQueryVariables = Exact<{
  raffle_id: string;
}>;


/**
 * `number` is a string, so leading zeros are kept and it must not be parsed for display: "00042"
 * would become 42. Entries can be null. `coupon_id` groups the numbers that one coupon gave.
 */
export type GetUserLuckyNumberQuery = { getUserLuckyNumbers: Array<{ __typename: 'LuckyNumber', number: string, coupon_id: string, created_at: string | null } | null> };

export type RequestSmsPasswordRecoverMutationVariables = Exact<{
  consumerIdentifier: string;
  phone: string;
}>;


/**
 * First step of recovery by SMS. `requestId` is needed in both later steps, so a null ends the
 * flow here. `messageSent` can be false or null even then, and `retryAfter` belongs to the
 * question when to offer another attempt.
 */
export type RequestSmsPasswordRecoverMutation = { requestSmsPasswordRecover: { __typename: 'SmsPasswordRecoverRequest', requestId: string | null, messageSent: boolean | null, retryAfter: number | null } | null };

export type EcommerceProductCarouselsQueryVariables = Exact<{
  storeId: string;
}>;


/**
 * A carousel has two lists, `products` and `comboItems`, and neither is null, so test their length
 * to see what it shows. `action` covers the case of a press on the carousel itself. The entries of
 * a combo have more fields than the products, though both are of the type `EcommerceProduct`.
 */
export type EcommerceProductCarouselsQuery = { store: { __typename: 'Store', id: string, carousels: Array<{ __typename: 'StoreCarousel', name: string | null, imageUrl: string | null, aggregatePrice: number | null, products: Array<{ __typename: 'EcommerceProduct', id: string, name: string | null, modelId: string | null, slug: string | null, image: string | null, price: number | null, priceWithDiscount: number | null, quantityDescription: string | null, discount: number | null, initialWeight: number | null, incrementalWeight: number | null, stock: number | null, limitSaleCart: number | null, expiration: ProductExpirationType | null, expirationDate: string | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null> }>, comboItems: Array<{ __typename: 'EcommerceProduct', id: string, comboItemId: string | null, code: string | null, price: number | null, priceWithDiscount: number | null, saleExpirationDate: string | null, weighable: boolean | null, saleExpiration: SaleExpirationType | null, limitSaleCart: number | null, discount: number | null, expirationDate: string | null, expiration: ProductExpirationType | null, name: string | null, slug: string | null, modelId: string | null, storeId: string | null, departmentId: string | null, departmentSlug: string | null, department: string | null, brand: string | null, description: string | null, quantityDescription: string | null, image: string | null, nutritionFacts: string | null, takeAwayOnly: boolean | null, medicalPackageInsert: string | null, medicalPrescription: boolean | null, activeIngredient: string | null, initialWeight: number | null, incrementalWeight: number | null, stock: number | null, priorityQuantity: number | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null>, priorityVariant: { __typename: 'ProductVariant', id: string, name: string | null, percentage: number | null, default: boolean | null } | null }>, action:
        | { __typename: 'ActionExternalLink', to: string | null }
        | { __typename: 'ActionExtraPage' }
        | { __typename: 'ActionInternalPage', to: string | null }
        | { __typename: 'ActionSearch', brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
        | { __typename: 'ActionViewCampaignSales', campaignId: string }
        | { __typename: 'ActionViewCombo', comboId: string, slug: string | null }
        | { __typename: 'ActionViewDepartment', departmentId: string, slug: string | null, brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
        | { __typename: 'ActionViewFetchCustomUrl', type: CustomUrlType | null }
        | { __typename: 'ActionViewFetchExternalUrl', to: string | null }
        | { __typename: 'ActionViewFlyer', flyerId: string }
        | { __typename: 'ActionViewOmniCampaignSales', omniCampaignId: string }
        | { __typename: 'ActionViewOrder', orderId: string }
        | { __typename: 'ActionViewProduct', productId: string, slug: string | null }
        | { __typename: 'ActionViewSales', offersScheduleId: string }
       | null }> } | null };

export type RaffleProductsGroupsQueryVariables = Exact<{
  page: number;
  pageSize: number;
  raffleId: string;
}>;


/**
 * The entries match `RaffleProductGroupFragment`. `trigger_value` and `acceleration_value` can be
 * null, and so must be tested before they enter a calculation.
 */
export type RaffleProductsGroupsQuery = { raffleProductGroups: { __typename: 'RaffleProductGroupsPage', page: number, records: number, items: Array<{ __typename: 'RaffleProductGroup', name: string | null, image_url: string | null, trigger_value: number | null, acceleration_value: number | null, max_per_coupon_value: number | null, id: string, products: Array<{ __typename: 'RaffleProductGroupItem', image: string | null, ean: string | null }> }> } | null };

export type ActivateSaleMutationVariables = Exact<{
  id: string;
}>;


/**
 * A bare boolean, without the sale. The caller has to set `activated` on the loaded sale itself,
 * and `activated_at` stays unknown until the sale is fetched again. There is no flag for the
 * opposite direction, unlike in `ActivateBenefit`.
 */
export type ActivateSaleMutation = { activateSale: boolean | null };

export type VouchersQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Entries can be null and have to be filtered out before the list is shown. `activated_at` is not
 * selected, so these rows do not tell which voucher is active; `ActiveVoucherQuery` does.
 */
export type VouchersQuery = { vouchers: Array<{ __typename: 'PointsVoucher', _id: string, points: number, money: number | null, initial_date: string | null, final_date: string | null, expires_at: string | null } | null> };

export type FetchCustomUrlWithCookiesMutationVariables = Exact<{
  integration_type: CustomUrlType;
}>;


/**
 * `cookies` is `unknown`, so TypeScript makes the caller check its structure before using it. A
 * cast would silence the compiler without making sure of anything. `url` can be null even when
 * cookies are present.
 */
export type FetchCustomUrlWithCookiesMutation = { fetchCustomUrlWithCookies: { __typename: 'CustomUrlWithCookies', url: string | null, cookies: unknown } | null };

export type ComboQueryVariables = Exact<{
  comboId: string;
  storeId: string;
}>;


/**
 * The items have a `comboItemId` besides the product's `id`. `aggregatePrice` is the price of the
 * combo as a whole and can be null, so do not assume that it equals the sum of the items' prices.
 */
export type ComboQuery = { combo: { __typename: 'Combo', id: string, name: string | null, description: string | null, aggregatePrice: number | null, imageUrl: string | null, comboItems: Array<{ __typename: 'EcommerceProduct', id: string, comboItemId: string | null, code: string | null, price: number | null, priceWithDiscount: number | null, saleExpirationDate: string | null, weighable: boolean | null, saleExpiration: SaleExpirationType | null, limitSaleCart: number | null, discount: number | null, expirationDate: string | null, expiration: ProductExpirationType | null, name: string | null, slug: string | null, modelId: string | null, storeId: string | null, departmentId: string | null, departmentSlug: string | null, department: string | null, brand: string | null, description: string | null, quantityDescription: string | null, image: string | null, nutritionFacts: string | null, takeAwayOnly: boolean | null, medicalPackageInsert: string | null, medicalPrescription: boolean | null, activeIngredient: string | null, initialWeight: number | null, incrementalWeight: number | null, stock: number | null, priorityQuantity: number | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null>, priorityVariant: { __typename: 'ProductVariant', id: string, name: string | null, percentage: number | null, default: boolean | null } | null }> } | null };

export type DeliveryScheduleQueryVariables = Exact<{
  storeId: string;
  addressId: string;
}>;


/**
 * Prices occur at two levels, `deliveryPrice` for an option and `price` for a time range, and both
 * can be null. Options and days can be null too. `pickupOnlyProducts` names products that stand in
 * the way of a delivery, and `pickupOnlyProductsAllowed` says for each option whether they may be
 * included.
 */
export type DeliveryScheduleQuery = { cartDeliverySchedule: { __typename: 'DeliverySchedule', deliveries: Array<{ __typename: 'DeliveryOption', deliveryPrice: number | null, description: string | null, id: string, minOrderPrice: number | null, name: string | null, pickupOnlyProductsAllowed: boolean | null, scheduleDates: Array<{ __typename: 'ScheduleDay', date: string, scheduleTimeRanges: Array<{ __typename: 'ScheduleTimeRange', disabled: boolean | null, fromTime: string | null, id: string, price: number | null, toTime: string | null }> | null } | null> } | null>, pickupOnlyProducts: Array<{ __typename: 'PickupOnlyProduct', product: { __typename: 'EcommerceProduct', name: string | null, id: string } }> } | null };

export type SocialMediaQueryVariables = Exact<{
  unit?: string | null | undefined;
}>;


/**
 * Each network can be null, so show an icon only for an address that is there. Without a unit in
 * the variables the query is still valid.
 */
export type SocialMediaQuery = { socialMedia: { __typename: 'SocialMedia', facebook: string | null, instagram: string | null, whatsapp: string | null, youtube: string | null, linkedin: string | null, twitter: string | null, tiktok: string | null } | null };

export type SaveCartRegionMutationVariables = Exact<{
  storeId: string;
  /**
   * The id of one of the `availableRegions` that `SaveCartDeliveryType` returned, which is why
   * that mutation comes first.
   */
  regionId: string;
  addressId?: string | null | undefined;
}>;


/**
 * The result's field is `saveRegionCart`, with the words in another order than in the operation's
 * name. Reading `saveCartRegion` from the data does not compile.
 */
export type SaveCartRegionMutation = { saveRegionCart: { __typename: 'CartMutationResponse', message: string } | null };

/**
 * The address comes in two forms, as one text in `address` and split up in `address_components`,
 * and either can be null. Prefer `city_name` for display, since `city` is a separate value.
 */
export type UnitFragment = { __typename: 'Unit', _id: string, address: string | null, ecommerce_id: string | null, id_erp: string | null, mobile: boolean | null, name: string | null, address_components: { __typename: 'UnitAddressComponents', city: string | null, city_name: string | null, complement: string | null, federative_unit: string | null, federative_unit_name: string | null, neighborhood: string | null, number: string | null, postal_code: string | null, street: string | null } | null, location: { __typename: 'UnitLocation', coordinates: Array<number>, type: string | null } | null };

export type AddShoppingListToCartMutationVariables = Exact<{
  shoppingListId: string;
  storeId: string;
}>;


export type AddShoppingListToCartMutation = { addShoppingListToCart: { __typename: 'SuccessResponse', success: string } | null };

/**
 * `data` may be an empty object when the shopper only accepts terms, so both jobs go through this
 * mutation. The document number and the type of person are not in `UpdateConsumerInput` and cannot
 * be changed this way.
 */
export type UpdateConsumerMutationVariables = Exact<{
  data: UpdateConsumerInput;
  acceptedTerms?: Array<AppTermInput> | AppTermInput | null | undefined;
}>;


/**
 * Returns the whole consumer with `id` and addresses, not only what was changed, so it can take
 * the place of the cached shopper.
 */
export type UpdateConsumerMutation = { updateConsumer: { __typename: 'Consumer', birthDate: string | null, documentNo: string | null, email: string | null, gender: EcommerceUserGender | null, id: string, landline: string | null, name: string | null, personType: EcommercePersonType | null, phone: string | null, stateRegistration: string | null, isSuspicious: boolean | null, isConfirmed: boolean | null, addresses: Array<{ __typename: 'ConsumerAddress', complement: string | null, id: string, main: boolean | null, neighborhood: string | null, number: string | null, postalCode: string | null, street: string | null, type: ConsumerAddressType | null, city: { __typename: 'ConsumerCity', id: string, name: string | null, state: { __typename: 'ConsumerState', federativeUnit: string, name: string | null } | null } | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null }> | null, lastAcceptedTerms: Array<{ __typename: 'AcceptedTerm', type: ConsumerAcceptedTermType | null, version: string | null }> | null } | null };

/**
 * `username` is one string for whatever the shopper logs in with. `push` can be left out.
 */
export type LoginMutationVariables = Exact<{
  username: string;
  password: string;
  push?: Push | null | undefined;
}>;


/**
 * Success has to be read from the tokens, because `login`, `accessToken` and `refreshToken` can
 * all be null. The `consumer` can be null too, in which case the session is there but the shopper
 * has to be loaded with `MeQuery`.
 */
export type LoginMutation = { login: { __typename: 'LoginResult', accessToken: string | null, refreshToken: { __typename: 'RefreshToken', expiresIn: number | null, token: string | null } | null, consumer: { __typename: 'Consumer', id: string, name: string | null, email: string | null, documentNo: string | null, birthDate: string | null, gender: EcommerceUserGender | null, personType: EcommercePersonType | null, phone: string | null, landline: string | null, stateRegistration: string | null, isSuspicious: boolean | null, isConfirmed: boolean | null, lastAcceptedTerms: Array<{ __typename: 'AcceptedTerm', type: ConsumerAcceptedTermType | null, version: string | null }> | null, addresses: Array<{ __typename: 'ConsumerAddress', id: string, postalCode: string | null, street: string | null, neighborhood: string | null, number: string | null, complement: string | null, type: ConsumerAddressType | null, main: boolean | null, city: { __typename: 'ConsumerCity', id: string, name: string | null, state: { __typename: 'ConsumerState', federativeUnit: string } | null } | null, coordinates: { __typename: 'Coordinates', lat: number, lng: number } | null }> | null } | null } | null };

export type EcommerceBannersQueryVariables = Exact<{
  storeId: string;
}>;


/**
 * `device`, `position` and `positionType` decide where a banner belongs, and all can be null.
 * Sorting by `position` needs a rule for null, since subtracting treats it as 0 and moves such a
 * banner to the front. `media.type` tells how `path` is to be shown.
 */
export type EcommerceBannersQuery = { store: { __typename: 'Store', id: string, banners: Array<{ __typename: 'EcommerceBanner', id: string, name: string | null, device: BannerDevice | null, type: BannerType | null, position: number | null, positionType: PositionType | null, media: { __typename: 'BannerMedia', type: MediaType | null, path: string | null } | null, action:
        | { __typename: 'ActionExternalLink', to: string | null }
        | { __typename: 'ActionExtraPage' }
        | { __typename: 'ActionInternalPage', to: string | null }
        | { __typename: 'ActionSearch', brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
        | { __typename: 'ActionViewCampaignSales', campaignId: string }
        | { __typename: 'ActionViewCombo', comboId: string, slug: string | null }
        | { __typename: 'ActionViewDepartment', departmentId: string, slug: string | null, brandIds: Array<string | null> | null, search: string | null, sortBy: ProductSortByType | null, minimumPrice: number | null, maximumPrice: number | null }
        | { __typename: 'ActionViewFetchCustomUrl', type: CustomUrlType | null }
        | { __typename: 'ActionViewFetchExternalUrl', to: string | null }
        | { __typename: 'ActionViewFlyer', flyerId: string }
        | { __typename: 'ActionViewOmniCampaignSales', omniCampaignId: string }
        | { __typename: 'ActionViewOrder', orderId: string }
        | { __typename: 'ActionViewProduct', productId: string, slug: string | null }
        | { __typename: 'ActionViewSales', offersScheduleId: string }
       | null }> } | null };

export type EmptyCartMutationVariables = Exact<{
  storeId: string;
}>;


/**
 * The emptied cart does not come back, so its lines stay on the screen until the cart is fetched
 * again.
 */
export type EmptyCartMutation = { emptyCart: { __typename: 'CartMutationResponse', message: string } | null };

export type LoyaltyCardQueryVariables = Exact<{
  deviceOsType: OperatingSystemType;
}>;


/**
 * Two nulls to check, the card and its `url`. The address depends on the system that was passed as
 * `deviceOsType`, so it should not be reused for another one.
 */
export type LoyaltyCardQuery = { loyaltyCard: { __typename: 'LoyaltyCard', url: string | null } | null };

export type TutorialQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The slides have no id and each of their fields can be null, so their order in the array is what
 * identifies them.
 */
export type TutorialQuery = { tutorial: Array<{ __typename: 'TutorialSlide', title: string | null, text: string | null, image: string | null }> };

export type UpdateConsumerAddressMutationVariables = Exact<{
  data: ConsumerAddressUpdateInput;
}>;


/**
 * Returns a message only, in contrast to `CreateAddressMutation`, which brings the whole list.
 * After a change the addresses must be fetched again or patched by the `id` that was sent.
 */
export type UpdateConsumerAddressMutation = { updateConsumerAddress: { __typename: 'MessageResponse', message: string } | null };

export type ProductDetailsQueryVariables = Exact<{
  ecommerceProductId: string;
  /**
   * Limits the similar products, not the product itself, and can be left out.
   */
  records?: number | null | undefined;
  storeId?: string | null | undefined;
}>;


/**
 * Loads the product and its similar products in one go. The similar ones lack `description` and
 * the department fields, so opening one of them needs a query of its own. `stock` and
 * `limitSaleCart` are separate limits that can be null: with a stock of 8 and a limit of 5, at
 * most 5 can be bought.
 */
export type ProductDetailsQuery = { ecommerceProduct: { __typename: 'EcommerceProduct', id: string, name: string | null, modelId: string | null, slug: string | null, image: string | null, price: number | null, priceWithDiscount: number | null, quantityDescription: string | null, discount: number | null, initialWeight: number | null, incrementalWeight: number | null, description: string | null, department: string | null, departmentId: string | null, departmentSlug: string | null, stock: number | null, limitSaleCart: number | null, expiration: ProductExpirationType | null, expirationDate: string | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null>, similarProducts: Array<{ __typename: 'EcommerceProduct', id: string, name: string | null, slug: string | null, image: string | null, modelId: string | null, price: number | null, priceWithDiscount: number | null, quantityDescription: string | null, discount: number | null, initialWeight: number | null, incrementalWeight: number | null, stock: number | null, limitSaleCart: number | null, expiration: ProductExpirationType | null, expirationDate: string | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null> }> } | null };

export type CartQueryVariables = Exact<{
  storeId: string;
}>;


/**
 * The cart with its lines, totals and choices for delivery and payment. `cartItems` can be null,
 * which a count has to treat as 0. The various totals come ready from the back end, and each can
 * be null. A line has its own `price` next to the one of its product, so take care which one is
 * shown. `changedCartItems` is the same union that `AddOrderItemsToCartMutation` returns, so one
 * notice can report both.
 */
export type CartQuery = { cart: { __typename: 'Cart', uponDeliveryPaymentMethod: string | null, scheduledDate: string | null, initialScheduledTime: string | null, finalScheduledTime: string | null, onlinePaymentMethod: CartOnlinePaymentMethod | null, deliveryType: CartDeliveryType | null, paymentType: CartPaymentType | null, receiverName: string | null, cardBrand: string | null, changeFor: number | null, remarks: string | null, consumerId: string, storeId: string, shippingType: string | null, updatedAt: string | null, cartTotalValue: number | null, valueOfNonExistentProducts: number | null, shippingCost: number | null, deliveryFee: number | null, pickUpFee: number | null, couponDiscountValue: number | null, couponPercentage: number | null, coupon: string | null, freeShippingCoupon: boolean | null, checkOutTotalValue: number | null, checkOutTotalValueWithShipping: number | null, subTotal: number | null, ecommerceFee: number | null, ecommerceFeeValue: number | null, valuePaymentReservation: number | null, quantityOfItems: number | null, minimumCouponValue: number | null, id: string, cartItems: Array<{ __typename: 'CartItem', id: string, quantity: number, price: number, discount: number, acceptSimilar: boolean, remarks: string | null, variant: { __typename: 'ProductVariant', id: string, percentage: number | null, name: string | null, default: boolean | null } | null, product: { __typename: 'EcommerceProduct', id: string, name: string | null, modelId: string | null, slug: string | null, image: string | null, price: number | null, priceWithDiscount: number | null, discount: number | null, quantityDescription: string | null, initialWeight: number | null, incrementalWeight: number | null, stock: number | null, limitSaleCart: number | null, wholesale: Array<{ __typename: 'ProductWholesale', price: number | null, minimunQuantity: number | null }>, clubSale: { __typename: 'ProductClubSale', minimunQuantity: number | null, maximunQuantity: number | null, discount: number | null, price: number | null, priceWithDiscount: number | null, endDate: string | null } | null, unitOfMeasurement: { __typename: 'UnitOfMeasurement', name: string | null, abbreviation: string | null } | null, variants: Array<{ __typename: 'ProductVariant', name: string | null, percentage: number | null, default: boolean | null, id: string } | null> } }> | null, deliveryAddress: { __typename: 'CartDeliveryAddress', addressType: ConsumerAddressType | null, cityId: string | null, complement: string | null, id: string, neighborhood: string | null, number: string | null, postalCode: string | null, street: string | null } | null, changedCartItems: Array<
      | { __typename: 'RemovedCartItemChange', product: { __typename: 'EcommerceProduct', name: string | null } }
      | { __typename: 'UpdatedCartItemChange', product: { __typename: 'EcommerceProduct', name: string | null }, updates: Array<
          | { __typename: 'PriceCartItemUpdate', fromPrice: number, toPrice: number }
          | { __typename: 'QuantityCartItemUpdate', fromQuantity: number, toQuantity: number }
        > }
    > | null } | null };

export type DeleteConsumerAddressMutationVariables = Exact<{
  addressId: string;
}>;


/**
 * The reply does not name the address, so the caller has to remember the `addressId` in order to
 * drop it from the loaded list.
 */
export type DeleteConsumerAddressMutation = { deleteConsumerAddress: { __typename: 'MessageResponse', message: string } | null };

export type CompanyContactsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Reads the same `company` as `CompanyQuery` but selects `phone` and `whatsapp`, which that query
 * leaves out. Neither selects an id, so the two results have nothing to be matched by.
 */
export type CompanyContactsQuery = { company: { __typename: 'Company', contactEmail: string | null, phone: string | null, whatsapp: string | null } | null };
