/*
 * Builds the native stack options for the header of a selection list. The cancel handler comes
 * from the selection context, the font from the theme and the colours from the header scheme, so a
 * change in one of these gives new options on the next render.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { headerButtonInset } from '@/components/BackButton/headerButtonInset';
import { IconButton } from '@/components/IconButton/IconButton';
import { sharedHeaderOptions } from '@/components/Stack/sharedHeaderOptions';
import { useHeaderScheme, useTheme } from '@/theme';
import { useSelectStore } from './SelectStoreContext';

/** Returns the header options of the first list, whose button cancels the selection. */
export function useHeader(): NativeStackNavigationOptions {
  const { onBack } = useSelectStore();
  const { fonts } = useTheme();
  const { backgroundColor, color } = useHeaderScheme();
  // The shared options are spread first, so that those below win where both set the same key.
  return {
    ...sharedHeaderOptions,
    headerShown: true,
    headerStyle: { backgroundColor },
    headerTintColor: color,
    headerTitleStyle: { color, fontFamily: fonts.text.family, fontSize: fonts.text.sizes.lg, fontWeight: '500' },
    // Stands where the stack would put its own back button, so a press runs the context's onBack.
    headerLeft: () => (
      <View style={headerButtonInset}>
        <IconButton
          testID="selectStore_closeButton"
          accessibilityLabel="Close selection"
          iconName="chevron-down"
          iconSize="2xl"
          color={color}
          onPress={onBack}
        />
      </View>
    ),
  };
}
