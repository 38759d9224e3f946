export type FormKey =
  | 'usernameForm'
  | 'passwordForm'
  | 'passwordRecoveryMethodForm'
  | 'passwordRecoveryConfirmMethodForm'
  | 'confirmTokenForm'
  | 'newPasswordForm'
  | 'storeContacts';

interface Shopper {
  isChecked: boolean;
  hasPassword: boolean;
  /** Whether recovery codes can be sent by e-mail as well as by SMS. */
  hasBothChannels: boolean;
}

/** Returns the form to which Back leads, or null if it leaves the login. */
export function previousForm(form: FormKey, { isChecked, hasPassword, hasBothChannels }: Shopper): FormKey | null {
  const entryForm = hasPassword ? 'passwordForm' : 'usernameForm';
  switch (form) {
    case 'usernameForm':
      return null;
    case 'passwordForm':
      return 'usernameForm';
    case 'passwordRecoveryMethodForm':
      return entryForm;
    case 'passwordRecoveryConfirmMethodForm':
    case 'confirmTokenForm':
      return hasBothChannels ? 'passwordRecoveryMethodForm' : entryForm;
    case 'newPasswordForm':
      return 'passwordRecoveryConfirmMethodForm';
    case 'storeContacts':
      return isChecked ? entryForm : null;
  }
}
