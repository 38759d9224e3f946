/*
 * Generates the native projects of the demo and of a made-up retailer, then asserts on the
 * generated files, the linked libraries and what Metro resolves. Each check gets a temporary copy
 * of the configuration and a `Project` with which to read files and run Node there, so the checks
 * can run side by side. Two of them need no generated project and only load the Metro
 * configuration. Paths are relative to the working directory, so this must run from the
 * repository's root. A failed assertion rejects the whole run, and the final line is printed only
 * if everything passes.
 */
import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import demo from '../retailers/demo/tags.json';
import { env, main } from './commands';

type Tags = typeof demo;

/**
 * What the configuration needs in the copy. A script or file that it newly requires must be added
 * here, or the checks can't find it.
 */
const copied = [
  'package.json',
  'app.config.ts',
  'metro.config.js',
  'scripts/checkRelease.js',
  'scripts/replaceInTemplate.js',
  'scripts/withAndroidTheme.js',
  'scripts/withoutFacebook.js',
  'scripts/withoutOldLink.js',
  'scripts/withHttpClient.js',
  'scripts/withOptionalHardware.js',
  'retailers/demo',
];

/** A retailer with a made-up account for every service that the native projects include. */
const sampleTags: Tags = {
  ...demo,
  API_URL: 'https://api.aurora.example/graphql',
  POSTAL_CODE_URL: '',
  ACCOUNT_ID: 'aurora',
  APP_NAME: 'Aurora',
  APP_BUNDLE_ID_ANDROID: 'example.aurora.android',
  APP_BUNDLE_ID_IOS: 'example.aurora.ios',
  APP_VERSION_CODE_ANDROID: '2.3.4',
  APP_VERSION_CODE_IOS: '5.6.7',
  LINK_SHARE_URL: 'aurora.example',
  FACEBOOK_APP_ID: '1',
  FACEBOOK_CLIENT_TOKEN: 'aurora',
  GOOGLE_MAPS_KEY_ANDROID: 'aurora',
  APP_STORE_ID: '1',
};
/**
 * Written into the folder of each retailer but the demo; the assertions about Firebase expect it
 * to be set up for exactly those with their own tags.
 */
const pushFiles = {
  'google-services.json': JSON.stringify({ project_info: { project_id: 'aurora' }, client: [] }),
  'GoogleService-Info.plist': '<plist version="1.0"><dict><key>PROJECT_ID</key><string>aurora</string></dict></plist>',
};

/** Runs `work` on a copy of the configuration: the developer's own `android` and `ios` folders stay as they are. */
async function withProjectCopy(retailer: string, tags: Tags, work: (project: Project) => Promise<void>) {
  // The random suffix keeps checks that run at the same time apart, even two for the same
  // retailer.
  const folder = mkdtempSync(join(tmpdir(), 'native-'));
  try {
    for (const path of copied) cpSync(path, join(folder, path), { recursive: true });
    // Linked, as copying would be slow. The target must be absolute, or it would be looked up from
    // the temporary folder. The type matters only on Windows, where a junction needs no special
    // rights.
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
    // Another retailer starts from the demo's folder, pictures included, and then gets its own
    // tags and push files on top.
    if (retailer !== 'demo') {
      const own = join(folder, 'retailers', retailer);
      cpSync('retailers/demo', own, { recursive: true });
      const files = { ...pushFiles, 'tags.json': JSON.stringify(tags) };
      for (const [name, text] of Object.entries(files)) writeFileSync(join(own, name), text);
    }
    await work({
      folder,
      read: (path) => readFileSync(join(folder, path), 'utf8'),
      async node(args, extraEnv) {
        // An undefined value leaves `API_URL` out of the child's environment, so the developer's
        // own can't replace the retailer's. `extraEnv` comes last, so a caller can override even
        // `RETAILER`.
        const options = { cwd: folder, env: { ...env, API_URL: undefined, CI: '1', RETAILER: retailer, ...extraEnv } };
        // Rejects if Node exits with an error, and the message includes what it wrote to stderr.
        // The `assert.rejects` calls below match against that.
        return (await promisify(execFile)(process.execPath, args, options)).stdout.trim();
      },
    });
  } finally {
    // Runs after a failed assertion too. It removes the link to `node_modules`, not what the link
    // points to.
    rmSync(folder, { recursive: true, force: true });
  }
}

/**
 * A copy as the checks see it: `read` takes paths relative to `folder`, and `node` runs there and
 * resolves with the trimmed output.
 */
interface Project {
  folder: string;
  read: (path: string) => string;
  node: (args: string[], extraEnv?: Record<string, string>) => Promise<string>;
}

function checkAndroid({ read }: Project, tags: Tags) {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  // Captures the name and the rest of the tag: `android.permission.RECORD_AUDIO"
  // tools:node="remove"/>` gives `RECORD_AUDIO` and ` tools:node="remove"/`. A marker before the
  // name would not be seen.
  const permissions = [...manifest.matchAll(/<uses-permission [^>]*permission\.(\w+)"([^>]*)>/g)];
  // Absence from this manifest wouldn't be enough, since the build merges in those of the
  // libraries. Only the marker keeps out a permission that a library requests.
  const removed = permissions.filter(([, , rest]) => rest!.includes('"remove"')).map(([, name]) => name);
  for (const name of [
    'SYSTEM_ALERT_WINDOW',
    'READ_EXTERNAL_STORAGE',
    'WRITE_EXTERNAL_STORAGE',
    'RECORD_AUDIO',
    'AD_ID',
    'ACCESS_ADSERVICES_AD_ID',
  ]) {
    assert(removed.includes(name), `The Android app requests ${name}`);
  }
  for (const name of ['screen.portrait', 'wifi']) {
    // Compared as plain text, so the attributes must stand in this order, one space apart.
    const isOptional = manifest.includes(`android:name="android.hardware.${name}" android:required="false"`);
    assert(isOptional, `Google Play takes ${name} for required, and may refuse the app`);
  }
  const styles = read('android/app/src/main/res/values/styles.xml');
  assert.match(
    styles,
    /"AppTheme" parent="Theme\.AppCompat\.Light\.NoActionBar"/,
    "Android's theme follows the phone's dark mode",
  );
  assert.match(styles, /"android:forceDarkAllowed">false</, "Xiaomi's dark mode inverts the loyalty card");
  // `\1` ties the two parts together: the style that the theme names must be the one defined
  // further down. `[^]` also matches line breaks.
  assert.match(
    styles,
    /"android:textViewStyle">@style\/(\w+)<[^]*<style name="\1"[^]*"android:useBoundsForWidth">false</,
    'Since Android 15, labels lose their last word',
  );
  // The package's folders: `example.aurora.android` becomes `example/aurora/android`.
  const code = `android/app/src/main/java/${tags.APP_BUNDLE_ID_ANDROID.replaceAll('.', '/')}`;
  // Both plugins fail if they no longer fit Expo's template, but not if app.config.ts leaves them out.
  assert(
    read(`${code}/MainApplication.kt`).includes('SentOnceIfMutation'),
    'Android sends an order again if its connection breaks',
  );
  assert(
    read(`${code}/MainActivity.kt`).includes('onNewIntent'),
    'A link opens again after Android has killed the app in the background',
  );
  const gradle = read('android/app/build.gradle');
  assert(gradle.includes(`versionName "${tags.APP_VERSION_CODE_ANDROID}"`), 'Android has the wrong version');
  // Compares identity: `sampleTags` is an object of its own, so it never counts as the demo,
  // whatever values they share.
  assert.equal(manifest.includes('usesCleartextTraffic="true"'), tags === demo, 'Only the demo may do without TLS');
  assert.equal(
    gradle.includes('com.google.gms.google-services'),
    tags !== demo,
    'Firebase must be set up if its files exist, and only then',
  );
  if (tags === demo) return;
  const color = /<meta-data[^>]*firebase.messaging.default_notification_color[^>]*>/.exec(manifest)?.[0];
  // Also fails if the element is missing, as `color` is then undefined.
  assert(color?.includes('tools:replace'), "The notifications' colour can't be merged with Firebase's");
}

function checkIos({ folder, read }: Project, tags: Tags) {
  // The Podfile must name the library exactly when there is no Facebook account. The sample
  // retailer has an id, so its Podfile must not.
  assert.equal(
    read('ios/Podfile').includes('react-native-fbsdk-next'),
    !tags.FACEBOOK_APP_ID,
    "Facebook's library must start if the retailer has an account, and only then",
  );
  assert.equal(JSON.parse(read('ios/Podfile.properties.json'))['ios.useFrameworks'], 'dynamic');

  // The project's name is also that of the app's folder: `Aurora.xcodeproj` leads to `ios/Aurora`.
  const app = readdirSync(join(folder, 'ios'))
    .find((name) => name.endsWith('.xcodeproj'))!
    .split('.')[0];
  const info = read(`ios/${app}/Info.plist`);
  // Pairs each key with the string right after it. Keys with other kinds of values are left out,
  // which is why the booleans below are matched in `info` itself.
  const texts = Object.fromEntries(
    [...info.matchAll(/<key>(\w+)<\/key>\s*<string>([^<]*)/g)].map((found) => found.slice(1)),
  );
  assert.equal(texts.CFBundleShortVersionString, tags.APP_VERSION_CODE_IOS);
  assert.equal(texts.CFBundleDevelopmentRegion, 'pt-BR');
  for (const use of ['Camera', 'PhotoLibrary', 'PhotoLibraryAdd']) {
    assert(texts[`NS${use}UsageDescription`], `iOS has no usage description for ${use}`);
  }
  // Covers every usage description, including those that libraries add beyond the three above. The
  // app's own begin with "Para", so a default in English is caught.
  for (const [key, text] of Object.entries<string>(texts)) {
    if (key.endsWith('UsageDescription')) assert.match(text, /^Para /, `${key} is a library's default: "${text}"`);
  }
  assert.match(
    info,
    /<key>ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/,
    'Apple would ask about encryption at each upload',
  );
  const starter = 'ExpoReactNativeFactoryProvider';
  const hasScenes = info.includes('EXExpoAppSceneDelegate') && read(`ios/${app}/AppDelegate.swift`).includes(starter);
  assert(hasScenes, 'An app built with Xcode 27 would crash at launch');
  assert.match(
    info,
    /<key>UIViewControllerBasedStatusBarAppearance<\/key>\s*<true\/>/,
    "On iOS, screens can't set the status bar style",
  );
  if (tags === demo) return;
  assert.equal(texts.AppStoreCountry, 'br', "The app looks for updates in another country's store");
  assert.match(read(`ios/${app}/AppDelegate.swift`), /FirebaseApp\.configure\(\)/, 'Firebase never starts');
  // Without the entitlement this is undefined, and the assertion fails as well.
  const push = /aps-environment<\/key>\s*<string>(\w+)/.exec(read(`ios/${app}/${app}.entitlements`))?.[1];
  assert.equal(push, 'development', 'A development build uses the production push service');
}

/** Checks which libraries Gradle and CocoaPods will link. */
async function checkLinks({ node }: Project) {
  // With `--eval`, Node has no script path to put in `process.argv`. The name
  // `expo-modules-autolinking` fills that place, so the real arguments stand where a command line
  // program expects them.
  const linked = (platform: string) =>
    node([
      ...['--eval', "require('expo/bin/autolinking')", 'expo-modules-autolinking'],
      ...['react-native-config', '--json', '--platform', platform],
    ]);
  const googleSignIn = '"@react-native-google-signin/google-signin"';
  assert((await linked('android')).includes(googleSignIn), 'Android has no Google sign-in');
  assert(!(await linked('ios')).includes(googleSignIn), "Google's sign-in can't be linked alongside Firebase on iOS");

  // Looks for Kotlin sources in the installed packages themselves, so an upgrade that brings in a
  // single one fails here.
  const firebase = readdirSync('node_modules/@react-native-firebase', { recursive: true, encoding: 'utf8' });
  assert(!firebase.some((file) => file.endsWith('.kt')), 'Firebase needs a newer Kotlin than Expo 57 builds with');
}

const checkProjects = (retailer: string, tags: Tags) =>
  withProjectCopy(retailer, tags, async (project) => {
    // The template from the installed Expo package, so that prebuild needn't download one.
    const template = require.resolve('expo/template.tgz');
    // Comes first, because the checks below read the `android` and `ios` folders that it writes.
    await project.node([require.resolve('expo/bin/cli'), 'prebuild', '--no-install', '--template', template]);
    checkAndroid(project, tags);
    // On Windows, Expo generates no iOS project.
    if (process.platform !== 'win32') checkIos(project, tags);
    await checkLinks(project);

    // The script with which Gradle and Xcode embed the build tags.
    await project.node([resolve('node_modules/expo-constants/scripts/getAppConfig.js'), project.folder, 'android']);
    const { API_URL, POSTAL_CODE_URL } = JSON.parse(project.read('android/app.config')).extra.tags;
    // A relative address such as `/graphql` would do in a browser, but an app has no page address
    // to complete it with.
    assert.match(API_URL, /^https?:\/\/[^/]+\/graphql$/, `A phone can't reach "${API_URL}"`);
    assert.doesNotMatch(POSTAL_CODE_URL, /^\//);

    // Stands in for Metro's resolver and returns the name it is asked for, so the output shows
    // what the configuration turned the request into.
    const context = '{ resolveRequest: (_, name) => name }';
    const resolvePicture = `require('./metro.config').resolver.resolveRequest(${context}, '@retailer/splash.png')`;
    // The dot after `retailers` matches either kind of path separator.
    assert.match(await project.node(['-p', resolvePicture]), RegExp(`retailers.${retailer}/splash.png$`));

    // A release build must get the app itself even when `STORIES` is set.
    assert.equal(await appOf(project, 'android', { STORIES: '1' }), './src/App');
    assert.equal(await appOf(project, 'ios', { PRODUCT_BUNDLE_IDENTIFIER: tags.APP_BUNDLE_ID_IOS }), './src/App');
    // The mismatch below can't arise for the demo, as `RETAILER` would name the right retailer.
    if (tags === demo) return;
    // As if Android Studio and Xcode had no RETAILER in their environment.
    const forgotten = { RETAILER: 'demo', PRODUCT_BUNDLE_IDENTIFIER: tags.APP_BUNDLE_ID_IOS };
    // The generated project is Aurora's while the environment says demo. The build must stop
    // rather than bundle one retailer's app into another's project.
    await assert.rejects(appOf(project, 'android', forgotten), /The android project is example\.aurora\.android/);
    await assert.rejects(appOf(project, 'ios', forgotten), /The ios project is example\.aurora\.ios/);
  });

/** Returns the file that Metro resolves as the app in a release build. */
function appOf({ node }: Project, platform: string, extraEnv?: Record<string, string>) {
  // `dev: false` is what makes this a release build to the configuration.
  const context = '{ dev: false, resolveRequest: (_, name) => name }';
  return node(
    ['-p', `require('./metro.config').resolver.resolveRequest(${context}, './src/App', '${platform}')`],
    extraEnv,
  );
}

/**
 * A new retailer whose tags are still the demo's. One error must name all three problems, in this
 * order, so that they can be put right together.
 */
const checkIncompleteRetailer = () =>
  withProjectCopy('copy', demo, (project) =>
    assert.rejects(
      appOf(project, 'ios'),
      /API_URL must begin with https:.*; ACCOUNT_ID is the demo's; APP_BUNDLE_ID_IOS is the demo's/,
    ),
  );

const checkMetro = () =>
  withProjectCopy('demo', demo, async ({ node }) => {
    // As if a CommonJS module required the library.
    const context = '{ isESMImport: false, resolveRequest: (context) => context.isESMImport }';
    // The resolver is told `false` and returns what it receives in the end. "true" therefore shows
    // that the configuration overrides it, so `require` and `import` get the same build.
    for (const name of ['@sentry/core', 'react-hook-form']) {
      const isModule = await node(['-p', `require('./metro.config').resolver.resolveRequest(${context}, '${name}')`]);
      assert.equal(isModule, 'true', `${name} is bundled twice`);
    }

    // If a package has several builds, the one for browsers may need what Hermes lacks.
    for (const platform of ['android', 'ios']) {
      const byPlatform = "require('./metro.config').resolver.unstable_conditionsByPlatform";
      // `String` joins a list with commas, so the comparison holds only if `react-native` is the
      // sole condition.
      const conditions = await node(['-p', `String(${byPlatform}.${platform})`]);
      assert.equal(conditions, 'react-native', `${platform} gets the packages' builds for browsers`);
    }

    // Transforms the file that chooses the phone's `fetch`, as Metro does.
    const script = `
      const config = require('./metro.config');
      const path = 'node_modules/expo/src/winter/runtime.native.ts';
      const options = { platform: 'ios', type: 'module', minify: true, customTransformOptions: {} };
      require(config.transformerPath)
        .transform(config.transformer, process.cwd(), path, require('node:fs').readFileSync(path), options)
        .then(({ output }) => console.log(output[0].data.code));`;
    const code = await node(['-e', script]);
    // Shows that the output really holds the names of the globals that the file installs; without
    // it, the absence of `fetch` below would prove little.
    assert.match(code, /'TextDecoder'/);
    assert.doesNotMatch(code, /'fetch'/, "Expo's own fetch hangs on iOS if a response body breaks off");
  });

/** Checks as much of the phone builds as is possible without compiling them. */
main(async () => {
  await Promise.all([
    checkProjects('demo', demo),
    checkProjects('aurora', sampleTags),
    checkIncompleteRetailer(),
    checkMetro(),
  ]);
  console.log('ok     native projects');
});
