/*
 * Draws the chevron button that leaves a screen. A given `onPress` takes the press over entirely;
 * otherwise the button goes back in the surrounding navigation, but only while its screen has
 * focus.
 */
import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { IconButton } from '@/components/IconButton/IconButton';
import type { Color } from '@/theme';
import { translate } from '@/translations';

interface BackButtonProps {
  tintColor?: Color;
  /** Replaces going back. */
  onPress?: () => void;
}

export function BackButton({ tintColor, onPress }: BackButtonProps) {
  // Read from the context because `useNavigation` throws outside a navigator, where this button
  // can be rendered too.
  const navigation = use(NavigationContext);
  const goBack = () => {
    // A second quick press would close the next screen too.
    if (navigation?.isFocused()) navigation.goBack();
  };
  return (
    <IconButton
      testID="backButton"
      accessibilityLabel={translate('component.button.back')}
      iconName="chevron-left"
      iconSize="2xl"
      color={tintColor}
      justifyContent="flex-start"
      label="component.button.back"
      LabelProps={{ fontWeight: '400' }}
      onPress={onPress ?? goBack}
    />
  );
}
