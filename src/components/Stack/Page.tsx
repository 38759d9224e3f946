import { HeaderHeightContext } from '@react-navigation/elements';
import { NavigationProvider, type Descriptor } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Header, useHeaderHeight } from './Header';

interface PageProps {
  descriptor: Descriptor<NativeStackNavigationOptions, any, any>;
  /** The screen stays mounted, but hidden. */
  isCovered?: boolean;
}

/** A screen with its header. */
export function Page({ descriptor, isCovered = false }: PageProps) {
  const { options, route, navigation, render } = descriptor;
  const height = useHeaderHeight();
  return (
    <View aria-hidden={isCovered} style={[styles.page, isCovered && styles.covered]}>
      {options.headerShown && (
        <NavigationProvider route={route} navigation={navigation}>
          <Header options={options} />
        </NavigationProvider>
      )}
      <HeaderHeightContext value={options.headerShown ? height : 0}>
        <View style={styles.content}>{render()}</View>
      </HeaderHeightContext>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  // Keeps its size: with `display: 'none'`, a list that's refreshed meanwhile would measure its rows as 0 high.
  // `visibility` is for browsers that don't know `contentVisibility`.
  covered: { ...StyleSheet.absoluteFill, contentVisibility: 'hidden', visibility: 'hidden' } as unknown as ViewStyle,
  content: { flex: 1 },
});
