/*
 * Checks that buttons inside scrolling components react to the first touch while a keyboard is
 * open, when a scroll view could take that touch just to close it. The real scroll view is put
 * back in place of the mock, the keyboard is faked through React Native's own input state and
 * event, and touches ask the ancestors first. A test must render before it opens the keyboard, as
 * a scroll view only hears of it once mounted.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, Keyboard, View } from 'react-native';
import { renderInScreen } from '@/testing/app';
import { BottomSheet } from './BottomSheet/BottomSheet';
import { Button } from './Button/Button';
import { Pager } from './Pager/Pager';
import { CategorySelector } from './search/CategorySelector/CategorySelector';

// React Native's mock of the scroll view lets every touch through.
jest.mock('react-native/Libraries/Components/ScrollView/ScrollView', () =>
  jest.requireActual('react-native/Libraries/Components/ScrollView/ScrollView'),
);

/**
 * React Native's record of text inputs and of the one in focus, which its scroll view consults.
 */
const fields = jest.requireActual('react-native/Libraries/Components/TextInput/TextInputState').default;
/**
 * Does nothing but count calls.
 */
const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation();
const onPress = jest.fn();
// Clears the counts but keeps the empty `dismiss`. Without it, the press in the sheet would add to
// the pager's count.
beforeEach(() => jest.clearAllMocks());

/**
 * The scroll view needs both signs of an open keyboard: a registered input in focus, and the event
 * with the keyboard's height. A plain object is enough for the input, since it's only compared by
 * identity.
 */
async function openKeyboard() {
  const field = {};
  fields.registerInput(field);
  fields.focusInput(field);
  await act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
}

/** Touches a button as on a phone, where a scroll view around it may capture the touch. */
async function touch(name: string) {
  const button = await screen.findByLabelText(name);
  // Starts at the parent and goes up to the root, so a scroll view at any depth gets its say.
  for (let ancestor = button.parent; ancestor; ancestor = ancestor.parent) {
    // A captured touch ends here without a press, and the test then fails because `onPress` wasn't
    // called.
    if (ancestor.props.onStartShouldSetResponderCapture?.({ target: button })) return;
  }
  await fireEvent.press(button);
}

test.each<[string, ReactElement]>([
  [
    'a sheet',
    <BottomSheet key="sheet" open scrollable onClose={() => {}}>
      <Button onPress={onPress}>component.button.confirm</Button>
    </BottomSheet>,
  ],
  [
    'a pager',
    <Pager
      key="pager"
      pages={[
        <View key="page">
          <Button onPress={onPress}>component.button.confirm</Button>
        </View>,
      ]}
    />,
  ],
])('a button in %s reacts to the first touch while the keyboard is open', async (_, element) => {
  await renderInScreen(element);
  await openKeyboard();
  await touch('Confirmar');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a category reacts to the first touch while the keyboard is open, and closes it', async () => {
  await renderInScreen(
    <CategorySelector categories={[{ id: 'drinks', name: 'Bebidas' }]} onChangeSelection={onPress} />,
  );
  await openKeyboard();
  await touch('Bebidas');
  // The 0 is the level of a tab.
  expect(onPress).toHaveBeenCalledWith('drinks', 0);
  // The press went through, so the keyboard was closed by the selector's own choice and not by a
  // scroll view that swallowed the touch.
  expect(dismiss).toHaveBeenCalledTimes(1);
});
