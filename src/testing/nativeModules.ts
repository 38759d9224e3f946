/** Mocks of the native modules. What they save stays in memory. */
import 'react-native-gesture-handler/jestSetup';
import { AppState } from 'react-native';

// Code that reads the state before any change is reported finds the app in the foreground.
AppState.currentState = 'active';

// Jest hoists this call above the imports, so the factory keeps its state inside itself. Stores
// are kept by path: creating one again with the same path returns the first store with its saved
// entries, and without a path they share the empty one.
jest.mock('react-native-mmkv', () => {
  const folders = new Map<string, object>();
  function createMMKV({ path = '' } = {}) {
    // Only used if the path is new: an existing store's functions keep the map that they were
    // created with.
    const saved = new Map<string, string>();
    const store = folders.get(path) ?? {
      getString: (key: string) => saved.get(key),
      set: (key: string, text: string) => saved.set(key, text),
      remove: (key: string) => saved.delete(key),
      trim: () => {},
      clearAll: () => saved.clear(),
    };
    folders.set(path, store);
    return store;
  }
  return { createMMKV };
});

// The synchronous and asynchronous functions share one map, so an entry written by either is found
// by both. A missing key gives null here, but undefined in the MMKV mock.
jest.mock('expo-secure-store', () => {
  const saved = new Map<string, string>();
  return {
    getItem: (key: string) => saved.get(key) ?? null,
    setItem: (key: string, secret: string) => void saved.set(key, secret),
    /** From here on: functions that the app uses for entries protected by biometrics. */
    canUseBiometricAuthentication: jest.fn(() => false),
    getItemAsync: jest.fn(async (key: string) => saved.get(key) ?? null),
    setItemAsync: jest.fn(async (key: string, secret: string) => void saved.set(key, secret)),
    deleteItemAsync: async (key: string) => void saved.delete(key),
  };
});

jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  // The 1 is FINGERPRINT from the enum above.
  supportedAuthenticationTypesAsync: async () => [1],
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));

// Uses Node's real generator, which fills the given array in place and returns it. The bytes
// therefore differ from run to run.
jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array) =>
    jest.requireActual<typeof import('node:crypto')>('node:crypto').webcrypto.getRandomValues(bytes),
}));

type MockListener = (state: { type: string; isConnected: boolean }) => void;
// A new listener hears nothing until a test calls report. With only false, it receives type none;
// with only true, wifi. A second argument sets another type.
jest.mock('@react-native-community/netinfo', () => {
  const listeners = new Set<MockListener>();
  return {
    NetInfoStateType: { unknown: 'unknown' },
    configure: () => {},
    addEventListener(listener: MockListener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    /** For tests: reports a change of the network. */
    report: (isConnected: boolean, type = isConnected ? 'wifi' : 'none') =>
      listeners.forEach((listener) => listener({ type, isConnected })),
  };
});

// The library's mock is an ES module, so its default export has to be unwrapped to stand for the
// whole module.
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

/** Renders a sheet's content, without its gestures. */
jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }));

type MockMessage = { notification?: { title?: string; body?: string }; data?: Record<string, string> };
// One entry is enough for code that checks whether a Firebase app exists.
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [{}] }));
jest.mock('@react-native-firebase/messaging', () => {
  const listeners = { foreground: new Set<Function>(), background: new Set<Function>(), opened: new Set<Function>() };
  // Fixes the kind and returns the subscribing function. That one ignores the messaging instance,
  // its first argument, and returns the function that unsubscribes.
  const add = (kind: keyof typeof listeners) => (_: unknown, listener: Function) => {
    listeners[kind].add(listener);
    return () => listeners[kind].delete(listener);
  };
  return {
    getMessaging: () => ({}),
    getToken: jest.fn(async () => 'push-token'),
    getInitialNotification: jest.fn(async () => null),
    onMessage: add('foreground'),
    onNotificationOpenedApp: add('opened'),
    // Keeps one handler, unlike the other two kinds: a later call replaces the earlier one. The
    // new set is still found by report, which looks it up on each call.
    setBackgroundMessageHandler(_: unknown, listener: Function) {
      listeners.background = new Set([listener]);
    },
    /** For tests: a message arrives, or one that the system has shown is tapped. */
    report: (kind: keyof typeof listeners, message: MockMessage) =>
      listeners[kind].forEach((listener) => listener(message)),
  };
});

jest.mock('expo-notifications', () => {
  // Stands for the phone's notification tray and badge. Tests read this same object, and the list
  // is emptied in place, so a reference to it stays valid.
  const phone = { shown: [] as { identifier: string; content: object }[], badge: 0 };
  const listeners = new Set<Function>();
  return {
    AndroidImportance: {},
    phone,
    requestPermissionsAsync: async () => ({ granted: true }),
    setNotificationHandler: () => {},
    setNotificationChannelAsync: async () => null,
    // Shows the notification at once, whatever trigger the request has. The whole request is kept,
    // because press later hands it to the listeners.
    scheduleNotificationAsync: async (request: (typeof phone.shown)[number]) => void phone.shown.push(request),
    dismissAllNotificationsAsync: async () => void phone.shown.splice(0),
    async setBadgeCountAsync(count: number) {
      phone.badge = count;
      // As Android does.
      if (count === 0) phone.shown.splice(0);
    },
    addNotificationResponseReceivedListener: (listener: Function) => listeners.add(listener),
    // Null means that no tapped notification started the app.
    getLastNotificationResponse: () => null,
    clearLastNotificationResponse: () => {},
    /** For tests: the shopper taps the notification that was shown last. */
    press: () => listeners.forEach((listener) => listener({ notification: { request: phone.shown.at(-1) } })),
  };
});

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

jest.mock('expo-splash-screen', () => ({ setOptions: jest.fn(), hide: jest.fn() }));

jest.mock('expo-in-app-updates', () => ({
  checkForUpdate: jest.fn(async () => ({ updateAvailable: false })),
  startUpdate: jest.fn(async () => true),
}));

/** A camera that has permission and sees nothing: tests call its view's `onBarcodeScanned`. */
jest.mock('expo-camera', () => ({
  CameraView: require('react-native').View,
  Camera: {
    getCameraPermissionsAsync: jest.fn(async () => ({ granted: true })),
    requestCameraPermissionsAsync: jest.fn(async () => ({ granted: false })),
  },
}));

// Listeners of all events share one set, and report picks those whose event name matches.
jest.mock('expo-speech-recognition', () => {
  const listeners = new Set<{ event: string; handler: Function }>();
  return {
    ExpoSpeechRecognitionModule: {
      isRecognitionAvailable: () => true,
      requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
      start: jest.fn(),
      stop: jest.fn(),
      abort: jest.fn(),
      setAudioSessionActiveIOS: jest.fn(),
      addListener(event: string, handler: Function) {
        // A new object for each call: the same handler added twice is called twice, and removing
        // one registration leaves the other.
        const listener = { event, handler };
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      },
    },
    /** For tests: emits an event of the recogniser. */
    report: (event: string, payload?: object) =>
      listeners.forEach((each) => each.event === event && each.handler(payload)),
  };
});

jest.mock('react-native-wallet-manager', () => ({ __esModule: true, default: { addPassFromUrl: jest.fn() } }));

jest.mock('react-native-zoom-toolkit', () => ({ Gallery: () => null }));

jest.mock('expo-store-review', () => ({
  isAvailableAsync: jest.fn(async () => true),
  requestReview: jest.fn(async () => {}),
}));

// Every instance gets the same two functions, so a test sees the calls of all instances through
// the module's own init and track.
jest.mock('mixpanel-react-native', () => {
  const init = jest.fn(async () => {});
  const track = jest.fn();
  return {
    Mixpanel: class {
      init = init;
      track = track;
    },
    /** For tests: the calls to product analytics. */
    init,
    track,
  };
});

// The rest of the module is real. The version stands after the spread, or the real value would
// overwrite it.
jest.mock('expo-device', () => ({ ...jest.requireActual('expo-device'), osVersion: '18.5' }));

jest.mock('react-native-fbsdk-next', () => ({
  AppEventsLogger: {
    logEvent: jest.fn(),
    AppEvents: { ViewedContent: 'fb_mobile_content_view' },
    AppEventParams: { Content: 'fb_content' },
  },
}));

// The factory runs when the module is first required, so on iOS that first import throws. Code
// shared by both platforms must not load it unconditionally.
jest.mock('@react-native-google-signin/google-signin', () => {
  if (require('react-native').Platform.OS === 'ios') throw new Error('iPhones have no such module');
  return { GoogleSignin: { configure: jest.fn(), hasPreviousSignIn: () => false } };
});

// Sentry's library keeps a timer running, which would keep Node from exiting.
jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  screenshotIntegration: () => ({ name: 'Screenshot' }),
  viewHierarchyIntegration: () => ({ name: 'ViewHierarchy' }),
  setTags: jest.fn(),
  captureMessage: jest.fn(),
  captureException: jest.fn(),
}));

/** Views that keep their props; when the app moves the map, the new region is reported at once. */
jest.mock('react-native-maps', () => {
  const { createElement, useImperativeHandle } = require('react');
  const { View } = require('react-native');
  function MockMap({ ref, ...props }: Record<string, any>) {
    // Moving the map calls the app's handler directly with the region it asked for. Without
    // dependencies, the handle is renewed on each render and so uses the latest handler.
    useImperativeHandle(ref, () => ({ animateToRegion: props.onRegionChangeComplete }));
    return createElement(View, props);
  }
  const redraw = jest.fn();
  function Marker({ ref, ...props }: Record<string, any>) {
    // Records the marker's label, because one function counts the redraws of all markers.
    useImperativeHandle(ref, () => ({ redraw: () => redraw(props.accessibilityLabel) }));
    // A marker is accessible by default; its own props come later and can change that.
    return createElement(View, { accessible: true, ...props });
  }
  return {
    ...{ __esModule: true, default: MockMap, Marker, Circle: View, Callout: View },
    /** For tests: the labels of the markers that were redrawn. */
    redraw,
  };
});

jest.mock('react-native-map-link', () => ({ showLocation: jest.fn(async () => null) }));

/** Denies permission, and never finds a position. */
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(async () => ({ granted: false, canAskAgain: false })),
  requestForegroundPermissionsAsync: jest.fn(async () => ({ granted: false, canAskAgain: false })),
  getCurrentPositionAsync: jest.fn(() => new Promise(() => {})),
  watchPositionAsync: jest.fn(() => new Promise(() => {})),
}));

/** Node has no layout: everything on a lazy page counts as near the viewport. */
jest.mock('@/components/LazySection/watchViewport', () => ({
  // Calls back before it returns, with a height of 1, so a section learns that it's near as soon
  // as it starts watching.
  watchViewport: (_view: unknown, _reach: number, onChange: (isNear: boolean, height: number) => void) =>
    onChange(true, 1),
}));

/** A plain view that keeps the viewer's props. */
jest.mock('react-native-pdf', () => ({ __esModule: true, default: 'Pdf' }));

/** A view that keeps its props. `methods` are those that the app may call on it. */
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle, useState } = require('react');
  // Shared by all web views: a call recorded here doesn't tell which of them received it.
  const methods = { goBack: jest.fn(), injectJavaScript: jest.fn(), reload: jest.fn() };
  function WebView({ ref, ...props }: Record<string, any>) {
    useImperativeHandle(ref, () => methods);
    const [hasFailed, setHasFailed] = useState(false);
    const onError = () => setHasFailed(true);
    // Stands after the spread, so this handler takes the place of one in the props. When a test
    // fires the error, the view renders what renderError returns as its child. It stays failed
    // until it's mounted anew, since the mocked reload changes nothing.
    return createElement(require('react-native').View, { ...props, onError }, hasFailed && props.renderError());
  }
  return { WebView, methods };
});

jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: { set: jest.fn(async () => true), clearAllStores: jest.fn(async () => true) },
}));
