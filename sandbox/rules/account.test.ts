/** @jest-environment node */
import { FETCH_CUSTOM_URL_MUTATION } from '@/api/company/FetchCustomUrl';
import { CHANGE_PASSWORD_MUTATION } from '@/api/consumer/ChangePassword';
import { CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY } from '@/api/consumer/CheckConsumerHasLoginAndPassword';
import { CONFIRM_PASSWORD_RECOVER_MUTATION } from '@/api/consumer/ConfirmPasswordRecover';
import { CONFIRM_SMS_PASSWORD_RECOVER_MUTATION } from '@/api/consumer/ConfirmSmsPasswordRecover';
import { CREATE_CONSUMER_DELETE_REQUEST_MUTATION } from '@/api/consumer/CreateConsumerDeleteRequest';
import { CREATE_USER_MUTATION } from '@/api/consumer/CreateUser';
import { LOGIN_MUTATION } from '@/api/consumer/Login';
import { LOGIN_WITH_GOOGLE_MUTATION } from '@/api/consumer/LoginWithGoogle';
import { ME_QUERY } from '@/api/consumer/Me';
import { REQUEST_EMAIL_PASSWORD_RECOVER_MUTATION } from '@/api/consumer/RequestEmailPasswordRecover';
import { REQUEST_SMS_PASSWORD_RECOVER_MUTATION } from '@/api/consumer/RequestSmsPasswordRecover';
import { UPDATE_CONSUMER_MUTATION } from '@/api/consumer/UpdateConsumer';
import { VALIDATE_PASSWORD_RECOVER_TOKEN_MUTATION } from '@/api/consumer/ValidatePasswordRecoverToken';
import { VALIDATE_SMS_PASSWORD_RECOVER_MUTATION } from '@/api/consumer/ValidateSmsPasswordRecover';
import { logIn, sandboxClient } from '../client';
import { createSandbox } from '../sandbox';

/**
 * One sandbox serves all tests in this file. The reset before each test is what keeps sessions,
 * codes and changed profiles from leaking into the next one.
 */
const sandbox = createSandbox();
/**
 * This client sends no access token, as before a login. Tests that need a shopper make their own
 * client.
 */
const send = sandboxClient(sandbox);
/**
 * Reads the codes that the sandbox has sent since the reset, in place of a real inbox or phone.
 */
const codes = () => sandbox.do({ action: 'readCodes' }) as { channel: string; to: string; code: string }[];

beforeEach(() => sandbox.reset());

/**
 * A refusal arrives as an error inside a resolved response, not as a rejected promise. Without an
 * error the result is undefined, so a comparison with a name also fails when a request
 * unexpectedly succeeds.
 */
const errorName = async (response: ReturnType<typeof send>) => (await response).errors?.[0]?.extensions.exception.name;
const errorMessage = async (response: ReturnType<typeof send>) => (await response).errors?.[0]?.message;

describe('password recovery', () => {
  // This object and the next have the same four members, so that one test can run through both
  // channels. They hide the differences: here the steps are tied together by the shopper's id, and
  // with SMS by the id of the request.
  const byEmail = {
    username: '55566677720',
    // Passes the errors on next to the id, because the test checks the refusal of a wrong address
    // with the same function. The id is undefined when the request was refused.
    request: (email: string) =>
      send(REQUEST_EMAIL_PASSWORD_RECOVER_MUTATION, { documentNo: '55566677720', email }).then(({ data, errors }) => ({
        id: data.requestPasswordRecover?.consumerId,
        errors,
      })),
    validate: (consumerId: string, token: string) =>
      send(VALIDATE_PASSWORD_RECOVER_TOKEN_MUTATION, { consumerId, token }),
    confirm: (consumerId: string, token: string, password: string) =>
      send(CONFIRM_PASSWORD_RECOVER_MUTATION, { consumerId, token, password }),
  };
  const bySms = {
    username: '66677788830',
    // The phone number must belong to the shopper with this tax number; the test also tries one
    // that differs in its last digit.
    request: (phone: string) =>
      send(REQUEST_SMS_PASSWORD_RECOVER_MUTATION, { consumerIdentifier: '66677788830', phone }).then(
        ({ data, errors }) => ({ id: data.requestSmsPasswordRecover?.requestId, errors }),
      ),
    validate: (requestId: string, code: string) => send(VALIDATE_SMS_PASSWORD_RECOVER_MUTATION, { requestId, code }),
    confirm: (requestId: string, code: string, password: string) =>
      send(CONFIRM_SMS_PASSWORD_RECOVER_MUTATION, { requestId, code, password }),
  };

  // The last two columns are the contact that belongs to the account and one that differs slightly
  // from it.
  it.each([
    ['e-mail', byEmail, 'elisa@example.com', 'elsa@example.com'],
    ['SMS', bySms, '19955501007', '19955501008'],
  ])('sets a password once with a code sent by %s', async (_, { username, request, validate, confirm }, to, wrong) => {
    expect((await request(wrong)).errors?.[0]?.message).toBe('Consumer not found');
    // A refused request must not send a code to the wrong contact either.
    expect(codes()).toEqual([]);

    const { id } = await request(to);
    // The array has one element, so this also proves that exactly one code was sent.
    expect(codes()).toEqual([expect.objectContaining({ to })]);
    const { code } = codes()[0]!;
    // The wrong code must differ from the real one, even in the rare case that the real one is
    // "000000".
    const wrongCode = code === '000000' ? '000001' : '000000';
    expect(await errorName(validate(id, wrongCode))).toBe('InvalidPhoneValidationError');
    // Confirming checks the code by itself, so skipping the validation step doesn't help. The
    // wrong attempts don't use up the right code, which is accepted below.
    expect(await errorName(confirm(id, wrongCode, 'nova-senha'))).toBe('InvalidPhoneValidationError');

    // Validating leaves the code usable, since the app sends the same code again together with the
    // new password.
    expect((await validate(id, code)).errors).toBeUndefined();
    expect((await confirm(id, code, 'nova-senha')).errors).toBeUndefined();
    // The login proves that the password was really stored, and not just that the request was
    // accepted.
    expect((await send(LOGIN_MUTATION, { username, password: 'nova-senha' })).data.login.accessToken).toBeTruthy();
    // Setting the password uses the code up: the same code is now refused in the same way as a
    // wrong one.
    expect(await errorName(confirm(id, code, 'outra-senha'))).toBe('InvalidPhoneValidationError');
  });

  it('refuses an expired code', async () => {
    const { id } = await byEmail.request('elisa@example.com');
    // Expires the codes without waiting. They can still be read afterwards, so the next line sends
    // the right code and must get the error for an expired one, not the one for a wrong one.
    sandbox.do({ action: 'expireCodes' });
    expect(await errorName(byEmail.validate(id, codes()[0]!.code))).toBe('ExpiredPhoneValidationCodeError');
  });

  it('sends no second SMS within a minute, and the first code stays valid', async () => {
    const variables = { consumerIdentifier: '66677788830', phone: '19955501007' };
    const request = async () =>
      (await send(REQUEST_SMS_PASSWORD_RECOVER_MUTATION, variables)).data.requestSmsPasswordRecover;
    const first = await request();
    expect(first).toMatchObject({ messageSent: true, retryAfter: 60 });
    // Apart from the two fields listed, the second answer must equal the first. That includes the
    // id of the request, so the code that was already sent still belongs to it.
    expect(await request()).toEqual({ ...first, messageSent: false, retryAfter: expect.any(Number) });
    // The count shows that no second message went out, whatever the answer says.
    expect(codes()).toHaveLength(1);
  });
});

// Each row lists just the fields that matter for it, as toMatchObject ignores the others. The rows
// cover an e-mail address, a tax number with and without punctuation, a blocked shopper and an
// unknown one. The last two get an answer instead of an error, although a login would be refused.
it.each([
  ['ana@example.com', { consumerExists: true, consumerHasPassword: true, hashedConsumerEmail: 'an***@example.com' }],
  ['555.666.777-20', { consumerHasPassword: false, consumerHasEmail: true, consumerHasPhone: true }],
  ['66677788830', { consumerHasEmail: false, hashedConsumerEmail: null, hashedConsumerPhone: '(19) *****-1007' }],
  ['iara@example.com', { consumerExists: true, isBlocked: true }],
  ['nobody@example.com', { consumerExists: false, consumerHasPassword: false, isBlocked: false }],
])('reports what is known about %s before a login', async (username, expected) => {
  const { data } = await send(CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY, { username });
  expect(data.checkConsumerHasLoginAndPassword).toMatchObject(expected);
});

it('signs a shopper up, unless the tax number or e-mail address already has an account', async () => {
  // The address has a city id without a name. The name "Santa Aurora" that is expected below must
  // come from the sandbox's own list of cities.
  const address = { postalCode: '13570120', street: 'Rua A', number: '1', cityId: '3501', main: true };
  // The capital letter in the e-mail address is deliberate: the account must store it in lower
  // case.
  const data = {
    addresses: [address],
    documentNo: '52998224725',
    email: 'Lia@example.com',
    name: 'Lia Prado',
    password: 'uma-senha',
    personType: 'NATURAL',
    source: 'QZR',
  };
  const acceptedTerms = [{ type: 'LOYALTY', version: '2.1', imei: 'device' }];
  const { accessToken, consumer } = (await send(CREATE_USER_MUTATION, { data, acceptedTerms })).data.createConsumer;
  expect(consumer).toMatchObject({
    email: 'lia@example.com',
    isConfirmed: false,
    lastAcceptedTerms: [{ type: 'LOYALTY', version: '2.1' }],
    addresses: [{ street: 'Rua A', main: true, city: { name: 'Santa Aurora' } }],
  });

  // Takes the place of the confirmation by the shopper. The access token from the sign-up is used
  // afterwards, so it must remain valid and show the new state.
  sandbox.do({ action: 'confirmSignUp', username: 'lia@example.com' });
  expect((await sandboxClient(sandbox, accessToken)(ME_QUERY)).data.me.isConfirmed).toBe(true);
  // Here the e-mail address is new and the tax number is taken; in the next request it's the other
  // way round. Each check therefore fails for one reason alone. The second one also shows that
  // capitals don't make an address count as new.
  expect(await errorMessage(send(CREATE_USER_MUTATION, { data: { ...data, email: 'leo@example.com' } }))).toMatch(
    'another user',
  );
  expect(await errorMessage(send(CREATE_USER_MUTATION, { data: { ...data, documentNo: '11144477735' } }))).toMatch(
    'another user',
  );
});

it('changes only the profile fields that were sent, and accepts terms one kind at a time', async () => {
  // Replaces the outer client within this test by one that is logged in.
  const { send } = await logIn(sandbox, 'diego@example.com');
  const update = (data: object, acceptedTerms?: object[]) => send(UPDATE_CONSUMER_MUTATION, { data, acceptedTerms });

  // The e-mail address wasn't sent, so it must come back unchanged.
  expect((await update({ name: 'Diego Prado' })).data.updateConsumer).toMatchObject({
    name: 'Diego Prado',
    email: 'diego@example.com',
  });
  expect(await errorMessage(update({ email: 'ana@example.com' }))).toMatch('another user');
  // No profile field is sent here, just one kind of terms. The loyalty terms that were accepted
  // earlier must stay next to the new ones.
  const { lastAcceptedTerms } = (await update({}, [{ type: 'ECOMMERCE', version: '1.4' }])).data.updateConsumer;
  expect(lastAcceptedTerms).toEqual([
    { type: 'LOYALTY', version: '1.0' },
    { type: 'ECOMMERCE', version: '1.4' },
  ]);
});

it('refuses with the messages that the app checks for', async () => {
  const { send: sendAsAna } = await logIn(sandbox, 'ana@example.com');
  const passwords = { oldPassword: 'wrong', newPassword: 'nova-senha' };
  expect(await errorName(sendAsAna(CHANGE_PASSWORD_MUTATION, passwords))).toBe('PasswordNotMatchError');
  // The sandbox takes an e-mail address as the token, so an address without an account stands for
  // an unknown Google user.
  expect(await errorMessage(send(LOGIN_WITH_GOOGLE_MUTATION, { token: 'nobody@example.com' }))).toBe(
    'Consumer not found',
  );
  expect(await errorMessage(sendAsAna(FETCH_CUSTOM_URL_MUTATION, { integrationType: 'TALVEX_MAIS' }))).toBe(
    'Campanha exclusiva para os estados do Rio de Janeiro (RJ).',
  );
  // The same request is sent twice: the first one is accepted and stays pending, which is why the
  // second is refused.
  const requestDeletion = () => sendAsAna(CREATE_CONSUMER_DELETE_REQUEST_MUTATION);
  expect((await requestDeletion()).data.createConsumerDeleteRequest.message).toBe('success');
  expect(await errorMessage(requestDeletion())).toBe('This user already has a pending delete data request');
});
