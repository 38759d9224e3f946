import { useNavigation } from '@react-navigation/native';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { EcommerceSource, useCreateUserMutation } from '@/api';
import { cacheAccess } from '@/client/cache';
import { deviceId } from '@/client/deviceId';
import { SCREEN_OPEN } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
import { readTokens } from '@/client/tokens';
import { useBiometric } from '@/hooks/useBiometric';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer, type Consumer } from '@/state/consumer/ConsumerContext';
import type { Term } from '@/state/consumer/usePendingTerms';
import { translate } from '@/translations';
import { newAccount, type Registration } from './newAccount';

/** Opens the account and its session, and leads home. `createUser` rejects when there is none. */
export function useCreateUser(terms: readonly Term[]) {
  const navigation = useNavigation();
  const { params, navigateHome } = useNavigator<'register'>();
  const { handleLogin } = useConsumer();
  const { supportBiometric, keepCredential, deleteCredential } = useBiometric();
  const { sendEvent, sendStandardEvent } = useFacebook();
  const [send] = useCreateUserMutation();

  const createUser = async (registration: Registration, useBiometric: boolean) => {
    const account = newAccount(registration);
    const username = params.type === 'EMAIL' ? account.email : account.documentNo;
    const credential = { username, password: registration.password };
    // Who wants the login kept but shows neither finger nor face has second thoughts.
    if (useBiometric && !(await keepCredential(credential, translate('component.biometric.register')))) return;
    const { token } = readTokens();
    const isInShop = cacheAccess.readQuery(SCREEN_OPEN)?.screenOpen === ScreenOpenTypes.Ecommerce;
    const { data } = await send({
      variables: {
        data: { ...account, source: isInShop ? EcommerceSource.ECOMMERCE : EcommerceSource.QZR },
        acceptedTerms: terms.map(({ type, version }) => ({ type, version, imei: deviceId() })),
      },
    }).catch(async (error) => {
      if (useBiometric) await deleteCredential();
      throw error;
    });
    // Somebody may have logged in elsewhere while the answer was on its way.
    if (!data || readTokens().token !== token) return;
    const { accessToken, refreshToken, consumer } = data.createConsumer ?? {};
    if (!accessToken || !refreshToken?.token || !consumer) throw new Error('The answer holds no session');

    if (supportBiometric && !useBiometric) await deleteCredential();
    void handleLogin(accessToken, refreshToken.token, consumer as Consumer);
    // A message may have opened over the form meanwhile: she stays there, and the way back leads home.
    if (navigation.isFocused()) navigateHome();
    else navigation.addListener('focus', navigateHome);
    sendEvent({ eventName: EVENTS.CREATE_ACCOUNT, args: [{ Realizou: 'Criou Conta' }] });
    sendStandardEvent('CompletedRegistration', { RegistrationMethod: 'Email' });
  };

  return { createUser, hasBiometric: supportBiometric };
}
