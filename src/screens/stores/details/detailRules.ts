import type { AppStoreFragment } from '@/api/types.generated';
import { phoneLink, whatsappLink } from '@/components/company/StoreContactsInForms/contactLinks';
import { IAppType } from '@/state/app/appType';

type Text = string | null;

/** In the order of `Date.getDay()`, then the holidays. */
const days = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'holidays'] as const;
const HOLIDAYS = 7;

export type Hours = Partial<Record<(typeof days)[number], readonly { start?: Text; finish?: Text }[] | null>>;

/** Returns the week from today on, then the holidays. A day without slots is closed. */
export const weekFrom = (today: number, hours: Hours) =>
  [...Array.from({ length: 7 }, (_, ahead) => (today + ahead) % 7), HOLIDAYS].map((day) => ({
    day,
    slots: (hours[days[day]!] ?? []).flatMap(({ start, finish }) => (start && finish ? `${start} - ${finish}` : [])),
  }));

/** Returns the store's ids in the club and in the shop, each only if both the store and the app have that side. */
export function sidesOf(
  { storeType, clubId, ecommerceId }: Pick<AppStoreFragment, 'storeType' | 'clubId' | 'ecommerceId'>,
  appType: IAppType,
) {
  const hasClub = appType !== IAppType.EcommerceOnly && (storeType === 'PHYGITAL' || storeType === 'CLUB');
  const hasShop = appType !== IAppType.ClubOnly && (storeType === 'PHYGITAL' || storeType === 'ECOMMERCE');
  return { unitId: (hasClub && clubId) || undefined, storeId: (hasShop && ecommerceId) || undefined };
}

/** Finds a store of the online shop. It has two ids there, and the directory's `ecommerceId` may be either. */
export const findStore = <Store extends { id: string; ecommerceId?: Text }>(
  stores: readonly Store[],
  storeId: string,
) => stores.find(({ id }) => id === storeId) ?? stores.find(({ ecommerceId }) => ecommerceId === storeId);

/** Returns the store's own contacts. Missing ones fall back to the company's. */
export function contactsOf(
  store?: { phone?: Text; whatsapp?: Text; relationshipEmail?: Text },
  company?: { phone?: Text; whatsapp?: Text; contactEmail?: Text } | null,
) {
  const email = store?.relationshipEmail?.trim() || company?.contactEmail;
  const contacts = [
    { title: 'phone', icon: 'phone', type: 'solid', url: phoneLink(store?.phone) || phoneLink(company?.phone) },
    {
      title: 'whatsapp',
      icon: 'whatsapp',
      type: 'brands',
      url: whatsappLink(store?.whatsapp) || whatsappLink(company?.whatsapp),
    },
    { title: 'email', icon: 'envelope', type: 'regular', url: email ? `mailto:${email}` : '' },
  ] as const;
  return contacts.filter(({ url }) => url);
}
