import type { CheckConsumerHasLoginAndPasswordQuery, LoginMutation } from '@/api/types.generated';
import { requiredContext } from '@/utils/requiredContext';
import type { FormKey } from './previousForm';
import type { Recovery, RecoveryChannel } from './recovery/useRecovery';
import type { UsernameType } from './username';

export type CheckedUser = NonNullable<CheckConsumerHasLoginAndPasswordQuery['checkConsumerHasLoginAndPassword']> & {
  /** The username as it was sent to the back end. */
  username: string;
  type: UsernameType;
};

export interface AuthContextValue extends Recovery {
  activeForm: FormKey;
  onChangeActiveForm: (form: FormKey) => void;
  /** Goes back to the previous form, or leaves the login. */
  onPressBackButton: () => void;

  checkedUser: CheckedUser | null;
  /** Looks up how this shopper can log in, and opens the next form or the registration. */
  onCheckConsumer: (username: string) => Promise<void>;
  isCheckingConsumer: boolean;

  /** Another screen sent the shopper here, and they return to it after the login. */
  redirecting: boolean;
  /** Stores the new session and leaves the login: back if `redirecting` or `returns`, otherwise to the home. */
  onLoggedIn: (session: LoginMutation['login'], options?: { returns: boolean }) => void;

  getPasswordRecoveryChannels: () => Promise<void>;
  canRecoveryPasswordByEmail: boolean;
  canRecoveryPasswordBySms: boolean;
  /** Opens the form that requests a code by this channel. */
  onChooseRecoveryChannel: (channel: RecoveryChannel) => void;
  selectedRecoveryChannel: RecoveryChannel;
}

export const [AuthContext, useAuth] = requiredContext<AuthContextValue>('AuthProvider');
