/*
 * Drives the hook through a real button and checks the requests that the sandbox received, not
 * just what the screen shows. `open` renders the button for an account and presses it, and
 * `create` fills in and saves the name form; the tests build on these.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button } from '@/components/Button/Button';
import { expectMessage, press, renderInScreen, sandbox, sent } from '@/testing/app';
import { listState } from '../../../sandbox/data/lists';
import { useShoppingList } from './useShoppingList';

const barbecue = listState().onlineLists[1]!;
const modelInList = barbecue.items[0]!.modelId;

function Opener({ productModelId }: { productModelId?: string }) {
  return <Button onPress={useShoppingList([modelInList, 'm-other'], { productModelId })}>component.button.ok</Button>;
}

async function open(as: string, productModelId?: string) {
  await renderInScreen(<Opener productModelId={productModelId} />, { as });
  // Rendering alone must not load the lists; the request may start only on the press.
  expect(sent('ShoppingLists')).toEqual([]);
  await press('OK');
}

async function create(name: string) {
  await fireEvent.changeText(await screen.findByLabelText('Nome da lista'), name);
  await press('Salvar');
}

test('the lists that contain the product are checked at first, and a new list joins them', async () => {
  await open('ana@example.com', modelInList);
  expect(await screen.findByRole('checkbox', { name: /Churrasco/ })).toBeChecked();
  await press('Criar uma nova lista');
  await create('Praia');
  await expectMessage('Produto adicionado à lista com sucesso', 'success');
  // The new id is generated during the test, so only its type is known. It comes last because the
  // form appends it to the checked ones.
  expect(sent('SyncItemToShoppingLists')).toEqual([
    { modelId: '', modelIds: [modelInList, 'm-other'], shoppingListIds: [barbecue.id, expect.any(String)] },
  ]);
});

test('saving requires a list, and an empty response is an error', async () => {
  // No product is given, so no list starts checked and the first save is refused.
  await open('ana@example.com');
  await press('Salvar');
  await expectMessage('Selecione pelo menos uma lista', 'warning');
  await fireEvent.press(screen.getByRole('checkbox', { name: /Todos/ }));
  sandbox.plan({ operation: 'SyncItemToShoppingLists', outcome: 'empty' });
  await press('Salvar');
  await expectMessage('Um erro inesperado aconteceu, por favor tente novamente mais tarde', 'warning');
  // Index 0 is the save with all four lists, which also proves that the refused one sent nothing.
  expect(sent('SyncItemToShoppingLists')[0]!.shoppingListIds).toHaveLength(4);
});

test('the form for a first list opens for a shopper without lists, but not after a failed request', async () => {
  sandbox.plan({ operation: 'ShoppingLists', outcome: 'error' });
  await open('bruno@example.com');
  await press('Tentar novamente');
  await create('Primeira');
  await waitFor(() => expect(sent('SyncItemToShoppingLists')[0]?.shoppingListIds).toHaveLength(1));
});
