import { Animated, StyleSheet } from 'react-native';
import { useOpenEdges } from '@/components/SafeAreaView/useOpenEdges';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { innerColumn } from '@/theme';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { useAppearance } from '../FloatCart/useAppearance';

interface ContinueBarProps {
  show: boolean;
  total?: number | null;
  onPress: () => void;
}

/** Floats over a long step while its totals are out of view, and leads down to them. */
export function ContinueBar({ show, total, onPress }: ContinueBarProps) {
  const { progress, isDrawn } = useAppearance(show);
  const bottom = Math.max(20, useOpenEdges().bottom);
  if (!isDrawn || !total) return null;

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View style={[styles.place, { bottom, opacity: progress, transform: [{ translateY }] }]}>
      <Touchable
        accessibilityLabel={`${translate('screen.cart.footer_continue')}: ${currency(total)}`}
        testID="cart_footer_button"
        {...innerColumn}
        minHeight={50}
        px="t4"
        borderRadius={8}
        bg="client.secondary.backgroundColor"
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        pressedOpacity={0.85}
        onPress={onPress}
      >
        <Text fontSize="md" fontWeight="500" color="client.secondary.color">
          screen.cart.footer_continue
        </Text>
        <Text raw fontSize="lg" fontWeight="600" color="client.secondary.color">
          {currency(total)}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, alignItems: 'center', pointerEvents: 'box-none' },
});
