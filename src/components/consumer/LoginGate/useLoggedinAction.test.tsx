/*
 * Takes one guest through a button that prompts and one that doesn't, within a real navigator and
 * bottom sheet, and then logs her in. The steps share one client, one screen and the mock `add`,
 * so their order matters: each visit to the login has to be undone before the next press.
 */
import { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { cacheAccess } from '@/client/cache';
import { TOKEN_QUERY } from '@/client/local/documents';
import { BottomSheetProvider } from '@/components/BottomSheet/BottomSheetProvider';
import { Button } from '@/components/Button/Button';
import { startApp, withSandbox } from '@/testing/sandbox';
import { useLoggedinAction } from './useLoggedinAction';

withSandbox();

/**
 * Lets the test read the route and go back from outside the navigator.
 */
const ref = createNavigationContainerRef();
const Stack = createNativeStackNavigator();
const currentRoute = () => ref.getCurrentRoute() as { name: string; params?: object } | undefined;
const add = jest.fn();

/**
 * Offers the same action twice, with and without the prompt. The different arguments show which
 * button ran it.
 */
function Product() {
  const addAfterPrompt = useLoggedinAction(add, true);
  const activate = useLoggedinAction(add);
  return (
    <>
      <Button onPress={() => addAfterPrompt('leite')}>component.add_to_cart.add</Button>
      <Button onPress={() => activate('oferta')}>component.button.active</Button>
    </>
  );
}

test('a guest is prompted or sent to the login; the action only runs with a login', async () => {
  const client: ApolloClient = startApp();
  await render(
    <ApolloProvider client={client}>
      <NavigationContainer ref={ref}>
        <BottomSheetProvider>
          <Stack.Navigator>
            <Stack.Screen name="product_details" component={Product} />
            <Stack.Screen name="auth">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </BottomSheetProvider>
      </NavigationContainer>
    </ApolloProvider>,
  );
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  await press('Adicionar');
  expect(screen.getByRole('heading', { name: 'Login necessário' })).toBeOnTheScreen();
  await press('Cancelar');
  // The sheet may take a while to close, so its disappearance is awaited.
  await waitFor(() => expect(screen.queryByText('Login necessário')).toBeNull());
  expect(currentRoute()?.name).toBe('product_details');

  await press('Adicionar');
  await press('Confirmar');
  expect(currentRoute()).toMatchObject({ name: 'auth', params: { redirecting: true } });
  await act(() => ref.goBack());

  await press('Ativar');
  expect(currentRoute()).toMatchObject({ name: 'auth', params: { redirecting: true } });
  await act(() => ref.goBack());
  // Covers all three presses as a guest, so it has to come before the token is written.
  expect(add).not.toHaveBeenCalled();

  await act(() => cacheAccess.writeQuery(TOKEN_QUERY, { token: 'a token' }));
  // Each attempt presses again, so the action may run more than once. That's why the last call is
  // checked and not the number of calls.
  await waitFor(async () => {
    await press('Adicionar');
    expect(add.mock.lastCall).toEqual(['leite']);
  });
});
