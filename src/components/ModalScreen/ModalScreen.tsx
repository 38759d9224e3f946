import type { ReactNode } from 'react';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { IsHiddenContext } from '@/components/Layer/IsHiddenContext';
import { NoConnection } from '@/components/NoConnection/NoConnection';
import { Separator } from '@/components/Separator/Separator';
import { useConnection } from '@/state/connection/ConnectionContext';

interface ModalScreenProps {
  /** Replaces the default layout, which spreads the content from top to bottom. */
  containerProps?: ContainerProps;
  children?: ReactNode;
}

/** The white body of a screen that opens as a modal. */
export function ModalScreen({ children, containerProps = { justifyContent: 'space-between' } }: ModalScreenProps) {
  const { isOnline } = useConnection();
  const body = { flex: 1, bg: 'white', px: 't4', pb: 't8' } as const;
  return (
    <>
      {!isOnline && (
        <Container {...body}>
          <Separator />
          <NoConnection />
        </Container>
      )}
      {/* Stays mounted, with what was typed in it. */}
      <Container {...body} {...containerProps} {...(!isOnline && { display: 'none' })}>
        <Separator />
        <IsHiddenContext value={!isOnline}>{children}</IsHiddenContext>
      </Container>
    </>
  );
}
