/*
 * Draws one tab of the bar: an icon or logo in a disc, with the title below. Two animated values,
 * both 0 at rest and 1 when selected, drive the change: `focus` enlarges the tab and fills the
 * disc, while `lift` raises the whole. They start at their final values, and an effect moves them
 * together whenever `selected` changes. The colours come from the theme and switch at once.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { CompositionColor, MenuButtonIconType } from '@/api/enums.generated';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { MenuIcon } from '@/navigation/MenuIcon';
import type { MenuButton } from '@/navigation/router/menu';
import { useApp } from '@/state/app/AppContext';
import { composeClientColors, invertComposeColors, useTheme } from '@/theme';
import { useNativeDriver } from '@/utils/nativeDriver';

const growEasing = Easing.bezier(0.8, 0.17, 0.15, 0.69);
/** Overshoots a little. */
const liftEasing = Easing.bezier(0.4, 1, 0.27, 1.4);

/**
 * The disc and the label use `base`, the filled circle and the icon on it `selected`, and an icon
 * at rest `icon`. Reversing the scheme sets the circle off from the bar, except with the minimal
 * scheme, which takes the client's own composition instead. Each result may be undefined, hence
 * the optional access here and below.
 */
function useTabColors() {
  const { colors, components } = useTheme();
  const { colorScheme } = components.tabMenu;
  const { MINIMAL } = CompositionColor;
  const inverted = { componentColorScheme: colorScheme, themeModel: MINIMAL, revert: true };
  return {
    base: composeClientColors(colors, { colorScheme, schemeMode: 'dark' }),
    selected: composeClientColors(
      colors,
      colorScheme === MINIMAL ? { colorScheme: colors.client.composition } : { colorScheme, reverseScheme: true },
    ),
    icon: invertComposeColors(colors, inverted)?.backgroundColor,
  };
}

/**
 * The first three fields have the names of the menu button's, so that `TabBar` can spread a button
 * into the props.
 */
interface ButtonTabProps extends Pick<MenuButton, 'icon' | 'iconType' | 'link'> {
  title: string;
  testID: string;
  selected: boolean;
  /** The width before it grows into the bar's free space: 0 for equal tabs, "auto" for that of the label. */
  flexBasis: 0 | 'auto';
  onPress: () => void;
}

/** A tab that rises out of the bar while its screen shows. */
export function ButtonTab({ icon, iconType, link, title, testID, selected, flexBasis, onPress }: ButtonTabProps) {
  const { configuration } = useApp();
  const colors = useTabColors();
  // With reduced motion the same animation runs in no time, so the tab still ends up in the right
  // place.
  const duration = useReducedMotion() ? 0 : 400;
  // The initialiser runs once per mounted tab, so later renders keep the same value and a running
  // animation isn't lost.
  const [focus] = useState(() => new Animated.Value(selected ? 1 : 0));
  const [lift] = useState(() => new Animated.Value(selected ? 1 : 0));

  const wasSelected = useRef(selected);
  useEffect(() => {
    // A tab that has just mounted is in place already: even an animation that moves nothing renders every frame.
    if (selected === wasSelected.current) return;
    // Remembered before the start, so that a rerun of the effect for another reason, such as a
    // changed `duration`, doesn't animate again.
    wasSelected.current = selected;
    const timing = { toValue: selected ? 1 : 0, duration, useNativeDriver };
    // Both take equally long and differ only in their easing, so the tab grows evenly while it
    // rises slightly too far and settles.
    Animated.parallel([
      Animated.timing(focus, { ...timing, easing: growEasing }),
      Animated.timing(lift, { ...timing, easing: liftEasing }),
    ]).start();
  }, [selected, duration, focus, lift]);

  const { enable_bottom_menu_icon: hasLogo, consumerApp } = configuration ?? {};
  // Only the club's home can show the logo, and only if the configuration turns it on and has an
  // image. Otherwise this is undefined and the button's icon shows.
  const logo = hasLogo && link === 'club_home' ? consumerApp?.assets?.app?.images?.roundedLogoImage : undefined;
  // The range also applies halfway: at 0.5 the tab is 1.1 times its size.
  const scale = focus.interpolate({ inputRange: [0, 1], outputRange: [1, 1.2] });
  // At rest the tab sits 10 lower. As the range isn't clamped, the overshoot of `liftEasing` takes
  // it briefly above 0.
  const translateY = lift.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  // The border has the colour of the disc, so it shows as a ring around the coloured circle, which
  // fills only the space within: 50 less twice 4 is 42.
  const disc = { backgroundColor: colors.base?.backgroundColor, borderColor: colors.base?.backgroundColor };

  return (
    <Touchable
      role="tab"
      aria-selected={selected}
      accessibilityLabel={title}
      testID={testID}
      onPress={onPress}
      pressedOpacity={1}
      flexBasis={flexBasis}
      flexGrow={1}
      flexShrink={1}
      alignItems="center"
      justifyContent="center"
    >
      <Animated.View style={[styles.tab, { transform: [{ scale }, { translateY }] }]}>
        <Animated.View style={[styles.disc, disc]}>
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              styles.circle,
              {
                backgroundColor: logo ? 'transparent' : colors.selected?.backgroundColor,
                transform: [{ scale: focus }],
              },
            ]}
          />
          {logo ? (
            <Image alt="" source={{ uri: logo }} resizeMode="cover" size="100%" />
          ) : (
            <MenuIcon
              icon={icon}
              // A button without a type shows a glyph here, but not in the drawer.
              iconType={iconType ?? MenuButtonIconType.EXTERNAL}
              color={selected ? colors.selected?.color : colors.icon}
              size="xl"
              pictureSize={18}
            />
          )}
        </Animated.View>
        <Text raw fontSize="xs" color={colors.base?.color} numberOfLines={1} maxFontSizeMultiplier={1.15}>
          {title}
        </Text>
      </Animated.View>
    </Touchable>
  );
}

/**
 * `overflow: 'hidden'` on the disc cuts a square logo to its round shape.
 */
const styles = StyleSheet.create({
  tab: { flexGrow: 1, maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 50,
    height: 50,
    // So that a tab with a short label is at least 44 wide, but no wider if others need the space.
    marginHorizontal: -3,
    borderRadius: 24,
    borderWidth: 4,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  circle: { borderRadius: 48 },
});
