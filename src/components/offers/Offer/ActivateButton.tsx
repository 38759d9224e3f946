/*
 * Shows the button that activates an offer, and nothing if the offer isn't activatable. The
 * activation state from the hook chooses between an outlined button that calls `activate` and a
 * disabled one that tells of the activation.
 */
import { Button } from '@/components/Button/Button';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import type { OfferRecord } from './cardType';
import { useOffer } from './OfferProvider';
import { useActivateOffer } from './useActivateOffer';
import { useCardAccent } from './useCardAccent';
import { activationText } from './wording';

export function ActivateButton() {
  const { item } = useOffer();
  return item.activatable ? <Activate item={item} /> : null;
}

/**
 * A component of its own, so that the activation hook doesn't run for offers without a button.
 */
function Activate({ item }: { item: OfferRecord }) {
  const { activate, activated, activated_at } = useActivateOffer(item);
  const accent = useCardAccent();
  // Empty until activated, which makes the label and the visible text fall back to their own
  // translations.
  const text = activated ? activationText(activated_at) : '';
  const textProps = activated ? ({ fontWeight: '500', color: 'gray.700' } as const) : ({ fontWeight: '600' } as const);
  return (
    <Button
      testID="activateOffer_button"
      accessibilityLabel={text || translate('accessibility.component.offer.activate_discount')}
      disabled={Boolean(activated)}
      {...(!activated && { bgColor: 'white', borderWidth: 1, borderColor: accent })}
      mb="t1"
      px="t1"
      py="t0"
      onPress={activate}
    >
      <Text raw textAlign="center" {...textProps}>
        {text || translate('screen.club_offers_activatable.activate_discount')}
      </Text>
    </Button>
  );
}
