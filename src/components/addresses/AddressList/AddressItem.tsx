/*
 * Renders one saved address as a row: an optional radio button, a list item with street line and
 * type name, and an optional menu button. The `type` alone decides which controls appear and
 * where. Each press handler gets the whole address back, so the parent needs no lookup by id. The
 * row keeps no state: pressing the radio button only reports, and the selection changes once the
 * parent passes new props.
 */
import type { LocalAddress } from '@/client/local/LocalState';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { ListItem } from '@/components/ListItem/ListItem';
import { translate } from '@/translations';
import { getAddressIcon } from '@/utils/getAddressIcon';
import { streetLine, typeName } from '../addressText';

export interface AddressItemProps {
  data: LocalAddress;
  /**
   * "list" has a radio button in front and a menu at the end, "bottomSheet" a radio button at the end, "icon" neither.
   */
  type: 'list' | 'bottomSheet' | 'icon';
  /** The id of the selected address, by default the main one. */
  currentAddressId?: string;
  /**
   * Without it the list item gets no press handler at all, whereas the two small buttons always
   * get one, which then does nothing.
   */
  onPress?: (address: LocalAddress) => void;
  onPressRadioButton?: (address: LocalAddress) => void;
  onPressMoreButton?: (address: LocalAddress) => void;
}

export function AddressItem({
  data,
  type,
  currentAddressId,
  onPress,
  onPressRadioButton,
  onPressMoreButton,
}: AddressItemProps) {
  const title = streetLine(data);
  // A given id overrules the main flag: with "work" as the current id, the home address is
  // unselected even if it's the main one. An empty id counts as none.
  const isSelected = currentAddressId ? currentAddressId === data.id : Boolean(data.main);
  // Every row has the same controls, so their labels say which address they belong to.
  const controlProps = (key: 'address_radio_button' | 'more_icon_button') => {
    // The test ID leaves out the address, so it's the same on every row; only the label tells rows
    // apart.
    const testID = translate(`accessibility.component.address_item.${key}`);
    return { testID, accessibilityLabel: `${testID}: ${title}`, size: 20 };
  };

  const radio = (
    <IconButton
      {...controlProps('address_radio_button')}
      accessibilityRole="radio"
      aria-checked={isSelected}
      iconType="regular"
      iconName={isSelected ? 'circle-dot' : 'circle'}
      iconColor={isSelected ? 'client.primary.backgroundColor' : 'gray.500'}
      onPress={() => onPressRadioButton?.(data)}
    />
  );

  return (
    <Container flexDirection="row" alignItems="center" gap="t4" mb="t5">
      {type === 'list' && radio}
      <ListItem
        raw
        flex={1}
        testID={translate('accessibility.component.address_item.address_item_list_item', { id: data.id })}
        title={title}
        titleProps={{ fontSize: 'md' }}
        subtitle={typeName(data)}
        PrefixComponent={<AwesomeIcon icon={getAddressIcon(data.type) ?? 'location-dot'} size="3xl" style={ICON} />}
        onPress={onPress && (() => onPress(data))}
      />
      {type === 'bottomSheet' && radio}
      {type === 'list' && (
        <IconButton
          {...controlProps('more_icon_button')}
          iconName="ellipsis"
          onPress={() => onPressMoreButton?.(data)}
        />
      )}
    </Container>
  );
}

/**
 * A fixed width lets the titles line up, whichever icon the type has.
 */
const ICON = { width: 34 };
