import type { autoCompleteName as onPhones } from './autoCompleteName';

/** React Native for Web passes the phones' values on unchanged. */
export const autoCompleteName: typeof onPhones = (name) => (name === 'birthdate-full' ? ('bday' as typeof name) : name);
