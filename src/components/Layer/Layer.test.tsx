/*
 * Checks how menus and sheets behave when their screen is covered, when VoiceOver asks to go back,
 * and when the connection drops. The tests render real components in a screen, then navigate, fire
 * the escape event or switch the network. Most queries include hidden elements, so that a null
 * result means the content isn't mounted, rather than merely hidden from screen readers.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { DropdownButton } from '@/components/DropdownButton/DropdownButton';
import { ModalScreen } from '@/components/ModalScreen/ModalScreen';
import { Screen } from '@/components/Screen/Screen';
import { Text } from '@/components/Text/Text';
import { goBack, goTo, press, renderInScreen } from '@/testing/app';
import { setOnline } from '@/testing/network';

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
  // The sheet comes back because `open` stayed true throughout: covering the screen unmounts the
  // content without calling `onClose`.
  expect(sheet()).not.toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});

test('VoiceOver’s gesture for “back” closes a menu and every kind of sheet, unless only code may close it', async () => {
  const Content = () => <Text raw>Conteúdo</Text>;
  const onClose = jest.fn();
  // Offers one button for each kind of layer. All of them show the same text, so one helper can
  // open and check any of them.
  function Openers() {
    const { showBottomSheet } = useSheetService();
    const [sheet, setSheet] = useState('');
    const close = () => setSheet('');
    return (
      <>
        <DropdownButton accessibilityLabel="menu" menuOptions={[{ label: 'Conteúdo', onClick: () => {} }]} />
        <Button onPress={() => setSheet('fixed')}>fixed</Button>
        <Button onPress={() => setSheet('fitting')}>fitting</Button>
        <Button onPress={() => showBottomSheet({ content: Content })}>shared</Button>
        <Button onPress={() => showBottomSheet({ content: Content, isClosable: false, onClose })}>mandatory</Button>
        <BottomSheet open={sheet === 'fixed'} onClose={close}>
          <Content />
        </BottomSheet>
        <BottomSheetNew open={sheet === 'fitting'} onClose={close}>
          <Content />
        </BottomSheetNew>
      </>
    );
  }
  await renderInScreen(<Openers />);
  const openAndEscape = async (opener: string) => {
    await press(opener);
    await screen.findByText('Conteúdo');
    // The layer's root view is recognised by `accessibilityViewIsModal`, which is true only for an
    // active dialog. It's also the view that handles the escape event.
    const [dialog] = screen.container.queryAll(({ props }) => props.accessibilityViewIsModal === true);
    await fireEvent(dialog!, 'accessibilityEscape');
  };

  for (const opener of ['menu', 'fixed', 'fitting', 'shared']) {
    await openAndEscape(opener);
    // The text has to be gone before the next round, or `findByText` would find the previous
    // layer's content instead of the new one.
    await waitFor(() => expect(screen.queryByText('Conteúdo')).toBeNull());
  }
  // Runs last, as this sheet isn't expected to close. Its `onClose` must stay uncalled although
  // the gesture reaches the dialog.
  await openAndEscape('mandatory');
  expect(onClose).not.toHaveBeenCalled();
});

test('an open menu is hidden with its screen', async () => {
  await renderInScreen(<DropdownButton menuOptions={[{ label: 'Excluir a lista', onClick: () => {} }]} />);
  await press('Mais opções');
  const option = () => screen.queryByText('Excluir a lista', { includeHiddenElements: true });
  expect(option()).not.toBeNull();
  // The menu was never closed by a press, so its option can only disappear because another screen
  // has the focus.
  await goTo('config');
  expect(option()).toBeNull();
});

test.each([
  ['screen', Screen],
  ['modal', ModalScreen],
])('in a %s without a connection, an open sheet keeps what was typed, and another one waits', async (_, Frame) => {
  // Replaced on each render of `Sheets`, so that the test can open the second sheet from outside
  // while the screen is offline.
  let openAnother = () => {};
  function Sheets() {
    const [isOpen, setIsOpen] = useState(false);
    openAnother = () => setIsOpen(true);
    return (
      <>
        <BottomSheetNew open>
          <TextInput aria-label="Nome" />
        </BottomSheetNew>
        <BottomSheetNew open={isOpen}>
          <Text raw>Estamos perto</Text>
        </BottomSheetNew>
      </>
    );
  }
  const another = () => screen.queryByText('Estamos perto', { includeHiddenElements: true });
  await renderInScreen(
    <Frame>
      <Sheets />
    </Frame>,
  );
  // The input has no `value` prop: what was typed survives only as long as the input itself stays
  // mounted.
  await fireEvent.changeText(screen.getByLabelText('Nome'), 'Ana');

  await setOnline(false);
  await act(() => openAnother());
  // A layer that is asked to open in hidden content waits; it opens once the connection is back,
  // without another call.
  expect(another()).toBeNull();
  await setOnline(true);
  await waitFor(() => expect(another()).not.toBeNull());
  // Hidden elements are included because the second sheet now lies over the first.
  expect(screen.getByLabelText('Nome', { includeHiddenElements: true })).toHaveDisplayValue('Ana');
});
