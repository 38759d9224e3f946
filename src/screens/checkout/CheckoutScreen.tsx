/*
 * Gives the checkout screens a common frame, scrolling and colours. Each mounted frame also counts
 * as an open step for the card records, so a checkout screen without it wouldn't keep the card
 * alive.
 */
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { Screen, type ScreenProps } from '@/components/Screen/Screen';
import { Text } from '@/components/Text/Text';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { readingColumn, useTheme } from '@/theme';
import { useCardRecordsLifetime } from './cardRecords';

/** The frame of the three checkout screens. It opens the login if the session ends. */
export function CheckoutScreen(props: ScreenProps) {
  useRedirectToLogin();
  useCardRecordsLifetime();
  const { space } = useTheme();
  const paddingBottom = space.t4 + useUncoveredInsets().bottom;
  // The bottom inset is added to the scrolled content instead of a safe area around it. The
  // caller's props come last: its own ScrollViewProps would replace these whole, padding included.
  return (
    <Screen
      wrapSafeArea={false}
      ScrollViewProps={{ contentContainerStyle: { ...readingColumn, flexGrow: 1, padding: space.t4, paddingBottom } }}
      bgStatusBar="client.primary.backgroundColor"
      backgroundColor="backgroundDefault"
      {...props}
    />
  );
}

export const StepTitle = ({ children }: { children: string }) => (
  <Text role="heading" fontSize="md" fontWeight="600" textAlign="center">
    {children}
  </Text>
);
