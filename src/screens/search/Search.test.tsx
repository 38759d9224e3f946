import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { goBack, goTo, press, renderScreen, sandbox, sent, shownRoute, stackedRoutes, told } from '@/testing/app';
import { choose, submit } from '@/testing/search';
import { departments } from '../../../sandbox/data/departments';
import { barcodeOf } from '../../../sandbox/data/productRecord';
import { productIds } from '../../../sandbox/data/products';
import { flagIds, retailerState } from '../../../sandbox/data/retailer';

const lastAsked = () => {
  const { page: _, pageSize: __, storeId: ___, ...asked } = sent('ProductsList').at(-1) ?? {};
  return asked;
};
const asks = (variables: object) => waitFor(() => expect(lastAsked()).toEqual(variables));
const drinks = () => departments().find(({ name }) => name === 'Bebidas')!;

describe('the search', () => {
  test('a category change keeps only the order, a text nothing; the brands stay those of the first answer', async () => {
    const { id, children } = drinks();
    const child = children![0]!;
    await renderScreen('search', { params: { departmentId: id, subdepartmentId: child.id } });
    await asks({ departmentId: child.id, sortBy: 'RELEVANCE' });
    expect(await screen.findByRole('radio', { name: child.name! })).toBeChecked();
    await screen.findByTestId('productListHeader');

    await press('Filtrar e ordenar');
    const brands = await screen.findAllByRole('checkbox');
    await fireEvent.press(brands[0]!);
    await choose('radio', 'Menor preço');
    await press('Aplicar');
    await waitFor(() => expect(lastAsked()).toMatchObject({ sortBy: 'LOWER_PRICE', brandIds: [expect.any(String)] }));
    await screen.findByTestId('productListHeader');
    await press(/há filtros ativos/);
    expect(screen.getAllByRole('checkbox')).toHaveLength(brands.length);
    await press('Fechar');

    await choose('radio', 'TODOS');
    await asks({ departmentId: id, sortBy: 'LOWER_PRICE' });
    await choose('tab', 'Ofertas da semana');
    await asks({ departmentId: '77777', slugPage: 'ofertas-da-semana', sortBy: 'LOWER_PRICE' });
    await submit('arroz');
    await asks({ search: 'arroz' });
    expect(screen.queryByRole('tab', { name: 'Bebidas' })).toBeNull();
  });

  test('choices that were not applied are lost; the same text again keeps its filters on offer', async () => {
    await renderScreen('search', { params: { q: '' } });
    await submit('arroz');
    await screen.findByTestId('productListHeader');
    expect(sent('ProductsList')).toHaveLength(1);
    await submit('arroz');
    await press('Filtrar e ordenar');
    await choose('radio', 'A-Z');
    await press('Fechar');
    await press('Filtrar e ordenar');
    expect(screen.getByRole('radio', { name: 'Relevantes' })).toBeChecked();
    expect(screen.getByText('Marcas:')).toBeVisible();
  });

  test('another store has brands and prices of its own: the former ones hide none of its products', async () => {
    await renderScreen('search', { params: { q: '' } });
    await submit('arroz branco campo sereno');
    await screen.findByTestId('productListHeader');
    await press('Filtrar e ordenar');
    await choose('checkbox', 'Campo Sereno');
    await press('Aplicar');
    await waitFor(() => expect(lastAsked().brandIds).toHaveLength(1));

    const patch = { price: 99_900, brandId: 'other', brand: 'Outra Marca' };
    sandbox.do({ action: 'changeProduct', id: productIds.plain, patch });
    await act(async () => void selectedStoreIdReactiveVar('104'));
    await asks({ search: 'arroz branco campo sereno', sortBy: 'RELEVANCE' });
    await screen.findByTestId('productListHeader');
    await press('Filtrar e ordenar');
    expect(screen.getByRole('checkbox', { name: 'Outra Marca' })).not.toBeChecked();
    await choose('radio', 'Menor preço');
    await press('Aplicar');
    await waitFor(() => expect(lastAsked()).toMatchObject({ price: { minimumPrice: 999, maximumPrice: 999 } }));
  });

  test('a failure is not "no results"; opening it again starts it anew', async () => {
    sandbox.plan({ operation: 'ProductsList', outcome: 'error' });
    await renderScreen('search', { params: { q: 'xyzzy' } });
    await fireEvent.press(await screen.findByTestId('tryAgain'));
    expect(await screen.findByText('Não encontramos resultados para “xyzzy”')).toBeVisible();

    await goTo('search', { departmentId: drinks().id });
    await asks({ departmentId: drinks().id, sortBy: 'RELEVANCE' });
    expect(screen.getByTestId('search')).toHaveDisplayValue('');
  });

  test.each(['error', 'empty'] as const)('after a failure the same text is searched again: %s', async (outcome) => {
    sandbox.plan({ operation: 'ProductsList', outcome });
    await renderScreen('search', { params: { q: '' } });
    await submit('arroz');
    await screen.findByTestId('tryAgain');
    await submit('arroz');
    await screen.findByTestId('productListHeader');
  });

  test('another try brings the departments too', async () => {
    for (const operation of ['ProductsList', 'DepartmentsWithSubdepartments'])
      sandbox.plan({ operation, outcome: 'error', message: '' });
    await renderScreen('search', { params: { departmentId: drinks().id } });
    await told('Um erro inesperado aconteceu, por favor tente novamente mais tarde', 'danger');
    await fireEvent.press(await screen.findByTestId('tryAgain'));
    expect(await screen.findByRole('tab', { name: 'Bebidas' })).toBeSelected();
  });
});

describe('the scanner', () => {
  const scan = async (data: string, type = 'ean13') =>
    fireEvent(await screen.findByTestId('camera'), 'barcodeScanned', { data, type });

  test('after a failure the code in view asks nothing more, but typed it does', async () => {
    const code = barcodeOf(productIds.weighed);
    sandbox.plan({ operation: 'ProductsList', outcome: 'error' });
    await renderScreen('barcode_scanner');
    await scan(code);
    await told(`Não foi possível buscar o código de barras ${code}`, 'danger');
    await scan(code);

    await press('Digitar código');
    await press('Buscar produto pelo código');
    await told('O código de barras não pode ser vazio', 'danger');
    expect(sent('ProductsList')).toHaveLength(1);
    await fireEvent.changeText(screen.getByTestId('searchManualBarcodeInput'), code);
    await press('Buscar produto pelo código');
    await waitFor(() => expect(shownRoute()).toMatchObject({ params: { id: productIds.weighed } }));
    expect(stackedRoutes()).toEqual(['more', 'product_details']);
  });

  test('a late answer leaves the screen alone that has come on top', async () => {
    sandbox.plan({ operation: 'ProductsList', outcome: 'delay', ms: 500 });
    await renderScreen('barcode_scanner');
    await scan(barcodeOf(productIds.weighed));
    await goTo('work_us');
    await waitFor(() => expect(screen.queryByTestId('lookingUp', { includeHiddenElements: true })).toBeNull());
    await act(async () => {});
    expect(stackedRoutes()).toEqual(['more', 'barcode_scanner', 'work_us']);
  });

  test('an unknown code warns, with the 0 that iOS drops; a shared one opens the search over the tabs', async () => {
    await renderScreen('barcode_scanner');
    await scan('123456789012');
    await told('Nenhum produto encontrado com o código 0123456789012', 'warning');
    await scan(barcodeOf(productIds.twin));
    await waitFor(() => expect(stackedRoutes()).toEqual(['tab_menu', 'search']));
    expect(shownRoute()?.params).toEqual({ q: barcodeOf(productIds.twin) });
  });

  test('as a tab it opens a product each time, and the search over the tabs', async () => {
    const button = retailerState().menuButtons.find(({ ecommerce }) => ecommerce)!;
    sandbox.do({ action: 'setMenuButtons', buttons: [{ ...button, id: 'barcode_scanner', link: 'barcode_scanner' }] });
    await renderScreen('home', { flag: flagIds.express, unit: null });
    await fireEvent.press(await screen.findByTestId('bottomTabButton_barcode_scanner'));
    for (let time = 0; time < 2; time++) {
      await scan(barcodeOf(productIds.weighed));
      await waitFor(() => expect(stackedRoutes()).toEqual(['tab_menu', 'product_details']));
      await goBack();
    }
    await scan(barcodeOf(productIds.twin));
    await waitFor(() => expect(stackedRoutes()).toEqual(['tab_menu', 'search']));
    await goBack();
    expect(shownRoute()?.name).toBe('tab_home');
  });
});
