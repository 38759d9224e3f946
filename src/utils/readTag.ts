import Constants from 'expo-constants';

/** Returns a build-time setting of the retailer's app, from retailers/<name>/tags.json; null if it's missing. */
export function readTag(tag: string): string | null {
  const value: string | undefined = Constants.expoConfig?.extra?.tags?.[tag];
  if (value !== undefined) return value;
  console.warn(`Env Tag ${tag} as undefined`);
  return null;
}
