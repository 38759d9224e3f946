import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useGetAllStoresQuery, type CartDeliveryType } from '@/api';
import type { StoreFragment } from '@/api/types.generated';
import type { LocalAddress } from '@/client/local/LocalState';
import { temporaryAddressDataReactiveVar } from '@/client/local/persistedVariables';
import type { Place } from '@/components/stores/places';
import { useNavigator } from '@/hooks/useNavigator';
import { useReactiveState } from '@/hooks/useReactiveState';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { hasCoordinates } from '@/utils/geo';
import { requiredContext } from '@/utils/requiredContext';
import { firstDeliveryType, offeredType, preselected, storesVariables } from './modeRules';

interface DeliveryModeContextValue {
  deliveryType: CartDeliveryType;
  onChangeDeliveryType: (type: CartDeliveryType) => void;
  /** Picked on this visit to the screen. */
  temporaryAddress: LocalAddress | null;
  /** The temporary address, or else the current one. */
  address?: LocalAddress | null;
  onChangeAddress: () => void;
  /** Those that serve this type and address; empty while loading. */
  stores: StoreFragment[];
  isLoading: boolean;
  /** Set after a failure. */
  onRetry?: () => unknown;
  place: Place;
  onChangePlace: (place: Place) => void;
  chosenStore?: StoreFragment;
  setSelectedStoreId: (id: string) => void;
}

const [DeliveryModeContext, useDeliveryMode] = requiredContext<DeliveryModeContextValue>('DeliveryModeProvider');
export { useDeliveryMode };

/** Holds type, address and store until they're saved. */
export function DeliveryModeProvider({ children }: { children: ReactNode }) {
  const { company } = useApp();
  const { isLoggedIn, addressData, favoriteDeliveryType, favoriteStore } = useConsumer();
  const { navigate } = useNavigator();
  const temporaryAddress = useTemporaryAddress();
  const address = temporaryAddress ?? addressData;

  const [preferredType, setPreferredType] = useState(() =>
    firstDeliveryType(favoriteDeliveryType, company, Boolean(addressData)),
  );
  const deliveryType = offeredType(preferredType, company);

  const variables = storesVariables(deliveryType, address);
  const { data, loading, error, refetch } = useGetAllStoresQuery({
    variables,
    skip: !variables,
    notifyOnNetworkStatusChange: true,
  });
  const stores = (!loading && !error && data?.stores) || [];

  // Refetches when the address gets its pin: its id stays the same, and so do the variables.
  const unpinnedId = hasCoordinates(address?.coordinates) ? undefined : variables?.addressId;
  const lastUnpinnedId = useRef(unpinnedId);
  useEffect(() => {
    if (!unpinnedId && variables?.addressId && variables.addressId === lastUnpinnedId.current) void refetch();
    lastUnpinnedId.current = unpinnedId;
  }, [unpinnedId, variables?.addressId, refetch]);

  // Another type or address means another list of stores, so the selection is reset.
  const listKey = JSON.stringify(variables ?? null);
  const [choice, setChoice] = useState<{ listKey: string; place: Place; storeId?: string }>({ listKey, place: {} });
  if (choice.listKey !== listKey) setChoice({ listKey, place: {} });

  return (
    <DeliveryModeContext
      value={{
        deliveryType,
        onChangeDeliveryType: setPreferredType,
        temporaryAddress,
        address,
        onChangeAddress: () =>
          isLoggedIn
            ? navigate('select_address')
            : navigate('address_form_modal', { saveOnCache: true, origin: 'addressSheet' }),
        stores,
        isLoading: loading,
        onRetry: variables && error && !loading ? refetch : undefined,
        place: choice.place,
        onChangePlace: (place) => setChoice({ ...choice, place }),
        chosenStore: stores.find(({ id }) => id === choice.storeId) ?? preselected(stores, favoriteStore?.id),
        setSelectedStoreId: (storeId) => setChoice({ ...choice, storeId }),
      }}
    >
      {children}
    </DeliveryModeContext>
  );
}

/**
 * The temporary address lasts as long as the screen. One that already exists on mount was left by a killed app, and is
 * ignored.
 */
function useTemporaryAddress() {
  const [address, setAddress] = useReactiveState(temporaryAddressDataReactiveVar);
  const [staleAddress] = useState(address);
  useEffect(() => {
    setAddress(null);
    return () => void setAddress(null);
  }, [setAddress]);
  return address === staleAddress ? null : address;
}
