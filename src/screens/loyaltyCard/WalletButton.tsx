import { useState } from 'react';
import { OperatingSystemType, useLoyaltyCardLazyQuery } from '@/api';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Busy } from '@/components/Busy/Busy';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useSnackBar } from '@/hooks/useSnackBar';
import { wallet } from '@/platform/wallet';
import { AddGoogleWallet } from '@/resources/images/drawings/AddGoogleWallet';
import type { Color } from '@/theme';
import { translate } from '@/translations';

const isApple = wallet.kind === 'apple';

function useOpenInWallet() {
  const { showSnackbar } = useSnackBar();
  const [loading, setLoading] = useState(false);
  const [askForPass] = useLoyaltyCardLazyQuery();

  const addToWallet = async () => {
    const deviceOsType = isApple ? OperatingSystemType.IOS : OperatingSystemType.ANDROID;
    const { data, error } = await askForPass({ variables: { deviceOsType } });
    if (error) console.warn('Error: no pass was issued');
    if (!data) return;
    const pass = data.loyaltyCard?.url;
    if (!pass) return showSnackbar(translate('screen.loyalty_card.error'), 'danger');
    const outcome = await wallet.add(pass);
    if (outcome === 'held') showSnackbar(translate('screen.loyalty_card.already_added'), 'info');
    if (outcome === 'failed') console.warn('Error: the wallet did not take the pass');
  };

  const openInWallet = async () => {
    setLoading(true);
    await addToWallet();
    setLoading(false);
  };
  return { loading, openInWallet };
}

export function WalletButton({ color }: { color: Color }) {
  const { loading, openInWallet } = useOpenInWallet();
  return (
    <Touchable
      testID="getPassWalletModal"
      accessibilityLabel={translate('screen.loyalty_card.button')}
      aria-busy={loading}
      minHeight={50}
      justifyContent="center"
      borderRadius={8}
      borderWidth={isApple ? 1 : 0}
      borderColor={color}
      onPress={openInWallet}
    >
      <Busy
        busy={loading}
        color={color}
        style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 }}
      >
        {isApple ? (
          <>
            <AwesomeIcon icon="wallet" size="2xl" color={color} />
            <Text flexShrink={1} fontSize="md" fontWeight="600" color={color}>
              screen.loyalty_card.button
            </Text>
          </>
        ) : (
          <AddGoogleWallet width="100%" />
        )}
      </Busy>
    </Touchable>
  );
}
