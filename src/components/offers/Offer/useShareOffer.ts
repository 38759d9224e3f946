/*
 * Sends an offer's message and link to WhatsApp, the clipboard or the share sheet. Each channel
 * reports where the text went, and that result decides between a "copied" message, an analytics
 * event and nothing.
 */
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useSnackBar } from '@/hooks/useSnackBar';
import { CLIPBOARD, share } from '@/platform/share';
import { translate } from '@/translations';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { openUrl } from '@/utils/openUrl';
import type { OfferDetailsRecord } from './cardType';
import { shareLink } from './shareLink';

export type ShareChannel = 'wpp' | 'copy' | 'more';

/** Returns a function that shares an offer, unless it was made for this shopper alone. */
export function useShareOffer(origin: 'menu' | 'details') {
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const { sendEventToMixPanel } = useMixPanel();

  // Resolves to the name of the target, or to a falsy value if WhatsApp's link wasn't opened. The
  // text is encoded because it becomes part of a URL's query; `trim` drops the leading space when
  // there's no message.
  const send = async (channel: ShareChannel, message: string, url: string) => {
    const text = `${message} ${url}`.trim();
    if (channel === 'wpp') return (await openUrl(`https://wa.me/?text=${encodeURIComponent(text)}`)) && 'whatsapp';
    if (channel === 'more') return share({ message, url });
    await copyToClipboard(text);
    return CLIPBOARD;
  };

  return async ({ id, personalized, shareMessage }: OfferDetailsRecord, channel: ShareChannel) => {
    const url = shareLink(id);
    if (personalized) return showSnackbar(translate('screen.offer_details.personalized_offer_share_error'), 'warning');
    if (!url) return;
    // After a failure `sharedTo` is undefined, so neither the message nor the event below follows.
    const sharedTo = await send(channel, shareMessage ?? '', url).catch((error) => {
      console.warn('Offer not shared:', error);
      // A share sheet shows its own errors.
      if (channel === 'copy') showUnexpectedError();
    });
    // A copy is confirmed to the shopper but not tracked, as nobody knows yet where it will be
    // pasted.
    if (sharedTo === CLIPBOARD) showSnackbar(translate('component.club.offer.share.copied'), 'success');
    else if (sharedTo) sendEventToMixPanel({ eventName: EEventName.SHARE_OFFER, args: { sharedTo, origin } });
  };
}
