/*
 * Turns a record with a name and an address into a row, with its distance in a circle if that's
 * wanted. The record's type is generic, so `onPress` gets back the same type that was passed in.
 * Sorting and measuring are left to the parent.
 */
import { Container } from '@/components/Container/Container';
import { ListItem } from '@/components/ListItem/ListItem';
import { Text } from '@/components/Text/Text';
import { fullAddress, type StoreAddress } from '../storeAddress';
import { distanceParts } from '../StoreCard/distanceParts';

interface StoreFields {
  name?: string | null;
  /**
   * An address may be structured or already a text; `fullAddress` takes both.
   */
  address?: StoreAddress | string | null;
}

interface StoreItemProps<Store> {
  /** The distance is in metres; 0 means unknown. */
  storeWithDistance: { store: Store; distance?: number };
  showDistance: boolean;
  /**
   * Counts from 0, whereas the test id counts from 1.
   */
  index: number;
  onPress?: (store: Store) => void;
}

/** A store of the online shop or a unit of the club, as a row. */
export function StoreItem<Store extends StoreFields>({
  storeWithDistance: { store, distance },
  showDistance,
  index,
  onPress,
}: StoreItemProps<Store>) {
  // Undefined and 0 give "-" and no unit, for which RoundedDistance falls back on "km". 850 gives
  // "850" and "m".
  const [measure, unit] = distance ? distanceParts(distance) : ['-'];
  return (
    <ListItem
      raw
      mb="t5"
      testID={`selectUnitListStore_${index + 1}`}
      title={store.name ?? ''}
      subtitle={fullAddress(store.address)}
      PrefixComponent={showDistance && <RoundedDistance measure={measure} unit={unit} />}
      onPress={onPress && (() => onPress(store))}
    />
  );
}

const RoundedDistance = ({ measure, unit = 'km' }: { measure: string; unit?: string }) => (
  <Container size={60} borderRadius={30} bg="gray.100" alignItems="center" justifyContent="center">
    {[measure, unit].map((line) => (
      <Text raw key={line} fontSize="md" fontWeight="600" lineHeight={18}>
        {line}
      </Text>
    ))}
  </Container>
);
