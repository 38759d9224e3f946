import type { Page } from '@playwright/test';
import { unreviewedOrderId } from '../sandbox/data/orders';
import { flagIds } from '../sandbox/data/retailer';
import { firstPopUpIds } from '../sandbox/data/showcase';
import type { Sandbox } from '../sandbox/sandbox';

export { flagIds };

interface Visitor {
  /** The side of the app that was open last; without one it's the first start. */
  side?: 'in_place' | 'ecommerce';
  unit?: string | null;
  store?: string | null;
  flag?: string;
  /** The e-mail address of the logged-in shopper. */
  as?: string;
  at?: string;
  /** More saved state, such as the delivery type and the current address. */
  local?: object;
  /** Lets the shop's home ask Ana to review her last order. */
  reviewPrompt?: boolean;
  /** Lets the pop-ups of Mercado Vila Centro open. */
  popUps?: boolean;
}

async function logIn(sandbox: Sandbox, username: string) {
  const query = `mutation Login($username: String!, $password: String!) {
    login(username: $username, password: $password) { accessToken refreshToken { token } }
  }`;
  const body = JSON.stringify({ query, variables: { username, password: 'sandbox123' } });
  const response = await sandbox.fetch('/graphql', { method: 'POST', body });
  const { accessToken, refreshToken } = (await response.json()).data.login;
  return { token: accessToken, refreshToken: refreshToken.token };
}

/** Opens the app as if earlier starts had saved the visitor's choices and session on the device. */
export async function visit(page: Page, sandbox: Sandbox, visitor: Visitor = {}) {
  const { side, unit = 'u-301', store = '101', flag, as, at = '/' } = visitor;
  const local = {
    ...(side && { localState: { screenOpen: side, ...visitor.local }, selectedUnitId: unit, selectedStoreId: store }),
    ...(!visitor.reviewPrompt && {
      lastPendingOrderReviewClosed: { orderId: unreviewedOrderId, dismissDate: Date.now() },
    }),
    ...(!visitor.popUps && { closedPopUps: firstPopUpIds }),
    ...(flag && { selectedFlagId: flag }),
  };
  const session = as ? await logIn(sandbox, as) : {};
  await page.addInitScript(
    ({ local, session }) => {
      // Embedded pages have their own storage, or none.
      if (window !== top || sessionStorage.getItem('visited')) return;
      sessionStorage.setItem('visited', 'yes');
      for (const [key, value] of Object.entries(local)) if (value) localStorage.setItem(key, JSON.stringify(value));
      for (const [key, value] of Object.entries<string>(session)) sessionStorage.setItem(key, value);
    },
    { local, session },
  );
  await page.goto(at);
}
