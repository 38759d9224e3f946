import type { DocumentNode } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { cache, cacheAccess } from './cache';
import { ADDRESS_QUERY, CART_SUMMARY_REMARK_QUERY, GET_CARD_QUERY, GET_TOKENIZED_CARD } from './local/documents';
import { lastPendingOrderReviewDismissReactiveVar, temporaryAddressDataReactiveVar } from './local/persistedVariables';
import { sessionEvents } from './session';

/** Every root field with data of the logged-in shopper. */
const personalFields = [
  'me',
  'lastPurchasedStore',
  'cart',
  'cartDeliveryTypes',
  'deliverySimulation',
  'cartDeliverySchedule',
  'cartPickUpSchedule',
  'cartOnlinePaymentMethods',
  'cartOfflinePaymentMethods',
  'order',
  'orders',
  'lastOrderWithoutReview',
  'shoppingLists',
  'shoppingListItems',
  'clubShoppingList',
  'clubShoppingLists',
  'pushMessages',
  'points',
  'getPointsHistory',
  'vouchers',
  'activeVoucher',
  'getUserCashback',
  'cashbackHistory',
  'cashbackExpirations',
  'getRecentAndOngoingRaffles',
  'getRaffleById',
  'getUserLuckyNumbers',
  'economizometer',
  'economizometerPurchases',
  'economizometerItems',
  'walletBenefits',
  'benefitInWallet',
  'loyaltyCard',
  // Offers include the shopper's favourites and activations, and some are made for one shopper.
  'appSales',
  'appSale',
];

export const isPersonal = (query: DocumentNode) =>
  getMainDefinition(query).selectionSet.selections.some(
    (field) => field.kind === 'Field' && personalFields.includes(field.name.value),
  );

/**
 * For the end of a session: removes the shopper's records from the cache, and so from the saved copy. Stores and
 * settings stay. Returns whether there was anything to remove.
 */
export const clearPersonalData = () =>
  cache.batch({
    update() {
      const found = personalFields.filter((fieldName) => cache.evict({ id: 'ROOT_QUERY', fieldName }));
      cache.gc();
      return found.length > 0;
    },
  });

/** For the end of a session: clears what the shopper typed or chose. Store, unit, delivery type and searches stay. */
export function clearPersonalChoices() {
  cacheAccess.writeQuery(ADDRESS_QUERY, { address: null });
  cacheAccess.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: null });
  cacheAccess.writeQuery(GET_CARD_QUERY, { cardResponse: null });
  cacheAccess.writeQuery(GET_TOKENIZED_CARD, { tokenizedCard: null });
  temporaryAddressDataReactiveVar(null);
  lastPendingOrderReviewDismissReactiveVar(null);
}

/** Clears everything personal whenever a session ends, by logout or expiry, even before anything has rendered. */
export function clearOnSessionEnd() {
  const subscription = sessionEvents.subscribe((event) => {
    if (event === 'login') return;
    clearPersonalData();
    clearPersonalChoices();
  });
  return () => subscription.unsubscribe();
}
