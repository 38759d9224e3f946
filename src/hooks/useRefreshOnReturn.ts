import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { refreshActive } from '@/client/refreshActive';
import { currentCart } from '@/state/cart/openCart';
import { refreshAfterPurchase } from './refreshAfterPurchase';

/** A trip to the store is shorter: nobody loses their place in a list there. */
const HOUR = 60 * 60 * 1000;

/**
 * Refreshes everything when the shopper returns after more than an hour: phones keep a sleeping app for days, and
 * meanwhile orders move on and offers end. An earlier return only refreshes what a purchase in a store changes.
 */
export function useRefreshOnReturn() {
  const client = useApolloClient();
  useEffect(() => {
    let leftAt = Infinity;
    let isOutdated = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (Date.now() - leftAt > HOUR) isOutdated = true;
      leftAt = Infinity;
      if (!isOutdated) return void refreshAfterPurchase(client);
      // If nothing arrives, the next return tries again.
      void refreshActive(client).then((results) => {
        if (results.some((result) => result.status === 'fulfilled' && result.value.data)) isOutdated = false;
      });
      void currentCart()?.refresh();
    });
    return () => subscription.remove();
  }, [client]);
}
