import { useEffect, useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import type { LocalAddress } from '@/client/local/LocalState';
import { getAddress } from './getAddress';
import { addressDefaultValues, POSTAL_CODE_LENGTH, type AddressFormValues } from './values';

const WAIT = 200;

/** Fills the form from its postal code, or leaves state and city to the shopper where the code is unknown. */
export function usePostalCodeLookup({ getValues, setValue, reset }: UseFormReturn<AddressFormValues>) {
  const [isPostalCodeLoading, setIsLoading] = useState(false);
  const [cityNameIsEnabled, setCityNameIsEnabled] = useState(true);
  // A new record for each text: only the lookup of the present one counts.
  const typed = useRef<{ text: string; timer?: ReturnType<typeof setTimeout> }>({ text: getValues('postalCode') });
  useEffect(() => () => clearTimeout(typed.current.timer), []);

  const resetForm = (postalCode = '') => reset({ ...addressDefaultValues, postalCode });

  const fill = ({ street, neighborhood, city }: LocalAddress) => {
    const federativeUnit = city?.state?.federativeUnit ?? '';
    const checked = { shouldValidate: true };
    setValue('street', street ?? '', checked);
    setValue('neighborhood', neighborhood ?? '', checked);
    setValue('federativeUnit', federativeUnit);
    setValue('cityId', city?.id ?? '');
    setValue('cityName', [city?.name, federativeUnit].filter(Boolean).join(', '), checked);
  };

  const lookUp = async () => {
    const asked = typed.current;
    setIsLoading(true);
    const address = await getAddress(asked.text).catch(() => null);
    if (typed.current !== asked) return;
    setIsLoading(false);
    setCityNameIsEnabled(address !== null);
    if (address) fill(address);
    else resetForm(asked.text);
  };

  const handlePostalCodeChange = (text: string) => {
    // A key that the mask refused.
    if (text === typed.current.text) return;
    clearTimeout(typed.current.timer);
    setIsLoading(false);
    typed.current = { text, timer: text.length < POSTAL_CODE_LENGTH ? undefined : setTimeout(lookUp, WAIT) };
    if (text === '') resetForm();
  };

  return { onPostalCodeChange: handlePostalCodeChange, isPostalCodeLoading, cityNameIsEnabled };
}
