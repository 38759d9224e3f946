import type { ReactNode } from 'react';
import { useHeaderScheme } from '@/theme';
import { FixedHeader } from './FixedHeader';
import { Screen, type ScreenProps } from './Screen';

/** A `Screen` for content that scrolls by itself, from edge to edge, below a header in the retailer's colours. */
export function ListScreen({
  fixedHeader,
  children,
  ...props
}: ScreenProps & { /** Stays above the content. */ fixedHeader?: ReactNode }) {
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
      {fixedHeader ? <FixedHeader header={fixedHeader}>{children}</FixedHeader> : children}
    </Screen>
  );
}
