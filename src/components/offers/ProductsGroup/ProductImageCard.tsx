import { Card } from '@/components/Card/Card';
import { ProductPicture } from '@/components/offers/Offer/ProductPicture';
import { RadialBackground } from '@/components/RadialBackground/RadialBackground';

/** A card with nothing but a product's picture. */
export const ProductImageCard = ({ uri }: { uri?: string | null }) => (
  <Card p="t1" borderRadius={8} style={{ aspectRatio: 1 }}>
    <RadialBackground />
    <ProductPicture url={uri ?? null} size="100%" />
  </Card>
);
