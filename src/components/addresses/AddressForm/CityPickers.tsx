/*
 * Lets the shopper pick a state and then one of its cities, and writes both into the form. The
 * state decides which cities are offered, and choosing a state clears the city, so a city of the
 * previous state can't remain. The pickers hand over values, for which the table supplies the
 * names that the form stores too.
 */
import { useFormState, useWatch } from 'react-hook-form';
import { Container } from '@/components/Container/Container';
import { translate } from '@/translations';
import { useAddressForm } from './AddressFormProvider';
import { Select } from './Select';
import { citiesOf, findByValue, statesWithCities } from './statesWithCities';

/** The pickers for state and city, for a postal code that's unknown or couldn't be looked up. */
export function CityPickers() {
  const { control, setValue, colorScheme } = useAddressForm();
  const [state = '', cityId] = useWatch({ control, name: ['state', 'cityId'] });
  const { errors } = useFormState({ control, name: 'cityName' });
  const cities = citiesOf(state);

  // For DF, `state` becomes '5570', its value in the table, and `federativeUnit` becomes 'DF'. An
  // empty choice matches no entry, so both end up empty.
  const chooseState = (chosen: string) => {
    setValue('state', chosen);
    setValue('federativeUnit', findByValue(statesWithCities, chosen)?.label ?? '');
    setValue('cityId', '');
    // Right after a state is chosen, the missing city isn't an error yet.
    setValue('cityName', '', { shouldValidate: chosen === '' });
  };
  const chooseCity = (chosen: string) => {
    setValue('cityId', chosen);
    // Validates the name because the schema requires `cityName`, not `cityId`. Clearing the city
    // thus shows its error at once.
    setValue('cityName', findByValue(cities, chosen)?.label ?? '', { shouldValidate: true });
  };

  return (
    <Container flexDirection="row" gap="t3" mb="t5">
      <Select
        flex={1}
        label="screen.address_form.state"
        accessibilityLabel={translate('accessibility.component.address_form.state_name')}
        labelColorScheme={colorScheme}
        items={statesWithCities}
        value={state}
        onChange={chooseState}
      />
      <Select
        flex={2}
        label="screen.address_form.city"
        accessibilityLabel={translate('accessibility.component.address_form.city_name')}
        labelColorScheme={colorScheme}
        items={cities}
        value={cityId}
        onChange={chooseCity}
        disabled={state === ''}
        error={errors.cityName?.message}
      />
    </Container>
  );
}
