import { useEffect, useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import type { LocalAddress } from '@/client/local/LocalState';
import { getAddress } from './getAddress';
import { addressDefaultValues, POSTAL_CODE_LENGTH, type AddressFormValues } from './values';

const WAIT = 200;

const changesOf = (before: AddressFormValues, now: AddressFormValues): Partial<AddressFormValues> =>
  Object.fromEntries(Object.entries(now).filter(([field, value]) => value !== before[field as keyof typeof before]));

/** Fills the form from its postal code, or leaves state and city to the shopper where the code is unknown. */
export function usePostalCodeLookup({ getValues, setValue, reset }: UseFormReturn<AddressFormValues>) {
  const [isPostalCodeLoading, setIsLoading] = useState(false);
  const [cityNameIsEnabled, setCityNameIsEnabled] = useState(true);
  // A new record for each text: only the lookup of the present one counts.
  const typed = useRef<{ text: string; timer?: ReturnType<typeof setTimeout> }>({ text: getValues('postalCode') });
  useEffect(() => () => clearTimeout(typed.current.timer), []);

  const fill = ({ street, neighborhood, city }: LocalAddress, kept: AddressFormValues) => {
    const federativeUnit = city?.state?.federativeUnit ?? '';
    const checked = { shouldValidate: true };
    setValue('street', street || kept.street, checked);
    setValue('neighborhood', neighborhood || kept.neighborhood, checked);
    setValue('federativeUnit', federativeUnit);
    setValue('cityId', city?.id ?? '');
    setValue('cityName', [city?.name, federativeUnit].filter(Boolean).join(', '), checked);
  };

  const lookUp = async (before: AddressFormValues) => {
    const asked = typed.current;
    const address = await getAddress(asked.text).catch(() => null);
    if (typed.current !== asked) return;
    setIsLoading(false);
    setCityNameIsEnabled(address !== null);
    // What was typed meanwhile stays where the service knows nothing better.
    const kept = { ...addressDefaultValues, ...changesOf(before, getValues()), postalCode: asked.text };
    if (address) fill(address, kept);
    else reset(kept);
  };

  const handlePostalCodeChange = (text: string) => {
    // A key that the mask refused.
    if (text === typed.current.text) return;
    clearTimeout(typed.current.timer);
    const isComplete = text.length >= POSTAL_CODE_LENGTH;
    // Before the wait already: a press within it would take the former code's street along.
    setIsLoading(isComplete);
    typed.current = { text, timer: isComplete ? setTimeout(lookUp, WAIT, getValues()) : undefined };
    if (text === '') reset(addressDefaultValues);
  };

  return { onPostalCodeChange: handlePostalCodeChange, isPostalCodeLoading, cityNameIsEnabled };
}
