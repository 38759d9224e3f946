/*
 * Turns products into a grid of cards under a header that sums up the search. Paging, refreshing
 * and loading states pass straight through to the grid, which asks for more products near the end
 * of the list. Nothing is kept here: the caller owns the products and the total.
 */
import { Grid } from '@/components/Grid/Grid';
import type { ListProps } from '@/components/List/List';
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { Text } from '@/components/Text/Text';
import type { CartProduct } from '@/state/cart/CartContext';
import { useBreakpointValue } from '@/theme/useBreakpointValue';
import { translate } from '@/translations';
import { Product } from '../Product/Product';
import { ProductShimmer } from '../Product/ProductShimmer';

/**
 * What the header shows. The total can be larger than the number of products loaded so far.
 */
interface Results {
  /** On all pages together. */
  totalFound?: number | null;
  searchedText?: string | null;
  selectedCategory?: string | null;
}

type ProductListProps = Results &
  Pick<ListProps<CartProduct>, 'loading' | 'loadingMore' | 'hasPageFailed' | 'onRefresh' | 'isRefreshing'> & {
    products: readonly CartProduct[];
    onGetMore: () => void;
  };

/**
 * Outside the component, so that the grid gets the same function on every render.
 */
const renderCard = (product: CartProduct) => <Product product={product} />;

/** The same product may appear again on a later page. */
const keyOf = ({ id }: CartProduct, index: number) => `${id}-${index}`;

/** Search results as cards, below a line with their number. */
export const ProductList = ({ products, totalFound, searchedText, selectedCategory, ...props }: ProductListProps) => (
  <Grid
    {...props}
    testID="productList"
    items={products}
    renderItem={renderCard}
    keyExtractor={keyOf}
    header={<Header totalFound={totalFound} searchedText={searchedText} selectedCategory={selectedCategory} />}
    placeholder={<ProductShimmer />}
    empty={null}
    // Cards are slow to render: two screens' worth on either side is enough for quick scrolling.
    windowSize={5}
    // Counted in rows, not in cards.
    initialNumToRender={3}
    onEndReachedThreshold={0.2}
    px="t4"
    pt="t3"
    pb={useUncoveredInsets().bottom + 60}
  />
);

/**
 * Leaves out the number while the total is unknown, but still shows the plural wording. A total of
 * 0 is shown, in normal weight.
 */
function Header({ totalFound, searchedText, selectedCategory }: Results) {
  const textProps = { fontSize: useBreakpointValue({ base: 'sm', sm: 'md' }), color: 'gray.600' } as const;
  // Returns nothing for a missing or empty text, so a search without a category has no dangling
  // "in". The spaces around the word are part of the string, as the pieces join into one line.
  const quoted = (word: 'for' | 'in', text?: string | null) =>
    text ? (
      <>
        {` ${translate(`component.product_list.header.${word}`)} `}
        <Text {...textProps} fontStyle="italic">
          <>{`"${text}"`}</>
        </Text>
      </>
    ) : null;

  return (
    <Text {...textProps} testID="productListHeader" aria-live="polite" numberOfLines={1} mb="t3">
      {totalFound != null && (
        <Text raw {...textProps} fontWeight={totalFound > 0 ? '700' : '400'}>{`${totalFound} `}</Text>
      )}
      {translate(`component.product_list.header.${totalFound === 1 ? 'result' : 'results'}`)}
      {quoted('for', searchedText)}
      {quoted('in', selectedCategory)}
    </Text>
  );
}
