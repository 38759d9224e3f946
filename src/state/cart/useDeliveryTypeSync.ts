import { useRef } from 'react';
import { CartDeliveryType, useSaveCartDeliveryTypeMutation } from '@/api';
import { failureText } from '@/client/errors';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer, type TargetDeliveryType } from '@/state/consumer/ConsumerContext';
import type { Cart } from './CartContext';

const hasTaken = (cart: Cart, target: TargetDeliveryType) =>
  cart.deliveryType === target.deliveryType && (cart.deliveryAddress?.id || null) === (target.addressId || null);

/** Keeps the shopper's delivery type and the cart's in step. */
export function useDeliveryTypeSync(storeId: string) {
  const consumer = useConsumer();
  const { tellUnexpected } = useSnackBar();
  const [save, { loading }] = useSaveCartDeliveryTypeMutation();
  const attempt = useRef<{ target: TargetDeliveryType; isOver: boolean }>(undefined);

  /** A target gets one try; the answer after that tells what the cart made of it. */
  const onCart = (cart: Cart, askAgain: () => unknown) => {
    const target = consumer.targetDeliveryTypeVariables;
    if (target) {
      if (cart.storeId !== target.storeId) return;
      // One that is under way may still change the cart, also for an earlier target. Its end asks again.
      if (attempt.current?.isOver === false) return;
      if (!hasTaken(cart, target) && attempt.current?.target !== target) {
        const started = { target, isOver: false };
        attempt.current = started;
        void save({ variables: target, onError: tellUnexpected }).then(() => {
          started.isOver = true;
          askAgain();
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
