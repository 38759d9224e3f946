import { Button } from '@/components/Button/Button';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { useNavigator } from '@/hooks/useNavigator';

export function NotFound() {
  const { navigate } = useNavigator();
  return (
    <NegativeScreen
      title="screen.offer_details.not_found.title"
      subtitle="screen.offer_details.not_found.subtitle"
      subtitleStyle={{ fontSize: 'md' }}
      afterComponent={
        <Button onPress={() => navigate('club_offers', { type: 'general' })}>
          screen.offer_details.not_found.see_other
        </Button>
      }
    />
  );
}
