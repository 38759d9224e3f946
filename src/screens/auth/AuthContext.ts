import type { CheckConsumerHasLoginAndPasswordQuery, LoginMutation } from '@/api/types.generated';
import { requiredContext } from '@/utils/requiredContext';
import type { FormKey } from './backWalk';
import type { Recovery, RecoveryChannel } from './recovery/useRecovery';
import type { UsernameType } from './username';

export type CheckedUser = NonNullable<CheckConsumerHasLoginAndPasswordQuery['checkConsumerHasLoginAndPassword']> & {
  /** As the back end was asked for it. */
  username: string;
  type: UsernameType;
};

export interface AuthContextValue extends Recovery {
  activeForm: FormKey;
  onChangeActiveForm: (form: FormKey) => void;
  /** To the form before this one, or out of the login. */
  onPressBackButton: () => void;

  checkedUser: CheckedUser | null;
  /** Finds out how this shopper gets in, and leads on. */
  onCheckConsumer: (username: string) => Promise<void>;
  isCheckingConsumer: boolean;

  /** Another screen sent the shopper here and gets them back. */
  redirecting: boolean;
  /** Opens the session that the back end answered with, and leaves the login: home, unless it `returns`. */
  onLoggedIn: (answer: LoginMutation['login'], options?: { returns: boolean }) => void;

  getPasswordRecoveryChannels: () => Promise<void>;
  canRecoveryPasswordByEmail: boolean;
  canRecoveryPasswordBySms: boolean;
  /** Leads to the form that asks for a code on this channel. */
  onChooseRecoveryChannel: (channel: RecoveryChannel) => void;
  selectedRecoveryChannel: RecoveryChannel;
}

export const [AuthContext, useAuth] = requiredContext<AuthContextValue>('AuthProvider');
