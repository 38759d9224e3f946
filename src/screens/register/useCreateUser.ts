import { useNavigation } from '@react-navigation/native';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { EcommerceSource, useCreateUserMutation } from '@/api';
import { cacheAccess } from '@/client/cache';
import { deviceId } from '@/client/deviceId';
import { SCREEN_OPEN } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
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
  const { supportBiometric, prepareCredential } = useBiometric();
  const { sendEvent, sendStandardEvent } = useFacebook();
  const [send] = useCreateUserMutation();

  const createUser = async (registration: Registration, useBiometric: boolean) => {
    const settleCredential = await prepareCredential(useBiometric, translate('component.biometric.register'));
    const account = newAccount(registration);
    const isInShop = cacheAccess.readQuery(SCREEN_OPEN)?.screenOpen === ScreenOpenTypes.Ecommerce;
    const { data } = await send({
      variables: {
        data: { ...account, source: isInShop ? EcommerceSource.ECOMMERCE : EcommerceSource.QZR },
        acceptedTerms: terms.map(({ type, version }) => ({ type, version, imei: deviceId() })),
      },
    });
    // The shopper may have left while the answer was on its way.
    if (!data || !navigation.isFocused()) return;
    const { accessToken, refreshToken, consumer } = data.createConsumer ?? {};
    if (!accessToken || !refreshToken?.token || !consumer) throw new Error('The answer holds no session');

    const username = params.type === 'EMAIL' ? account.email : account.documentNo;
    await settleCredential({ username, password: registration.password });
    void handleLogin(accessToken, refreshToken.token, consumer as Consumer);
    navigateHome();
    sendEvent({ eventName: EVENTS.CREATE_ACCOUNT, args: [{ Realizou: 'Criou Conta' }] });
    sendStandardEvent('CompletedRegistration', { RegistrationMethod: 'Email' });
  };

  return { createUser, hasBiometric: supportBiometric };
}
