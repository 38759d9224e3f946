/*
 * Renders one touchable row with a location icon, an optional subtitle and an arrow. In the middle
 * stand either the street line and the neighborhood or, when the address is null or left out, the
 * placeholder. The button keeps no state: the parent passes the address in and reacts to the
 * press.
 */
import type { LocalAddress } from '@/client/local/LocalState';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { Images } from '@/resources/images';
import { useTheme } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { streetLine } from '../addressText';

interface AddressButtonProps {
  onPress: () => void;
  /**
   * Any of the fields may be missing. An empty object still counts as an address: the placeholder
   * isn't shown, and the neighborhood becomes an empty text.
   */
  address?: Partial<Pick<LocalAddress, 'street' | 'number' | 'neighborhood'>> | null;
  /**
   * Without it, the small line above the address isn't rendered at all.
   */
  subtitle?: TranslationKey;
  /** Shown while there's no address. */
  placeholder?: TranslationKey;
}

/** A button that shows the chosen address, and lets the shopper choose another one. */
export function AddressButton({ onPress, address, subtitle, placeholder }: AddressButtonProps) {
  const { client } = useTheme().colors;
  // Serves as the test ID and starts the accessibility label, which goes on with the street line
  // if there's an address. The test ID stays the same whichever address is chosen.
  const name = translate('accessibility.component.address_button.button');
  return (
    <Touchable
      testID={name}
      accessibilityLabel={address ? `${name}: ${streetLine(address)}` : name}
      flexDirection="row"
      alignItems="center"
      gap="t3"
      minHeight={44}
      onPress={onPress}
    >
      <AwesomeIcon icon="location-dot" size="2xl" />
      <Container flex={1}>
        {subtitle && (
          <Text fontSize="xs" color="gray.500">
            {subtitle}
          </Text>
        )}
        {address ? (
          <>
            <Text
              raw
              testID={translate('accessibility.component.address_button.street_and_address_number')}
              numberOfLines={1}
              fontSize="md"
              fontWeight="600"
            >
              {streetLine({ street: address.street, number: address.number })}
            </Text>
            <Text raw testID={translate('accessibility.component.address_button.neighborhood')} color="gray.600">
              {address.neighborhood ?? ''}
            </Text>
          </>
        ) : (
          <Text fontSize="md" fontWeight="600">
            {placeholder}
          </Text>
        )}
      </Container>
      <Images.Arrow width={10} height={24} fill={client.secondary.backgroundColor} />
    </Touchable>
  );
}
