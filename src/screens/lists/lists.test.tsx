import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goBack, goTo, messages, press, renderScreen, sandbox, sent, settled, shownRoute, told } from '@/testing/app';
import { logInHere } from '@/testing/loginForm';
import { pressTwice } from '@/testing/places';
import { translate } from '@/translations';
import { listState } from '../../../sandbox/data/lists';
import { products } from '../../../sandbox/data/products';

const as = 'ana@example.com';
const unexpected = 'Um erro inesperado aconteceu, por favor tente novamente mais tarde';
const { onlineLists, clubLists } = listState();
const row = (index: number) => screen.findByTestId(`select-${index}`);
const tick = async (index: number) => fireEvent.press(await row(index));

async function choose(menu: number, option: string) {
  await fireEvent.press((await screen.findAllByRole('button', { name: /^Mais opções/ }))[menu]!);
  await fireEvent.press(await screen.findByText(option));
}

describe('the lists', () => {
  test('a failed load is no empty collection', async () => {
    sandbox.plan({ operation: 'ShoppingLists', outcome: 'error' });
    await renderScreen('shopping_lists', { as });
    await press('Tentar novamente');
    await screen.findByText('Compra do mês');
  });

  test('the thirtieth list is the last', async () => {
    await renderScreen('shopping_lists', { as: 'gilda@example.com' });
    await screen.findByText(/^\*Atingiu o limite/);
    expect(screen.getByTestId('addNewShoppingList')).toBeDisabled();
  });

  test('a taken or refused name leaves the form open', async () => {
    await renderScreen('shopping_lists', { as });
    await choose(0, 'Renomear');
    const field = await screen.findByLabelText('Nome da lista');
    await fireEvent.changeText(field, 'Churrasco ');
    await press('Salvar');
    await screen.findByText(/^Já existe uma lista/);

    await fireEvent.changeText(field, ' Rancho ');
    sandbox.plan({ operation: 'UpdateShoppingList', outcome: 'refuse', message: 'Nome proibido' });
    await press('Salvar');
    await told('Nome proibido', 'danger');
    expect(screen.queryByText('Rancho', { includeHiddenElements: true })).toBeNull();
    await press('Salvar');
    await screen.findByText('Rancho');
  });

  test('the return key twice makes one list, and its late answer does not close the next sheet', async () => {
    await renderScreen('shopping_lists', { as });
    await press('Criar uma nova lista');
    const field = await screen.findByLabelText('Nome da lista');
    await fireEvent.changeText(field, 'Praia');
    sandbox.plan({ operation: 'CreateShoppingList', outcome: 'delay', ms: 2500 });
    await act(async () => [1, 2].forEach(() => field.props.onSubmitEditing({ nativeEvent: {} })));
    await fireEvent.press(screen.getByTestId('close'));
    await choose(0, 'Renomear');
    await told('Lista de compras criada com sucesso', 'success');
    expect(sent('CreateShoppingList')).toHaveLength(1);

    await fireEvent.changeText(screen.getByLabelText('Nome da lista'), 'Rancho');
    await press('Salvar');
    await screen.findByText('Rancho');
  });

  test('a new list whose answer was lost stands once', async () => {
    await renderScreen('shopping_lists', { as });
    await press('Criar uma nova lista');
    await fireEvent.changeText(await screen.findByLabelText('Nome da lista'), 'Praia');
    sandbox.plan({ operation: 'CreateShoppingList', outcome: 'cut' });
    sandbox.plan({ operation: 'ShoppingLists', outcome: 'error', times: 2 });
    await press('Salvar');
    await told(translate('errors.unknown_outcome'), 'warning');
    await press('Salvar');
    await told('Lista de compras criada com sucesso', 'success');
    expect(await screen.findAllByText('Praia')).toHaveLength(1);
    expect(sent('CreateShoppingList')).toHaveLength(1);
  });

  describe('to the cart as a whole', () => {
    const add = () => choose(1, 'Adicionar ao carrinho');
    const done = ['Lista adicionada ao carrinho', 'success'] as const;
    test.each([
      ['whose answer was lost', { outcome: 'cut' }, translate('errors.unconfirmed_addition')],
      ['that failed', { outcome: 'error' }, unexpected],
      ['that was answered in other words', { outcome: 'refuse', message: 'added' }, ...done],
      ['that was answered with nothing', { outcome: 'empty' }, ...done],
    ] as const)('one %s', async (_, plan, message, kind: 'warning' | 'success' = 'warning') => {
      await renderScreen('shopping_lists', { as });
      sandbox.plan({ operation: 'AddShoppingListToCart', ...plan });
      await add();
      await told(message, kind);
    });

    test('two impatient presses add it once', async () => {
      await renderScreen('shopping_lists', { as });
      sandbox.plan({ operation: 'AddShoppingListToCart', outcome: 'delay', ms: 1500 });
      await add();
      await add();
      await told(...done);
      await settled();
      expect(sent('AddShoppingListToCart')).toHaveLength(1);
    });
  });

  test('a list that could not be deleted comes back', async () => {
    await renderScreen('shopping_lists', { as });
    sandbox.plan({ operation: 'DeleteShoppingList', outcome: 'error' });
    await choose(0, 'Excluir');
    await fireEvent.press(await screen.findByTestId('confirmAction'));
    await told(unexpected, 'warning');
    await screen.findByText('Compra do mês');
  });
});

test.each(['shopping_lists', 'shopping_list_details'] as const)(
  '"%s" has a store chosen before anything goes into the cart',
  async (route) => {
    await renderScreen(route, { as, store: null, params: { id: onlineLists[0]!.id } });
    await choose(0, 'Adicionar ao carrinho');
    await waitFor(() => expect(shownRoute()?.name).toBe('delivery_mode'));
    expect(messages()).toEqual([]);
  },
);

describe('an online list', () => {
  const { id, name, items } = onlineLists[0]!;
  const open = () => renderScreen('shopping_list_details', { as, params: { id } });
  const saves = () => sent('UpdateShoppingListItems').map(({ items }) => items);
  const withTicks = (...places: number[]) =>
    items.map((item, place) => (places.includes(place) ? { ...item, checked: true } : item));

  test('a burst of ticks sends the whole list once: unloaded pages and unsold products stay, a removed entry does not', async () => {
    expect(items.length).toBeGreaterThan(10);
    await open();
    await tick(0);
    await tick(1);
    await choose(3, 'Excluir');
    await goBack();
    await waitFor(() => expect(saves()).toEqual([withTicks(0, 1).filter((_, place) => place !== 3)]));
  });

  test('a failed tick is told, outlasts a new reading and goes out with the next', async () => {
    await open();
    sandbox.plan({ operation: 'UpdateShoppingListItems', outcome: 'error' });
    await tick(0);
    await told(unexpected, 'warning');
    await choose(3, 'Excluir');
    await screen.findByTestId(`listItem${items[10]!.modelId}`);
    expect(await row(0)).toBeChecked();
    await tick(1);
    await waitFor(() => expect(saves()[1]).toEqual(withTicks(0, 1).filter((_, place) => place !== 3)));
  });

  test('the end of its session is no failure, and the next shopper does not read its name', async () => {
    await renderScreen('shopping_lists', { as });
    await fireEvent.press(await screen.findByText(name));
    await row(0);
    sandbox.do({ action: 'endSessions' });
    await tick(0);
    await logInHere('bruno@example.com');
    await settled();
    expect(messages()).toEqual([]);
    expect(screen.queryByText(name)).toBeNull();
  });

  test('a failed removal comes back', async () => {
    await open();
    sandbox.plan({ operation: 'DeleteShoppingListItems', outcome: 'error' });
    await choose(0, 'Excluir');
    await told(unexpected, 'warning');
    await screen.findByTestId(`listItem${items[0]!.modelId}`);
  });

  test('"to the cart" adds to what the cart holds', async () => {
    await open();
    await choose(0, 'Adicionar ao carrinho');
    await told('Item adicionado ao carrinho com sucesso', 'success');
    await choose(0, 'Adicionar ao carrinho');
    await waitFor(() => expect(sent('AddOrUpdateCartItem')).toHaveLength(2));
    const [first, second] = sent('AddOrUpdateCartItem').map(({ data }) => data.quantity);
    expect(second).toBe(first + 1);
  });

  test.each([
    ['that puts nothing there', () => void sandbox.plan({ operation: 'AddOrUpdateCartItem', outcome: 'empty' })],
    ['that meets the end of the session', () => void sandbox.do({ action: 'endSessions' })],
  ])('"to the cart" %s is not called a success', async (_, spoil) => {
    await open();
    await settled();
    spoil();
    await choose(0, 'Adicionar ao carrinho');
    await waitFor(() => expect(sent('AddOrUpdateCartItem')).not.toEqual([]));
    await settled();
    expect(messages()).not.toContainEqual(expect.objectContaining({ kind: 'success' }));
  });

  test.each([
    [{ stock: 1 }, translate('errors.product_out_of_stock')],
    [{ limitSaleCart: 1 }, translate('errors.product_exceeds_sale_limit', { limit: 1 })],
  ])('"to the cart" stops at %j', async (patch, refusal) => {
    const product = products().find(({ modelId }) => modelId === items[0]!.modelId)!;
    sandbox.do({ action: 'changeProduct', id: product.id, patch });
    await open();
    await choose(0, 'Adicionar ao carrinho');
    await told('Item adicionado ao carrinho com sucesso', 'success');
    await choose(0, 'Adicionar ao carrinho');
    await told(refusal, 'danger');
    expect(sent('AddOrUpdateCartItem')).toHaveLength(1);
  });
});

describe('a club list', () => {
  const { id, name, items } = clubLists[1]!;
  const open = () => renderScreen('club_shopping_list_details', { as, params: { id } });
  const saves = () => sent('UpdateClubShoppingList');
  const type = async (text: string) => {
    const field = await screen.findByTestId('inputShoppingListItemName');
    await fireEvent.changeText(field, text);
    await fireEvent(field, 'submitEditing');
    return field;
  };

  test('can not be written before it has been read', async () => {
    sandbox.plan({ operation: 'ClubShoppingList', outcome: 'error' });
    await open();
    await screen.findByText('Tentar novamente');
    expect(screen.queryByText('Adicionar item')).toBeNull();
    await press('Tentar novamente');
    await screen.findByText(name);
  });

  test('the return key and leaving the field add an item once, in capitals', async () => {
    await open();
    await press('Adicionar item');
    await type('  ');
    await fireEvent(await type('gelo'), 'blur');
    await screen.findByText('GELO');
    await tick(0);
    await waitFor(() => expect(saves()).toHaveLength(1));
    expect(sent('AddItemToClubShoppingLists')).toEqual([{ clubShoppingListIds: [id], name: 'GELO' }]);
    expect(screen.queryByTestId('inputShoppingListItemName')).toBeNull();
  });

  test('a failed add goes out with the next', async () => {
    await open();
    await press('Adicionar item');
    sandbox.plan({ operation: 'AddItemToClubShoppingLists', outcome: 'error' });
    await type('gelo');
    await told(unexpected, 'warning');
    await type('limão');
    const added = ['GELO', 'LIMÃO'].map((name) => ({ name, checked: false }));
    await waitFor(() => expect(saves()).toEqual([{ updateClubShoppingListId: id, name, items: [...items, ...added] }]));
  });

  test('two quick presses remove one item, not the next too', async () => {
    await open();
    await pressTwice('Remover CARVÃO');
    await settled();
    expect(saves().at(-1)?.items).toEqual(items.filter(({ name }) => name !== 'CARVÃO'));
  });

  test('a slow save is overtaken neither by the next nor by the next visit', async () => {
    await open();
    sandbox.plan({ operation: 'UpdateClubShoppingList', outcome: 'delay', ms: 1000 });
    await tick(0);
    await press('Remover CARVÃO');
    await goBack();
    await goTo('club_shopping_list_details', { id });
    await waitFor(() => expect(sent('ClubShoppingList')).toHaveLength(2));
    expect(await row(0)).toBeChecked();
    expect(screen.queryByText('CARVÃO')).toBeNull();
  });

  test.each([
    ['the next shopper', () => logInHere('bruno@example.com')],
    ['who wants no login', () => goBack()],
  ])('what its session left unsaved is not sent for %s, who hears nothing of it', async (_, goOn) => {
    await open();
    await press('Adicionar item');
    await fireEvent.changeText(await screen.findByTestId('inputShoppingListItemName'), 'GELO');
    sandbox.do({ action: 'endSessions' });
    await tick(0);
    await waitFor(() => expect(shownRoute()?.name).toBe('auth'));
    await goOn();
    await settled();
    expect([saves().length, sent('AddItemToClubShoppingLists')]).toEqual([1, []]);
    expect(messages()).toEqual([]);
    expect(screen.queryByRole('heading', { name: 'Login necessário' })).toBeNull();
  });
});
