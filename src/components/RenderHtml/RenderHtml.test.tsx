/*
 * Renders texts as the back end may send them and checks what can be read, in which colours and
 * sizes, and which links open. HTML appears in two steps: `renderHtml` reports a width, without
 * which nothing is mounted, and then the renderer is imported. That's why the tests wait with
 * `findBy…` or `waitFor`. The loaded renderer is kept in a module variable, so later tests may get
 * it at once.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image, Linking, StyleSheet } from 'react-native';
import { createTheme } from '@/theme/theme';
import { RenderHtml } from './RenderHtml';

const { gray } = createTheme().colors;
/**
 * Replaced for the whole file, so its calls add up until a test clears them.
 */
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const colorOf = (text: string | RegExp) => StyleSheet.flatten(screen.getByText(text).props.style).color;

/**
 * Plays the part of the native layout, which doesn't happen in tests. The width is also the space
 * that a picture can take.
 */
async function renderHtml(html: string, width = 358) {
  const { root } = await render(<RenderHtml>{html}</RenderHtml>);
  await fireEvent(root!, 'layout', { nativeEvent: { layout: { width } } });
}

// No layout is reported here, so a text mistaken for HTML wouldn't appear at all.
test.each(['Li e concordo\ncom  os termos', '10 < 20 > 5'])('plain text stays as typed: %j', async (text) => {
  await render(<RenderHtml>{text}</RenderHtml>);
  expect(colorOf(text)).toBe(gray[800]);
});

test('plain text may contain HTML entities', async () => {
  await renderHtml('P&atilde;o &amp; leite\ncom  sal');
  // The normalizer leaves the text alone. The default one collapses white space, and would hide a
  // lost line break or space.
  expect(await screen.findByText('Pão & leite\ncom  sal', { normalizer: (text) => text })).toBeVisible();
  expect(colorOf(/^Pão & leite/)).toBe(gray[800]);
});

// Guards the patterns in `isHtml.ts` against backtracking. In `escapeAddresses`, the part before
// the first "@" or dot excludes both signs, so there's one place to split the row. If it allowed
// them, each of the 200,000 signs would be tried with the rest of the text scanned again.
test.each(['.', '@'])('a long row of %j after "<a" doesn’t block the app', async (sign) => {
  const start = Date.now();
  await render(<RenderHtml>{`<a${sign.repeat(200_000)}`}</RenderHtml>);
  expect(Date.now() - start).toBeLessThan(1000);
});

test('HTML is rendered without frames, scripts, fields and what browsers hide', async () => {
  await renderHtml(
    `<head><title>Word</title></head><xml><w:View>Normal</w:View></xml><p>Termos <b style="display: none">hidden</b></p>
    <script>alert(1)</script><input value="senha"><select><option>SP</option></select><iframe src="https://a.com"></iframe><svg><text>Logo</text></svg>
    <noscript>JavaScript</noscript>`,
  );
  expect(await screen.findByText('Termos')).toBeVisible();
  expect(colorOf('Termos')).toBe(gray[600]);
  // A string must equal the whole text, so this fails if anything else is left over.
  expect(screen.root).toHaveTextContent('Termos');
});

// Unknown tags such as `o:p` become a `span` and don't break the line, while `center` and
// `caption` become a `div` with a line of its own. Addresses in angle brackets would be parsed as
// tags if they weren't escaped first.
test.each([
  ['<font face="Arial">Novos <o:p>termos</o:p></font> do clube', ['Novos termos do clube']],
  ['Clube<center>Termos</center>de uso', ['Clube', 'Termos', 'de uso']],
  ['<table><caption>Prazos</caption><tr><td>1 dia</td></tr></table>', ['Prazos', '1 dia']],
  ['<p>Novos termos</p><html><body>do clube</body></html>', ['Novos termos', 'do clube']],
  ['<form id="page"><p>Novos termos</p>', ['Novos termos']],
  ['<head><meta charset="utf-8"><p>Novos termos</p>', ['Novos termos']],
  ['<p>Novos termos</p><p class="cut with', ['Novos termos']],
  ['Escreva para <SAC@example.com>\nou ligue', ['Escreva para <SAC@example.com>\nou ligue']],
  ['Veja <https://example.com/termos> ou <b>ligue</b>', ['Veja <https://example.com/termos> ou ligue']],
  ['Veja <www.example.com>', ['Veja <www.example.com>']],
])('no text is left out of %j', async (html, lines) => {
  await renderHtml(html);
  for (const line of lines) expect(await screen.findByText(line, { normalizer: (text) => text })).toBeVisible();
});

// The last two values are the expected text colour and the nearest background. White on #c00 has a
// contrast of about 5.9, so it's chosen where the default grey is too dark. Yellow meant for a
// gradient is measured against white instead, as the gradient is dropped: about 1.07, below the
// required 1.6, so the grey returns.
test.each([
  ['its box’s colour', '<div style="background: #c00; color: #fff"><ul><li>Oferta</li></ul></div>', '#fff', '#c00'],
  [
    'its own colour',
    '<div style="background: #c00; color: #fff"><p style="color: #ff0">Oferta</p></div>',
    '#ff0',
    '#c00',
  ],
  [
    'colours from attributes',
    '<table bgcolor="#c00"><td><font color="#fff">Oferta</font></td></table>',
    '#fff',
    '#c00',
  ],
  [
    'a link in a box',
    '<p style="background: #c00; color: #fff"><a href="https://a.com">Oferta</a></p>',
    '#fff',
    '#c00',
  ],
  ['plain text in a box', '<div style="background: #c00; color: #fff"><pre>Oferta</pre></div>', '#fff', '#c00'],
  ['a box without a colour', '<table><td bgcolor="#c00">Oferta</td></table>', '#ffffff', '#c00'],
  ['a pale box', '<table><td bgcolor="#eee">Oferta</td></table>', gray[600], '#eee'],
  [
    'a white box in a dark one',
    '<p style="background: #c00; color: #fff"><b style="background: #fff">Oferta</b></p>',
    gray[600],
    '#fff',
  ],
  [
    'a gradient',
    '<div style="background: linear-gradient(#c00, #900); color: #ff0"><p>Oferta</p></div>',
    gray[600],
    'transparent',
  ],
  [
    'an inherited colour',
    '<div style="background: #111; color: #fff"><p style="color: inherit">Oferta</p></div>',
    '#fff',
    '#111',
  ],
  [
    'a red price in a black box',
    '<div style="background: #000; color: #fff">Só <b style="color: #c00">Oferta</b></div>',
    '#c00',
    '#000',
  ],
  ['a blue box without a colour', '<table><td bgcolor="#0000ff">Oferta</td></table>', '#ffffff', '#0000ff'],
  [
    'a link marked in a dark box',
    '<p style="background: #222; color: #fff"><mark><a href="https://a.com">Oferta</a></mark></p>',
    '#245dc1',
    'yellow',
  ],
  ['names in capitals', '<TABLE BGCOLOR="NAVY"><TD STYLE="COLOR: RED">Oferta</TD></TABLE>', 'red', 'navy'],
  [
    'the last of several valid colours',
    `<p style="color: #000; color: #ff0; color: x; background: #fff; background: url(a.png) padding-box rgb(0, 102, 0);
    background: x">Oferta</p>`,
    '#ff0',
    'rgb(0, 102, 0)',
  ],
  [
    'a colour for browsers without gradients',
    '<p style="background: #c00; background: linear-gradient(rgb(0, 0, 0) 0%, #fff 100%); color: #fff">Oferta</p>',
    '#fff',
    '#c00',
  ],
  ['a pale shadow', '<div style="background: rgba(0, 0, 0, 0.4); color: #fff">Oferta</div>', gray[600], 'transparent'],
])('a text can be read on its background: %s', async (_, html, color, background) => {
  await renderHtml(html);
  const text = await screen.findByText('Oferta');
  const backgrounds = [];
  // Collects backgrounds from the text outwards, so the first one set is what lies behind it.
  // "transparent" counts as set.
  for (let element: typeof text | null = text; element; element = element.parent)
    backgrounds.push(StyleSheet.flatten(element.props.style)?.backgroundColor);
  expect([colorOf('Oferta'), backgrounds.find(Boolean)]).toEqual([color, background]);
});

test('elements that browsers never show take up no line', async () => {
  await renderHtml('<meta charset="utf-8"><table><colgroup><col><col></colgroup><tr><td>1 dia</td></tr></table>');
  expect(await screen.findByText('1 dia')).toBeVisible();
  expect(screen.queryByText('')).toBeNull();
});

test('terms without any text have a height, without which they could not be accepted', async () => {
  await renderHtml('<iframe src="https://example.com"></iframe>');
  // The iframe is ignored, so the height comes from the container around the renderer.
  await waitFor(() => expect(screen.root!.children[0]).toHaveStyle({ minHeight: 1 }));
});

test('styles for wide pages neither move a text nor squeeze its lines', async () => {
  await renderHtml(
    `<p style="margin: 0 0 6pt 4cm; width: 500px; height: 18px; flex: 0 0 400px; position: absolute; left: 300px;
    padding: 0 300px; transform: translateX(300px)">
    <span style="font: 32px/18px Poppins">Termos</span></p>`,
  );
  const text = await screen.findByText('Termos');
  // 6pt are 8px. The padding is removed because it contains a value of three digits.
  expect(StyleSheet.flatten(screen.getByTestId('p').props.style)).toEqual({ marginTop: 0, marginBottom: 8 });
  expect(text).toHaveStyle({ fontSize: 32, paddingBottom: 0.01 });
  expect(text).not.toHaveStyle({ lineHeight: expect.any(Number) });
});

// Addresses open if they start with http, https, mailto or tel, so a relative path or a scheme
// split by a line break fails.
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
  // A refused link keeps its text, which was found above, but loses its role.
  expect(screen.queryAllByRole('link')).toHaveLength(opens ? 1 : 0);
});

test.each([
  ['', 300, 150],
  ['style="width: 100%; max-width: 100%; height: auto" width="2000" height="1000"', 300, 150],
  ['style="width: 120px; height: 40px"', 120, 40],
  ['style="max-width:200px; height:auto" width="1000" height="500"', 200, 100],
  ['style="max-width: 300px; height: 200px"', 300, 200],
  ['width="80" height="40"', 80, 40],
])('a picture keeps its size, but shrinks to the available width, uncropped: %s', async (attributes, width, height) => {
  // The picture is 1000 by 500, so a width of 200 with an automatic height gives 100. Percentages
  // aren't copied to the attributes: 2000 by 1000 shrinks to 300 by 150.
  jest.spyOn(Image, 'getSize').mockImplementation((_, onSize) => onSize?.(1000, 500));
  await renderHtml(`<img src="https://example.com/map.png" alt="Mapa" ${attributes}>`, 300);
  expect(await screen.findByTestId('image-success')).toHaveStyle({ width, height, resizeMode: 'contain' });
});
