import { device } from '@/platform/device';

/**
 * Whether the app may edit a word while it's typed. Android's keyboards compose it over several changes: an edit in
 * between interrupts that, and parts of the word are written again.
 */
export const canEditWords = () => device.os !== 'android';
