import { openUrl } from '@/utils/openUrl';

/** Props that turn a text into a link. */
export const linkTo = (address: string) => ({ onPress: () => void openUrl(address) });
