import { Platform, Share as System } from 'react-native';
import type { Share } from './types';

export { CLIPBOARD } from './types';

export const share: Share = async ({ message, url }) => {
  if (Platform.OS === 'android') {
    const { action } = await System.share({ message: `${message} ${url}`.trim() });
    return action === System.sharedAction ? 'others' : null;
  }
  const result = await System.share({ message, url });
  return (result.action === System.sharedAction && result.activityType) || null;
};
