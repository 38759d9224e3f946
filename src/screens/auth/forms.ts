/*
 * Links each form key to the component that draws it, so that navigation can work with plain keys.
 */
import type { ComponentType } from 'react';
import type { FormKey } from './previousForm';
import { PasswordForm } from './PasswordForm';
import { ConfirmTokenForm } from './recovery/ConfirmTokenForm';
import { NewPasswordForm } from './recovery/NewPasswordForm';
import { PasswordRecoveryConfirmMethodForm } from './recovery/PasswordRecoveryConfirmMethodForm';
import { PasswordRecoveryMethodForm } from './recovery/PasswordRecoveryMethodForm';
import { StoreContacts } from './StoreContacts';
import { UsernameForm } from './UsernameForm';

/**
 * The Record type makes this list complete: a key added to FormKey without a component here, or a
 * misspelt one, fails to compile.
 */
export const forms: Record<FormKey, ComponentType> = {
  usernameForm: UsernameForm,
  passwordForm: PasswordForm,
  passwordRecoveryMethodForm: PasswordRecoveryMethodForm,
  passwordRecoveryConfirmMethodForm: PasswordRecoveryConfirmMethodForm,
  confirmTokenForm: ConfirmTokenForm,
  newPasswordForm: NewPasswordForm,
  storeContacts: StoreContacts,
};
