import type { ImageSourcePropType } from 'react-native';

/** The logos of the card brands. */
export const cardPictures: Record<string, ImageSourcePropType | undefined> = {
  visa: require('./cards/visa_icon.png'),
  mastercard: require('./cards/mastercard_icon.png'),
  diners: require('./cards/diners_icon.png'),
  elo: require('./cards/elo_icon.png'),
  amex: require('./cards/americanexpress_icon.png'),
  hipercard: require('./cards/hipercard_icon.png'),
  discover: require('./cards/discover_icon.png'),
};
