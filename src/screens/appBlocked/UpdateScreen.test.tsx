/*
 * Renders the update screen with the sandbox set to a forced update, and checks that its button
 * opens the store address the sandbox returned.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AppProviders } from '@/testing/AppProviders';
import { setOnline } from '@/testing/network';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { UpdateScreen } from './UpdateScreen';

withSandbox();

test('the button opens the app store', async () => {
  const { store_url } = sandbox.do({ action: 'setUpdate', status: 'forced' }) as { store_url: string };
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await render(
    <AppProviders>
      <UpdateScreen />
    </AppProviders>,
  );
  await setOnline(true);
  // The press is repeated along with the check, because a press does nothing until the address has
  // arrived.
  await waitFor(async () => {
    await fireEvent.press(screen.getByText('Atualizar'));
    expect(open).toHaveBeenCalledWith(store_url);
  });
});
