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

/** Creates the account, logs in and goes home. `createUser` rejects if that fails, but not if the shopper cancels. */
export function useCreateUser(terms: readonly Term[]) {
  const navigation = useNavigation();
  const { params, navigateHome } = useNavigator<'register'>();
  const { handleLogin } = useConsumer();
  const { supportBiometric, saveCredential, deleteCredential } = useBiometric();
  const { sendEvent, sendStandardEvent } = useFacebook();
  const [send] = useCreateUserMutation();

  const createUser = async (registration: Registration, useBiometric: boolean) => {
    const account = newAccount(registration);
    const username = params.type === 'EMAIL' ? account.email : account.documentNo;
    const credential = { username, password: registration.password };
    // A shopper who wants the login saved but cancels the biometric prompt may not want the account any more.
    if (useBiometric && !(await saveCredential(credential, translate('component.biometric.register')))) return;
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
    // The shopper may have logged in on another screen while the request was in flight.
    if (!data || readTokens().token !== token) return;
    const { accessToken, refreshToken, consumer } = data.createConsumer ?? {};
    if (!accessToken || !refreshToken?.token || !consumer) throw new Error('The response has no session');

    if (supportBiometric && !useBiometric) await deleteCredential();
    void handleLogin(accessToken, refreshToken.token, consumer as Consumer);
    // Another screen may have opened on top meanwhile: the shopper stays there, and Back leads home.
    if (navigation.isFocused()) navigateHome();
    else navigation.addListener('focus', navigateHome);
    sendEvent({ eventName: EVENTS.CREATE_ACCOUNT, args: [{ Realizou: 'Criou Conta' }] });
    sendStandardEvent('CompletedRegistration', { RegistrationMethod: 'Email' });
  };

  return { createUser, hasBiometric: supportBiometric };
}
