import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef, useState, type ReactNode } from 'react';
import { useCheckConsumerHasLoginAndPasswordLazyQuery, usePasswordRecoveryChannelsLazyQuery } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer, type Consumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { AuthContext, type AuthContextValue, type CheckedUser } from './AuthContext';
import { formBefore, type FormKey } from './backWalk';
import { useRecovery, type RecoveryChannel } from './recovery/useRecovery';
import { usernameType } from './username';

const backActions = new Set(['GO_BACK', 'POP']);

/** Knows which form of the login shows, and what the forms before it found out. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const { params, navigate, navigateHome, back } = useNavigator<'auth'>();
  const { handleLogin } = useConsumer();
  const { showSnackbar, tellUnexpected } = useSnackBar();
  const [activeForm, setActiveForm] = useState<FormKey>(params.form === 'contacts' ? 'storeContacts' : 'usernameForm');
  const [checkedUser, setCheckedUser] = useState<CheckedUser | null>(null);
  const [selectedRecoveryChannel, setSelectedRecoveryChannel] = useState<RecoveryChannel>('email');
  const [recovery, resetRecovery] = useRecovery(checkedUser?.username ?? '');

  const fresh = { fetchPolicy: 'network-only', notifyOnNetworkStatusChange: true, onError: tellUnexpected } as const;
  const [check, { loading: isChecking }] = useCheckConsumerHasLoginAndPasswordLazyQuery(fresh);
  const [askChannels, { data, loading: isAsking }] = usePasswordRecoveryChannelsLazyQuery(fresh);
  const channels = data?.passwordRecoveryChannels;
  const canRecoveryPasswordByEmail = Boolean(channels?.email && checkedUser?.consumerHasEmail);
  const canRecoveryPasswordBySms = Boolean(channels?.sms && checkedUser?.consumerHasPhone);

  const getPasswordRecoveryChannels = async () => {
    if (!(await askChannels()).data) return;
    // Not for a shopper who went back while the answer was on its way.
    setActiveForm((form) => (form === activeForm ? 'passwordRecoveryMethodForm' : form));
  };

  const onChooseRecoveryChannel = (channel: RecoveryChannel) => {
    setSelectedRecoveryChannel(channel);
    // A shopper who gave an e-mail address as the username needn't type it again.
    const isKnown = channel === 'email' && checkedUser?.type === 'EMAIL';
    setActiveForm(isKnown ? 'confirmTokenForm' : 'passwordRecoveryConfirmMethodForm');
  };

  const onCheckConsumer = async (username: string) => {
    const found = (await check({ variables: { username } })).data?.checkConsumerHasLoginAndPassword;
    // The shopper may have opened something else meanwhile, such as a message.
    if (!found || !navigation.isFocused()) return;
    if (found.isBlocked) {
      return showSnackbar(translate('screen.auth.confirm_token_form.validation.blocked_user'), 'danger');
    }
    const type = usernameType(username);
    if (username !== checkedUser?.username) resetRecovery();
    setCheckedUser({ ...found, username, type });
    if (!found.consumerExists) navigate('register', { type, username });
    else if (found.consumerHasPassword) setActiveForm('passwordForm');
    else await getPasswordRecoveryChannels();
  };

  // Every way back (the header's, the card's, the phone's and the browser's) asks the navigator, and is answered here.
  const isDone = useRef(false);
  const before = formBefore(activeForm, {
    isChecked: checkedUser !== null,
    hasPassword: checkedUser?.consumerHasPassword === true,
    hasBothChannels: canRecoveryPasswordByEmail && canRecoveryPasswordBySms,
  });
  usePreventRemove(before !== null, ({ data: { action } }) => {
    if (before && !isDone.current && backActions.has(action.type)) setActiveForm(before);
    else navigation.dispatch(action);
  });

  const onLoggedIn: AuthContextValue['onLoggedIn'] = (answer, options) => {
    const { accessToken, refreshToken, consumer } = answer ?? {};
    if (!accessToken || !refreshToken?.token || !consumer) return tellUnexpected();
    // The shopper may have left while the answer was on its way.
    if (!navigation.isFocused()) return;
    void handleLogin(accessToken, refreshToken.token, consumer as Consumer);
    isDone.current = true;
    if ((options?.returns || params.redirecting) && navigation.canGoBack()) back();
    else navigateHome();
  };

  return (
    <AuthContext
      value={{
        activeForm,
        onChangeActiveForm: setActiveForm,
        onPressBackButton: back,
        checkedUser,
        onCheckConsumer,
        isCheckingConsumer: isChecking || isAsking,
        redirecting: params.redirecting === true,
        onLoggedIn,
        getPasswordRecoveryChannels,
        canRecoveryPasswordByEmail,
        canRecoveryPasswordBySms,
        selectedRecoveryChannel,
        onChooseRecoveryChannel,
        ...recovery,
      }}
    >
      {children}
    </AuthContext>
  );
}
