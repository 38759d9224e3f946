import { storage } from '@/platform/storage';
import { uuid } from './sessionId';

const key = 'deviceId';

/** Identifies this installation by a random id of our own, never by one of the hardware. */
export function deviceId() {
  const known = storage.get(key);
  if (known) return known;
  const id = uuid();
  storage.set(key, id);
  return id;
}
