/*
 * Checks for both kinds of sheet that navigating to another screen takes the sheet out of the tree
 * and going back restores it. `open` stays true throughout, and being covered must not count as
 * being closed.
 */
import { screen } from '@testing-library/react-native';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Text } from '@/components/Text/Text';
import { goBack, goTo, renderPiece } from '@/testing/app';
import { BottomSheet } from './BottomSheet';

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
  // Hidden elements are included, so null means unmounted, not just invisible.
  const sheet = () => screen.queryByText('Complete o cadastro', { includeHiddenElements: true });
  expect(sheet()).not.toBeNull();
  await goTo('config');
  expect(sheet()).toBeNull();
  await goBack();
  expect(sheet()).not.toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});
