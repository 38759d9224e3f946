/*
 * Runs each config plugin on the file it changes, taken straight from the archive of Expo's
 * template, so no prebuild is needed.
 */
import { execFileSync } from 'node:child_process';

test.each([
  ['withHttpClient', 'android/app/src/main/java/com/helloworld/MainApplication.kt'],
  ['withoutOldLink', 'android/app/src/main/java/com/helloworld/MainActivity.kt'],
  ['withoutFacebook', 'ios/Podfile'],
])('%s changes Expo’s template once, and fails if it no longer fits', async (plugin, path) => {
  const { mods } = require(`./${plugin}`)({});
  // Each plugin registers a single change, for one platform, so the first value is the one to
  // call.
  const [change] = Object.values<any>(mods.android ?? mods.ios);
  const changed = async (contents: string): Promise<string> =>
    (await change({ modRequest: {}, modResults: { path, contents } })).modResults.contents;

  const template = execFileSync('tar', ['-xzOf', require.resolve('expo/template.tgz'), `package/${path}`]).toString();
  const once = await changed(template);
  expect(once).not.toBe(template);
  expect(await changed(once)).toBe(once);
  // An empty file contains neither the old text nor its replacement, so the plugin throws.
  await expect(changed('')).rejects.toThrow(RegExp(`${path} lacks .*run \`npx expo prebuild --clean\``));
});
