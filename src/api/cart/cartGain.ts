import type { ApolloClient } from '@apollo/client';
import { askAnew } from '@/client/askAnew';
import { CART_QUERY } from '@/api/cart/Cart';
import type { CartQuery } from '@/api/types.generated';

type Line = NonNullable<NonNullable<CartQuery['cart']>['cartItems']>[number];
type Test = (product: Line['product']) => boolean;

const quantitiesIn = (answer: CartQuery | null) =>
  answer && new Map(answer.cart?.cartItems?.map(({ product, quantity }) => [product.id, quantity]));

/**
 * The trace of a change that puts several products into the cart: it was made if the cart gained one of them. Not each,
 * since the back end leaves out what is sold out or has reached its limit. `findProducts` is asked afterwards only.
 */
export const cartGain =
  <Data, Variables>(done: Data, findProducts: (variables: Variables, client: ApolloClient) => Promise<Test>) =>
  async (variables: Variables, client: ApolloClient) => {
    const shown = [...client.getObservableQueries('active')].find(({ options }) => options.query === CART_QUERY);
    if (!shown) return undefined;
    const cart = { query: CART_QUERY, variables: shown.variables as { storeId: string } };
    const ask = () => askAnew(client, cart.query, cart.variables);

    // Another phone may have changed the cart since this one was told of it.
    const before = quantitiesIn(await ask().catch(() => client.readQuery(cart)));
    if (!before) return undefined;
    return async () => {
      const [now, isMeant] = await Promise.all([ask(), findProducts(variables, client)]);
      const hasGained = ({ product, quantity }: Line) => isMeant(product) && quantity > (before.get(product.id) ?? 0);
      return now.cart?.cartItems?.some(hasGained) ? done : undefined;
    };
  };
