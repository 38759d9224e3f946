/*
 * Tests the input inside a real form: how typed text is processed, what appears at the end of the
 * field, and how label, error and counter are shown. `Form` renders one field and publishes its
 * form methods in `form`, so that a test can read the value or set an error from outside. The
 * processing is checked in three places, since the callback, the form and the display have to
 * agree.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import { CompositionColor } from '@/api/enums.generated';
import { Input, type InputProps } from './Input';

type Props = Partial<InputProps<{ email: string }>>;

const onChangeText = jest.fn();
/**
 * Assigned whenever `Form` renders, so it's usable only after `render`.
 */
let form: ReturnType<typeof useForm<{ email: string }>>;

/**
 * `value` is just the initial value. The name "email" is also the base of the test IDs, such as
 * "emailLabel" and "email-clear". The props come last, so a case can replace the defaults.
 */
function Form({ value = '', ...props }: Props & { value?: string }) {
  const methods = useForm({ defaultValues: { email: value } });
  // eslint-disable-next-line react-hooks/globals
  form = methods;
  return <Input name="email" control={methods.control} onChangeText={onChangeText} {...props} />;
}

const field = () => screen.getByTestId('email');
const change = (text: string) => fireEvent.changeText(field(), text);

// The mock is shared, and the tests compare its whole list of calls.
beforeEach(() => onChangeText.mockClear());

describe('a change', () => {
  // The columns are the name, the props, the typed text and the result, where `undefined` means
  // that the change is ignored. In the dates, a deletion regroups the remaining digits:
  // "1/05/1990" has the digits 1051990 and becomes "10/51/990". If "1" were padded to "01"
  // instead, the user couldn't delete the digit. A pasted "1/5/1990" does get its zeros. A limit
  // of 3 still accepts "12345" after "123456", or a text that's too long could never be shortened.
  test.each<[string, Props & { value?: string }, string, string | undefined]>([
    ['goes through the mask', { mask: 'ONLY_NUMBERS' }, '12a3', '123'],
    ['may be too long on a screen, where the form’s validation reports it', { maxLength: 3 }, '1234', '1234'],
    ['that is too long is ignored in a sheet', { bottomSheet: true, maxLength: 3 }, '1234', undefined],
    ['that is only too long by the spaces around it loses them', { bottomSheet: true, maxLength: 3 }, ' 123 ', '123'],
    [
      'has its length checked before the mask is applied',
      { bottomSheet: true, mask: 'CURRENCY', maxLength: 7, value: 'R$ 1,23' },
      'R$ 1,234',
      undefined,
    ],
    ['can shorten what was too long', { bottomSheet: true, maxLength: 3, value: '123456' }, '12345', '12345'],
    ['that deletes a digit of a date adds no zero', { mask: 'DATE', value: '12/05/1990' }, '1/05/1990', '10/51/990'],
    ['that deletes a digit of an expiry adds no zero', { mask: 'EXPIRATION_DATE', value: '12/30' }, '1/30', '13/0'],
    ['that pastes a shorter date adds its zeros', { mask: 'DATE', value: '12/05/1990' }, '1/5/1990', '01/05/1990'],
    ['that types over the day adds no zero', { mask: 'DATE', value: '17/04/1988' }, '2/04/1988', '20/41/988'],
    [
      'loses accents and digits after the mask is applied',
      { removeAccents: true, mask: 'NO_SPECIAL_CHARACTERS' },
      'José 2!',
      'Jose ',
    ],
  ])('%s', async (_, props, typed, expected) => {
    await render(<Form {...props} />);
    await change(typed);
    // Also proves that the callback runs once per change, with the text as its sole argument.
    expect(onChangeText.mock.calls).toEqual(expected === undefined ? [] : [[expected]]);
    // After an ignored change, the form and the field must still have the initial value.
    expect(form.getValues('email')).toBe(expected ?? props.value ?? '');
    expect(field()).toHaveDisplayValue(expected ?? props.value ?? '');
  });

  // Clearing sends an empty text through the mask, and the currency mask turns that into "R$
  // 0,00", not into an empty field. The button's name contains the translated label, which tells
  // it apart from those of other fields.
  test('by the clear button is handled like a typed one', async () => {
    await render(<Form canClear mask="CURRENCY" value="R$ 12,34" label="screen.store_forms.form.email.label" />);
    await fireEvent.press(screen.getByRole('button', { name: 'Limpar E-mail' }));
    expect(field()).toHaveDisplayValue('R$ 0,00');
    expect(onChangeText).toHaveBeenCalledWith('R$ 0,00');
  });
});

// The cases establish an order: the spinner replaces the suffix, and the suffix replaces the clear
// button. That button also needs a text to clear and a field that can be edited.
test.each<[string, Props & { value?: string }, string[]]>([
  ['a spinner', { loading: true, SuffixComponent: () => <Text testID="suffix" /> }, ['emailLoading']],
  ['its `SuffixComponent`', { canClear: true, SuffixComponent: () => <Text testID="suffix" /> }, ['suffix']],
  ['the clear button', { canClear: true }, ['email-clear']],
  ['nothing if it’s empty', { canClear: true, value: '' }, []],
  ['nothing if it’s read-only', { canClear: true, editable: false }, []],
])('at its end a field has %s', async (_, props, expected) => {
  await render(<Form value="a" {...props} />);
  // Looks for all three, so a case also fails if something appears that it doesn't expect.
  const shown = ['emailLoading', 'suffix', 'email-clear'].filter((testID) => screen.queryByTestId(testID));
  expect(shown).toEqual(expected);
});

// The label gets a colon, and an asterisk if the field is required, but a text that already ends
// in "*:" isn't given a second one. An empty label, or a bare colon, isn't rendered at all, even
// if the field is required.
test.each([
  ['Nome', false, 'Nome:'],
  ['Nome', true, 'Nome*:'],
  ['Celular*:', false, 'Celular*:'],
  ['Celular*:', true, 'Celular*:'],
  [':', true, undefined],
  ['', true, undefined],
])('the label "%s", required: %s, shows %s', async (label, required, expected) => {
  await render(<Form label={label as ''} required={required} />);
  expect(screen.queryByTestId('emailLabel')?.children.join('')).toBe(expected);
});

test('an error is shown, marks the field and is read out with it', async () => {
  // A function, because the style has to be read again after the error.
  const borderColor = () => StyleSheet.flatten(field().props.style).borderColor;
  await render(<Form labelColorScheme={CompositionColor.PRIMARY} />);
  const normal = borderColor();

  // The message is a translation key; both the text below and the hint must show its translation.
  await act(() => form.setError('email', { message: 'screen.store_forms.form.email.validation.error' }));
  expect(screen.getByText('Digite um e-mail válido')).toBeVisible();
  expect(field()).toHaveProp('accessibilityHint', 'Digite um e-mail válido');
  // Compares with the colour before the error, so the test doesn't depend on particular colours.
  expect(borderColor()).not.toBe(normal);
});

// Outside a sheet the limit doesn't stop the typing, so the counter can show 4 of 3.
test('the counter follows the text, even beyond the limit', async () => {
  await render(<Form characterCount maxLength={3} />);
  await change('1234');
  expect(screen.getByText('4/3 caracteres')).toBeVisible();
});
