import { storage } from '@/platform/storage';
import { uuid } from './sessionId';

const key = 'deviceId';

/** Tells this installation from others. Our own number, never one of the hardware. */
export function deviceId() {
  const known = storage.get(key);
  if (known) return known;
  const id = uuid();
  storage.set(key, id);
  return id;
}
