import CookieManager from '@preeternal/react-native-cookie-manager';
import { getForegroundPermissionsAsync } from 'expo-location';
import { useImperativeHandle, useRef, useState } from 'react';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- explains the system's own prompt
import { Alert, PermissionsAndroid, Platform, StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebPageProps, WebView } from './types';

export type { WebPageHandle } from './types';

const clearStorageScript = `
  localStorage.clear();
  sessionStorage.clear();
  document.cookie.split(';').forEach(function (cookie) {
    document.cookie = cookie.split('=')[0].trim() + '=;expires=' + new Date().toUTCString() + ';path=/';
  });
  true;
`;

function Page({ ref, url, title, isPartner, canLoad, onLeave, renderFailure }: WebPageProps) {
  const view = useRef<NativeWebView<object>>(null);
  const canGoBack = useRef(false);
  const [remounts, setRemounts] = useState(0);
  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
    clearStorage: () => view.current?.injectJavaScript(clearStorageScript),
    release: async () => {},
  }));
  const updateCanGoBack = (state: { canGoBack: boolean }) => void (canGoBack.current = state.canGoBack);

  return (
    // On Android the keyboard covers part of an edge-to-edge window, and so perhaps the page's focused field.
    <KeyboardAvoidingView behavior="padding" automaticOffset enabled={Platform.OS === 'android'} style={{ flex: 1 }}>
      <NativeWebView<object>
        key={remounts}
        ref={view}
        testID="webPage"
        accessibilityLabel={title}
        source={{ uri: url, headers: { isApp: 'yes' } }}
        // URLs that aren't on this list would be opened outside the app, without the check below.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          if (canLoad(url) || url === 'about:blank' || url === 'about:srcdoc') return true;
          // Android doesn't say which frame the request is from.
          if (isTopFrame !== false) onLeave(url);
          return false;
        }}
        // A new window would escape the check above.
        setSupportMultipleWindows={false}
        geolocationEnabled={isPartner}
        thirdPartyCookiesEnabled={isPartner}
        // While the app is in the background, the system may kill the page's process, which leaves the view blank.
        // Android's view is then unusable and has to be remounted.
        onContentProcessDidTerminate={() => view.current?.reload()}
        onRenderProcessGone={() => setRemounts(remounts + 1)}
        startInLoadingState
        // The default error page is in English and has no retry.
        renderError={() => (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: 'white' }]}>
            {renderFailure(() => view.current?.reload())}
          </View>
        )}
        allowsBackForwardNavigationGestures
        onLoadProgress={({ nativeEvent }) => updateCanGoBack(nativeEvent)}
        onNavigationStateChange={updateCanGoBack}
      />
    </KeyboardAvoidingView>
  );
}

export const webView: WebView = {
  Page,
  async setCookie(url, name, value) {
    // Only the sandbox is reached without HTTPS.
    const secure = url.startsWith('https:');
    await CookieManager.set(url, { name, value, path: '/', secure }, { iosCookieStore: 'webKit' });
  },
  clearCookies: async () => void (await CookieManager.clearAllStores()),
  async requestLocationPermission({ title, message, buttonPositive }) {
    if (Platform.OS !== 'android') return;
    const { status, canAskAgain, android } = await getForegroundPermissionsAsync();
    if (android?.accuracy === 'fine') return;
    // Android only expects a reason after a refusal.
    if (status === 'denied' && canAskAgain) {
      await new Promise<void>((resolve) =>
        Alert.alert(title, message, [{ text: buttonPositive, onPress: () => resolve() }], { onDismiss: resolve }),
      );
    }
    // Android 12 ignores a request for the exact location alone. This doesn't use Expo's function: the page may request
    // the permission at the same time, which would leave Expo's request pending for ever, and every later one behind
    // it.
    const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PermissionsAndroid.PERMISSIONS;
    await PermissionsAndroid.requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  },
};
