import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { Text } from '@/components/Text/Text';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';

/** The screen around the lists, or around a single one, which redirects to the login when the session ends. */
export function ListFrame({ children }: { children: ReactNode }) {
  useRedirectToLogin();
  return (
    <Screen noScroll noScrollContentPadding="t0" backgroundColor="white" bgStatusBar="client.primary.backgroundColor">
      {children}
    </Screen>
  );
}

export const ListName = ({ name }: { name: string }) => (
  <Container bg="white" py="t4">
    <Text raw role="heading" fontSize="md" fontWeight="600" textAlign="center">
      {name}
    </Text>
  </Container>
);
