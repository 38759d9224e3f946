import { useState, type ReactNode } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { requiredContext } from '@/utils/requiredContext';
import { useNativeDriver } from '@/utils/nativeDriver';

export interface CollapseProps {
  /** A translation key. */
  title: string;
  /** Replaces the title while it's open. */
  closeTitle?: string;
  hasIcon?: boolean;
  isInitialOpen?: boolean;
  /** Where the content is, relative to the header. */
  contentLocation?: 'top' | 'bottom';
  testID?: string;
  accessibilityLabel?: string;
  children?: ReactNode;
}

const instant = { duration: 0 };

function useCollapseState({
  title,
  closeTitle,
  hasIcon = true,
  isInitialOpen = false,
  contentLocation = 'bottom',
  testID,
  accessibilityLabel,
}: CollapseProps) {
  const reduceMotion = useReducedMotion();
  const [open, setOpen] = useState(isInitialOpen);
  const [isAnimating, setIsAnimating] = useState(false);
  const [contentHeight, setContentHeight] = useState(0);
  const [rotation] = useState(() => new Animated.Value(open ? 1 : 0));
  const [height] = useState(() => new Animated.Value(open ? 1 : 0));

  const toggleCollapse = () => {
    const toValue = open ? 0 : 1;
    setOpen(!open);
    setIsAnimating(true);
    const rotationConfig = {
      toValue,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver,
      ...(reduceMotion && instant),
    };
    Animated.timing(rotation, rotationConfig).start();
    const heightConfig = { toValue, duration: 400, useNativeDriver: false, ...(reduceMotion && instant) };
    // `finished` is false if another press has interrupted this animation.
    Animated.timing(height, heightConfig).start(({ finished }) => finished && setIsAnimating(false));
  };

  return {
    open,
    toggleCollapse,
    iconSpinAnimation: rotation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }),
    /** The content's maximum height during the animation. Afterwards it has none, so that the content can grow. */
    heightAnimation: isAnimating
      ? height.interpolate({ inputRange: [0, 1], outputRange: [0, contentHeight] })
      : undefined,
    displayValue: open || isAnimating ? ('flex' as const) : ('none' as const),
    /** Hidden content measures 0, but the next opening needs the height that it had. */
    onContentLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      setContentHeight(nativeEvent.layout.height || contentHeight),
    title: (open && closeTitle) || title,
    hasIcon,
    contentLocation,
    testID,
    accessibilityLabel,
  };
}

export const [CollapseContext, useCollapse] = requiredContext<ReturnType<typeof useCollapseState>>('CollapseProvider');

export const CollapseProvider = (props: CollapseProps) => (
  <CollapseContext value={useCollapseState(props)}>{props.children}</CollapseContext>
);
