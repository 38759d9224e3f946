import { useEffect, useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import type { LocalAddress } from '@/client/local/LocalState';
import { getAddress } from './getAddress';
import { addressDefaultValues, POSTAL_CODE_LENGTH, type AddressFormValues } from './values';

const DEBOUNCE = 200;

const changesOf = (before: AddressFormValues, now: AddressFormValues): Partial<AddressFormValues> =>
  Object.fromEntries(Object.entries(now).filter(([field, value]) => value !== before[field as keyof typeof before]));

/** Fills in the address for the postal code. If the lookup fails, the shopper picks state and city. */
export function usePostalCodeLookup({ getValues, setValue, reset }: UseFormReturn<AddressFormValues>) {
  const [isPostalCodeLoading, setIsLoading] = useState(false);
  const [cityNameIsEnabled, setCityNameIsEnabled] = useState(true);
  // A new object for each text: only the lookup for the current one counts.
  const typed = useRef<{ text: string; timer?: ReturnType<typeof setTimeout> }>({ text: getValues('postalCode') });
  useEffect(() => () => clearTimeout(typed.current.timer), []);

  const fill = ({ street, neighborhood, city }: LocalAddress, kept: AddressFormValues) => {
    const federativeUnit = city?.state?.federativeUnit ?? '';
    const options = { shouldValidate: true };
    setValue('street', street || kept.street, options);
    setValue('neighborhood', neighborhood || kept.neighborhood, options);
    setValue('federativeUnit', federativeUnit);
    setValue('cityId', city?.id ?? '');
    setValue('cityName', [city?.name, federativeUnit].filter(Boolean).join(', '), options);
  };

  const lookUp = async (before: AddressFormValues) => {
    const requested = typed.current;
    const address = await getAddress(requested.text).catch(() => null);
    if (typed.current !== requested) return;
    setIsLoading(false);
    setCityNameIsEnabled(address !== null);
    // Keeps what was typed meanwhile, unless the service has a value for it.
    const kept = { ...addressDefaultValues, ...changesOf(before, getValues()), postalCode: requested.text };
    if (address) fill(address, kept);
    else reset(kept);
  };

  const handlePostalCodeChange = (text: string) => {
    // Unchanged, because the mask rejected the typed character.
    if (text === typed.current.text) return;
    clearTimeout(typed.current.timer);
    const isComplete = text.length >= POSTAL_CODE_LENGTH;
    // Set before the debounce delay: a form submitted meanwhile would have the street of the previous postal code.
    setIsLoading(isComplete);
    typed.current = { text, timer: isComplete ? setTimeout(lookUp, DEBOUNCE, getValues()) : undefined };
    if (text === '') reset(addressDefaultValues);
  };

  return { onPostalCodeChange: handlePostalCodeChange, isPostalCodeLoading, cityNameIsEnabled };
}
