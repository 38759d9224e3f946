import type { CreateConsumerInput } from '@/api/types.generated';
import { pinOf, type AddressFormValues } from '@/components/addresses/AddressForm/values';
import {
  consumerDataParser,
  type ConsumerFormValues,
  type PersonKind,
} from '@/components/consumer/ConsumerForm/values';
import { masks } from '@/utils/masks';

export interface Registration {
  kind: PersonKind;
  consumer: ConsumerFormValues;
  address: AddressFormValues;
  password: string;
}

/** Without an id, even if the form was filled from a saved address: the account gets a new one. */
function addressEntry(address: AddressFormValues) {
  const { street, number, complement, neighborhood, federativeUnit, type } = address;
  return {
    ...{ street, number, complement, neighborhood, federativeUnit, type },
    postalCode: masks.onlyNumbers(address.postalCode),
    cityId: String(address.cityId),
    // Always sent: without them the back end may refuse the account. Zeros stand for a place that nobody knows.
    coordinates: pinOf(address) ?? { lat: 0, lng: 0 },
    main: true,
  };
}

/** What the steps collected, as the back end takes it. */
export function newAccount({ kind, consumer, address, password }: Registration): Omit<CreateConsumerInput, 'source'> {
  const data = consumerDataParser(kind, consumer);
  return {
    landline: null,
    ...data,
    gender: data.gender ?? 'U',
    phone: data.phone || null,
    personType: kind === 'legal' ? 'LEGAL' : 'NATURAL',
    documentNo: masks.onlyNumbers(kind === 'legal' ? consumer.cnpj : consumer.cpf),
    email: consumer.email,
    password,
    addresses: [addressEntry(address)],
  };
}
