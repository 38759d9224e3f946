import { SalesType } from '@/api/enums.generated';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { RadialBackground } from '@/components/RadialBackground/RadialBackground';
import { FavoriteTag } from './FavoriteTag';
import { useOffer } from './OfferProvider';
import { Passive } from './Passive';
import { ProductPicture } from './ProductPicture';
import { QuantityLimit } from './QuantityLimit';
import { FlashTag, HighlightTag } from './tags';
import { touches } from './touches';
import { cardLimitText } from './wording';

export function Picture() {
  const { item } = useOffer();
  return (
    <Card borderRadius={8} p="t1/2" style={touches.between}>
      <Passive>
        <RadialBackground />
        <Container borderRadius={8} overflow="hidden" style={{ aspectRatio: 1 }}>
          <ProductPicture url={item.image_url} size="100%" />
        </Container>
        {item.flash ? <FlashTag /> : <HighlightTag tag={item.tag} />}
        <QuantityLimit text={cardLimitText(item)} shortText={cardLimitText(item, 'short')} />
      </Passive>
      {item.type !== SalesType.combo && <FavoriteTag item={item} />}
    </Card>
  );
}
