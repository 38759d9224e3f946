/*
 * Opens, restores and closes the session, and offers it with the shopper's choices through one
 * context. Tokens, consumer, address and delivery type are read from the client's cache, while the
 * target delivery type and the note about an expired session are held in the component. A login
 * stores the consumer, then the tokens, then the address and perhaps a target. A logout clears the
 * tokens first and tells the back end afterwards, and `useOnSessionEnd` resets what the component
 * holds.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState, type PropsWithChildren } from 'react';
import {
  APP_SALE_DETAILS_QUERY,
  APP_SALES_HOME_QUERY,
  APP_SALES_QUERY,
  CartDeliveryType,
  ME_QUERY,
  PUSH_MESSAGES_QUERY,
  useAddUserPushTokenMutation,
  useLogoutMutation,
  useMeQuery,
  useStoreLazyQuery,
  useUpdateConsumerMutation,
  writeMeCache,
} from '@/api';
import { cacheAccess } from '@/client/cache';
import { ADDRESS_QUERY, DELIVERY_TYPE_QUERY, TOKEN_QUERY } from '@/client/local/documents';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import { refetchActive } from '@/client/operations';
import { readTokens, writeTokens } from '@/client/tokens';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { googleSignIn } from '@/platform/googleSignIn';
import { ConsumerContext, type ConsumerContextValue, type TargetDeliveryType } from './ConsumerContext';
import { readPushToken } from './pushToken';
import { usePendingTerms } from './usePendingTerms';

const saveAddressCache: ConsumerContextValue['saveAddressCache'] = (address) =>
  cacheAccess.writeQuery(ADDRESS_QUERY, { address });

/** Provides the logged-in consumer and the shopper's choices, and opens and closes the session. */
export function ConsumerProvider({ children }: PropsWithChildren) {
  const client = useApolloClient();
  // Follows the token alone: writing or clearing it is what logs the shopper in or out here.
  const isLoggedIn = Boolean(useCachedQuery(TOKEN_QUERY)?.token);
  const addressData = useCachedQuery(ADDRESS_QUERY)?.address;
  const favoriteDeliveryType = useCachedQuery(DELIVERY_TYPE_QUERY)?.deliveryType;
  const [favoriteStore, selectStore] = useSelectedStore();
  const [favoriteUnit, selectUnit] = useSelectedUnit();
  const [targetDeliveryType, setTargetDeliveryType] = useState<TargetDeliveryType | null>(null);

  // The consumer saved on the device may be out of date, so start-up refetches it. A login's response includes it.
  const [fetchPolicy] = useState<WatchQueryFetchPolicy>(isLoggedIn ? 'cache-and-network' : 'cache-first');
  // Fixed at the first render, like the fetch policy: `canWait` is true if the cache already had a
  // result for the consumer query at that moment.
  const [context] = useState(() => ({ canWait: cacheAccess.readQuery(ME_QUERY) !== null }));
  // Without a token the query is skipped, so the consumer is null whatever the cache holds. After
  // its first fetch it's answered from the cache where possible.
  const consumer =
    useMeQuery({ skip: !isLoggedIn, context, fetchPolicy, nextFetchPolicy: 'cache-first' }).data?.me ?? null;
  const terms = usePendingTerms(consumer);

  const [addPushToken] = useAddUserPushTokenMutation({ onError: () => {} });
  const [logout] = useLogoutMutation({ onError: (error) => console.log('erro no logout', error) });
  // Has no `onError`, unlike the two mutations above, so that a failure reaches the caller of
  // `updateConsumer`.
  const [update] = useUpdateConsumerMutation({ context: { serialKey: 'consumer' } });
  const [fetchStore] = useStoreLazyQuery();

  const handleLogout = async () => {
    const { token, refreshToken } = readTokens();
    // Cleared only after both were read, because the request below still needs them.
    writeTokens({ token: null, refreshToken: null });
    void googleSignIn.signOut().catch(() => {});
    // The back end is told as soon as possible. On this device the session has already ended, whatever the response.
    void readPushToken().then((pushToken) =>
      logout({
        variables: { refreshToken: refreshToken ?? '', pushToken: pushToken ?? '' },
        context: { token: token ?? undefined },
      }),
    );
  };
  /** The consumer whose session has expired, and their delivery address: it's selected again if they log in next. */
  const interrupted = useRef<{ consumerId?: string; addressId?: string }>({});
  useOnSessionEnd((end) => {
    setTargetDeliveryType(null);
    // Any end other than an expiry empties the note, so the next login starts from the main
    // address.
    interrupted.current = end === 'expiry' ? { consumerId: consumer?.id, addressId: addressData?.id } : {};
  });

  const handleLogin: ConsumerContextValue['handleLogin'] = async (token, refreshToken, consumer) => {
    // A stored token without a cached consumer also counts as another's session, since undefined
    // differs from the new id.
    const isAnotherConsumer = readTokens().token && cacheAccess.readQuery(ME_QUERY)?.me?.id !== consumer.id;
    // `handleLogout` awaits nothing, so the old tokens are cleared before the new ones are written
    // below, and its request keeps the old ones.
    if (isAnotherConsumer) void handleLogout();
    // Comes before the tokens, so that the query finds this consumer in the cache once the new
    // token switches it on.
    writeMeCache(consumer);
    writeTokens({ token, refreshToken });

    const { consumerId, addressId } = interrupted.current;
    // After an expiry the same consumer gets the earlier address back if it's still in the list.
    // Otherwise the main one is taken, then the first. With an empty list the saved address stays
    // as it is.
    const address =
      consumer.addresses?.find(({ id }) => consumerId === consumer.id && id === addressId) ??
      consumer.addresses?.find(({ main }) => main) ??
      consumer.addresses?.[0];
    if (address) saveAddressCache(address);
    if (address && favoriteDeliveryType === CartDeliveryType.DELIVERY && favoriteStore?.ecommerceId) {
      const storeId = favoriteStore.ecommerceId;
      setTargetDeliveryType({ deliveryType: favoriteDeliveryType, storeId, addressId: address.id });
    }
    void refetchActive(client, [APP_SALES_HOME_QUERY, APP_SALES_QUERY, APP_SALE_DETAILS_QUERY, PUSH_MESSAGES_QUERY]);

    // Comes last because it can take three seconds; by then the session and address are in place.
    const pushToken = await readPushToken();
    if (pushToken) void addPushToken({ variables: { pushToken } });
  };

  return (
    <ConsumerContext
      value={{
        isLoggedIn,
        addressData,
        consumerData: consumer,
        favoriteStore,
        favoriteUnit,
        favoriteDeliveryType,
        hasClubTermsToAccept: false,
        hasEcommerceTermsToAccept: false,
        targetDeliveryTypeVariables: targetDeliveryType,
        ...terms,
        handleLogin,
        handleLogout,
        saveAddressCache,
        // A failure rejects before `Boolean` is reached; a result without data becomes false.
        updateConsumer: async (data) => Boolean((await update({ variables: { data } })).data),
        handleChangeFavoriteStore: ({ id }) => selectStore(id),
        handleChangeFavoriteUnit: selectUnit,
        handleChangeFavoriteDeliveryType: (deliveryType) =>
          cacheAccess.writeQuery(DELIVERY_TYPE_QUERY, { deliveryType }),
        handleChangeFavoriteAddress: () => {},
        refetchFavoriteStore: async () => {
          const { data } = await fetchStore({ variables: { storeId: favoriteStore?.id ?? '' } });
          return data?.store ?? undefined;
        },
        onChangeTargetDeliveryTypeVariables: setTargetDeliveryType,
      }}
    >
      {children}
    </ConsumerContext>
  );
}
