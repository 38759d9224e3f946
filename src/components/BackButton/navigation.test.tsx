/*
 * Runs the navigation hooks against a real native stack and compares the routes that result. An
 * empty screen hands its navigator out to the tests, which then move between screens from outside
 * the components. The cases cover how the navigator's methods change the stack, the redirect to
 * the login, and custom handlers for going back.
 */
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Fragment, useEffect, useLayoutEffect, useState, type ComponentType, type ReactNode } from 'react';
import { BackHandler } from 'react-native';
import { useNavigator } from '@/hooks/useNavigator';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { useGoBack } from './useGoBack';

type WrapperType = ComponentType<{ children: ReactNode }>;

const navigationRef = createNavigationContainerRef();
const Stack = createNativeStackNavigator();
const routes = () => navigationRef.getRootState()!.routes.map(({ name, params }) => [name, params]);

let navigator: ReturnType<typeof useNavigator>;
function EmptyScreen() {
  const latest = useNavigator();
  // Has no dependency list, so the variable follows each render; with several such screens
  // mounted, the one whose effect ran last wins.
  useEffect(() => {
    navigator = latest;
  });
  return null;
}

async function renderStack(screens: Record<string, () => ReactNode>, Wrapper: WrapperType = Fragment) {
  await render(
    <Wrapper>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName="home">
          {Object.entries({ home: EmptyScreen, ...screens }).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Wrapper>,
  );
}

test('navigate returns to an open route, push adds another, replace replaces the top one', async () => {
  await renderStack({ club_offers: EmptyScreen, coupon_details: EmptyScreen });
  await act(() => navigator.navigate('club_offers'));
  await act(() => navigator.push('coupon_details', { id: '1' }));
  await act(() => navigator.push('coupon_details', { id: '2' }));
  // Takes the place of the coupon with id 2; the one with id 1 below it stays.
  await act(() => navigator.replace('coupon_details', { id: '3' }));
  expect(routes()).toEqual([
    ['home', undefined],
    ['club_offers', {}],
    ['coupon_details', { id: '1' }],
    ['coupon_details', { id: '3' }],
  ]);
  // The open "club_offers" gets the new params, and both coupon screens above it are removed.
  await act(() => navigator.navigate('club_offers', { flash: true }));
  expect(routes()).toEqual([
    ['home', undefined],
    ['club_offers', { flash: true }],
  ]);
});

test('a screen that requires a login opens the login once, and closes if the shopper declines', async () => {
  // Does nothing until `Session` has mounted and put its state setter here.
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
    // The cast hides that the other fields are absent: a hook that reads one of them gets
    // undefined.
    return <ConsumerContext value={{ isLoggedIn } as ConsumerContextValue}>{children}</ConsumerContext>;
  }
  await renderStack({ favorites: Protected, cart: Protected, checkout: Protected, auth: EmptyScreen }, Session);

  await act(() => navigator.navigate('favorites'));
  expect(routes().at(-1)).toEqual(['auth', { redirecting: true }]);
  // Leaving the login while still logged out counts as declining, so "favorites" closes with it.
  await act(() => navigator.back());
  expect(routes()).toEqual([['home', undefined]]);

  await act(() => navigator.navigate('favorites'));
  await act(() => changeLogin(true));
  // This time the login is left with a session, so the protected screen stays.
  await act(() => navigator.back());
  expect(routes().at(-1)).toEqual(['favorites', {}]);

  // The session ends on the last of several such screens: declining once closes them all.
  await act(() => navigator.navigate('cart'));
  await act(() => navigator.navigate('checkout'));
  // The stack is now home, favorites, cart and checkout, and the last three lose their session
  // together.
  await act(() => changeLogin(false));
  expect(routes().at(-1)).toEqual(['auth', { redirecting: true }]);
  await act(() => navigator.back());
  expect(routes()).toEqual([['home', undefined]]);
});

test('the header button and the hardware back button both run the latest handler', async () => {
  let pressHardwareBack = () => {};
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    // Returning true tells React Native that the press was handled, so no earlier handler and no
    // default action runs.
    pressHardwareBack = () => expect(handler({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true);
    // Removal turns the press back into a no-op, so a handler that isn't registered again shows up
    // as a missing call.
    return { remove: () => (pressHardwareBack = () => {}) };
  });
  const [goBack, whenDisabled] = [jest.fn(), jest.fn()];
  let updateOrder = (_: { step: number; hideBackButton: boolean }) => {};
  function Order() {
    const [{ step, hideBackButton }, setState] = useState({ step: 1, hideBackButton: false });
    useEffect(() => {
      updateOrder = setState;
    }, []);
    useGoBack(() => goBack(step), { hideBackButton, callbackWhenDisabled: whenDisabled });
    // The earliest moment at which the shopper can react to a new step.
    useLayoutEffect(() => {
      if (step === 4) pressHardwareBack();
    }, [step]);
    return null;
  }
  await renderStack({ pix: Order });
  await act(() => navigator.navigate('pix', { id: '1' }));
  await act(() => updateOrder({ step: 2, hideBackButton: false }));
  await fireEvent.press(screen.getByTestId('backButton'));
  await act(() => pressHardwareBack());
  // Both presses report step 2, not the step 1 that the screen was mounted with.
  expect(goBack.mock.calls).toEqual([[2], [2]]);

  await act(() => updateOrder({ step: 3, hideBackButton: true }));
  expect(screen.queryByTestId('backButton')).toBeNull();
  await act(() => pressHardwareBack());
  // Still the two calls from before: with the button hidden, the press goes to
  // `callbackWhenDisabled`.
  expect(goBack).toHaveBeenCalledTimes(2);
  expect(whenDisabled).toHaveBeenCalledTimes(1);

  await act(() => updateOrder({ step: 4, hideBackButton: false }));
  // The options of step 3 would have run `whenDisabled` instead, so this call proves that the new
  // ones were in place before the screen's own layout effect.
  expect(goBack).toHaveBeenLastCalledWith(4);

  listen.mockRestore();
});
