import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useAppSalesQuery } from '@/api';
import { selectedUnitIdReactiveVar } from '@/client/local/persistedVariables';
import { BottomSheetProvider } from '@/components/BottomSheet/BottomSheetProvider';
import { Offer } from '@/components/offers/Offer/Offer';
import { useNavigator } from '@/hooks/useNavigator';
import { AppProviders } from '@/testing/AppProviders';
import { leaveLoggedIn } from '@/testing/logIn';
import { setOnline } from '@/testing/network';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { ProductOfferDetails } from './ProductOfferDetails';

withSandbox();
beforeEach(() => selectedUnitIdReactiveVar('u-301'));

const ref = createNavigationContainerRef<any>();
const Stack = createNativeStackNavigator();

function Offers() {
  const { navigate } = useNavigator();
  const { data } = useAppSalesQuery({ variables: { page: 1, pageSize: 1, search: 'manteiga', activatable: true } });
  return data?.appSales?.appSales.map((offer) => (
    <Offer key={offer.id} item={offer} onPress={() => navigate('offers_product_details', { id: offer.id })} />
  ));
}

async function start(id?: string) {
  await render(
    <AppProviders>
      <NavigationContainer ref={ref}>
        <BottomSheetProvider>
          <Stack.Navigator initialRouteName={id ? 'offers_product_details' : 'club_home'}>
            <Stack.Screen name="club_home" component={Offers as never} />
            <Stack.Screen name="offers_product_details" component={ProductOfferDetails} initialParams={{ id }} />
            <Stack.Screen name="club_offers">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </BottomSheetProvider>
      </NavigationContainer>
    </AppProviders>,
  );
  await setOnline(true);
}

test('an offer opens with what its list knew; a refused activation can be tried again', async () => {
  await leaveLoggedIn('ana@example.com');
  await start();
  sandbox.plan({ operation: 'AppSaleDetails', outcome: 'delay', ms: 300 });
  await fireEvent.press(await screen.findByRole('button', { name: /^manteiga/i }));
  expect(screen.getByText('● Imagem meramente ilustrativa;')).toBeOnTheScreen();
  expect(screen.queryByText('Compartilhe:')).toBeNull();
  expect(await screen.findByText('Compartilhe:')).toBeOnTheScreen();

  sandbox.plan({ operation: 'ActivateSale', outcome: 'delay', ms: 100 });
  const activate = () => screen.getByRole('button', { name: /^Ativ/ });
  await fireEvent.press(activate());
  expect(activate()).toBeDisabled();
  await waitFor(() => expect(activate()).toBeEnabled());
  expect(activate()).toHaveAccessibleName('Ativar desconto');
});

test('an offer that the unit does not have leads to others; a failure can be tried again', async () => {
  // It sells no meat.
  selectedUnitIdReactiveVar('u-306');
  sandbox.plan({ operation: 'AppSaleDetails', outcome: 'error' });
  await start('7001');
  await fireEvent.press(await screen.findByRole('button', { name: 'Tentar novamente' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Ver outras ofertas' }));
  expect(ref.getCurrentRoute()).toMatchObject({ name: 'club_offers', params: { type: 'general' } });
});
