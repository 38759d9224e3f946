/*
 * Runs the whole app and watches when the native splash is told to hide, with the Configuration
 * response either delayed or failing.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { hide } from 'expo-splash-screen';
import { renderApp, sandbox, sent } from '@/testing/app';

// Calls left from an earlier test would break the check that hide hasn't been called yet.
beforeEach(() => jest.mocked(hide).mockClear());

test('the native splash stays until the first screen has rendered', async () => {
  // The delay leaves time to check the splash while the request is under way.
  sandbox.plan({ operation: 'Configuration', outcome: 'delay', ms: 500 });
  await renderApp();
  await waitFor(() => expect(sent('Configuration')).toHaveLength(1));
  expect(hide).not.toHaveBeenCalled();
  await screen.findByText('Economia de verdade');
  expect(hide).toHaveBeenCalled();
});

test("the native splash doesn't cover the button to try again", async () => {
  sandbox.plan({ operation: 'Configuration', outcome: 'error' });
  await renderApp();
  await screen.findByRole('button', { name: 'Tentar novamente' });
  await waitFor(() => expect(hide).toHaveBeenCalled());
});
