import { existsSync, readFileSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import type { ExpoConfig } from 'expo/config';

/** One build serves one retailer: `RETAILER=name` takes its tags and pictures from retailers/<name>. */
const retailer = process.env.RETAILER ?? 'demo';
const folder = `./retailers/${retailer}`;
const tags: Record<string, string> = JSON.parse(readFileSync(`${folder}/tags.json`, 'utf8'));
for (const name of Object.keys(tags)) tags[name] = process.env[name] ?? tags[name]!;

/** A phone reaches this computer by its address in the local network. */
const thisComputer = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((found) => found?.family === 'IPv4' && !found.internal)?.address ?? 'localhost';

// A URL tag that is only a path means the sandbox: on the page's own origin in a browser build, otherwise the one that
// `npm start` runs.
const sandbox = process.env.BROWSER_BUILD ? '' : `http://${thisComputer()}:${Number(process.env.PORT ?? 8081) + 1}`;
for (const [name, value] of Object.entries(tags)) {
  if (name.endsWith('_URL') && value.startsWith('/')) tags[name] = sandbox + value;
}
const isDemoWithoutTls = retailer === 'demo' && tags.API_URL!.startsWith('http:');

/** Returns the path of a file in the retailer's folder, if it exists. */
const retailerFile = (name: string) => (existsSync(`${folder}/${name}`) ? `${folder}/${name}` : undefined);

const icons = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts';
const iconFonts = {
  'FontAwesome6Free-Solid': `${icons}/FontAwesome6_Solid.ttf`,
  'FontAwesome6Free-Regular': `${icons}/FontAwesome6_Regular.ttf`,
  'FontAwesome6Brands-Regular': `${icons}/FontAwesome6_Brands.ttf`,
};
const textFonts = Object.entries({ '400Regular': 400, '500Medium': 500, '600SemiBold': 600, '700Bold': 700 }).map(
  ([name, weight]) => ({ path: `node_modules/@expo-google-fonts/poppins/${name}/Poppins_${name}.ttf`, weight }),
);
/** iOS reads a font's family name from its file; Android gets the same names from here. */
const fonts = {
  ios: { fonts: [...textFonts.map(({ path }) => path), ...Object.values(iconFonts)] },
  android: {
    fonts: [
      { fontFamily: 'Poppins', fontDefinitions: textFonts },
      ...Object.entries(iconFonts).map(([fontFamily, path]) => ({
        fontFamily,
        fontDefinitions: [{ path, weight: 400 }],
      })),
    ],
  },
};

/**
 * Third-party services of the phone builds. Each needs an account of the retailer's own, and is left out without one.
 */
const services: ExpoConfig['plugins'] = [];

const googleServices = { android: retailerFile('google-services.json'), ios: retailerFile('GoogleService-Info.plist') };
if (googleServices.android && googleServices.ios) {
  // In the other order the notifications' colour loses its `tools:replace`, and Android's manifests can't be merged.
  services.push(
    ['expo-notifications', { icon: retailerFile('ic_notify.png'), color: tags.PRIMARY_COLOR }],
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
  );
}
if (tags.FACEBOOK_APP_ID) {
  const account = { appID: tags.FACEBOOK_APP_ID, clientToken: tags.FACEBOOK_CLIENT_TOKEN, displayName: tags.APP_NAME };
  services.push(['react-native-fbsdk-next', { ...account, isAutoInitEnabled: true }]);
} else services.push('./scripts/withoutFacebook');
// Uploads the source maps, so that crash reports show our own files and lines.
if (process.env.SENTRY_AUTH_TOKEN) services.push('@sentry/react-native');

/** Links to shared offers open in the app. */
const links =
  tags.LINK_SHARE_URL && tags.SLUG ? { host: tags.LINK_SHARE_URL, pathPrefix: `${tags.SLUG}/offers` } : null;

const config: ExpoConfig = {
  name: tags.APP_NAME!,
  slug: 'mobile',
  version: tags.APP_VERSION_CODE_IOS,
  orientation: 'portrait',
  icon: retailerFile('icon.png'),
  ios: {
    bundleIdentifier: tags.APP_BUNDLE_ID_IOS,
    buildNumber: tags.APP_BUILD_CODE_IOS,
    supportsTablet: false,
    googleServicesFile: googleServices.ios,
    // Otherwise Apple asks about encryption at each upload. TLS alone needs no declaration.
    config: { usesNonExemptEncryption: false },
    associatedDomains: links ? [`applinks:${links.host}`] : [],
    infoPlist: {
      // The language of the system's own buttons, and the one that the App Store lists.
      CFBundleDevelopmentRegion: 'pt-BR',
      CFBundleLocalizations: ['pt-BR'],
      // Lets the visible screen set the status bar style (`statusBarStyle`).
      UIViewControllerBasedStatusBarAppearance: true,
      // Partners' pages let shoppers save and upload pictures.
      NSPhotoLibraryAddUsageDescription: 'Para salvar imagens nas suas fotos.',
      NSPhotoLibraryUsageDescription: 'Para enviar fotos que você escolher.',
      // Where the app checks for updates: without a country, Apple only searches the American App Store.
      ...(tags.APP_STORE_ID && { AppStoreID: tags.APP_STORE_ID, AppStoreCountry: 'br' }),
      ...(isDemoWithoutTls && { NSLocalNetworkUsageDescription: 'Para falar com o servidor de testes.' }),
    },
  },
  android: {
    package: tags.APP_BUNDLE_ID_ANDROID,
    version: tags.APP_VERSION_CODE_ANDROID,
    versionCode: Number(tags.APP_BUILD_CODE_ANDROID),
    googleServicesFile: googleServices.android,
    // Expo's template and some libraries add these permissions. The Android app uses none of them. The last five, for
    // advertisements, are Facebook's: Google Play refuses apps that request them without declaring their use.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
      'android.permission.ACCESS_ADSERVICES_TOPICS',
    ],
    intentFilters: links
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: [{ scheme: 'https', ...links }],
          },
        ]
      : [],
    adaptiveIcon: { foregroundImage: retailerFile('icon_foreground.png'), backgroundColor: tags.SPLASH_COLOR },
  },
  web: { bundler: 'metro', output: 'single', lang: 'pt-BR', name: tags.APP_NAME, favicon: retailerFile('icon.png') },
  plugins: [
    ['expo-font', fonts],
    ['expo-secure-store', { faceIDPermission: 'Para entrar na sua conta com o rosto.' }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Para mostrar as lojas mais próximas de você.',
        // The app never requests this, but the App Store rejects apps without a text for what their libraries could
        // request.
        motionUsagePermission: 'Para acertar a sua posição ao mostrar as lojas mais próximas.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    ['expo-camera', { cameraPermission: 'Para ler o código de barras dos produtos.', recordAudioAndroid: false }],
    [
      'expo-speech-recognition',
      {
        microphonePermission: 'Para buscar produtos com a sua voz.',
        speechRecognitionPermission: 'Para entender o produto que você procura.',
      },
    ],
    // iOS uses Apple Maps: Google Maps can't be linked alongside Firebase's dynamic frameworks.
    ['react-native-maps', { androidGoogleMapsApiKey: tags.GOOGLE_MAPS_KEY_ANDROID || undefined }],
    'react-native-map-link',
    '@config-plugins/react-native-pdf',
    'expo-image',
    ['expo-splash-screen', { backgroundColor: tags.SPLASH_COLOR, image: retailerFile('splash.png'), imageWidth: 180 }],
    [
      'expo-build-properties',
      {
        // Firebase, the push library, comes as frameworks only. Without scenes, an app built with Xcode 27 crashes at
        // launch.
        ios: { useFrameworks: 'dynamic', enableSceneSupport: true },
        android: { usesCleartextTraffic: isDemoWithoutTls },
      },
    ],
    './scripts/withAndroidTheme',
    './scripts/withoutOldLink',
    './scripts/withHttpClient',
    './scripts/withOptionalHardware',
    ...services,
  ],
  experiments: { reactCompiler: true },
  extra: { tags },
};

export default config;
