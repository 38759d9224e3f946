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
  /** Could choose between the channels for a new password. */
  hasBothChannels: boolean;
}

/** The form to which the way back leads; null where it leaves the login. */
export function formBefore(form: FormKey, { isChecked, hasPassword, hasBothChannels }: Shopper): FormKey | null {
  const entrance = hasPassword ? 'passwordForm' : 'usernameForm';
  switch (form) {
    case 'usernameForm':
      return null;
    case 'passwordForm':
      return 'usernameForm';
    case 'passwordRecoveryMethodForm':
      return entrance;
    case 'passwordRecoveryConfirmMethodForm':
    case 'confirmTokenForm':
      return hasBothChannels ? 'passwordRecoveryMethodForm' : entrance;
    case 'newPasswordForm':
      return 'passwordRecoveryConfirmMethodForm';
    case 'storeContacts':
      return isChecked ? entrance : null;
  }
}
