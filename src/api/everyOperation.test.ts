/*
 * Sends the GraphQL operations exported by the API index to a sandbox, one after another, and
 * checks each response against a table of expected values. Two tables hold the calls: `guest` runs
 * before a login is stored, `shopper` after it. The first field of each response goes into the
 * shared `results`, and later entries build their variables from it, so the order of entries in a
 * table is part of the test. Along the way, paged queries are tried against the cache, and queries
 * not counted as personal are set aside. Those are finally sent again with and without a token to
 * compare the answers.
 */
import type { OperationVariables } from '@apollo/client';
import { equal } from '@wry/equality';
import { getOperationAST, type DocumentNode } from 'graphql';
import * as api from '@/api';
import { cache } from '@/client/cache';
import { isPersonal } from '@/client/personalData';
import { readTokens, writeTokens } from '@/client/tokens';
import { sandbox, startApp, withSandbox } from '@/testing/sandbox';
import { sandboxClient } from '../../sandbox/client';

// Called at module level, so it has run before the test body starts the app or reads from
// `sandbox`.
withSandbox();

/** For each operation, in sending order: its variables, and what the first field of its response must contain. */
type Calls = Record<string, [variables: OperationVariables | (() => OperationVariables), expected: unknown]>;

/** The first field of each response so far. */
let results: Record<string, any>;

/**
 * Accepts an empty string too, but not null or undefined. It stands where a value is generated,
 * such as a token or a link, and only its presence matters.
 */
const text = expect.any(String);
const success = { message: 'success' };
/**
 * Passes when at least one entry, at any position, has the given properties; other entries and
 * extra properties are ignored. An empty list or null fails. The values in `record` may be
 * matchers themselves, so calls can nest, as for a department with a certain child.
 */
const listWith = (record: object) => expect.arrayContaining([expect.objectContaining(record)]);

/**
 * These ids have to exist in the sandbox's data. The cart and checkout entries share `storeId`, so
 * that each step builds on what the previous one left for that store.
 */
const [storeId, unit, addressId] = ['9102', '0041', '1001-home'];
const firstPage = { page: 1, pageSize: 5 };
const tracked = { generalTrackingInfo: { timestamp: '0', unitId: '' }, userTrackingInfo: { activity: 'ACTIVE' } };

/**
 * Matches the recipient exactly and returns undefined if nothing was sent to it, so call it only
 * after the operation that requests the code. Of several codes for one contact, the first in the
 * sandbox's list is taken.
 */
const codeFor = (contact: string) =>
  (sandbox.do({ action: 'readCodes' }) as { to: string; code: string }[]).find(({ to }) => to === contact)?.code;
/**
 * A function, because `results` is still unassigned while the tables are being built. It is
 * evaluated when its entry is sent, by which time RequestEmailPasswordRecover has been answered.
 * The address must equal the one in that entry.
 */
const byEmail = () => ({
  consumerId: results.RequestEmailPasswordRecover.consumerId,
  token: codeFor('elisa@example.com'),
});
/**
 * The phone number must equal the one sent in RequestSmsPasswordRecover, or no code is found.
 */
const bySms = () => ({ requestId: results.RequestSmsPasswordRecover.requestId, code: codeFor('19955501007') });
/**
 * Depends on the ProductsList entry, which searches for "banana" at the same store; its first hit
 * is the product that ProductDetails expects by name and price.
 */
const banana = () => ({ ecommerceProductId: results.ProductsList.products[0].id, storeId, records: 4 });

/**
 * Entries that feed others come first: ProductsList before the product queries, each recovery
 * request before its validation and confirmation, CreateUser before the confirmation is resent.
 * The tokens form a chain as well: LoginWithGoogle supplies the refresh token for
 * RefreshAccessToken, whose new one is then used up by Logout. Login comes after that with a
 * different account, and its tokens are the ones the shopper calls run on. The recoveries also use
 * other accounts, so the password given to Login still holds.
 */
const guest: Calls = {
  Configuration: [{ retailerFlagId: null }, { accountId: 'demo', club_active: true, ecommerce_active: true }],
  CheckUpdate: [{ os: 'android', os_version: '14', app_version: '' }, { status: 'ok' }],
  RetailerFlags: [{}, listWith({ name: 'Mercado Vila', default: true })],
  Tutorial: [{}, listWith({ title: 'Economia de verdade' })],
  Company: [{}, { hasStoresWithPickUp: true, numberOfActiveStores: 8 }],
  CompanyContacts: [{}, { phone: '1935550100', whatsapp: text, contactEmail: text }],
  SocialMedia: [{ unit }, { instagram: text, twitter: '' }],
  AppMenuButtons: [{ club: true, buttonType: 'TRIGGER' }, listWith({ title: 'Cashback', link: 'cashback' })],
  AppTerms: [{}, listWith({ type: 'LOYALTY', version: '2.1' })],
  FetchCustomUrl: [{ integrationType: 'ADEKZ' }, expect.stringMatching(/^http/)],
  FetchCustomUrlWithCookies: [{ integration_type: 'VIP_COMMERCE' }, { url: text, cookies: null }],
  TrackUser: [{ ...tracked, screen: 'Home' }, true],
  TrackUserClick: [{ ...tracked, userClickInfo: { click_target_id: 'a', click_target_type: 'INTERNAL_BANNER' } }, true],
  SendEmailToTheCompany: [
    { name: 'Ana', email: 'ana@example.com', subject: 'Horário', message: 'Abre no feriado?', storeId: '' },
    success,
  ],

  GetAllStores: [{ postalCode: '13574-300' }, listWith({ name: 'Vila Express Bosque' })],
  Store: [{ storeId: '101' }, { name: 'Mercado Vila Centro', coordinates: { lat: -22.3102 } }],
  StoresList: [{}, listWith({ name: 'Empório da Vila Boulevard', storeType: 'CLUB' })],
  GetUnits: [{ retailerFlagId: 'flag-emporio' }, listWith({ id_erp: '0071' })],
  AppGeocode: [
    { appGeocodeInput: { address: { street: 'Rua A', number: '10', postalCode: '13570-120' } } },
    { address: { lat: expect.stringMatching(/^-22\.3/), lng: expect.stringMatching(/^-47\.6/) } },
  ],

  DepartmentsCarousel: [{ storeId: '101' }, { departments: listWith({ name: 'Hortifrúti' }) }],
  DepartmentsWithSubdepartments: [
    { storeId: '101' },
    { departments: listWith({ name: 'Padaria', children: listWith({ name: 'Pães' }) }) },
  ],
  EcommerceBanners: [{ storeId: '101' }, { banners: listWith({ type: 'HOME_HEADER' }) }],
  EcommerceProductCarousels: [{ storeId: '101' }, { carousels: listWith({ name: 'Ofertas da semana' }) }],
  NotesFooter: [{ storeId: '101' }, { notesFooter: text }],
  HomeNotifications: [{ type: 'POPUP', storeId: '9101' }, listWith({ active: true })],
  ProductsList: [{ ...firstPage, storeId, search: 'banana' }, { products: listWith({ name: 'Banana-prata' }) }],
  ProductDetails: [banana, { name: 'Banana-prata', price: 6.99, initialWeight: 0.3 }],
  SimilarProducts: [banana, { similarProducts: listWith({ name: 'Maçã vermelha' }) }],
  Combo: [
    { comboId: 'combo-1', storeId },
    { name: 'Kit churrasco', aggregatePrice: 106.72 },
  ],

  CheckConsumerHasLoginAndPassword: [{ username: '55566677720' }, { consumerExists: true, consumerHasPassword: false }],
  PasswordRecoveryChannels: [{}, { sms: true, email: true }],
  RequestEmailPasswordRecover: [{ consumerIdentifier: 'elisa@example.com' }, { email: 'elisa@example.com' }],
  ValidatePasswordRecoverToken: [byEmail, { consumerId: text }],
  ConfirmPasswordRecover: [() => ({ ...byEmail(), password: 'nova-senha' }), success],
  RequestSmsPasswordRecover: [{ consumerIdentifier: '66677788830', phone: '19955501007' }, { messageSent: true }],
  ValidateSmsPasswordRecover: [bySms, success],
  ConfirmSmsPasswordRecover: [() => ({ ...bySms(), password: 'nova-senha' }), success],
  CreateUser: [
    {
      data: {
        name: 'Lia Prado',
        email: 'lia@example.com',
        documentNo: '52998224725',
        password: 'nova-senha',
        personType: 'NATURAL',
        addresses: [{ postalCode: '13570120', street: 'Rua A', number: '1', cityId: '3501', main: true }],
      },
    },
    { accessToken: text, consumer: { name: 'Lia Prado', addresses: [{ city: { name: 'Santa Aurora' } }] } },
  ],
  ResendSignUpConfirmationApp: [
    () => ({ input: { type: 'EMAIL', userId: results.CreateUser.consumer.id } }),
    { sent: true, errorMessage: null },
  ],
  LoginWithGoogle: [{ token: 'bruno@example.com' }, { consumer: { name: 'Bruno Teixeira' } }],
  RefreshAccessToken: [() => ({ refreshToken: results.LoginWithGoogle.refreshToken.token }), { accessToken: text }],
  Logout: [() => ({ refreshToken: results.RefreshAccessToken.refreshToken.token }), success],
  Login: [{ username: 'ana@example.com', password: 'sandbox123' }, { consumer: { name: 'Ana Beatriz Moura' } }],
};

/**
 * Relies on the new address being last in the CreateAddress response. Updating and deleting that
 * one leaves `addressId` intact for the delivery steps further down.
 */
const newAddressId = () => results.CreateAddress.addresses.at(-1).id;
/**
 * The id comes from the response to AddOrUpdateCartItem, so it is valid until RemoveCartItem.
 * SetCartItemRemarks spreads the inner `data` to add its text, while the other two entries pass
 * the whole result.
 */
const item = () => ({ data: { storeId, itemId: results.AddOrUpdateCartItem.cartItem.id } });
/**
 * OrderDetails has to use this before CancelOrder does, since it expects the order to be awaiting
 * payment still.
 */
const order = () => ({ orderId: results.CreateCartOrder.orderId });
/**
 * The first sale of a query restricted to activatable ones. AppSaleDetails expects it not to be
 * activated, so that entry must stay ahead of ActivateSale.
 */
const offer = () => results.AppSales.appSales[0];
/**
 * The `benefitId` returned on adding the coupon is what the wallet queries take as
 * `benefitInWalletId`; ActivateBenefit passes the same value under its first name again.
 */
const coupon = () => ({ benefitInWalletId: results.AddBenefitToWallet.benefitId });
/**
 * Read from the creation response, so it keeps pointing at the same list after UpdateShoppingList
 * has renamed it.
 */
const listId = () => results.CreateShoppingList.id;
const clubListId = () => results.CreateClubShoppingList.id;
/**
 * The expiry year is far ahead, so that the card does not lapse as the real date moves on.
 */
const card = {
  cardNumber: '5555 4444 3333 1111',
  holderName: 'ANA B MOURA',
  holderBirthDate: '1988-04-17',
  holderDocument: '111.222.333-96',
  securityCode: '737',
  expiryMonth: 3,
  expiryYear: 2099,
};

/**
 * Many expected values are the effect of earlier entries. Cart expects 3.15 because 0.45 of a
 * product at 6.99 makes 3.1455, rounded to cents, and its remark comes from SetCartItemRemarks.
 * LoyaltyCard looks for the name set by UpdateConsumer, and the cashback goes from 0 to 5 and back
 * to 0 around its activation. Entries that remove something follow those that need it: the saved
 * card is listed before it is deleted, and the request to delete the account closes the table.
 */
const shopper: Calls = {
  Me: [{}, { email: 'ana@example.com', addresses: listWith({ id: addressId, main: true }) }],
  UpdateConsumer: [{ data: { name: 'Ana Moura' } }, { name: 'Ana Moura', documentNo: '11122233396' }],
  ChangePassword: [{ oldPassword: 'sandbox123', newPassword: 'nova-senha' }, success],
  LoyaltyCard: [{ deviceOsType: 'ANDROID' }, { url: expect.stringContaining('Ana+Moura') }],
  AddUserPushToken: [{ pushToken: 'push' }, success],
  PushMessages: [
    { initialDate: '2999-12-31', finalDate: '2000-01-01' },
    { pushMessages: listWith({ title: 'Feira fresca hoje', read: false }) },
  ],
  MarkAllPushMessagesAsRead: [{}, { message: 'marked' }],
  CreateAddress: [{ data: { street: 'Rua A', number: '1', cityId: '3501' } }, { addresses: listWith({ number: '1' }) }],
  UpdateConsumerAddress: [() => ({ data: { id: newAddressId(), number: '2' } }), { message: 'updated' }],
  Addresses: [{}, { addresses: listWith({ street: 'Rua A', number: '2' }) }],
  DeleteConsumerAddress: [() => ({ addressId: newAddressId() }), { message: 'deleted' }],

  AddOrUpdateCartItem: [
    () => ({ data: { storeId, productId: results.ProductsList.products[0].id, quantity: 0.45 } }),
    { cartItem: { quantity: 0.45, price: 6.99 } },
  ],
  SetCartItemRemarks: [() => ({ data: { ...item().data, remarks: 'Verdes' } }), success],
  ToggleAcceptSimilarProduct: [item, success],
  Cart: [{ storeId }, { cartItems: [{ remarks: 'Verdes', acceptSimilar: true }], cartTotalValue: 3.15 }],
  RemoveCartItem: [item, success],
  AddOrderItemsToCart: [{ id: '5824' }, { changedReBuyItems: [] }],
  EmptyCart: [{ storeId }, success],
  AddShoppingListToCart: [{ shoppingListId: 'list-1001-1', storeId }, { success: 'success' }],
  AddComboToCart: [{ addComboToCartId: 'combo-1', storeId }, success],
  ChangeCartStore: [{ storeId }, success],
  ApplyCartCoupon: [{ storeId, coupon: 'FRETEGRATIS' }, { freeShipping: true }],
  RemoveCartCoupon: [{ storeId }, success],
  CartDeliveryTypes: [{ storeId, addressId }, { deliveryTypes: listWith({ deliveryType: 'PICK_UP' }) }],
  CartPickUpSchedule: [{ storeId }, { scheduleDates: listWith({ date: text }) }],
  SaveCartPickUpSchedule: [
    () => ({ storeId, timeRangeId: results.CartPickUpSchedule.scheduleDates[1].scheduleTimeRanges[0].id }),
    success,
  ],
  SaveCartDeliveryType: [{ storeId, addressId, deliveryType: 'DELIVERY' }, success],
  SaveCartRegion: [
    () => ({ storeId, addressId, regionId: results.SaveCartDeliveryType.availableRegions[0].id }),
    success,
  ],
  DeliverySimulation: [{ storeId, addressId }, { deliveries: listWith({ minOrderPrice: 50 }) }],
  RemoveCartInvalidItems: [{ storeId }, success],
  DeliverySchedule: [{ storeId, addressId }, { deliveries: listWith({ id: 'standard', deliveryPrice: 0 }) }],
  SaveCartDeliverySchedule: [
    () => {
      const timeRangeId = results.DeliverySchedule.deliveries[0].scheduleDates[1].scheduleTimeRanges[1].id;
      return { storeId, addressId, deliveryScheduleItemId: 'standard', timeRangeId };
    },
    success,
  ],
  AllPaymentMethods: [{ storeId }, { savedCards: listWith({ id: 'card-1', cardNumber: '**** **** **** 4321' }) }],
  ValidateCard: [{ storeId, card }, { code: 'VALID' }],
  RemoveConsumerCard: [{ storeId, tokenCreditCardId: 'card-1' }, { message: 'deleted' }],
  SaveCartOfflinePaymentMethod: [{ storeId, paymentMethodId: 'offline-2', changeFor: 0 }, success],
  SaveCartOnlinePaymentMethod: [{ storeId, paymentMethodId: 'online-3' }, success],
  SaveCartRemarks: [{ storeId, remarks: 'Sem sacolas' }, success],
  CreateCartOrder: [
    { storeId, sessionId: '' },
    { message: 'success', copyAndPasteLink: text },
  ],
  OrderDetails: [order, { orderStatus: 'AWAITING_PAYMENT', address: expect.stringContaining('Jequitibás') }],
  CancelOrder: [order, success],
  Orders: [firstPage, { page: 1, pages: 6 }],
  LastPurchasedStore: [{}, { id: '102' }],
  PendingOrderReview: [{ storeId }, { order: { id: text } }],
  ReviewOrder: [() => ({ orderId: results.PendingOrderReview.order.id, grade: 5 }), success],

  CreateShoppingList: [{ name: 'Feira' }, { name: 'Feira' }],
  SyncItemToShoppingLists: [() => ({ modelId: 'm5001', shoppingListIds: [listId()] }), { success: 'success' }],
  UpdateShoppingListItems: [
    () => ({ shoppingListId: listId(), items: [{ modelId: 'm5003', checked: true }] }),
    { items: [{ modelId: 'm5003', checked: true }] },
  ],
  UpdateShoppingList: [() => ({ updateShoppingListId: listId(), name: 'Frutas' }), { message: 'updated' }],
  ShoppingLists: [{}, listWith({ name: 'Frutas' })],
  ShoppingListDetails: [
    () => ({ ...firstPage, shoppingListItemsId: listId(), storeId }),
    { items: [{ product: { name: 'Banana-prata' } }] },
  ],
  DeleteShoppingListItems: [() => ({ shoppingListId: listId(), modelIds: ['m5003'] }), { success: 'deleted' }],
  DeleteShoppingList: [() => ({ deleteShoppingListId: listId() }), { success: 'deleted' }],
  CreateClubShoppingList: [
    { name: 'Festa', items: [] },
    { name: 'Festa', items: [] },
  ],
  AddItemToClubShoppingLists: [() => ({ clubShoppingListIds: [clubListId()], name: 'BOLO' }), { success: 'added' }],
  UpdateClubShoppingList: [() => ({ updateClubShoppingListId: clubListId(), name: 'Bodas' }), { name: 'Bodas' }],
  ClubShoppingList: [() => ({ clubShoppingListId: clubListId() }), { name: 'Bodas', items: [{ name: 'BOLO' }] }],
  ClubShoppingLists: [{}, listWith({ name: 'Bodas' })],
  DeleteClubShoppingList: [() => ({ deleteClubShoppingListId: clubListId() }), { success: 'deleted' }],

  AppSales: [{ ...firstPage, unit, activatable: true }, { appSales: listWith({ activatable: true }) }],
  AppSalesHome: [{ ...firstPage, unit, isFlash: true }, { appSales: listWith({ flash: true }) }],
  AppSaleDetails: [() => ({ appSaleId: offer().id }), { name: text, activated: false }],
  ActivateSale: [() => ({ id: offer().id }), true],
  UpdateFavoriteStatus: [() => ({ favorite: true, sku: offer().sku }), { favorited: true, success: true }],
  GetDepartments: [{ unit }, listWith({ name: 'Padaria', categories: listWith({ name: 'Pães' }) })],
  ClubBanners: [{ unit }, listWith({ _id: 'banner-barbecue' })],
  OfferScheduleBanner: [{ unit, offersScheduleId: 'schedule-7' }, [{ image_url: text }]],
  AppHighlightedOffer: [{ type: 'EXPANDED', unitErpId: unit }, { displayTitle: 'Churrasco completo' }],
  CurrentFlyer: [{ unit }, listWith({ description: 'Ofertas da semana' })],

  Points: [{}, { total: expect.any(Number) }],
  Vouchers: [{}, listWith({ points: 500, money: 5 })],
  ActivateVoucher: [() => ({ id: results.Vouchers[0]._id, unitId: unit }), { money: 5 }],
  ActiveVoucher: [{}, { money: 5, unit: { name: 'Mercado Vila Centro' } }],
  CancelActiveVoucher: [{}, { points: 500 }],
  PointsHistory: [firstPage, { items: listWith({ type: 'VOUCHER_CANCELED' }) }],
  GetUserCashback: [{}, { activated_amount: 0, is_locked: false }],
  ActivateUserCashback: [{ amount: 5 }, { activated_amount: 5 }],
  GetUserCashbackHome: [{}, { activated_amount: 5 }],
  InactivateUserCashback: [{}, { activated_amount: 0 }],
  CashbackHistory: [firstPage, { page: 1, items: listWith({ type: 'ACQUIRED' }) }],
  CashbackExpirations: [firstPage, { page: 1, items: listWith({ date: text }) }],
  AddBenefitToWallet: [{ code: 'DESCONTO20' }, { status: 'success', error: null }],
  ActivateBenefit: [() => ({ benefitId: coupon().benefitInWalletId, active: true }), { status: 'success' }],
  CouponStatus: [coupon, { consumedAt: null }],
  BenefitInWallet: [coupon, { value: 20, minimumValue: 120 }],
  WalletBenefits: [{ ...firstPage, consumed: true, expired: false }, { items: listWith({ consumedAt: text }) }],
  FirstWalletBenefit: [{}, { items: [{ active: true }] }],
  Economizometer: [{}, { num_purchases: 27 }],
  HomeEconomizometer: [{}, { total_discount: expect.any(Number) }],
  EconomizometerPurchases: [firstPage, { records: 27, purchases: listWith({ total_spend: expect.any(Number) }) }],
  EconomizometerItems: [
    () => ({ ...firstPage, purchaseId: results.EconomizometerPurchases.purchases[0].purchase_id }),
    { items: listWith({ product_name: text }) },
  ],

  GetRecentAndOngoingRaffles: [{ unit_id: unit }, listWith({ title: 'Aniversário Mercado Vila' })],
  GetRaffleById: [{ raffle_id: 'raffle-2' }, { title: 'Cozinha dos sonhos', status: 'ONGOING' }],
  AcceptRaffleOptin: [{ raffleId: 'raffle-2', imei: 'device' }, { _id: 'raffle-2' }],
  GetUserLuckyNumber: [{ raffle_id: 'raffle-1' }, listWith({ number: expect.stringMatching(/^\d+$/) })],
  RaffleProducts: [{ ...firstPage, raffleId: 'raffle-3' }, { items: listWith({ type: 'Bovinos' }) }],
  RaffleProductsGroups: [{ ...firstPage, raffleId: 'raffle-2' }, { items: listWith({ name: 'Frutas' }) }],
  RaffleProductGroupProducts: [
    () => ({ ...firstPage, raffleId: 'raffle-2', productGroupUuid: results.RaffleProductsGroups.items[0].id }),
    { items: listWith({ name: 'Maçã verde' }) },
  ],

  CreateConsumerDeleteRequest: [{}, success],
};

/**
 * Looks up each operation by the name inside its document, which is what the tables use, rather
 * than by the exported constant. As it is built from the exports, a newly exported operation turns
 * up here by itself and the key comparison at the end fails until a table has an entry for it. If
 * two documents had the same operation name, the later one would replace the earlier.
 */
const operations = Object.fromEntries(
  Object.values<unknown>(api).flatMap((each) => {
    // The cast only satisfies the compiler: the exports also include hooks and enums, which the
    // `kind` check below sorts out.
    const document = each as DocumentNode;
    // Called without a name, getOperationAST returns null unless the document holds exactly one
    // operation, so documents with just a fragment drop out here.
    const operation = document.kind === 'Document' && getOperationAST(document);
    // flatMap removes one level of nesting: the double brackets leave a single name and value
    // pair, and the empty array leaves nothing. An operation without a name would throw here.
    return operation ? [[operation.name!.value, { document, isQuery: operation.operation === 'query' }]] : [];
  }),
);

/**
 * Goes by the variables the query declares, not by those sent, so a query that declares `page` is
 * checked even if its entry leaves it out.
 */
const isPaged = (document: DocumentNode) =>
  Boolean(getOperationAST(document)?.variableDefinitions?.some(({ variable }) => variable.name.value === 'page'));

/** Whether the cache appends a second page to a list. The first page, written once more, serves as the second. */
function appendsSecondPage(
  query: DocumentNode,
  variables: OperationVariables,
  [field, first]: [string, Record<string, any>],
) {
  // Takes the first array in the response field as the paged list, for example `appSales` in
  // AppSales. A paged response without an array throws here.
  const [list, entries] = Object.entries(first).find(([, value]) => Array.isArray(value))!;
  // Asks for page 1 on purpose. If the cache keeps pages apart, this finds only the first; if it
  // merges them, it finds the joined list.
  const cachedLength = () => cache.readQuery<any>({ query, variables: { ...variables, page: 1 } })[field][list].length;
  // Page 1 has to be written before page 2, as in real scrolling. Each write sets `page` in the
  // data as well as in the variables, so the two agree. Since both pages hold the same entries, a
  // merge that dropped duplicates would count as not growing.
  for (const page of [1, 2])
    cache.writeQuery({ query, variables: { ...variables, page }, data: { [field]: { ...first, page } } });
  // Five entries must have become exactly ten, so a list that grew too far fails as well. With no
  // entries the comparison is 0 to 0 and holds under any policy, so a paged call needs variables
  // that return some.
  return cachedLength() === 2 * entries.length;
}

// One long test instead of one for each operation, because the calls share the sandbox's state and
// feed each other through `results`.
test('every operation works in the sandbox, paginated lists grow, and personal data is listed as such', async () => {
  // Installed before the app starts, so that messages from start-up count too. The spies call
  // through, and the text of a warning still reaches the output.
  const consoleSpies = [jest.spyOn(console, 'warn'), jest.spyOn(console, 'error')];
  const client = startApp();
  // Must be an object before the first call stores its response, and must start empty because its
  // keys are later taken as the list of operations sent.
  results = {};
  /** Queries whose cached responses stay for the next shopper. */
  const shared: [name: string, variables: OperationVariables][] = [];
  /** Lists that would stay at their first page: add the field in `client/policies.ts`. */
  const stuckAtFirstPage: string[] = [];

  // Awaits each call before preparing the next, as the next one may need the response or the
  // change it made. The calls cannot be run in parallel.
  const sendAll = async (calls: Calls) => {
    // Object.entries keeps the order in which names like these were written, which makes the
    // table's layout the sending order.
    for (const [name, [given, expected]] of Object.entries(calls)) {
      // A table name that matches no exported operation gives undefined, and the destructuring
      // throws.
      const { document, isQuery } = operations[name]!;
      // Functions are evaluated only now, when the responses they read are in `results`.
      const variables = typeof given === 'function' ? given() : given;
      const { data } = isQuery
        ? await client.query<any>({ query: document, variables })
        : await client.mutate<any>({ mutation: document, variables });
      // Drops the root field, so table functions can write `results.CreateCartOrder.orderId`
      // without knowing what that field is called.
      results[name] = Object.values(data)[0];
      // The wrapper puts the operation's name into a failure message and lets plain values
      // through, such as the `true` of TrackUser, as toMatchObject accepts only objects. Objects
      // may have more properties than expected, but a plain array must match in length: Cart
      // expects exactly one item.
      expect({ [name]: results[name] }).toMatchObject({ [name]: expected });
      if (!isQuery) continue;
      // The variables actually sent are kept, including those worked out by a function, so that
      // the same request can be repeated later.
      if (!isPersonal(document)) shared.push([name, variables]);
      // This check overwrites the query's cached pages, but the response is already stored in
      // `results`, so later entries are unaffected. Names are collected instead of failing at
      // once, which lets one run report them all.
      if (isPaged(document) && !appendsSecondPage(document, variables, Object.entries<any>(data)[0]!))
        stuckAtFirstPage.push(name);
    }
  };
  await sendAll(guest);
  // Has to happen between the two tables: the shopper entries, starting with Me, expect the
  // account that Login signed in.
  writeTokens({ token: results.Login.accessToken, refreshToken: results.Login.refreshToken.token });
  await sendAll(shopper);

  /** Queries that would show the next shopper the last one's response: add the field in `client/personalData.ts`. */
  const seenByNextShopper: string[] = [];
  // These two send straight to the sandbox and not through `client`, so the comparison is between
  // fresh answers and not cached ones. They differ only in the token, which is read from storage
  // in case it has been replaced since Login.
  const [sendAsGuest, sendAsShopper] = [sandboxClient(sandbox), sandboxClient(sandbox, readTokens().token!)];
  // Runs after the shopper's calls, when there is something personal to notice, such as an
  // activated sale or a favourite.
  for (const [name, variables] of shared) {
    const responseTo = (send: typeof sendAsGuest) => send(operations[name]!.document, variables);
    // A deep comparison, so separate objects with the same content are equal. Any value that
    // changes from one request to the next would also put the query on the list.
    if (!equal(await responseTo(sendAsGuest), await responseTo(sendAsShopper))) seenByNextShopper.push(name);
  }
  // Both sides are sorted because the tables follow the sending order and `operations` the order
  // of the exports. What this catches is an exported operation that has no entry in either table.
  expect(Object.keys(results).sort()).toEqual(Object.keys(operations).sort());
  // Compared as one object, so a failure shows the names from both lists together.
  expect({ seenByNextShopper, stuckAtFirstPage }).toEqual({ seenByNextShopper: [], stuckAtFirstPage: [] });
  // Comes last to cover the whole run, including the cache writes of the paging check.
  for (const spy of consoleSpies) expect(spy).not.toHaveBeenCalled();
});
