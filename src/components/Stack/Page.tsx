import { HeaderHeightContext } from '@react-navigation/elements';
import { NavigationProvider, type Descriptor } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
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
  covered: { display: 'none' },
  content: { flex: 1 },
});
