/*
 * Checks which child `Visibility` picks when cases and defaults are mixed, repeated or missing,
 * and that it leaves out children of other types.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Visibility } from './Visibility';

const { Root, Case, Default } = Visibility;
const a = <Text>a</Text>;
const b = <Text>b</Text>;
const c = <Text>c</Text>;

// In the first row, "b" is only remembered as the fallback, and the search goes on to "c", whose
// condition is true. In the third, the later default replaces the earlier one.
test.each([
  [
    'a case after the default',
    <Root key="">
      <Case condition={false}>{a}</Case>
      <Default>{b}</Default>
      <Case condition>{c}</Case>
    </Root>,
    'c',
  ],
  [
    'the first of two cases that are true',
    <Root key="">
      <Case condition>{a}</Case>
      <Case condition>{b}</Case>
    </Root>,
    'a',
  ],
  [
    'the last default',
    <Root key="">
      <Default>{a}</Default>
      <Case condition={false}>{b}</Case>
      <Default>{c}</Default>
    </Root>,
    'c',
  ],
  [
    'nothing for a single case that is false',
    <Root key="">
      <Case condition={false}>{a}</Case>
    </Root>,
    null,
  ],
  [
    'nothing for other children and empty slots',
    <Root key="">
      {a}
      {null}
      {false}
    </Root>,
    null,
  ],
])('shows %s', async (_, root, shown) => {
  await render(root);
  // The pattern matches any text that isn't empty, and `getByText` throws if several elements
  // match, so this also proves that nothing else is shown.
  if (shown) expect(screen.getByText(/./)).toHaveTextContent(shown);
  else expect(screen.queryByText(/./)).toBeNull();
});
