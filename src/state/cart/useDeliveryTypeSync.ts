import { useRef } from 'react';
import { CartDeliveryType, useSaveCartDeliveryTypeMutation } from '@/api';
import { failureText } from '@/client/errors';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer, type TargetDeliveryType } from '@/state/consumer/ConsumerContext';
import type { Cart } from './CartContext';

const hasAccepted = (cart: Cart, target: TargetDeliveryType) =>
  cart.deliveryType === target.deliveryType && (cart.deliveryAddress?.id || null) === (target.addressId || null);

/** Keeps the shopper's delivery type and the cart's in sync. */
export function useDeliveryTypeSync(storeId: string) {
  const consumer = useConsumer();
  const { showUnexpectedError } = useSnackBar();
  const [save, { loading }] = useSaveCartDeliveryTypeMutation();
  const attempt = useRef<{ target: TargetDeliveryType; isOver: boolean }>(undefined);

  /** Each target gets one try; the next response shows whether the cart has accepted it. */
  const onCart = (cart: Cart, refetch: () => unknown) => {
    const target = consumer.targetDeliveryTypeVariables;
    if (target) {
      if (cart.storeId !== target.storeId) return;
      // A request in flight may still change the cart, even for an earlier target. When it ends, the cart is refetched.
      if (attempt.current?.isOver === false) return;
      if (!hasAccepted(cart, target) && attempt.current?.target !== target) {
        const newAttempt = { target, isOver: false };
        attempt.current = newAttempt;
        void save({ variables: target, onError: showUnexpectedError }).then(() => {
          newAttempt.isOver = true;
          refetch();
        });
        return;
      }
      consumer.onChangeTargetDeliveryTypeVariables(null);
    }
    if (cart.deliveryType) consumer.handleChangeFavoriteDeliveryType(cart.deliveryType);
  };

  const saveFavorite = () => {
    const deliveryType = consumer.favoriteDeliveryType ?? CartDeliveryType.PICK_UP;
    return save({ variables: { deliveryType, storeId, addressId: consumer.addressData?.id ?? '' } }).then(
      ({ data }) => data,
      (cause) => Promise.reject(new Error(failureText(cause), { cause })),
    );
  };

  return { onCart, saveFavorite, isSaving: loading };
}
