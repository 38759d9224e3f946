/*
 * Lays out the address fields and binds them to the form state, which comes from the context of
 * `AddressFormProvider`. Until the provider sets `fetched`, shimmering rows take the place of the
 * fields. The postal code field reports its text to the lookup, and the outcome decides whether
 * the city is a read-only field or a pair of pickers. The address type is chosen with a row of
 * buttons that write to the same form.
 */
import { useController } from 'react-hook-form';
import { Container } from '@/components/Container/Container';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { IconButton } from '@/components/IconButton/IconButton';
import { Input } from '@/components/Input/Input';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { useAddressForm } from './AddressFormProvider';
import type { AddressFormValues } from './values';

// Includes the table of all municipalities, which is only needed if a postal code lookup fails.
const CityPickers = lazyComponent(() => import('./CityPickers').then(({ CityPickers }) => CityPickers));

/**
 * Endings of translation keys, which differ from the names of the form's values: the field for
 * `cityName` uses `city_name`. Each input therefore gets both.
 */
type LabelKey = 'postal_code' | 'city_name' | 'neighborhood' | 'street_name' | 'address_number' | 'address_complement';

/**
 * Uses one translated text as test ID and accessibility label, so a test finds a field by the name
 * that a screen reader gets. The key `icon_button.home`, for example, leads to
 * `accessibility.component.address_form.icon_button.home`.
 */
function labelProps(key: LabelKey | `icon_button.${'home' | 'work' | 'other'}`) {
  const name = translate(`accessibility.component.address_form.${key}`);
  return { testID: name, accessibilityLabel: name };
}

/**
 * The headings don't wait for `fetched`. Since that flag lives in the provider, hiding the form
 * and showing it again later brings the fields back without the placeholder.
 */
export function AddressFormScreen() {
  const { colorScheme, fetched } = useAddressForm();
  return (
    <Container>
      <Text role="heading" alternative fontSize="3xl" fontWeight="600" colorScheme={colorScheme}>
        screen.address_form.address
      </Text>
      <Text mb="t5" colorScheme={colorScheme}>
        screen.register.natural_person_validation.description
      </Text>
      {fetched ? <Fields /> : <AddressFormPlaceholder />}
    </Container>
  );
}

/**
 * The delay grows by 400 with each row, from 0 for the first to 2400 for the seventh, so the rows
 * don't shimmer in step.
 */
export const AddressFormPlaceholder = () => (
  <Container gap="t4" mb="t5">
    {Array.from({ length: 7 }, (_, row) => (
      <Shimmer key={row} height={60} delay={row * 400} style={{ width: '100%', borderRadius: 6 }} />
    ))}
  </Container>
);

/**
 * The return key leads from postal code to neighborhood, street, number and complement, so a
 * change in the order of the fields needs a change of the `focusNext` calls. The box around the
 * city pickers has a minimum height because they load lazily: it holds their space meanwhile.
 */
function Fields() {
  const { control, setFocus, colorScheme, onPostalCodeChange, isPostalCodeLoading, cityNameIsEnabled } =
    useAddressForm();
  const field = { control, labelColorScheme: colorScheme };
  // With `submitBehavior: 'submit'` the current input isn't blurred first, so the keyboard can
  // stay open while the focus moves to the next field.
  const focusNext = (next: keyof AddressFormValues) =>
    ({ returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => setFocus(next) }) as const;

  return (
    <>
      <Input
        {...field}
        {...labelProps('postal_code')}
        // Skips the city, which can't be typed.
        {...focusNext('neighborhood')}
        name="postalCode"
        label="screen.address_form.postal_code"
        required
        mask="CEP"
        inputMode="numeric"
        autoComplete="postal-code"
        autoFocus
        canClear
        loading={isPostalCodeLoading}
        onChangeText={onPostalCodeChange}
      />
      {cityNameIsEnabled ? (
        <Input
          {...field}
          {...labelProps('city_name')}
          name="cityName"
          label="screen.address_form.city"
          editable={false}
        />
      ) : (
        <Container minHeight={92}>
          <CityPickers />
        </Container>
      )}
      <Input
        {...field}
        {...labelProps('neighborhood')}
        {...focusNext('street')}
        name="neighborhood"
        label="screen.address_form.neighborhood"
        required
        autoCapitalize="words"
        canClear
      />
      <Container flexDirection="row" gap="t3">
        <Input
          {...field}
          {...labelProps('street_name')}
          {...focusNext('number')}
          name="street"
          label="screen.address_form.street"
          required
          autoCapitalize="words"
          canClear
          ContainerProps={{ flex: 1 }}
          // Leaves room for the error of the number beside it, which is wider than its field.
          ErrorContainerProps={{ mr: 40 }}
        />
        <Input
          {...field}
          {...labelProps('address_number')}
          {...focusNext('complement')}
          name="number"
          label="screen.address_form.number"
          required
          mask="WITH_PUNCTUATION"
          ContainerProps={{ width: 80 }}
          ErrorContainerProps={{ minWidth: 130, ml: -40 }}
        />
      </Container>
      <Input
        {...field}
        {...labelProps('address_complement')}
        name="complement"
        label="screen.address_form.complement"
        returnKeyType="done"
        canClear
      />
      <AddressType />
    </>
  );
}

/**
 * `type` is the value stored in the form, while `key` completes the translation keys for both the
 * visible label and the accessibility label. A new entry needs both translations.
 */
const types = [
  { type: 'HOME', key: 'home', icon: 'home' },
  { type: 'WORK', key: 'work', icon: 'briefcase' },
  { type: 'OTHER', key: 'other', icon: 'location-dot' },
] as const;

function AddressType() {
  const { control, colorScheme } = useAddressForm();
  // The buttons aren't text inputs, so they're bound to the form here: its value decides which one
  // is active, and a press writes the new type. A reset of the form therefore moves the selection
  // as well.
  const { field } = useController({ control, name: 'type' });
  return (
    <Container gap="t2" mb="t6">
      <Text fontWeight="600" colorScheme={colorScheme}>
        screen.address_form.address_type
      </Text>
      <Container flexDirection="row" flexWrap="wrap" gap="t2">
        {types.map(({ type, key, icon }) => (
          <IconButton
            key={type}
            {...labelProps(`icon_button.${key}`)}
            variant="form"
            flexGrow={1}
            minHeight={44}
            px="t2"
            hitSlop={0}
            iconName={icon}
            label={`screen.address_form.${key}`}
            active={field.value === type}
            onPress={() => field.onChange(type)}
          />
        ))}
      </Container>
    </Container>
  );
}
