import type { autoCompleteName as onPhones } from './autoCompleteName';

/** React Native for Web passes the value on unchanged, but browsers have another name for the full date of birth. */
export const autoCompleteName: typeof onPhones = (name) => (name === 'birthdate-full' ? ('bday' as typeof name) : name);
