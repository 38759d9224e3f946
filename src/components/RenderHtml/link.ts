import { openUrl } from '@/utils/openUrl';

/** Returns the props that turn a text into a link. */
export const linkTo = (url: string) => ({ onPress: () => void openUrl(url) });
