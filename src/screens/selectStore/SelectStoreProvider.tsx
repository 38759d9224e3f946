/*
 * Loads units and flags, and gives the selection screens their data and actions through context.
 * Marking a flag only changes the highlight. Selecting one fetches its units, then either
 * completes the selection or narrows `units` to them and returns the next route. Selecting a unit
 * completes it. Completing and cancelling both set `isOver`, after which late responses and
 * further presses are ignored.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { useGetUnitsLazyQuery, useGetUnitsQuery, useRetailerFlagsQuery } from '@/api';
import type { UnitFragment } from '@/api/types.generated';
import { selectedFlagIdReactiveVar, storeByFlagReactiveVar } from '@/client/local/persistedVariables';
import { retryOf } from '@/client/queryProgress';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOpenHome } from '@/hooks/useOpenHome';
import { useReactiveState } from '@/hooks/useReactiveState';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useSnackBar } from '@/hooks/useSnackBar';
import { handleBackPress } from '@/platform/hardwareBack';
import { useLocation } from '@/state/location/LocationProvider';
import { firstList } from './firstList';
import { SelectStoreContext, type SelectionRoute } from './SelectStoreContext';

const cacheAndNetwork = { fetchPolicy: 'cache-and-network' } as const;
/**
 * Applied before units are counted, so a flag with three units of which one has `mobile` set
 * counts as having a single unit.
 */
const mobileOnly = (units: readonly UnitFragment[]) => units.filter((unit) => unit.mobile);

/** Holds the choices until the selection is complete. Nothing is saved before that, so cancelling changes nothing. */
export function SelectStoreProvider({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const { params, back } = useNavigator<'select_store_new'>();
  const openHome = useOpenHome();
  const { showUnexpectedError } = useSnackBar();
  const { position } = useLocation();
  const [selectedFlagId, setFlagId] = useReactiveState(selectedFlagIdReactiveVar);
  const [storeByFlag, setStoreByFlag] = useReactiveState(storeByFlagReactiveVar);
  const [selectedUnit, setUnit] = useSelectedUnit();

  // `useSelectedUnit` reads the unit from this list, whatever the flag.
  const allUnits = useGetUnitsQuery(cacheAndNetwork);
  const allFlags = useRetailerFlagsQuery(cacheAndNetwork);
  const flags = allFlags.data?.retailerFlags;
  const [fetchUnits] = useGetUnitsLazyQuery();
  const [chosenFlag, setChosenFlag] = useState<{ flagId: string; units: UnitFragment[] }>();
  // Undefined until a card is pressed; until then the saved flag is highlighted or, failing that,
  // the default one.
  const [markedId, setMarkedId] = useState<string>();
  // Set once the selection is complete or cancelled: responses that are still pending no longer count.
  const isOver = useRef(false);
  useEffect(() => {
    // Reset on mount too, because React's strict mode runs the cleanup and then the effect again
    // on the same ref, which would otherwise stay true.
    isOver.current = false;
    return () => {
      isOver.current = true;
    };
  }, []);

  // After a flag is chosen, swiping this outer screen away would discard the whole selection, so
  // the gesture is switched off.
  const isClosable = params.gestureEnabled === true && !chosenFlag;
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: isClosable }), [navigation, isClosable]);

  const openClubHome = () => {
    isOver.current = true;
    openHome('tab_club_home');
  };

  const onSelectFlag = async (flagId: string): Promise<SelectionRoute | undefined> => {
    const { data } = await fetchUnits({ variables: { retailerFlagId: flagId } });
    if (isOver.current) return;
    if (!data) {
      showUnexpectedError();
      return;
    }

    const units = mobileOnly(data.units ?? []);
    const hasSavedUnits = Object.keys(storeByFlag).length > 0;
    // Once any flag has a remembered unit, the current unit no longer counts. With `{ A: 'u1' }`
    // saved, choosing B gives undefined, even if the current unit belongs to B.
    const lastId = hasSavedUnits ? storeByFlag[flagId] : selectedUnit?._id;
    // Searching the units just fetched rules out a remembered one that's no longer offered.
    // Turning `autoSelectStore` off skips only this step; a sole unit is still selected below.
    const last = params.autoSelectStore !== false && units.find(({ _id }) => _id === lastId);
    const autoSelected = last || (units.length === 1 && units[0]);
    if (autoSelected) {
      setFlagId(flagId);
      setUnit(autoSelected._id);
      openClubHome();
      return;
    }
    // `chosenFlag` changes only with the next render, so `firstList` is given the local `units`.
    setChosenFlag({ flagId, units });
    return firstList(units, position !== null);
  };

  const onSelectUnit = (unitId: string) => {
    if (isOver.current) return;
    // Without a flag screen nothing was chosen here, so the saved flag stays. It may be null, and
    // then no unit is remembered by flag.
    const flagId = chosenFlag?.flagId ?? selectedFlagId;
    // Choosing the current unit again leaves the saved units untouched, but the flag is still
    // saved.
    if (unitId !== selectedUnit?._id) {
      if (flagId) setStoreByFlag({ ...storeByFlag, [flagId]: unitId });
      setUnit(unitId);
    }
    setFlagId(flagId);
    openClubHome();
  };

  const onBack = () => {
    if (isOver.current) return;
    // Set before leaving, so a second press during the transition doesn't go back twice.
    isOver.current = true;
    back();
  };
  // The hardware back button cancels the selection from any list. With no screen beneath, it returns to the previous
  // list or, on the first one, leaves the app.
  useOnFocus(() => (navigation.canGoBack() ? handleBackPress(onBack) : undefined), [onBack]);

  return (
    <SelectStoreContext
      value={{
        units: chosenFlag?.units ?? (allUnits.data && mobileOnly(allUnits.data.units ?? [])),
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
