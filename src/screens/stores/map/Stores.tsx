import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useStoresListQuery } from '@/api';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { Container } from '@/components/Container/Container';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { Screen } from '@/components/Screen/Screen';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { LocationProvider, useLocation } from '@/state/location/LocationProvider';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { hasCoordinates, toPoint } from '@/utils/geo';
import { useHeaderColor } from '../useHeaderColor';
import { firstRegion } from './mapRules';
import { StoresMap, type MappedStore } from './StoresMap';

/** All of the retailer's stores on a map. */
export const Stores = () => (
  <LocationProvider>
    <StoresScreen />
  </LocationProvider>
);

function StoresScreen() {
  const { navigate } = useNavigator();
  const { client } = useTheme().colors;
  const position = useLocation().position?.coords;
  const { data, loading, error, refetch } = useStoresListQuery({ notifyOnNetworkStatusChange: true });
  const [isReady, setIsReady] = useState(false);

  // A store's details show in the look of its own brand.
  const [startingFlagId] = useState(() => selectedFlagIdReactiveVar());
  useOnFocus(() => void selectedFlagIdReactiveVar(startingFlagId));
  const openStore = ({ id, retailerFlagId }: MappedStore) => {
    if (retailerFlagId) selectedFlagIdReactiveVar(retailerFlagId);
    navigate('store_details', { id });
  };

  const stores = (data?.appStores ?? []).flatMap((store) =>
    hasCoordinates(store.coordinates) ? { ...store, ...toPoint(store.coordinates) } : [],
  );
  const region = firstRegion(stores, position);

  return (
    <Screen noScroll noScrollContentPadding="t0" wrapSafeArea={false} bgStatusBar={useHeaderColor()}>
      {region && (
        <StoresMap
          {...{ stores, position }}
          initialRegion={region}
          onReady={() => setIsReady(true)}
          onOpen={openStore}
        />
      )}
      {(region ? !isReady : loading) && (
        <Container style={StyleSheet.absoluteFill} bg="white" justifyContent="center">
          <ActivityIndicator
            aria-label={translate('accessibility.loading')}
            size="large"
            color={client.primary.backgroundColor}
          />
        </Container>
      )}
      {!region &&
        !loading &&
        (error ? (
          <TryAgain onPress={refetch} />
        ) : (
          <NegativeScreen iconProps={{ icon: 'store', size: '7xl' }} title="screen.select_store.empty" />
        ))}
    </Screen>
  );
}
