/*
 * Tests the product search and the barcode scanner against the sandbox, mainly by the variables of
 * the product requests and by the stack of open routes. The first group covers which filters,
 * brands, tabs and loaded pages survive another search, a failure or the way back. The second
 * covers what a scanned or typed code opens. Requests that failed count in `sent` too, and a plan
 * has to be set before the action that sends its request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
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
import { tap } from '@/testing/interactions';
import { changeResponses } from '@/testing/sandbox';
import { pressOption, submit } from '@/testing/search';
import { departments } from '../../../sandbox/data/departments';
import { barcodeOf } from '../../../sandbox/data/productRecord';
import { productIds } from '../../../sandbox/data/products';
import { flagIds, retailerState } from '../../../sandbox/data/retailer';

/**
 * Leaves out the paging and the store, so that a test can compare the rest exactly. Before the
 * first request the result is an empty object, which lets `waitFor` try again instead of failing
 * on undefined.
 */
const lastVariables = () => {
  const { page: _, pageSize: __, storeId: ___, ...variables } = sent('ProductsList').at(-1) ?? {};
  return variables;
};
/**
 * `toEqual` makes a leftover filter fail the test just like a missing one.
 */
const expectVariables = (variables: object) => waitFor(() => expect(lastVariables()).toEqual(variables));
const drinks = () => departments().find(({ name }) => name === 'Bebidas')!;

describe('the search', () => {
  test('another category keeps only the sort order, another text nothing; the brands stay those of the first response', async () => {
    const { id, children } = drinks();
    const child = children![0]!;
    await renderScreen('search', { params: { departmentId: id, subdepartmentId: child.id } });
    // The subdepartment takes the place of its parent in `departmentId`; the parent's id isn't
    // sent.
    await expectVariables({ departmentId: child.id, sortBy: 'RELEVANCE' });
    expect(await screen.findByRole('radio', { name: child.name! })).toBeChecked();
    await screen.findByTestId('productListHeader');

    await press('Filtrar e ordenar');
    const brands = await screen.findAllByRole('checkbox');
    await fireEvent.press(brands[0]!);
    await pressOption('radio', 'Menor preço');
    await press('Aplicar');
    await waitFor(() =>
      expect(lastVariables()).toMatchObject({ sortBy: 'LOWER_PRICE', brandIds: [expect.any(String)] }),
    );
    await screen.findByTestId('productListHeader');
    await press(/há filtros ativos/);
    // The list is now filtered by one brand, but the sheet must still offer all those of the first
    // response. Otherwise the shopper couldn't add a second brand.
    expect(screen.getAllByRole('checkbox')).toHaveLength(brands.length);
    await press('Fechar');

    await pressOption('radio', 'TODOS');
    // Without the subdepartment the parent's id is sent. The brand is gone, but the chosen sort
    // order stays.
    await expectVariables({ departmentId: id, sortBy: 'LOWER_PRICE' });
    await pressOption('tab', 'Ofertas da semana');
    await expectVariables({ departmentId: '77777', slugPage: 'ofertas-da-semana', sortBy: 'LOWER_PRICE' });
    // Both landing pages have the same department id, so only `slugPage` tells them apart, in the
    // request as well as for the selected tab.
    await pressOption('tab', 'Leve mais, pague menos');
    await expectVariables({ departmentId: '77777', slugPage: 'leve-mais', sortBy: 'LOWER_PRICE' });
    expect(screen.getByRole('tab', { name: 'Leve mais, pague menos' })).toBeSelected();
    await submit('arroz');
    // A new text drops the sort order too, not just the category.
    await expectVariables({ search: 'arroz' });
    expect(screen.queryByRole('tab', { name: 'Bebidas' })).toBeNull();
  });

  test('filters that were not applied are discarded; searching the same text again keeps the filters available', async () => {
    await renderScreen('search', { params: { q: '' } });
    await submit('arroz');
    await screen.findByTestId('productListHeader');
    expect(sent('ProductsList')).toHaveLength(1);
    // The text is the same as before, so the brands of its first response have to remain available
    // in the sheet.
    await submit('arroz');
    await press('Filtrar e ordenar');
    await pressOption('radio', 'A-Z');
    // Closes the sheet without applying the new order, so it must show the applied one when it
    // opens again.
    await press('Fechar');
    await press('Filtrar e ordenar');
    expect(screen.getByRole('radio', { name: 'Relevantes' })).toBeChecked();
    expect(screen.getByText('Marcas:')).toBeVisible();
  });

  test('another store has its own brands and prices, so the filters for them are reset', async () => {
    await renderScreen('search', { params: { q: '' } });
    await submit('arroz branco campo sereno');
    await screen.findByTestId('productListHeader');
    await press('Filtrar e ordenar');
    await pressOption('checkbox', 'Campo Sereno');
    await press('Aplicar');
    await waitFor(() => expect(lastVariables().brandIds).toHaveLength(1));

    // The price is given in hundredths: 99,900 here is the 999 in the last request of this test.
    const patch = { price: 99_900, brandId: 'other', brand: 'Outra Marca' };
    sandbox.do({ action: 'changeProduct', id: productIds.plain, patch });
    // The product changes first and the store afterwards, so the brands and prices known from the
    // first response are out of date when the new store's request goes out.
    await act(async () => void selectedStoreIdReactiveVar('104'));
    await expectVariables({ search: 'arroz branco campo sereno', sortBy: 'RELEVANCE' });
    await screen.findByTestId('productListHeader');
    await press('Filtrar e ordenar');
    expect(screen.getByRole('checkbox', { name: 'Outra Marca' })).not.toBeChecked();
    await pressOption('radio', 'Menor preço');
    await press('Aplicar');
    // Both limits are 999 because the changed product sets the price range for this store. Limits
    // kept from the old store would differ.
    await waitFor(() => expect(lastVariables()).toMatchObject({ price: { minimumPrice: 999, maximumPrice: 999 } }));
  });

  test('a failure is not shown as "no results"', async () => {
    // Covers one request only. The first attempt ends in a retry button, and the second really
    // finds nothing, which is when the text about missing results may appear.
    sandbox.plan({ operation: 'ProductsList', outcome: 'error' });
    await renderScreen('search', { params: { q: 'xyzzy' } });
    await fireEvent.press(await screen.findByTestId('tryAgain'));
    expect(await screen.findByText('Não encontramos resultados para “xyzzy”')).toBeVisible();
  });

  test('Back leads through all products and searches; a double tap opens only one', async () => {
    await renderScreen('search', { params: { q: '' } });
    await submit('leite integral');
    // Notes the route after each step, with its params, so that the way back can be compared one
    // by one in reverse order.
    const opened = [currentRoute()];
    const open = async (button: Parameters<typeof tap>[0]) => {
      // Taps twice in a row; a second tap that got through would add another entry to the stack
      // checked below.
      await tap(button, 2);
      opened.push(currentRoute());
    };
    const openProduct = async () => open((await screen.findAllByTestId(/^productItem/))[0]!);
    await openProduct();
    await openProduct();
    await open(await screen.findByRole('button', { name: 'Ver mais: Produtos similares' }));
    await openProduct();

    expect(stackedRoutes().slice(1)).toEqual([
      'search',
      'product_details',
      'product_details',
      'search',
      'product_details',
    ]);
    // Five routes are noted, and four are taken off again. The one that is left is the first
    // search, where Back has to end.
    while (opened.length > 1) {
      expect(currentRoute()).toEqual(opened.pop());
      await goBack();
    }
    expect(screen.getByTestId('search')).toHaveDisplayValue('leite integral');
    expect(screen.getByTestId('productListHeader')).toBeVisible();
  });

  test('a long list stays as it is while a search on top of it finds the same products', async () => {
    await renderScreen('search', { params: { q: '' } });
    const scrollToEnd = async (pages: number[]) => {
      await fireEvent(await screen.findByTestId('productList'), 'endReached');
      // Compares the pages of all product requests since the start, so one that is repeated or
      // unexpected fails as well.
      await waitFor(() => expect(sent('ProductsList').map(({ page }) => page)).toEqual(pages));
      await waitForIdle();
    };
    await submit('a');
    await scrollToEnd([1, 2]);
    await fireEvent.press(screen.getAllByTestId(/^productItem/)[0]!);
    await press('Ver mais: Produtos similares');
    await submit('a');
    await screen.findByTestId('productListHeader');
    await goBack();
    await goBack();
    // Pages 1 and 2 belong to the first list, the next two to the similar products and to the
    // second search for 'a'. The first list then goes on with page 3, although the same search
    // above it had only loaded page 1.
    await scrollToEnd([1, 2, 1, 1, 3]);
  });

  test.each(['error', 'empty'] as const)('after a failure the same text is searched again: %s', async (outcome) => {
    sandbox.plan({ operation: 'ProductsList', outcome });
    await renderScreen('search', { params: { q: '' } });
    await submit('arroz');
    await screen.findByTestId('tryAgain');
    // The text hasn't changed, so a search that reacts only to a new text would remain stuck on
    // the failure.
    await submit('arroz');
    await screen.findByTestId('productListHeader');
  });

  test('a retry refetches the departments too', async () => {
    for (const operation of ['ProductsList', 'DepartmentsWithSubdepartments'])
      sandbox.plan({ operation, outcome: 'error', message: '' });
    await renderScreen('search', { params: { departmentId: drinks().id } });
    await expectMessage('Um erro inesperado aconteceu, por favor tente novamente mais tarde', 'danger');
    await fireEvent.press(await screen.findByTestId('tryAgain'));
    // The tabs need the departments, whose first request failed as well, so this one can appear
    // only if the retry repeated both.
    expect(await screen.findByRole('tab', { name: 'Bebidas' })).toBeSelected();
  });

  test('a failed refresh of the departments shows a message only if the opened one has no tab yet', async () => {
    // Leaves out the landing pages: retailers needn't list theirs.
    changeResponses('DepartmentsWithSubdepartments', ({ data }) => {
      if (data) data.store.departments = data.store.departments.filter(({ id }: { id: string }) => id !== '77777');
    });
    await renderScreen('department');
    await screen.findByText('Bebidas');
    // Planned once the list has loaded, so the first request succeeds and the next three fail.
    sandbox.plan({ operation: 'DepartmentsWithSubdepartments', outcome: 'error', times: 3 });
    await press(/^Bebidas/);
    await waitForIdle();
    expect(screen.getByRole('tab', { name: 'Bebidas' })).toBeSelected();
    await goBack();
    await goTo('search', { departmentId: '77777', slugPage: 'ofertas-da-semana' });
    await waitForIdle();
    // One request that worked and two that failed. This shows that the departments really were
    // refreshed, and that the failures were kept quiet.
    expect(sent('DepartmentsWithSubdepartments')).toHaveLength(3);
    expect(messages()).toEqual([]);

    await goBack();
    // Uses up the third planned failure. No earlier response has a tab for this id, so here the
    // shopper has to be told.
    await goTo('search', { departmentId: 'new' });
    await expectMessage('Erro planejado', 'danger');
  });
});

describe('the scanner', () => {
  const scan = async (data: string, type = 'ean13') =>
    fireEvent(await screen.findByTestId('camera'), 'barcodeScanned', { data, type });

  test('after a failure, the code in view is not looked up again, but a typed one is', async () => {
    const code = barcodeOf(productIds.weighed);
    sandbox.plan({ operation: 'ProductsList', outcome: 'error' });
    await renderScreen('barcode_scanner');
    await scan(code);
    await expectMessage(`Não foi possível buscar o código de barras ${code}`, 'danger');
    // A camera keeps reporting the code that it sees, so a repeated one must not send another
    // request after the failure. The count of one further down confirms it.
    await scan(code);

    await press('Digitar código');
    // The field is still empty, so this gives an error message without a request.
    await press('Buscar produto pelo código');
    await expectMessage('O código de barras não pode ser vazio', 'danger');
    expect(sent('ProductsList')).toHaveLength(1);
    // The numeric keypad of an iPhone has a comma.
    await fireEvent.changeText(screen.getByTestId('searchManualBarcodeInput'), `${code},`);
    await press('Buscar produto pelo código');
    await waitFor(() => expect(currentRoute()).toMatchObject({ params: { id: productIds.weighed } }));
    // The product takes the scanner's place in the stack, so Back leads to the screen before it.
    expect(stackedRoutes()).toEqual(['more', 'product_details']);
  });

  test('a late response does not replace a screen that has opened on top', async () => {
    sandbox.plan({ operation: 'ProductsList', outcome: 'delay', ms: 500 });
    await renderScreen('barcode_scanner');
    await scan(barcodeOf(productIds.weighed));
    await goTo('work_us');
    // The scanner is covered by the other screen, so the query has to include hidden elements.
    // Without that it would find nothing at once, and the test could end before the response
    // arrives.
    await waitFor(() => expect(screen.queryByTestId('lookingUp', { includeHiddenElements: true })).toBeNull());
    // Lets updates that are still pending run, so that a late navigation would show in the stack.
    await act(async () => {});
    expect(stackedRoutes()).toEqual(['more', 'barcode_scanner', 'work_us']);
  });

  test('an unknown code shows a warning, with the leading 0 that iOS drops; a code of several products opens the search above the tabs', async () => {
    await renderScreen('barcode_scanner');
    // Twelve digits, which the message has to show as thirteen with the 0 in front.
    await scan('123456789012');
    await expectMessage('Nenhum produto encontrado com o código 0123456789012', 'warning');
    await scan(barcodeOf(productIds.twin));
    await waitFor(() => expect(stackedRoutes()).toEqual(['tab_menu', 'search']));
    expect(currentRoute()?.params).toEqual({ q: barcodeOf(productIds.twin) });
  });

  test('as a tab, it opens a product every time, and the search above the tabs', async () => {
    // Serves as a template, so that only the id and the link have to be replaced for the scanner.
    const button = retailerState().menuButtons.find(({ ecommerce }) => ecommerce)!;
    sandbox.do({ action: 'setMenuButtons', buttons: [{ ...button, id: 'barcode_scanner', link: 'barcode_scanner' }] });
    await renderScreen('home', { flag: flagIds.express, unit: null });
    await fireEvent.press(await screen.findByTestId('bottomTabButton_barcode_scanner'));
    // Scans the same code twice, because whatever holds back a repeated code must be reset when
    // the shopper returns from the product.
    for (let time = 0; time < 2; time++) {
      await scan(barcodeOf(productIds.weighed));
      await waitFor(() => expect(stackedRoutes()).toEqual(['tab_menu', 'product_details']));
      await goBack();
    }
    await scan(barcodeOf(productIds.twin));
    await waitFor(() => expect(stackedRoutes()).toEqual(['tab_menu', 'search']));
    await goBack();
    // After the search, Back ends at the home tab and not at the scanner.
    expect(currentRoute()?.name).toBe('tab_home');
  });
});
