/*
 * Starts from a complete natural person and a complete company, and empties one required field at
 * a time. Both null and an empty string count as missing.
 */
import type { Consumer } from '@/state/consumer/ConsumerContext';
import { hasMissingFields } from './missingFields';

const person = { personType: 'NATURAL', phone: '19999990000', birthDate: '1990-01-31', gender: 'FEMALE' };
const company = { personType: 'LEGAL', phone: '1935550100', email: 'cantina@example.com', name: 'Cantina' };

// In the last row the person type is null: the company's fields apply then, and they are complete.
test.each([
  [person, false],
  [{ ...person, phone: '' }, true],
  [{ ...person, birthDate: null }, true],
  [{ ...person, gender: null }, true],
  [company, false],
  [{ ...company, email: null }, true],
  [{ ...company, name: '' }, true],
  [{ ...company, personType: null }, false],
])('%j lacks something: %s', (consumer, isMissing) =>
  expect(hasMissingFields(consumer as unknown as Consumer)).toBe(isMissing),
);
