import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { BackHandler } from 'react-native';
import { BottomSheetProvider } from '@/components/BottomSheet/BottomSheetProvider';
import { useLoggedinAction } from '@/components/LoginGate/useLoggedinAction';
import { useNavigator } from '@/hooks/useNavigator';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { useGoBack } from './useGoBack';

const ref = createNavigationContainerRef();
const Stack = createNativeStackNavigator();
const routes = () => ref.getRootState()!.routes.map(({ name, params }) => [name, params]);

let go: ReturnType<typeof useNavigator>;
function Plain() {
  // eslint-disable-next-line react-hooks/globals
  go = useNavigator();
  return null;
}

async function start(screens: Record<string, () => ReactNode>) {
  await render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator initialRouteName="home">
        {Object.entries({ home: Plain, ...screens }).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

test('navigate returns to an open route, push stacks another, replace takes the place of the last', async () => {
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
