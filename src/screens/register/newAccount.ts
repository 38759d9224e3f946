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

/** Returns the address without an id, even if a saved one prefilled the form: the back end creates a new record. */
function addressEntry(address: AddressFormValues) {
  const { street, number, complement, neighborhood, federativeUnit, type } = address;
  return {
    ...{ street, number, complement, neighborhood, federativeUnit, type },
    postalCode: masks.onlyNumbers(address.postalCode),
    cityId: String(address.cityId),
    // Always sent, because the back end may refuse the account without them. Zeros mean an unknown place.
    coordinates: pinOf(address) ?? { lat: 0, lng: 0 },
    main: true,
  };
}

/** Returns the mutation's input for what the steps collected. */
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
