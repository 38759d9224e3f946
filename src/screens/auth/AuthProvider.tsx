/*
 * Keeps the state that the login's forms share and decides which form comes next. A username check
 * stores its result and leads to the registration, the password form or the recovery; a completed
 * login stores the session and leaves the route. Going back is caught as the navigator is about to
 * remove the route, so that a step inside the login swaps the form instead.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef, useState, type ReactNode } from 'react';
import { useCheckConsumerHasLoginAndPasswordLazyQuery, usePasswordRecoveryChannelsLazyQuery } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer, type Consumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { AuthContext, type AuthContextValue, type CheckedUser } from './AuthContext';
import { type FormKey, previousForm } from './previousForm';
import { useRecovery, type RecoveryChannel } from './recovery/useRecovery';
import { usernameType } from './username';

/**
 * Any other action that would remove the route is passed on, even if there is an earlier form.
 */
const backActions = new Set(['GO_BACK', 'POP']);

/** Holds the login's current form, and what the forms before it have found out. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const { params, navigate, navigateHome, back } = useNavigator<'auth'>();
  const { handleLogin } = useConsumer();
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const [activeForm, setActiveForm] = useState<FormKey>(params.form === 'contacts' ? 'storeContacts' : 'usernameForm');
  const [checkedUser, setCheckedUser] = useState<CheckedUser | null>(null);
  const [selectedRecoveryChannel, setSelectedRecoveryChannel] = useState<RecoveryChannel>('email');
  const [recovery, resetRecovery] = useRecovery(checkedUser?.username ?? '');

  // With `network-only`, checking the same username twice asks the back end twice, and
  // `notifyOnNetworkStatusChange` lets `loading` turn true for the repeat as well.
  const fetchOptions = {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    onError: showUnexpectedError,
  } as const;
  const [check, { loading: isChecking }] = useCheckConsumerHasLoginAndPasswordLazyQuery(fetchOptions);
  const [fetchChannels, { data, loading: isFetchingChannels }] = usePasswordRecoveryChannelsLazyQuery(fetchOptions);
  const channels = data?.passwordRecoveryChannels;
  const canRecoveryPasswordByEmail = Boolean(channels?.email && checkedUser?.consumerHasEmail);
  const canRecoveryPasswordBySms = Boolean(channels?.sms && checkedUser?.consumerHasPhone);

  const getPasswordRecoveryChannels = async () => {
    // Without data the current form stays; `onError` has already reported the failure.
    if (!(await fetchChannels()).data) return;
    // Unless the shopper went back while the request was in flight.
    setActiveForm((form) => (form === activeForm ? 'passwordRecoveryMethodForm' : form));
  };

  const onChooseRecoveryChannel = (channel: RecoveryChannel) => {
    setSelectedRecoveryChannel(channel);
    // A shopper who gave an e-mail address as the username needn't type it again.
    const hasTypedEmail = channel === 'email' && checkedUser?.type === 'EMAIL';
    setActiveForm(hasTypedEmail ? 'confirmTokenForm' : 'passwordRecoveryConfirmMethodForm');
  };

  const onCheckConsumer = async (username: string) => {
    const result = (await check({ variables: { username } })).data?.checkConsumerHasLoginAndPassword;
    // The shopper may have opened another screen meanwhile, such as a message.
    if (!result || !navigation.isFocused()) return;
    // Comes before `setCheckedUser`, so a blocked username leaves the earlier result and the form
    // as they were.
    if (result.isBlocked) {
      return showSnackbar(translate('screen.auth.confirm_token_form.validation.blocked_user'), 'danger');
    }
    const type = usernameType(username);
    // Recovery progress belongs to one username: another one starts afresh, while checking the
    // same one again keeps it.
    if (username !== checkedUser?.username) resetRecovery();
    setCheckedUser({ ...result, username, type });
    if (!result.consumerExists) navigate('register', { type, username });
    else if (result.consumerHasPassword) setActiveForm('passwordForm');
    else await getPasswordRecoveryChannels();
  };

  // The header's and the card's buttons, the hardware back button and the browser's Back all go through the navigator,
  // so they're handled here.
  const hasLoggedIn = useRef(false);
  // Null means that no form comes before this one, and that going back leaves the login.
  const previous = previousForm(activeForm, {
    isChecked: checkedUser !== null,
    hasPassword: checkedUser?.consumerHasPassword === true,
    hasBothChannels: canRecoveryPasswordByEmail && canRecoveryPasswordBySms,
  });
  // Dispatching the intercepted action again is how React Navigation lets a prevented removal go
  // ahead.
  usePreventRemove(previous !== null, ({ data: { action } }) => {
    if (previous && !hasLoggedIn.current && backActions.has(action.type)) setActiveForm(previous);
    else navigation.dispatch(action);
  });

  const onLoggedIn: AuthContextValue['onLoggedIn'] = (session, options) => {
    const { accessToken, refreshToken, consumer } = session ?? {};
    // A session that lacks a token or the consumer counts as a failure: nothing is stored and the
    // form stays.
    if (!accessToken || !refreshToken?.token || !consumer) return showUnexpectedError();
    // The shopper may have left while the request was in flight.
    if (!navigation.isFocused()) return;
    void handleLogin(accessToken, refreshToken.token, consumer as Consumer);
    // Must be set before `back()`, which would otherwise just show the form before the password. A
    // ref, since the callback above has to see the change without waiting for a render.
    hasLoggedIn.current = true;
    // If there is no route to return to, even a redirected shopper goes to the home.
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
        isCheckingConsumer: isChecking || isFetchingChannels,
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
