import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useSnackBar } from '@/hooks/useSnackBar';
import { CLIPBOARD, share } from '@/platform/share';
import { translate } from '@/translations';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { openAddress } from '@/utils/openAddress';
import type { OfferDetailsRecord } from './cardType';
import { shareLink } from './shareLink';

export type ShareChannel = 'wpp' | 'copy' | 'more';

/** Passes an offer on, unless it was made for this shopper alone. */
export function useShareOffer(origin: 'menu' | 'details') {
  const { showSnackbar, tellUnexpected } = useSnackBar();
  const { sendEventToMixPanel } = useMixPanel();

  const send = async (channel: ShareChannel, message: string, url: string) => {
    const text = `${message} ${url}`.trim();
    if (channel === 'wpp') return (await openAddress(`https://wa.me/?text=${encodeURIComponent(text)}`)) && 'whatsapp';
    if (channel === 'more') return share({ message, url });
    await copyToClipboard(text);
    return CLIPBOARD;
  };

  return async ({ id, personalized, shareMessage }: OfferDetailsRecord, channel: ShareChannel) => {
    const url = shareLink(id);
    if (personalized) return showSnackbar(translate('screen.offer_details.personalized_offer_share_error'), 'warning');
    if (!url) return;
    const sharedTo = await send(channel, shareMessage ?? '', url).catch((problem) => {
      console.warn('Offer not shared:', problem);
      // A share sheet speaks for itself.
      if (channel === 'copy') tellUnexpected();
    });
    if (sharedTo === CLIPBOARD) showSnackbar(translate('component.club.offer.share.copied'), 'success');
    else if (sharedTo) sendEventToMixPanel({ eventName: EEventName.SHARE_OFFER, args: { sharedTo, origin } });
  };
}
