import { getDefaultHeaderHeight } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/Text/Text';
import { Landmark } from './Landmark';

export function useHeaderHeight() {
  const { top } = useSafeAreaInsets();
  return getDefaultHeaderHeight(useWindowDimensions(), false, top);
}

/** A copy of the native header for where there is none: in browsers and above the tabs. */
export function Header({ options }: { options: NativeStackNavigationOptions }) {
  const { top } = useSafeAreaInsets();
  const height = useHeaderHeight();
  const { title = '', headerTitle, headerTitleStyle, headerTintColor: tintColor, headerStyle } = options;

  return (
    <Landmark>
      <View style={[styles.bar, { height, paddingTop: top }, headerStyle]}>
        {options.headerBackground?.()}
        <View style={styles.side}>{options.headerLeft?.({ tintColor, canGoBack: true })}</View>
        {typeof headerTitle === 'function' ? (
          headerTitle({ children: title, tintColor })
        ) : title === '' ? null : (
          <Text
            raw
            role="heading"
            aria-level={1}
            numberOfLines={1}
            // Gives it a line height that's large enough for the size in `headerTitleStyle`.
            fontSize="lg"
            flexShrink={1}
            style={headerTitleStyle}
          >
            {title}
          </Text>
        )}
        <View style={[styles.side, styles.right]}>{options.headerRight?.({ tintColor, canGoBack: true })}</View>
      </View>
    </Landmark>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  // Both sides are equally wide while there's room. A long title is truncated before it reaches a button.
  side: { flexGrow: 1, flexBasis: 0, minWidth: 'auto', alignItems: 'flex-start' },
  right: { alignItems: 'flex-end', paddingLeft: 4 },
});
