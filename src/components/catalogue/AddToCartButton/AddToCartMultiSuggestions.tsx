/*
 * Lays out equally wide chips, each of which passes its quantity to `action`. `suggestionsOf`
 * supplies the texts and may return fewer chips than it was given: in the small size, 0.45, 0.75
 * and 1.5 kg leave only "+0.5kg" and "+0.8kg".
 */
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { suggestionsOf } from './steps';

interface SuggestionsProps {
  qntSuggestions: number[];
  unit?: string;
  /**
   * Also affects the text: 3 pieces read "+3" in `sm` and "+3un" in `md`.
   */
  size?: 'sm' | 'md';
  /**
   * Receives the amount to add, not the new quantity.
   */
  action: (quantity: number) => void;
}

/** Chips that add several steps at once. */
export const AddToCartMultiSuggestions = ({ qntSuggestions, unit = 'un', size = 'sm', action }: SuggestionsProps) => (
  <Container flexDirection="row" gap={size === 'sm' ? 't1' : 't2'}>
    {suggestionsOf(qntSuggestions, unit, size).map(({ quantity, text }, index) => (
      <Touchable
        key={index}
        accessibilityLabel={text}
        flex={1}
        minHeight={size === 'sm' ? 28 : 40}
        alignItems="center"
        justifyContent="center"
        borderRadius={8}
        bg="client.secondaryLight.backgroundColor"
        onPress={() => action(quantity)}
      >
        <Text raw fontSize={size === 'sm' ? 'xs' : 'sm'} fontWeight="600" color="client.secondaryLight.color">
          {text}
        </Text>
      </Touchable>
    ))}
  </Container>
);
