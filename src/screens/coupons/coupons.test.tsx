/*
 * Runs the coupon screens against a sandbox back end and checks what they show, send and track. A
 * test usually plans a failure for a named operation, opens a screen, presses through its steps,
 * and then counts the requests and the analytics events. The plan has to be in place before the
 * request it should hit. Requests are counted because much of the behaviour is about not sending:
 * no second mutation after a double press or a lost response, and no polling while nothing can
 * change.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { writeTokens } from '@/client/tokens';
import {
  expectMessage,
  goBack,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  stackedRoutes,
} from '@/testing/app';
import { tracked } from '@/testing/events';
import { pressTwice } from '@/testing/interactions';
import { changeResponses } from '@/testing/sandbox';
import { translate } from '@/translations';

/**
 * Of this shopper's coupons, `benefit-1001-3` starts out active, `benefit-1001-0` can be activated
 * and `benefit-1001-12` isn't valid yet. Routes take these `benefit-` ids, whereas the events
 * report the coupon's own `wallet-` id.
 */
const ana = { as: 'ana@example.com' };
/**
 * Queries again on each call, so that it sees the list as it is now. It throws if there's no card.
 */
const firstCard = () => within(screen.getAllByTestId('couponCard')[0]!);

/** Presses a confirmation's button until it reacts: at first it ignores presses. */
async function pressWhenReady(name: string) {
  // The element is looked up once and kept, so that the check below is about this very button and
  // not about a later one with the same name.
  const button = await screen.findByRole('button', { name });
  // A failed expectation makes `waitFor` press again, until the 500 ms in which a confirmation
  // ignores presses are over. This suits buttons that leave the screen when they react; one that
  // stayed would be pressed until the timeout.
  await waitFor(async () => {
    await fireEvent.press(button);
    expect(button).not.toBeOnTheScreen();
  });
}

test('an activation asks before it replaces the active coupon, and succeeds only once the status has changed', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-0' } });
  await screen.findByText('Boas-vindas ao clube');
  // Sets the baseline for the count of three at the end. This query also tells whether another
  // coupon is active, without which the press would activate at once instead of asking.
  await waitFor(() => expect(sent('FirstWalletBenefit')).toHaveLength(1));
  await press('Ativar cupom');
  // The second tap of a double tap hits the button that has just appeared.
  await fireEvent.press(screen.getByText('Continuar, quero substituir'));
  // Declining leads back to the conditions. Nothing may have been sent by then: the early tap was
  // ignored, and the status of an inactive coupon isn't polled while its conditions are shown.
  await pressWhenReady('Não quero substituir');
  expect([sent('ActivateBenefit'), sent('CouponStatus')]).toEqual([[], []]);

  // The first poll fails, so the activation has to stay on its waiting step and succeed through a
  // later poll.
  sandbox.plan({ operation: 'CouponStatus', outcome: 'error' });
  await press('Ativar cupom');
  await pressWhenReady('Continuar, quero substituir');
  await waitFor(() => expect(sent('CouponStatus')).not.toEqual([]));
  expect(screen.getByText('Ativando cupom...')).toBeOnTheScreen();
  await screen.findByText('Cupom ativado!');
  // On opening, after the response, and after the change.
  await waitFor(() => expect(sent('FirstWalletBenefit')).toHaveLength(3));
  // The id is the coupon's own, not the `benefit-1001-0` from the route.
  expect(tracked('Coupon activated')).toMatchObject([{ 'coupon id': 'wallet-1001-0', value: 10 }]);
});

test('an activation whose response was lost succeeds once the status has changed', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-0' } });
  // The request gets through, but its response doesn't.
  sandbox.plan({ operation: 'ActivateBenefit', outcome: 'cut' });
  await press('Ativar cupom');
  await pressWhenReady('Continuar, quero substituir');
  await screen.findByText('Cupom ativado!');
  // The event is sent when the mutation completes. One event and one request together show that
  // the lost response was settled without sending the mutation again.
  await waitFor(() => expect(tracked('Coupon activated')).toHaveLength(1));
  expect(sent('ActivateBenefit')).toHaveLength(1);
});

test('a deactivation shows at once, and refetches the lists when it has taken effect', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-3', inactivation: true } });
  await pressWhenReady('Continuar, quero desativar');
  // Read without waiting: the step changes before the mutation is sent, not when it responds.
  expect(screen.getByText('Cupom desativado')).toBeOnTheScreen();
  // As with an activation: on opening, after the response, and once a poll reports the change.
  await waitFor(() => expect(sent('FirstWalletBenefit')).toHaveLength(3));
  // Several polls show that the watch went on behind a screen that already said the coupon was
  // deactivated.
  expect(sent('CouponStatus').length).toBeGreaterThan(1);
  expect(screen.getByText('Cupom desativado')).toBeOnTheScreen();
});

test('an activation that ends in a GraphQL error fails at once, whatever the HTTP status', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-0' } });
  // A GraphQL error is a definite answer, even under a 500, so the outcome doesn't count as lost.
  // That's why the failure step appears and no message does.
  sandbox.plan({ operation: 'ActivateBenefit', outcome: 'error', status: 500 });
  await press('Ativar cupom');
  await pressWhenReady('Continuar, quero substituir');
  await screen.findByText('Deu ruim!');
  expect(messages()).toEqual([]);
});

// Either field is enough for a refusal: a status of "error" without a reason, or a reason despite
// "success".
test.each([
  { status: 'error', error: null },
  { status: 'success', error: 'NOT_AVAILABLE' },
])('a deactivation fails if the response has %j', async (refusal) => {
  changeResponses('ActivateBenefit', ({ data }) => Object.assign(data.activateBenefitInWallet, refusal));
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-3' } });
  // Without the `inactivation` param the conditions come first, and their button deactivates
  // without asking for confirmation.
  await press('Desativar cupom');
  await screen.findByText('Deu ruim!');
  expect(tracked('Coupon deactivated')).toEqual([]);
});

test('a deactivation whose outcome is unknown is not shown as done', async () => {
  // A 502 leaves open whether the back end made the change, unlike the GraphQL error above.
  sandbox.plan({ operation: 'ActivateBenefit', outcome: 'status', status: 502 });
  // The details poll the status, too.
  sandbox.plan({ operation: 'CouponStatus', outcome: 'error', times: 20 });
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-3' } });
  await press('Desativar cupom');
  await expectMessage(translate('errors.unknown_outcome'), 'danger');
  // The button is back because a lost outcome restores the step from which the change was started,
  // here the conditions.
  await screen.findByText('Desativar cupom');
});

test('a coupon that is not valid yet is refused', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-12' } });
  await press('Ativar cupom');
  // The question appears here too, since another coupon is active; the refusal comes after it.
  await pressWhenReady('Continuar, quero substituir');
  expect(await screen.findByText('Deu ruim!')).toBeOnTheScreen();
  expect(tracked('Coupon activated')).toEqual([]);
});

test('an unknown coupon shows a failure; the details of a known one show when the till redeems it', async () => {
  // A `wallet-` id where the route expects a `benefit-` id finds no coupon, which ends in the
  // retry button rather than an endless spinner.
  await renderScreen('coupon_details', { ...ana, params: { id: 'wallet-1001-3' } });
  await screen.findByTestId('tryAgain');
  await goBack();
  await goTo('coupon_details', { id: 'benefit-1001-3' });
  await screen.findByRole('button', { name: 'Desativar cupom' });
  // Nothing is pressed in the app: the details learn of the purchase by polling, as they do while
  // they show an active coupon.
  sandbox.do({ action: 'buyInStore', personId: '1001' });
  await screen.findByText('Cupom desativado');
  // This is the text for a redeemed coupon. One that was merely deactivated gets another.
  expect(screen.getByText(/^Este cupom não está mais ativo/)).toBeOnTheScreen();
});

test('a wallet that failed to load is not shown as empty; once loaded, it shows when the till redeems a coupon', async () => {
  sandbox.plan({ operation: 'WalletBenefits', outcome: 'error' });
  await renderScreen('coupons_wallet', ana);
  await expectMessage('Não foi possível carregar sua carteira de cupons', 'danger');
  // The invitation for shoppers without coupons would be wrong here, as the wallet's content isn't
  // known.
  expect(screen.queryByText('Ainda não tem cupons?')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('CUPOM ATIVO');

  sandbox.do({ action: 'buyInStore', personId: '1001' });
  // The heading goes together with its coupon, because a section without coupons is dropped.
  await waitFor(() => expect(screen.queryByText('CUPOM ATIVO')).toBeNull());
  await press('Histórico');
  await screen.findAllByText(/^Consumido/);
  expect(firstCard().getByText('COMPRA DO MÊS')).toBeOnTheScreen();
  expect(firstCard().queryByRole('button')).toBeNull();
});

test('a blank code is not sent, a refused one can be replaced, and each response is tracked', async () => {
  await renderScreen('coupons_register', ana);
  // Submits from the keyboard instead of the button, and finds the field anew each time, since a
  // refusal comes between two codes.
  const send = async (code: string) => {
    const field = await screen.findByPlaceholderText('Ex: DESCONTO20');
    await fireEvent.changeText(field, code);
    await fireEvent(field, 'submitEditing');
  };
  await send('  ');
  await screen.findByText('Informe o código do cupom');
  expect(sent('AddBenefitToWallet')).toEqual([]);

  await send('NOPE');
  await press('Inserir um novo cupom');
  // The form starts over without the refused code, so there's nothing to redeem yet.
  expect(screen.getByRole('button', { name: 'Resgatar cupom' })).toBeDisabled();
  // The spaces and the lower case are deliberate: the code is accepted all the same.
  await send(' desconto20 ');
  await press('Ver condições');
  await screen.findByText('Vinte reais de presente');
  // The form is no longer in the stack, so Back from the details doesn't return to a code that's
  // already been redeemed.
  expect(stackedRoutes()).toEqual(['more', 'coupon_details']);
  // One for NOPE and one for the accepted code; the blank one never got a response.
  expect(tracked('Add coupon to wallet')).toHaveLength(2);
});

test('a code whose response was lost is looked up in the wallet, if need be on the next press', async () => {
  await renderScreen('coupons_register', ana);
  sandbox.plan({ operation: 'AddBenefitToWallet', outcome: 'cut' });
  // The lookup in the wallet fails as well, so the first press can't tell whether the code was
  // added.
  sandbox.plan({ operation: 'WalletBenefits', outcome: 'error' });
  await fireEvent.changeText(await screen.findByPlaceholderText('Ex: DESCONTO20'), 'desconto20');
  await press('Resgatar cupom');
  await expectMessage(translate('errors.unknown_outcome'), 'danger');
  await press('Resgatar cupom');
  await press('Ver condições');
  await screen.findByText('Vinte reais de presente');
  // The second press found the coupon in the wallet instead of sending the code again.
  expect(sent('AddBenefitToWallet')).toHaveLength(1);
});

test('the details return to the wallet beneath them; two presses deactivate a coupon once', async () => {
  await renderScreen('coupons_wallet', ana);
  // The second button in the list; the coupon doesn't matter, just that the wallet lies beneath
  // its details.
  await fireEvent.press((await screen.findAllByRole('button', { name: 'Ver condições' }))[1]!);
  await press('Ir para a carteira de cupons');
  // Going back leaves one wallet in the stack. Replacing the details would have left two.
  expect(stackedRoutes()).toEqual(['more', 'coupons_wallet']);
  await goTo('coupon_details', { id: 'benefit-1001-3' });
  await pressTwice('Desativar cupom');
  await waitFor(() => expect(tracked('Coupon deactivated')).toHaveLength(1));
  expect(sent('ActivateBenefit')).toHaveLength(1);
});

test('opening the details of another coupon resets the screen, and shows its own conditions', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-3', inactivation: true } });
  // Waits for the confirmation step, which must not carry over to the next coupon.
  await screen.findByText('Deseja desativar o cupom ativo?');
  await goTo('coupon_details', { id: 'benefit-1001-1' });
  expect(await screen.findByText('Semana da feira')).toBeOnTheScreen();
  // `\s` also matches a no-break space between the currency sign and the amount.
  expect(screen.getByText(/oferece R\$\s7,50 .* no mínimo R\$\s50,00/)).toBeOnTheScreen();
  expect(screen.getByText(/pelo menos 3 unidades/)).toBeOnTheScreen();
});

test('a deactivation is tracked with its coupon even if the details failed to load', async () => {
  // Without details, the event has to take its coupon from the query for the wallet's first one.
  sandbox.plan({ operation: 'BenefitInWallet', outcome: 'error' });
  await renderScreen('coupons_wallet', ana);
  await press('Desativar');
  await waitFor(() => expect(sent('FirstWalletBenefit')).toHaveLength(1));
  await pressWhenReady('Continuar, quero desativar');
  await waitFor(() => expect(tracked('Coupon deactivated')).toMatchObject([{ 'coupon id': 'wallet-1001-3' }]));
});

describe('when the session ends', () => {
  // Clears the tokens within `act`, so that the screens have rendered the logged-out state before
  // the test goes on.
  const endSession = () => act(async () => writeTokens({ token: null, refreshToken: null }));

  test('an activation stops waiting', async () => {
    await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-0' } });
    await press('Ativar cupom');
    await pressWhenReady('Continuar, quero substituir');
    await endSession();
    await screen.findByText(translate('screen.order_history.login'));
    // The steps are unmounted with the session, and their polling ends with them.
    expect(screen.queryByText('Ativando cupom...')).toBeNull();
  });

  test('the history is not shown as empty', async () => {
    await renderScreen('coupons_history', ana);
    await screen.findAllByText(/^Consumido/);
    await endSession();
    await screen.findByText(translate('screen.order_history.login'));
    // A history that can't be read without a session isn't an empty one.
    expect(screen.queryByText('Comece a economizar')).toBeNull();
  });

  test('the code form stops waiting, and keeps its code', async () => {
    await renderScreen('coupons_register', ana);
    // The delay keeps the request under way while the session ends.
    sandbox.plan({ operation: 'AddBenefitToWallet', outcome: 'delay', ms: 500 });
    await fireEvent.changeText(await screen.findByPlaceholderText('Ex: DESCONTO20'), 'DESCONTO20');
    await press('Resgatar cupom');
    await screen.findByText('Carregando cupom...');
    await endSession();
    // The shopper can log in and send the code without typing it again.
    expect(await screen.findByPlaceholderText('Ex: DESCONTO20')).toHaveDisplayValue('DESCONTO20');
  });
});
