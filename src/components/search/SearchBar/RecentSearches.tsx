/*
 * Lists the recent terms that contain the typed text, with the match in bold, and searches the one
 * that is pressed. The terms, the text and the handler come from the search bar's context, so it
 * must be rendered inside `SearchBarProvider`.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { keyboard } from '@/platform/keyboard';
import { matchesOf } from './recentTerms';
import { useSearchBar } from './SearchBarProvider';

/**
 * Shared by the outer and the nested text, so that the match differs in weight alone.
 */
const textProps = { fontSize: 'md', color: 'gray.600' } as const;

/**
 * An empty field matches each term at index 0, so the full list shows with nothing in bold.
 */
export function RecentSearches() {
  const { search, recentSearches, onRecentSearchClick } = useSearchBar();
  return (
    <Container bg="white" px="t4" py="t3" mb="t2" {...keyboard.keepsFocus}>
      <Text role="heading" fontSize="md" fontWeight="600" mb="t1">
        component.recent_searches.title
      </Text>
      {matchesOf(recentSearches, search).map(({ term, before, after }) => (
        <Touchable
          key={term}
          accessibilityLabel={term}
          onPress={() => onRecentSearchClick(term)}
          flexDirection="row"
          alignItems="center"
          gap="t3"
          minHeight={44}
        >
          <AwesomeIcon icon="clock" type="regular" size="md" color="gray.600" />
          <Text {...textProps} flex={1} numberOfLines={1}>
            {before}
            <Text {...textProps} fontWeight="700">
              {/* In an array, because `Text` would translate a lone string and parse its "**" as bold. */}
              {[search]}
            </Text>
            {after}
          </Text>
        </Touchable>
      ))}
    </Container>
  );
}
