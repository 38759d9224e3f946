import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { writeTokens } from '@/client/tokens';
import { goBack, goTo, messages, press, renderScreen, sandbox, sent, stackedRoutes, told } from '@/testing/app';
import { tracked } from '@/testing/events';
import { pressTwice } from '@/testing/places';
import { translate } from '@/translations';

const ana = { as: 'ana@example.com' };
const firstCard = () => within(screen.getAllByTestId('couponCard')[0]!);

/** A question takes no press at first. */
async function answer(name: string) {
  const button = await screen.findByRole('button', { name });
  await waitFor(async () => {
    await fireEvent.press(button);
    expect(button).not.toBeOnTheScreen();
  });
}

test('an activation asks before it replaces, and is done only when the status says so', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-0' } });
  await screen.findByText('Boas-vindas ao clube');
  await waitFor(() => expect(sent('FirstWalletBenefit')).toHaveLength(1));
  await press('Ativar cupom');
  // A double tap hits what has come in its place.
  await fireEvent.press(screen.getByText('Continuar, quero substituir'));
  await answer('Não quero substituir');
  expect([sent('ActivateBenefit'), sent('CouponStatus')]).toEqual([[], []]);

  sandbox.plan({ operation: 'CouponStatus', outcome: 'error' });
  await press('Ativar cupom');
  await answer('Continuar, quero substituir');
  await waitFor(() => expect(sent('CouponStatus')).not.toEqual([]));
  expect(screen.getByText('Ativando cupom...')).toBeOnTheScreen();
  await screen.findByText('Cupom ativado!');
  // At the opening, after the answer, and after the change.
  await waitFor(() => expect(sent('FirstWalletBenefit')).toHaveLength(3));
  expect(tracked('Coupon activated')).toMatchObject([{ 'coupon id': 'wallet-1001-0', value: 10 }]);
});

test('an activation whose answer was lost follows the status', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-0' } });
  sandbox.plan({ operation: 'ActivateBenefit', outcome: 'cut' });
  await press('Ativar cupom');
  await answer('Continuar, quero substituir');
  await screen.findByText('Cupom ativado!');
  await waitFor(() => expect(tracked('Coupon activated')).toHaveLength(1));
  expect(sent('ActivateBenefit')).toHaveLength(1);
});

test('a deactivation shows at once, and renews the lists when it has taken effect', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-3', inactivation: true } });
  await answer('Continuar, quero desativar');
  expect(screen.getByText('Cupom desativado')).toBeOnTheScreen();
  await waitFor(() => expect(sent('FirstWalletBenefit')).toHaveLength(3));
  expect(sent('CouponStatus').length).toBeGreaterThan(1);
  expect(screen.getByText('Cupom desativado')).toBeOnTheScreen();
});

test('an activation that is refused under an HTTP status has failed at once', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-0' } });
  sandbox.plan({ operation: 'ActivateBenefit', outcome: 'error', status: 500 });
  await press('Ativar cupom');
  await answer('Continuar, quero substituir');
  await screen.findByText('Deu ruim!');
  expect(messages()).toEqual([]);
});

test('a coupon that has not started is refused', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-12' } });
  await press('Ativar cupom');
  await answer('Continuar, quero substituir');
  expect(await screen.findByText('Deu ruim!')).toBeOnTheScreen();
  expect(tracked('Coupon activated')).toEqual([]);
});

test('an unknown coupon counts as failed; an open one follows the till', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'wallet-1001-3' } });
  await screen.findByTestId('tryAgain');
  await goBack();
  await goTo('coupon_details', { id: 'benefit-1001-3' });
  await screen.findByRole('button', { name: 'Desativar cupom' });
  sandbox.do({ action: 'useCoupon', personId: '1001' });
  await screen.findByText('Cupom desativado');
  expect(screen.getByText(/^Este cupom não está mais ativo/)).toBeOnTheScreen();
});

test('a wallet that failed is not empty; once loaded it follows the till', async () => {
  sandbox.plan({ operation: 'WalletBenefits', outcome: 'error' });
  await renderScreen('coupons_wallet', ana);
  await told('Não foi possível carregar sua carteira de cupons', 'danger');
  expect(screen.queryByText('Ainda não tem cupons?')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('CUPOM ATIVO');

  sandbox.do({ action: 'useCoupon', personId: '1001' });
  await waitFor(() => expect(screen.queryByText('CUPOM ATIVO')).toBeNull());
  await press('Histórico');
  await screen.findAllByText(/^Consumido/);
  expect(firstCard().getByText('COMPRA DO MÊS')).toBeOnTheScreen();
  expect(firstCard().queryByRole('button')).toBeNull();
});

test('a blank code is not sent, a refused one can be replaced, and each answer is counted', async () => {
  await renderScreen('coupons_register', ana);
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
  expect(screen.getByRole('button', { name: 'Resgatar cupom' })).toBeDisabled();
  await send(' desconto20 ');
  await press('Ver condições');
  await screen.findByText('Vinte reais de presente');
  expect(stackedRoutes()).toEqual(['more', 'coupon_details']);
  expect(tracked('Add coupon to wallet')).toHaveLength(2);
});

test('a code whose answer was lost is looked up in the wallet, if need be at the next press', async () => {
  await renderScreen('coupons_register', ana);
  sandbox.plan({ operation: 'AddBenefitToWallet', outcome: 'cut' });
  sandbox.plan({ operation: 'WalletBenefits', outcome: 'error' });
  await fireEvent.changeText(await screen.findByPlaceholderText('Ex: DESCONTO20'), 'desconto20');
  await press('Resgatar cupom');
  await told(translate('errors.unknown_outcome'), 'danger');
  await press('Resgatar cupom');
  await press('Ver condições');
  await screen.findByText('Vinte reais de presente');
  expect(sent('AddBenefitToWallet')).toHaveLength(1);
});

test('the details lead back to the wallet that they cover', async () => {
  await renderScreen('coupons_wallet', ana);
  await fireEvent.press((await screen.findAllByRole('button', { name: 'Ver condições' }))[1]!);
  await press('Ir para a carteira de cupons');
  expect(stackedRoutes()).toEqual(['more', 'coupons_wallet']);
  await goTo('coupon_details', { id: 'benefit-1001-3' });
  await pressTwice('Desativar cupom');
  await waitFor(() => expect(tracked('Coupon deactivated')).toHaveLength(1));
  expect(sent('ActivateBenefit')).toHaveLength(1);
});

test('details that are opened for another coupon start anew', async () => {
  await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-3', inactivation: true } });
  await screen.findByText('Deseja desativar o cupom ativo?');
  await goTo('coupon_details', { id: 'benefit-1001-0' });
  expect(await screen.findByText('Boas-vindas ao clube')).toBeOnTheScreen();
});

test('a deactivation is counted with its coupon although the details failed', async () => {
  sandbox.plan({ operation: 'BenefitInWallet', outcome: 'error' });
  await renderScreen('coupons_wallet', ana);
  await press('Desativar');
  await waitFor(() => expect(sent('FirstWalletBenefit')).toHaveLength(1));
  await answer('Continuar, quero desativar');
  await waitFor(() => expect(tracked('Coupon deactivated')).toMatchObject([{ 'coupon id': 'wallet-1001-3' }]));
});

describe('a session that ends leaves nobody waiting', () => {
  const endSession = () => act(async () => writeTokens({ token: null, refreshToken: null }));

  test('for an activation', async () => {
    await renderScreen('coupon_details', { ...ana, params: { id: 'benefit-1001-0' } });
    await press('Ativar cupom');
    await answer('Continuar, quero substituir');
    await endSession();
    await screen.findByText(translate('screen.order_history.login'));
    expect(screen.queryByText('Ativando cupom...')).toBeNull();
  });

  test('and tells nobody that she has used no coupon', async () => {
    await renderScreen('coupons_history', ana);
    await screen.findAllByText(/^Consumido/);
    await endSession();
    await screen.findByText(translate('screen.order_history.login'));
    expect(screen.queryByText('Comece a economizar')).toBeNull();
  });

  test('for a code', async () => {
    await renderScreen('coupons_register', ana);
    sandbox.plan({ operation: 'AddBenefitToWallet', outcome: 'delay', ms: 500 });
    await fireEvent.changeText(await screen.findByPlaceholderText('Ex: DESCONTO20'), 'DESCONTO20');
    await press('Resgatar cupom');
    await screen.findByText('Carregando cupom...');
    await endSession();
    expect(await screen.findByPlaceholderText('Ex: DESCONTO20')).toHaveDisplayValue('DESCONTO20');
  });
});
