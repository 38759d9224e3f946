import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Fragment, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { BackHandler } from 'react-native';
import { useNavigator } from '@/hooks/useNavigator';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { useGoBack } from './useGoBack';

type WrapperType = ComponentType<{ children: ReactNode }>;

const ref = createNavigationContainerRef();
const Stack = createNativeStackNavigator();
const routes = () => ref.getRootState()!.routes.map(({ name, params }) => [name, params]);

let go: ReturnType<typeof useNavigator>;
function Plain() {
  const navigator = useNavigator();
  useEffect(() => {
    go = navigator;
  });
  return null;
}

async function start(screens: Record<string, () => ReactNode>, Wrapper: WrapperType = Fragment) {
  await render(
    <Wrapper>
      <NavigationContainer ref={ref}>
        <Stack.Navigator initialRouteName="home">
          {Object.entries({ home: Plain, ...screens }).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Wrapper>,
  );
}

test('navigate returns to an open route, push adds another, replace replaces the top one', async () => {
  await start({ search: Plain, product_details: Plain });
  await act(() => go.navigate('search'));
  await act(() => go.push('product_details', { id: '1' }));
  await act(() => go.push('product_details', { id: '2' }));
  await act(() => go.replace('product_details', { id: '3' }));
  expect(routes()).toEqual([
    ['home', undefined],
    ['search', {}],
    ['product_details', { id: '1' }],
    ['product_details', { id: '3' }],
  ]);
  await act(() => go.navigate('search', { q: 'leite' }));
  expect(routes()).toEqual([
    ['home', undefined],
    ['search', { q: 'leite' }],
  ]);
});

test('a screen that requires a login opens it once, and closes if the shopper declines', async () => {
  let changeLogin = (_: boolean) => {};
  function Protected() {
    useRedirectToLogin();
    return null;
  }
  function Session({ children }: { children: ReactNode }) {
    const [isLoggedIn, setIsLoggedIn] = useState(false);
    useEffect(() => {
      changeLogin = setIsLoggedIn;
    }, []);
    return <ConsumerContext value={{ isLoggedIn } as ConsumerContextValue}>{children}</ConsumerContext>;
  }
  await start({ favorites: Protected, cart: Protected, checkout: Protected, auth: Plain }, Session);

  await act(() => go.navigate('favorites'));
  expect(routes().at(-1)).toEqual(['auth', { redirecting: true }]);
  await act(() => go.back());
  expect(routes()).toEqual([['home', undefined]]);

  await act(() => go.navigate('favorites'));
  await act(() => changeLogin(true));
  await act(() => go.back());
  expect(routes().at(-1)).toEqual(['favorites', {}]);

  // The session ends on the last of several such screens: declining once closes them all.
  await act(() => go.navigate('cart'));
  await act(() => go.navigate('checkout'));
  await act(() => changeLogin(false));
  expect(routes().at(-1)).toEqual(['auth', { redirecting: true }]);
  await act(() => go.back());
  expect(routes()).toEqual([['home', undefined]]);
});

test('the header button and the hardware back button both run the latest handler', async () => {
  let pressHardwareBack = () => {};
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    pressHardwareBack = () => expect(handler({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true);
    return { remove: () => (pressHardwareBack = () => {}) };
  });
  const [left, refused] = [jest.fn(), jest.fn()];
  let change = (_: { step: number; hideBackButton: boolean }) => {};
  function Order() {
    const [{ step, hideBackButton }, set] = useState({ step: 1, hideBackButton: false });
    useEffect(() => {
      change = set;
    }, []);
    useGoBack(() => left(step), { hideBackButton, callbackWhenDisabled: refused });
    return null;
  }
  await start({ pix: Order });
  await act(() => go.navigate('pix', { id: '1' }));
  await act(() => change({ step: 2, hideBackButton: false }));
  await fireEvent.press(screen.getByTestId('backButton'));
  await act(() => pressHardwareBack());
  expect(left.mock.calls).toEqual([[2], [2]]);

  await act(() => change({ step: 3, hideBackButton: true }));
  expect(screen.queryByTestId('backButton')).toBeNull();
  await act(() => pressHardwareBack());
  expect(left).toHaveBeenCalledTimes(2);
  expect(refused).toHaveBeenCalledTimes(1);

  listen.mockRestore();
});
