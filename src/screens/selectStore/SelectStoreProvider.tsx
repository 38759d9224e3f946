import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { useGetUnitsLazyQuery, useGetUnitsQuery, useRetailerFlagsQuery } from '@/api';
import type { UnitFragment } from '@/api/types.generated';
import { selectedFlagIdReactiveVar, storeByFlagReactiveVar } from '@/client/local/persistedVariables';
import { retryOf } from '@/client/queryProgress';
import { useNavigator } from '@/hooks/useNavigator';
import { useOpenHome } from '@/hooks/useOpenHome';
import { useReactiveState } from '@/hooks/useReactiveState';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useLocation } from '@/state/location/LocationProvider';
import { firstList } from './firstList';
import { SelectStoreContext, type SelectionRoute } from './SelectStoreContext';

const fromBoth = { fetchPolicy: 'cache-and-network' } as const;
const mobile = (units: readonly UnitFragment[]) => units.filter((unit) => unit.mobile);

/** Holds a choice until it's made: nothing is written before, so that every way out leaves what was. */
export function SelectStoreProvider({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const { params, back } = useNavigator<'select_store_new'>();
  const openHome = useOpenHome();
  const { tellUnexpected } = useSnackBar();
  const { position } = useLocation();
  const [selectedFlagId, setFlagId] = useReactiveState(selectedFlagIdReactiveVar);
  const [storeByFlag, setStoreByFlag] = useReactiveState(storeByFlagReactiveVar);
  const [selectedUnit, setUnit] = useSelectedUnit();

  // The selected unit is read from this list, whatever the flag.
  const allUnits = useGetUnitsQuery(fromBoth);
  const allFlags = useRetailerFlagsQuery(fromBoth);
  const flags = allFlags.data?.retailerFlags;
  const [askUnits] = useGetUnitsLazyQuery();
  const [chosen, setChosen] = useState<{ flagId: string; units: UnitFragment[] }>();
  const [markedId, setMarkedId] = useState<string>();
  // The choice is made or given up: whatever is still on its way counts no more.
  const isOver = useRef(false);
  useEffect(() => {
    isOver.current = false;
    return () => {
      isOver.current = true;
    };
  }, []);

  const isClosable = params.gestureEnabled === true && !chosen;
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: isClosable }), [navigation, isClosable]);

  const openClubHome = () => {
    isOver.current = true;
    openHome('tab_club_home');
  };

  const onSelectFlag = async (flagId: string): Promise<SelectionRoute | undefined> => {
    const { data } = await askUnits({ variables: { retailerFlagId: flagId } });
    if (isOver.current) return;
    if (!data) {
      tellUnexpected();
      return;
    }

    const units = mobile(data.units ?? []);
    const hasRemembered = Object.keys(storeByFlag).length > 0;
    const lastId = hasRemembered ? storeByFlag[flagId] : selectedUnit?._id;
    const last = params.autoSelectStore !== false && units.find(({ _id }) => _id === lastId);
    const only = last || (units.length === 1 && units[0]);
    if (only) {
      setFlagId(flagId);
      setUnit(only._id);
      openClubHome();
      return;
    }
    setChosen({ flagId, units });
    return firstList(units, position !== null);
  };

  const onSelectUnit = (unitId: string) => {
    if (isOver.current) return;
    const flagId = chosen?.flagId ?? selectedFlagId;
    if (unitId !== selectedUnit?._id) {
      if (flagId) setStoreByFlag({ ...storeByFlag, [flagId]: unitId });
      setUnit(unitId);
    }
    setFlagId(flagId);
    openClubHome();
  };

  const onBack = () => {
    if (isOver.current) return;
    isOver.current = true;
    back();
  };

  return (
    <SelectStoreContext
      value={{
        units: chosen?.units ?? (allUnits.data && mobile(allUnits.data.units ?? [])),
        flags,
        retry: retryOf(allUnits, allFlags),
        markedFlagId: markedId ?? selectedFlagId ?? flags?.find((flag) => flag.default)?.id ?? null,
        onMarkFlag: setMarkedId,
        onSelectFlag,
        onSelectUnit,
        onBack,
      }}
    >
      {children}
    </SelectStoreContext>
  );
}
