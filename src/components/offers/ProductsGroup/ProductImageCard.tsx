import { Card } from '@/components/Card/Card';
import { ProductPicture } from '@/components/offers/Offer/ProductPicture';
import { RadialBackground } from '@/components/RadialBackground/RadialBackground';

/** A product, by its picture alone. */
export const ProductImageCard = ({ uri }: { uri?: string | null }) => (
  <Card p="t1" borderRadius={8} style={{ aspectRatio: 1 }}>
    <RadialBackground />
    <ProductPicture url={uri ?? null} size="100%" />
  </Card>
);
