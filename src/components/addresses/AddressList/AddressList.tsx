/*
 * Lists saved addresses in a scroll view, followed by a row that adds a new one. A retry handler
 * takes precedence over everything else: while it's set, neither rows nor the add row are
 * rendered. Otherwise the content goes through the shimmer list, which is told whether the data
 * has arrived. Props that the list doesn't use itself, such as the row type and the press
 * handlers, are handed to every row unchanged.
 */
import { ScrollView, useWindowDimensions } from 'react-native';
import type { LocalAddress } from '@/client/local/LocalState';
import { ScrollView as SheetScrollView } from '@/components/BottomSheet/parts';
import { ListItem } from '@/components/ListItem/ListItem';
import { RoundedIcon } from '@/components/RoundedIcon/RoundedIcon';
import { ShimmerList } from '@/components/ShimmerList/ShimmerList';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { translate } from '@/translations';
import { AddressItem, type AddressItemProps } from './AddressItem';

interface AddressListProps extends Omit<AddressItemProps, 'data'> {
  /**
   * The ids must be unique, since they're the React keys of the rows. An empty list leaves just
   * the add row or the limit text.
   */
  data: readonly LocalAddress[];
  isFetched: boolean;
  /** Set if the list couldn't be loaded. */
  onRetry?: () => unknown;
  /** False once the limit is reached, which the list then mentions. */
  showAddNew?: boolean;
  onAddNew: () => void;
  /** For use in a sheet. */
  halfScreenHeigth?: boolean;
}

export function AddressList({
  data,
  isFetched,
  onRetry,
  showAddNew = true,
  onAddNew,
  halfScreenHeigth = false,
  ...row
}: AddressListProps) {
  // Follows the window, so a half-height sheet adapts when the device is rotated: a height of 800
  // gives 400.
  const { height } = useWindowDimensions();
  // In a sheet the scroll view has to be the sheet's own; both take the same props here.
  const Scroll = halfScreenHeigth ? SheetScrollView : ScrollView;
  const addLabel = translate('accessibility.component.address_list.add_new_address');

  return (
    <Scroll
      showsVerticalScrollIndicator={false}
      style={halfScreenHeigth && { height: height / 2 }}
      // Room for the hit slop of the rows' small controls.
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: 12, paddingTop: halfScreenHeigth ? 0 : 20 }}
    >
      {onRetry ? (
        <TryAgain onPress={onRetry} />
      ) : (
        <ShimmerList visible={isFetched}>
          {!showAddNew && (
            <Text fontSize="xs" color="danger.color" mb="t4">
              component.address_list.max_address_limit
            </Text>
          )}
          {data.map((address) => (
            <AddressItem key={address.id} data={address} {...row} />
          ))}
          {showAddNew && (
            <ListItem
              title="screen.cart.add_new_address"
              titleProps={{ fontSize: 'md' }}
              justifyContent="center"
              testID={addLabel}
              PrefixComponent={<RoundedIcon name="plus" containerSize={24} iconSize="xs" />}
              onPress={onAddNew}
            />
          )}
        </ShimmerList>
      )}
    </Scroll>
  );
}
