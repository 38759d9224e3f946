/*
 * Checks that a press on the box or on its label changes the form's value and reports it once, and
 * that the field's error depends on `showError`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Checkbox } from './Checkbox';

const changed = jest.fn();

function Form({ showError }: { showError?: boolean }) {
  // `errors` puts the field in error from the start, with no validation to run.
  const { control } = useForm<{ terms: boolean }>({
    errors: { terms: { type: 'required', message: 'errors.invalid_form' } },
  });
  return (
    <Checkbox name="terms" control={control} label="common.use_biometric" onValueChange={changed} {...{ showError }} />
  );
}

test('a press on the box or on its row changes it once', async () => {
  await render(<Form />);
  const box = screen.getByRole('checkbox', { name: 'caixa de seleção: Desejo salvar a biometria' });
  expect(box).not.toBeChecked();

  await fireEvent.press(screen.getByTestId('select-terms'));
  expect(box).toBeChecked();
  // The label is hidden from screen readers, and queries skip such elements unless told otherwise.
  await fireEvent.press(screen.getByText('Desejo salvar a biometria', { includeHiddenElements: true }));
  expect(box).not.toBeChecked();
  // If a press on the box also reached the row, it would toggle twice and add a call here.
  expect(changed.mock.calls).toEqual([[true], [false]]);
});

test.each([true, false])('the error of a checkbox only shows with `showError`: %s', async (showError) => {
  await render(<Form showError={showError} />);
  expect(screen.queryAllByText('Este formulário contém erros')).toHaveLength(showError ? 1 : 0);
});
