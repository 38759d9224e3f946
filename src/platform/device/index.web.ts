/*
 * Derives the device from the browser's user agent, once, when the module loads.
 */
import type { Device } from './types';

type System = Pick<Device, 'os' | 'osVersion'>;

/** In a phone's browser, the phone's own system counts. */
function systemOf(userAgent: string): System {
  const android = /Android (\d+)/.exec(userAgent);
  if (android) return { os: 'android', osVersion: android[1]! };
  const ios = /(?:iPhone|iPad|iPod).* OS (\d+(?:_\d+)*)/.exec(userAgent);
  // `CPU iPhone OS 17_5 like Mac OS X` gives 17.5.
  if (ios) return { os: 'ios', osVersion: ios[1]!.replaceAll('_', '.') };
  return { os: null, osVersion: '' };
}

/**
 * Without a `navigator`, the empty text matches neither pattern, so `os` is null.
 */
const system = systemOf(globalThis.navigator?.userAgent ?? '');
export const device: Device = { ...system, osLevel: system.osVersion, model: 'Web', appVersion: '' };
