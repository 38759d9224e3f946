import { readTag } from '@/utils/readTag';

/** The address that opens an offer in the app; null in a build that has none. */
export function shareLink(offerId: string) {
  const [domain, folder] = [readTag('LINK_SHARE_URL'), readTag('SLUG')];
  return domain && folder ? `https://${domain}${folder}/offers/${offerId}` : null;
}
