import { fireEvent, screen } from '@testing-library/react-native';

/** Presses a tab, a chip or an option of the filter sheet. */
export const pressOption = async (role: string, name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

/** Types into the search bar and presses the keyboard's search key. */
export async function submit(text: string) {
  await fireEvent.changeText(await screen.findByTestId('search'), text);
  await fireEvent(screen.getByTestId('search'), 'submitEditing');
}
