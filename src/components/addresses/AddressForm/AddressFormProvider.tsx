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

/** Rejects without a reason when a rule fails: the fields show why. */
export type SubmitAddressForm = () => Promise<AddressFormValues>;

export interface AddressFormStatus {
  isDirty: boolean;
  isValid: boolean;
  /** The host must have a pin confirmed before it saves. */
  revalidateCoords: boolean;
}

export interface AddressFormProps {
  /** Hands over the function that gives the values. */
  onSubmit: (submitForm: SubmitAddressForm) => void;
  onFormStatusChange?: (status: AddressFormStatus) => void;
  onNextButtonChangeEnabled?: (isValid: boolean) => void;
  onLoaded?: () => void;
  /** Hidden, it keeps what was typed. */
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
  const [start] = useState(() => ({
    values: currentAddress ? valuesOf(currentAddress) : addressDefaultValues,
    pin: coordinatesOrNull(currentAddress?.coordinates),
  }));
  const form = useForm({ defaultValues: start.values, mode: 'all', resolver });
  const { control, setValue, setFocus, handleSubmit } = form;
  const lookup = usePostalCodeLookup(form);

  const [fetched, setFetched] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setFetched(true), 100);
    return () => clearTimeout(timer);
  }, []);

  // The old pin marks the old place only.
  const pinFor = (values: AddressFormValues) => (isSamePlace(values, start.values) ? start.pin : null);

  const handOver = useEffectEvent(() =>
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
  useEffect(() => void handOver(), []);

  const values = useWatch({ control }) as AddressFormValues;
  const isDirty = !isSameAddress(values, start.values);
  // Until the lookup has answered, street and city are those of the former postal code.
  const isValid = !lookup.isPostalCodeLoading && addressSchema.isValidSync(values);
  const revalidateCoords = Boolean(company?.filterByGeoLocalization) && !pinFor(values);

  const tellStatus = useEffectEvent((status: AddressFormStatus) => onFormStatusChange?.(status));
  useEffect(() => void tellStatus({ isDirty, isValid, revalidateCoords }), [isDirty, isValid, revalidateCoords]);
  const tellShown = useEffectEvent(() => onLoaded?.());
  useEffect(() => void (show && tellShown()), [show]);
  const tellValidity = useEffectEvent((isEnabled: boolean) => onNextButtonChangeEnabled?.(isEnabled));
  useEffect(() => void (show && tellValidity(isValid)), [show, isValid]);

  return (
    <AddressFormContext value={{ control, setValue, setFocus, colorScheme, fetched, ...lookup }}>
      {children}
    </AddressFormContext>
  );
}
