import { screen } from '@testing-library/react-native';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { DropdownButton } from '@/components/DropdownButton/DropdownButton';
import { Text } from '@/components/Text/Text';
import { goBack, goTo, press, renderInScreen } from '@/testing/app';

test.each([
  ['with fixed snap points', BottomSheet],
  ['that fits its content', BottomSheetNew],
])('a sheet %s is hidden while its screen is covered, but not closed', async (_, Sheet) => {
  const onClose = jest.fn();
  await renderInScreen(
    <Sheet open onClose={onClose}>
      <Text raw>Complete o cadastro</Text>
    </Sheet>,
  );
  const sheet = () => screen.queryByText('Complete o cadastro', { includeHiddenElements: true });
  expect(sheet()).not.toBeNull();
  await goTo('config');
  expect(sheet()).toBeNull();
  await goBack();
  expect(sheet()).not.toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});

test('an open menu is hidden with its screen', async () => {
  await renderInScreen(<DropdownButton menuOptions={[{ label: 'Excluir a lista', onClick: () => {} }]} />);
  await press('Mais opções');
  const option = () => screen.queryByText('Excluir a lista', { includeHiddenElements: true });
  expect(option()).not.toBeNull();
  await goTo('config');
  expect(option()).toBeNull();
});
