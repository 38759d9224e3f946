/*
 * Runs the upload field in a real form that already holds a picture, with the phone's picker and
 * file system mocked. The picking tests go through pick, which renders the form, queues one picker
 * result and presses the field. They then read the form's value from the shared variable file,
 * which each render of Form overwrites, and the messages from the snack bars.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { useForm, useWatch } from 'react-hook-form';
import { SnackBars } from '@/components/SnackBars/SnackBars';
import { tap } from '@/testing/interactions';
import { FileUpload } from './FileUpload';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));

/** The phone's file system: a file's URI is its content. */
jest.mock('expo-file-system', () => ({
  ...jest.requireActual('expo-file-system'),
  // A regular function, because an arrow function can't be called with new. The object that it
  // returns takes the place of the new instance.
  File: function (content: string) {
    return { size: null, base64: async () => Buffer.from(content).toString('base64'), delete: () => {} };
  },
}));

/**
 * The limit of attachment.ts, 25 * 1024 * 1024 bytes, so that the tests can try both sides of it.
 */
const MAX_SIZE = 26214400;
/**
 * Pads with spaces up to the wanted size. All characters are ASCII, so the length is also the
 * number of bytes.
 */
const pdf = (size = 100) => '%PDF-1.7'.padEnd(size, ' ');

const attached = { name: 'old.png', base64: 'data:image;base64,iVBORw0KGgo=' };
let file: unknown;
function Form() {
  const { control } = useForm<{ file: typeof attached | null }>({ defaultValues: { file: attached } });
  // eslint-disable-next-line react-hooks/globals
  file = useWatch({ control, name: 'file' });
  return (
    <>
      <FileUpload
        name="file"
        control={control}
        label="screen.store_forms.form.file_upload.label"
        title="screen.store_forms.form.file_upload.title"
        subtitle="screen.store_forms.form.file_upload.subtitle"
      />
      <SnackBars />
    </>
  );
}

beforeEach(() => jest.useFakeTimers());
// Finishes the timers that a test leaves behind, inside act because they may update state.
afterEach(() => act(() => jest.runAllTimers()));

async function pick(picked: { name: string; uri: string; size?: number } | Error | null) {
  await render(<Form />);
  // In an async function, the throw becomes a rejected promise, as from a picker that fails.
  jest.mocked(getDocumentAsync).mockImplementationOnce(async () => {
    if (picked instanceof Error) throw picked;
    return picked ? { canceled: false, assets: [{ lastModified: 0, ...picked }] } : { canceled: true, assets: null };
  });
  await fireEvent.press(screen.getByRole('button', { name: /Anexo: old.png/ }));
  // Lets the promises of picking and reading settle before a test looks at the form.
  await act(async () => {});
}

test.each([
  ['a PDF document', { name: 'cv.pdf', uri: pdf() }, 'cv.pdf'],
  ['a file whose name includes its path', { name: 'C:\\Users\\maria\\cv.pdf', uri: pdf() }, 'cv.pdf'],
  ['a file of the maximum size', { name: 'cv.pdf', uri: pdf(MAX_SIZE), size: MAX_SIZE }, 'cv.pdf'],
])('%s is attached by its plain name', async (_, picked, name) => {
  await pick(picked);
  expect(file).toEqual({ name, base64: expect.stringMatching(/^data:image;base64,JVBERi0/) });
  expect(screen.getByRole('button', { name: /Anexo: cv.pdf/ })).toBeVisible();
});

const tooLarge = 'Tamanho máximo de arquivo 25MB';
const invalid = /^Tipo de arquivo inválido/;
// The first file is refused by its reported size, before it's read. The second reports none, so
// only its content shows that it's one byte too large.
test.each([
  ['a file that is too large', { name: 'cv.pdf', uri: pdf(), size: MAX_SIZE + 1 }, tooLarge],
  ['a file whose size is unknown until it is read', { name: 'cv.pdf', uri: pdf(MAX_SIZE + 1) }, tooLarge],
  ['a file that only has the name of a picture', { name: 'photo.png', uri: 'MZ' }, invalid],
  ['a picker that fails', new Error(), invalid],
  ['cancelling the picker', null, undefined],
])('%s changes nothing', async (_, picked, message) => {
  await pick(picked);
  expect(file).toEqual(attached);
  if (message) expect(screen.getByText(message)).toBeVisible();
  else expect(screen.queryByText(invalid)).toBeNull();
});

test('two quick presses open one picker', async () => {
  await render(<Form />);
  // This picker never finishes, so the second press comes while the first is still running.
  jest
    .mocked(getDocumentAsync)
    .mockClear()
    .mockReturnValueOnce(new Promise(() => {}));
  await tap(screen.getByRole('button', { name: /Anexo: old.png/ }), 2);
  expect(getDocumentAsync).toHaveBeenCalledTimes(1);
});

test('a file can be removed', async () => {
  await render(<Form />);
  await fireEvent.press(screen.getByRole('button', { name: 'Excluir anexo' }));
  expect(file).toBeNull();
  expect(screen.getByRole('button', { name: /Toque para anexar/ })).toBeVisible();
});
