/*
 * Builds the pieces around a list's rows: item count, limit message, add button and loading
 * placeholder. The limit message and the button for a new list both compare the caller's count
 * with one constant, so the message appears exactly when the button is disabled.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable';
import { translate, type TranslationKey } from '@/translations';

/**
 * The limit is reached at 30, not beyond it: with 29 lists the button still works, with 30 it's
 * disabled.
 */
const MAX_LISTS = 30;

/**
 * Needs nothing but `items`, so it accepts any kind of list. 34 items give the translated label
 * followed by ': 34'.
 */
export const itemCount = ({ items }: { items: readonly unknown[] }) =>
  `${translate('screen.shopping_lists.items')}: ${items.length}`;

/** Explains why no more lists can be created. */
export const ListLimit = ({ count }: { count: number }) =>
  count >= MAX_LISTS && (
    <Text color="danger.color" mb="t2">
      screen.shopping_lists.limit
    </Text>
  );

export const AddMoreShoppingList = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <AddRow
    label="screen.shopping_lists.add_new_shopping_list"
    testID="addNewShoppingList"
    disabled={count >= MAX_LISTS}
    onPress={onPress}
  />
);

/** The "+" button below the rows of a list. */
export function AddRow({ label, ...props }: { label: TranslationKey } & Omit<TouchableProps, 'accessibilityLabel'>) {
  // `disabled` stays in `props`, so the spread below also passes it to `Touchable`; here it only
  // picks the color.
  const color = props.disabled ? 'gray.300' : 'gray.800';
  return (
    <Touchable
      accessibilityLabel={translate(label)}
      flexDirection="row"
      alignItems="center"
      alignSelf="center"
      gap="t3"
      p="t2"
      my="t3"
      {...props}
    >
      <Card size={36} p="t0" borderRadius={18} alignItems="center" justifyContent="center" shadowProps={{ blur: 4 }}>
        <AwesomeIcon icon="plus" color={color} />
      </Card>
      <Text fontSize="md" fontWeight="600" color={color}>
        {label}
      </Text>
    </Touchable>
  );
}

export const ShoppingListShimmer = () =>
  [0, 1].map((row) => (
    <Container key={row}>
      <Container flexDirection="row" justifyContent="space-between" py="t5">
        <Shimmer height={30} style={{ width: '60%', borderRadius: 8 }} />
        <Shimmer height={30} style={{ width: '8%', borderRadius: 8 }} />
      </Container>
      <Separator />
    </Container>
  ));
