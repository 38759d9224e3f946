/*
 * Catalogue entries for the list in its states, fed with products from the shop's query. The
 * wrapper turns products into lines and passes the story's args last, so they replace the derived
 * lines or loading state.
 */
import { useProductsListQuery } from '@/api';
import { Button } from '@/components/Button/Button';
import { ItemsList, type ItemsListProps } from './ItemsList';

/** Lines with products of the shop. */
function ItemsListStory(props: ItemsListProps) {
  const { data } = useProductsListQuery({ variables: { storeId: '9101', search: 'queijo', page: 1, pageSize: 5 } });
  // The position varies the cases: the first line has the fractional quantity 0.45, the second a
  // price 100 times as high and a variant, the third no image. From the second on, the quantity is
  // the position counted from 1.
  const itemsList = data?.ecommerceProducts?.products.map((product, index) => ({
    id: product.id,
    price: (product.price ?? 0) * (index === 1 ? 100 : 1),
    quantity: index ? index + 1 : 0.45,
    variant: index === 1 ? { name: 'Fatiado' } : null,
    product: { ...product, image: index === 2 ? null : product.image },
  }));
  return <ItemsList itemsList={itemsList} isLoading={!data} {...props} />;
}

export default { title: 'ItemsList', component: ItemsListStory };

export const Basic = {};
export const Collapsed = { args: { itemsLimit: 2 } };
export const WithSubtotal = {
  args: { itemsLimit: 3, subTotal: 1234.56, children: <Button mt="t4">Comprar de novo</Button> },
};
export const Loading = { args: { isLoading: true } };
export const Empty = { args: { itemsList: [] } };
