import type { ReactNode } from 'react';
import { useHeaderScheme } from '@/theme';
import { Headed } from './Headed';
import { Screen, type ScreenProps } from './Screen';

/** The frame for content that scrolls by itself, from edge to edge, below a header in the retailer's colours. */
export function ListScreen({ head, children, ...props }: ScreenProps & { /** Stays above it. */ head?: ReactNode }) {
  const header = useHeaderScheme();
  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      backgroundColor="backgroundDefault"
      bgStatusBar={header.backgroundColor}
      {...props}
    >
      {head ? <Headed head={head}>{children}</Headed> : children}
    </Screen>
  );
}
