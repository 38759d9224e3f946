import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { headerButtonInset } from '@/components/BackButton/headerButtonInset';
import { IconButton } from '@/components/IconButton/IconButton';
import { useOnFocus } from '@/hooks/useOnFocus';
import type { RawColor } from '@/theme';
import { translate } from '@/translations';

/**
 * Lets the shopper close a modal by a chevron that points down, or by a swipe while nothing covers the modal. With
 * `onStepBack`, the chevron points left and calls that instead. `onClose` only runs for the chevron, not for the swipe
 * or the back button.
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
        <View style={headerButtonInset}>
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
