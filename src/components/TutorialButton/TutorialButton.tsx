import { IconButton } from '@/components/IconButton/IconButton';
import type { Color } from '@/theme';
import { translate } from '@/translations';

interface TutorialButtonProps {
  onPress: () => void;
  color?: Color;
}

/** The question mark in a screen's header. It opens an explanation of the screen. */
export const TutorialButton = ({ onPress, color = 'white' }: TutorialButtonProps) => (
  <IconButton
    iconName="circle-question"
    iconSize="3xl"
    color={color}
    testID="tutorial_button"
    accessibilityLabel={translate('screen.tutorial.title')}
    pr="t1/2"
    onPress={onPress}
  />
);
