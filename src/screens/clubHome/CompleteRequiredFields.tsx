import type { ReactNode } from 'react';
import { Button } from '@/components/Button/Button';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { useApp } from '@/state/app/AppContext';
import { isProfileOptional } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { hasMissingFields } from './missingFields';

const BottomSheet = deferredPart(() =>
  import('@/components/BottomSheet/BottomSheet').then(({ BottomSheet }) => BottomSheet),
);

/** Sends a shopper to the profile for what it lacks, and stays until it's there. Its children wait that long. */
export function CompleteRequiredFields({ children }: { children?: ReactNode }) {
  const { consumerData } = useConsumer();
  const { configuration } = useApp();
  const { navigate } = useNavigator();
  if (!consumerData || !hasMissingFields(consumerData) || isProfileOptional(configuration)) return children;

  return (
    <BottomSheet open title="screen.auth.update_sheet.title" enableDynamicSizing isClosable={false} onClose={() => {}}>
      <Text mb="t6">screen.auth.update_sheet.description</Text>
      <Button testID="updateButton" onPress={() => navigate('my_profile')}>
        screen.auth.update_sheet.confirm
      </Button>
    </BottomSheet>
  );
}
