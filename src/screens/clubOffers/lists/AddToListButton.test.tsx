/*
 * Runs the button and its sheet against a sandbox back end, from the first press to the requests
 * that a save sends. `open` renders the button and presses it. Failures and delays are planned for
 * a named operation before the step that sends it, and `sent` then shows which variables went out,
 * and how often.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readTokens, writeTokens } from '@/client/tokens';
import { expectMessage, messages, press, renderInScreen, sandbox, sent } from '@/testing/app';
import { flagIds } from '../../../../sandbox/data/retailer';
import { AddToListButton } from './AddToListButton';

/**
 * Without `as` the shopper is a guest. The retailer has to be one without an online shop, since
 * the button renders nothing in other apps.
 */
const open = async (as?: string, itemName = 'Café') => {
  await renderInScreen(<AddToListButton itemName={itemName} />, {
    as,
    flag: flagIds.emporium,
    unit: 'u-306',
    store: null,
  });
  await press('Adicionar a uma lista de compras');
};

test('ticks survive a failure, and a second press does not save twice', async () => {
  // Planned before `open` because the sheet's component is mounted for any logged-in shopper, even
  // while closed, and its query doesn't wait for the press.
  sandbox.plan({ operation: 'ClubShoppingLists', outcome: 'error' });
  await open('ana@example.com');
  await fireEvent.press(await screen.findByTestId('tryAgain'));
  await press('Salvar');
  await expectMessage('Selecione uma lista de compras', 'warning');

  await fireEvent.press(screen.getByRole('checkbox', { name: /Todos/ }));
  await fireEvent.press(screen.getByRole('checkbox', { name: /Churrasco/ }));
  sandbox.plan({ operation: 'AddItemToClubShoppingLists', outcome: 'error' });
  await press('Salvar');
  await expectMessage('Um erro inesperado aconteceu, por favor tente novamente mais tarde', 'warning');

  // The delay keeps the save in flight, so that the second press meets a running one.
  sandbox.plan({ operation: 'AddItemToClubShoppingLists', outcome: 'delay', ms: 500 });
  await press('Salvar');
  await fireEvent.press(screen.getByTestId('save'));
  await waitFor(() => expect(screen.queryByTestId('save')).toBeNull());
  // The first request is the one that was planned to fail. Exactly one may follow it: the retry,
  // with both lists that were ticked before the failure.
  const [, ...saved] = sent('AddItemToClubShoppingLists');
  expect(saved).toEqual([
    { name: 'Café', clubShoppingListIds: [expect.stringMatching(/-1$/), expect.stringMatching(/-3$/)] },
  ]);
});

test('a first list is created with the product, under its trimmed name', async () => {
  await open('bruno@example.com');
  const name = await screen.findByTestId('shopping_list_name');
  // Four characters, but two once trimmed, which is under the minimum of 3. ' Mês ' trims to
  // exactly 3 and passes.
  await fireEvent.changeText(name, ' ab ');
  await screen.findByText('Informe ao menos 3 caracteres');
  await fireEvent.changeText(name, ' Mês ');
  await press('Salvar');
  await waitFor(() =>
    expect(sent('CreateClubShoppingList')).toEqual([{ name: 'Mês', items: [{ name: 'Café', checked: false }] }]),
  );
});

test('a sheet that is reopened during a save is still busy', async () => {
  await open('ana@example.com');
  await fireEvent.press(await screen.findByRole('checkbox', { name: /Todos/ }));
  // Three seconds leave time to close and reopen the sheet during the save. The last wait needs
  // its longer timeout, as the default of one second would end before the reply.
  sandbox.plan({ operation: 'AddItemToClubShoppingLists', outcome: 'delay', ms: 3000 });
  await press('Salvar');
  await press('Fechar');
  await waitFor(() => expect(screen.queryByTestId('save')).toBeNull());
  await press('Adicionar a uma lista de compras');
  expect(await screen.findByTestId('save')).toBeBusy();
  await waitFor(() => expect(screen.queryByTestId('save')).toBeNull(), { timeout: 5000 });
});

test('the sheet closes with the session, and a later login does not reopen it', async () => {
  await open('ana@example.com');
  await screen.findByTestId('save');
  const tokens = readTokens();
  await act(async () => writeTokens({ token: null, refreshToken: null }));
  await waitFor(() => expect(screen.queryByText('Lista de compras')).toBeNull());
  const requestCount = sent('ClubShoppingLists').length;
  await act(async () => writeTokens(tokens));
  // The new login mounts the sheet's component again, which fetches the lists once more. Waiting
  // for that request ensures that the sheet had its chance to reopen before the check that it
  // didn't.
  await waitFor(() => expect(sent('ClubShoppingLists')).toHaveLength(requestCount + 1));
  expect(screen.queryByRole('button', { name: 'Fechar' })).toBeNull();
});

test('saving after the session has ended asks the shopper to log in', async () => {
  await open('ana@example.com');
  await fireEvent.press(await screen.findByRole('checkbox', { name: /Todos/ }));
  sandbox.do({ action: 'endSessions' });
  await press('Salvar');
  await screen.findByRole('heading', { name: 'Login necessário' });
  // The save was sent once and not repeated after the session was refused.
  expect(sent('AddItemToClubShoppingLists')).toHaveLength(1);
});

test.each(['cut', 'empty'] as const)('a lost or empty response ("%s") is not a failure', async (outcome) => {
  // The back end removes the space.
  await open('ana@example.com', 'Café ');
  await fireEvent.press(await screen.findByRole('checkbox', { name: /Todos/ }));
  sandbox.plan({ operation: 'AddItemToClubShoppingLists', outcome });
  await press('Salvar');
  await waitFor(() => expect(screen.queryByTestId('save')).toBeNull());
  // A reported error would have shown the warning for unexpected errors, so the sheet must have
  // closed here by way of a success.
  expect(messages()).toEqual([]);
});

test('a guest is asked to log in, and no lists are fetched', async () => {
  await open();
  await screen.findByRole('button', { name: 'Cancelar' });
  // The sheet's component, which holds the query, is rendered for logged-in shoppers only.
  expect(sent('ClubShoppingLists')).toEqual([]);
});

test('on white cards the icon is not white', async () => {
  const composition = { components: [{ name: 'PRODUCT_CARD', value: 'MINIMAL' }] };
  const patch = { consumerApp: { assets: { app: { colors: { composition } } } } };
  // The configuration changes before the render, so that the button's first colours already come
  // from it.
  sandbox.do({ action: 'changeConfiguration', retailerFlagId: flagIds.emporium, patch });
  await renderInScreen(<AddToListButton itemName="Café" />, { flag: flagIds.emporium, unit: 'u-306', store: null });
  const button = await screen.findByTestId('addToClubList');
  // The drawing has no test ID, so it's found as the first element with a `stroke`.
  const [icon] = button.queryAll(({ props }) => 'stroke' in props);
  expect(icon!.props.stroke).toBe('#2C2C2C');
});
