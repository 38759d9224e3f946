import { openAddress } from '@/utils/openAddress';

/** What makes a text a link to this address. */
export const linkTo = (address: string) => ({ onPress: () => void openAddress(address) });
