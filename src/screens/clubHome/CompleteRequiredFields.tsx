import type { ReactNode } from 'react';
import { Button } from '@/components/Button/Button';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { useApp } from '@/state/app/AppContext';
import { isProfileOptional } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { HoldingSheet } from './HoldingSheet';
import { hasMissingFields } from './missingFields';

/** Sends a shopper to the profile for what it lacks, and stays until it's there. Its children wait that long. */
export function CompleteRequiredFields({ children }: { children?: ReactNode }) {
  const { consumerData } = useConsumer();
  const { configuration } = useApp();
  const { navigate } = useNavigator();
  if (!consumerData || !hasMissingFields(consumerData) || isProfileOptional(configuration)) return children;

  return (
    <HoldingSheet title="screen.auth.update_sheet.title">
      <Text mb="t6">screen.auth.update_sheet.description</Text>
      <Button testID="updateButton" onPress={() => navigate('my_profile')}>
        screen.auth.update_sheet.confirm
      </Button>
    </HoldingSheet>
  );
}
