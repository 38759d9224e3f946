/*
 * Shows the picture of the brand that a card number belongs to, or a plain card icon when there is
 * no picture for it.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Image } from '@/components/Image/Image';
import { cardPictures } from '@/resources/images/cardPictures';
import { brandOf } from './cardRules';

export function BrandPicture({ number }: { number: string }) {
  const brand = brandOf(number);
  const source = cardPictures[brand];
  if (!source) return <AwesomeIcon icon="credit-card" color="gray.500" />;
  return <Image source={source} alt={brand} width={30} height={20} resizeMode="contain" />;
}
