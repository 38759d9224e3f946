/*
 * Shows two radio rows for one cart item and closes after a press on either. The checked row is
 * derived from the item itself, with no local state, and the cart action is called only for a real
 * change.
 */
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Container } from '@/components/Container/Container';
import { RadioRow } from '@/components/RadioRow/RadioRow';
import { useCartActions, type CartItem } from '@/state/cart/CartContext';

interface MissingItemSheetProps {
  item: CartItem;
  isOpen: boolean;
  onClose: () => void;
}

/** Asks what the store should do if the item is out of stock. */
export function MissingItemSheet({ item, isOpen, onClose }: MissingItemSheetProps) {
  const { onToggleSimilar } = useCartActions();
  // A null or missing acceptSimilar counts as false, which checks the "remove" row.
  const acceptSimilar = Boolean(item.acceptSimilar);
  const choose = (choice: boolean) => {
    // The action gets only the item's id, not the chosen value, so pressing the row that is
    // already checked must not call it.
    if (choice !== acceptSimilar) onToggleSimilar({ cartItemId: item.id });
    onClose();
  };

  return (
    <BottomSheetNew open={isOpen} onClose={onClose} title="screen.cart.item_missing">
      <Container accessibilityRole="radiogroup" gap="t4">
        <RadioRow
          testID="similar"
          title="screen.cart.similar_item"
          subtitle="screen.cart.similar_item_desc"
          checked={acceptSimilar}
          onPress={() => choose(true)}
        />
        <RadioRow
          testID="remove"
          title="screen.cart.cancel_item"
          subtitle="screen.cart.cancel_item_desc"
          checked={!acceptSimilar}
          onPress={() => choose(false)}
        />
      </Container>
    </BottomSheetNew>
  );
}
