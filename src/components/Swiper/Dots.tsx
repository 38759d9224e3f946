/*
 * Renders a row of pressable dots, one per title, and reports the index of a pressed one to its
 * parent, which owns the current page. A dot without a title is announced by its number, counted
 * from 1.
 */
import { Container } from '@/components/Container/Container';
import { Touchable } from '@/components/Touchable/Touchable';
import { useColorScheme, useTheme } from '@/theme';

interface DotsProps {
  titles: string[];
  current: number;
  onPress: (page: number) => void;
}

/** The page indicator. Each dot opens its page. */
export function Dots({ titles, current, onPress }: DotsProps) {
  const { composition } = useTheme().colors.client;
  const activeColor = useColorScheme().composeClientColors({ colorScheme: composition })?.backgroundColor;
  // A single page needs no indicator. The hooks stand above this return because they must run in
  // the same order whether or not there are dots to show.
  if (titles.length < 2) return null;
  return (
    <Container flexDirection="row" justifyContent="center">
      {titles.map((title, page) => (
        <Touchable
          key={page}
          accessibilityLabel={title || String(page + 1)}
          aria-selected={page === current}
          alignItems="center"
          justifyContent="center"
          width={24}
          height={44}
          onPress={() => onPress(page)}
        >
          <Container size={10} borderRadius={5} bg={page === current ? activeColor : 'gray.300'} />
        </Touchable>
      ))}
    </Container>
  );
}
