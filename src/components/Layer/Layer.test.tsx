import { screen } from '@testing-library/react-native';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { DropdownButton } from '@/components/DropdownButton/DropdownButton';
import { Text } from '@/components/Text/Text';
import { goBack, goTo, press, renderPiece } from '@/testing/app';

test.each([
  ['at fixed heights', BottomSheet],
  ['as high as its content', BottomSheetNew],
])('a sheet %s goes while its screen is covered and returns with it, unclosed', async (_, Sheet) => {
  const onClose = jest.fn();
  await renderPiece(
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

test('an open menu goes with its screen', async () => {
  await renderPiece(<DropdownButton menuOptions={[{ label: 'Excluir a lista', onClick: () => {} }]} />);
  await press('Mais opções');
  const option = () => screen.queryByText('Excluir a lista', { includeHiddenElements: true });
  expect(option()).not.toBeNull();
  await goTo('config');
  expect(option()).toBeNull();
});
