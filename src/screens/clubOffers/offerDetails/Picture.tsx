/*
 * Shows the product picture of the current offer with its quantity limit, tags and the button for
 * shopping lists. The offer comes from context, and its type and flash state decide which tags
 * appear.
 */
import { SalesType } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { FavoriteTag } from '@/components/offers/Offer/FavoriteTag';
import { useOffer } from '@/components/offers/Offer/OfferProvider';
import { ProductPicture } from '@/components/offers/Offer/ProductPicture';
import { QuantityLimit } from '@/components/offers/Offer/QuantityLimit';
import { FlashTag, HighlightTag } from '@/components/offers/Offer/tags';
import { detailsLimitText } from '@/components/offers/Offer/wording';
import { AddToListButton } from '../lists/AddToListButton';

export function Picture() {
  const { item } = useOffer();
  // A flash offer shows the flash tag even if it also has a highlight tag. Combos get no favourite
  // tag here.
  return (
    <Container>
      <ProductPicture url={item.image_url} width="100%" height={250} />
      <QuantityLimit text={detailsLimitText(item)} bottom={0} left={4} right={4} />
      {item.type !== SalesType.combo && <FavoriteTag item={item} size="lg" />}
      {item.flash ? <FlashTag size="lg" /> : <HighlightTag tag={item.tag} size="lg" />}
      <AddToListButton itemName={item.name ?? ''} size="lg" />
    </Container>
  );
}
