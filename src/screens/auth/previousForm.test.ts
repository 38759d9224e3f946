/*
 * Runs previousForm over a table of form, shopper and expected result, where null means that Back
 * leaves the login. The three shoppers differ in whether they are checked and have a password,
 * which decides between passwordForm and usernameForm as the fallback.
 */
import { type FormKey, previousForm } from './previousForm';

const unchecked = { isChecked: false, hasPassword: false, hasBothChannels: false };
const withPassword = { isChecked: true, hasPassword: true, hasBothChannels: false };
const withoutPassword = { isChecked: true, hasPassword: false, hasBothChannels: false };

// A row that needs both channels spreads a shopper and overrides hasBothChannels, so the shared
// constants stay unchanged for the other rows.
test.each<[FormKey, typeof unchecked, FormKey | null]>([
  ['usernameForm', unchecked, null],
  ['usernameForm', withPassword, null],
  ['passwordForm', withPassword, 'usernameForm'],
  ['passwordRecoveryMethodForm', withPassword, 'passwordForm'],
  ['passwordRecoveryMethodForm', withoutPassword, 'usernameForm'],
  ['passwordRecoveryConfirmMethodForm', { ...withPassword, hasBothChannels: true }, 'passwordRecoveryMethodForm'],
  ['passwordRecoveryConfirmMethodForm', withPassword, 'passwordForm'],
  ['confirmTokenForm', withoutPassword, 'usernameForm'],
  ['newPasswordForm', withPassword, 'passwordRecoveryConfirmMethodForm'],
  ['storeContacts', unchecked, null],
  ['storeContacts', withPassword, 'passwordForm'],
  ['storeContacts', withoutPassword, 'usernameForm'],
])('back from %s for %j leads to %s', (form, shopper, expected) => expect(previousForm(form, shopper)).toBe(expected));
