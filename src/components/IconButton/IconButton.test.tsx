/*
 * Checks which colours a chip gives its background and its icon: selected, by default, and with an
 * icon colour of its own.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { createTheme } from '@/theme/theme';
import { IconButton } from './IconButton';

/**
 * The expected colours come from the default theme, so a changed token doesn't break the test.
 */
const { client, gray, black } = createTheme().colors;

// The last case shows that `iconColor` affects the icon alone: the background stays the same as
// without it.
test.each([
  [{ active: true }, client.secondary.backgroundColor, client.secondary.color],
  [{}, gray[200], black],
  [{ iconColor: 'gray.600' }, gray[200], gray[600]],
] as const)('the colours of a chip with the props %j', async (props, background, color) => {
  await render(<IconButton variant="form" iconName="house" label="screen.address_form.home" {...props} />);
  // The icon is a character of a font, so it's found as text, even if it's hidden from screen
  // readers.
  const glyph = await screen.findByText('\uf015', { includeHiddenElements: true });
  expect(StyleSheet.flatten(screen.getByRole('button', { name: 'Casa' }).props.style)).toMatchObject({
    backgroundColor: background,
  });
  // No `iconSize` is given, so 16 is the chip's default, "md".
  expect(StyleSheet.flatten(glyph.props.style)).toMatchObject({ color, fontSize: 16 });
});
