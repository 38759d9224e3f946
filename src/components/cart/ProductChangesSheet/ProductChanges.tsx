/*
 * Explains the pending changes of a cart and offers the ways out of them. Continuing sends the
 * favourite store to the back end, drops the changes from the local cart and then tells the
 * parent. Cancelling, offered only if the cart belongs to another store that can still be found,
 * goes back to that store without a mutation. The sheet can't be dismissed otherwise until a
 * confirmation has failed.
 */
import { useState } from 'react';
import { useChangeCartStoreMutation, useGetAllStoresQuery } from '@/api';
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCart } from '@/state/cart/CartContext';
import { currentCart } from '@/state/cart/openCart';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { Accordion } from './Accordion';
import { groupChanges, type ProductChange } from './changes';

interface ProductChangesProps {
  changes: readonly ProductChange[];
  isOpen: boolean;
  onClose: () => void;
  /**
   * Runs only after the mutation has succeeded, unlike onClose, which also serves cancelling and
   * dismissing.
   */
  onConfirmed: () => void;
}

export function ProductChanges({ changes, isOpen, onClose, onConfirmed }: ProductChangesProps) {
  const { cartData } = useCart();
  const { favoriteStore, handleChangeFavoriteStore, onChangeTargetDeliveryTypeVariables } = useConsumer();
  const { showFailure } = useSnackBar();
  // Asks the network first, so that a store that's gone isn't offered from the cache. Later
  // renders may use the cache.
  const { data, loading } = useGetAllStoresQuery({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' });
  const storeId = favoriteStore?.ecommerceId ?? '';
  // Looks up the current cart when called, not when rendered. Without a cart it does nothing.
  const clearChanges = () => currentCart()?.confirmChanges(changes);
  // A back end that keeps failing must not lock the app behind this sheet.
  const [hasFailed, setHasFailed] = useState(false);
  // Apollo runs update before onCompleted, so the changes are gone from the local cart by the time
  // the parent reacts.
  const [changeCartStore] = useChangeCartStoreMutation({
    update: clearChanges,
    onCompleted: onConfirmed,
    onError(error) {
      setHasFailed(true);
      showFailure(error);
    },
  });
  // The component stays mounted while closed, so the failure is forgotten here. Otherwise the next
  // changes could be dismissed without an attempt to confirm them.
  if (hasFailed && !isOpen) setHasFailed(false);

  const cartStore = data?.stores?.find(({ ecommerceId }) => ecommerceId === cartData?.storeId);
  // True if the cart already belongs to the favourite store, or if its own store isn't found once
  // loading has ended, also after a failed query. With favourite store 9101, a cart of 9101 gets
  // the expired text and one button. A cart of a listed store 9102 gets the choice between both.
  const isExpiredCart = storeId === cartData?.storeId || (!loading && !cartStore);

  // Its running state disables or marks both buttons, so the shopper can't cancel during a
  // confirmation.
  const [confirm, isConfirming] = useSingleRun(() => changeCartStore({ variables: { storeId } }));
  const returnToCartStore = () => {
    // Without a known store there's nowhere to return to, so the sheet and the changes stay as
    // they are.
    if (!cartStore) return;
    onClose();
    clearChanges();
    // Clears the pending delivery variables before the store is switched, so that they aren't
    // still set when the switch begins.
    onChangeTargetDeliveryTypeVariables(null);
    handleChangeFavoriteStore(cartStore);
  };

  return (
    <BottomSheetNew open={isOpen} onClose={onClose} isClosable={hasFailed} title="component.product_changes.title">
      <ScrollView>
        <Container gap="t4">
          <Text fontSize="md">
            {isExpiredCart ? 'component.product_changes.expired_subtitle' : 'component.product_changes.subtitle'}
          </Text>
          <Groups changes={changes} />
          {!isExpiredCart && <Text>component.product_changes.message</Text>}
          <Container flexDirection="row" gap="t2">
            {!isExpiredCart && (
              <Button flex={1} variant="cancel" disabled={loading || isConfirming} onPress={returnToCartStore}>
                component.button.cancel
              </Button>
            )}
            <Button flex={1} testID="continue" loading={loading || isConfirming} onPress={confirm}>
              component.button.continue
            </Button>
          </Container>
        </Container>
      </ScrollView>
    </BottomSheetNew>
  );
}

function Groups({ changes }: Pick<ProductChangesProps, 'changes'>) {
  const { productsWillChangePrice, productsWillChangeQuantity, productsOutOfStock } = groupChanges(changes);
  // Empty groups are removed before drawing, because the positions decide the rounding. If only
  // prices and stock are affected, the price group is first and rounds the top, and the stock
  // group is last and rounds the bottom.
  const groups = [
    { label: translate('component.product_changes.price_change'), names: productsWillChangePrice },
    { label: translate('component.product_changes.quantity_change'), names: productsWillChangeQuantity },
    { label: translate('component.product_changes.out_of_stock'), names: productsOutOfStock },
  ].filter(({ names }) => names.length);

  // Labels differ between groups and can serve as keys. Names may repeat, so their positions do.
  return (
    <Container>
      {groups.map(({ label, names }, index) => (
        <Accordion
          key={label}
          roundTop={index === 0}
          roundBottom={index === groups.length - 1}
          title={<GroupTitle label={label} count={names.length} />}
        >
          {names.map((name, nameIndex) => (
            <Text raw key={nameIndex} color="gray.700">
              {name}
            </Text>
          ))}
        </Accordion>
      ))}
    </Container>
  );
}

/**
 * The count is a text of its own, to be larger than the words around it. Only 1 takes the
 * singular.
 */
const GroupTitle = ({ label, count }: { label: string; count: number }) => (
  <Container flexDirection="row" flexWrap="wrap" alignItems="baseline" columnGap="t1">
    <Text raw>{label}</Text>
    <Container flexDirection="row" alignItems="baseline" gap="t1">
      <Text raw fontSize="lg" fontWeight="700">
        {String(count)}
      </Text>
      <Text fontWeight="700">
        {count === 1 ? 'component.product_changes.product_one' : 'component.product_changes.product_other'}
      </Text>
    </Container>
  </Container>
);
