/*
 * Drives the registration form from the first typed field to the requests that reach the sandbox,
 * and checks both what is sent and where the shopper ends up. Many tests begin with
 * `openPasswordStep`, which walks through the earlier steps, and go on with `finish`, which fills
 * in the last one and submits. Failures and slow responses are planned in the sandbox, so a plan
 * has to be set before the press that triggers its request. Afterwards the sent requests, the
 * stored tokens, the messages and the current route are read back as evidence.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authenticateAsync } from 'expo-local-authentication';
import { canUseBiometricAuthentication, setItemAsync } from 'expo-secure-store';
import type { RouteParams } from '@/hooks/routes';
import { biometrics } from '@/platform/biometrics';
import { readTokens, writeTokens } from '@/client/tokens';
import {
  currentRoute,
  expectMessage,
  goBack,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  waitForIdle,
} from '@/testing/app';
import { fetchLogin } from '@/testing/logIn';
import { pressWithoutWaiting, type } from '@/testing/interactions';
import { homeAddress, typeAddress } from '@/testing/places';
import { translate } from '@/translations';

const byCpf = { type: 'CPF', username: '52998224725' } as const;
const byEmail = { type: 'EMAIL', username: 'nova@example.com' } as const;
/**
 * Looks the button up on each call, so that a test sees its present state and not that of an
 * earlier render.
 */
const nextButton = () => screen.getByTestId('registerNextButton');

async function typePerson(email = 'nova@example.com') {
  await type('completeNameInput', 'Nina Valente');
  // Day, month and year without separators: these digits are expected in the request as
  // 1990-11-04.
  await type('birthDateInput', '04111990');
  await type('emailInput', email);
  await type('phoneNumberInput', '19988887777');
}

/**
 * Starts with a saved address that prefills the address step, so the second press only has to
 * confirm it. `typeConsumer` can be replaced because a company has other fields than a person.
 */
async function openPasswordStep(
  params: RouteParams['register'] = byCpf,
  typeConsumer: () => Promise<void> = typePerson,
) {
  await renderScreen('register', { params, local: { address: homeAddress } });
  await typeConsumer();
  await press('Avançar');
  // The same button serves all steps, so the address form has to be open before the button is
  // pressed again.
  await screen.findByTestId('CEP');
  await press('Avançar');
}

async function finish() {
  await type('passwordInput', 'uma-senha');
  await type('passwordConfirmationInput', 'uma-senha');
  // One press for each box, because a second one would clear it again. A term that isn't accepted
  // fails the schema of this step.
  for (const box of await screen.findAllByRole('checkbox')) await fireEvent.press(box);
  await press('Finalizar');
}

// Puts the mock back to a device without biometrics, so that the tests that turn it on don't
// affect those that follow.
afterEach(() => jest.mocked(canUseBiometricAuthentication).mockReturnValue(false));

test('an account is sent in full after the biometric prompt; its login stays saved if the back end accepts it', async () => {
  jest.mocked(canUseBiometricAuthentication).mockReturnValue(true);
  await openPasswordStep();
  // Refuses the first prompt only. `createUser` then returns before it sends anything, because the
  // login is saved ahead of the request.
  jest.mocked(authenticateAsync).mockResolvedValueOnce({ success: false } as never);
  await finish();
  await waitFor(() => expect(authenticateAsync).toHaveBeenCalled());
  // While the button is busy, an empty list of requests could just mean that the request hasn't
  // gone out yet.
  await waitFor(() => expect(nextButton()).not.toBeBusy());
  expect(sent('CreateUser')).toEqual([]);

  // By the time this request fails, the login has already been saved, so `createUser` has to
  // delete it again. The plan is used up by one request, and the next press succeeds.
  sandbox.plan({ operation: 'CreateUser', outcome: 'error' });
  // Only the button is pressed, not the whole of `finish`, which would clear the boxes that are
  // ticked already.
  await press('Finalizar');
  await expectMessage(translate('errors.unexpected'), 'danger');
  expect(biometrics.has()).toBe(false);

  await press('Finalizar');
  await waitFor(() => expect(currentRoute()?.name).toMatch('club_home'));
  await expect(biometrics.read('')).resolves.toEqual({ username: '52998224725', password: 'uma-senha' });
  // The saved address without its type name, id and city is what should arrive: the city is sent
  // as `cityId`, and the new account gets an address record of its own.
  const { __typename: _, id: _id, city, ...place } = homeAddress;
  const { data, acceptedTerms } = sent('CreateUser').at(-1)!;
  // Some values were never typed: `newAccount` fills in the gender 'U' and the null landline, and
  // `createUser` chooses QZR unless the shop is the open screen. `toEqual` also fails on an
  // additional field, so a new one in the request has to be added here.
  expect(data).toEqual({
    source: 'QZR',
    personType: 'NATURAL',
    documentNo: '52998224725',
    name: 'Nina Valente',
    birthDate: '1990-11-04',
    gender: 'U',
    email: 'nova@example.com',
    phone: '19988887777',
    landline: null,
    password: '***',
    addresses: [{ ...place, cityId: city!.id, federativeUnit: 'SP' }],
  });
  // For arrays `toMatchObject` compares the length as well, so exactly these two terms must be
  // sent, in this order.
  expect(acceptedTerms).toMatchObject([{ type: 'LOYALTY' }, { type: 'ECOMMERCE' }]);
});

test('a company signs up with its mobile number and its landline', async () => {
  await openPasswordStep({ type: 'CNPJ', username: '11222333000181' }, async () => {
    await type('socialReason', 'Nova & Cia. Ltda.');
    await type('email', 'nova@example.com');
    await type('telephone', '1935550123');
    await type('cell', '19988887777');
  });
  await finish();
  // Lists what differs for a company: `newAccount` reads the number from the `cnpj` field, sets
  // LEGAL, and the typed landline replaces the default null.
  const data = {
    documentNo: '11222333000181',
    name: 'Nova & Cia. Ltda.',
    phone: '19988887777',
    landline: '1935550123',
    personType: 'LEGAL',
  };
  await waitFor(() => expect(sent('CreateUser')).toMatchObject([{ data }]));
});

test.each([
  [
    'a login that can’t be saved is reported',
    'ERR_KEY_STORE',
    [{ message: translate('errors.unexpected'), kind: 'danger' }],
  ],
  ['a cancelled biometric prompt is not reported', 'ERR_AUTHENTICATION', []],
])('%s, and no account is created', async (_, code, expected) => {
  jest.mocked(canUseBiometricAuthentication).mockReturnValue(true);
  await openPasswordStep();
  // Storing the login comes before the request for the account, so a failed write ends the attempt
  // early. The error code alone decides whether the shopper gets a message.
  jest.mocked(setItemAsync).mockRejectedValueOnce(Object.assign(new Error(), { code }));
  await finish();
  // Something that must not happen can't be waited for, so the app has to settle before the two
  // lists are compared.
  await waitForIdle();
  expect([messages(), sent('CreateUser')]).toEqual([expected, []]);
});

test.each([
  ['the first check fails', { outcome: 'cut' }, { operation: 'Login', outcome: 'status', status: 502 }],
  ['it is created after the first check', { outcome: 'linger', ms: 1000 }, undefined],
] as const)('an account whose response was lost is found on the next press: %s', async (_, plan, login) => {
  await openPasswordStep();
  sandbox.plan({ operation: 'CreateUser', ...plan });
  // In the first case the account exists, but the 502 spoils the login that would have found it.
  // In the second case nothing is planned for the login, because the account itself comes too
  // late.
  if (login) sandbox.plan(login);
  await finish();
  await expectMessage(translate('errors.unknown_outcome'), 'danger');
  // As long as the `linger` plan, so that the account exists in both cases when the button is
  // pressed again.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  await press('Finalizar');
  await waitFor(() => expect(currentRoute()?.name).toMatch('club_home'));
  // Exactly one request to create the account: the second press must find the existing one and
  // obtain its token, not ask for another account.
  expect([readTokens().token, sent('CreateUser').length]).toEqual([expect.any(String), 1]);
});

describe('while the account is being created', () => {
  // Leaves each test at the moment when the request is out but its response is still up to 500 ms
  // away.
  beforeEach(async () => {
    await openPasswordStep();
    sandbox.plan({ operation: 'CreateUser', outcome: 'delay', ms: 500 });
    await finish();
    await waitFor(() => expect(sent('CreateUser')).toHaveLength(1));
  });
  // Outlasts the delay of 500 ms by 300 ms, which gives the app time to handle the response.
  const waitForResponse = () => new Promise((resolve) => setTimeout(resolve, 800));

  test('a shopper who leaves is not logged in', async () => {
    await goBack();
    await waitForResponse();
    expect([readTokens().token, currentRoute()?.name]).toEqual([null, 'more']);
  });

  // The token hasn't changed when the response arrives, so `createUser` logs in. The form isn't
  // focused, though, so it doesn't navigate but adds a focus listener, which leads home as soon as
  // Back returns to the form.
  test('a shopper who opens another screen is logged in there, and Back leads home', async () => {
    await goTo('contact_us');
    await waitFor(() => expect(readTokens().token).toBeTruthy());
    expect(currentRoute()?.name).toBe('contact_us');
    await goBack();
    await waitFor(() => expect(currentRoute()?.name).toBe('tab_club_home'));
  });

  test('a shopper who logs in on another screen keeps that session', async () => {
    const login = await fetchLogin();
    await goTo('contact_us');
    // `createUser` remembers the token from before its request and compares it when the response
    // arrives. This write changes it, so the session of the new account must be dropped.
    await act(async () => writeTokens({ token: login[0], refreshToken: login[1] }));
    await waitForResponse();
    expect(readTokens().token).toBe(login[0]);
  });
});

test('a changed street loses the old coordinates; going back keeps what was typed, but no accepted terms', async () => {
  await renderScreen('register', { params: byCpf, local: { address: homeAddress } });
  await typePerson();
  await press('Avançar');
  await type('Rua ou avenida', 'Rua Nova');
  await press('Avançar');
  await type('passwordInput', 'uma-senha');
  await fireEvent.press(screen.getAllByRole('checkbox')[0]!);

  // Goes from the password to the address and on to the personal data. Those two forms are hidden,
  // not unmounted, while another step is open, which is how they keep their values.
  await press('Voltar');
  await press('Voltar');
  expect(await screen.findByTestId('completeNameInput')).toHaveDisplayValue('Nina Valente');
  await press('Avançar');
  expect(await screen.findByTestId('Rua ou avenida')).toHaveDisplayValue('Rua Nova');
  await press('Avançar');
  // The password form is unmounted when its step closes, so the password has to be kept outside
  // it. The accepted terms must not survive in the same way.
  expect(await screen.findByTestId('passwordInput')).toHaveDisplayValue('uma-senha');
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();

  // Works because all boxes are clear again: a box that was still ticked would be cleared by its
  // press.
  await finish();
  await waitFor(() => expect(sent('CreateUser')).toHaveLength(1));
  // Zeros are what `newAccount` sends when `pinOf` returns no pin. The saved coordinates would
  // still point to the old street.
  expect(sent('CreateUser')[0]).toMatchObject({ data: { addresses: [{ coordinates: { lat: 0, lng: 0 } }] } });
});

test('a house number that is corrected during the geocoding is the one that is sent', async () => {
  sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
  // Without a saved address the fields start out unfilled, so this test types one.
  await renderScreen('register', { params: byCpf });
  await typePerson();
  await press('Avançar');
  await typeAddress('13570120', '7');
  sandbox.plan({ operation: 'AppGeocode', outcome: 'delay', ms: 500 });
  // Must not wait for the geocoding, because the number has to change from 7 to 9 while the
  // request for 7 is in flight.
  await pressWithoutWaiting('Avançar');
  await type('Número', '9');
  await press('Confirmar endereço');
  await press('Confirmar endereço');
  await finish();
  await waitFor(() => expect(sent('CreateUser')).toMatchObject([{ data: { addresses: [{ number: '9' }] } }]));
  // The answer for 7 doesn't fit the corrected form, so 9 gets a request of its own.
  expect(sent('AppGeocode').map(({ appGeocodeInput }) => appGeocodeInput.address.number)).toEqual(['7', '9']);
});

test.each([
  ['the street is unknown', '13570999', 'delay'],
  ['geocoding is down', '13570120', 'error'],
] as const)('if %s, the shopper is told, and can submit the same address without a pin', async (...testCase) => {
  const [, postalCode, outcome] = testCase;
  sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
  // Covers more requests than the two that are expected, so the last press can't get through
  // thanks to a geocoding that suddenly works.
  sandbox.plan({ operation: 'AppGeocode', outcome, ms: 100, times: 3 });
  await renderScreen('register', { params: byCpf });
  await typePerson();
  await press('Avançar');
  await typeAddress(postalCode, '7');
  await press('Avançar');
  await expectMessage(translate('screen.address_form.not_found'), 'danger');
  // Another number makes another address, so it is geocoded again and stops the step once more.
  // Only the press after that submits an unchanged address, which passes without a third request.
  await type('Número', '9');
  await press('Avançar');
  await waitFor(() => expect(sent('AppGeocode')).toHaveLength(2));
  // Until the button is idle, a missing password field could mean that the geocoding is still
  // running.
  await waitFor(() => expect(nextButton()).not.toBeBusy());
  expect(screen.queryByTestId('passwordInput')).toBeNull();

  await press('Avançar');
  await finish();
  await waitFor(() => expect(sent('CreateUser')).toHaveLength(1));
  expect(sent('CreateUser')[0]).toMatchObject({
    data: { addresses: [{ number: '9', coordinates: { lat: 0, lng: 0 } }] },
  });
  expect(sent('AppGeocode').map(({ appGeocodeInput }) => appGeocodeInput.address.number)).toEqual(['7', '9']);
});

test('an e-mail address that is taken blocks the step until it is changed', async () => {
  await renderScreen('register', { params: byCpf });
  await typePerson('ana@example.com');
  await screen.findByText('Este e-mail já está sendo utilizado.');
  // Leaving the field must neither remove the error nor enable the button.
  await fireEvent(screen.getByTestId('emailInput'), 'blur');
  expect(nextButton()).toBeDisabled();
  expect(screen.getByText('Este e-mail já está sendo utilizado.')).toBeVisible();

  // Phone keyboards add a space after an address that they fill in.
  await type('emailInput', 'nina@example.com ');
  await waitFor(() => expect(nextButton()).toBeEnabled());
  expect(screen.queryByText('Este e-mail já está sendo utilizado.')).toBeNull();
});

test('the step waits for the check of the current document', async () => {
  await renderScreen('register', { params: byEmail });
  sandbox.plan({ operation: 'CheckConsumerHasLoginAndPassword', outcome: 'delay', ms: 1500 });
  await type('document', '52998224725');
  await screen.findByTestId('documentLoading');
  // Ten digits are no valid document, so there is nothing left to check while the response for the
  // eleven digits is still on its way. The loading sign has to go, and the old check must not
  // unblock the step.
  await type('document', '5299822472');
  await waitFor(() => expect(screen.queryByTestId('documentLoading')).toBeNull());
  expect(nextButton()).toBeDisabled();

  await type('document', '11122233396');
  await screen.findByText('Este documento já foi utilizado.');

  await type('document', '99900011112');
  // A blocked document differs from a taken one: it is reported in a snackbar, not as an error of
  // the field, but it holds up the step just the same.
  await expectMessage('Não é possível cadastrar este CPF/CNPJ', 'warning');
  expect(nextButton()).toBeDisabled();

  sandbox.plan({ operation: 'CheckConsumerHasLoginAndPassword', outcome: 'error' });
  await type('document', '11222333000181');
  // A check that failed says nothing about the document, so the step offers to repeat it and goes
  // on once it succeeds.
  await fireEvent.press(await screen.findByTestId('tryAgain'));
  await press('Avançar');
  // Fourteen digits lead to the company form, which takes over both the document and the e-mail
  // address from the start of the registration.
  expect(await screen.findByTestId('cnpj')).toHaveDisplayValue('11.222.333/0001-81');
  expect(screen.getByTestId('email')).toHaveDisplayValue('nova@example.com');
});

test('a read-only e-mail address that is too long says why the step is blocked', async () => {
  await renderScreen('register', { params: { ...byEmail, username: `${'n'.repeat(60)}@example.com` } });
  await type('document', '52998224725');
  await press('Avançar');
  await screen.findByText('Máximo de 70 caracteres');
});
