import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';

interface ErrorWrapperProps {
  /** Puts red text in a white box, for a coloured screen. */
  customBackground: boolean;
  children: ReactNode;
}

export const ErrorWrapper = ({ customBackground, children }: ErrorWrapperProps) =>
  customBackground ? (
    <Container alignSelf="flex-start" bg="white" borderRadius={4} px="t3/2" py="t1/2">
      {children}
    </Container>
  ) : (
    children
  );
