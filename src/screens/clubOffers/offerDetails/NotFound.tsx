/*
 * Tells the user that the offer was not found and offers a way to the general club offers instead.
 */
import { Button } from '@/components/Button/Button';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { useNavigator } from '@/hooks/useNavigator';

export function NotFound() {
  const { back, navigate } = useNavigator();
  /** The offers take this screen's place, or Back would lead here again. */
  const openOthers = () => {
    // The order matters: after `navigate`, `back` would close the offers just opened instead of
    // this screen.
    back();
    navigate('club_offers', { type: 'general' });
  };
  return (
    <NegativeScreen
      title="screen.offer_details.not_found.title"
      subtitle="screen.offer_details.not_found.subtitle"
      subtitleStyle={{ fontSize: 'md' }}
      afterComponent={<Button onPress={openOthers}>screen.offer_details.not_found.see_other</Button>}
    />
  );
}
