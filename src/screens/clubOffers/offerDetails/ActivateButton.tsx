/*
 * Draws the button that activates the discount of the current offer, and nothing for offers that
 * cannot be activated. The offer comes from context; `useActivateOffer` supplies both the press
 * handler and the activated state, from which the colours, the label and the disabled flag follow.
 * Once activated, the button also shows the time of activation.
 */
import { useFacebook } from '@/analytics/useFacebook';
import { EVENTS } from '@/analytics/events';
import { Button } from '@/components/Button/Button';
import { useOffer } from '@/components/offers/Offer/OfferProvider';
import { useActivateOffer } from '@/components/offers/Offer/useActivateOffer';
import { useCardAccent } from '@/components/offers/Offer/useCardAccent';
import { Text } from '@/components/Text/Text';
import { useColorScheme, useTheme } from '@/theme';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';

export function ActivateButton() {
  const { item } = useOffer();
  const name = item.name ?? '';
  const { sendEvent, sendStandardEvent } = useFacebook();
  const { productCards } = useTheme().components;
  const scheme = useColorScheme().composeClientColors(productCards);
  const accent = useCardAccent();
  const { activate, activated, activated_at } = useActivateOffer(item, () => {
    sendEvent({ eventName: EVENTS.OFFER_ACTIVATE, args: [{ Item: name }] });
    sendStandardEvent('AdClick', { Content: EVENTS.OFFER_ACTIVATE, Description: name });
  });
  // This return has to stay below the hooks: React needs the same hooks on every render, even if
  // `activatable` changes.
  if (!item.activatable) return null;

  // The pattern gives a text such as "31/03/25 - 10:15". If the result is empty, the second text
  // is left out and `trim` removes the trailing space from the label.
  const activationTime = dateHelper.formatFromString(activated_at, 'dd/MM/yy - HH:mm');
  const activatedText = translate('screen.club_offers_activatable.activated_discount');
  return (
    <Button
      testID="activateOffer_button"
      accessibilityLabel={
        activated
          ? `${activatedText} ${activationTime}`.trim()
          : translate('accessibility.component.offer.activate_discount')
      }
      disabled={Boolean(activated)}
      bgColor={scheme?.backgroundColor}
      // On white cards the button is white too, and needs a border.
      {...(!activated && { borderWidth: 1, borderColor: accent })}
      py={10}
      mt={24}
      onPress={activate}
    >
      <Text fontWeight="500" color={activated ? 'gray.700' : scheme?.color}>
        {activated
          ? 'screen.club_offers_activatable.activated_discount'
          : 'screen.club_offers_activatable.activate_discount'}
      </Text>
      {activated && activationTime ? (
        <Text raw fontWeight="500" color="gray.700">
          {activationTime}
        </Text>
      ) : null}
    </Button>
  );
}
