export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  JSON: { input: unknown; output: unknown; }
};

/**
 * The last accepted version of one kind of terms. The app compares its `type` with that of an `AppTerm` as a string, as
 * the enums differ.
 */
export type AcceptedTerm = {
  __typename?: 'AcceptedTerm';
  type?: Maybe<ConsumerAcceptedTermType>;
  version?: Maybe<Scalars['String']['output']>;
};

export type ActionExternalLink = {
  __typename?: 'ActionExternalLink';
  /** A URL, which opens outside the app. */
  to?: Maybe<Scalars['String']['output']>;
};

/** The app ignores this action: no document selects its field. */
export type ActionExtraPage = {
  __typename?: 'ActionExtraPage';
  to?: Maybe<Scalars['String']['output']>;
};

export type ActionInternalPage = {
  __typename?: 'ActionInternalPage';
  /** A route name, "ecommerce", "offers" or a name that begins with "club_offers". */
  to?: Maybe<Scalars['String']['output']>;
};

export type ActionLink = ActionExternalLink | ActionExtraPage | ActionInternalPage | ActionSearch | ActionViewCampaignSales | ActionViewCombo | ActionViewDepartment | ActionViewFetchCustomUrl | ActionViewFetchExternalUrl | ActionViewFlyer | ActionViewOmniCampaignSales | ActionViewOrder | ActionViewProduct | ActionViewSales;

export type ActionSearch = {
  __typename?: 'ActionSearch';
  brandIds?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
  maximumPrice?: Maybe<Scalars['Float']['output']>;
  minimumPrice?: Maybe<Scalars['Float']['output']>;
  search?: Maybe<Scalars['String']['output']>;
  sortBy?: Maybe<ProductSortByType>;
};

export type ActionViewCampaignSales = {
  __typename?: 'ActionViewCampaignSales';
  campaignId: Scalars['ID']['output'];
};

export type ActionViewCombo = {
  __typename?: 'ActionViewCombo';
  comboId: Scalars['ID']['output'];
  slug?: Maybe<Scalars['String']['output']>;
};

export type ActionViewDepartment = {
  __typename?: 'ActionViewDepartment';
  brandIds?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
  /** A department, a sub-department or "77777" for a landing page. */
  departmentId: Scalars['ID']['output'];
  maximumPrice?: Maybe<Scalars['Float']['output']>;
  minimumPrice?: Maybe<Scalars['Float']['output']>;
  search?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
  sortBy?: Maybe<ProductSortByType>;
};

export type ActionViewFetchCustomUrl = {
  __typename?: 'ActionViewFetchCustomUrl';
  type?: Maybe<CustomUrlType>;
};

export type ActionViewFetchExternalUrl = {
  __typename?: 'ActionViewFetchExternalUrl';
  /** A partner's name: a value of `CustomUrlType`. */
  to?: Maybe<Scalars['String']['output']>;
};

export type ActionViewFlyer = {
  __typename?: 'ActionViewFlyer';
  /** The `_id` of a `CurrentFlyer`. */
  flyerId: Scalars['ID']['output'];
};

export type ActionViewOmniCampaignSales = {
  __typename?: 'ActionViewOmniCampaignSales';
  omniCampaignId: Scalars['ID']['output'];
};

export type ActionViewOrder = {
  __typename?: 'ActionViewOrder';
  orderId: Scalars['ID']['output'];
};

export type ActionViewProduct = {
  __typename?: 'ActionViewProduct';
  productId: Scalars['ID']['output'];
  slug?: Maybe<Scalars['String']['output']>;
};

export type ActionViewSales = {
  __typename?: 'ActionViewSales';
  offersScheduleId: Scalars['ID']['output'];
};

export type AddOrUpdateCartItemInput = {
  productId: Scalars['ID']['input'];
  /** The line's new quantity, not a difference: units, or the weight with up to three decimals. 0 removes the line. */
  quantity: Scalars['Float']['input'];
  /** The store's `ecommerceId`. */
  storeId: Scalars['ID']['input'];
  variantId?: InputMaybe<Scalars['ID']['input']>;
};

export type AddOrUpdateCartItemResponse = {
  __typename?: 'AddOrUpdateCartItemResponse';
  /** The changed line; null if the quantity was 0. */
  cartItem?: Maybe<CartItem>;
};

export type AddOrderItemsToCartResponse = {
  __typename?: 'AddOrderItemsToCartResponse';
  /** Empty if every item was added as it had been ordered. */
  changedReBuyItems?: Maybe<Array<CartItemChange>>;
};

export type AddressType =
  | 'HOME'
  | 'OTHER'
  | 'WORK';

export type AppBanner = {
  __typename?: 'AppBanner';
  _id: Scalars['ID']['output'];
  action?: Maybe<ActionLink>;
  image_url?: Maybe<Scalars['String']['output']>;
};

export type AppComponent =
  | 'BANNERS'
  | 'BOTTOM_MENU'
  | 'DEPARTMENTS_CAROUSEL'
  | 'FEATURED_TITLE'
  | 'HEADER'
  | 'LOGO_BACKGROUND'
  | 'OFFER_GRADIENT'
  | 'PRODUCT_CARD'
  | 'RAFFLE_DETAIL_HEADER'
  | 'SHORTCUTS'
  | 'SIDE_MENU'
  | 'STORE_DISTANCE_TAG'
  | 'TRIGGERS'
  | 'TUTORIAL';

export type AppGeocodeAddressInput = {
  /** The city's name. After a postal code lookup, the state code follows, as in "Santa Aurora, SP". */
  city?: InputMaybe<Scalars['String']['input']>;
  country?: InputMaybe<Scalars['String']['input']>;
  neighborhood?: InputMaybe<Scalars['String']['input']>;
  number?: InputMaybe<Scalars['String']['input']>;
  /** As typed, so it may contain a hyphen. */
  postalCode?: InputMaybe<Scalars['String']['input']>;
  /** Two-letter state code. */
  state?: InputMaybe<Scalars['String']['input']>;
  street?: InputMaybe<Scalars['String']['input']>;
};

export type AppGeocodeInput = {
  address: AppGeocodeAddressInput;
  options?: InputMaybe<AppGeocodeOptionsInput>;
};

export type AppGeocodeOptionsInput = {
  /** In order of preference. */
  providers?: InputMaybe<Array<Providers>>;
  secretKeys?: InputMaybe<AppGeocodeSecretKeysInput>;
};

export type AppGeocodeSecretKeysInput = {
  googleKey?: InputMaybe<Scalars['String']['input']>;
};

export type AppHighlightedOffer = {
  __typename?: 'AppHighlightedOffer';
  /** URL of the wide image (EXPANDED). */
  bannerImage?: Maybe<Scalars['String']['output']>;
  displayTitle?: Maybe<Scalars['String']['output']>;
  /** URL of the small image (DEFAULT). */
  iconImage?: Maybe<Scalars['String']['output']>;
  /** Also the `highlightedOfferId` for `appSales`. */
  id: Scalars['ID']['output'];
  minOffersToShow?: Maybe<Scalars['Int']['output']>;
};

export type AppSale = {
  __typename?: 'AppSale';
  activatable?: Maybe<Scalars['Boolean']['output']>;
  /** Whether the logged-in shopper has activated it. */
  activated?: Maybe<Scalars['Boolean']['output']>;
  /** Date-time. */
  activated_at?: Maybe<Scalars['String']['output']>;
  /** Percentage. */
  additional_points_rate?: Maybe<Scalars['Float']['output']>;
  /** In reais. */
  cashback_absolute?: Maybe<Scalars['Float']['output']>;
  /** Percentage; takes precedence over `cashback_absolute`. */
  cashback_percentage?: Maybe<Scalars['Float']['output']>;
  /** Percentage: 15 means 15 %. */
  discount_percentage?: Maybe<Scalars['Float']['output']>;
  /** In reais. */
  discounted_price?: Maybe<Scalars['Float']['output']>;
  /** yyyy-MM-dd */
  end_date?: Maybe<Scalars['String']['output']>;
  /** Date-time at which the offer ends. */
  end_time?: Maybe<Scalars['String']['output']>;
  favorited?: Maybe<Scalars['Boolean']['output']>;
  flash?: Maybe<Scalars['Boolean']['output']>;
  group_id?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  image_url?: Maybe<Scalars['String']['output']>;
  /** For takepay in sets of `take` units, otherwise in units. */
  maximum_per_client?: Maybe<Scalars['Int']['output']>;
  measure_unit?: Maybe<Scalars['String']['output']>;
  minimum_per_client?: Maybe<Scalars['Int']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  /** How many units the shopper pays for. */
  pay?: Maybe<Scalars['Int']['output']>;
  /** In reais. */
  price?: Maybe<Scalars['Float']['output']>;
  processing_units?: Maybe<ProcessingUnits>;
  /** WEIGHT means that the price is per kilogram. */
  product_type?: Maybe<ProductType>;
  sku?: Maybe<Scalars['String']['output']>;
  tag?: Maybe<AppSaleTag>;
  /** How many units the shopper takes. */
  take?: Maybe<Scalars['Int']['output']>;
  type?: Maybe<SalesType>;
};

/** The same offer as the `AppSale` with this `id`, with three more fields. */
export type AppSaleDetails = {
  __typename?: 'AppSaleDetails';
  activatable?: Maybe<Scalars['Boolean']['output']>;
  activated?: Maybe<Scalars['Boolean']['output']>;
  activated_at?: Maybe<Scalars['String']['output']>;
  additional_points_rate?: Maybe<Scalars['Float']['output']>;
  cashback_absolute?: Maybe<Scalars['Float']['output']>;
  cashback_percentage?: Maybe<Scalars['Float']['output']>;
  discount_percentage?: Maybe<Scalars['Float']['output']>;
  discounted_price?: Maybe<Scalars['Float']['output']>;
  end_date?: Maybe<Scalars['String']['output']>;
  end_time?: Maybe<Scalars['String']['output']>;
  favorited?: Maybe<Scalars['Boolean']['output']>;
  flash?: Maybe<Scalars['Boolean']['output']>;
  group_id?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  image_url?: Maybe<Scalars['String']['output']>;
  maximum_per_client?: Maybe<Scalars['Int']['output']>;
  measure_unit?: Maybe<Scalars['String']['output']>;
  minimum_per_client?: Maybe<Scalars['Int']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  pay?: Maybe<Scalars['Int']['output']>;
  /** Whether it was made for this shopper. If so, it can't be shared. */
  personalized?: Maybe<Scalars['Boolean']['output']>;
  price?: Maybe<Scalars['Float']['output']>;
  processing_units?: Maybe<ProcessingUnits>;
  product_type?: Maybe<ProductType>;
  /** The text before the shared link. */
  shareMessage?: Maybe<Scalars['String']['output']>;
  sku?: Maybe<Scalars['String']['output']>;
  tag?: Maybe<AppSaleTag>;
  take?: Maybe<Scalars['Int']['output']>;
  type?: Maybe<SalesType>;
  /** Where the offer is valid. The app doesn't show it at other units. */
  units?: Maybe<Array<Unit>>;
};

export type AppSaleDetailsType =
  | 'cashback_absolute'
  | 'cashback_percentage'
  | 'combo'
  | 'cross_sell'
  | 'general'
  | 'percentage'
  | 'personalized'
  | 'points'
  | 'progressive'
  | 'takepay'
  | 'unrestricted';

export type AppSaleTag = {
  __typename?: 'AppSaleTag';
  active?: Maybe<Scalars['Boolean']['output']>;
  /** Image URL. If it's missing, the app shows a star. */
  image?: Maybe<Scalars['String']['output']>;
};

export type AppSalesPage = {
  __typename?: 'AppSalesPage';
  appSales: Array<AppSale>;
  /** Sent back as `cursor`; null after the last page. */
  nextCursor?: Maybe<Scalars['ID']['output']>;
  page: Scalars['Int']['output'];
  /** Total number of matching offers. */
  records: Scalars['Int']['output'];
};

export type AppStore = {
  __typename?: 'AppStore';
  address?: Maybe<StoreAddress>;
  /** The `_id` of the club unit. */
  clubId?: Maybe<Scalars['ID']['output']>;
  coordinates?: Maybe<Coordinates>;
  /** The `id` of the `Store`, despite the name. The app also accepts its `ecommerceId`. */
  ecommerceId?: Maybe<Scalars['ID']['output']>;
  icon?: Maybe<AppStoreIcon>;
  /** The id in the store directory. */
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  officeHours?: Maybe<OfficeHours>;
  phone?: Maybe<Scalars['String']['output']>;
  relationshipEmail?: Maybe<Scalars['String']['output']>;
  retailerFlagId?: Maybe<Scalars['ID']['output']>;
  storeType?: Maybe<StoreType>;
  whatsapp?: Maybe<Scalars['String']['output']>;
};

export type AppStoreIcon = {
  __typename?: 'AppStoreIcon';
  backgroundColor?: Maybe<Scalars['String']['output']>;
  /** Image URL. */
  image?: Maybe<Scalars['String']['output']>;
};

export type AppTerm = {
  __typename?: 'AppTerm';
  /** HTML. */
  content?: Maybe<Scalars['String']['output']>;
  /** Label of the checkbox at sign-up; if empty, the app uses its own. */
  label?: Maybe<Scalars['String']['output']>;
  type: AppTermType;
  version: Scalars['String']['output'];
};

export type AppTermInput = {
  /** The device's unique id. */
  imei?: InputMaybe<Scalars['String']['input']>;
  type: ConsumerAcceptedTermType;
  version: Scalars['String']['input'];
};

export type AppTermType =
  | 'ECOMMERCE'
  | 'LOYALTY'
  | 'RAFFLE_TALVEXMAIS';

export type AppUpdateType =
  | 'FORCED'
  | 'NO_RECOMMENDED'
  | 'RECOMMENDED';

export type ApplyCartCouponResponse = {
  __typename?: 'ApplyCartCouponResponse';
  couponDiscountValue?: Maybe<Scalars['Float']['output']>;
  freeShipping?: Maybe<Scalars['Boolean']['output']>;
};

export type BannerDevice =
  | 'ALL'
  | 'DESKTOP'
  | 'MOBILE';

export type BannerMedia = {
  __typename?: 'BannerMedia';
  /** Image URL. */
  path?: Maybe<Scalars['String']['output']>;
  type?: Maybe<MediaType>;
};

export type BannerType =
  | 'HOME'
  | 'HOME_BODY'
  | 'HOME_HEADER'
  | 'HOME_MAIN';

export type BenefitInWallet = {
  __typename?: 'BenefitInWallet';
  active: Scalars['Boolean']['output'];
  /** Date-time. */
  activeAt?: Maybe<Scalars['String']['output']>;
  appTitle?: Maybe<Scalars['String']['output']>;
  /** Date-time. */
  consumedAt?: Maybe<Scalars['String']['output']>;
  /** Date-time. */
  expiresAt?: Maybe<Scalars['String']['output']>;
  /** The wallet record's id, as in `WalletBenefit`. */
  id: Scalars['ID']['output'];
  minimumProducts?: Maybe<Scalars['Int']['output']>;
  /** In reais. */
  minimumValue: Scalars['Float']['output'];
  /** The products that the coupon is valid for; all if empty. */
  products?: Maybe<Array<BenefitProduct>>;
  /** The units where the coupon is valid; all if empty. */
  units?: Maybe<Array<Unit>>;
  /** In reais. */
  value: Scalars['Float']['output'];
};

export type BenefitProduct = {
  __typename?: 'BenefitProduct';
  name?: Maybe<Scalars['String']['output']>;
};

export type ButtonType =
  | 'MENU'
  | 'SHORTCUT'
  | 'TRIGGER';

export type CardInput = {
  /** `ValidateCard` sends it as typed, in groups with spaces; `CreateCartOrder` sends digits only. */
  cardNumber: Scalars['String']['input'];
  /** 1 to 12 */
  expiryMonth: Scalars['Int']['input'];
  /** Four digits. */
  expiryYear: Scalars['Int']['input'];
  /** yyyy-MM-dd */
  holderBirthDate: Scalars['String']['input'];
  /** CPF or CNPJ. `ValidateCard` sends it as typed, `CreateCartOrder` digits only. */
  holderDocument: Scalars['String']['input'];
  holderName: Scalars['String']['input'];
  securityCode: Scalars['String']['input'];
};

export type CardValidation = {
  __typename?: 'CardValidation';
  /** Only INVALID means that the card is refused. */
  code?: Maybe<CardValidationType>;
  /** Why the card is refused. */
  message?: Maybe<Scalars['String']['output']>;
};

export type CardValidationType =
  | 'INVALID'
  | 'VALID'
  | 'VALIDATION_UNAVAILABLE';

export type Cart = {
  __typename?: 'Cart';
  cardBrand?: Maybe<Scalars['String']['output']>;
  /** Empty for an empty cart: null would leave the cached lines as they are. */
  cartItems?: Maybe<Array<CartItem>>;
  /** The sum of (price - discount) × quantity over all lines. */
  cartTotalValue?: Maybe<Scalars['Float']['output']>;
  /** The cash that the shopper will hand over. */
  changeFor?: Maybe<Scalars['Float']['output']>;
  /**
   * What has changed since the shopper last saw the cart. Empty if nothing has: null would leave the cached changes as
   * they are.
   */
  changedCartItems?: Maybe<Array<CartItemChange>>;
  checkOutTotalValue?: Maybe<Scalars['Float']['output']>;
  /** Total to pay, including shipping but not `valuePaymentReservation`. */
  checkOutTotalValueWithShipping?: Maybe<Scalars['Float']['output']>;
  /** Never null: the client caches the cart by `storeId` and `consumerId`. */
  consumerId: Scalars['ID']['output'];
  /** Code of the applied coupon; empty if there is none. */
  coupon?: Maybe<Scalars['String']['output']>;
  /** For a percentage coupon: cartTotalValue × couponPercentage / 100. */
  couponDiscountValue?: Maybe<Scalars['Float']['output']>;
  /** For percentage coupons only; otherwise 0 or null. */
  couponPercentage?: Maybe<Scalars['Float']['output']>;
  deliveryAddress?: Maybe<CartDeliveryAddress>;
  /** Price of the chosen time slot, for a delivery. */
  deliveryFee?: Maybe<Scalars['Float']['output']>;
  deliveryType?: Maybe<CartDeliveryType>;
  /** Service charge in percent; 0 or null for none. */
  ecommerceFee?: Maybe<Scalars['Float']['output']>;
  /** cartTotalValue × ecommerceFee / 100. */
  ecommerceFeeValue?: Maybe<Scalars['Float']['output']>;
  /** HH:mm:ss */
  finalScheduledTime?: Maybe<Scalars['String']['output']>;
  freeShippingCoupon?: Maybe<Scalars['Boolean']['output']>;
  /** HH:mm:ss */
  initialScheduledTime?: Maybe<Scalars['String']['output']>;
  /** Minimum `cartTotalValue` for the coupon; 0 or null for none. */
  minimumCouponValue?: Maybe<Scalars['Float']['output']>;
  onlinePaymentMethod?: Maybe<CartOnlinePaymentMethod>;
  paymentType?: Maybe<CartPaymentType>;
  /** Price of the chosen time slot, for a pickup. */
  pickUpFee?: Maybe<Scalars['Float']['output']>;
  /** Number of units. A line sold by weight counts as one. */
  quantityOfItems?: Maybe<Scalars['Int']['output']>;
  receiverName?: Maybe<Scalars['String']['output']>;
  remarks?: Maybe<Scalars['String']['output']>;
  /** A calendar day, written as midnight UTC. */
  scheduledDate?: Maybe<Scalars['String']['output']>;
  /** Price of the chosen shipping method. */
  shippingCost?: Maybe<Scalars['Float']['output']>;
  shippingType?: Maybe<Scalars['String']['output']>;
  /**
   * The `ecommerceId` of the store that the cart is at: the requested one, unless the shopper still has to accept what the
   * move would change.
   */
  storeId: Scalars['ID']['output'];
  /** cartTotalValue + ecommerceFeeValue - couponDiscountValue. */
  subTotal?: Maybe<Scalars['Float']['output']>;
  updatedAt?: Maybe<Scalars['String']['output']>;
  /** The method's name, not its id. */
  uponDeliveryPaymentMethod?: Maybe<Scalars['String']['output']>;
  valueOfNonExistentProducts?: Maybe<Scalars['Float']['output']>;
  /** The additional amount that a credit card payment may reserve: see the store's `paymentReservation`. */
  valuePaymentReservation?: Maybe<Scalars['Float']['output']>;
};

export type CartDeliveryAddress = {
  __typename?: 'CartDeliveryAddress';
  addressType?: Maybe<ConsumerAddressType>;
  cityId?: Maybe<Scalars['ID']['output']>;
  complement?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  neighborhood?: Maybe<Scalars['String']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  postalCode?: Maybe<Scalars['String']['output']>;
  street?: Maybe<Scalars['String']['output']>;
};

export type CartDeliveryType =
  | 'DELIVERY'
  | 'PICK_UP';

export type CartDeliveryTypeOption = {
  __typename?: 'CartDeliveryTypeOption';
  /** Whether the store delivers to the given address. */
  deliversAddress?: Maybe<Scalars['Boolean']['output']>;
  deliveryType: CartDeliveryType;
  /** Minimum `cartTotalValue` for this delivery type. */
  minPrice?: Maybe<Scalars['Float']['output']>;
};

export type CartDeliveryTypeOptions = {
  __typename?: 'CartDeliveryTypeOptions';
  deliveryTypes: Array<CartDeliveryTypeOption>;
};

export type CartItem = {
  __typename?: 'CartItem';
  acceptSimilar: Scalars['Boolean']['output'];
  /** Discount per unit. */
  discount: Scalars['Float']['output'];
  id: Scalars['ID']['output'];
  /** Unit price after the variant's percentage, rounded to cents. */
  price: Scalars['Float']['output'];
  product: EcommerceProduct;
  /** Units, or the weight with up to three decimals. */
  quantity: Scalars['Float']['output'];
  remarks?: Maybe<Scalars['String']['output']>;
  variant?: Maybe<ProductVariant>;
};

export type CartItemChange = RemovedCartItemChange | UpdatedCartItemChange;

/** It has no new value: the back end toggles the line's `acceptSimilar`. */
export type CartItemToggleSimilarInput = {
  /** The `CartItem` id. */
  itemId: Scalars['ID']['input'];
  /** The store's `ecommerceId`. */
  storeId: Scalars['ID']['input'];
};

export type CartItemUpdate = PriceCartItemUpdate | QuantityCartItemUpdate;

export type CartMutationResponse = {
  __typename?: 'CartMutationResponse';
  /** The success message is "success". Any other text is the reason for a refusal. */
  message: Scalars['String']['output'];
};

export type CartOnlinePaymentMethod =
  | 'CREDIT_CARD'
  | 'DEBIT_CARD'
  | 'PAGSEGURO'
  | 'PICPAY'
  | 'PIX';

export type CartOrderResult = {
  __typename?: 'CartOrderResult';
  /** Pix copy-and-paste code. */
  copyAndPasteLink?: Maybe<Scalars['String']['output']>;
  /** "success" if the order was created, otherwise the reason for the refusal. */
  message: Scalars['String']['output'];
  /** Always set if the order was created. */
  orderId?: Maybe<Scalars['ID']['output']>;
  qrcode?: Maybe<Scalars['String']['output']>;
  /** URL of the page for the online payment, if it needs one. */
  redirectUrl?: Maybe<Scalars['String']['output']>;
};

export type CartPaymentType =
  | 'ONLINE'
  | 'UPON_DELIVERY';

export type CartPickUpSchedule = {
  __typename?: 'CartPickUpSchedule';
  scheduleDates: Array<Maybe<ScheduleDay>>;
};

export type CartRegion = {
  __typename?: 'CartRegion';
  id: Scalars['ID']['output'];
  /** False if the cart doesn't reach `minimumAmount`: the region is shown, but can't be chosen. */
  isValid?: Maybe<Scalars['Boolean']['output']>;
  minimumAmount?: Maybe<Scalars['Float']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type CashbackExpiration = {
  __typename?: 'CashbackExpiration';
  /** Begins with yyyy-MM-dd. */
  date: Scalars['String']['output'];
  /** In reais. */
  value: Scalars['Float']['output'];
};

export type CashbackExpirationsPage = {
  __typename?: 'CashbackExpirationsPage';
  items: Array<CashbackExpiration>;
  page: Scalars['Int']['output'];
  /** Total number of entries. */
  records: Scalars['Int']['output'];
};

export type CashbackHistoryItem = {
  __typename?: 'CashbackHistoryItem';
  /** Begins with yyyy-MM-dd. */
  date: Scalars['String']['output'];
  type: CashbackHistoryType;
  /** In reais: positive for credits, negative for debits. */
  value: Scalars['Float']['output'];
};

export type CashbackHistoryPage = {
  __typename?: 'CashbackHistoryPage';
  items: Array<CashbackHistoryItem>;
  page: Scalars['Int']['output'];
  /** Total number of entries. */
  records?: Maybe<Scalars['Int']['output']>;
};

export type CashbackHistoryType =
  | 'ACQUIRED'
  | 'ADJUSTMENT'
  | 'EXPIRED'
  | 'USED';

export type City = {
  __typename?: 'City';
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  state?: Maybe<State>;
};

export type ClickTargetType =
  | 'EXTERNAL_BANNER'
  | 'FLYER_NOTIFICATION'
  | 'HIGHLIGHTED_OFFERS'
  | 'HIGHLIGHTED_OFFERS_IMPRESSION'
  | 'INTERNAL_BANNER'
  | 'LIST_SHARING'
  | 'NOTIFICATION'
  | 'SALES_NOTIFICATION';

export type ClubDepartment = {
  __typename?: 'ClubDepartment';
  categories?: Maybe<Array<Maybe<ClubDepartmentCategory>>>;
  id?: Maybe<Scalars['ID']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type ClubDepartmentCategory = {
  __typename?: 'ClubDepartmentCategory';
  id?: Maybe<Scalars['ID']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type ClubShoppingList = {
  __typename?: 'ClubShoppingList';
  id: Scalars['ID']['output'];
  items: Array<ClubShoppingListItem>;
  name: Scalars['String']['output'];
};

/** It has no id: the app identifies items by their position in the list. */
export type ClubShoppingListItem = {
  __typename?: 'ClubShoppingListItem';
  checked: Scalars['Boolean']['output'];
  name: Scalars['String']['output'];
};

export type ClubShoppingListItemInput = {
  checked: Scalars['Boolean']['input'];
  name: Scalars['String']['input'];
};

export type Combo = {
  __typename?: 'Combo';
  /** Price of the whole combo. */
  aggregatePrice?: Maybe<Scalars['Float']['output']>;
  comboItems: Array<EcommerceProduct>;
  /** HTML. */
  description?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  imageUrl?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type Company = {
  __typename?: 'Company';
  contactEmail?: Maybe<Scalars['String']['output']>;
  domain?: Maybe<Scalars['String']['output']>;
  facebookAddress?: Maybe<Scalars['String']['output']>;
  favicon?: Maybe<Scalars['String']['output']>;
  /** Whether a delivery address needs coordinates. */
  filterByGeoLocalization?: Maybe<Scalars['Boolean']['output']>;
  googleApiKey?: Maybe<Scalars['String']['output']>;
  googleApiKeyWeb?: Maybe<Scalars['String']['output']>;
  hasStoresWithDelivery?: Maybe<Scalars['Boolean']['output']>;
  hasStoresWithPickUp?: Maybe<Scalars['Boolean']['output']>;
  instagramAddress?: Maybe<Scalars['String']['output']>;
  linkAppAndroid?: Maybe<Scalars['String']['output']>;
  linkAppIos?: Maybe<Scalars['String']['output']>;
  logo?: Maybe<Scalars['String']['output']>;
  logoMobile?: Maybe<Scalars['String']['output']>;
  numberOfActiveStores?: Maybe<Scalars['Int']['output']>;
  phone?: Maybe<Scalars['String']['output']>;
  phygitalDomain?: Maybe<Scalars['String']['output']>;
  /** Small print of product and combo pages. */
  productObservationTag?: Maybe<Scalars['String']['output']>;
  scriptAnalytics?: Maybe<Scalars['String']['output']>;
  scriptChat?: Maybe<Scalars['String']['output']>;
  scriptFacebookPixel?: Maybe<Scalars['String']['output']>;
  skipInitialStep?: Maybe<Scalars['Boolean']['output']>;
  thresholdProductExpiration?: Maybe<Scalars['Int']['output']>;
  twitterAddress?: Maybe<Scalars['String']['output']>;
  useGooglePlaces?: Maybe<Scalars['Boolean']['output']>;
  whatsapp?: Maybe<Scalars['String']['output']>;
  youtubeAddress?: Maybe<Scalars['String']['output']>;
};

export type CompositionColor =
  | 'MINIMAL'
  | 'PRIMARY'
  | 'SECONDARY';

export type Configuration = {
  __typename?: 'Configuration';
  accountId?: Maybe<Scalars['ID']['output']>;
  app_update_type?: Maybe<AppUpdateType>;
  banner?: Maybe<Scalars['String']['output']>;
  cashback?: Maybe<ConfigurationCashback>;
  /** `app.active` enables the club side of the phone app. */
  club?: Maybe<ConfigurationSide>;
  club_active?: Maybe<Scalars['Boolean']['output']>;
  consumerApp?: Maybe<ConfigurationConsumerApp>;
  consumer_activation_after_sign_up?: Maybe<Scalars['Boolean']['output']>;
  contacts?: Maybe<ConfigurationContacts>;
  /** If true, companies can neither log in nor sign up. */
  disable_register_with_cnpj?: Maybe<Scalars['Boolean']['output']>;
  /** `app.active` enables the shop side of the phone app. */
  ecommerce?: Maybe<ConfigurationSide>;
  ecommerce_active?: Maybe<Scalars['Boolean']['output']>;
  enable_bottom_menu_icon?: Maybe<Scalars['Boolean']['output']>;
  enable_colorful_register_screen?: Maybe<Scalars['Boolean']['output']>;
  enable_expanded_banner?: Maybe<Scalars['Boolean']['output']>;
  enable_expanded_logo_home?: Maybe<Scalars['Boolean']['output']>;
  enable_header_gradient?: Maybe<Scalars['Boolean']['output']>;
  enable_link_share?: Maybe<Scalars['Boolean']['output']>;
  enable_login_with_google?: Maybe<Scalars['Boolean']['output']>;
  enable_nearest_store_sheet?: Maybe<Scalars['Boolean']['output']>;
  login_configuration?: Maybe<ConfigurationLogin>;
  modules?: Maybe<ConfigurationModules>;
  points?: Maybe<ConfigurationPoints>;
  retailerFlagId?: Maybe<Scalars['ID']['output']>;
  /**
   * The rows of offers on the club's home, from top to bottom, below the flash offers. The default is
   * "PERSONALIZED_OFFERS", "CLUB_OFFERS", "ACTIVATABLE_OFFERS".
   */
  screen_components?: Maybe<Array<Scalars['String']['output']>>;
  sharing?: Maybe<ConfigurationSharing>;
  store_links?: Maybe<ConfigurationStoreLinks>;
  webview?: Maybe<Scalars['String']['output']>;
};


export type ConfigurationSharingArgs = {
  interpolated?: InputMaybe<Scalars['Boolean']['input']>;
};

export type ConfigurationAppAssets = {
  __typename?: 'ConfigurationAppAssets';
  /** Font family. The app uses "Poppins" instead of one that it doesn't include. */
  alternativeFont?: Maybe<Scalars['String']['output']>;
  colors?: Maybe<ConfigurationColors>;
  images?: Maybe<ConfigurationImages>;
};

export type ConfigurationAssets = {
  __typename?: 'ConfigurationAssets';
  app?: Maybe<ConfigurationAppAssets>;
  colors?: Maybe<ConfigurationColors>;
  web?: Maybe<ConfigurationWebAssets>;
};

export type ConfigurationAuthScreen = {
  __typename?: 'ConfigurationAuthScreen';
  /** Image URL. */
  backgroundImage?: Maybe<Scalars['String']['output']>;
  textColor?: Maybe<Scalars['String']['output']>;
};

export type ConfigurationCashback = {
  __typename?: 'ConfigurationCashback';
  end_date?: Maybe<Scalars['String']['output']>;
  observation?: Maybe<Scalars['String']['output']>;
};

/** Background colours, each with a colour for the text on it. */
export type ConfigurationColors = {
  __typename?: 'ConfigurationColors';
  authScreenConfig?: Maybe<ConfigurationAuthScreen>;
  composition?: Maybe<ConfigurationComposition>;
  primary?: Maybe<Scalars['String']['output']>;
  primaryDark?: Maybe<Scalars['String']['output']>;
  primaryLight?: Maybe<Scalars['String']['output']>;
  primaryText?: Maybe<Scalars['String']['output']>;
  primaryTextDark?: Maybe<Scalars['String']['output']>;
  primaryTextLight?: Maybe<Scalars['String']['output']>;
  secondary?: Maybe<Scalars['String']['output']>;
  secondaryDark?: Maybe<Scalars['String']['output']>;
  secondaryLight?: Maybe<Scalars['String']['output']>;
  secondaryText?: Maybe<Scalars['String']['output']>;
  secondaryTextDark?: Maybe<Scalars['String']['output']>;
  secondaryTextLight?: Maybe<Scalars['String']['output']>;
  splash?: Maybe<Scalars['String']['output']>;
};

export type ConfigurationComponentColor = {
  __typename?: 'ConfigurationComponentColor';
  name?: Maybe<AppComponent>;
  value?: Maybe<CompositionColor>;
};

export type ConfigurationComposition = {
  __typename?: 'ConfigurationComposition';
  components: Array<ConfigurationComponentColor>;
  general?: Maybe<CompositionColor>;
};

export type ConfigurationConsumerApp = {
  __typename?: 'ConfigurationConsumerApp';
  assets?: Maybe<ConfigurationAssets>;
  startWithRetailerFlagSelector?: Maybe<Scalars['Boolean']['output']>;
};

export type ConfigurationContacts = {
  __typename?: 'ConfigurationContacts';
  emails: Array<Scalars['String']['output']>;
  phones: Array<Scalars['String']['output']>;
};

export type ConfigurationDuration = {
  __typename?: 'ConfigurationDuration';
  amount?: Maybe<Scalars['Int']['output']>;
  scale?: Maybe<DurationScale>;
};

/** Image URLs. */
export type ConfigurationImages = {
  __typename?: 'ConfigurationImages';
  iconNavbar?: Maybe<Scalars['String']['output']>;
  masterIconNavbar?: Maybe<Scalars['String']['output']>;
  roundedLogoImage?: Maybe<Scalars['String']['output']>;
};

export type ConfigurationLogin = {
  __typename?: 'ConfigurationLogin';
  accepts_legal_person?: Maybe<Scalars['Boolean']['output']>;
};

export type ConfigurationModules = {
  __typename?: 'ConfigurationModules';
  advanced_discounts?: Maybe<ConfigurationSwitch>;
  cashback?: Maybe<ConfigurationSwitch>;
  cashback_percentage?: Maybe<ConfigurationSwitch>;
  points?: Maybe<ConfigurationSwitch>;
};

export type ConfigurationPoints = {
  __typename?: 'ConfigurationPoints';
  duration?: Maybe<ConfigurationDuration>;
  /** yyyy-MM-dd */
  end_date?: Maybe<Scalars['String']['output']>;
  /** Value of one point, in reais. */
  rate?: Maybe<Scalars['Float']['output']>;
};

export type ConfigurationSharing = {
  __typename?: 'ConfigurationSharing';
  list?: Maybe<ConfigurationSharingList>;
};

export type ConfigurationSharingList = {
  __typename?: 'ConfigurationSharingList';
  footer?: Maybe<Scalars['String']['output']>;
  header?: Maybe<Scalars['String']['output']>;
};

export type ConfigurationSide = {
  __typename?: 'ConfigurationSide';
  app?: Maybe<ConfigurationSwitch>;
  web?: Maybe<ConfigurationSwitch>;
};

export type ConfigurationStoreLinks = {
  __typename?: 'ConfigurationStoreLinks';
  app_store?: Maybe<Scalars['String']['output']>;
  play_store?: Maybe<Scalars['String']['output']>;
};

export type ConfigurationSwitch = {
  __typename?: 'ConfigurationSwitch';
  active?: Maybe<Scalars['Boolean']['output']>;
};

export type ConfigurationWebAssets = {
  __typename?: 'ConfigurationWebAssets';
  colors?: Maybe<ConfigurationColors>;
};

export type Consumer = {
  __typename?: 'Consumer';
  /** A new address comes last: that's how the app finds it. */
  addresses?: Maybe<Array<ConsumerAddress>>;
  /** yyyy-MM-dd */
  birthDate?: Maybe<Scalars['String']['output']>;
  /** CPF (11 digits) or CNPJ (14 digits), digits only. */
  documentNo?: Maybe<Scalars['String']['output']>;
  email?: Maybe<Scalars['String']['output']>;
  /** U for a company. */
  gender?: Maybe<EcommerceUserGender>;
  id: Scalars['ID']['output'];
  /** Whether the sign-up has been confirmed. */
  isConfirmed?: Maybe<Scalars['Boolean']['output']>;
  isSuspicious?: Maybe<Scalars['Boolean']['output']>;
  /** Digits only. */
  landline?: Maybe<Scalars['String']['output']>;
  lastAcceptedTerms?: Maybe<Array<AcceptedTerm>>;
  /** Full name of a person, or a company's name. */
  name?: Maybe<Scalars['String']['output']>;
  personType?: Maybe<EcommercePersonType>;
  /** Digits only. */
  phone?: Maybe<Scalars['String']['output']>;
  stateRegistration?: Maybe<Scalars['String']['output']>;
};

export type ConsumerAcceptedTermType =
  | 'COMMUNICATION'
  | 'ECOMMERCE'
  | 'LOYALTY'
  | 'PROMOTION'
  | 'RAFFLE_TALVEXMAIS'
  | 'RESPONSIBILITY';

export type ConsumerAddress = {
  __typename?: 'ConsumerAddress';
  city?: Maybe<ConsumerCity>;
  complement?: Maybe<Scalars['String']['output']>;
  coordinates?: Maybe<Coordinates>;
  id: Scalars['ID']['output'];
  main?: Maybe<Scalars['Boolean']['output']>;
  neighborhood?: Maybe<Scalars['String']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  /** Digits only. */
  postalCode?: Maybe<Scalars['String']['output']>;
  street?: Maybe<Scalars['String']['output']>;
  type?: Maybe<ConsumerAddressType>;
};

export type ConsumerAddressInput = {
  /** May be empty. */
  cityId?: InputMaybe<Scalars['String']['input']>;
  /** Not sent at sign-up. */
  cityName?: InputMaybe<Scalars['String']['input']>;
  complement?: InputMaybe<Scalars['String']['input']>;
  /** Always sent at sign-up: zeros mean an unknown place. */
  coordinates?: InputMaybe<LatLng>;
  /** Two-letter state code. */
  federativeUnit?: InputMaybe<Scalars['String']['input']>;
  /** Null for a new address. */
  id?: InputMaybe<Scalars['ID']['input']>;
  /** Only sent at sign-up, and always true. */
  main?: InputMaybe<Scalars['Boolean']['input']>;
  neighborhood?: InputMaybe<Scalars['String']['input']>;
  number?: InputMaybe<Scalars['String']['input']>;
  /** Digits only. */
  postalCode?: InputMaybe<Scalars['String']['input']>;
  street?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<ConsumerAddressType>;
};

export type ConsumerAddressType =
  | 'HOME'
  | 'OTHER'
  | 'WORK';

/** `id` and the fields to change. */
export type ConsumerAddressUpdateInput = {
  cityId?: InputMaybe<Scalars['String']['input']>;
  cityName?: InputMaybe<Scalars['String']['input']>;
  complement?: InputMaybe<Scalars['String']['input']>;
  coordinates?: InputMaybe<LatLng>;
  federativeUnit?: InputMaybe<Scalars['String']['input']>;
  id: Scalars['ID']['input'];
  main?: InputMaybe<Scalars['Boolean']['input']>;
  neighborhood?: InputMaybe<Scalars['String']['input']>;
  number?: InputMaybe<Scalars['String']['input']>;
  postalCode?: InputMaybe<Scalars['String']['input']>;
  street?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<ConsumerAddressType>;
};

export type ConsumerCity = {
  __typename?: 'ConsumerCity';
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  state?: Maybe<ConsumerState>;
};

export type ConsumerLoginCheck = {
  __typename?: 'ConsumerLoginCheck';
  consumerExists: Scalars['Boolean']['output'];
  consumerHasEmail: Scalars['Boolean']['output'];
  /** If false, the shopper sets one through password recovery. */
  consumerHasPassword: Scalars['Boolean']['output'];
  consumerHasPhone: Scalars['Boolean']['output'];
  /** Masked; the app shows it unchanged. */
  hashedConsumerEmail?: Maybe<Scalars['String']['output']>;
  /** Masked; the app shows it unchanged. */
  hashedConsumerPhone?: Maybe<Scalars['String']['output']>;
  isBlocked: Scalars['Boolean']['output'];
};

/** The client caches it by `federativeUnit`. */
export type ConsumerState = {
  __typename?: 'ConsumerState';
  /** Two-letter state code. */
  federativeUnit: Scalars['String']['output'];
  name?: Maybe<Scalars['String']['output']>;
};

export type Coordinates = {
  __typename?: 'Coordinates';
  lat: Scalars['Float']['output'];
  lng: Scalars['Float']['output'];
};

export type Country =
  | 'ARGENTINA'
  | 'BRASIL'
  | 'URUGUAY';

export type CreateConsumerInput = {
  /** Always one address. */
  addresses: Array<ConsumerAddressInput>;
  /** yyyy-MM-dd */
  birthDate?: InputMaybe<Scalars['String']['input']>;
  /** CPF (11 digits) or CNPJ (14 digits), digits only. */
  documentNo: Scalars['String']['input'];
  email: Scalars['String']['input'];
  gender?: InputMaybe<EcommerceUserGender>;
  /** Digits only. */
  landline?: InputMaybe<Scalars['String']['input']>;
  name: Scalars['String']['input'];
  password: Scalars['String']['input'];
  personType: EcommercePersonType;
  /** Digits only. */
  phone?: InputMaybe<Scalars['String']['input']>;
  source?: InputMaybe<EcommerceSource>;
  stateRegistration?: InputMaybe<Scalars['String']['input']>;
};

export type CurrentFlyer = {
  __typename?: 'CurrentFlyer';
  _id: Scalars['ID']['output'];
  description?: Maybe<Scalars['String']['output']>;
  flyerPage: Array<FlyerPage>;
  title?: Maybe<Scalars['String']['output']>;
};

export type CustomUrlType =
  | 'ADEKZ'
  | 'CARRINHO_CERTO'
  | 'CRMALL'
  | 'CUPOM_VERDE'
  | 'TALVEX_MAIS'
  | 'VIP_COMMERCE';

export type CustomUrlWithCookies = {
  __typename?: 'CustomUrlWithCookies';
  /** An object whose `sessionid` is the value of the cookie of that name. */
  cookies?: Maybe<Scalars['JSON']['output']>;
  url?: Maybe<Scalars['String']['output']>;
};

/** One way to deliver to the address, such as express delivery. */
export type DeliveryOption = {
  __typename?: 'DeliveryOption';
  /** The price without that of the time slot. */
  deliveryPrice?: Maybe<Scalars['Float']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  /** Sent back as `deliveryScheduleItemId`. */
  id: Scalars['ID']['output'];
  /** Minimum `cartTotalValue` for this option. */
  minOrderPrice?: Maybe<Scalars['Float']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  /** Whether this option also delivers products that are otherwise for pickup only. */
  pickupOnlyProductsAllowed?: Maybe<Scalars['Boolean']['output']>;
  scheduleDates: Array<Maybe<ScheduleDay>>;
};

/** A delivery costs `price` if `cartTotalValue` is between `from` and `to`, both included. 0 means free delivery. */
export type DeliveryPriceBand = {
  __typename?: 'DeliveryPriceBand';
  from: Scalars['Float']['output'];
  price: Scalars['Float']['output'];
  to: Scalars['Float']['output'];
};

export type DeliverySchedule = {
  __typename?: 'DeliverySchedule';
  /** The app preselects the first one. */
  deliveries: Array<Maybe<DeliveryOption>>;
  /** The cart's products that are for pickup only. */
  pickupOnlyProducts: Array<PickupOnlyProduct>;
};

export type DeliverySimulation = {
  __typename?: 'DeliverySimulation';
  deliveries: Array<SimulatedDelivery>;
};

/**
 * A department of a store's online shop. All landing pages have the id "77777" instead: the app tells them apart by their
 * slug, which it sends back as `slugPage`.
 */
export type Department = {
  __typename?: 'Department';
  /** URL of the round image. */
  avatarImage?: Maybe<Scalars['String']['output']>;
  children?: Maybe<Array<Department>>;
  id: Scalars['ID']['output'];
  /** Image URL. */
  menuImage?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
};

export type DurationScale =
  | 'DAY'
  | 'HOUR'
  | 'MONTH'
  | 'YEAR';

export type EcommerceBanner = {
  __typename?: 'EcommerceBanner';
  action?: Maybe<ActionLink>;
  /** The app shows HOME_MAIN banners for any device, the others only for MOBILE. */
  device?: Maybe<BannerDevice>;
  id: Scalars['ID']['output'];
  media?: Maybe<BannerMedia>;
  name?: Maybe<Scalars['String']['output']>;
  /** For HOME_BODY: the number of the carousel that the banner follows, counted from 1. */
  position?: Maybe<Scalars['Int']['output']>;
  positionType?: Maybe<PositionType>;
  type?: Maybe<BannerType>;
};

export type EcommercePersonType =
  | 'LEGAL'
  | 'NATURAL';

/** Prices are in reais. Quantities are units, or weights for products sold by weight. */
export type EcommerceProduct = {
  __typename?: 'EcommerceProduct';
  activeIngredient?: Maybe<Scalars['String']['output']>;
  brand?: Maybe<Scalars['String']['output']>;
  clubSale?: Maybe<ProductClubSale>;
  code?: Maybe<Scalars['String']['output']>;
  comboItemId?: Maybe<Scalars['ID']['output']>;
  /** Name of the department. */
  department?: Maybe<Scalars['String']['output']>;
  departmentId?: Maybe<Scalars['ID']['output']>;
  departmentSlug?: Maybe<Scalars['String']['output']>;
  /** HTML or plain text. */
  description?: Maybe<Scalars['String']['output']>;
  /** Percentage. */
  discount?: Maybe<Scalars['Float']['output']>;
  expiration?: Maybe<ProductExpirationType>;
  /** Begins with yyyy-MM-dd. */
  expirationDate?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  image?: Maybe<Scalars['String']['output']>;
  /** Each further quantity step; 1 when null. */
  incrementalWeight?: Maybe<Scalars['Float']['output']>;
  /** First quantity step; only set for products sold by weight. */
  initialWeight?: Maybe<Scalars['Float']['output']>;
  /** Maximum quantity per cart; 0 or null for no limit. */
  limitSaleCart?: Maybe<Scalars['Float']['output']>;
  medicalPackageInsert?: Maybe<Scalars['String']['output']>;
  medicalPrescription?: Maybe<Scalars['Boolean']['output']>;
  /** The id that shopping lists use. */
  modelId?: Maybe<Scalars['ID']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  nutritionFacts?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Scalars['Float']['output']>;
  priceWithDiscount?: Maybe<Scalars['Float']['output']>;
  /** In a combo: the first quantity step, instead of `initialWeight`; 0 or null for none. */
  priorityQuantity?: Maybe<Scalars['Float']['output']>;
  /** In a combo: the preselected variant. */
  priorityVariant?: Maybe<ProductVariant>;
  quantityDescription?: Maybe<Scalars['String']['output']>;
  saleExpiration?: Maybe<SaleExpirationType>;
  saleExpirationDate?: Maybe<Scalars['String']['output']>;
  /** At most `records` products. */
  similarProducts: Array<EcommerceProduct>;
  slug?: Maybe<Scalars['String']['output']>;
  /** Null for no limit. */
  stock?: Maybe<Scalars['Float']['output']>;
  storeId?: Maybe<Scalars['ID']['output']>;
  takeAwayOnly?: Maybe<Scalars['Boolean']['output']>;
  unitOfMeasurement?: Maybe<UnitOfMeasurement>;
  variants: Array<Maybe<ProductVariant>>;
  weighable?: Maybe<Scalars['Boolean']['output']>;
  /** Prices for larger quantities; empty if there are none. */
  wholesale: Array<ProductWholesale>;
};


/** Prices are in reais. Quantities are units, or weights for products sold by weight. */
export type EcommerceProductSimilarProductsArgs = {
  records?: InputMaybe<Scalars['Int']['input']>;
};

export type EcommerceProductList = {
  __typename?: 'EcommerceProductList';
  meta?: Maybe<EcommerceProductListMeta>;
  /** Counted from 1. */
  page: Scalars['Int']['output'];
  products: Array<EcommerceProduct>;
  /** Total number of matches. */
  records: Scalars['Int']['output'];
};

export type EcommerceProductListMeta = {
  __typename?: 'EcommerceProductListMeta';
  brands: Array<ProductBrand>;
  price?: Maybe<ProductPriceRange>;
};

export type EcommerceSource =
  | 'APP'
  | 'ECOMMERCE'
  | 'QUORVAPROMO'
  | 'QZR';

export type EcommerceUserGender =
  | 'F'
  | 'M'
  | 'U';

export type Economizometer = {
  __typename?: 'Economizometer';
  last_update?: Maybe<Scalars['String']['output']>;
  num_purchases?: Maybe<Scalars['Int']['output']>;
  /** What the shopper saved, in reais. */
  total_discount?: Maybe<Scalars['Float']['output']>;
  /** In reais. */
  total_spend?: Maybe<Scalars['Float']['output']>;
};

export type EconomizometerItem = {
  __typename?: 'EconomizometerItem';
  /** In reais, for the whole line. */
  discount_value?: Maybe<Scalars['Float']['output']>;
  measure_unit?: Maybe<Scalars['String']['output']>;
  /** Quantity, with decimals for products sold by weight. */
  num_items?: Maybe<Scalars['Float']['output']>;
  product_name?: Maybe<Scalars['String']['output']>;
  purchase_id: Scalars['ID']['output'];
  /** In reais, for the whole line before the discount. */
  total_value?: Maybe<Scalars['Float']['output']>;
  unit_value?: Maybe<Scalars['Float']['output']>;
};

export type EconomizometerItemsPage = {
  __typename?: 'EconomizometerItemsPage';
  items: Array<EconomizometerItem>;
  page: Scalars['Int']['output'];
  /** Total number of lines. */
  records: Scalars['Int']['output'];
};

export type EconomizometerPurchase = {
  __typename?: 'EconomizometerPurchase';
  /** A calendar day, written as midnight UTC. */
  date?: Maybe<Scalars['String']['output']>;
  purchase_id: Scalars['ID']['output'];
  /** What the shopper saved, in reais. */
  total_discount?: Maybe<Scalars['Float']['output']>;
  /** What the shopper paid, in reais. */
  total_spend?: Maybe<Scalars['Float']['output']>;
  unit?: Maybe<Unit>;
};

export type EconomizometerPurchasesPage = {
  __typename?: 'EconomizometerPurchasesPage';
  page: Scalars['Int']['output'];
  purchases: Array<EconomizometerPurchase>;
  /** Total number of purchases. */
  records: Scalars['Int']['output'];
};

export type EmailPasswordRecoverRequest = {
  __typename?: 'EmailPasswordRecoverRequest';
  /** Sent back to validate the code and to set the password. */
  consumerId?: Maybe<Scalars['ID']['output']>;
  email?: Maybe<Scalars['String']['output']>;
};

export type ErrorsTypes =
  | 'None'
  | 'Partial'
  | 'Total';

export type FlyerPage = {
  __typename?: 'FlyerPage';
  /** URL of the full-size image. */
  image?: Maybe<Scalars['String']['output']>;
  /** URL of the small image. */
  thumbnail?: Maybe<Scalars['String']['output']>;
};

export type GeneralTrackingInfo = {
  /** `TrackUser` sends São Paulo time as yyyy-MM-dd HH:mm:ss, `TrackUserClick` milliseconds since the epoch. */
  timestamp: Scalars['String']['input'];
  /**
   * `TrackUser` sends the unit's `id_erp` or "none", `TrackUserClick` the store's `id`, the unit's `_id` or an empty
   * string.
   */
  unitId: Scalars['String']['input'];
};

export type GeocodeAddress = {
  __typename?: 'GeocodeAddress';
  city?: Maybe<Scalars['String']['output']>;
  cityId?: Maybe<Scalars['ID']['output']>;
  country?: Maybe<Scalars['String']['output']>;
  countryCode?: Maybe<Scalars['String']['output']>;
  countryId?: Maybe<Scalars['ID']['output']>;
  formattedAddress?: Maybe<Scalars['String']['output']>;
  /** Decimal degrees, as a string. */
  lat: Scalars['String']['output'];
  /** Decimal degrees, as a string. */
  lng: Scalars['String']['output'];
  neighborhood?: Maybe<Scalars['String']['output']>;
  neighborhoodId?: Maybe<Scalars['ID']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  postalCode?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  stateCode?: Maybe<Scalars['String']['output']>;
  stateId?: Maybe<Scalars['ID']['output']>;
  street?: Maybe<Scalars['String']['output']>;
  streetId?: Maybe<Scalars['ID']['output']>;
};

export type GeocodeErrors = {
  __typename?: 'GeocodeErrors';
  errorType?: Maybe<ErrorsTypes>;
  message?: Maybe<Scalars['String']['output']>;
  providerErrors?: Maybe<Array<GeocodeProviderError>>;
};

export type GeocodeMetaInformation = {
  __typename?: 'GeocodeMetaInformation';
  origin?: Maybe<Scalars['String']['output']>;
  providerName?: Maybe<Providers>;
};

export type GeocodeProviderError = {
  __typename?: 'GeocodeProviderError';
  message?: Maybe<Scalars['String']['output']>;
  providerName?: Maybe<Providers>;
};

export type GeocodeResult = {
  __typename?: 'GeocodeResult';
  /** Null if the address wasn't found. */
  address?: Maybe<GeocodeAddress>;
  errors?: Maybe<GeocodeErrors>;
  hashId?: Maybe<Scalars['String']['output']>;
  metaInformation?: Maybe<GeocodeMetaInformation>;
};

export type HighlightedOfferType =
  | 'DEFAULT'
  | 'EXPANDED';

export type HomeNotification = {
  __typename?: 'HomeNotification';
  action?: Maybe<ActionLink>;
  active?: Maybe<Scalars['Boolean']['output']>;
  /** The notification's own id, by which the app remembers closed pop-ups. */
  ecommerceId: Scalars['ID']['output'];
  finalDate?: Maybe<Scalars['String']['output']>;
  image?: Maybe<Scalars['String']['output']>;
  initialDate?: Maybe<Scalars['String']['output']>;
  /** The store's `ecommerceId`. */
  storeEcommerceId?: Maybe<Scalars['ID']['output']>;
  /** The store's `id`. */
  storeId?: Maybe<Scalars['ID']['output']>;
  type?: Maybe<HomeNotificationType>;
};

export type HomeNotificationType =
  | 'POPUP'
  | 'TOP';

export type LastOrderWithoutReview = {
  __typename?: 'LastOrderWithoutReview';
  /** Null if there is no such order at the store. */
  order?: Maybe<Order>;
};

export type LatLng = {
  lat: Scalars['Float']['input'];
  lng: Scalars['Float']['input'];
};

/** `refreshAccessToken` returns it without `consumer`. */
export type LoginResult = {
  __typename?: 'LoginResult';
  accessToken?: Maybe<Scalars['String']['output']>;
  consumer?: Maybe<Consumer>;
  refreshToken?: Maybe<RefreshToken>;
};

export type LogisticType =
  | 'geo'
  | 'region'
  | 'zip_code';

export type LoyaltyCard = {
  __typename?: 'LoyaltyCard';
  /** ANDROID: a URL to open. IOS: the content of the pass file, in Base64. */
  url?: Maybe<Scalars['String']['output']>;
};

export type LuckyNumber = {
  __typename?: 'LuckyNumber';
  /** The receipt of the purchase that earned the number. Several numbers may share it. */
  coupon_id: Scalars['ID']['output'];
  /** Date-time. */
  created_at?: Maybe<Scalars['String']['output']>;
  /** The app shows it unchanged. */
  number: Scalars['String']['output'];
};

export type MediaType =
  | 'IMAGE'
  | 'VIDEO';

export type MenuButton = {
  __typename?: 'MenuButton';
  /** The menu leaves out buttons with neither `club` nor `ecommerce`. */
  club?: Maybe<Scalars['Boolean']['output']>;
  ecommerce?: Maybe<Scalars['Boolean']['output']>;
  /** The partner whose site the button opens. */
  fetchCustomUrl?: Maybe<MenuCustomUrlType>;
  flagText?: Maybe<Scalars['String']['output']>;
  /** Name of a built-in image (INTERNAL) or of a glyph in the icon font (EXTERNAL). */
  icon?: Maybe<Scalars['String']['output']>;
  iconType?: Maybe<MenuButtonIconType>;
  id: Scalars['ID']['output'];
  /** The route that an INTERNAL button opens, or the URL that an EXTERNAL one opens. */
  link?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  type?: Maybe<MenuButtonType>;
};

export type MenuButtonIconType =
  | 'EXTERNAL'
  | 'INTERNAL';

export type MenuButtonType =
  | 'EXTERNAL'
  | 'INTERNAL'
  | 'NONE';

export type MenuCustomUrlType =
  | 'ADEKZ'
  | 'CARRINHO_CERTO'
  | 'CRMALL'
  | 'VIP_COMMERCE';

/** Returned by mutations that only report whether they succeeded. */
export type MessageResponse = {
  __typename?: 'MessageResponse';
  /**
   * The success message is "success", unless the mutation's description names others. Any other text is the reason for a
   * refusal.
   */
  message: Scalars['String']['output'];
};

export type Mutation = {
  __typename?: 'Mutation';
  /** `imei` is the device's unique id. */
  acceptRaffleOptin?: Maybe<RaffleOptin>;
  /**
   * `benefitId` is the coupon's. Activating it replaces the active coupon. The response only says that the request was
   * accepted: the change shows in `benefitInWallet` later.
   */
  activateBenefitInWallet?: Maybe<WalletAnswer>;
  /** True if the offer is now activated for the shopper. Any other response is a failure. */
  activateSale?: Maybe<Scalars['Boolean']['output']>;
  /** `amount` is in reais, at most `inactivated_amount`. Returns the new balance. */
  activateUserCashback?: Maybe<UserCashback>;
  /** `unitId` is the unit's `id_erp`. Returns the activated voucher. */
  activateVoucher?: Maybe<PointsVoucher>;
  addBenefitToWallet?: Maybe<WalletAnswer>;
  /** Adds all products of the combo with this `id`. */
  addComboToCart?: Maybe<CartMutationResponse>;
  /** Adds one unchecked item to each of the lists. */
  addItemToClubShoppingLists?: Maybe<SuccessResponse>;
  addOrUpdateCartItem?: Maybe<AddOrUpdateCartItemResponse>;
  /** `id` is the order's. */
  addOrderItemsToCart?: Maybe<AddOrderItemsToCartResponse>;
  addShoppingListToCart?: Maybe<SuccessResponse>;
  addUserPushToken?: Maybe<MessageResponse>;
  appGeocode?: Maybe<GeocodeResult>;
  /** An unknown or refused code is an error, whose message the app shows. */
  applyCartCoupon?: Maybe<ApplyCartCouponResponse>;
  /** Gives the points back, and returns the cancelled voucher. */
  cancelActiveVoucher?: Maybe<PointsVoucher>;
  cancelOrder?: Maybe<MessageResponse>;
  /** `storeId` is the new store's `ecommerceId`. */
  changeCartStore?: Maybe<CartMutationResponse>;
  /** A wrong current password fails with the exception "PasswordNotMatchError". */
  changePassword?: Maybe<MessageResponse>;
  confirmPasswordRecover?: Maybe<MessageResponse>;
  confirmSmsPasswordRecover?: Maybe<MessageResponse>;
  /**
   * `receiptAddress` is the id of an address. A refusal that sends the shopper back to an earlier step is an error whose
   * `extensions.exception.code` is ORDER_RETURN_TO_CART, ORDER_RETURN_TO_SCHEDULE_DELIVERY, ORDER_RETURN_TO_PAYMENT or
   * ORDER_RETURN_TO_RESUME.
   */
  createCartOrder?: Maybe<CartOrderResult>;
  createClubShoppingList?: Maybe<ClubShoppingList>;
  createConsumer?: Maybe<LoginResult>;
  createConsumerAddress?: Maybe<Consumer>;
  /** If there already is a request, the error message is "This user already has a pending delete data request". */
  createConsumerDeleteRequest?: Maybe<MessageResponse>;
  createShoppingList?: Maybe<ShoppingList>;
  /** Success message: "deleted". */
  deleteClubShoppingList?: Maybe<SuccessResponse>;
  /**
   * Success message: "success" or "deleted". The last address can't be deleted: that fails with the exception
   * "InvalidDeletionAddressError".
   */
  deleteConsumerAddress?: Maybe<MessageResponse>;
  /** Success message: "deleted". */
  deleteShoppingList?: Maybe<SuccessResponse>;
  /** Success message: "deleted". */
  deleteShoppingListItems?: Maybe<SuccessResponse>;
  emptyCart?: Maybe<CartMutationResponse>;
  /**
   * Returns the URL of a partner's site. If its campaign is limited to another state, the error message is
   * "Campanha exclusiva para os estados do Rio de Janeiro (RJ).".
   */
  fetchCustomUrl?: Maybe<Scalars['String']['output']>;
  fetchCustomUrlWithCookies?: Maybe<CustomUrlWithCookies>;
  /** Returns the new balance. */
  inactivateUserCashback?: Maybe<UserCashback>;
  /** A wrong password fails with the exception "InvalidPasswordError": its name is in `extensions.exception.name`. */
  login?: Maybe<LoginResult>;
  /** `token` is the Google identity token. If no shopper has this account, the error message is "Consumer not found". */
  loginWithGoogle?: Maybe<LoginResult>;
  /** Both tokens may be empty. */
  logout?: Maybe<MessageResponse>;
  /** Success message: "marked". */
  markAllPushMessagesAsRead?: Maybe<MessageResponse>;
  /** `grade` is 1 to 5. */
  orderReview?: Maybe<MessageResponse>;
  /** An invalid refresh token fails with the exception "InvalidRefreshTokenError", which must be the first error. */
  refreshAccessToken?: Maybe<LoginResult>;
  removeCartCoupon?: Maybe<CartMutationResponse>;
  /** Removes the products that can't be delivered, such as pickup-only ones. */
  removeCartInvalidItems?: Maybe<CartMutationResponse>;
  removeCartItem?: Maybe<CartMutationResponse>;
  /** Success message: "success" or "deleted". */
  removeConsumerCard?: Maybe<MessageResponse>;
  /**
   * `documentNo` or `consumerIdentifier` is the username, `email` the address that the shopper typed to confirm it. If
   * they don't match, the exception is "ConsumerNotFoundError".
   */
  requestPasswordRecover?: Maybe<EmailPasswordRecoverRequest>;
  /** `phone` has digits only. If it doesn't match, the error message is "Consumer not found". */
  requestSmsPasswordRecover?: Maybe<SmsPasswordRecoverRequest>;
  resendSignUpConfirmationApp?: Maybe<ResendSignUpConfirmationResult>;
  saveCartDeliverySchedule?: Maybe<CartMutationResponse>;
  /** A refusal is an error, whose message the app shows. `addressId` may be empty. */
  saveCartDeliveryType?: Maybe<SaveCartDeliveryTypeResponse>;
  /** `changeFor` is the cash that the shopper will hand over, in reais; 0 if they need no change. */
  saveCartOfflinePaymentMethod?: Maybe<CartMutationResponse>;
  saveCartOnlinePaymentMethod?: Maybe<CartMutationResponse>;
  /** `receiverName` is a person's name, despite its type. */
  saveCartPickUpSchedule?: Maybe<CartMutationResponse>;
  saveCartRemarks?: Maybe<CartMutationResponse>;
  saveRegionCart?: Maybe<CartMutationResponse>;
  /** `storeId` is the club unit's `_id`, or empty. */
  sendEmailToTheCompany?: Maybe<MessageResponse>;
  setCartItemRemarks?: Maybe<CartMutationResponse>;
  /** Adds the products `modelIds` to these lists and removes nothing. The app always sends an empty `modelId`. */
  syncItemToShoppingLists?: Maybe<SuccessResponse>;
  toggleAcceptSimilarProduct?: Maybe<CartMutationResponse>;
  /** The app ignores the response. */
  trackUser?: Maybe<Scalars['Boolean']['output']>;
  trackUserClick?: Maybe<Scalars['Boolean']['output']>;
  /** `items` replaces the whole list. Without it, only the name changes. */
  updateClubShoppingList?: Maybe<ClubShoppingList>;
  /** If another account has the e-mail address, the error message contains "another user". */
  updateConsumer?: Maybe<Consumer>;
  /** Success message: "success" or "updated". */
  updateConsumerAddress?: Maybe<MessageResponse>;
  /** Favourites belong to products: `sku` and `groupId` are the offer's. */
  updateProductFavoriteStatus?: Maybe<ProductFavoriteStatus>;
  /** Success message: "updated". */
  updateShoppingList?: Maybe<MessageResponse>;
  /** `items` replaces the whole list: an item that is left out is removed. */
  updateShoppingListItems?: Maybe<ShoppingList>;
  /** With `saveCard`, the card is saved and from then on listed in `savedCards`. */
  validateCartCard?: Maybe<CardValidation>;
  /**
   * `token` has six characters. A wrong one fails with the exception "InvalidPhoneValidationError", an expired one with
   * "ExpiredPhoneValidationCodeError".
   */
  validatePasswordRecoverToken?: Maybe<PasswordRecoverValidation>;
  /** `code` has six characters. The exceptions are those of `validatePasswordRecoverToken`. */
  validateSmsPasswordRecover?: Maybe<MessageResponse>;
};


export type MutationAcceptRaffleOptinArgs = {
  imei?: InputMaybe<Scalars['String']['input']>;
  raffleId: Scalars['ID']['input'];
};


export type MutationActivateBenefitInWalletArgs = {
  active: Scalars['Boolean']['input'];
  benefitId: Scalars['String']['input'];
};


export type MutationActivateSaleArgs = {
  _id: Scalars['ID']['input'];
};


export type MutationActivateUserCashbackArgs = {
  amount?: InputMaybe<Scalars['Float']['input']>;
};


export type MutationActivateVoucherArgs = {
  _id: Scalars['ID']['input'];
  unitId: Scalars['String']['input'];
};


export type MutationAddBenefitToWalletArgs = {
  code: Scalars['String']['input'];
};


export type MutationAddComboToCartArgs = {
  id: Scalars['String']['input'];
  storeId: Scalars['String']['input'];
};


export type MutationAddItemToClubShoppingListsArgs = {
  clubShoppingListIds: Array<Scalars['ID']['input']>;
  name: Scalars['String']['input'];
};


export type MutationAddOrUpdateCartItemArgs = {
  data: AddOrUpdateCartItemInput;
};


export type MutationAddOrderItemsToCartArgs = {
  id: Scalars['String']['input'];
};


export type MutationAddShoppingListToCartArgs = {
  shoppingListId: Scalars['String']['input'];
  storeId: Scalars['String']['input'];
};


export type MutationAddUserPushTokenArgs = {
  oldPushToken?: InputMaybe<Scalars['String']['input']>;
  pushToken: Scalars['String']['input'];
};


export type MutationAppGeocodeArgs = {
  appGeocodeInput: AppGeocodeInput;
};


export type MutationApplyCartCouponArgs = {
  coupon: Scalars['String']['input'];
  storeId: Scalars['ID']['input'];
};


export type MutationCancelOrderArgs = {
  description?: InputMaybe<Scalars['String']['input']>;
  orderId: Scalars['ID']['input'];
};


export type MutationChangeCartStoreArgs = {
  storeId: Scalars['String']['input'];
};


export type MutationChangePasswordArgs = {
  newPassword: Scalars['String']['input'];
  oldPassword: Scalars['String']['input'];
};


export type MutationConfirmPasswordRecoverArgs = {
  consumerId: Scalars['String']['input'];
  password: Scalars['String']['input'];
  token: Scalars['String']['input'];
};


export type MutationConfirmSmsPasswordRecoverArgs = {
  code: Scalars['String']['input'];
  password: Scalars['String']['input'];
  requestId: Scalars['ID']['input'];
};


export type MutationCreateCartOrderArgs = {
  alternativeLabel?: InputMaybe<Scalars['Boolean']['input']>;
  card?: InputMaybe<CardInput>;
  installments?: InputMaybe<Scalars['Int']['input']>;
  paymentReservation?: InputMaybe<Scalars['Boolean']['input']>;
  receiptAddress?: InputMaybe<Scalars['String']['input']>;
  receiptDocumentNo?: InputMaybe<Scalars['String']['input']>;
  sessionId: Scalars['String']['input'];
  storeId: Scalars['ID']['input'];
  tokenizedCard?: InputMaybe<TokenizedCardInput>;
};


export type MutationCreateClubShoppingListArgs = {
  items?: InputMaybe<Array<ClubShoppingListItemInput>>;
  name: Scalars['String']['input'];
};


export type MutationCreateConsumerArgs = {
  acceptedTerms?: InputMaybe<Array<AppTermInput>>;
  data: CreateConsumerInput;
};


export type MutationCreateConsumerAddressArgs = {
  data: ConsumerAddressInput;
};


export type MutationCreateShoppingListArgs = {
  name: Scalars['String']['input'];
};


export type MutationDeleteClubShoppingListArgs = {
  id: Scalars['String']['input'];
};


export type MutationDeleteConsumerAddressArgs = {
  addressId: Scalars['String']['input'];
};


export type MutationDeleteShoppingListArgs = {
  id: Scalars['String']['input'];
};


export type MutationDeleteShoppingListItemsArgs = {
  modelIds?: InputMaybe<Array<Scalars['String']['input']>>;
  shoppingListId: Scalars['String']['input'];
};


export type MutationEmptyCartArgs = {
  storeId: Scalars['String']['input'];
};


export type MutationFetchCustomUrlArgs = {
  integration_type: CustomUrlType;
};


export type MutationFetchCustomUrlWithCookiesArgs = {
  integration_type: CustomUrlType;
};


export type MutationLoginArgs = {
  password: Scalars['String']['input'];
  push?: InputMaybe<Push>;
  username: Scalars['String']['input'];
};


export type MutationLoginWithGoogleArgs = {
  token: Scalars['String']['input'];
};


export type MutationLogoutArgs = {
  pushToken?: InputMaybe<Scalars['String']['input']>;
  refreshToken: Scalars['String']['input'];
};


export type MutationOrderReviewArgs = {
  comment?: InputMaybe<Scalars['String']['input']>;
  grade: Scalars['Float']['input'];
  orderId: Scalars['ID']['input'];
};


export type MutationRefreshAccessTokenArgs = {
  refreshToken: Scalars['String']['input'];
};


export type MutationRemoveCartCouponArgs = {
  storeId: Scalars['ID']['input'];
};


export type MutationRemoveCartInvalidItemsArgs = {
  storeId: Scalars['String']['input'];
};


export type MutationRemoveCartItemArgs = {
  data: RemoveCartItemInput;
};


export type MutationRemoveConsumerCardArgs = {
  storeId: Scalars['ID']['input'];
  tokenCreditCardId: Scalars['ID']['input'];
};


export type MutationRequestPasswordRecoverArgs = {
  consumerIdentifier?: InputMaybe<Scalars['String']['input']>;
  documentNo?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRequestSmsPasswordRecoverArgs = {
  consumerIdentifier: Scalars['String']['input'];
  phone: Scalars['String']['input'];
};


export type MutationResendSignUpConfirmationAppArgs = {
  input: ResendSignUpConfirmationInput;
};


export type MutationSaveCartDeliveryScheduleArgs = {
  addressId: Scalars['ID']['input'];
  deliveryScheduleItemId: Scalars['ID']['input'];
  receiverName?: InputMaybe<Scalars['String']['input']>;
  storeId: Scalars['ID']['input'];
  timeRangeId: Scalars['ID']['input'];
};


export type MutationSaveCartDeliveryTypeArgs = {
  addressId?: InputMaybe<Scalars['ID']['input']>;
  deliveryType: CartDeliveryType;
  storeId: Scalars['ID']['input'];
};


export type MutationSaveCartOfflinePaymentMethodArgs = {
  changeFor: Scalars['Float']['input'];
  paymentMethodId: Scalars['ID']['input'];
  storeId: Scalars['ID']['input'];
};


export type MutationSaveCartOnlinePaymentMethodArgs = {
  paymentMethodId: Scalars['ID']['input'];
  storeId: Scalars['ID']['input'];
};


export type MutationSaveCartPickUpScheduleArgs = {
  receiverName?: InputMaybe<Scalars['ID']['input']>;
  storeId: Scalars['ID']['input'];
  timeRangeId: Scalars['ID']['input'];
};


export type MutationSaveCartRemarksArgs = {
  remarks: Scalars['String']['input'];
  storeId: Scalars['ID']['input'];
};


export type MutationSaveRegionCartArgs = {
  addressId?: InputMaybe<Scalars['ID']['input']>;
  regionId: Scalars['ID']['input'];
  storeId: Scalars['ID']['input'];
};


export type MutationSendEmailToTheCompanyArgs = {
  documentNo?: InputMaybe<Scalars['String']['input']>;
  email: Scalars['String']['input'];
  fileBase64?: InputMaybe<Scalars['String']['input']>;
  fileName?: InputMaybe<Scalars['String']['input']>;
  message: Scalars['String']['input'];
  name: Scalars['String']['input'];
  storeId: Scalars['String']['input'];
  subject: Scalars['String']['input'];
  typeMessage?: InputMaybe<TypeMessage>;
};


export type MutationSetCartItemRemarksArgs = {
  data: SetCartItemRemarksInput;
};


export type MutationSyncItemToShoppingListsArgs = {
  modelId: Scalars['String']['input'];
  modelIds?: InputMaybe<Array<Scalars['String']['input']>>;
  shoppingListIds: Array<Scalars['String']['input']>;
};


export type MutationToggleAcceptSimilarProductArgs = {
  data: CartItemToggleSimilarInput;
};


export type MutationTrackUserArgs = {
  general_tracking_info: GeneralTrackingInfo;
  screen: Scalars['String']['input'];
  user_tracking_info: UserTrackingInfo;
};


export type MutationTrackUserClickArgs = {
  general_tracking_info: GeneralTrackingInfo;
  user_click_info: UserClickInfo;
  user_tracking_info: UserTrackingInfo;
};


export type MutationUpdateClubShoppingListArgs = {
  id: Scalars['String']['input'];
  items?: InputMaybe<Array<ClubShoppingListItemInput>>;
  name: Scalars['String']['input'];
};


export type MutationUpdateConsumerArgs = {
  acceptedTerms?: InputMaybe<Array<AppTermInput>>;
  data: UpdateConsumerInput;
};


export type MutationUpdateConsumerAddressArgs = {
  data: ConsumerAddressUpdateInput;
};


export type MutationUpdateProductFavoriteStatusArgs = {
  favorite: Scalars['Boolean']['input'];
  groupId?: InputMaybe<Scalars['String']['input']>;
  sku?: InputMaybe<Scalars['String']['input']>;
};


export type MutationUpdateShoppingListArgs = {
  id: Scalars['String']['input'];
  name: Scalars['String']['input'];
};


export type MutationUpdateShoppingListItemsArgs = {
  items: Array<ShoppingListItemInput>;
  shoppingListId: Scalars['String']['input'];
};


export type MutationValidateCartCardArgs = {
  card?: InputMaybe<CardInput>;
  saveCard?: InputMaybe<Scalars['Boolean']['input']>;
  storeId: Scalars['ID']['input'];
};


export type MutationValidatePasswordRecoverTokenArgs = {
  consumerId: Scalars['ID']['input'];
  token: Scalars['String']['input'];
};


export type MutationValidateSmsPasswordRecoverArgs = {
  code: Scalars['String']['input'];
  requestId: Scalars['ID']['input'];
};

export type Os =
  | 'ANDROID'
  | 'IOS'
  | 'OTHERS'
  | 'WINDOWS_PHONE'
  | 'android'
  | 'ios';

export type OfficeHours = {
  __typename?: 'OfficeHours';
  friday: Array<OfficeHoursSlot>;
  holidays: Array<OfficeHoursSlot>;
  monday: Array<OfficeHoursSlot>;
  saturday: Array<OfficeHoursSlot>;
  sunday: Array<OfficeHoursSlot>;
  thursday: Array<OfficeHoursSlot>;
  tuesday: Array<OfficeHoursSlot>;
  wednesday: Array<OfficeHoursSlot>;
};

/** The app shows the times unchanged. */
export type OfficeHoursSlot = {
  __typename?: 'OfficeHoursSlot';
  finish?: Maybe<Scalars['String']['output']>;
  start?: Maybe<Scalars['String']['output']>;
};

export type OfflinePaymentOption = {
  __typename?: 'OfflinePaymentOption';
  /** Whether the app asks how much cash the shopper will hand over. */
  acceptChange?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  image?: Maybe<Scalars['String']['output']>;
  /** Shown before the shopper goes on. */
  message?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type OfflinePaymentOptions = {
  __typename?: 'OfflinePaymentOptions';
  paymentMethods: Array<OfflinePaymentOption>;
};

export type OnlinePaymentGateway =
  | 'CREDIT_CARD'
  | 'DEBIT_CARD'
  | 'PAGSEGURO'
  | 'PICPAY'
  | 'PIX';

export type OnlinePaymentOption = {
  __typename?: 'OnlinePaymentOption';
  id: Scalars['ID']['output'];
  /** Maximum number of installments. */
  installments?: Maybe<Scalars['Int']['output']>;
  /** One of credit_card, debit_card, pix, picpay and pagseguro. The first two open the card form. */
  name: Scalars['String']['output'];
  paymentBeforeOrder?: Maybe<Scalars['Boolean']['output']>;
  saveCardEnabled?: Maybe<Scalars['Boolean']['output']>;
};

export type OnlinePaymentOptions = {
  __typename?: 'OnlinePaymentOptions';
  paymentMethods: Array<OnlinePaymentOption>;
  savedCards: Array<SavedCard>;
};

export type OperatingSystemType =
  | 'ANDROID'
  | 'IOS';

export type Order = {
  __typename?: 'Order';
  /** Whether the order is still under way. */
  active?: Maybe<Scalars['Boolean']['output']>;
  /** The whole delivery address as one string. */
  address?: Maybe<Scalars['String']['output']>;
  /** Label of the store's checkbox in the order summary. */
  alternativeLabel?: Maybe<Scalars['String']['output']>;
  couponDiscount?: Maybe<OrderCouponDiscount>;
  /** Date-time. */
  createdDate?: Maybe<Scalars['String']['output']>;
  deliveryType?: Maybe<CartDeliveryType>;
  /** Service charge. */
  fee?: Maybe<Scalars['Float']['output']>;
  /** Begins with HH:mm. */
  finalScheduledTime?: Maybe<Scalars['String']['output']>;
  /** Whether the shopper ticked that checkbox. */
  hasAlternativeLabel?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  /** Begins with HH:mm. */
  initialScheduledTime?: Maybe<Scalars['String']['output']>;
  /** Null for an order paid online. */
  offlinePayment?: Maybe<OrderOfflinePayment>;
  /** Null for an order paid on delivery or pickup. */
  onlinePayment?: Maybe<OrderOnlinePayment>;
  /** Whether the shopper can still request a cancellation. */
  orderCancelable?: Maybe<Scalars['Boolean']['output']>;
  orderItems: Array<OrderItem>;
  orderStatus?: Maybe<OrderStatus>;
  orderTotalValue?: Maybe<Scalars['Float']['output']>;
  /** Whether the payment isn't confirmed yet. The Pix screen refetches the order every 10 s until it is. */
  pendingPayment?: Maybe<Scalars['Boolean']['output']>;
  quantityItems?: Maybe<Scalars['Int']['output']>;
  receiptDocumentNo?: Maybe<Scalars['String']['output']>;
  receiverName?: Maybe<Scalars['String']['output']>;
  remarks?: Maybe<Scalars['String']['output']>;
  remarksTotalValue?: Maybe<Scalars['Float']['output']>;
  /** Date-time; null if no cancellation has been requested. */
  requestCancelDate?: Maybe<Scalars['String']['output']>;
  requestCancelReason?: Maybe<Scalars['String']['output']>;
  rescheduled?: Maybe<Scalars['Boolean']['output']>;
  reviewComment?: Maybe<Scalars['String']['output']>;
  /** 1 to 5 */
  reviewGrade?: Maybe<Scalars['Float']['output']>;
  reviewed?: Maybe<Scalars['Boolean']['output']>;
  /** Price of the time slot. */
  scheduleCost?: Maybe<Scalars['Float']['output']>;
  /** A calendar day, written as midnight UTC. Without a time, the app may not show it. */
  scheduledDate?: Maybe<Scalars['String']['output']>;
  /** Price of the shipping method. */
  shippingCost?: Maybe<Scalars['Float']['output']>;
  /** Name of the shipping method. */
  shippingType?: Maybe<Scalars['String']['output']>;
  store?: Maybe<Store>;
  /** Null until the store has picked the items. */
  valueOfItemsAfterSeparation?: Maybe<Scalars['Float']['output']>;
  valueOfItemsBeforeSeparation?: Maybe<Scalars['Float']['output']>;
  /** The additional amount that is reserved on the credit card. */
  valuePaymentReservation?: Maybe<Scalars['Float']['output']>;
};

export type OrderCouponDiscount = {
  __typename?: 'OrderCouponDiscount';
  name?: Maybe<Scalars['String']['output']>;
  shippingFree?: Maybe<Scalars['Boolean']['output']>;
  value?: Maybe<Scalars['Float']['output']>;
};

export type OrderItem = {
  __typename?: 'OrderItem';
  acceptSimilar?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  /** The product's name when it was ordered. */
  name?: Maybe<Scalars['String']['output']>;
  orderItemRemarks?: Maybe<Scalars['String']['output']>;
  /** Unit price. */
  price: Scalars['Float']['output'];
  product?: Maybe<EcommerceProduct>;
  quantity: Scalars['Float']['output'];
  /** The variant's name, whereas `CartItem.variant` is a record. */
  variant?: Maybe<Scalars['String']['output']>;
  variantDescription?: Maybe<Scalars['String']['output']>;
};

export type OrderOfflinePayment = {
  __typename?: 'OrderOfflinePayment';
  /** The cash that the shopper hands over. */
  change?: Maybe<Scalars['Float']['output']>;
  /** The method's name. */
  payment?: Maybe<Scalars['String']['output']>;
};

export type OrderOnlinePayment = {
  __typename?: 'OrderOnlinePayment';
  cardBrand?: Maybe<Scalars['String']['output']>;
  /** The app keeps only the last four digits. */
  cardNumber?: Maybe<Scalars['String']['output']>;
  /** Pix copy-and-paste code. */
  copyAndPasteLink?: Maybe<Scalars['String']['output']>;
  payment?: Maybe<CartOnlinePaymentMethod>;
  qrcode?: Maybe<Scalars['String']['output']>;
  redirectUrl?: Maybe<Scalars['String']['output']>;
};

export type OrderStatus =
  | 'AWAITING_PAYMENT'
  | 'AWAITING_SEPARATION'
  | 'CANCELED'
  | 'DELIVERED'
  | 'DENIED'
  | 'IN_SEPARATION'
  | 'OUT_FOR_DELIVERY'
  | 'PACKED'
  | 'REFUNDED'
  | 'UNDER_ANALYSIS';

export type OrdersPage = {
  __typename?: 'OrdersPage';
  /** Counted from 0, unlike the requested page. */
  page: Scalars['Int']['output'];
  /** Number of pages, not of orders. */
  pages: Scalars['Int']['output'];
  /** Newest first. The app shows the first one separately while it's `active`. */
  results: Array<Order>;
};

export type PasswordRecoverValidation = {
  __typename?: 'PasswordRecoverValidation';
  consumerId?: Maybe<Scalars['ID']['output']>;
};

export type PasswordRecoveryChannels = {
  __typename?: 'PasswordRecoveryChannels';
  email: Scalars['Boolean']['output'];
  sms: Scalars['Boolean']['output'];
};

export type PickupOnlyProduct = {
  __typename?: 'PickupOnlyProduct';
  product: EcommerceProduct;
};

export type PointsBalance = {
  __typename?: 'PointsBalance';
  total: Scalars['Int']['output'];
  /** Date-time. */
  updated_at?: Maybe<Scalars['String']['output']>;
};

export type PointsHistoryEventType =
  | 'POINTS_BLOCKED'
  | 'POINTS_CAMPAIGN'
  | 'POINTS_EXPIRED'
  | 'POINTS_READJUSTED'
  | 'PURCHASE'
  | 'PURCHASE_CANCELED'
  | 'VOUCHER_CANCELED'
  | 'VOUCHER_EXPIRED'
  | 'VOUCHER_PURCHASED';

export type PointsHistoryItem = {
  __typename?: 'PointsHistoryItem';
  bonus_product?: Maybe<Scalars['Boolean']['output']>;
  campaign?: Maybe<Scalars['String']['output']>;
  /** yyyy-MM-dd, without a time: the app groups the events by this string. */
  date: Scalars['String']['output'];
  /** The purchase's total or the voucher's discount, in reais. */
  money?: Maybe<Scalars['Float']['output']>;
  points: Scalars['Int']['output'];
  type: PointsHistoryEventType;
  unit?: Maybe<Unit>;
};

export type PointsHistoryPage = {
  __typename?: 'PointsHistoryPage';
  items: Array<PointsHistoryItem>;
  page: Scalars['Int']['output'];
  /** Total number of events. */
  records: Scalars['Int']['output'];
};

export type PointsVoucher = {
  __typename?: 'PointsVoucher';
  _id: Scalars['ID']['output'];
  /** Date-time; only set for an activated voucher. */
  activated_at?: Maybe<Scalars['String']['output']>;
  /** A calendar day, written as midnight UTC. */
  expires_at?: Maybe<Scalars['String']['output']>;
  final_date?: Maybe<Scalars['String']['output']>;
  initial_date?: Maybe<Scalars['String']['output']>;
  /** Discount in reais. */
  money?: Maybe<Scalars['Float']['output']>;
  /** Price in points. */
  points: Scalars['Int']['output'];
  /** The unit for which the voucher was activated. */
  unit?: Maybe<Unit>;
};

export type PositionType =
  | 'DIVIDED'
  | 'FULL';

export type PriceCartItemUpdate = {
  __typename?: 'PriceCartItemUpdate';
  fromPrice: Scalars['Float']['output'];
  toPrice: Scalars['Float']['output'];
};

/** The proportional price, which the app shows as "100 Gramas por R$ 2,50". */
export type ProcessingUnits = {
  __typename?: 'ProcessingUnits';
  packaging_unit?: Maybe<Scalars['String']['output']>;
  proportional_amount?: Maybe<Scalars['Float']['output']>;
  proportional_unit?: Maybe<Scalars['String']['output']>;
  quantity_packaging?: Maybe<Scalars['Float']['output']>;
  /** Price of `proportional_amount` of `proportional_unit`, in reais. */
  relative_price?: Maybe<Scalars['Float']['output']>;
};

export type ProductBrand = {
  __typename?: 'ProductBrand';
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
};

export type ProductClubSale = {
  __typename?: 'ProductClubSale';
  /** Percentage. */
  discount?: Maybe<Scalars['Float']['output']>;
  /** Date-time. */
  endDate?: Maybe<Scalars['String']['output']>;
  /** 0 or null for no limit. */
  maximunQuantity?: Maybe<Scalars['Float']['output']>;
  /** 0 or null for no limit. */
  minimunQuantity?: Maybe<Scalars['Float']['output']>;
  price?: Maybe<Scalars['Float']['output']>;
  priceWithDiscount?: Maybe<Scalars['Float']['output']>;
};

export type ProductExpirationType =
  | 'EXPIRED'
  | 'EXPIRES_IN_5_DAYS'
  | 'NON_EXPIRED';

export type ProductFavoriteStatus = {
  __typename?: 'ProductFavoriteStatus';
  /** Whether the product is now a favourite. */
  favorited: Scalars['Boolean']['output'];
  success: Scalars['Boolean']['output'];
};

export type ProductPriceRange = {
  __typename?: 'ProductPriceRange';
  maximumPrice?: Maybe<Scalars['Float']['output']>;
  minimumPrice?: Maybe<Scalars['Float']['output']>;
};

export type ProductPriceRangeInput = {
  maximumPrice?: InputMaybe<Scalars['Float']['input']>;
  minimumPrice?: InputMaybe<Scalars['Float']['input']>;
};

export type ProductSortByType =
  | 'ALPHABETICAL_ASC'
  | 'ALPHABETICAL_DESC'
  | 'HIGHER_PRICE'
  | 'LOWER_PRICE'
  | 'RELEVANCE';

export type ProductType =
  | 'UNIT'
  | 'WEIGHT';

export type ProductVariant = {
  __typename?: 'ProductVariant';
  default?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  /** Percentage of the product's price; 100 is the full price. */
  percentage?: Maybe<Scalars['Float']['output']>;
};

export type ProductWholesale = {
  __typename?: 'ProductWholesale';
  /** The quantity from which this price applies. */
  minimunQuantity?: Maybe<Scalars['Float']['output']>;
  price?: Maybe<Scalars['Float']['output']>;
};

export type Providers =
  | 'GoogleMapsProvider'
  | 'HereMapsProvider';

/** The app never sends it: `token` is a placeholder. */
export type Push = {
  token?: InputMaybe<Scalars['String']['input']>;
};

export type PushMessage = {
  __typename?: 'PushMessage';
  appAction?: Maybe<ActionLink>;
  body?: Maybe<Scalars['String']['output']>;
  /** yyyy-MM-dd, optionally followed by "T" and a time. */
  createdAt?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  read: Scalars['Boolean']['output'];
  title?: Maybe<Scalars['String']['output']>;
};

export type PushMessageInbox = {
  __typename?: 'PushMessageInbox';
  pushMessages: Array<PushMessage>;
};

export type QuantityCartItemUpdate = {
  __typename?: 'QuantityCartItemUpdate';
  fromQuantity: Scalars['Float']['output'];
  toQuantity: Scalars['Float']['output'];
};

export type Query = {
  __typename?: 'Query';
  /** A shopper has one active voucher at most; null if there is none. */
  activeVoucher?: Maybe<PointsVoucher>;
  /** `unit` is the unit's `id_erp`. Returns the banners of that schedule, or without `offersScheduleId` the unit's own. */
  appBanners: Array<AppBanner>;
  /** Finds a highlight by its `id`, or by `type` for the unit whose `id_erp` is `unitErpId`. Null if there is none. */
  appHighlightedOffer?: Maybe<AppHighlightedOffer>;
  /** `storeId` is the store's `id`, `unitId` the unit's `_id`. */
  appMenuButtons: Array<MenuButton>;
  /** Null for an unknown id. */
  appSale?: Maybe<AppSaleDetails>;
  /**
   * `unit` is the unit's `id_erp`. Pages count from 1. With cursor paging, `page` stays 0: the first request has no
   * `cursor`, each further one has the last response's `nextCursor`.
   */
  appSales?: Maybe<AppSalesPage>;
  appStores: Array<AppStore>;
  /** The current version of each kind of terms. */
  appTerms: Array<AppTerm>;
  /** `id` is the coupon's `benefitId`, not the `id` of the wallet record. */
  benefitInWallet?: Maybe<BenefitInWallet>;
  /**
   * Only queried while logged in. For a store without `externalSalesAllowed`, the error message
   * "Request failed with status code 403" turns online sales off in the app.
   */
  cart?: Maybe<Cart>;
  cartDeliverySchedule?: Maybe<DeliverySchedule>;
  cartDeliveryTypes?: Maybe<CartDeliveryTypeOptions>;
  cartOfflinePaymentMethods?: Maybe<OfflinePaymentOptions>;
  cartOnlinePaymentMethods?: Maybe<OnlinePaymentOptions>;
  cartPickUpSchedule?: Maybe<CartPickUpSchedule>;
  cashbackExpirations?: Maybe<CashbackExpirationsPage>;
  cashbackHistory?: Maybe<CashbackHistoryPage>;
  /** `username` is an e-mail address or the digits of a CPF or CNPJ. */
  checkConsumerHasLoginAndPassword?: Maybe<ConsumerLoginCheck>;
  /** `os` is in lower case. `app_version` is a build tag, which may be empty. */
  checkUpdate?: Maybe<UpdateCheck>;
  /** `unit` is the unit's `id_erp`. */
  clubDepartments: Array<Maybe<ClubDepartment>>;
  clubShoppingList?: Maybe<ClubShoppingList>;
  clubShoppingLists: Array<ClubShoppingList>;
  /** Null for an unknown id. */
  combo?: Maybe<Combo>;
  company?: Maybe<Company>;
  configuration?: Maybe<Configuration>;
  /** `unit` is the unit's `id_erp`, or empty. */
  currentFlyer: Array<CurrentFlyer>;
  deliverySimulation?: Maybe<DeliverySimulation>;
  ecommerceProduct?: Maybe<EcommerceProduct>;
  /**
   * `storeId` is the store's `ecommerceId`. `search` may be a barcode. `slugPage` is the slug of a landing page, for the
   * department "77777".
   */
  ecommerceProducts?: Maybe<EcommerceProductList>;
  economizometer?: Maybe<Economizometer>;
  economizometerItems?: Maybe<EconomizometerItemsPage>;
  economizometerPurchases?: Maybe<EconomizometerPurchasesPage>;
  getPointsHistory?: Maybe<PointsHistoryPage>;
  getRaffleById?: Maybe<Raffle>;
  /** `unit_id` is the unit's `id_erp`. */
  getRecentAndOngoingRaffles: Array<Maybe<RaffleSummary>>;
  getUserCashback?: Maybe<UserCashback>;
  /** The shopper's numbers, newest first: the app shows the first one's `created_at` as the last update. */
  getUserLuckyNumbers: Array<Maybe<LuckyNumber>>;
  /** Should only return current notifications: the app ignores `active` and the dates. */
  homeNotifications: Array<HomeNotification>;
  lastOrderWithoutReview?: Maybe<LastOrderWithoutReview>;
  lastPurchasedStore?: Maybe<Store>;
  loyaltyCard?: Maybe<LoyaltyCard>;
  me?: Maybe<Consumer>;
  order?: Maybe<Order>;
  /** Pages count from 1. */
  orders?: Maybe<OrdersPage>;
  passwordRecoveryChannels?: Maybe<PasswordRecoveryChannels>;
  /** The shopper's balance. Only queried while logged in. */
  points?: Maybe<PointsBalance>;
  /**
   * Returns the messages between two days (yyyy-MM-dd) in either order: the app sends the later one as `initialDate`. Also
   * queried for guests.
   */
  pushMessages?: Maybe<PushMessageInbox>;
  raffleProductGroupProducts?: Maybe<RaffleProductGroupProductsPage>;
  raffleProductGroups?: Maybe<RaffleProductGroupsPage>;
  raffleProducts?: Maybe<RaffleProductsPage>;
  retailerFlags: Array<RetailerFlag>;
  /** `id` is the list's. Pages count from 1 and have at most 10 items. */
  shoppingListItems?: Maybe<ShoppingListItemsPage>;
  shoppingLists: Array<ShoppingList>;
  /** `unit` is the unit's `id_erp`. */
  socialMedia?: Maybe<SocialMedia>;
  /** `id` is the store's `id`, not its `ecommerceId`. */
  store?: Maybe<Store>;
  /**
   * Returns all stores without arguments; otherwise those that serve the point, the postal code or the address, or those
   * with pickup. Null would leave the cached list as it is.
   */
  stores?: Maybe<Array<Store>>;
  tutorial: Array<TutorialSlide>;
  units?: Maybe<Array<Unit>>;
  /** The vouchers on offer. Also queried for guests. */
  vouchers: Array<Maybe<PointsVoucher>>;
  /**
   * The active coupon, if any, comes first. Without `consumed` and `expired`, returns the coupons that can still be used.
   * Pages have at most 10 items.
   */
  walletBenefits?: Maybe<WalletBenefitsPage>;
};


export type QueryAppBannersArgs = {
  offersScheduleId?: InputMaybe<Scalars['String']['input']>;
  unit?: InputMaybe<Scalars['String']['input']>;
};


export type QueryAppHighlightedOfferArgs = {
  id?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<HighlightedOfferType>;
  unitErpId?: InputMaybe<Scalars['String']['input']>;
};


export type QueryAppMenuButtonsArgs = {
  buttonType?: InputMaybe<ButtonType>;
  club?: InputMaybe<Scalars['Boolean']['input']>;
  ecommerce?: InputMaybe<Scalars['Boolean']['input']>;
  storeId?: InputMaybe<Scalars['String']['input']>;
  unitId?: InputMaybe<Scalars['String']['input']>;
};


export type QueryAppSaleArgs = {
  id: Scalars['ID']['input'];
};


export type QueryAppSalesArgs = {
  activatable?: InputMaybe<Scalars['Boolean']['input']>;
  campaignId?: InputMaybe<Scalars['ID']['input']>;
  categoryId?: InputMaybe<Scalars['ID']['input']>;
  cursor?: InputMaybe<Scalars['ID']['input']>;
  departmentId?: InputMaybe<Scalars['ID']['input']>;
  highlightedOfferId?: InputMaybe<Scalars['ID']['input']>;
  isFavorited?: InputMaybe<Scalars['Boolean']['input']>;
  isFlash?: InputMaybe<Scalars['Boolean']['input']>;
  offersScheduleId?: InputMaybe<Scalars['ID']['input']>;
  omniCampaignId?: InputMaybe<Scalars['ID']['input']>;
  page: Scalars['Int']['input'];
  pageSize: Scalars['Int']['input'];
  personalized?: InputMaybe<Scalars['Boolean']['input']>;
  relatedCampaignId?: InputMaybe<Scalars['ID']['input']>;
  relatedHighlightedOfferId?: InputMaybe<Scalars['ID']['input']>;
  relatedOffersScheduleId?: InputMaybe<Scalars['ID']['input']>;
  relatedOmniCampaignId?: InputMaybe<Scalars['ID']['input']>;
  search?: InputMaybe<Scalars['String']['input']>;
  sortBy?: InputMaybe<SortingOptions>;
  types?: InputMaybe<Array<InputMaybe<SalesType>>>;
  unit?: InputMaybe<Scalars['String']['input']>;
};


export type QueryBenefitInWalletArgs = {
  id: Scalars['String']['input'];
};


export type QueryCartArgs = {
  storeId: Scalars['ID']['input'];
};


export type QueryCartDeliveryScheduleArgs = {
  addressId: Scalars['ID']['input'];
  storeId: Scalars['ID']['input'];
};


export type QueryCartDeliveryTypesArgs = {
  addressId?: InputMaybe<Scalars['ID']['input']>;
  storeId: Scalars['ID']['input'];
};


export type QueryCartOfflinePaymentMethodsArgs = {
  storeId: Scalars['ID']['input'];
};


export type QueryCartOnlinePaymentMethodsArgs = {
  storeId: Scalars['ID']['input'];
};


export type QueryCartPickUpScheduleArgs = {
  storeId: Scalars['ID']['input'];
};


export type QueryCashbackExpirationsArgs = {
  page: Scalars['Float']['input'];
  pageSize: Scalars['Float']['input'];
};


export type QueryCashbackHistoryArgs = {
  page: Scalars['Float']['input'];
  pageSize: Scalars['Float']['input'];
};


export type QueryCheckConsumerHasLoginAndPasswordArgs = {
  username: Scalars['String']['input'];
};


export type QueryCheckUpdateArgs = {
  app_version: Scalars['String']['input'];
  os: Os;
  os_version: Scalars['String']['input'];
};


export type QueryClubDepartmentsArgs = {
  filters?: InputMaybe<Array<InputMaybe<SalesFilter>>>;
  personalized?: InputMaybe<Scalars['Boolean']['input']>;
  types?: InputMaybe<Array<InputMaybe<SalesType>>>;
  unit?: InputMaybe<Scalars['String']['input']>;
};


export type QueryClubShoppingListArgs = {
  id: Scalars['ID']['input'];
};


export type QueryComboArgs = {
  comboId: Scalars['String']['input'];
  storeId: Scalars['String']['input'];
};


export type QueryConfigurationArgs = {
  retailerFlagId?: InputMaybe<Scalars['String']['input']>;
};


export type QueryCurrentFlyerArgs = {
  unit: Scalars['String']['input'];
};


export type QueryDeliverySimulationArgs = {
  addressId: Scalars['ID']['input'];
  storeId: Scalars['ID']['input'];
};


export type QueryEcommerceProductArgs = {
  id: Scalars['ID']['input'];
  storeId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryEcommerceProductsArgs = {
  brandIds?: InputMaybe<Array<Scalars['String']['input']>>;
  departmentId?: InputMaybe<Scalars['String']['input']>;
  page: Scalars['Int']['input'];
  pageSize: Scalars['Int']['input'];
  price?: InputMaybe<ProductPriceRangeInput>;
  search?: InputMaybe<Scalars['String']['input']>;
  slugPage?: InputMaybe<Scalars['String']['input']>;
  sortBy?: InputMaybe<ProductSortByType>;
  storeId: Scalars['String']['input'];
};


export type QueryEconomizometerItemsArgs = {
  page: Scalars['Int']['input'];
  pageSize: Scalars['Int']['input'];
  purchase_id: Scalars['String']['input'];
};


export type QueryEconomizometerPurchasesArgs = {
  page: Scalars['Int']['input'];
  pageSize: Scalars['Int']['input'];
};


export type QueryGetPointsHistoryArgs = {
  page: Scalars['Int']['input'];
  pageSize: Scalars['Int']['input'];
};


export type QueryGetRaffleByIdArgs = {
  raffle_id: Scalars['ID']['input'];
};


export type QueryGetRecentAndOngoingRafflesArgs = {
  unit_id: Scalars['String']['input'];
};


export type QueryGetUserLuckyNumbersArgs = {
  raffle_id: Scalars['ID']['input'];
};


export type QueryHomeNotificationsArgs = {
  storeId?: InputMaybe<Scalars['ID']['input']>;
  type?: InputMaybe<HomeNotificationType>;
};


export type QueryLastOrderWithoutReviewArgs = {
  storeId: Scalars['String']['input'];
};


export type QueryLoyaltyCardArgs = {
  deviceOSType: OperatingSystemType;
};


export type QueryOrderArgs = {
  id: Scalars['ID']['input'];
};


export type QueryOrdersArgs = {
  page: Scalars['Int']['input'];
  pageSize: Scalars['Int']['input'];
};


export type QueryPushMessagesArgs = {
  finalDate: Scalars['String']['input'];
  initialDate: Scalars['String']['input'];
};


export type QueryRaffleProductGroupProductsArgs = {
  page: Scalars['Int']['input'];
  pageSize: Scalars['Int']['input'];
  productGroupUUID: Scalars['ID']['input'];
  raffleId: Scalars['ID']['input'];
};


export type QueryRaffleProductGroupsArgs = {
  page: Scalars['Int']['input'];
  pageSize: Scalars['Int']['input'];
  raffleId: Scalars['ID']['input'];
};


export type QueryRaffleProductsArgs = {
  page: Scalars['Int']['input'];
  pageSize: Scalars['Int']['input'];
  raffleId: Scalars['ID']['input'];
};


export type QueryShoppingListItemsArgs = {
  id: Scalars['String']['input'];
  page: Scalars['Float']['input'];
  pageSize: Scalars['Float']['input'];
  storeId: Scalars['String']['input'];
};


export type QuerySocialMediaArgs = {
  unit?: InputMaybe<Scalars['String']['input']>;
};


export type QueryStoreArgs = {
  id?: InputMaybe<Scalars['String']['input']>;
  slug?: InputMaybe<Scalars['String']['input']>;
};


export type QueryStoresArgs = {
  addressId?: InputMaybe<Scalars['String']['input']>;
  coordinates?: InputMaybe<LatLng>;
  pickup?: InputMaybe<Scalars['Boolean']['input']>;
  postalCode?: InputMaybe<Scalars['String']['input']>;
};


export type QueryUnitsArgs = {
  filter?: InputMaybe<Scalars['String']['input']>;
  retailerFlagId?: InputMaybe<Scalars['String']['input']>;
  unit_type?: InputMaybe<UnitType>;
};


export type QueryWalletBenefitsArgs = {
  consumed?: InputMaybe<Scalars['Boolean']['input']>;
  expired?: InputMaybe<Scalars['Boolean']['input']>;
  page: Scalars['Float']['input'];
  pageSize: Scalars['Float']['input'];
};

export type Raffle = {
  __typename?: 'Raffle';
  _id: Scalars['ID']['output'];
  app_description?: Maybe<Scalars['String']['output']>;
  banner_url?: Maybe<Scalars['String']['output']>;
  /** Begins with yyyy-MM-dd. */
  end_date?: Maybe<Scalars['String']['output']>;
  /** Whether the logged-in shopper has accepted the terms. */
  is_optin_accepted?: Maybe<Scalars['Boolean']['output']>;
  /** Per purchase: here, a coupon is a receipt. */
  max_numbers_per_coupon?: Maybe<Scalars['Int']['output']>;
  max_numbers_per_person?: Maybe<Scalars['Int']['output']>;
  prizes?: Maybe<Array<RafflePrize>>;
  /** Digits only, which the app groups, or a formatted number. */
  register_number?: Maybe<Scalars['String']['output']>;
  rules?: Maybe<RaffleRules>;
  /** URL of a PDF. */
  rules_url?: Maybe<Scalars['String']['output']>;
  /** Begins with yyyy-MM-dd. */
  start_date?: Maybe<Scalars['String']['output']>;
  status?: Maybe<RaffleStatus>;
  /** HTML; empty if the raffle needs no opt-in. */
  terms?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  units?: Maybe<Array<Unit>>;
};

export type RaffleAccelerationOperation =
  | 'ADD'
  | 'MULTIPLY';

export type RaffleGroupProduct = {
  __typename?: 'RaffleGroupProduct';
  image?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type RaffleOptin = {
  __typename?: 'RaffleOptin';
  _id: Scalars['ID']['output'];
};

export type RafflePrize = {
  __typename?: 'RafflePrize';
  _id: Scalars['ID']['output'];
  eligibility_end_date?: Maybe<Scalars['String']['output']>;
  eligibility_start_date?: Maybe<Scalars['String']['output']>;
  /** The app doesn't show a prize without an image. */
  image_url?: Maybe<Scalars['String']['output']>;
  /** A calendar day, written as midnight UTC, like the eligibility dates. */
  raffle_date?: Maybe<Scalars['String']['output']>;
  status: RafflePrizeStatus;
  title?: Maybe<Scalars['String']['output']>;
  winners?: Maybe<Array<RaffleWinner>>;
};

export type RafflePrizeStatus =
  | 'AWAITING_RAFFLE_DATE'
  | 'GIVEN'
  | 'PROCESSING_WINNERS';

export type RaffleProductGroup = {
  __typename?: 'RaffleProductGroup';
  acceleration_value?: Maybe<Scalars['Int']['output']>;
  image_url?: Maybe<Scalars['String']['output']>;
  /** At most this many extra numbers per purchase; null for no limit. */
  max_per_coupon_value?: Maybe<Scalars['Int']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  products: Array<RaffleProductGroupItem>;
  /** How much the shopper must spend on the group's products to earn `acceleration_value` extra numbers, in reais. */
  trigger_value?: Maybe<Scalars['Float']['output']>;
  /** The group's id, which the app selects as `id`. */
  uuid: Scalars['ID']['output'];
};

export type RaffleProductGroupItem = {
  __typename?: 'RaffleProductGroupItem';
  ean?: Maybe<Scalars['String']['output']>;
  image?: Maybe<Scalars['String']['output']>;
};

export type RaffleProductGroupProductsPage = {
  __typename?: 'RaffleProductGroupProductsPage';
  items: Array<RaffleGroupProduct>;
  page: Scalars['Int']['output'];
  /** Total number of products in the group. */
  records: Scalars['Int']['output'];
};

export type RaffleProductGroupsPage = {
  __typename?: 'RaffleProductGroupsPage';
  items: Array<RaffleProductGroup>;
  page: Scalars['Int']['output'];
  /** Total number of groups. */
  records: Scalars['Int']['output'];
};

export type RaffleProductItem = {
  __typename?: 'RaffleProductItem';
  image?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
};

export type RaffleProductsPage = {
  __typename?: 'RaffleProductsPage';
  items: Array<RaffleProductItem>;
  page: Scalars['Int']['output'];
  /** Total number of products. */
  records: Scalars['Int']['output'];
};

export type RaffleRules = {
  __typename?: 'RaffleRules';
  acceleration_operation?: Maybe<RaffleAccelerationOperation>;
  /** How many extra numbers there are (ADD), or the factor (MULTIPLY). */
  acceleration_value?: Maybe<Scalars['Float']['output']>;
  totalProductGroups?: Maybe<Scalars['Int']['output']>;
  totalProducts?: Maybe<Scalars['Int']['output']>;
  type: RaffleType;
  /** What earns one number, in reais; for BY_SELECTED_ITEMS_QUANTITY in units. */
  value?: Maybe<Scalars['Float']['output']>;
};

export type RaffleStatus =
  | 'FINISHED'
  | 'ONGOING'
  | 'PROCESSING_WINNERS'
  | 'SCHEDULED';

export type RaffleSummary = {
  __typename?: 'RaffleSummary';
  _id: Scalars['ID']['output'];
  app_end_exhibition_date?: Maybe<Scalars['String']['output']>;
  app_start_exhibition_date?: Maybe<Scalars['String']['output']>;
  banner_url?: Maybe<Scalars['String']['output']>;
  end_date?: Maybe<Scalars['String']['output']>;
  start_date?: Maybe<Scalars['String']['output']>;
  status?: Maybe<RaffleStatus>;
  title?: Maybe<Scalars['String']['output']>;
};

export type RaffleType =
  | 'BY_COUPON_TOTAL_VALUE'
  | 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT'
  | 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT_GROUPS_WITH_CUMULATIVE'
  | 'BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT'
  | 'BY_SELECTED_ITEMS_QUANTITY'
  | 'BY_SELECTED_ITEMS_VALUE';

export type RaffleWinner = {
  __typename?: 'RaffleWinner';
  /** CPF or CNPJ, with or without punctuation. */
  document_no?: Maybe<Scalars['String']['output']>;
  email?: Maybe<Scalars['String']['output']>;
};

export type RefreshToken = {
  __typename?: 'RefreshToken';
  expiresIn?: Maybe<Scalars['Int']['output']>;
  token?: Maybe<Scalars['String']['output']>;
};

export type RemoveCartItemInput = {
  /** The `CartItem` id. */
  itemId: Scalars['ID']['input'];
  /** The store's `ecommerceId`. */
  storeId: Scalars['ID']['input'];
};

export type RemovedCartItemChange = {
  __typename?: 'RemovedCartItemChange';
  product: EcommerceProduct;
};

export type ResendSignUpConfirmationInput = {
  /** EMAIL or SMS. */
  type: SingUpConfirmationChannel;
  /** The consumer's id, or empty. */
  userId: Scalars['String']['input'];
};

export type ResendSignUpConfirmationResult = {
  __typename?: 'ResendSignUpConfirmationResult';
  errorMessage?: Maybe<Scalars['String']['output']>;
  sent?: Maybe<Scalars['Boolean']['output']>;
};

export type RetailerFlag = {
  __typename?: 'RetailerFlag';
  /** Whether the app preselects this flag. */
  default?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  logoSelectorRetailerFlag?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type SaleExpirationType =
  | 'ON_SALE'
  | 'OUT_OF_SALE'
  | 'SALE_EXPIRES_IN_5_DAYS';

export type SalesFilter =
  | 'ACTIVATABLE'
  | 'ACTIVATED'
  | 'ADDITIONAL_POINTS_RATE'
  | 'CASHBACK';

export type SalesType =
  | 'cashback_absolute'
  | 'cashback_percentage'
  | 'club'
  | 'combo'
  | 'cross_sell'
  | 'general'
  | 'percentage'
  | 'personalized'
  | 'points'
  | 'progressive'
  | 'takepay'
  | 'unrestricted';

export type SaveCartDeliveryTypeResponse = {
  __typename?: 'SaveCartDeliveryTypeResponse';
  /** If it isn't empty, the shopper chooses a region before the schedule step. */
  availableRegions?: Maybe<Array<CartRegion>>;
  message?: Maybe<Scalars['String']['output']>;
};

export type SavedCard = {
  __typename?: 'SavedCard';
  brand?: Maybe<Scalars['String']['output']>;
  /** Masked. */
  cardNumber?: Maybe<Scalars['String']['output']>;
  /** MM/yyyy */
  expirationDate?: Maybe<Scalars['String']['output']>;
  /** Sent back as `tokenCreditCardId` and as the `id` of `TokenizedCardInput`. */
  id: Scalars['ID']['output'];
  image?: Maybe<Scalars['String']['output']>;
};

export type ScheduleDay = {
  __typename?: 'ScheduleDay';
  /** yyyy-MM-dd */
  date: Scalars['String']['output'];
  /** A day without time slots can't be chosen. */
  scheduleTimeRanges?: Maybe<Array<ScheduleTimeRange>>;
};

export type ScheduleTimeRange = {
  __typename?: 'ScheduleTimeRange';
  disabled?: Maybe<Scalars['Boolean']['output']>;
  /** Time of day; the app shows it unchanged. */
  fromTime?: Maybe<Scalars['String']['output']>;
  /** Sent back as `timeRangeId`, without the day: unique across all days, shipping methods and pickup. */
  id: Scalars['ID']['output'];
  /** Price of the time slot. If null, it's the shipping method's `deliveryPrice`. */
  price?: Maybe<Scalars['Float']['output']>;
  /** Time of day; the app shows it unchanged. */
  toTime?: Maybe<Scalars['String']['output']>;
};

export type SetCartItemRemarksInput = {
  /** The `CartItem` id. */
  itemId: Scalars['ID']['input'];
  /** An empty string removes the remark. */
  remarks?: InputMaybe<Scalars['String']['input']>;
  /** The store's `ecommerceId`. */
  storeId: Scalars['ID']['input'];
};

export type ShoppingList = {
  __typename?: 'ShoppingList';
  consumerId?: Maybe<Scalars['ID']['output']>;
  createdAt?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  items: Array<ShoppingListItem>;
  name: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export type ShoppingListEntry = {
  __typename?: 'ShoppingListEntry';
  checked: Scalars['Boolean']['output'];
  modelId: Scalars['String']['output'];
  /** The product as this store sells it. If null, the app doesn't show the entry. */
  product?: Maybe<EcommerceProduct>;
};

export type ShoppingListItem = {
  __typename?: 'ShoppingListItem';
  checked: Scalars['Boolean']['output'];
  modelId: Scalars['String']['output'];
};

export type ShoppingListItemInput = {
  checked: Scalars['Boolean']['input'];
  modelId: Scalars['String']['input'];
};

export type ShoppingListItemsPage = {
  __typename?: 'ShoppingListItemsPage';
  items: Array<ShoppingListEntry>;
  /** Total number of items. */
  records: Scalars['Int']['output'];
};

export type SimulatedDelivery = {
  __typename?: 'SimulatedDelivery';
  deliveryValues: Array<DeliveryPriceBand>;
  id: Scalars['ID']['output'];
  minOrderPrice?: Maybe<Scalars['Float']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type SingUpConfirmationChannel =
  | 'EMAIL'
  | 'PLATFORM'
  | 'SMS';

export type SmsPasswordRecoverRequest = {
  __typename?: 'SmsPasswordRecoverRequest';
  /** False if it's too soon for another SMS: the previous code stays valid. */
  messageSent?: Maybe<Scalars['Boolean']['output']>;
  /** Sent back to validate the code and to set the password. */
  requestId?: Maybe<Scalars['ID']['output']>;
  /** Seconds until a new SMS may be requested. */
  retryAfter?: Maybe<Scalars['Int']['output']>;
};

/** The link for each network; empty if there is none. */
export type SocialMedia = {
  __typename?: 'SocialMedia';
  facebook?: Maybe<Scalars['String']['output']>;
  instagram?: Maybe<Scalars['String']['output']>;
  linkedin?: Maybe<Scalars['String']['output']>;
  tiktok?: Maybe<Scalars['String']['output']>;
  twitter?: Maybe<Scalars['String']['output']>;
  whatsapp?: Maybe<Scalars['String']['output']>;
  youtube?: Maybe<Scalars['String']['output']>;
};

export type SortingOptions =
  | 'ALPHABETICALLY_ASC'
  | 'ALPHABETICALLY_DESC'
  | 'BIGGER_DISCOUNT'
  | 'END_TIME_ASC'
  | 'FAVORITED_DATE_ASC'
  | 'FAVORITED_DATE_DESC'
  | 'RANDOM'
  | 'RELEVANCE'
  | 'SMALLER_PRICE';

export type State = {
  __typename?: 'State';
  /** Two-letter state code. */
  federativeUnit?: Maybe<Scalars['String']['output']>;
  id?: Maybe<Scalars['ID']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type Store = {
  __typename?: 'Store';
  active?: Maybe<Scalars['Boolean']['output']>;
  address?: Maybe<StoreAddress>;
  /** Label of a checkbox in the order summary; if it's empty, there is none. */
  alternativeLabel?: Maybe<Scalars['String']['output']>;
  banners: Array<EcommerceBanner>;
  blockSuspiciousUsers?: Maybe<Scalars['Boolean']['output']>;
  carousels: Array<StoreCarousel>;
  /** The `_id` of the store's club unit. */
  clubId?: Maybe<Scalars['ID']['output']>;
  /** Image URL. */
  clubOfferImage?: Maybe<Scalars['String']['output']>;
  cnpj?: Maybe<Scalars['String']['output']>;
  coordinates?: Maybe<Coordinates>;
  /** Note on the cart screen. */
  customCartObservation?: Maybe<Scalars['String']['output']>;
  departments: Array<Department>;
  /** The id for product lists, combos, cart, checkout and orders. Not the same as `id`. */
  ecommerceId?: Maybe<Scalars['ID']['output']>;
  externalSalesAllowed?: Maybe<Scalars['Boolean']['output']>;
  /** Key for ClearSale's device fingerprint; empty for none. */
  fingerprintClearsale?: Maybe<Scalars['String']['output']>;
  headOffice?: Maybe<Scalars['Boolean']['output']>;
  /** The id for the query `store`, menu buttons and click tracking. */
  id: Scalars['ID']['output'];
  /** Whether the shopper can add remarks to cart lines. */
  itemsObservation?: Maybe<Scalars['Boolean']['output']>;
  logisticType?: Maybe<LogisticType>;
  logo?: Maybe<Scalars['String']['output']>;
  logoMobile?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  /** HTML. */
  notesFooter?: Maybe<Scalars['String']['output']>;
  observationInProduct?: Maybe<Scalars['String']['output']>;
  observationPaymentDelivery?: Maybe<Scalars['String']['output']>;
  observationPaymentPickUp?: Maybe<Scalars['String']['output']>;
  observationStepTimeDelivery?: Maybe<Scalars['String']['output']>;
  observationStepTimePickUp?: Maybe<Scalars['String']['output']>;
  /** Whether the store's orders can be reviewed. */
  orderReview?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Percentage that a credit card payment may reserve in addition, for changes in weight and replaced products; 0 or null
   * for none.
   */
  paymentReservation?: Maybe<Scalars['Float']['output']>;
  phone?: Maybe<Scalars['String']['output']>;
  requireAddressOnReceipt?: Maybe<Scalars['Boolean']['output']>;
  requireConsumerDocOnReceipt?: Maybe<Scalars['Boolean']['output']>;
  showProporcionalPrice?: Maybe<Scalars['Boolean']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
  useClearSale?: Maybe<Scalars['Boolean']['output']>;
  validPhoneRequiredForOnlinePayment?: Maybe<Scalars['Boolean']['output']>;
  whatsapp?: Maybe<Scalars['String']['output']>;
};

export type StoreAddress = {
  __typename?: 'StoreAddress';
  city?: Maybe<City>;
  complement?: Maybe<Scalars['String']['output']>;
  neighborhood?: Maybe<Scalars['String']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  postalCode?: Maybe<Scalars['String']['output']>;
  street?: Maybe<Scalars['String']['output']>;
};

/** A carousel with an `imageUrl` is a combo and shows `comboItems`; any other shows `products`. */
export type StoreCarousel = {
  __typename?: 'StoreCarousel';
  action?: Maybe<ActionLink>;
  /** Price of the combo, in reais. */
  aggregatePrice?: Maybe<Scalars['Float']['output']>;
  comboItems: Array<EcommerceProduct>;
  /** Image URL; only set for combos. */
  imageUrl?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  products: Array<EcommerceProduct>;
};

export type StoreType =
  | 'ALL'
  | 'CLUB'
  | 'ECOMMERCE'
  | 'PHYGITAL';

export type SuccessResponse = {
  __typename?: 'SuccessResponse';
  /**
   * A message, not a boolean. If the mutation's description names a success message, any other text is the reason for a
   * refusal.
   */
  success: Scalars['String']['output'];
};

export type TokenizedCardInput = {
  /** The `SavedCard` id. */
  id: Scalars['ID']['input'];
  securityCode: Scalars['String']['input'];
};

export type TrackedActivity =
  | 'ACTIVE'
  | 'BACKGROUND'
  | 'INACTIVE';

export type TutorialSlide = {
  __typename?: 'TutorialSlide';
  /** Image URL. */
  image?: Maybe<Scalars['String']['output']>;
  text?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
};

export type TypeMessage =
  | 'CONTACT_US'
  | 'WORK_WITH_US';

export type Unit = {
  __typename?: 'Unit';
  /** The id for the selected unit, menu buttons and click tracking. */
  _id: Scalars['ID']['output'];
  /** The whole address as one string. */
  address?: Maybe<Scalars['String']['output']>;
  address_components?: Maybe<UnitAddressComponents>;
  ecommerce_id?: Maybe<Scalars['ID']['output']>;
  /** The id in the retailer's ERP, which most club operations take. */
  id_erp?: Maybe<Scalars['String']['output']>;
  location?: Maybe<UnitLocation>;
  /** Whether shoppers can select the unit in the app. */
  mobile?: Maybe<Scalars['Boolean']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type UnitAddressComponents = {
  __typename?: 'UnitAddressComponents';
  city?: Maybe<Scalars['String']['output']>;
  city_name?: Maybe<Scalars['String']['output']>;
  complement?: Maybe<Scalars['String']['output']>;
  federative_unit?: Maybe<Scalars['String']['output']>;
  federative_unit_name?: Maybe<Scalars['String']['output']>;
  neighborhood?: Maybe<Scalars['String']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  postal_code?: Maybe<Scalars['String']['output']>;
  street?: Maybe<Scalars['String']['output']>;
};

export type UnitLocation = {
  __typename?: 'UnitLocation';
  /** Latitude first, unlike in GeoJSON. */
  coordinates: Array<Scalars['Float']['output']>;
  type?: Maybe<Scalars['String']['output']>;
};

export type UnitOfMeasurement = {
  __typename?: 'UnitOfMeasurement';
  abbreviation?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export type UnitType =
  | 'CLUB'
  | 'ECOMMERCE'
  | 'PHYGITAL';

export type UpdateCheck = {
  __typename?: 'UpdateCheck';
  /** If it's "forced", the app shows only the update screen. */
  status?: Maybe<UpdateStatus>;
  /** URL of the app's page in the app store. */
  store_url?: Maybe<Scalars['String']['output']>;
};

/** Empty if the shopper only accepts terms. */
export type UpdateConsumerInput = {
  /** yyyy-MM-dd */
  birthDate?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
  gender?: InputMaybe<EcommerceUserGender>;
  /** Digits only. */
  landline?: InputMaybe<Scalars['String']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  /** Digits only. */
  phone?: InputMaybe<Scalars['String']['input']>;
  stateRegistration?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateStatus =
  | 'forced'
  | 'ok'
  | 'recommended';

export type UpdatedCartItemChange = {
  __typename?: 'UpdatedCartItemChange';
  product: EcommerceProduct;
  updates: Array<CartItemUpdate>;
};

export type UserCashback = {
  __typename?: 'UserCashback';
  /** What will be deducted from the next purchase, in reais. */
  activated_amount: Scalars['Float']['output'];
  /** Date-time. */
  activated_at?: Maybe<Scalars['String']['output']>;
  /** What has been earned but not activated, in reais. */
  inactivated_amount?: Maybe<Scalars['Float']['output']>;
  /** Whether the activated amount can't be deactivated at the moment. */
  is_locked?: Maybe<Scalars['Boolean']['output']>;
  next_expiration?: Maybe<CashbackExpiration>;
};

export type UserClickInfo = {
  click_target_id: Scalars['String']['input'];
  click_target_type: ClickTargetType;
};

export type UserTrackingInfo = {
  activity: TrackedActivity;
  app_codepush_version?: InputMaybe<Scalars['String']['input']>;
  app_store_version?: InputMaybe<Scalars['String']['input']>;
  /** The device's unique id. */
  imei?: InputMaybe<Scalars['String']['input']>;
  model?: InputMaybe<Scalars['String']['input']>;
  /** ANDROID or IOS, in upper case. */
  os?: InputMaybe<Os>;
  os_version?: InputMaybe<Scalars['String']['input']>;
};

export type WalletAnswer = {
  __typename?: 'WalletAnswer';
  /** The coupon's `benefitId`. */
  benefitId?: Maybe<Scalars['ID']['output']>;
  /** Set if the request was refused. The response then has no GraphQL error. */
  error?: Maybe<Scalars['String']['output']>;
  message?: Maybe<Scalars['String']['output']>;
  /** "success" if the request was accepted. */
  status?: Maybe<Scalars['String']['output']>;
};

export type WalletBenefit = {
  __typename?: 'WalletBenefit';
  active: Scalars['Boolean']['output'];
  /** Date-time. */
  activeAt?: Maybe<Scalars['String']['output']>;
  /** The id for fetching, activating and deactivating the coupon. */
  benefitId: Scalars['ID']['output'];
  benefitTitle?: Maybe<Scalars['String']['output']>;
  /** The code by which the shopper added the coupon. */
  code?: Maybe<Scalars['String']['output']>;
  /** Date-time. */
  consumedAt?: Maybe<Scalars['String']['output']>;
  /** Date-time. */
  expiresAt?: Maybe<Scalars['String']['output']>;
  /** The wallet record's id. */
  id: Scalars['ID']['output'];
  /** Minimum value of the purchase, in reais. */
  minimumValue?: Maybe<Scalars['Float']['output']>;
  /** Date-time. */
  validityStartsAt?: Maybe<Scalars['String']['output']>;
  /** In reais. */
  value?: Maybe<Scalars['Float']['output']>;
};

export type WalletBenefitsPage = {
  __typename?: 'WalletBenefitsPage';
  items: Array<WalletBenefit>;
  page: Scalars['Int']['output'];
  /** Total number of matching coupons. */
  records: Scalars['Int']['output'];
};

export type WebComponent =
  | 'DEPARTMENTS_CAROUSEL'
  | 'HEADER'
  | 'LOGO_BACKGROUND';
