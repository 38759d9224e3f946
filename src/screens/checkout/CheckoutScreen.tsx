import { Screen, type ScreenProps } from '@/components/Screen/Screen';
import { Text } from '@/components/Text/Text';
import { useCardRecordsLifetime } from './cardRecords';

/** The frame of the checkout's three screens. */
export function CheckoutScreen(props: ScreenProps) {
  useCardRecordsLifetime();
  return <Screen bgStatusBar="client.primary.backgroundColor" backgroundColor="backgroundDefault" {...props} />;
}

export const StepTitle = ({ children }: { children: string }) => (
  <Text role="heading" fontSize="md" fontWeight="600" textAlign="center">
    {children}
  </Text>
);
