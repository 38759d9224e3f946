/*
 * A browser has no native modules, so callers get undefined here.
 */
import type { AntiFraud } from './types';

export const ClearSaleBridge: AntiFraud = undefined;
