/*
 * Checks formBefore with a table: each row holds a form, a shopper and the expected form, or null
 * where the way back leaves the login. All seven form keys occur at least once.
 */
import { formBefore, type FormKey } from './backWalk';

const stranger = { isChecked: false, hasPassword: false, hasBothChannels: false };
const member = { isChecked: true, hasPassword: true, hasBothChannels: false };
const newcomer = { isChecked: true, hasPassword: false, hasBothChannels: false };

// The two rows for passwordRecoveryConfirmMethodForm differ just in hasBothChannels: with both
// channels the choice of channel comes first, otherwise the way back skips it.
test.each<[FormKey, typeof stranger, FormKey | null]>([
  ['usernameForm', stranger, null],
  ['usernameForm', member, null],
  ['passwordForm', member, 'usernameForm'],
  ['passwordRecoveryMethodForm', member, 'passwordForm'],
  ['passwordRecoveryMethodForm', newcomer, 'usernameForm'],
  ['passwordRecoveryConfirmMethodForm', { ...member, hasBothChannels: true }, 'passwordRecoveryMethodForm'],
  ['passwordRecoveryConfirmMethodForm', member, 'passwordForm'],
  ['confirmTokenForm', newcomer, 'usernameForm'],
  ['newPasswordForm', member, 'passwordRecoveryConfirmMethodForm'],
  ['storeContacts', stranger, null],
  ['storeContacts', member, 'passwordForm'],
  ['storeContacts', newcomer, 'usernameForm'],
])('back from %s for %j leads to %s', (form, shopper, before) => expect(formBefore(form, shopper)).toBe(before));
