/*
 * Offers the ways to share the current offer as a row of round buttons. A table drives the row:
 * each entry's key goes with the offer to the handler from `useShareOffer`, which is set up for
 * the details screen. Nothing is drawn unless the offer's details are loaded and a link for it
 * exists.
 */
import { AwesomeIcon, type AwesomeIconProps } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { useOffer } from '@/components/offers/Offer/OfferProvider';
import { shareLink } from '@/components/offers/Offer/shareLink';
import { useShareOffer, type ShareChannel } from '@/components/offers/Offer/useShareOffer';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate, type TranslationKey } from '@/translations';

interface ShareOption {
  key: ShareChannel;
  label: TranslationKey;
  iconProps: AwesomeIconProps;
}

/**
 * The order here is the order on screen, and each key doubles as React key, so keys must be
 * unique.
 */
const shareOptions: ShareOption[] = [
  { key: 'wpp', label: 'screen.store_details.contacts.whatsapp', iconProps: { icon: 'whatsapp', type: 'brands' } },
  { key: 'copy', label: 'component.club.offer.share.copy_link', iconProps: { icon: 'copy', type: 'regular' } },
  { key: 'more', label: 'component.club.offer.share.more_options', iconProps: { icon: 'share-nodes' } },
];

/** Renders once the details have loaded: only they say whether the offer may be shared. */
export function ShareSection() {
  const { item } = useOffer();
  const share = useShareOffer('details');
  // Lists cache offers as 'AppSale', so the type name tells whether the details are in. An offer
  // for which `shareLink` gives nothing is skipped too.
  if (item.__typename !== 'AppSaleDetails' || !shareLink(item.id)) return null;
  return (
    <Container alignItems="center" gap="t4" pt="t6" borderTopWidth={1} borderTopColor="gray.100">
      <Text color="gray.900">component.club.offer.share.title</Text>
      <Container flexDirection="row" gap="t2" width="100%">
        {shareOptions.map(({ key, label, iconProps }) => (
          <Touchable
            key={key}
            accessibilityLabel={translate(label)}
            flex={1}
            alignItems="center"
            gap="t1"
            onPress={() => share(item, key)}
          >
            <Card p="t3" borderRadius={999} bg="gray.100" shadowProps={{ blur: 4, offsetY: 2, opacity: 0.16 }}>
              <AwesomeIcon size="2xl" color="gray.700" {...iconProps} />
            </Card>
            <Text fontSize="xs" color="gray.500" textAlign="center">
              {label}
            </Text>
          </Touchable>
        ))}
      </Container>
    </Container>
  );
}
