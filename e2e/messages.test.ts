/*
 * Tests two things that reach the shopper unasked: a pushed message and changed terms of use. The
 * first test follows a message from its arrival through the app's badge to the screen it opens,
 * and the second accepts two documents and reloads. Both consult the sandbox's log for what the
 * page alone can't show.
 */
import { expect, test } from './test';
import { visit } from './visit';

const texts = { title: 'Café pela metade', body: 'Só hoje, em todas as lojas' };

test('a message shows, updates the badge, and opens its action once when tapped', async ({ page, sandbox }) => {
  // Must come before the visit, because init scripts run ahead of the page's own. The replacement
  // puts the count on window, where the test can read it.
  await page.addInitScript(() => {
    navigator.setAppBadge = async (badge) => void Object.assign(window, { badge });
  });
  const badge = () => page.evaluate(() => (window as { badge?: number }).badge);
  await visit(page, sandbox, { side: 'in_place' });
  await expect.poll(badge).toBe(3);

  // The sandbox stores the message and the page gets an event with the same texts, but only the
  // event carries the action to open.
  sandbox.do({ action: 'sendMessage', ...texts });
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('pushmessage', { detail })), {
    ...texts,
    action: '{"type":"ActionInternalPage","to":"contact_us"}',
  });
  const message = page.getByRole('button', { name: texts.title });
  await expect(message).toBeVisible();
  await expect.poll(badge).toBe(4);
  await expect(page).toHaveURL('/club_home');

  await message.click();
  await expect(page).toHaveURL('/contact_us');
  await expect(message).toHaveCount(0);
  await page.goBack();
  await expect(page).toHaveURL('/club_home');
  // Other requests have no userClickInfo, hence the optional access in the filter below.
  const clicks = sandbox.log().map(({ variables }) => variables.userClickInfo as { click_target_type: string });
  expect(clicks.filter((click) => click?.click_target_type === 'NOTIFICATION')).toHaveLength(1);
});

test('changed terms block the app until they are read and accepted', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'diego@example.com' });
  const terms = page.getByRole('dialog', { name: 'Termos e condições' });
  for (const text of ['Regulamento do Clube Vila', 'Termos da loja online']) {
    await expect(terms.getByText(text)).toBeVisible();
    // Escape must not dismiss the terms: the next two clicks still need the dialog.
    await page.keyboard.press('Escape');
    await terms.getByTestId('termsReadOn').click();
    await terms.getByTestId('termsReadAndAgree').click();
  }
  await expect(terms).toHaveCount(0);
  await expect(page).toHaveURL('/club_home');
  await page.reload();
  // One request belongs to the first load and one to the reload. Without waiting for the second,
  // the dialog could be found missing just because the app hadn't asked yet.
  await expect.poll(() => sandbox.log().filter(({ operation }) => operation === 'AppTerms').length).toBe(2);
  await expect(page.getByRole('tab', { name: 'Mais' })).toBeVisible();
  await expect(terms).toHaveCount(0);
});
