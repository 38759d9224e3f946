import { useState } from 'react';
import { CONFIGURATION_QUERY, GET_ALL_STORES_QUERY, STORES_LIST_QUERY, useGetUnitsQuery } from '@/api';
import type { AppStoreFragment } from '@/api/types.generated';
import { cacheAccess } from '@/client/cache';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { chooseUnit } from '@/components/stores/chooseUnit';
import { useNavigator } from '@/hooks/useNavigator';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';
import { findStore, sidesOf } from './detailRules';

/** Selects the store for the club or for the online shop, and opens that side of the app. */
export function CallToActionRow({ store }: { store: AppStoreFragment }) {
  const { navigate } = useNavigator();
  const { unitId, storeId } = sidesOf(store, useApp().appType);
  const [selectedUnit] = useSelectedUnit();
  const [selectedStore, selectStore] = useSelectedStore();
  const [pressed, setPressed] = useState<string>();
  // `useSelectedUnit` reads the unit from this list.
  useGetUnitsQuery({ skip: Boolean(selectedUnit) });

  const selectFlag = () => {
    const { retailerFlagId } = store;
    if (!retailerFlagId) return;
    const directory = cacheAccess.readQuery(STORES_LIST_QUERY)?.appStores;
    const unitFlagId = directory?.find(({ clubId }) => clubId === selectedUnit?._id)?.retailerFlagId;
    // With the old flag's unit, the club would show that flag's offers and prices under the new one's name.
    if (unitId && unitFlagId && unitFlagId !== retailerFlagId) chooseUnit(unitId, retailerFlagId);
    else selectedFlagIdReactiveVar(retailerFlagId);
  };
  const openClub = (id: string) => {
    chooseUnit(id, store.retailerFlagId);
    navigate('tab_menu', { screen: 'tab_club_home' });
  };
  const openShop = (id: string) => {
    // A shopper without a store is asked for delivery or pickup first.
    const onlineStore = selectedStore && findStore(cacheAccess.readQuery(GET_ALL_STORES_QUERY)?.stores ?? [], id);
    // The configuration of the shopper's own flag: `useApp` has that of the flag on screen.
    const own = cacheAccess.readQuery(CONFIGURATION_QUERY, {
      variables: { retailerFlagId: selectedFlagIdReactiveVar() ?? null },
    });
    // Without a store, the shopper keeps their own flag if it has a shop: the new one would stay selected even if they
    // go back without choosing delivery or pickup, and might have no club.
    if (onlineStore || !isShopActive(own?.configuration ?? null)) selectFlag();
    if (onlineStore) selectStore(onlineStore.id);
    navigate('tab_menu', { screen: 'tab_home' });
  };

  const button = (title: 'club_cta' | 'ecommerce_cta', action: () => void) => (
    <Button
      testID={`button_${title}`}
      flexGrow={1}
      flexBasis="40%"
      minWidth={140}
      px="t2"
      loading={pressed === title}
      onPress={() => {
        setPressed(title);
        action();
      }}
    >
      {`screen.store_details.${title}`}
    </Button>
  );

  if (!unitId && !storeId) return null;
  return (
    <Container flexDirection="row" flexWrap="wrap" gap="t2">
      {unitId && button('club_cta', () => openClub(unitId))}
      {storeId && button('ecommerce_cta', () => openShop(storeId))}
    </Container>
  );
}
