/*
 * Shows a floating button with the cart's total, in its text as well as in its accessibility
 * label. The parent decides by `show` when it's visible and does the scrolling on a press.
 */
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { FloatingBar } from '../FloatingBar/FloatingBar';

interface ContinueBarProps {
  show: boolean;
  total?: number | null;
  onPress: () => void;
}

/** Floats over a long screen while its totals are out of view. A press should scroll down to them. */
export function ContinueBar({ show, total, onPress }: ContinueBarProps) {
  // Keeps at least 20 from the bottom: an inset of 34 gives 34, none gives 20. The hook has to run
  // before the early return below, as hooks must be called on every render.
  const bottom = Math.max(20, useUncoveredInsets().bottom);
  // A total that's missing or zero renders nothing, even if `show` is set.
  if (!total) return null;

  return (
    <FloatingBar
      accessibilityLabel={`${translate('screen.cart.footer_continue')}: ${currency(total)}`}
      testID="cart_footer_button"
      show={show}
      distanceToBottom={bottom}
      onPress={onPress}
    >
      <Text fontSize="md" fontWeight="500" color="client.secondary.color">
        screen.cart.footer_continue
      </Text>
      <Text raw fontSize="lg" fontWeight="600" color="client.secondary.color">
        {currency(total)}
      </Text>
    </FloatingBar>
  );
}
