import type { DocumentNode } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities/internal';
import { cache, cacheAccess } from './cache';
import { ADDRESS_QUERY, CART_SUMMARY_REMARK_QUERY, GET_CARD_QUERY, GET_TOKENIZED_CARD } from './local/documents';
import { lastPendingOrderReviewDismissReactiveVar, temporaryAddressDataReactiveVar } from './local/persistedVariables';
import { shopperChanges } from './session';

/** Every root field that answers something about the shopper who is logged in. */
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
  // Offers tell of hearts and activations, and some are made for one shopper.
  'appSales',
  'appSale',
];

export const isPersonal = (query: DocumentNode) =>
  getMainDefinition(query).selectionSet.selections.some(
    (field) => field.kind === 'Field' && personalFields.includes(field.name.value),
  );

/**
 * For the end of a session: the shopper's records leave the cache, and so the saved copy. Stores and settings stay.
 * Tells whether there were any.
 */
export const clearPersonalData = () =>
  cache.batch({
    update() {
      const found = personalFields.filter((fieldName) => cache.evict({ id: 'ROOT_QUERY', fieldName }));
      cache.gc();
      return found.length > 0;
    },
  });

/** For the end of a session: what the shopper typed or chose. Store, unit, delivery type and searches are the device's. */
export function clearPersonalChoices() {
  cacheAccess.writeQuery(ADDRESS_QUERY, { address: null });
  cacheAccess.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: null });
  cacheAccess.writeQuery(GET_CARD_QUERY, { cardResponse: null });
  cacheAccess.writeQuery(GET_TOKENIZED_CARD, { tokenizedCard: null });
  temporaryAddressDataReactiveVar(null);
  lastPendingOrderReviewDismissReactiveVar(null);
}

/** However a session ends, also before anything is drawn, nothing of its shopper stays. */
export function clearAtSessionEnds() {
  const changes = shopperChanges.subscribe((change) => {
    if (change === 'login') return;
    clearPersonalData();
    clearPersonalChoices();
  });
  return () => changes.unsubscribe();
}
