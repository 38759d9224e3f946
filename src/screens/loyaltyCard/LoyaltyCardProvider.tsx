/*
 * Gives the loyalty card's screen its shared state: the header's colours and the request for a
 * wallet pass. A press on the wallet button fetches a pass for the device's system, hands it to
 * the wallet and tells the shopper if it was there already or none was issued. The provider also
 * colours the navigation header, and refreshes the client's data when the card loses focus.
 */
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState, type ReactNode } from 'react';
import { OperatingSystemType, useLoyaltyCardLazyQuery } from '@/api';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { refreshAfterPurchase } from '@/hooks/refreshAfterPurchase';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSnackBar } from '@/hooks/useSnackBar';
import { wallet } from '@/platform/wallet';
import { useHeaderScheme, type ColorPair } from '@/theme';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

function useOpenInWallet() {
  const { showSnackbar } = useSnackBar();
  // A counter, because a second tap starts a second request, which aborts the first.
  const [requestCount, setRequestCount] = useState(0);
  const [fetchPass] = useLoyaltyCardLazyQuery();

  const addToWallet = async () => {
    const deviceOsType = wallet.kind === 'apple' ? OperatingSystemType.IOS : OperatingSystemType.ANDROID;
    const { data, error } = await fetchPass({ variables: { deviceOsType } });
    // The error itself stays out of the log, because its message might quote the pass or its link;
    // the same goes for the wallet's failure below.
    if (error) console.warn('Error: no pass was issued');
    // Without data, the run ends with no message from here. The one below is for an answer that
    // came but holds no pass.
    if (!data) return;
    const pass = data.loyaltyCard?.url;
    if (!pass) return showSnackbar(translate('screen.loyalty_card.error'), 'danger');
    const outcome = await wallet.add(pass);
    if (outcome === 'alreadyAdded') showSnackbar(translate('screen.loyalty_card.already_added'), 'info');
    if (outcome === 'failed') console.warn('Error: the wallet did not take the pass');
  };

  const openInWallet = async () => {
    // Updater functions, because `requestCount` in this closure is as old as the render that made
    // it. Two quick taps count up to 2; when one is done, 1 is left and the button still shows as
    // loading.
    setRequestCount((count) => count + 1);
    await addToWallet();
    setRequestCount((count) => count - 1);
  };
  return { loading: requestCount > 0, onPress: openInWallet };
}

type LoyaltyCardValue = ReturnType<typeof useOpenInWallet> & { compositeColorScheme: ColorPair };

export const [LoyaltyCardContext, useLoyaltyCard] = requiredContext<LoyaltyCardValue>('LoyaltyCardProvider');

/** The whole screen uses the colours of the retailer's header. */
export function LoyaltyCardProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { backgroundColor, color } = useHeaderScheme();

  useModalHeader();
  // A layout effect sets the options before the screen is painted, so the header doesn't flash in
  // other colours.
  useLayoutEffect(
    // A tab's title would be that of its button.
    () => navigation.setOptions({ title: '', headerStyle: { backgroundColor }, headerTintColor: color }),
    [navigation, backgroundColor, color],
  );

  // Shoppers leave the card after paying.
  useOnFocus(() => () => void refreshAfterPurchase(client));

  // The hook is called here, once for the screen, so that everything below the provider sees the
  // same `loading`.
  const value = { ...useOpenInWallet(), compositeColorScheme: { backgroundColor, color } };
  return <LoyaltyCardContext value={value}>{children}</LoyaltyCardContext>;
}
