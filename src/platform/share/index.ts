/*
 * Opens the share sheet through React Native, and reduces its result to a name or null.
 */
import { Platform, Share as SystemShare } from 'react-native';
import type { Share } from './types';

export { CLIPBOARD } from './types';

export const share: Share = async ({ message, url }) => {
  if (Platform.OS === 'android') {
    // Android's sheet takes no separate `url`, so it joins the text.
    const { action } = await SystemShare.share({ message: `${message} ${url}`.trim() });
    return action === SystemShare.sharedAction ? 'others' : null;
  }
  const result = await SystemShare.share({ message, url });
  return (result.action === SystemShare.sharedAction && result.activityType) || null;
};
