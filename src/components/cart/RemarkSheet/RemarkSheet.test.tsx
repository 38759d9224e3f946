/*
 * Renders the sheet with mocked callbacks and drives it through its input and its save button. The
 * tests cover the title, the reset on reopening, the trimming of the saved text and the rejection
 * of spaces. The helpers query the screen anew at each call, so they also work after a rerender.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { RemarkSheet } from './RemarkSheet';

const onClose = jest.fn();
const onSave = jest.fn();
/**
 * The spread comes last, so that a test can pass `isOpen={false}`.
 */
const Sheet = (props: Partial<ComponentProps<typeof RemarkSheet>>) => (
  <RemarkSheet isOpen onClose={onClose} onSave={onSave} {...props} />
);
const field = () => screen.getByTestId('remarkInput');
const save = () => fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));

// All tests share the two mocks. Without this, the second saved text would find `onClose` called
// twice.
beforeEach(() => jest.clearAllMocks());

test.each([
  ['', 'Adicionar observação'],
  ['Sem gelo', 'Editar observação'],
])('with the remark "%s" its title is "%s"', async (previousRemark, title) => {
  await render(<Sheet previousRemark={previousRemark} />);
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
  expect(field()).toHaveDisplayValue(previousRemark);
});

test('unsaved text is gone when the sheet is reopened', async () => {
  const { rerender } = await render(<Sheet previousRemark="Sem gelo" />);
  await fireEvent.changeText(field(), 'Com gelo');
  await rerender(<Sheet previousRemark="Sem gelo" isOpen={false} />);
  await rerender(<Sheet previousRemark="Sem gelo" />);
  expect(field()).toHaveDisplayValue('Sem gelo');
});

test.each([
  ['  Bem maduras \n', 'Bem maduras'],
  ['', ''],
])('"%s" is saved as "%s" and closes the sheet', async (typed, saved) => {
  await render(<Sheet previousRemark="Sem gelo" />);
  await fireEvent.changeText(field(), typed);
  await save();
  await waitFor(() => expect(onSave).toHaveBeenCalledWith(saved));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('spaces alone are rejected', async () => {
  await render(<Sheet />);
  await fireEvent.changeText(field(), '   ');
  await save();
  expect(await screen.findByText('Impossível adicionar mensagem vazia.')).toBeVisible();
  // Checked only once the error is on screen, when the validation has already run.
  expect(onSave).not.toHaveBeenCalled();
});
