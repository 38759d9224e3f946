import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { headerEdge } from '@/components/BackButton/headerEdge';
import { IconButton } from '@/components/IconButton/IconButton';
import { useOnFocus } from '@/hooks/useOnFocus';
import type { RawColor } from '@/theme';
import { translate } from '@/translations';

/**
 * A modal closes the way it came: by a chevron that points down, or by a swipe while nothing covers it. While it has a
 * step of its own to take back, the chevron points left and does that. `onClose` hears of the chevron that closes,
 * not of the swipe or the back key.
 */
export function useModalHeader(onStepBack?: () => void, onClose?: () => void) {
  const navigation = useNavigation();

  useLayoutEffect(() => {
    const close = () => {
      if (!navigation.isFocused()) return;
      onClose?.();
      navigation.goBack();
    };
    navigation.setOptions({
      headerLeft: ({ tintColor }: { tintColor?: RawColor }) => (
        <View style={headerEdge}>
          <IconButton
            testID="backButton"
            accessibilityLabel={translate(onStepBack ? 'component.button.back' : 'component.button.close')}
            iconName={onStepBack ? 'chevron-left' : 'chevron-down'}
            iconSize="2xl"
            iconColor={tintColor ?? 'gray.800'}
            onPress={onStepBack ?? close}
          />
        </View>
      ),
    });
  }, [navigation, onStepBack, onClose]);

  useOnFocus(() => {
    navigation.setOptions({ gestureEnabled: true });
    return () => navigation.setOptions({ gestureEnabled: false });
  });
}
