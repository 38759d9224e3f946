/** @jest-environment node */
import { ACTIVATE_USER_CASHBACK_MUTATION } from '@/api/cashback/ActivateUserCashback';
import { CASHBACK_EXPIRATIONS_QUERY } from '@/api/cashback/CashbackExpirations';
import { CASHBACK_HISTORY_QUERY } from '@/api/cashback/CashbackHistory';
import { GET_USER_CASHBACK_QUERY } from '@/api/cashback/GetUserCashback';
import { INACTIVATE_USER_CASHBACK_MUTATION } from '@/api/cashback/InactivateUserCashback';
import { ACTIVATE_BENEFIT_MUTATION } from '@/api/rewards/ActivateBenefit';
import { ACTIVATE_VOUCHER_MUTATION } from '@/api/rewards/ActivateVoucher';
import { ACTIVE_VOUCHER_QUERY } from '@/api/rewards/ActiveVoucher';
import { ADD_BENEFIT_TO_WALLET_MUTATION } from '@/api/rewards/AddBenefitToWallet';
import { BENEFIT_IN_WALLET_QUERY } from '@/api/rewards/BenefitInWallet';
import { CANCEL_ACTIVE_VOUCHER_MUTATION } from '@/api/rewards/CancelActiveVoucher';
import { COUPON_STATUS_QUERY } from '@/api/rewards/CouponStatus';
import { ECONOMIZOMETER_QUERY } from '@/api/rewards/Economizometer';
import { ECONOMIZOMETER_ITEMS_QUERY } from '@/api/rewards/EconomizometerItems';
import { ECONOMIZOMETER_PURCHASES_QUERY } from '@/api/rewards/EconomizometerPurchases';
import { FIRST_WALLET_BENEFIT_QUERY } from '@/api/rewards/FirstWalletBenefit';
import { POINTS_QUERY } from '@/api/rewards/Points';
import { POINTS_HISTORY_QUERY } from '@/api/rewards/PointsHistory';
import { VOUCHER_QUERY } from '@/api/rewards/Vouchers';
import { WALLET_BENEFITS_QUERY } from '@/api/rewards/WalletBenefits';
import { logIn } from '../client';
import { ids } from '../data/people';
import { createSandbox } from '../sandbox';

/**
 * One sandbox serves all tests here. The reset before each test restores its data, so a test may
 * spend points, activate cashback or redeem coupons without changing what the next one finds.
 */
const sandbox = createSandbox();
/**
 * Large enough to get a list in one page, since the sums below are compared with totals and a
 * partial page would fall short.
 */
const all = { page: 1, pageSize: 1000 };
const fabio = '66677788830';
/**
 * Adds in cents and rounds once at the end, so that binary fractions don't break exact
 * comparisons: 0.1 and 0.2 become 10 + 20 = 30 and give 0.3, while 0.1 + 0.2 gives
 * 0.30000000000000004. An empty list gives 0.
 */
const sum = (amounts: number[]) => Math.round(amounts.reduce((total, amount) => total + amount * 100, 0)) / 100;

beforeEach(() => sandbox.reset());
// Brings back the real `Date.now` even if the coupon test fails halfway; otherwise its frozen
// clock would leak into later tests.
afterEach(() => jest.restoreAllMocks());

describe('points', () => {
  it('trades points for one voucher at a time, and gives them back if it is cancelled', async () => {
    const { send } = await logIn(sandbox, 'ana@example.com');
    const balance = async () => (await send(POINTS_QUERY)).data.points.total;
    const before = await balance();
    const { vouchers } = (await send(VOUCHER_QUERY)).data;
    // Picked by its value, because the points checked below depend on it: 12.5 in money costs 1250
    // points.
    const voucher = vouchers.find(({ money }: { money: number }) => money === 12.5);
    const activateVoucher = (id: string, unitId = '0041') => send(ACTIVATE_VOUCHER_MUTATION, { id, unitId });

    // Both refused attempts come before the valid one. If either took points or left a voucher
    // active, the activation or the comparison with `before` would fail.
    expect((await activateVoucher(vouchers.at(-1)._id)).errors?.[0]?.message).toMatch('saldo');
    expect((await activateVoucher(voucher._id, 'nowhere')).errors).toHaveLength(1);
    expect((await activateVoucher(voucher._id)).data.activateVoucher).toMatchObject({ points: 1250, money: 12.5 });
    expect(await balance()).toBe(before - 1250);
    expect((await send(ACTIVE_VOUCHER_QUERY)).data.activeVoucher.unit.name).toBe('Mercado Vila Centro');
    // The text of the message matters here: it shows that the refusal comes from the active
    // voucher and not from a low balance, as it did above.
    expect((await activateVoucher(vouchers[0]._id)).errors?.[0]?.message).toMatch('voucher ativo');

    expect((await send(CANCEL_ACTIVE_VOUCHER_MUTATION)).data.cancelActiveVoucher.points).toBe(1250);
    expect(await balance()).toBe(before);
    expect((await send(ACTIVE_VOUCHER_QUERY)).data.activeVoucher).toBeNull();
    // The newest entry comes first, so the cancellation precedes the purchase. `records` counts
    // the whole history, not the two items on this page.
    const { items, records } = (await send(POINTS_HISTORY_QUERY, { page: 1, pageSize: 2 })).data.getPointsHistory;
    expect(items.map(({ type }: { type: string }) => type)).toEqual(['VOUCHER_CANCELED', 'VOUCHER_PURCHASED']);
    expect(records).toBeGreaterThan(20);
  });
});

describe('cashback', () => {
  // Each row holds a username, a label used only in the test's title, and the expected state. The
  // amounts themselves are left out, so the sample data may change as long as each shopper keeps
  // their state.
  it.each([
    ['ana@example.com', 'not activated', { activated: false, available: true, locked: false, expires: true }],
    ['cantina@example.com', 'activated in part', { activated: true, available: true, locked: false, expires: true }],
    ['gilda@example.com', 'activated and locked', { activated: true, available: false, locked: true, expires: true }],
    [fabio, 'without an expiration date', { activated: false, available: true, locked: false, expires: false }],
    ['heitor@example.com', 'zero', { activated: false, available: false, locked: false, expires: false }],
  ])('of %s is %s, and its history and expirations add up to it', async (username, _, expected) => {
    const { send } = await logIn(sandbox, username);
    const cashback = (await send(GET_USER_CASHBACK_QUERY)).data.getUserCashback;
    const { activated_amount: activated, inactivated_amount: available, next_expiration: next } = cashback;
    expect({
      activated: activated > 0,
      available: available > 0,
      locked: cashback.is_locked,
      expires: next !== null,
    }).toEqual(expected);

    const totalOf = (items: { value: number }[]) => sum(items.map(({ value }) => value));
    // History and expirations cover the whole balance, whether activated or not, so both parts are
    // added before comparing.
    const total = sum([activated, available]);
    expect(totalOf((await send(CASHBACK_HISTORY_QUERY, all)).data.cashbackHistory.items)).toBe(total);
    const expirations = (await send(CASHBACK_EXPIRATIONS_QUERY, all)).data.cashbackExpirations.items;
    // An empty list has no first item, and `?? null` turns that `undefined` into the `null` that
    // `next_expiration` holds when nothing expires.
    expect(expirations[0] ?? null).toEqual(next);
    // Skipped without a next expiration: such a shopper can still have a balance, as the fourth
    // row does, and then there are no expirations to add up to it.
    if (next) expect(totalOf(expirations)).toBe(total);
  });

  it('is activated in part or whole, never beyond the balance, and not deactivated while locked', async () => {
    const ana = await logIn(sandbox, 'ana@example.com');
    const activate = async (variables: object) => ana.send(ACTIVATE_USER_CASHBACK_MUTATION, { ...variables });
    const available = (await ana.send(GET_USER_CASHBACK_QUERY)).data.getUserCashback.inactivated_amount;

    // Zero, a negative amount and one cent too much are the limits of the valid range. Each must
    // fail without moving money, since the next step still counts from the full `available`.
    for (const amount of [0, -1, available + 0.01]) expect((await activate({ amount })).errors).toHaveLength(1);
    const part = (await activate({ amount: 12.34 })).data.activateUserCashback;
    expect(part).toEqual({ activated_amount: 12.34, inactivated_amount: sum([available, -12.34]) });
    // Without an amount, the rest is activated. As 12.34 is active already, the result is the
    // whole original balance and not just the remainder.
    expect((await activate({})).data.activateUserCashback.activated_amount).toBe(available);
    const deactivated = (await ana.send(INACTIVATE_USER_CASHBACK_MUTATION)).data.inactivateUserCashback;
    expect(deactivated).toEqual({ activated_amount: 0, inactivated_amount: available });

    const gilda = await logIn(sandbox, 'gilda@example.com');
    // Gilda has activated cashback too, so the lock is what makes the difference from the
    // deactivation that has just worked for Ana.
    expect((await gilda.send(INACTIVATE_USER_CASHBACK_MUTATION)).errors?.[0]?.message).toMatch('bloqueado');
  });
});

describe('coupon wallet', () => {
  // Relies on the order of the wallet, which puts the active coupon before the others. Without an
  // active coupon this would return just the first usable one.
  const firstCoupon = async (send: Awaited<ReturnType<typeof logIn>>['send']) =>
    (await send(FIRST_WALLET_BENEFIT_QUERY)).data.walletBenefits.items[0];

  it('activates a coupon two seconds after "success", in place of the active one', async () => {
    const { send } = await logIn(sandbox, 'ana@example.com');
    const previous = await firstCoupon(send);
    expect(previous.active).toBe(true);
    // Typed in lower case on purpose: codes are trimmed and put in upper case before they are
    // looked up.
    const added = (await send(ADD_BENEFIT_TO_WALLET_MUTATION, { code: 'desconto20' })).data.addBenefitToWallet;
    expect(added).toMatchObject({ error: null, status: 'success' });
    const status = async (id: string) =>
      (await send(COUPON_STATUS_QUERY, { benefitInWalletId: id })).data.benefitInWallet;
    const activate = (benefitId: string, active: boolean) => send(ACTIVATE_BENEFIT_MUTATION, { benefitId, active });

    // Freezes the time so that the delay can be tested to the millisecond without waiting. The
    // change is due at `now + 2000`: reading at `now + 1999` still finds the coupon inactive, and
    // reading at `now + 2000` applies the change.
    const now = Date.now();
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
    expect((await activate(added.benefitId, true)).data.activateBenefitInWallet.status).toBe('success');
    clock.mockReturnValue(now + 1999);
    expect(await status(added.benefitId)).toMatchObject({ active: false, activeAt: null });
    clock.mockReturnValue(now + 2000);
    expect(await status(added.benefitId)).toMatchObject({ active: true, activeAt: expect.any(String) });
    // The same change that activates the new coupon switches off the previous one, so there is no
    // moment with two active coupons.
    expect(await status(previous.benefitId)).toMatchObject({ active: false, activeAt: null });
    expect((await firstCoupon(send)).benefitId).toBe(added.benefitId);

    // A purchase uses up the active coupon. From then on it is inactive for good, and activating
    // it again is refused in the response's data.
    sandbox.do({ action: 'buyInStore', personId: ids.ana });
    expect(await status(added.benefitId)).toMatchObject({ active: false, consumedAt: expect.any(String) });
    expect((await activate(added.benefitId, true)).data.activateBenefitInWallet.error).toBeTruthy();
  });

  it.each(['', 'NOPE', 'constructor', 'INDICA15'])('refuses the code "%s"', async (code) => {
    const { send } = await logIn(sandbox, 'ana@example.com');
    // Sent twice, with only the last answer checked, so that this case is about a coupon that is
    // already in the wallet and not about an unknown code.
    if (code === 'INDICA15') await send(ADD_BENEFIT_TO_WALLET_MUTATION, { code });
    const { data } = await send(ADD_BENEFIT_TO_WALLET_MUTATION, { code });
    expect(data.addBenefitToWallet).toMatchObject({ error: expect.any(String), benefitId: null });
  });

  it('keeps usable, used and expired coupons apart', async () => {
    const { send } = await logIn(sandbox, 'ana@example.com');
    const list = async (flags: object) =>
      (await send(WALLET_BENEFITS_QUERY, { page: 1, pageSize: 10, ...flags })).data.walletBenefits;
    // ISO timestamps in UTC sort as text in order of time, so the strings can be compared
    // directly.
    const today = new Date().toISOString();
    const usable = await list({});
    expect(usable.items.every(({ expiresAt }: { expiresAt: string }) => expiresAt > today)).toBe(true);
    const used = await list({ consumed: true, expired: false });
    expect(used.items.every(({ consumedAt }: { consumedAt: string | null }) => consumedAt)).toBe(true);
    // `records` counts all pages, which is why 13 and 23 can exceed the page size of 10. These
    // counts also keep the `every` checks above from passing on empty lists.
    expect([usable.records, used.records, (await list({ consumed: false, expired: true })).records]).toEqual([
      13, 23, 3,
    ]);

    // The list and the detail query name the same title differently, `benefitTitle` and
    // `appTitle`, but must agree on the coupon.
    const details = { benefitInWalletId: usable.items[1].benefitId };
    expect((await send(BENEFIT_IN_WALLET_QUERY, details)).data.benefitInWallet).toMatchObject({
      appTitle: usable.items[1].benefitTitle,
      value: usable.items[1].value,
    });
  });
});

it('reports savings that match the purchases to the cent', async () => {
  const { send } = await logIn(sandbox, 'ana@example.com');
  const { total_spend, total_discount, num_purchases } = (await send(ECONOMIZOMETER_QUERY)).data.economizometer;
  const { purchases, records } = (await send(ECONOMIZOMETER_PURCHASES_QUERY, all)).data.economizometerPurchases;
  expect([num_purchases, records]).toEqual([27, 27]);
  // The summary must equal the sum of its purchases, and below, each purchase the sum of its
  // items. `total_spend` is what was paid after discounts, hence the subtraction for each item.
  expect(sum(purchases.map((purchase: any) => purchase.total_spend))).toBe(total_spend);
  expect(sum(purchases.map((purchase: any) => purchase.total_discount))).toBe(total_discount);

  for (const purchase of purchases) {
    const variables = { ...all, purchaseId: purchase.purchase_id };
    const { items } = (await send(ECONOMIZOMETER_ITEMS_QUERY, variables)).data.economizometerItems;
    expect(sum(items.map((item: any) => item.total_value - item.discount_value))).toBe(purchase.total_spend);
  }
});
