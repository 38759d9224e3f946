import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import Constants from 'expo-constants';
import { Linking } from 'react-native';
import {
  lastPendingOrderReviewDismissReactiveVar,
  selectedStoreIdReactiveVar,
} from '@/client/local/persistedVariables';
import { writeTokens } from '@/client/tokens';
import { overlay } from '@/components/Animation/overlay';
import {
  goBack,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  settled,
  shownRoute,
  stackedRoutes,
  told,
} from '@/testing/app';
import { pressAndGoOn } from '@/testing/places';
import { comeBack, withAppState } from '@/testing/appState';
import { translate } from '@/translations';

const as = 'ana@example.com';
const unexpected = 'Um erro inesperado aconteceu, por favor tente novamente mais tarde';
const details = (id: string) => renderScreen('order_details', { as, params: { id } });

async function fillInLogin() {
  await fireEvent.press(await screen.findByTestId('notLoggedScreenButton'));
  await fireEvent.changeText(await screen.findByLabelText('Usuário'), as);
  await press('Avançar para a senha');
  await fireEvent.changeText(await screen.findByLabelText('Senha'), 'sandbox123');
}

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
withAppState();
afterEach(() => jest.restoreAllMocks());

describe('the history', () => {
  const reachEnd = () => fireEvent(screen.getByTestId('orderHistoryOpen_5824'), 'endReached');
  const pagesAsked = () => sent('Orders').map(({ page }) => page);

  test('asks nothing of a stranger, and fills at her login', async () => {
    await renderScreen('orders');
    await fillInLogin();
    expect(pagesAsked()).toEqual([]);
    await press('Entrar na conta');
    await screen.findByTestId('activeOrder');
  });

  test('tells a failure from having no orders', async () => {
    sandbox.plan({ operation: 'Orders', outcome: 'error' });
    await renderScreen('orders', { as: 'heitor@example.com' });
    await screen.findByText('Tentar novamente');
    expect(screen.queryByText('Comprar')).toBeNull();
    await press('Tentar novamente');
    await screen.findByText('Nenhuma compra realizada nessa loja');
    expect(screen.getByText('Comprar')).toBeVisible();
  });

  test('shows a second active order as a row, and asks again for a page that failed', async () => {
    await renderScreen('orders', { as });
    expect(await screen.findByTestId('activeOrder')).toHaveTextContent(/#5825.*Amanhã - 14:00 às 18:00/);
    expect(screen.queryByTestId('orderHistoryOpen_5825')).toBeNull();

    sandbox.plan({ operation: 'Orders', outcome: 'error' });
    await waitFor(async () => {
      await reachEnd();
      expect(pagesAsked()).toEqual([1, 2, 2, 3]);
    });
  });
});

describe('the details', () => {
  test('a stranger whom a link leads here is asked to log in, and then sees the order', async () => {
    await renderScreen('order_details', { params: { id: '5825' } });
    await fillInLogin();
    expect(sent('OrderDetails')).toEqual([]);
    await press('Entrar na conta');
    await screen.findByTestId('orderStatus');
  });

  test('offer nothing but another try until the order has loaded', async () => {
    sandbox.plan({ operation: 'OrderDetails', outcome: 'error' });
    await details('5823');
    await screen.findByText('Tentar novamente');
    expect(screen.queryByText('Recomprar produtos')).toBeNull();
    await press('Tentar novamente');
    await screen.findByText('PRONTO PARA RETIRADA');
  });

  test('a refused or failed cancellation keeps reason and order; the next goes home', async () => {
    await details('5821');
    await press('Solicitar cancelamento');
    const reason = await screen.findByLabelText('Motivo do cancelamento');
    await fireEvent.changeText(reason, '   ');
    await screen.findByText('Campo obrigatório');
    expect(screen.getByRole('button', { name: 'Enviar' })).toBeDisabled();
    await fireEvent.changeText(reason, ' Mudei de ideia ');
    const send = async () =>
      fireEvent.press(await screen.findByRole('button', { name: 'Enviar', disabled: false, busy: false }));

    for (const [outcome, message] of [
      ['refuse', 'Tarde demais'],
      ['error', unexpected],
    ] as const) {
      sandbox.plan({ operation: 'CancelOrder', outcome, message: 'Tarde demais' });
      await send();
      await told(message, 'danger');
      await waitFor(() => expect(screen.queryByText('Solicitação de cancelamento')).toBeNull());
      expect(reason).toHaveDisplayValue(' Mudei de ideia ');
    }

    await send();
    await told('Solicitação de cancelamento do pedido 5821 enviada!', 'success');
    expect(sent('CancelOrder').at(-1)).toEqual({ orderId: '5821', description: ' Mudei de ideia ' });
    await waitFor(() => expect(stackedRoutes().at(-1)).toBe('tab_menu'));
  });

  test.each([
    ['the cancellation', { operation: 'CancelOrder', outcome: 'delay', ms: 500 }],
    ['the look for a lost answer', { operation: 'OrderDetails', outcome: 'delay', ms: 500 }],
  ] as const)('who logs out during %s leaves no word about it to the next', async (_, slow) => {
    await details('5821');
    await press('Solicitar cancelamento');
    await fireEvent.changeText(await screen.findByLabelText('Motivo do cancelamento'), 'Mudei de ideia');
    if (slow.operation === 'OrderDetails') sandbox.plan({ operation: 'CancelOrder', outcome: 'cut' });
    sandbox.plan(slow);
    const asked = sent(slow.operation).length;
    await pressAndGoOn('Enviar');
    await waitFor(() => expect(sent(slow.operation)).toHaveLength(asked + 1));
    await act(async () => writeTokens({ token: null, refreshToken: null }));
    await new Promise((resolve) => setTimeout(resolve, 1000));
    expect(messages()).toEqual([]);
  });

  test('two presses reorder once, and open the cart', async () => {
    await details('5823');
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    sandbox.plan({ operation: 'AddOrderItemsToCart', outcome: 'delay', ms: 200 });
    await press('Sim');
    await press('Sim');
    await told('A compra 5823 foi adicionada com sucesso ao seu carrinho!', 'success');
    expect(sent('AddOrderItemsToCart')).toHaveLength(1);
    await waitFor(() => expect(shownRoute()?.name).toBe('cart'));
  });

  test.each([
    ['keeps its cart', false],
    ['has no cart', true],
  ])('what a reorder has filled isn’t called empty, where a shopper without products %s', async (_, dropsCarts) => {
    if (dropsCarts) sandbox.do({ action: 'dropEmptyCarts' });
    await details('5823');
    await settled();
    sandbox.plan({ operation: 'Cart', outcome: 'error', ms: 1000 });
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    await press('Sim');
    await screen.findByText('Modo de entrega');
    const seen: string[] = [];
    await waitFor(() => {
      if (screen.queryByText('Não há produtos no carrinho')) seen.push('empty');
      expect(screen.getByRole('button', { name: 'Tentar novamente' })).toBeVisible();
    });
    expect(seen).toEqual([]);
    await press('Tentar novamente');
    await screen.findAllByTestId('cartItem');
  });

  test('a reorder without a chosen store leads to the choice, not to a cart that never comes', async () => {
    await renderScreen('order_details', { as, store: null, params: { id: '5823' } });
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    await press('Sim');
    await told('A compra 5823 foi adicionada com sucesso ao seu carrinho!', 'success');
    await waitFor(() => expect(shownRoute()?.name).toBe('delivery_mode'));
  });

  test('what changed in a reorder is confirmed once, and not again for the next store', async () => {
    await details('5819');
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    await press('Sim');
    await press('Continuar');
    await told('A compra 5819 foi adicionada com sucesso ao seu carrinho!', 'success');
    await waitFor(() => expect(screen.queryByTestId('continue')).toBeNull());
    await act(async () => selectedStoreIdReactiveVar('102'));
    await settled();
    expect(screen.queryByTestId('continue')).toBeNull();
  });

  test('after a reorder whose answer was lost the question closes, and the shopper is asked to look', async () => {
    await details('5823');
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    sandbox.plan({ operation: 'AddOrderItemsToCart', outcome: 'cut' });
    await press('Sim');
    await told(translate('errors.unconfirmed_addition'), 'warning');
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Sim' })).toBeNull());
    expect(shownRoute()?.name).toBe('order_details');
  });

  test('an empty answer to a reorder is a failure: nothing says that the cart has changed', async () => {
    await details('5823');
    await fireEvent.press(await screen.findByTestId('rebuy_buton'));
    sandbox.plan({ operation: 'AddOrderItemsToCart', outcome: 'empty' });
    await press('Sim');
    await told(unexpected, 'danger');
    expect(messages()).toHaveLength(1);
    expect(shownRoute()?.name).toBe('order_details');
  });

  test.each([
    ['AddOrderItemsToCart', 'rebuy_buton', 'A compra 5821 foi adicionada com sucesso ao seu carrinho!'],
    ['CancelOrder', 'cancel_order_button', 'Solicitação de cancelamento do pedido 5821 enviada!'],
  ])('a late answer to %s leaves the shopper where she has gone', async (operation, button, message) => {
    await details('5821');
    await fireEvent.press(await screen.findByTestId(button));
    if (operation === 'CancelOrder')
      await fireEvent.changeText(await screen.findByLabelText('Motivo do cancelamento'), 'Vou viajar');
    sandbox.plan({ operation, outcome: 'delay', ms: 1500 });
    await press(/^(Sim|Enviar)$/);
    await goBack();
    await told(message, 'success');
    expect(stackedRoutes()).toEqual(['more']);
  });

  test("open the bank's page of a payment that is due, and tell when the device does not", async () => {
    jest.replaceProperty(Constants.expoConfig!.extra!.tags, 'API_URL', 'http://localhost/graphql');
    const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'));
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    sandbox.do({ action: 'moveOrder', orderId: '5808', status: 'AWAITING_PAYMENT', active: true });
    await details('5808');
    await press('Entrar em contato');
    await told(translate('errors.open_link'), 'danger');
    expect(openURL).toHaveBeenCalledWith('http://localhost/payments/5808');
  });
});

test.each(['order_details', 'orders'] as const)('"%s" follows a payment made outside the app', async (route) => {
  await renderScreen(route, { as, params: { id: '5825' } });
  await screen.findByText('PAGAMENTO PENDENTE');
  sandbox.do({ action: 'payOrder', orderId: '5825' });
  await comeBack();
  await waitFor(() => expect(screen.queryByText('PAGAMENTO PENDENTE')).toBeNull());
  expect(screen.queryByText('Pagar com Pix')).toBeNull();
});

describe('the review', () => {
  test('stays after a refusal, and shows in the details once it is taken, though the answer was lost', async () => {
    await details('5819');
    await press('Avalie o pedido');
    expect(await screen.findByRole('button', { name: 'Enviar' })).toBeDisabled();
    await fireEvent.press(screen.getByRole('radio', { name: 'Nota 4 de 5' }));
    await fireEvent.changeText(screen.getByLabelText(/^Deixe um comentário/), ' Muito bom ');

    sandbox.plan({ operation: 'ReviewOrder', outcome: 'refuse', message: 'Prazo encerrado' });
    await press('Enviar');
    await told('Prazo encerrado', 'danger');
    expect(shownRoute()?.name).toBe('order_review');
    await waitFor(() => expect(screen.queryByText('Sua avaliação:', { includeHiddenElements: true })).toBeNull());

    sandbox.plan({ operation: 'ReviewOrder', outcome: 'cut' });
    await press('Enviar');
    await told('Pedido avaliado com sucesso', 'success');
    await screen.findByText('"Muito bom"');
    expect(sent('ReviewOrder')).toEqual(Array(2).fill({ orderId: '5819', grade: 4, comment: 'Muito bom' }));
  });

  test.each([
    [true, { orderId: '5818', dismissDate: expect.any(Number) }],
    [false, null],
  ])('opened by the prompt: %s; closing it leaves the record %j', async (openByHome, record) => {
    await renderScreen('order_review', { as, reviewPrompt: true, params: { id: '5818', openByHome } });
    await press(openByHome ? 'Fechar' : 'Voltar');
    await waitFor(() => expect(shownRoute()?.name).toBe('more'));
    expect(lastPendingOrderReviewDismissReactiveVar()).toEqual(record);
  });
});

describe('Pix', () => {
  const check = async () => fireEvent.press(await screen.findByRole('button', { name: 'Paguei com Pix', busy: false }));

  test('a payment that is seen twice leaves once', async () => {
    await details('5825');
    await press('Pagar com Pix');
    await check();
    await told('Pagamento ainda não identificado, aguarde mais alguns instantes', 'warning');

    sandbox.do({ action: 'payOrder' });
    const asked = sent('OrderDetails').length;
    await check();
    await told('Pagamento realizado com sucesso!', 'success');
    await check();
    await waitFor(() => expect(sent('OrderDetails')).toHaveLength(asked + 2));
    await waitFor(() => expect(overlay.get()).toBeNull());
    await screen.findByText('AGUARDANDO SEPARAÇÃO');
    expect(stackedRoutes()).toEqual(['more', 'order_details']);
  });

  test('takes nothing for paid that does not say so', async () => {
    sandbox.plan({ operation: 'OrderDetails', outcome: 'bare' });
    await renderScreen('pix', { as, params: { id: '5825' } });
    await screen.findByTestId('pixCode');
    expect(messages()).toEqual([]);
  });

  test('does not close a screen that has come over it', async () => {
    await renderScreen('pix', { as, params: { id: '5821', back: true } });
    await told('Pagamento realizado com sucesso!', 'success');
    await goTo('orders');
    await waitFor(() => expect(overlay.get()).toBeNull());
    expect(stackedRoutes()).toEqual(['more', 'pix', 'orders']);
  });

  test('says "copied" only when the clipboard has taken the code', async () => {
    jest.mocked(Clipboard.setStringAsync).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
    await renderScreen('pix', { as, params: { id: '5825' } });
    await press('Copiar código');
    await told('Ocorreu um erro ao tentar copiar Chave Pix', 'danger');
    await press('Copiar código');
    await screen.findByText('Código Pix copiado');
    expect(Clipboard.setStringAsync).toHaveBeenLastCalledWith(expect.stringContaining('br.gov.bcb.pix'));
  });

  test('has nothing to copy without a code', async () => {
    sandbox.do({ action: 'moveOrder', orderId: '5824', status: 'AWAITING_PAYMENT' });
    await renderScreen('pix', { as, params: { id: '5824' } });
    await screen.findByTestId('pixCode');
    expect(screen.getByRole('button', { name: 'Copiar código' })).toBeDisabled();
  });
});
