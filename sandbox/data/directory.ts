/*
 * Merges online stores and club units into one list of places with a common shape. Stores come
 * first and map one to one; a unit follows only if it has `mobile` set and no `ecommerce_id`. Both
 * kinds take their icon from the retailer flag and look up their opening hours by their own id,
 * falling back to the regular week. Both also get the same `place-` prefix, so a store and a unit
 * must not share an id.
 */
import type { Data } from '../domain';
import { picture } from '../pictures';
import type { AppStore, OfficeHours, OfficeHoursSlot } from '../types.generated';
import type { StoreRecord, UnitRecord } from './places';
import { flagData, flagIds } from './retailer';

/** Parses a text such as "08:00-12:00 14:00-18:00"; without one, the store is closed. */
const slots = (text = ''): OfficeHoursSlot[] =>
  text.split(' ').flatMap((slot) => {
    const [start, finish] = slot.split('-');
    return start && finish ? [{ start, finish }] : [];
  });

/**
 * Monday to Friday share one text. An omitted Sunday or holiday text reaches `slots` as undefined
 * and becomes an empty list, which means closed.
 */
const week = (weekday: string, saturday: string, sunday?: string, holidays?: string): OfficeHours => ({
  sunday: slots(sunday),
  monday: slots(weekday),
  tuesday: slots(weekday),
  wednesday: slots(weekday),
  thursday: slots(weekday),
  friday: slots(weekday),
  saturday: slots(saturday),
  holidays: slots(holidays),
});

const regularHours = week('07:00-22:00', '07:00-22:00', '08:00-20:00', '08:00-18:00');
/**
 * Keyed by store id or unit `_id`. Numeric keys are strings at run time, so '105' finds the first
 * entry: two slots on weekdays, one on Saturdays, none on Sundays and holidays.
 */
const hours: Record<string, OfficeHours> = {
  105: week('08:00-12:00 14:00-19:00', '08:00-13:00'),
  106: week('06:00-23:00', '06:00-23:00', '07:00-22:00', '07:00-22:00'),
  'u-306': week('10:00-20:00', '10:00-18:00'),
};

/** The main flag has no icon of its own: the app shows the one from its configuration. */
function iconOf(flagId: string) {
  // An unknown flag gives null too, not an error.
  const flag = flagData.find(({ id }) => id === flagId);
  if (!flag || flagId === flagIds.market) return null;
  return { backgroundColor: flag.colors.primary, image: picture([flag.icon], { width: 128, height: 128 }) };
}

/** Returns every place that a shopper can visit: the online shop's stores, and club units that don't belong to one. */
export const directory = (stores: StoreRecord[], units: UnitRecord[]): (Data<AppStore> & { id: string })[] => [
  ...stores.map(({ id, name, retailerFlagId, clubId, coordinates, address, phone, whatsapp, slug }) => ({
    id: `place-${id}`,
    name,
    retailerFlagId,
    storeType: clubId ? ('PHYGITAL' as const) : ('ECOMMERCE' as const),
    ecommerceId: id,
    clubId,
    coordinates,
    address,
    phone,
    whatsapp,
    relationshipEmail: `${slug}@mercadovila.example.com`,
    icon: iconOf(retailerFlagId),
    officeHours: hours[id] ?? regularHours,
  })),
  ...units
    .filter(({ mobile, ecommerce_id }) => mobile && !ecommerce_id)
    .map(({ _id, name, retailerFlagId, location, address_components }) => {
      // Latitude is read first. Without a location both are undefined, but `coordinates` is still
      // an object.
      const [lat, lng] = (location?.coordinates ?? []) as number[];
      const { postal_code, street, number, neighborhood, city, city_name, federative_unit, federative_unit_name } =
        address_components ?? {};
      return {
        id: `place-${_id}`,
        name,
        retailerFlagId,
        storeType: 'CLUB' as const,
        clubId: _id,
        coordinates: { lat, lng },
        address: {
          postalCode: postal_code,
          street,
          number,
          neighborhood,
          city: {
            id: city ?? undefined,
            name: city_name,
            state: { name: federative_unit_name, federativeUnit: federative_unit },
          },
        },
        icon: iconOf(retailerFlagId),
        officeHours: hours[_id] ?? regularHours,
      };
    }),
];
