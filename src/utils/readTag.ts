import Constants from 'expo-constants';

/** A build-time setting of the retailer's app; see retailers/<name>/tags.json. */
export function readTag(tag: string): string | null {
  const value: string | undefined = Constants.expoConfig?.extra?.tags?.[tag];
  if (value !== undefined) return value;
  console.warn(`Env Tag ${tag} as undefined`);
  return null;
}
