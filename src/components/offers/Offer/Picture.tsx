/*
 * Shows an offer's picture with its tags, its quantity limit and the heart. The picture and what
 * lies on it let touches through to the card's touchable behind them. The heart is outside that
 * container, as inside it couldn't be pressed. A flash tag takes the place of the highlight tag,
 * and a combo has no heart.
 */
import { SalesType } from '@/api/enums.generated';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { RadialBackground } from '@/components/RadialBackground/RadialBackground';
import { FavoriteTag } from './FavoriteTag';
import { useOffer } from './OfferProvider';
import { ProductPicture } from './ProductPicture';
import { QuantityLimit } from './QuantityLimit';
import { FlashTag, HighlightTag } from './tags';
import { pointerEvents } from './pointerEvents';
import { cardLimitText } from './wording';

/**
 * Makes the height follow the width, so the space is reserved before the picture loads.
 */
const square = { aspectRatio: 1 };

export function Picture() {
  const { item } = useOffer();
  const limit = cardLimitText(item);
  return (
    <Card borderRadius={8} p="t1/2" style={pointerEvents.boxNone}>
      <Container borderRadius={8} overflow="hidden" style={[pointerEvents.none, square]}>
        <RadialBackground />
        <ProductPicture url={item.image_url} size="100%" />
        {item.flash ? <FlashTag /> : <HighlightTag tag={item.tag} />}
        {limit ? <QuantityLimit text={limit} shortText={cardLimitText(item, 'short')} /> : null}
      </Container>
      {item.type !== SalesType.combo && <FavoriteTag item={item} />}
    </Card>
  );
}
