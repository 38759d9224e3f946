/*
 * Shows the message in the browser's own dialog, which blocks the page until it's dismissed.
 */
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (message) => window.alert(message);
