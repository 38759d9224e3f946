/*
 * Checks, against the sandbox's responses, that the list asks for nothing without a store, drops
 * one store's departments when the next store's request fails, and opens the search on a press.
 * The single test rerenders the same tree with a new store id each time, so its steps depend on
 * their order.
 */
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { GraphClientProvider } from '@/client/GraphClientProvider';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { RoundedDepartmentsList } from './RoundedDepartmentsList';

withSandbox();

const ref = createNavigationContainerRef();
const Stack = createNativeStackNavigator();

const Search = () => null;

/**
 * Without a storeId, favoriteStore is undefined. The tree keeps its shape between calls, so a
 * rerender updates the mounted list instead of starting a new one.
 */
const home = (storeId?: string) => (
  <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>
    <ConsumerContext value={{ favoriteStore: storeId && { id: storeId } } as ConsumerContextValue}>
      <NavigationContainer ref={ref}>
        <Stack.Navigator>
          <Stack.Screen name="home" component={RoundedDepartmentsList as never} />
          <Stack.Screen name="search" component={Search} />
        </Stack.Navigator>
      </NavigationContainer>
    </ConsumerContext>
  </GraphClientProvider>
);
const departments = () => screen.queryAllByRole('button');
const requests = () => sandbox.log().filter(({ operation }) => operation === 'DepartmentsCarousel');

test('a department opens its search; the departments of one store never show for another', async () => {
  // Installed before the first render because the list reads console.error while rendering.
  jest.spyOn(console, 'error').mockImplementation();
  const { rerender } = await render(home());
  expect(requests()).toEqual([]);

  await rerender(home('101'));
  await waitFor(() => expect(departments().length).toBeGreaterThan(0));

  // Planned before the rerender, since changing the store is what sends the request.
  sandbox.plan({ operation: 'DepartmentsCarousel', outcome: 'error', message: 'Falhou' });
  await rerender(home('102'));
  await waitFor(() => expect(console.error).toHaveBeenCalledWith(expect.objectContaining({ message: 'Falhou' })));
  // The departments of 101 were on screen just before, so this would fail if they lingered.
  expect(departments()).toEqual([]);

  await rerender(home('103'));
  await waitFor(() => expect(departments().length).toBeGreaterThan(0));
  await fireEvent.press(departments()[0]!);
  expect(ref.getCurrentRoute()).toMatchObject({ name: 'search', params: { departmentId: expect.any(String) } });
  jest.restoreAllMocks();
});
