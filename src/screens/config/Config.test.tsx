/*
 * Renders the settings screen within the app's providers and a real navigator, and checks the
 * terms sheet and the menu before and after a logout. The order of the menu entries is part of
 * what is checked.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppProviders } from '@/testing/AppProviders';
import { saveLogin } from '@/testing/logIn';
import { setOnline } from '@/testing/network';
import { withSandbox } from '@/testing/sandbox';
import { Config } from './Config';

withSandbox();

const Stack = createNativeStackNavigator();
async function renderConfig() {
  await render(
    <AppProviders>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="config" component={Config} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );
  // Goes online only after rendering, so each test has to wait for what the network brings.
  await setOnline(true);
}
const generalOptions = ['tutorial', 'ecommerce_terms', 'club_terms'];
/**
 * Reads the ids in the order on screen. It throws if there are no options at all.
 */
const options = () =>
  screen.getAllByTestId(/^selectConfigOption_/).map(({ props }) => props.testID.replace('selectConfigOption_', ''));

test('the terms open and close', async () => {
  await renderConfig();
  await fireEvent.press(await screen.findByText('Regulamento clube'));
  await fireEvent.press(await screen.findByTestId('close'));
  await waitFor(() => expect(screen.queryByText('Termos e condições')).toBeNull());
});

test('after a logout only the general options are left', async () => {
  // The login has to be saved before the providers are mounted.
  await saveLogin();
  await renderConfig();
  expect(await screen.findByText('ANA BEATRIZ MOURA')).toBeOnTheScreen();
  // The terms options are missing until their texts have loaded, hence the wait for the complete
  // list.
  await waitFor(() => expect(options()).toEqual(['my_data', 'my_addresses', 'change_password', ...generalOptions]));
  await fireEvent.press(screen.getByText('Sair'));
  expect(await screen.findByText('VOCÊ ESTÁ DESLOGADO')).toBeOnTheScreen();
  expect(options()).toEqual(generalOptions);
});
