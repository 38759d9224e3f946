import type { autoCompleteName as onPhones } from './autoCompleteName';

/** React Native for Web hands the phones' names on as they are. */
export const autoCompleteName: typeof onPhones = (name) => (name === 'birthdate-full' ? ('bday' as typeof name) : name);
