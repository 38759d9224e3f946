import type {
  CheckConsumerHasLoginAndPasswordQuery,
  LoginMutation,
  PasswordRecoveryChannelsQuery,
} from '@/api/types.generated';
import { requiredContext } from '@/utils/requiredContext';
import type { FormKey } from './backWalk';
import type { UsernameType } from './username';

export type CheckedUser = NonNullable<CheckConsumerHasLoginAndPasswordQuery['checkConsumerHasLoginAndPassword']> & {
  /** As the back end was asked for it. */
  username: string;
  type: UsernameType;
};

export type RecoveryChannel = 'email' | 'sms';

/** What the forms for a new password learn on their way. */
export interface PasswordRecoveryInfo {
  consumerId?: string;
  email?: string;
  requestId?: string;
  messageSent?: boolean;
  sms?: string;
  recoveryCode?: string;
}

export interface AuthContextValue {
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
  /** Opens the session that the back end answered with, and leaves the login. */
  onLoggedIn: (answer: LoginMutation['login']) => void;

  getPasswordRecoveryChannels: () => Promise<void>;
  availableRecoveryChannels?: PasswordRecoveryChannelsQuery['passwordRecoveryChannels'];
  canRecoveryPasswordByEmail: boolean;
  canRecoveryPasswordBySms: boolean;
  selectedRecoveryChannel: RecoveryChannel | '';
  onChangeSelectedRecoveryChannel: (channel: RecoveryChannel) => void;
  passwordRecoveryInfo: PasswordRecoveryInfo | null;
  onChangePasswordRecoveryInfo: (info: PasswordRecoveryInfo | null) => void;
  /** The seconds until another code can be asked for. */
  recoveryRetryAfter: Record<RecoveryChannel, number>;
  onChangeRecoveryRetryAfter: (seconds: Record<RecoveryChannel, number>) => void;
}

export const [AuthContext, useAuth] = requiredContext<AuthContextValue>('AuthProvider');
