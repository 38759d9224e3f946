import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { GraphClientProvider } from '@/client/GraphClientProvider';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { SocialMediaContainer } from './SocialMediaContainer';

withSandbox();

/** Makes the back end return these links. */
function respondWith(links: object) {
  globalThis.fetch = (async (input, init) => {
    const response = await sandbox.fetch(input, init);
    const { data } = await response.json();
    return Response.json({ data: { socialMedia: { ...data.socialMedia, ...links } } });
  }) as typeof fetch;
}

const renderLinks = () =>
  render(
    <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>
      <ConsumerContext value={{ favoriteUnit: { id_erp: '301' } } as ConsumerContextValue}>
        <SocialMediaContainer />
      </ConsumerContext>
    </GraphClientProvider>,
  );

test('a web URL opens; any other is refused with an alert', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const alerted = jest.spyOn(Alert, 'alert').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  respondWith({ facebook: '', instagram: 'javascript:alert(1)' });
  await renderLinks();

  await fireEvent.press(await screen.findByRole('link', { name: 'instagram' }));
  await waitFor(() => expect(alerted).toHaveBeenCalledTimes(1));
  expect(alerted.mock.calls[0]![1]).toMatch(/^Não foi possível abrir.*\njavascript:alert\(1\)$/);
  expect(opened).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByTestId('clubHomeSocialMedia_3'));
  await waitFor(() => expect(opened).toHaveBeenCalledWith('https://youtube.example.com/mercadovila'));
  expect(screen.queryByTestId('clubHomeSocialMedia_0')).toBeNull();
});
