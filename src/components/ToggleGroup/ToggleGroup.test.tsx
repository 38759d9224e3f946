/*
 * Checks that a group calls `onValueChange` when an unselected item is pressed and stays silent
 * when the selected one is, both when it keeps the value itself and when a prop fixes it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ToggleGroup } from './ToggleGroup';

const { Root, Item } = ToggleGroup;
const items = [
  <Item key="club" value="club">
    component.menu.club
  </Item>,
  <Item key="shop" value="shop">
    component.menu.ecommerce
  </Item>,
];
const press = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const selectedItem = () => screen.queryByRole('radio', { checked: true });

test.each([
  ['that is uncontrolled', { defaultValue: 'club' }, 'Loja online', [['shop'], ['club']]],
  ['that is controlled', { value: 'club' }, 'Clube', [['shop'], ['shop']]],
])('a group %s only reports new selections', async (_, props, shown, reported) => {
  const onValueChange = jest.fn();
  await render(
    <Root {...props} onValueChange={onValueChange}>
      {items}
    </Root>,
  );
  await press('Clube');
  expect(onValueChange).not.toHaveBeenCalled();
  await press('Loja online');
  expect(selectedItem()).toHaveTextContent(shown);
  await press(shown);
  expect(onValueChange).toHaveBeenCalledTimes(1);
  // Uncontrolled, the selection has moved to "shop", so this press on "Clube" reports "club".
  // Controlled, it's still "club", so "Loja online" is pressed and "shop" is reported a second
  // time.
  await press(shown === 'Clube' ? 'Loja online' : 'Clube');
  expect(onValueChange.mock.calls).toEqual(reported);
});
