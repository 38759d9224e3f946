import { cache } from './cache';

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
];

/** For a logout: the shopper's records leave the cache, and so the saved copy. Offers, stores and settings stay. */
export function clearPersonalData() {
  cache.batch({
    update: () => {
      personalFields.forEach((fieldName) => cache.evict({ id: 'ROOT_QUERY', fieldName }));
      cache.gc();
    },
  });
}
