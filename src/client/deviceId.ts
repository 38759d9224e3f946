import { storage } from '@/platform/storage';
import { uuid } from './sessionId';

const key = 'deviceId';

/** Returns a random id of this installation: our own, never one of the hardware. */
export function deviceId() {
  const saved = storage.get(key);
  if (saved) return saved;
  const id = uuid();
  storage.set(key, id);
  return id;
}
