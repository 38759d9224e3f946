import { createContext, useContext } from 'react';
import type { CartDeliveryType } from '@/api/enums.generated';
import type { MeQuery, StoreFragment, UnitFragment, UpdateConsumerInput } from '@/api/types.generated';
import type { LocalAddress } from '@/client/local/LocalState';
import type { Term } from './usePendingTerms';

declare module '@/utils/emitter' {
  interface Events {
    onCreateAddress: LocalAddress;
  }
}

export type Consumer = NonNullable<MeQuery['me']>;

/** The delivery choice that waits until the cart of its store can take it. */
export interface TargetDeliveryType {
  deliveryType: CartDeliveryType;
  /** The store's `ecommerceId`. */
  storeId: string;
  /** Absent for pick-up. */
  addressId?: string;
}

export interface ConsumerContextValue {
  isLoggedIn?: boolean;
  addressData?: LocalAddress | null;
  consumerData?: Consumer | null;
  favoriteStore?: StoreFragment;
  favoriteUnit?: UnitFragment | null;
  favoriteDeliveryType?: CartDeliveryType | null;
  hasClubTermsToAccept?: boolean;
  hasEcommerceTermsToAccept?: boolean;
  targetDeliveryTypeVariables?: TargetDeliveryType | null;
  /** What a confirmed consumer has to accept before going on. */
  pendingTerms?: Term[];
  acceptTerm: (term: Term) => void;
  handleLogin: (token: string, refreshToken: string, consumer: Consumer) => Promise<void>;
  handleLogout: () => Promise<void>;
  saveAddressCache: (address: LocalAddress | null) => void;
  /** Rejects when it fails; false when the session ended meanwhile. */
  updateConsumer: (data: UpdateConsumerInput) => Promise<boolean>;
  handleChangeFavoriteStore: (store: Pick<StoreFragment, 'id'>) => void;
  handleChangeFavoriteUnit: (unitId: string) => void;
  handleChangeFavoriteDeliveryType: (deliveryType: CartDeliveryType) => void;
  handleChangeFavoriteAddress: () => void;
  refetchFavoriteStore: () => Promise<StoreFragment | undefined>;
  onChangeTargetDeliveryTypeVariables: (value: TargetDeliveryType | null) => void;
}

/** Content of the shared sheet and the router stand outside the provider: they find an empty record, not a failure. */
export const ConsumerContext = createContext({} as ConsumerContextValue);

export const useConsumer = () => useContext(ConsumerContext);
