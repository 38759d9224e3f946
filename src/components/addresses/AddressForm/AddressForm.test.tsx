/*
 * Exercises the form the way a parent uses it: a render captures the submit function and the
 * latest status in two module variables, which the tests then call or read. Typing and presses go
 * through the rendered fields. Some responses are held back, to control whether they arrive before
 * or after further typing.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { press, renderInScreen, sandbox } from '@/testing/app';
import { type } from '@/testing/interactions';
import { homeAddress, typeAddress } from '@/testing/places';
import { holdResponse } from '@/testing/sandbox';
import { AddressForm } from './AddressForm';
import type { AddressFormProps, AddressFormStatus, SubmitAddressForm } from './AddressFormProvider';

/**
 * Set when the form mounts, so it can only be called after `renderForm`.
 */
let submit: SubmitAddressForm;
let status: AddressFormStatus;

const renderForm = (props?: Partial<AddressFormProps>) =>
  renderInScreen(
    <AddressForm
      show
      onSubmit={(submitForm) => (submit = submitForm)}
      onFormStatusChange={(newStatus) => (status = newStatus)}
      {...props}
    />,
  );

/**
 * Waits until no option is left on screen, so that the picker has closed before the next step
 * presses something else.
 */
async function choose(picker: string, name: string) {
  await press(picker);
  await fireEvent.press(await screen.findByText(name));
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
}

test('a postal code fills the form, and clearing it empties the form', async () => {
  await renderForm();
  await typeAddress('13570120', '7');
  await press('Endereço do trabalho');
  expect(await submit()).toMatchObject({
    postalCode: '13570-120',
    street: 'Rua dos Jequitibás',
    cityName: 'Santa Aurora, SP',
    cityId: '3501',
    federativeUnit: 'SP',
    type: 'WORK',
  });

  // An empty postal code resets the whole form. That's why the number is reported missing too, and
  // why the type is back from WORK to HOME.
  await type('CEP', '');
  await expect(submit()).rejects.toBeUndefined();
  expect(await screen.findByText('Informe o cep.')).toBeVisible();
  expect(screen.getByText('Informe o número.')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Endereço de casa' })).toBeSelected();
});

test.each(['13610055', '99999999'])(
  'a late response for %s, which is no longer in the field, is ignored',
  async (first) => {
    await renderForm();
    const { arrival, release } = holdResponse(first);
    await type('CEP', first);
    await arrival;
    // Completes a second postal code while the first response is held, so the first lookup no
    // longer belongs to the text in the field.
    await typeAddress('13570120', '7');

    release();
    // Gives the released response time to be handled; checked at once, the form could look right
    // before the late response had any effect.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(await submit()).toMatchObject({ postalCode: '13570-120', street: 'Rua dos Jequitibás' });
  },
);

test.each([
  ['fails', '13579999', () => screen.findByRole('button', { name: 'Estado' })],
  ['knows only the town', '13570000', () => screen.findByDisplayValue(/, SP$/)],
])('what is typed during a lookup stays if the service %s', async (_, postalCode, waitForResult) => {
  await renderForm();
  await type('CEP', postalCode);
  // Typed after the postal code, so these count as changes made during the lookup. They must
  // survive both the reset after a failure and a response without a street or neighborhood.
  for (const field of ['Bairro', 'Rua ou avenida', 'Número']) await type(field, '9');
  await waitForResult();
  for (const field of ['Bairro', 'Rua ou avenida', 'Número']) expect(screen.getByTestId(field)).toHaveDisplayValue('9');
});

test('if the service fails, the city is picked by hand, also after changing the state and back', async () => {
  await renderForm();
  await type('CEP', '13579999');
  expect(await screen.findByRole('button', { name: 'Cidade' })).toBeDisabled();
  await choose('Estado', 'DF');
  await choose('Cidade', 'Brasília');
  for (const field of ['Bairro', 'Rua ou avenida', 'Número']) await type(field, '1');
  await waitFor(() => expect(status.isValid).toBe(true));
  // `chooseState` would clear the city, so the form only stays valid if choosing the selected
  // state again doesn't reach it.
  await choose('Estado', 'DF');
  expect(status.isValid).toBe(true);

  await choose('Estado', 'AC');
  await choose('Estado', 'DF');
  expect(status.isValid).toBe(false);
  expect(screen.queryByText('Brasília', { includeHiddenElements: true })).toBeNull();
  await choose('Cidade', 'Brasília');
  expect(await submit()).toMatchObject({ cityId: '5300108', cityName: 'Brasília', federativeUnit: 'DF' });

  await press('Cidade');
  expect(await screen.findByRole('radio', { name: /^Brasília/ })).toBeChecked();
  await press('Limpar');
  expect(await screen.findByText('Informe a cidade.')).toBeVisible();
});

test.each([
  ['Complemento', false],
  ['Rua ou avenida', true],
  ['Número', true],
])('a change of %s requires a new pin: %s', async (field, revalidateCoords) => {
  // A pin is only required for a company with this setting; without it, `revalidateCoords` would
  // be false for each field.
  sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
  await renderForm({ currentAddress: homeAddress });
  await type(field, '9');
  await waitFor(() => expect(status).toEqual({ isDirty: true, isValid: true, revalidateCoords }));
  // The complement isn't part of the place, so the saved pin is submitted with it. A new street or
  // number drops the pin, and the latitude is undefined.
  expect((await submit()).latitude).toBe(revalidateCoords ? undefined : homeAddress.coordinates!.lat);
});

test('a new postal code isn’t valid with the old street while its lookup is pending', async () => {
  await renderForm({ currentAddress: homeAddress });
  const { arrival, release } = holdResponse('13610055');
  await type('CEP', '13610055');
  // Checked before the request arrives: the form must already be invalid during the debounce
  // delay, although the old street still fills its field.
  expect(status).toMatchObject({ isDirty: true, isValid: false });
  await arrival;
  expect(status.isValid).toBe(false);
  release();
  await waitFor(() => expect(status.isValid).toBe(true));
  expect((await submit()).street).not.toBe(homeAddress.street);
});
