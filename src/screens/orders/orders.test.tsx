/*
 * Drives the order screens against a sandbox back end: the history, the details, the review and
 * the Pix payment. A test opens a route with renderScreen, sets how a named operation turns out
 * with sandbox.plan or changes an order on the server with sandbox.do, and then checks messages,
 * sent requests and the stack of routes. A plan has to be in place before the press that sends its
 * request. Texts are matched in Portuguese, and the order ids belong to fixed sandbox orders whose
 * state the tests rely on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import { Linking } from 'react-native';
import {
  lastPendingOrderReviewDismissReactiveVar,
  selectedStoreIdReactiveVar,
} from '@/client/local/persistedVariables';
import { writeTokens } from '@/client/tokens';
import { overlay } from '@/components/Animation/overlay';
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
  stackedRoutes,
  waitForIdle,
} from '@/testing/app';
import { pressWithoutWaiting } from '@/testing/interactions';
import { returnToApp, withAppState } from '@/testing/appState';
import { changeResponses } from '@/testing/sandbox';
import { translate } from '@/translations';

const as = 'ana@example.com';
const unexpectedError = 'Um erro inesperado aconteceu, por favor tente novamente mais tarde';
const openDetails = (id: string) => renderScreen('order_details', { as, params: { id } });

/**
 * Stops short of the last press, so that a test can check what was requested before the login.
 */
async function fillInLogin() {
  await fireEvent.press(await screen.findByTestId('notLoggedScreenButton'));
  await fireEvent.changeText(await screen.findByLabelText('Usuário'), as);
  await press('Avançar para a senha');
  await fireEvent.changeText(await screen.findByLabelText('Senha'), 'sandbox123');
}

// Replaces the clipboard of the device, so that the Pix tests can decide whether copying works.
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
withAppState();
// Puts back what a test has spied on, such as Linking.openURL and console.warn.
afterEach(() => jest.restoreAllMocks());

describe('the history', () => {
  // The event is fired on a row and travels up to the list, the nearest ancestor that handles it.
  const scrollToEnd = () => fireEvent(screen.getByTestId('orderHistoryOpen_5824'), 'endReached');
  const requestedPages = () => sent('Orders').map(({ page }) => page);

  test('requests nothing for a guest, and loads after the login', async () => {
    await renderScreen('orders');
    await fillInLogin();
    expect(requestedPages()).toEqual([]);
    await press('Entrar na conta');
    await screen.findByTestId('activeOrder');
  });

  test('distinguishes a failure from having no orders', async () => {
    // Only the first request fails. The retry gets the real answer, which has no orders for this
    // shopper.
    sandbox.plan({ operation: 'Orders', outcome: 'error' });
    await renderScreen('orders', { as: 'heitor@example.com' });
    await screen.findByText('Tentar novamente');
    // The button to go shopping belongs to an empty history. After a failure there is no data, so
    // it must not be there.
    expect(screen.queryByText('Comprar')).toBeNull();
    await press('Tentar novamente');
    await screen.findByText('Nenhuma compra realizada nessa loja');
    expect(screen.getByText('Comprar')).toBeVisible();
  });

  test('shows a second active order as a row, and retries a page that failed', async () => {
    await renderScreen('orders', { as });
    expect(await screen.findByTestId('activeOrder')).toHaveTextContent(/#5825.*Amanhã - 14:00 às 18:00/);
    // The first order is in the card above the list, so it must not come again as a row.
    expect(screen.queryByTestId('orderHistoryOpen_5825')).toBeNull();

    sandbox.plan({ operation: 'Orders', outcome: 'error' });
    // Scrolling is repeated until the pages add up: page 1 on opening, page 2 failing, page 2 once
    // more, then page 3. A failed page that was skipped would give [1, 2, 3].
    await waitFor(async () => {
      await scrollToEnd();
      expect(requestedPages()).toEqual([1, 2, 2, 3]);
    });
  });
});

describe('the details', () => {
  test('a guest who follows a link to an order is asked to log in, and then sees it', async () => {
    await renderScreen('order_details', { params: { id: '5825' } });
    await fillInLogin();
    // The order must not be requested for a guest, only after the login below.
    expect(sent('OrderDetails')).toEqual([]);
    await press('Entrar na conta');
    await screen.findByTestId('orderStatus');
  });

  test('offer nothing but a retry until the order has loaded', async () => {
    sandbox.plan({ operation: 'OrderDetails', outcome: 'error' });
    await openDetails('5823');
    await screen.findByText('Tentar novamente');
    expect(screen.queryByText('Recomprar produtos')).toBeNull();
    // The delay keeps the retry running long enough to look at the screen meanwhile. Neither the
    // error nor "not found" may show during it.
    sandbox.plan({ operation: 'OrderDetails', outcome: 'delay', ms: 300 });
    await pressWithoutWaiting('Tentar novamente');
    expect(screen.queryByText(/^Tentar novamente$|^Pedido não encontrado$/)).toBeNull();
    await screen.findByText('PRONTO PARA RETIRADA');
  });

  test('a refused or failed cancellation keeps the reason and the order; a successful one goes home', async () => {
    await openDetails('5821');
    await press('Solicitar cancelamento');
    const reason = await screen.findByLabelText('Motivo do cancelamento');
    // Spaces alone are trimmed to nothing, so the reason counts as missing and the button stays
    // disabled.
    await fireEvent.changeText(reason, '   ');
    await screen.findByText('Campo obrigatório');
    expect(screen.getByRole('button', { name: 'Enviar' })).toBeDisabled();
    await fireEvent.changeText(reason, ' Mudei de ideia ');
    // Waits for a button that is enabled and no longer busy, because the attempt before may still
    // be finishing.
    const send = async () =>
      fireEvent.press(await screen.findByRole('button', { name: 'Enviar', disabled: false, busy: false }));

    // A refusal shows the server's own message. An error shows the general one, although the plan
    // has the same message for both.
    for (const [outcome, message] of [
      ['refuse', 'Tarde demais'],
      ['error', unexpectedError],
    ] as const) {
      sandbox.plan({ operation: 'CancelOrder', outcome, message: 'Tarde demais' });
      await send();
      await expectMessage(message, 'danger');
      // The optimistic update shows the request in the details before the answer is there. It has
      // to disappear again once the server has said no.
      await waitFor(() => expect(screen.queryByText('Solicitação de cancelamento')).toBeNull());
      expect(reason).toHaveDisplayValue(' Mudei de ideia ');
    }

    await send();
    await expectMessage('Solicitação de cancelamento do pedido 5821 enviada!', 'success');
    // The reason goes out as typed, with its spaces. The last request is the one to look at, since
    // the two failed attempts were sent as well.
    expect(sent('CancelOrder').at(-1)).toEqual({ orderId: '5821', description: ' Mudei de ideia ' });
    await waitFor(() => expect(stackedRoutes().at(-1)).toBe('tab_menu'));
  });

  // Two moments at which a logout can come: while the mutation is under way, or while the order is
  // being requested again because the mutation's response was cut off.
  test.each([
    ['the cancellation', { operation: 'CancelOrder', outcome: 'delay', ms: 500 }],
    ['the recovery of a lost response', { operation: 'OrderDetails', outcome: 'delay', ms: 500 }],
  ] as const)('after a logout during %s, the next shopper sees no message about it', async (_, slow) => {
    await openDetails('5821');
    await press('Solicitar cancelamento');
    await fireEvent.changeText(await screen.findByLabelText('Motivo do cancelamento'), 'Mudei de ideia');
    if (slow.operation === 'OrderDetails') sandbox.plan({ operation: 'CancelOrder', outcome: 'cut' });
    sandbox.plan(slow);
    // Opening the details has already sent an OrderDetails request, so the test counts from here
    // and not from zero.
    const before = sent(slow.operation).length;
    await pressWithoutWaiting('Enviar');
    // The logout has to fall into the slow request, so the test waits until that request has been
    // sent.
    await waitFor(() => expect(sent(slow.operation)).toHaveLength(before + 1));
    await act(async () => writeTokens({ token: null, refreshToken: null }));
    // One second outlasts the delay of 500 ms, so a message that was merely late would be there by
    // now.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    expect(messages()).toEqual([]);
  });

  test('a second press does not reorder again; the cart opens', async () => {
    await openDetails('5823');
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    sandbox.plan({ operation: 'AddOrderItemsToCart', outcome: 'delay', ms: 200 });
    await press('Sim');
    await press('Sim');
    await expectMessage('A compra 5823 foi adicionada com sucesso ao seu carrinho!', 'success');
    // Two presses, one request: a second one would put the products into the cart twice.
    expect(sent('AddOrderItemsToCart')).toHaveLength(1);
    await waitFor(() => expect(currentRoute()?.name).toBe('cart'));
  });

  test.each([
    ['keeps', false],
    ['drops', true],
  ])('a reordered cart is not shown as empty if the back end %s empty carts', async (_, dropsCarts) => {
    if (dropsCarts) sandbox.do({ action: 'dropEmptyCarts' });
    await openDetails('5823');
    // Lets earlier requests finish, so that the failure planned next hits the cart request that
    // follows the reorder.
    await waitForIdle();
    sandbox.plan({ operation: 'Cart', outcome: 'error', ms: 1000 });
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    await press('Sim');
    await screen.findByText('Modo de entrega');
    // The empty cart might show for a moment only. Each round of waitFor therefore notes it here,
    // where a check at the end would miss it.
    const seen: string[] = [];
    await waitFor(() => {
      if (screen.queryByText('Não há produtos no carrinho')) seen.push('empty');
      expect(screen.getByRole('button', { name: 'Tentar novamente' })).toBeVisible();
    });
    expect(seen).toEqual([]);
    // The products were added although loading the cart failed, so a retry is enough to show them.
    await press('Tentar novamente');
    await screen.findAllByTestId('cartItem');
  });

  test('a reorder without a store opens the store selection, not a cart that never loads', async () => {
    // Without a store the reorder itself still succeeds, so the message is the same. Only the
    // screen that follows differs.
    await renderScreen('order_details', { as, store: null, params: { id: '5823' } });
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    await press('Sim');
    await expectMessage('A compra 5823 foi adicionada com sucesso ao seu carrinho!', 'success');
    await waitFor(() => expect(currentRoute()?.name).toBe('delivery_mode'));
  });

  test('changes in a reorder are confirmed once, and not again after switching stores', async () => {
    // Products of this order have changed since, so a sheet to confirm them comes between "Sim"
    // and the success message.
    await openDetails('5819');
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    await press('Sim');
    await press('Continuar');
    await expectMessage('A compra 5819 foi adicionada com sucesso ao seu carrinho!', 'success');
    await waitFor(() => expect(screen.queryByTestId('continue')).toBeNull());
    // Switching the store must not bring the sheet back for changes that are already confirmed.
    await act(async () => selectedStoreIdReactiveVar('102'));
    await waitForIdle();
    expect(screen.queryByTestId('continue')).toBeNull();
  });

  test.each([
    ['was lost', () => sandbox.plan({ operation: 'AddOrderItemsToCart', outcome: 'cut' })],
    [
      'has an error inside its result',
      () =>
        changeResponses('AddOrderItemsToCart', (response) => {
          // The result is null and the error's path points below the field. That is an error
          // within the answer, not a refusal of the whole mutation, so the products may have been
          // added.
          response.data = { addOrderItemsToCart: null };
          response.errors = [{ message: 'Falhou', path: ['addOrderItemsToCart', 'changedReBuyItems'] }];
        }),
    ],
  ])(
    'after a reorder whose response %s, the sheet closes and the shopper is asked to check the cart',
    async (_, fail) => {
      await openDetails('5823');
      await fireEvent.press(await screen.findByTestId('rebuy_buton'));
      // Called only now, with the details loaded and the sheet open, right before the request it
      // is meant for.
      fail();
      await press('Sim');
      // A warning and not an error, because nobody knows whether the products are in the cart.
      await expectMessage(translate('errors.unconfirmed_addition'), 'warning');
      await waitFor(() => expect(screen.queryByRole('button', { name: 'Sim' })).toBeNull());
      expect(currentRoute()?.name).toBe('order_details');
    },
  );

  test('null in response to a reorder is a success: no product has changed', async () => {
    // Null without an error beside it, unlike the case above. useReorder finds no changes in it
    // and goes on to the cart.
    changeResponses('AddOrderItemsToCart', ({ data }) => (data.addOrderItemsToCart = null));
    await openDetails('5823');
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    await press('Sim');
    await expectMessage('A compra 5823 foi adicionada com sucesso ao seu carrinho!', 'success');
    await waitFor(() => expect(currentRoute()?.name).toBe('cart'));
  });

  test.each([
    ['AddOrderItemsToCart', 'rebuy_buton', 'A compra 5821 foi adicionada com sucesso ao seu carrinho!'],
    ['CancelOrder', 'cancel_order_button', 'Solicitação de cancelamento do pedido 5821 enviada!'],
  ])('a late response to %s does not take the shopper away from another screen', async (operation, button, message) => {
    await openDetails('5821');
    await fireEvent.press(await screen.findByTestId(button));
    // The reason is required, so without it the button to send would stay disabled.
    if (operation === 'CancelOrder')
      await fireEvent.changeText(await screen.findByLabelText('Motivo do cancelamento'), 'Vou viajar');
    // Long enough for the shopper to have left the details before the answer arrives.
    sandbox.plan({ operation, outcome: 'delay', ms: 1500 });
    await press(/^(Sim|Enviar)$/);
    await goBack();
    await expectMessage(message, 'success');
    // The message still appears, but neither the cart nor the home screen has been opened.
    expect(stackedRoutes()).toEqual(['more']);
  });

  test("open the payment app for a payment that is due, and say so if the device can't", async () => {
    // Stands in for a device that can't open the link. The address must have been tried all the
    // same, which the last line checks.
    const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'));
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    // Puts the order back into a state in which its payment is due, as the button to pay depends
    // on it.
    sandbox.do({ action: 'moveOrder', orderId: '5811', status: 'AWAITING_PAYMENT', active: true });
    await openDetails('5811');
    await press('Pagar com PicPay');
    await expectMessage(translate('errors.open_link'), 'danger');
    expect(openURL).toHaveBeenCalledWith('picpay://payments/5811');
  });
});

// The same steps for both screens, since each has to refresh its order when the shopper comes back
// to the app.
test.each(['order_details', 'orders'] as const)('"%s" shows what became of the order meanwhile', async (route) => {
  await renderScreen(route, { as, params: { id: '5825' } });
  await screen.findByText('PAGAMENTO PENDENTE');
  sandbox.do({ action: 'payOrder', orderId: '5825' });
  await returnToApp();
  await waitFor(() => expect(screen.queryByText('PAGAMENTO PENDENTE')).toBeNull());
  // Together with the status, the button to pay has to go, or the order could be paid again.
  expect(screen.queryByText('Pagar com Pix')).toBeNull();

  // A second change shows that the refresh works on each return and not just on the first.
  sandbox.do({ action: 'moveOrder', orderId: '5825', status: 'PACKED' });
  await returnToApp();
  await screen.findByText('SEPARADO');
});

describe('the review', () => {
  test('stays open after a refusal, and shows in the details once accepted, even if the response was lost', async () => {
    await openDetails('5819');
    await press('Avalie o pedido');
    // A review needs a grade, so it can't be sent until one is chosen.
    expect(await screen.findByRole('button', { name: 'Enviar' })).toBeDisabled();
    await fireEvent.press(screen.getByRole('radio', { name: 'Nota 4 de 5' }));
    await fireEvent.changeText(screen.getByLabelText(/^Deixe um comentário/), ' Muito bom ');

    sandbox.plan({ operation: 'ReviewOrder', outcome: 'refuse', message: 'Prazo encerrado' });
    await press('Enviar');
    await expectMessage('Prazo encerrado', 'danger');
    expect(currentRoute()?.name).toBe('order_review');
    // The details lie hidden beneath the review, so hidden elements are included. Without that,
    // the check would pass even if the refused review were still shown there.
    await waitFor(() => expect(screen.queryByText('Sua avaliação:', { includeHiddenElements: true })).toBeNull());

    // The server accepts this review but its response is lost, and the shopper still has to hear
    // of the success.
    sandbox.plan({ operation: 'ReviewOrder', outcome: 'cut' });
    await press('Enviar');
    await expectMessage('Pedido avaliado com sucesso', 'success');
    await screen.findByText('"Muito bom"');
    // Both attempts send the same values, and the comment goes out without the spaces around it.
    expect(sent('ReviewOrder')).toEqual(Array(2).fill({ orderId: '5819', grade: 4, comment: 'Muito bom' }));
  });

  // A dismissal is recorded only if the prompt on the home screen led here. A shopper who opened
  // the review on purpose hasn't put off any prompt, so the record stays null.
  test.each([
    [true, { orderId: '5818', dismissDate: expect.any(Number) }],
    [false, null],
  ])('closing the review postpones the prompt only if the prompt opened it: %s', async (openByHome, record) => {
    await renderScreen('order_review', { as, reviewPrompt: true, params: { id: '5818', openByHome } });
    await press(openByHome ? 'Fechar' : 'Voltar');
    await waitFor(() => expect(currentRoute()?.name).toBe('more'));
    expect(lastPendingOrderReviewDismissReactiveVar()).toEqual(record);
  });
});

describe('Pix', () => {
  // Waits until the button is no longer busy, so that a check starts only after the one before has
  // ended.
  const check = async () => fireEvent.press(await screen.findByRole('button', { name: 'Paguei com Pix', busy: false }));

  test('a payment that is reported twice closes the screen once', async () => {
    await openDetails('5825');
    await press('Pagar com Pix');
    await check();
    await expectMessage('Pagamento ainda não identificado, aguarde mais alguns instantes', 'warning');

    sandbox.do({ action: 'payOrder' });
    // Earlier steps have requested the order too, so the two checks below are counted from here.
    const before = sent('OrderDetails').length;
    await check();
    await expectMessage('Pagamento realizado com sucesso!', 'success');
    // A second report of the same payment while the success message is still up.
    await check();
    await waitFor(() => expect(sent('OrderDetails')).toHaveLength(before + 2));
    await waitFor(() => expect(overlay.get()).toBeNull());
    await screen.findByText('AGUARDANDO SEPARAÇÃO');
    // Closing twice would have taken the details off the stack as well and left only "more".
    expect(stackedRoutes()).toEqual(['more', 'order_details']);
  });

  test('does not treat an order as paid unless the response says so', async () => {
    // An answer with neither the payment flag nor a status counts as due in isPaymentDue, so no
    // success may be announced.
    sandbox.plan({ operation: 'OrderDetails', outcome: 'bare' });
    await renderScreen('pix', { as, params: { id: '5825' } });
    await screen.findByTestId('pixCode');
    expect(messages()).toEqual([]);
  });

  // These orders await no payment any more, yet none of them has been paid. The shopper gets a
  // warning and is led to the details.
  test.each(['DENIED', 'CANCELED', 'REFUNDED'])('does not treat an order that is %s as paid', async (status) => {
    sandbox.do({ action: 'moveOrder', orderId: '5825', status });
    await renderScreen('pix', { as, params: { id: '5825' } });
    await expectMessage('Tempo para pagamento expirado, este pedido foi cancelado.', 'warning');
    await waitFor(() => expect(currentRoute()?.name).toBe('order_details'));
  });

  test('does not close a screen that has opened on top', async () => {
    // This order is already paid, so the success message comes without a press.
    await renderScreen('pix', { as, params: { id: '5821', back: true } });
    await expectMessage('Pagamento realizado com sucesso!', 'success');
    await goTo('orders');
    // Once the message is gone, the stack must still have both screens: neither "pix" nor the one
    // above it may be closed.
    await waitFor(() => expect(overlay.get()).toBeNull());
    expect(stackedRoutes()).toEqual(['more', 'pix', 'orders']);
  });

  test('says "copied" only once the code is on the clipboard', async () => {
    // The first copy fails by resolving to false, without an error being thrown. The result has to
    // be read, then, and not just awaited.
    jest.mocked(Clipboard.setStringAsync).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
    await renderScreen('pix', { as, params: { id: '5825' } });
    await press('Copiar código');
    await expectMessage('Ocorreu um erro ao tentar copiar Chave Pix', 'danger');
    await press('Copiar código');
    await screen.findByText('Código Pix copiado');
    const [code] = jest.mocked(Clipboard.setStringAsync).mock.lastCall!;
    expect(code).toContain('br.gov.bcb.pix');
    // What is copied has to be the very code the shopper sees.
    expect(screen.getByTestId('pixCode')).toHaveTextContent(code);
  });

  test('has nothing to copy without a code', async () => {
    // Awaits payment like the order above, but has no Pix code. The screen still opens, with the
    // button to copy disabled.
    sandbox.do({ action: 'moveOrder', orderId: '5824', status: 'AWAITING_PAYMENT' });
    await renderScreen('pix', { as, params: { id: '5824' } });
    await screen.findByTestId('pixCode');
    expect(screen.getByRole('button', { name: 'Copiar código' })).toBeDisabled();
  });
});
