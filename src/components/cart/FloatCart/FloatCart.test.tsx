import type { ApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { useApolloClient } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import {
  ADD_OR_UPDATE_CART_ITEM_MUTATION,
  CART_QUERY,
  PRODUCTS_LIST_QUERY,
  REFRESH_ACCESS_TOKEN_MUTATION,
} from '@/api';
import { GraphClientProvider } from '@/client/GraphClientProvider';
import { deliveryModeChangeRequiredReactiveVar } from '@/client/local/persistedVariables';
import { ConsumerContext } from '@/state/consumer/ConsumerContext';
import { leaveLoggedIn } from '@/testing/logIn';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { FloatCart } from './FloatCart';

withSandbox();

const storeId = '9101';
const navigate = jest.fn();
let client: ApolloClient;
function Client({ onReady }: { onReady: (client: ApolloClient) => void }) {
  const client = useApolloClient();
  useEffect(() => onReady(client), [client, onReady]);
  return null;
}
const keep = (ready: ApolloClient) => void (client = ready);

const shop = (consumerData: object | null) => (
  <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>
    <Client onReady={keep} />
    <NavigationContext value={{ navigate } as never}>
      <ConsumerContext value={{ favoriteStore: { ecommerceId: storeId }, consumerData } as never}>
        <FloatCart />
      </ConsumerContext>
    </NavigationContext>
  </GraphClientProvider>
);

test('shows the known cart, asks for nothing itself and leads to the cart or to the delivery choice', async () => {
  await leaveLoggedIn();
  await render(shop({ id: '1001' }));
  const fill = (quantity: number) =>
    act(async () => {
      const data = { storeId, productId, quantity };
      await client.mutate({ mutation: ADD_OR_UPDATE_CART_ITEM_MUTATION, variables: { data } });
      await client.query({ query: CART_QUERY, variables: { storeId }, fetchPolicy: 'network-only' });
    });
  const products = await client.query({
    query: PRODUCTS_LIST_QUERY,
    variables: { storeId, search: 'Queijo', page: 1, pageSize: 1 },
  });
  const productId = products.data!.ecommerceProducts!.products[0]!.id;
  expect(screen.queryByRole('button')).toBeNull();
  expect(sandbox.log().some(({ operation }) => operation === 'Cart')).toBe(false);

  await fill(1);
  await fireEvent.press(await screen.findByRole('button', { name: /^Seu carrinho: R\$ [\d,]+, 1 item$/ }));
  expect(navigate).toHaveBeenLastCalledWith('cart', {}, { pop: true });

  await fill(2);
  await act(async () => void deliveryModeChangeRequiredReactiveVar(true));
  await fireEvent.press(await screen.findByRole('button', { name: /, 2 itens$/ }));
  expect(navigate).toHaveBeenLastCalledWith('delivery_mode', { showWarning: true }, { pop: true });

  await screen.rerender(shop(null));
  await waitFor(() => expect(screen.queryByRole('button')).toBeNull());
});
