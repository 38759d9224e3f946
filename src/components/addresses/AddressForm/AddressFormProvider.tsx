import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useForm, useWatch, type Resolver, type UseFormReturn } from 'react-hook-form';
import type { CompositionColor } from '@/api/enums.generated';
import type { LocalAddress } from '@/client/local/LocalState';
import { useApp } from '@/state/app/AppContext';
import { coordinatesOrNull } from '@/utils/geo';
import { requiredContext } from '@/utils/requiredContext';
import { usePostalCodeLookup } from './usePostalCodeLookup';
import {
  addressDefaultValues,
  addressSchema,
  isSameAddress,
  isSamePlace,
  valuesOf,
  withPin,
  type AddressFormValues,
} from './values';

/** Rejects without a reason if the form is invalid: the fields show why. */
export type SubmitAddressForm = () => Promise<AddressFormValues>;

export interface AddressFormStatus {
  isDirty: boolean;
  isValid: boolean;
  /** Whether the shopper must confirm a pin on the map before the parent saves the address. */
  revalidateCoords: boolean;
}

export interface AddressFormProps {
  /** Receives the function that validates the form and resolves with its values. */
  onSubmit: (submitForm: SubmitAddressForm) => void;
  onFormStatusChange?: (status: AddressFormStatus) => void;
  onNextButtonChangeEnabled?: (isValid: boolean) => void;
  onLoaded?: () => void;
  /** If false, the form is hidden but keeps what was typed. */
  show: boolean;
  currentAddress?: LocalAddress | null;
  colorScheme?: CompositionColor;
}

type AddressFormContextValue = Pick<UseFormReturn<AddressFormValues>, 'control' | 'setValue' | 'setFocus'> &
  Pick<AddressFormProps, 'colorScheme'> &
  ReturnType<typeof usePostalCodeLookup> & { fetched: boolean };

const [AddressFormContext, useAddressForm] = requiredContext<AddressFormContextValue>('AddressFormProvider');
export { useAddressForm };

const resolver = yupResolver(addressSchema) as unknown as Resolver<AddressFormValues>;

export function AddressFormProvider({
  onSubmit,
  onFormStatusChange,
  onNextButtonChangeEnabled,
  onLoaded,
  show,
  currentAddress,
  colorScheme,
  children,
}: AddressFormProps & { children: ReactNode }) {
  const { company } = useApp();
  const [initial] = useState(() => ({
    values: currentAddress ? valuesOf(currentAddress) : addressDefaultValues,
    pin: coordinatesOrNull(currentAddress?.coordinates),
  }));
  const form = useForm({ defaultValues: initial.values, mode: 'all', resolver });
  const { control, setValue, setFocus, handleSubmit } = form;
  const lookup = usePostalCodeLookup(form);

  const [fetched, setFetched] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setFetched(true), 100);
    return () => clearTimeout(timer);
  }, []);

  // The saved pin only applies as long as the place is unchanged.
  const pinFor = (values: AddressFormValues) => (isSamePlace(values, initial.values) ? initial.pin : null);

  const passSubmit = useEffectEvent(() =>
    onSubmit(
      () =>
        new Promise((resolve, reject) => {
          void handleSubmit(
            (values) => resolve(withPin(values, pinFor(values))),
            () => reject(),
          )();
        }),
    ),
  );
  useEffect(() => void passSubmit(), []);

  const values = useWatch({ control }) as AddressFormValues;
  const isDirty = !isSameAddress(values, initial.values);
  // Until the lookup has completed, street and city are those of the previous postal code.
  const isValid = !lookup.isPostalCodeLoading && addressSchema.isValidSync(values);
  const revalidateCoords = Boolean(company?.filterByGeoLocalization) && !pinFor(values);

  const reportStatus = useEffectEvent((status: AddressFormStatus) => onFormStatusChange?.(status));
  useEffect(() => void reportStatus({ isDirty, isValid, revalidateCoords }), [isDirty, isValid, revalidateCoords]);
  const reportLoaded = useEffectEvent(() => onLoaded?.());
  useEffect(() => void (show && reportLoaded()), [show]);
  const reportValidity = useEffectEvent((isEnabled: boolean) => onNextButtonChangeEnabled?.(isEnabled));
  useEffect(() => void (show && reportValidity(isValid)), [show, isValid]);

  return (
    <AddressFormContext value={{ control, setValue, setFocus, colorScheme, fetched, ...lookup }}>
      {children}
    </AddressFormContext>
  );
}
