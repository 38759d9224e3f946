/*
 * Renders the job application form inside the app's providers, with a useForm owned by the test. A
 * small schema decides validity, and a module variable exposes the form's methods so that a test
 * can reset it from outside.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm, type Resolver, type UseFormReturn } from 'react-hook-form';
import { object, string } from 'yup';
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { AppProviders } from '@/testing/AppProviders';
import { withSandbox } from '@/testing/sandbox';
import { CustomStoreForm, type StoreFormValues } from './CustomStoreForm';

withSandbox();

const onSubmit = jest.fn();
/**
 * Only the subject is required here, so the empty message doesn't block sending. The cast is
 * needed because the schema describes just one field of StoreFormValues.
 */
const resolver = yupResolver(object({ subject: string().required() })) as unknown as Resolver<StoreFormValues>;
let form: UseFormReturn<StoreFormValues>;

function Form({ isLoggedIn }: { isLoggedIn: boolean }) {
  const own = useForm<StoreFormValues>({
    mode: 'onChange',
    defaultValues: { name: 'Ana', documentNo: '', email: 'ana@loja.com', subject: '', message: '', file: null },
    resolver,
  });
  // eslint-disable-next-line react-hooks/globals
  form = own;
  return (
    <AppProviders>
      <ConsumerContext value={{ isLoggedIn } as ConsumerContextValue}>
        <CustomStoreForm formType="work" formMethods={own} onSubmit={onSubmit} loading={false} />
      </ConsumerContext>
    </AppProviders>
  );
}

test.each([true, false])('who one is can be changed only without a login; logged in: %s', async (isLoggedIn) => {
  await render(<Form isLoggedIn={isLoggedIn} />);
  const fields = ['UsnameInput', 'UsDocumentInput', 'UsEmailInput', 'UsSubjectInput', 'UsMessageInput'];
  const editable = fields.map((field) => screen.getByTestId(`work${field}`).props.editable);
  expect(editable).toEqual([!isLoggedIn, !isLoggedIn, !isLoggedIn, true, true]);
});

test('it can be sent once the caller’s form is valid', async () => {
  await render(<Form isLoggedIn />);
  const send = screen.getByTestId('workUsSubmitButton');
  // The subject starts empty, which the schema rejects.
  expect(send).toBeDisabled();

  // In the onChange mode, typing runs the schema without waiting for a submit.
  await fireEvent.changeText(screen.getByLabelText('Assunto'), 'Vaga');
  expect(send).toBeEnabled();
  await fireEvent.press(send);
  // The press calls the caller's function directly, since the form doesn't wrap it in
  // handleSubmit.
  expect(onSubmit).toHaveBeenCalledTimes(1);

  // The reset restores the empty subject, and the input must follow the form's value.
  await act(() => form.reset());
  expect(screen.getByLabelText('Assunto')).toHaveDisplayValue('');
});
