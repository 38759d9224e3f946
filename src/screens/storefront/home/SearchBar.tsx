/*
 * Draws a rounded button with a search icon and a placeholder, and opens the search screen with an
 * empty query. Nothing is typed here, so it keeps no state.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { readingColumn } from '@/theme';
import { translate } from '@/translations';

/** Looks like an input, but opens the search screen. */
export function SearchBar() {
  const { navigate } = useNavigator();
  // The label goes through translate because it must be finished text, while Text is given the key
  // itself. Both use the same key, so what is read aloud matches what is seen.
  return (
    <Touchable
      testID="homeSearch"
      accessibilityLabel={translate('screen.home.search_product_placeholder')}
      {...readingColumn}
      minHeight={44}
      flexDirection="row"
      alignItems="center"
      gap="t3"
      px="t4"
      bg="white"
      border="1px solid gray.300"
      borderRadius={99}
      pressedOpacity={0.85}
      onPress={() => navigate('search', { q: '' })}
    >
      <AwesomeIcon icon="search" size="md" color="gray.500" />
      <Text fontSize="md" color="gray.600" numberOfLines={1}>
        screen.home.search_product_placeholder
      </Text>
    </Touchable>
  );
}
