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

/** A delivery choice that's pending until the cart of its store has accepted it. */
export interface TargetDeliveryType {
  deliveryType: CartDeliveryType;
  /** The store's `ecommerceId`. */
  storeId: string;
  /** Undefined for pickup. */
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
  /** The terms that a confirmed consumer has to accept before continuing. */
  pendingTerms?: Term[];
  acceptTerm: (term: Term) => void;
  handleLogin: (token: string, refreshToken: string, consumer: Consumer) => Promise<void>;
  handleLogout: () => Promise<void>;
  saveAddressCache: (address: LocalAddress | null) => void;
  /** Rejects on failure; resolves with false if the session has ended meanwhile. */
  updateConsumer: (data: UpdateConsumerInput) => Promise<boolean>;
  handleChangeFavoriteStore: (store: Pick<StoreFragment, 'id'>) => void;
  handleChangeFavoriteUnit: (unitId: string) => void;
  handleChangeFavoriteDeliveryType: (deliveryType: CartDeliveryType) => void;
  handleChangeFavoriteAddress: () => void;
  refetchFavoriteStore: () => Promise<StoreFragment | undefined>;
  onChangeTargetDeliveryTypeVariables: (value: TargetDeliveryType | null) => void;
}

/** The default is an empty object, because the router and content of the shared sheet render outside the provider. */
export const ConsumerContext = createContext({} as ConsumerContextValue);

export const useConsumer = () => useContext(ConsumerContext);
