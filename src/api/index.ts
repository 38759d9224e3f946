export * from './enums.generated';
export { ADDRESSES_QUERY, useAddressQuery, useAddressLazyQuery } from './addresses/Addresses';
export { CREATE_ADDRESS, useAddressMutation } from './addresses/CreateAddress';
export { DELETE_CONSUMER_ADDRESS_MUTATION, useDeleteConsumerAddressMutation } from './addresses/DeleteConsumerAddress';
export { UPDATE_CONSUMER_ADDRESS_MUTATION, useUpdateConsumerAddressMutation } from './addresses/UpdateConsumerAddress';
export { ADD_COMBO_TO_CART_MUTATION, useAddComboToCartMutation } from './cart/AddComboToCart';
export { ADD_OR_UPDATE_CART_ITEM_MUTATION, useAddOrUpdateCartItemMutation } from './cart/AddOrUpdateCartItem';
export { ADD_ORDER_ITEMS_TO_CART_MUTATION, useAddOrderItemsToCartMutation } from './cart/AddOrderItemsToCart';
export { ADD_SHOPPING_LIST_TO_CART_MUTATION, useAddShoppingListToCartMutation } from './cart/AddShoppingListToCart';
export { APPLY_CART_COUPON_MUTATION, useApplyCartCouponMutation } from './cart/ApplyCartCoupon';
export { CART_QUERY, useCartQuery, useCartLazyQuery } from './cart/Cart';
export { CHANGE_CART_STORE_MUTATION, useChangeCartStoreMutation } from './cart/ChangeCartStore';
export { EMPTY_CART_MUTATION, useEmptyCartMutation } from './cart/EmptyCart';
export { REMOVE_CART_COUPON_MUTATION, useRemoveCartCoupon } from './cart/RemoveCartCoupon';
export { REMOVE_CART_INVALID_ITEMS_MUTATION, useRemoveCartInvalidItemsMutation } from './cart/RemoveCartInvalidItems';
export { REMOVE_CART_ITEM_MUTATION, useRemoveCartItem } from './cart/RemoveCartItem';
export { SET_CART_ITEM_REMARKS_MUTATION, useSetCartItemRemarksMutation } from './cart/SetCartItemRemarks';
export {
  TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION,
  useToggleAcceptSimilarProductMutation,
} from './cart/ToggleAcceptSimilarProduct';
export { ACTIVATE_USER_CASHBACK_MUTATION, useActivateUserCashbackMutation } from './cashback/ActivateUserCashback';
export { CASHBACK_EXPIRATIONS_QUERY, usePaginatedCashbackExpirationsQuery } from './cashback/CashbackExpirations';
export {
  CASHBACK_HISTORY_QUERY,
  useCashbackHistoryQuery,
  usePaginatedCashbackHistoryQuery,
} from './cashback/CashbackHistory';
export { GET_USER_CASHBACK_QUERY, useGetUserCashbackQuery } from './cashback/GetUserCashback';
export { GET_USER_CASHBACK_HOME_QUERY, useGetUserCashbackHomeQuery } from './cashback/GetUserCashbackHome';
export {
  INACTIVATE_USER_CASHBACK_MUTATION,
  useInactivateUserCashbackMutation,
} from './cashback/InactivateUserCashback';
export { COMBO_QUERY, useComboQuery } from './catalogue/Combo';
export {
  DEPARTMENTS_CAROUSEL_QUERY,
  useDepartmentsCarouselQuery,
  useDepartmentsCarouselLazyQuery,
} from './catalogue/DepartmentsCarousel';
export {
  DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY,
  useDepartmentsWithSubdepartmentsQuery,
  useDepartmentsWithSubdepartmentsLazyQuery,
} from './catalogue/DepartmentsWithSubdepartments';
export {
  ECOMMERCE_BANNERS_QUERY,
  useEcommerceBannersQuery,
  useEcommerceBannersLazyQuery,
} from './catalogue/EcommerceBanners';
export {
  ECOMMERCE_PRODUCT_CAROUSELS_QUERY,
  useEcommerceProductCarouselsQuery,
  useEcommerceProductCarouselsLazyQuery,
} from './catalogue/EcommerceProductCarousels';
export { HOME_NOTIFICATIONS_QUERY, useHomeNotificationsQuery } from './catalogue/HomeNotifications';
export { NOTES_FOOTER_QUERY, useNotesFooterQuery, useNotesFooterLazyQuery } from './catalogue/NotesFooter';
export { PRODUCT_DETAILS_QUERY, useProductDetailsQuery } from './catalogue/ProductDetails';
export {
  PRODUCTS_LIST_QUERY,
  useProductsListQuery,
  useProductsListLazyQuery,
  useProductsListPaginatedQuery,
} from './catalogue/ProductsList';
export { SIMILAR_PRODUCTS_QUERY, useSimilarProductsQuery } from './catalogue/SimilarProducts';
export {
  ALL_PAYMENT_METHODS_QUERY,
  useAllPaymentMethodsQuery,
  useAllPaymentMethodsLazyQuery,
} from './checkout/AllPaymentMethods';
export { CART_DELIVERY_TYPES_QUERY, useCartDeliveryTypesQuery } from './checkout/CartDeliveryTypes';
export {
  PICKUP_SCHEDULE_QUERY,
  usePickupScheduleQuery,
  usePickupScheduleLazyQuery,
} from './checkout/CartPickUpSchedule';
export { CREATE_CART_ORDER_MUTATION, useCreateCartOrderMutation } from './checkout/CreateCartOrder';
export {
  DELIVERY_SCHEDULE_QUERY,
  useDeliveryScheduleQuery,
  useDeliveryScheduleLazyQuery,
} from './checkout/DeliverySchedule';
export { DELIVERY_SIMULATION_QUERY, useDeliverySimulationQuery } from './checkout/DeliverySimulation';
export { REMOVE_CONSUMER_CARD_MUTATION, useRemoveConsumerCardMutation } from './checkout/RemoveConsumerCard';
export {
  SAVE_CART_DELIVERY_SCHEDULE_MUTATION,
  useSaveCartDeliveryScheduleMutation,
} from './checkout/SaveCartDeliverySchedule';
export { SAVE_CART_DELIVERY_TYPE_MUTATION, useSaveCartDeliveryTypeMutation } from './checkout/SaveCartDeliveryType';
export {
  SAVE_CART_OFFLINE_PAYMENT_METHOD_MUTATION,
  useSaveCartOfflinePaymentMethodMutation,
} from './checkout/SaveCartOfflinePaymentMethod';
export {
  SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION,
  useSaveCartOnlinePaymentMethodMutation,
} from './checkout/SaveCartOnlinePaymentMethod';
export {
  SAVE_CART_PICKUP_SCHEDULE_MUTATION,
  useSaveCartPickupScheduleMutation,
} from './checkout/SaveCartPickUpSchedule';
export { SAVE_CART_REGION_MUTATION, useSaveCartRegionMutation } from './checkout/SaveCartRegion';
export { SAVE_CART_REMARKS_MUTATION, useSaveCartRemarksMutation } from './checkout/SaveCartRemarks';
export { VALIDATE_CARD_MUTATION, useValidateCardMutation } from './checkout/ValidateCard';
export { GET_MENU_BUTTONS_QUERY, useAppMenuButtonsQuery, useAppMenuButtonsLazyQuery } from './company/AppMenuButtons';
export { APP_TERMS_QUERY, useAppTermsQuery, useAppTermsLazyQuery } from './company/AppTerms';
export { CHECK_UPDATE_QUERY, useCheckUpdateQuery } from './company/CheckUpdate';
export { COMPANY_QUERY, useCompanyQuery, useCompanyLazyQuery } from './company/Company';
export {
  COMPANY_CONTACTS_QUERY,
  useCompanyContactsQuery,
  useCompanyContactsLazyQuery,
} from './company/CompanyContacts';
export { CONFIGURATION_QUERY, useConfigurationQuery } from './company/Configuration';
export { FETCH_CUSTOM_URL_MUTATION, useFetchCustomUrlMutation } from './company/FetchCustomUrl';
export {
  FETCH_CUSTOM_URL_WITH_COOKIES_MUTATION,
  useFetchCustomUrlWithCookiesMutation,
} from './company/FetchCustomUrlWithCookies';
export { RETAILER_FLAGS_QUERY, useRetailerFlagsQuery } from './company/RetailerFlags';
export { SEND_EMAIL_TO_COMPANY_MUTATION, useSendEmailMutation } from './company/SendEmailToTheCompany';
export { SOCIAL_MEDIA_QUERY, useSocialMediaQuery } from './company/SocialMedia';
export { TUTORIAL_QUERY, useTutorialQuery } from './company/Tutorial';
export { ADD_USER_PUSH_TOKEN_MUTATION, useAddUserPushTokenMutation } from './consumer/AddUserPushToken';
export { CHANGE_PASSWORD_MUTATION, useChangePasswordMutation } from './consumer/ChangePassword';
export {
  CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY,
  useCheckConsumerHasLoginAndPasswordQuery,
  useCheckConsumerHasLoginAndPasswordLazyQuery,
} from './consumer/CheckConsumerHasLoginAndPassword';
export {
  CONFIRM_PASSWORD_RECOVER_MUTATION,
  useConfirmPasswordRecoverMutation,
} from './consumer/ConfirmPasswordRecover';
export {
  CONFIRM_SMS_PASSWORD_RECOVER_MUTATION,
  useConfirmSmsPasswordRecoverMutation,
} from './consumer/ConfirmSmsPasswordRecover';
export {
  CREATE_CONSUMER_DELETE_REQUEST_MUTATION,
  useCreateConsumerDeleteRequestMutation,
} from './consumer/CreateConsumerDeleteRequest';
export { CREATE_USER_MUTATION, useCreateUserMutation } from './consumer/CreateUser';
export { LOGIN_MUTATION, useLoginMutation } from './consumer/Login';
export { LOGIN_WITH_GOOGLE_MUTATION, useLoginWithGoogleMutation } from './consumer/LoginWithGoogle';
export { LOGOUT_MUTATION, useLogoutMutation } from './consumer/Logout';
export { LOYALTY_CARD_QUERY, useLoyaltyCardQuery, useLoyaltyCardLazyQuery } from './consumer/LoyaltyCard';
export { ME_QUERY, useMeQuery, useMeLazyQuery, writeMeCache } from './consumer/Me';
export {
  PASSWORD_RECOVERY_CHANNELS_QUERY,
  usePasswordRecoveryChannelsQuery,
  usePasswordRecoveryChannelsLazyQuery,
} from './consumer/PasswordRecoveryChannels';
export { REFRESH_ACCESS_TOKEN_MUTATION, useRefreshAccessTokenMutation } from './consumer/RefreshAccessToken';
export {
  REQUEST_EMAIL_PASSWORD_RECOVER_MUTATION,
  useRequestEmailPasswordRecoverMutation,
} from './consumer/RequestEmailPasswordRecover';
export {
  REQUEST_SMS_PASSWORD_RECOVER_MUTATION,
  useRequestSmsPasswordRecoverMutation,
} from './consumer/RequestSmsPasswordRecover';
export {
  RESEND_SIGN_UP_CONFIRMATION_APP_MUTATION,
  useResendSignUpConfirmationAppMutation,
} from './consumer/ResendSignUpConfirmationApp';
export { UPDATE_CONSUMER_MUTATION, useUpdateConsumerMutation } from './consumer/UpdateConsumer';
export {
  VALIDATE_PASSWORD_RECOVER_TOKEN_MUTATION,
  useValidatePasswordRecoverTokenMutation,
} from './consumer/ValidatePasswordRecoverToken';
export {
  VALIDATE_SMS_PASSWORD_RECOVER_MUTATION,
  useValidateSmsPasswordRecoverMutation,
} from './consumer/ValidateSmsPasswordRecover';
export {
  ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION,
  useAddItemToClubShoppingListsMutation,
} from './lists/AddItemToClubShoppingLists';
export { CLUB_SHOPPING_LIST_QUERY, useClubShoppingListQuery } from './lists/ClubShoppingList';
export { CLUB_SHOPPING_LISTS_QUERY, useClubShoppingListsQuery } from './lists/ClubShoppingLists';
export { CREATE_CLUB_SHOPPING_LIST_MUTATION, useCreateClubShoppingListMutation } from './lists/CreateClubShoppingList';
export { CREATE_SHOPPING_LIST_MUTATION, useCreateShoppingListMutation } from './lists/CreateShoppingList';
export { DELETE_CLUB_SHOPPING_LIST_MUTATION, useDeleteClubShoppingListMutation } from './lists/DeleteClubShoppingList';
export { DELETE_SHOPPING_LIST_MUTATION, useDeleteShoppingListMutation } from './lists/DeleteShoppingList';
export {
  DELETE_SHOPPING_LIST_ITEMS_MUTATION,
  useDeleteShoppingListItemsMutation,
} from './lists/DeleteShoppingListItems';
export { SHOPPING_LIST_DETAILS_QUERY, useShoppingListDetailsQuery } from './lists/ShoppingListDetails';
export { SHOPPING_LISTS_QUERY, useShoppingListsQuery } from './lists/ShoppingLists';
export {
  SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION,
  useSyncItemToShoppingListsMutation,
} from './lists/SyncItemToShoppingLists';
export {
  UPDATE_CLUB_SHOPPING_LIST_MUTATION,
  useUpdateClubShoppingListItemsMutation,
  useUpdateClubShoppingListMutation,
} from './lists/UpdateClubShoppingList';
export { UPDATE_SHOPPING_LIST_MUTATION, useUpdateShoppingListMutation } from './lists/UpdateShoppingList';
export {
  UPDATE_SHOPPING_LIST_ITEMS_MUTATION,
  useUpdateShoppingListItemsMutation,
} from './lists/UpdateShoppingListItems';
export {
  MARK_ALL_PUSH_MESSAGES_AS_READ_MUTATION,
  useMarkAllPushMessagesAsReadMutation,
} from './messages/MarkAllPushMessagesAsRead';
export { PUSH_MESSAGES_QUERY, usePushMessagesQuery, usePushMessagesLazyQuery } from './messages/PushMessages';
export { ACTIVATE_SALE_MUTATION, useActivateSaleMutation } from './offers/ActivateSale';
export { APP_HIGHLIGHTED_OFFER_QUERY, useAppHighlightedOfferQuery } from './offers/AppHighlightedOffer';
export { APP_SALE_DETAILS_QUERY, useAppSaleDetailsQuery } from './offers/AppSaleDetails';
export { APP_SALE_FRAGMENT } from './offers/AppSaleFragment';
export {
  APP_SALES_QUERY,
  useAppSalesQuery,
  usePaginatedSalesQuery,
  useCursorPaginatedSalesQuery,
} from './offers/AppSales';
export { APP_SALES_HOME_QUERY, useAppSalesHomeQuery } from './offers/AppSalesHome';
export { CLUB_BANNERS_QUERY, useClubBannersQuery } from './offers/ClubBanners';
export { CURRENT_FLYER_QUERY, useCurrentFlyerQuery } from './offers/CurrentFlyer';
export { FLYER_FRAGMENT } from './offers/FlyerFragment';
export { GET_DEPARTMENTS_QUERY, useGetDepartmentsQuery } from './offers/GetDepartments';
export { HIGHLIGHT_FRAGMENT } from './offers/HighlightFragment';
export { OFFER_SCHEDULE_BANNER_QUERY, useOfferScheduleBannerQuery } from './offers/OfferScheduleBanner';
export { UPDATE_FAVORITE_STATUS_MUTATION, useUpdateFavoriteStatusMutation } from './offers/UpdateFavoriteStatus';
export { CANCEL_ORDER_MUTATION, useCancelOrderMutation } from './orders/CancelOrder';
export { ORDER_DETAILS_QUERY, useOrderDetailsQuery, useOrderDetailsLazyQuery } from './orders/OrderDetails';
export { ORDERS_QUERY, useOrdersQuery, useOrdersPaginatedQuery, useOrdersLazyQuery } from './orders/Orders';
export { PENDING_ORDER_REVIEW_QUERY, usePendingOrderReviewQuery } from './orders/PendingOrderReview';
export { REVIEW_ORDER_MUTATION, useReviewOrderMutation } from './orders/ReviewOrder';
export { ACCEPT_RAFFLE_OPTIN_MUTATION, useAcceptRaffleOptinMutation } from './raffles/AcceptRaffleOptin';
export { GET_RAFFLE_BY_ID_QUERY, useGetRaffleByIdQuery } from './raffles/GetRaffleById';
export {
  GET_RECENT_AND_ONGOING_RAFFLES_QUERY,
  useGetRecentAndOngoingRafflesQuery,
} from './raffles/GetRecentAndOngoingRaffles';
export { GET_USER_LUCKY_NUMBER_QUERY, useGetUserLuckyNumberQuery } from './raffles/GetUserLuckyNumber';
export { RAFFLE_FRAGMENT } from './raffles/RaffleFragment';
export { RAFFLE_PRODUCTS_GROUP_FRAGMENT } from './raffles/RaffleProductGroupFragment';
export {
  RAFFLE_PRODUCT_GROUP_PRODUCTS_QUERY,
  useRaffleProductGroupProductsPaginatedQuery,
} from './raffles/RaffleProductGroupProducts';
export { RAFFLE_PRODUCTS_QUERY, useRaffleProductsPaginatedQuery } from './raffles/RaffleProducts';
export { RAFFLE_PRODUCTS_GROUPS_QUERY, useRaffleProductsGroupsPaginatedQuery } from './raffles/RaffleProductsGroups';
export { ACTIVATE_BENEFIT_MUTATION, useActivateBenefitMutation } from './rewards/ActivateBenefit';
export { ACTIVATE_VOUCHER_MUTATION, useActivateVoucherMutation } from './rewards/ActivateVoucher';
export { ACTIVE_VOUCHER_QUERY, useActiveVoucherQuery } from './rewards/ActiveVoucher';
export { ADD_BENEFIT_TO_WALLET_MUTATION, useAddBenefitToWalletMutation } from './rewards/AddBenefitToWallet';
export { BENEFIT_IN_WALLET_QUERY, useBenefitInWalletQuery } from './rewards/BenefitInWallet';
export { CANCEL_ACTIVE_VOUCHER_MUTATION, useCancelActiveVoucherMutation } from './rewards/CancelActiveVoucher';
export { COUPON_FRAGMENT } from './rewards/CouponFragment';
export { COUPON_STATUS_QUERY, useCouponStatusQuery } from './rewards/CouponStatus';
export { ECONOMIZOMETER_QUERY, useEconomizometerQuery } from './rewards/Economizometer';
export {
  ECONOMIZOMETER_ITEMS_QUERY,
  useEconomizometerItemsQuery,
  useEconomizometerItemsPaginatedQuery,
} from './rewards/EconomizometerItems';
export {
  ECONOMIZOMETER_PURCHASES_QUERY,
  useEconomizometerPurchasesPaginatedQuery,
} from './rewards/EconomizometerPurchases';
export { FIRST_WALLET_BENEFIT_QUERY, useFirstWalletBenefitQuery } from './rewards/FirstWalletBenefit';
export { HOME_ECONOMIZOMETER_QUERY, useHomeEconomizometerQuery } from './rewards/HomeEconomizometer';
export { POINTS_QUERY, usePointsQuery } from './rewards/Points';
export { POINTS_HISTORY_QUERY, usePointsHistoryQuery, usePointsHistoryPaginatedQuery } from './rewards/PointsHistory';
export { PURCHASE_FRAGMENT } from './rewards/PurchaseFragment';
export { VOUCHER_QUERY, useVouchersQuery } from './rewards/Vouchers';
export {
  WALLET_BENEFITS_QUERY,
  useWalletBenefitsQuery,
  useWalletBenefitsPaginatedQuery,
} from './rewards/WalletBenefits';
export { APP_GEO_CODE_MUTATION, useGeoCodeMutation } from './stores/AppGeocode';
export { APP_STORE_FRAGMENT } from './stores/AppStoreFragment';
export { GET_ALL_STORES_QUERY, useGetAllStoresQuery, useGetAllStoresLazyQuery } from './stores/GetAllStores';
export { GET_UNITS_QUERY, useGetUnitsQuery, useGetUnitsLazyQuery } from './stores/GetUnits';
export { LAST_PURCHASED_STORE_QUERY, useLastPurchasedStoreQuery } from './stores/LastPurchasedStore';
export { STORE_QUERY, useStoreQuery, useStoreLazyQuery } from './stores/Store';
export { STORE_FRAGMENT } from './stores/StoreFragment';
export { STORES_LIST_QUERY, useStoresListQuery } from './stores/StoresList';
export { UNIT_FRAGMENT } from './stores/UnitFragment';
export { TRACK_USER_MUTATION, useTrackUserMutation } from './tracking/TrackUser';
export { TRACK_USER_CLICK_MUTATION, useTrackUserClickMutation } from './tracking/TrackUserClick';
