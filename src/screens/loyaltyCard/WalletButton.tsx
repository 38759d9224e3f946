/*
 * Shows the button that adds the loyalty card to the device's wallet. The card's provider supplies
 * the colours, the busy state and the press handler, so the component keeps no state of its own.
 * The wallet kind decides the look: Apple gets a bordered icon and label, and any other kind gets
 * the Google drawing without a border.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Busy } from '@/components/Busy/Busy';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { wallet } from '@/platform/wallet';
import { AddGoogleWallet } from '@/resources/images/drawings/AddGoogleWallet';
import { translate } from '@/translations';
import { useLoyaltyCard } from './LoyaltyCardProvider';

/**
 * Read once when the module loads, so the wallet kind must be known by then and later changes have
 * no effect.
 */
const isApple = wallet.kind === 'apple';

export function WalletButton() {
  const { compositeColorScheme, loading, onPress } = useLoyaltyCard();
  const { color } = compositeColorScheme;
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
      onPress={onPress}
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
