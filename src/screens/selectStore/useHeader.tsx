import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { headerEdge } from '@/components/BackButton/headerEdge';
import { IconButton } from '@/components/IconButton/IconButton';
import { plainHeader } from '@/components/Stack/plainHeader';
import { useHeaderScheme, useTheme } from '@/theme';
import { useSelectStore } from './SelectStoreContext';

/** The header of the first list, whose button gives the selection up. */
export function useHeader(): NativeStackNavigationOptions {
  const { onBack } = useSelectStore();
  const { fonts } = useTheme();
  const { backgroundColor, color } = useHeaderScheme();
  return {
    ...plainHeader,
    headerShown: true,
    headerStyle: { backgroundColor },
    headerTintColor: color,
    headerTitleStyle: { color, fontFamily: fonts.text.family, fontSize: fonts.text.sizes.lg, fontWeight: '500' },
    headerLeft: () => (
      <View style={headerEdge}>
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
