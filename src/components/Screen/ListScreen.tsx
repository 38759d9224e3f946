import { useHeaderScheme } from '@/theme';
import { Screen, type ScreenProps } from './Screen';

/** The frame for content that scrolls by itself, from edge to edge, below a header in the retailer's colours. */
export function ListScreen(props: ScreenProps) {
  const header = useHeaderScheme();
  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      backgroundColor="backgroundDefault"
      bgStatusBar={header.backgroundColor}
      {...props}
    />
  );
}
