import type { ComponentType } from 'react';
import type { FormKey } from './backWalk';
import { PasswordForm } from './PasswordForm';
import { StoreContacts } from './StoreContacts';
import { UsernameForm } from './UsernameForm';

export const forms: Partial<Record<FormKey, ComponentType>> = {
  usernameForm: UsernameForm,
  passwordForm: PasswordForm,
  // Until a new password can be asked for here, the store helps.
  passwordRecoveryMethodForm: StoreContacts,
  storeContacts: StoreContacts,
};
