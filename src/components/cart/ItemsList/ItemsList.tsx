/*
 * Shows lines in a card, with placeholders while loading, an optional limit and an optional
 * subtotal. Whether the list can collapse is worked out anew from the props on each render, and
 * only the shopper's choice to expand is kept as state. New data therefore leaves an expanded list
 * expanded. The card itself stays in place during loading, as the placeholders replace only its
 * content.
 */
import { Fragment, useState, type ReactNode } from 'react';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { currency } from '@/utils/currency';
import { Item } from './Item';
import type { ListedLine } from './line';
import { ShimmerCartItems } from './ShimmerCartItems';

export interface ItemsListProps {
  /**
   * The id is the React key of a line, so it must be unique within the list.
   */
  itemsList?: (ListedLine & { id: string })[];
  isLoading?: boolean;
  /** How many lines show while the list is collapsed, by default all of them. */
  itemsLimit?: number;
  /**
   * Neither 0 nor undefined shows the subtotal section.
   */
  subTotal?: number;
  /** Shown under the subtotal, and only with it. */
  children?: ReactNode;
}

/** A read-only list of the products in a cart or an order. */
export function ItemsList({ itemsList = [], isLoading = false, itemsLimit = 0, subTotal, children }: ItemsListProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  // With a limit of 2, three lines can collapse, but two can't, as the button would reveal
  // nothing. The default limit of 0 turns collapsing off.
  const isCollapsible = itemsLimit > 0 && itemsList.length > itemsLimit;
  // Cuts from the end, so the first lines keep their places when the list expands.
  const lines = isCollapsible && !isExpanded ? itemsList.slice(0, itemsLimit) : itemsList;

  // The title, the button and the subtotal are inside the placeholder wrapper too, so none of them
  // shows before loading is over. A list that's empty after loading leaves the title and, if
  // given, the subtotal.
  return (
    <Card p="t4">
      <ShimmerCartItems visible={!isLoading}>
        <Text fontWeight="600" mb="t4">
          component.items_list.title
        </Text>
        {lines.map((line, index) => (
          <Fragment key={line.id}>
            {index > 0 && <Separator my="t3" />}
            <Item item={line} />
          </Fragment>
        ))}
        {isCollapsible && (
          <Touchable
            accessibilityLabel={undefined}
            aria-expanded={isExpanded}
            alignSelf="center"
            flexDirection="row"
            alignItems="center"
            gap="t2"
            mt="t4"
            pb="t1"
            hitSlop={12}
            borderBottomWidth={1}
            borderBottomColor="gray.800"
            onPress={() => setIsExpanded(!isExpanded)}
          >
            <Text>{isExpanded ? 'component.items_list.show_less_button' : 'component.items_list.show_all_button'}</Text>
            <AwesomeIcon icon={isExpanded ? 'chevron-up' : 'chevron-down'} size="xs" />
          </Touchable>
        )}
        {subTotal ? (
          <>
            <Separator my="t4" />
            <Container flexDirection="row" flexWrap="wrap" justifyContent="space-between" columnGap="t4">
              <Text fontSize="md" fontWeight="600">
                component.items_list.sub_total_label
              </Text>
              <Text raw fontSize="md" fontWeight="600">
                {currency(subTotal)}
              </Text>
            </Container>
            {children}
          </>
        ) : null}
      </ShimmerCartItems>
    </Card>
  );
}
