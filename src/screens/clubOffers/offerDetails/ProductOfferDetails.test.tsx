/*
 * Runs the offer details screen against the sandbox back end, opened from a small list or directly
 * by id. The planned outcomes (delayed, late, empty, failing) expose the moments between the
 * cached offer and its details. The text "Compartilhe:" serves as the sign that the details have
 * arrived, because the share section is drawn for them alone.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { useAppSalesQuery } from '@/api';
import { Offer } from '@/components/offers/Offer/Offer';
import { useNavigator } from '@/hooks/useNavigator';
import {
  currentRoute,
  expectMessage,
  goBack,
  press,
  renderInScreen,
  renderScreen,
  sandbox,
  stackedRoutes,
} from '@/testing/app';
import { pressWithoutWaiting } from '@/testing/interactions';
import { translate } from '@/translations';
import { flagIds } from '../../../../sandbox/data/retailer';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));

function Offers({ search = 'manteiga' }) {
  const { navigate } = useNavigator();
  // One offer per page keeps the role queries below unambiguous; the query also caches the offer,
  // from which the details screen starts.
  const { data } = useAppSalesQuery({ variables: { page: 1, pageSize: 1, search, activatable: true } });
  return data?.appSales?.appSales.map((offer) => (
    <Offer key={offer.id} item={offer} onPress={() => navigate('offers_product_details', { id: offer.id })} />
  ));
}

test('an offer opens with the data from its list; a refused activation can be retried', async () => {
  await renderInScreen(<Offers />, { as: 'ana@example.com' });
  sandbox.plan({ operation: 'AppSaleDetails', outcome: 'delay', ms: 300 });
  await fireEvent.press(await screen.findByRole('button', { name: /^manteiga/i }));
  // The details are still held back for 300 ms, so this line can only come from the offer cached
  // by the list.
  expect(screen.getByText('● Imagem meramente ilustrativa;')).toBeOnTheScreen();
  expect(screen.queryByText('Compartilhe:')).toBeNull();
  expect(await screen.findByText('Compartilhe:')).toBeOnTheScreen();

  sandbox.plan({ operation: 'ActivateSale', outcome: 'delay', ms: 100 });
  const activateButton = () => screen.getByRole('button', { name: /^Ativ/ });
  await fireEvent.press(activateButton());
  // The button is disabled as soon as it is pressed, while the answer takes 100 ms; the refusal
  // then takes the activation back and enables it again.
  expect(activateButton()).toBeDisabled();
  await waitFor(() => expect(activateButton()).toBeEnabled());
  expect(activateButton()).toHaveAccessibleName('Ativar desconto');
});

test('an activation shows while the details are loading, and their older response does not undo it', async () => {
  await renderInScreen(<Offers search="suco de laranja" />, { as: 'ana@example.com' });
  // Requested before the activation and answered 800 ms later, the details still describe the
  // offer as not activated.
  sandbox.plan({ operation: 'AppSaleDetails', outcome: 'late', ms: 800 });
  await fireEvent.press(await screen.findByRole('button', { name: /^suco/i }));
  const activateButton = () => screen.getByRole('button', { name: /^Ativ/ });
  await fireEvent.press(activateButton());
  expect(activateButton()).toHaveAccessibleName(/^Ativado \d/);
  // Without this wait, the last check could pass before the older response had arrived.
  await screen.findByText('Compartilhe:');
  expect(activateButton()).toHaveAccessibleName(/^Ativado \d/);
});

test('an offer that has ended since it was last open does not open again', async () => {
  await renderInScreen(<Offers />);
  const open = async () => fireEvent.press(await screen.findByRole('button', { name: /^manteiga/i }));
  await open();
  await screen.findByText('Compartilhe:');
  await goBack();
  // The list's copy is still cached at the second opening, so this checks that empty details win
  // over it.
  sandbox.plan({ operation: 'AppSaleDetails', outcome: 'empty' });
  await open();
  await screen.findByRole('button', { name: 'Ver outras ofertas' });
});

test('an offer that the unit does not have gives way to others; a failure can be retried', async () => {
  sandbox.plan({ operation: 'AppSaleDetails', outcome: 'error' });
  // The unit sells no meat.
  await renderScreen('offers_product_details', { params: { id: '7001' }, unit: 'u-306' });
  await screen.findByText('Tentar novamente');
  sandbox.plan({ operation: 'AppSaleDetails', outcome: 'delay', ms: 300 });
  // The usual `press` could wait past the 300 ms in which neither the retry nor the not-found
  // button may show.
  await pressWithoutWaiting('Tentar novamente');
  expect(screen.queryByText(/^Tentar novamente$|^Ver outras ofertas$/)).toBeNull();
  await press('Ver outras ofertas');
  expect(currentRoute()?.params).toEqual({ type: 'general' });
  expect(stackedRoutes()).toEqual(['more', 'club_offers']);
});

test('a link that the clipboard refuses is not reported as copied', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The clipboard reports this refusal by resolving to false, not by rejecting, so the result has
  // to be checked.
  jest.mocked(setStringAsync).mockResolvedValueOnce(false);
  await renderScreen('offers_product_details', { params: { id: '7001' } });
  await press('Copiar link');
  await expectMessage(translate('errors.unexpected'), 'danger');
});

test('on white cards the activation button has a border', async () => {
  const composition = { components: [{ name: 'PRODUCT_CARD', value: 'MINIMAL' }] };
  const patch = { consumerApp: { assets: { app: { colors: { composition } } } } };
  sandbox.do({ action: 'changeConfiguration', retailerFlagId: flagIds.market, patch });
  await renderScreen('offers_product_details', { params: { id: '7041' } });
  expect(await screen.findByTestId('activateOffer_button')).toHaveStyle({ borderWidth: 1, borderColor: '#2C2C2C' });
});
