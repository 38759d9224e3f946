/*
 * Acts as a gate in the chain of sheets: it returns either its children or a sheet whose button
 * opens the profile.
 */
import type { ReactNode } from 'react';
import { Button } from '@/components/Button/Button';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { useApp } from '@/state/app/AppContext';
import { isProfileOptional } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { BlockingSheet } from './BlockingSheet';
import { hasMissingFields } from './missingFields';

/** Asks for the required fields that the shopper's profile lacks. Its children don't render until they're filled in. */
export function CompleteRequiredFields({ children }: { children?: ReactNode }) {
  const { consumerData } = useConsumer();
  const { configuration } = useApp();
  const { navigate } = useNavigator();
  // Without consumer data there's nothing to check yet, so the children render. They also render
  // if the configuration makes the profile optional, even when fields are missing. No state is
  // kept: the sheet goes as soon as the consumer's data is complete.
  if (!consumerData || !hasMissingFields(consumerData) || isProfileOptional(configuration)) return children;

  return (
    <BlockingSheet title="screen.auth.update_sheet.title">
      <Text mb="t6">screen.auth.update_sheet.description</Text>
      <Button testID="updateButton" onPress={() => navigate('my_profile')}>
        screen.auth.update_sheet.confirm
      </Button>
    </BlockingSheet>
  );
}
