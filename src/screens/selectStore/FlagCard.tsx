/*
 * Draws one option of a radio group: a bordered logo above a radio dot and the flag's name. The
 * card keeps no state of its own. `isMarked` comes from the parent and drives the border, dot,
 * font weight and colours together, and a press is only reported through `onPress`.
 */
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import type { Flag } from './SelectStoreContext';

interface FlagCardProps {
  flag: Flag;
  /**
   * Position in the list, used only in the test IDs: index 0 gives `flag_option_0` and
   * `flag_checkbox_0`.
   */
  index: number;
  isMarked: boolean;
  /**
   * Also runs when the marked card is pressed again, so it has to set the mark rather than toggle
   * it.
   */
  onPress: () => void;
}

/** A card for selecting one of the retailer's flags. */
export function FlagCard({ flag: { name, logoSelectorRetailerFlag: logo }, index, isMarked, onPress }: FlagCardProps) {
  // The logo's border is 4 wide in both states and merely turns transparent, so marking a card
  // doesn't shift the layout.
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={name ?? ''}
      aria-checked={isMarked}
      testID={`flag_option_${index}`}
      alignItems="center"
      gap="t2"
      onPress={onPress}
    >
      <Container
        width="100%"
        bg="white"
        borderWidth={4}
        borderRadius={12}
        borderColor={isMarked ? 'client.secondary.backgroundColor' : 'transparent'}
      >
        <Image
          alt=""
          source={logo ? { uri: logo } : undefined}
          priority="high"
          resizeMode="contain"
          borderRadius={8}
          style={{ width: '100%', aspectRatio: 1 / 0.42 }}
        />
      </Container>
      <Container flexDirection="row" alignItems="center" gap="t2">
        <Container
          size={16}
          alignItems="center"
          justifyContent="center"
          borderWidth={1}
          borderRadius={8}
          borderColor={isMarked ? 'gray.800' : 'gray.500'}
          testID={`flag_checkbox_${index}`}
        >
          {isMarked && <Container size={10} borderRadius={5} bg="client.secondary.backgroundColor" />}
        </Container>
        <Text raw fontSize="md" fontWeight={isMarked ? '600' : '400'} color={isMarked ? 'gray.800' : 'gray.500'}>
          {name ?? ''}
        </Text>
      </Container>
    </Touchable>
  );
}
