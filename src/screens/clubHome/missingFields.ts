import { EcommercePersonType } from '@/api/enums.generated';
import type { Consumer } from '@/state/consumer/ConsumerContext';

const required = {
  person: ['phone', 'birthDate', 'gender'],
  company: ['phone', 'email', 'name'],
} as const satisfies Record<string, (keyof Consumer)[]>;

/** Whether the record lacks a field that the club requires. */
export const hasMissingFields = (consumer: Consumer) =>
  required[consumer.personType === EcommercePersonType.NATURAL ? 'person' : 'company'].some((name) => !consumer[name]);
