/*
 * Drives the field through a real form and reads back the displayed text, so the digit filter, the
 * clearing by press and the form's state are checked together.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { ConfirmationCode } from './ConfirmationCode';

function Form({ code }: { code: string }) {
  const { control } = useForm({ defaultValues: { code } });
  return <ConfirmationCode name="code" control={control} />;
}
const field = () => screen.getByLabelText('Código de segurança');

test.each([
  ['12a', '12'],
  ['123 456', '123456'],
  ['1234567', '123456'],
])('typing or pasting "%s" keeps %s', async (typed, code) => {
  await render(<Form code="" />);
  await fireEvent.changeText(field(), typed);
  expect(field()).toHaveDisplayValue(code);
});

test.each([
  [2, '1'],
  [1, ''],
  [4, '123'],
  [5, '1234'],
  [6, '1234'],
])('a press on cell %i of "1234" leaves "%s"', async (cell, code) => {
  await render(<Form code="1234" />);
  // The row has no width until this event. At 360 each cell spans 60, so `cell * 60 - 30` is the
  // middle of a cell counted from 1: cell 2 is pressed at 90.
  await fireEvent(field().parent!, 'layout', { nativeEvent: { layout: { width: 360 } } });
  await fireEvent(field(), 'pressIn', { nativeEvent: { locationX: cell * 60 - 30 } });
  expect(field()).toHaveDisplayValue(code);
});
