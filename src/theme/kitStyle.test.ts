/*
 * Runs single sets of props through `splitKitStyle` with the default theme and compares the
 * flattened style. The cases cover tokens against raw values, precedence between overlapping props
 * in both orders, and values that must leave no trace.
 */
import { StyleSheet } from 'react-native';
import { splitKitStyle, type BoxStyleProps } from './kitStyle';
import { createTheme } from './theme';

const theme = createTheme();

test.each<[BoxStyleProps, object]>([
  [
    { mt: 't2', px: '12px', mb: 't/auto', ml: '10%' },
    { marginTop: 8, paddingHorizontal: 12, marginBottom: 'auto', marginLeft: '10%' },
  ],
  [
    { px: 't4', p: 't1' },
    { paddingHorizontal: 16, paddingVertical: 4 },
  ],
  [
    { p: 't1', py: 't0' },
    { paddingHorizontal: 4, paddingVertical: 0 },
  ],
  [
    { size: 24, height: '100%' },
    { width: 24, height: '100%' },
  ],
  [{ gap: 't2', rowGap: 8 as never }, { gap: 8 }],
  [
    { bg: 'gray.100', borderColor: '#123456' },
    { backgroundColor: '#F7F7F7', borderColor: '#123456' },
  ],
  [{ bg: 'client.primary.backgroundColor' }, { backgroundColor: theme.colors.client.primary.backgroundColor }],
  [
    { border: '1px solid rgba(0, 0, 0, 0.1)' },
    { borderWidth: 1, borderStyle: 'solid', borderColor: 'rgba(0, 0, 0, 0.1)' },
  ],
  [
    { flex: 1, opacity: 0, width: undefined },
    { flex: 1, opacity: 0 },
  ],
])('%j', (props, expected) => {
  // The extra `testID` has no rule, so it must come out in `rest`, and alone: a style prop that
  // leaked would fail the last check.
  const { style, rest } = splitKitStyle({ ...props, testID: 'box' }, theme);
  // The round trip through JSON drops undefined entries, such as the `rowGap` left by a raw 8.
  expect(JSON.parse(JSON.stringify(StyleSheet.flatten(style)))).toEqual(expected);
  expect(rest).toEqual({ testID: 'box' });
});
