import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image, Linking, StyleSheet } from 'react-native';
import { createTheme } from '@/theme/theme';
import { RenderHtml } from './RenderHtml';

const { gray } = createTheme().colors;
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const colorOf = (text: string | RegExp) => StyleSheet.flatten(screen.getByText(text).props.style).color;

async function renderHtml(html: string, width = 358) {
  const { root } = await render(<RenderHtml>{html}</RenderHtml>);
  await fireEvent(root!, 'layout', { nativeEvent: { layout: { width } } });
}

test.each(['Li e concordo\ncom  os termos', '10 < 20 > 5'])('plain text stays as typed: %j', async (text) => {
  await render(<RenderHtml>{text}</RenderHtml>);
  expect(colorOf(text)).toBe(gray[800]);
});

test('plain text may contain HTML entities', async () => {
  await renderHtml('P&atilde;o &amp; leite\ncom  sal');
  expect(await screen.findByText('Pão & leite\ncom  sal', { normalizer: (text) => text })).toBeVisible();
  expect(colorOf(/^Pão & leite/)).toBe(gray[800]);
});

test('HTML is rendered without frames, scripts and forms', async () => {
  await renderHtml(
    '<p>Termos</p><script>alert(1)</script><form>senha<input></form><iframe src="https://a.com"></iframe>',
  );
  expect(await screen.findByText('Termos')).toBeVisible();
  expect(colorOf('Termos')).toBe(gray[600]);
  expect(screen.queryByText(/alert|senha/)).toBeNull();
});

test.each([
  ['https://example.com/a', true],
  ['mailto:a@example.com', true],
  ['tel:+551133334444', true],
  ['javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['whatsapp://send', false],
  ['file:///etc/passwd', false],
  ['/conta', false],
])('a link to %j opens: %s', async (address, opens) => {
  openURL.mockClear();
  await renderHtml(`<p><a href="${address}">abrir</a></p>`);
  await fireEvent.press(await screen.findByText('abrir'));
  expect(openURL.mock.calls).toEqual(opens ? [[address]] : []);
  expect(screen.queryAllByRole('link')).toHaveLength(opens ? 1 : 0);
});

test('a large picture shrinks to the available width', async () => {
  jest.spyOn(Image, 'getSize').mockImplementation((_, onSize) => onSize?.(1000, 500));
  await renderHtml('<img src="https://example.com/map.png" alt="Mapa">', 300);
  expect(await screen.findByTestId('image-success')).toHaveStyle({ width: 300, height: 150 });
});
