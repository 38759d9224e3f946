/*
 * Tests what the text component shows, from translation, bold marks and line breaks to colours and
 * fonts, and the line heights it computes. The line height tests work out from the font's
 * proportions how much of a letter fits, since nothing is drawn here.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { createTheme } from '@/theme/theme';
import { ThemeContext } from '@/theme/ThemeContext';
import { Text, type TextProps } from './Text';

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test('a key shows its translation, with its values and bold parts', async () => {
  await render(<Text i18nProps={{ storeName: 'Vila Nova' }}>component.nearestUnit.nearest.text</Text>);
  expect(screen.getByText('A loja mais perto é a Vila Nova. Quer ver as ofertas dessa loja?')).toBeOnTheScreen();
  // Finding the name by itself shows that the bold part is a text of its own inside the sentence.
  expect(styleOf('Vila Nova')).toMatchObject({ fontWeight: '700' });
});

test('raw text and content of several parts stay as they are', async () => {
  await render(
    <>
      <Text raw>component.button.cancel</Text>
      <Text>
        {2} de {3}
      </Text>
      <Text raw capitalize>
        {'SÃO  PAULO **sp** SP'}
      </Text>
    </>,
  );
  expect(screen.getByText('component.button.cancel')).toBeOnTheScreen();
  expect(screen.getByText('2 de 3')).toBeOnTheScreen();
  // The default normalizer would collapse the two spaces. The lower-case sp stays as it was, while
  // SP becomes Sp.
  expect(screen.getByText('São  Paulo sp Sp', { normalizer: (text) => text })).toBeOnTheScreen();
});

test.each([
  ['R$ 10 para pedidos acima de **R$ 1.350**', 'R$_10 para pedidos acima de R$_1.350'],
  ['**R$ 1.350,00**', 'R$ 1.350,00'],
  ['- R$ 1.350,00', '- R$ 1.350,00'],
])('a line never ends between "R$" and its amount, except in a price that stands alone: %s', async (text, shown) => {
  await render(<Text raw>{text}</Text>);
  // The underscore marks a no-break space in the table, where it would look like an ordinary one.
  // The default normalizer would turn both into a plain space.
  expect(screen.getByText(shown.replaceAll('_', '\u00a0'), { normalizer: (text) => text })).toBeOnTheScreen();
});

test('a text has its own colour, else that of its scheme, else dark grey', async () => {
  await render(
    <>
      <Text raw color="danger.color" colorScheme="PRIMARY">
        own
      </Text>
      <Text raw colorScheme="PRIMARY">
        scheme
      </Text>
      <Text raw>plain</Text>
    </>,
  );
  const { danger, client, gray } = createTheme().colors;
  // The first text has a scheme too, which shows that its own colour wins over it.
  expect(['own', 'scheme', 'plain'].map((text) => styleOf(text).color)).toEqual([
    danger.color,
    client.primary.color,
    gray[800],
  ]);
});

test('a text with `numberOfLines` keeps its descenders', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  await render(
    <Text raw numberOfLines={1} fontSize="xl">
      Pague
    </Text>,
  );
  system.restore();
  // Put together, the check asks for a line height of at least 1.26 times the font size: for 20
  // that's 25.2.
  const { fontSize, lineHeight } = styleOf('Pague');
  // Poppins takes up 1.05 em above the baseline and 0.35 em below. Half of what a lower line cuts off is below, where a
  // "g" needs 0.28 em.
  expect((lineHeight - fontSize * 1.4) / 2 + fontSize * 0.35).toBeGreaterThanOrEqual(fontSize * 0.28);
});

test.each<[string, TextProps]>([
  ['CAFÉ', { fontSize: '3xl' }],
  ['PÃO', { fontSize: 'md', lineHeight: 19 }],
])('on an iPhone "%s" keeps its accent', async (text, props) => {
  await render(
    <Text raw {...props}>
      {text}
    </Text>,
  );
  // This comes to a line height of at least 1.33 times the font size, so 19 would do for a size of
  // 14 but not for 16.
  const { fontSize, lineHeight } = styleOf(text);
  // iOS always keeps the 0.35 em that Poppins takes up below the baseline. An "É" is 0.98 em high.
  expect(lineHeight - fontSize * 0.35).toBeGreaterThanOrEqual(fontSize * 0.98);
});

test('on an iPhone the last line is shown although rounding makes its text’s box lower', async () => {
  await render(<Text raw>Pague</Text>);
  const top = 98 / 3;
  // In single precision 72.667 is rounded down and 32.667 up, so two lines that should take 40 get
  // about 39.999996. A line height of exactly 20 wouldn't fit.
  const boxOfTwoLines = Math.fround(Math.fround(top + 40) - Math.fround(top));
  expect(2 * styleOf('Pague').lineHeight).toBeLessThan(boxOfTwoLines);
});

test.each([
  ['Creighton Pro', 'Poppins', 20],
  ['An unknown font', 'Poppins', 18],
])('the alternative font "%s" is rendered in %s', async (alternativeFont, fontFamily, fontSize) => {
  await render(
    <ThemeContext value={createTheme(null, alternativeFont)}>
      <Text raw alternative fontSize="lg">
        alternative
      </Text>
      <Text raw fontSize="lg">
        usual
      </Text>
    </ThemeContext>,
  );
  expect(styleOf('alternative')).toMatchObject({ fontFamily, fontSize });
  // In the same theme, a text without the alternative prop keeps the usual size.
  expect(styleOf('usual')).toMatchObject({ fontFamily: 'Poppins', fontSize: 18 });
});
