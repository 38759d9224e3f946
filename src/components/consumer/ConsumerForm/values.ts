import type { EcommerceUserGender } from '@/api/enums.generated';
import type { Consumer } from '@/state/consumer/ConsumerContext';
import { masks } from '@/utils/masks';

export type PersonKind = 'natural' | 'legal';

const naturalPersonDefaultValues = {
  cpf: '',
  completeName: '',
  /** "dd/MM/yyyy" */
  birthDate: '',
  phoneNumber: '',
  gender: 'U' as EcommerceUserGender | '',
};

const legalPersonDefaultValues = {
  cnpj: '',
  socialReason: '',
  stateRegistration: '',
  telephone: '',
  cell: '',
};

/**
 * The values as the fields show them. One object serves both kinds, because a form can switch from one to the other.
 */
export const consumerDefaultValues = { email: '', ...naturalPersonDefaultValues, ...legalPersonDefaultValues };

export type ConsumerFormValues = typeof consumerDefaultValues;

export const kindOf = ({ personType }: Pick<Consumer, 'personType'>): PersonKind =>
  personType === 'LEGAL' ? 'legal' : 'natural';

// A birth date is a calendar day. It's never converted to a point in time, which a time zone could shift.
const formatConsumerDate = (day: string) => day.split('T')[0]!.split('-').reverse().join('/');
const birthDateParser = (typed: string) => typed.split('/').reverse().join('-') || null;

export const documentValues = (kind: PersonKind, document: string) =>
  kind === 'legal' ? { cnpj: masks.cnpj(document) } : { cpf: masks.cpf(document) };

/** Converts a shopper's record to the form's values. */
export function valuesOf(consumer: Consumer): ConsumerFormValues {
  const kind = kindOf(consumer);
  const name = consumer.name ?? '';
  const phone = masks.phone(consumer.phone ?? '');
  return {
    ...consumerDefaultValues,
    ...documentValues(kind, consumer.documentNo ?? ''),
    // Old records may have spaces around it, with which it's invalid.
    email: consumer.email?.trim() ?? '',
    ...(kind === 'legal'
      ? {
          socialReason: name,
          stateRegistration: consumer.stateRegistration ?? '',
          telephone: masks.phone(consumer.landline ?? ''),
          cell: phone,
        }
      : {
          completeName: name,
          birthDate: formatConsumerDate(consumer.birthDate ?? ''),
          phoneNumber: phone,
          gender: consumer.gender ?? '',
        }),
  };
}

const naturalConsumerDataParser = (values: ConsumerFormValues) => ({
  name: values.completeName,
  phone: masks.onlyNumbers(values.phoneNumber),
  birthDate: birthDateParser(values.birthDate),
  ...(values.gender && { gender: values.gender }),
});

const legalConsumerDataParser = (values: ConsumerFormValues) => ({
  name: values.socialReason,
  phone: masks.onlyNumbers(values.cell),
  landline: masks.onlyNumbers(values.telephone) || null,
  // The back end may only take digits, but an unchanged value may be a word, such as "ISENTO".
  stateRegistration: masks.onlyNumbers(values.stateRegistration) || values.stateRegistration || null,
  gender: 'U' as const,
});

/** Converts the form's values for the back end, for a new account as well as for a change. */
export const consumerDataParser = (kind: PersonKind, values: ConsumerFormValues) =>
  kind === 'legal' ? legalConsumerDataParser(values) : naturalConsumerDataParser(values);
