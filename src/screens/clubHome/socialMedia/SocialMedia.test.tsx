import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { GraphClientProvider } from '@/client/GraphClientProvider';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { SocialMediaContainer } from './SocialMediaContainer';

withSandbox();

/** The back end answers with these links. */
function answerWith(links: object) {
  globalThis.fetch = (async (input, init) => {
    const answer = await sandbox.fetch(input, init);
    const { data } = await answer.json();
    return Response.json({ data: { socialMedia: { ...data.socialMedia, ...links } } });
  }) as typeof fetch;
}

const show = () =>
  render(
    <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>
      <ConsumerContext value={{ favoriteUnit: { id_erp: '301' } } as ConsumerContextValue}>
        <SocialMediaContainer />
      </ConsumerContext>
    </GraphClientProvider>,
  );

test('a network opens; an address that only looks like one is refused with a notice', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const alerted = jest.spyOn(Alert, 'alert').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  answerWith({ facebook: '', instagram: 'javascript:alert(1)' });
  await show();

  await fireEvent.press(await screen.findByRole('link', { name: 'instagram' }));
  await waitFor(() => expect(alerted).toHaveBeenCalledTimes(1));
  expect(alerted.mock.calls[0]![1]).toMatch(/^Não foi possível abrir.*\njavascript:alert\(1\)$/);
  expect(opened).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByTestId('clubHomeSocialMedia_3'));
  await waitFor(() => expect(opened).toHaveBeenCalledWith('https://youtube.example.com/mercadovila'));
  expect(screen.queryByTestId('clubHomeSocialMedia_0')).toBeNull();
});
