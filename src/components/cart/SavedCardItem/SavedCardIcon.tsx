/*
 * Shows the card's picture, or a generic card icon if `source` is null, undefined or empty.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Image } from '@/components/Image/Image';

export const SavedCardIcon = ({ source }: { source?: string | null }) =>
  source ? (
    <Image source={{ uri: source }} alt="" resizeMode="contain" size={24} />
  ) : (
    <AwesomeIcon icon="credit-card" size="3xl" />
  );
