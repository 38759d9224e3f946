import { getRandomValues } from 'expo-crypto';

/** Returns a version 4 UUID. `crypto.randomUUID` is missing in browsers on pages without HTTPS. */
export function uuid() {
  const bytes = getRandomValues(new Uint8Array(16));
  bytes[6] = (bytes[6]! & 0x0f) | 0x40;
  bytes[8] = (bytes[8]! & 0x3f) | 0x80;
  const digits = [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

/** Identifies one run of the app. */
export const sessionId = uuid();
