/*
 * Wraps `PlaceList` for groups that have a name and a count, and adds a shortcut to the list of
 * stores. Texts, items and search settings pass straight through from the calling screen, which
 * also decides what pressing a group does.
 */
import type { ComponentProps } from 'react';
import { GroupItem } from '@/components/stores/GroupItem/GroupItem';
import { PlaceList } from '@/components/stores/PlaceList/PlaceList';
import type { Group } from '@/components/stores/places';
import { Separator } from '@/components/Separator/Separator';
import { useLocation } from '@/state/location/LocationProvider';
import { useSelectionNavigation } from './useSelectionNavigation';

type GroupListProps = Pick<
  ComponentProps<typeof PlaceList<Group>>,
  'title' | 'placeholder' | 'searchLabel' | 'searchTestID' | 'items' | 'empty'
> & {
  /** Opens the list of all stores, the nearest first. Only shown if the shopper's position is known. */
  nearbyButton: { accessibilityLabel: string; testID: string };
  /**
   * Prefix to which the row's index is added, such as `clubStateSelector_stateItem_0`.
   */
  itemTestID: string;
  /**
   * Receives the group's name, which is also its key in the list, so names in `items` have to be
   * unique.
   */
  onPress: (name: string) => void;
};

/** A list of states or cities, each with its number of stores. */
export function GroupList({ nearbyButton, itemTestID, onPress, ...list }: GroupListProps) {
  const { position } = useLocation();
  const open = useSelectionNavigation();
  return (
    <PlaceList
      {...list}
      alternativeAction={
        position !== null && {
          ...nearbyButton,
          label: 'screen.select_unit.find_by_proximity',
          // Passes no state or city, so the stores aren't narrowed to a place and can be sorted by
          // distance alone.
          onPress: () => open('store_selection_stores'),
        }
      }
      gap="t2"
      keyExtractor={({ name }) => name}
      renderItem={({ name, count }, index) => (
        <>
          <GroupItem name={name} count={count} testID={`${itemTestID}_${index}`} onPress={() => onPress(name)} />
          <Separator mt="t2" />
        </>
      )}
    />
  );
}
