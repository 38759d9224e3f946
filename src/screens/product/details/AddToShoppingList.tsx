/*
 * Offers a logged-in shopper the lists to which a product can be added. It loads the lists to
 * choose the button's label and icon, and leaves the choice of a list to what `useShoppingList`
 * opens.
 */
import { useShoppingListsQuery } from '@/api';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { useShoppingList } from '@/components/lists/useShoppingList';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';

/** A button that opens the shopper's lists. Its label says whether one has the product already. */
export function AddToShoppingList({ modelId }: { modelId: string }) {
  const showShoppingLists = useShoppingList([modelId], { productModelId: modelId });
  // Asks the server on mount, as the lists may have changed elsewhere. Later reads go to the cache
  // first, so a change written there can update the label without another request.
  const { data } = useShoppingListsQuery({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' });
  // Undefined until the lists arrive, which gives the label for a product that is on no list.
  const isOnAnyList = data?.shoppingLists?.some(({ items }) => items?.some((item) => item.modelId === modelId));
  const label = translate(isOnAnyList ? 'screen.shopping_lists.add_to_new_lists' : 'screen.shopping_lists.add_to_list');

  // The arrow function keeps the press event from being passed on as an argument.
  return (
    <Button variant="cancel" testID="add_to_list" accessibilityLabel={label} onPress={() => showShoppingLists()}>
      <Container flexDirection="row" alignItems="center" gap="t2">
        <AwesomeIcon icon={isOnAnyList ? 'list-check' : 'list'} size="md" color="gray.500" />
        <Text raw fontSize="md" fontWeight="500" color="gray.500">
          {label}
        </Text>
      </Container>
    </Button>
  );
}
