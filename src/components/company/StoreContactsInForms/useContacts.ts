/*
 * Chooses the contacts to show and pairs them with handlers that open their links. The company's
 * record is only requested if the app type has a shop; until it arrives, or without one, the
 * configuration's contacts stand in.
 */
import { useCompanyContactsQuery } from '@/api';
import { useApp } from '@/state/app/AppContext';
import { IAppType } from '@/state/app/appType';
import { openUrl } from '@/utils/openUrl';
import { phoneLink, whatsappLink } from './contactLinks';

/**
 * An empty link, which the builders return without a number, opens nothing.
 */
const open = (link: string) => void (link && openUrl(link));

/**
 * Returns the company's contacts. They all come from its own record or, if that has none, from the retailer's
 * configuration.
 */
export function useContacts() {
  const { appType, configuration } = useApp();
  const hasShop = appType === IAppType.Phygital || appType === IAppType.EcommerceOnly;
  const company = useCompanyContactsQuery({ skip: !hasShop, fetchPolicy: 'cache-and-network' }).data?.company;

  const configuredContacts = configuration && {
    contactEmail: configuration.contacts?.emails?.[0] ?? '',
    phone: configuration.contacts?.phones?.[0] ?? '',
    whatsapp: null,
  };
  // One contact is enough for the record to win as a whole. If it has only a WhatsApp number, the
  // configuration's phone and e-mail address aren't mixed in. Empty strings count as missing.
  const hasOwnContacts = Boolean(company?.phone || company?.whatsapp || company?.contactEmail);
  const contacts = hasOwnContacts ? company : configuredContacts;

  return {
    contacts,
    handlePhoneOpen: () => open(phoneLink(contacts?.phone)),
    handleWhatsappOpen: () => open(whatsappLink(contacts?.whatsapp)),
    handleEmailOpen: () => open(`mailto:${contacts?.contactEmail ?? ''}`),
  };
}
