import { Container } from '@/components/Container/Container';
import { Screen, type ScreenProps } from '@/components/Screen/Screen';
import { useHeaderScheme } from '@/theme';

/** The frame of a search screen: one column for the search bar and a grid that scrolls by itself. */
export function SearchFrame({ children, ...props }: Pick<ScreenProps, 'children' | 'Footer' | 'backgroundColor'>) {
  const header = useHeaderScheme();
  return (
    <Screen noScroll noScrollContentPadding="t0" wrapSafeArea={false} bgStatusBar={header.backgroundColor} {...props}>
      <Container flex={1} width="100%" maxWidth={960} alignSelf="center">
        {children}
      </Container>
    </Screen>
  );
}
