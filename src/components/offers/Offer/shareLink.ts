import { readTag } from '@/utils/readTag';

/** Returns the link that opens an offer in the app; null if the build has none. */
export function shareLink(offerId: string) {
  const [domain, folder] = [readTag('LINK_SHARE_URL'), readTag('SLUG')];
  return domain && folder ? `https://${domain}${folder}/offers/${offerId}` : null;
}
