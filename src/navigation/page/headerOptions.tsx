/*
 * Builds the native stack's header options for a route from the theme and the retailer's
 * configuration. The hook reads both and returns a function, so that a caller can create options
 * for many routes without calling a hook for each. That function may hide the login's header, then
 * hands over to a plain function that picks the colours and assembles the title, background,
 * buttons and animation.
 */
import { CommonActions } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { CompositionColor } from '@/api/enums.generated';
import { BackButton } from '@/components/BackButton/BackButton';
import { headerButtonInset } from '@/components/BackButton/headerButtonInset';
import { Gradient } from '@/components/Gradient/Gradient';
import { TutorialButton } from '@/components/TutorialButton/TutorialButton';
import { navigationRef } from '@/navigation/navigationRef';
import type { RouteEntry } from '@/navigation/routerMap';
import { useApp } from '@/state/app/AppContext';
import { composeClientColors, useTheme, type AppTheme, type ColorPair } from '@/theme';
import { keyFromData, translate } from '@/translations';

/**
 * With `pop`, a screen of this name that is already in the stack is returned to, instead of a
 * second one being pushed.
 */
const open = (name: string) => navigationRef.dispatch(CommonActions.navigate(name, {}, { pop: true }));

/** Returns a function that creates a route's header options, in this retailer's colours. */
export function useHeaderOptions() {
  const theme = useTheme();
  const { configuration } = useApp();
  // Stays false until the configuration has loaded, and for any value other than true.
  const hasGradient = configuration?.enable_header_gradient === true;
  // The login has its own back button, on top of the retailer's background picture.
  const hasLoginPicture = Boolean(configuration?.consumerApp?.assets?.app?.colors?.authScreenConfig?.backgroundImage);
  // The header is switched off on a copy, so the route entry that was passed in stays unchanged.
  return (route: RouteEntry) =>
    headerOptions(
      route.name === 'auth' && hasLoginPicture ? { ...route, showHeader: false } : route,
      theme,
      hasGradient,
    );
}

/**
 * An undefined style makes the login's header fall back to the plain colours.
 */
const schemeStyles = {
  [CompositionColor.PRIMARY]: 'primary',
  [CompositionColor.SECONDARY]: 'secondary',
  [CompositionColor.MINIMAL]: undefined,
} as const;

function headerOptions(route: RouteEntry, theme: AppTheme, hasGradient: boolean): NativeStackNavigationOptions {
  // A route that doesn't ask for a header gets none.
  const { name, title, headerTitle: Title, headerRight, noHeaderLeft, showAsModal, showHeader = false } = route;
  const { colors, components, fonts } = theme;
  const { colorScheme } = components.header;
  const header = composeClientColors(colors, { colorScheme })!;
  // Used only as the first colour of the gradient.
  const dark = composeClientColors(colors, { colorScheme, schemeMode: 'dark' })!;

  const colorStyle = name === 'auth' ? schemeStyles[colorScheme] : route.colorStyle;
  const plain: ColorPair = { backgroundColor: colors.white, color: colors.gray[800] };
  // A title component takes precedence, then a colour style, then dark grey on white. For example,
  // the login without a title component gets the client's secondary colours under the SECONDARY
  // scheme, and the plain ones under MINIMAL.
  const { backgroundColor, color } = Title ? header : colorStyle ? colors.client[colorStyle] : plain;
  const text = translate(keyFromData(title ?? ''));

  return {
    headerShown: showHeader,
    title: text,
    headerTintColor: color,
    headerTitleStyle: {
      color,
      fontFamily: fonts.text.family,
      fontWeight: '600',
      fontSize: showAsModal ? fonts.text.sizes.md : fonts.text.sizes.lg,
    },
    // On phones, a background colour would cover the gradient.
    headerStyle: { backgroundColor: Title && hasGradient ? undefined : backgroundColor },
    ...(Title && {
      // The component replaces the title's text, so the wrapper carries that text as the heading's
      // accessible name. Without a text it is no heading at all, rather than one without a name.
      headerTitle: () => (
        <View {...(text !== '' && { role: 'heading', 'aria-level': 1, 'aria-label': text })}>
          <Title />
        </View>
      ),
      ...(hasGradient && {
        // This key is missing without a gradient. Code that merges these options into a screen's
        // existing ones has to clear an old background itself, as `BrandedScreen` does.
        headerBackground: () => (
          <Gradient
            colors={[dark.backgroundColor, header.backgroundColor]}
            style={[StyleSheet.absoluteFill, { width: '100%' }]}
          />
        ),
      }),
    }),
    headerLeft: noHeaderLeft
      ? undefined
      : () => (
          <View style={headerButtonInset}>
            <BackButton tintColor={color} />
          </View>
        ),
    headerRight:
      headerRight &&
      (() => (
        <View style={headerButtonInset}>
          <TutorialButton color={header.color} onPress={() => open(headerRight)} />
        </View>
      )),
    // Without a `presentation` of its own, a screen that's opened from a modal is above it on iPhones too, not beneath.
    ...(showAsModal ? { presentation: 'modal', animation: 'slide_from_bottom' } : { animation: 'slide_from_right' }),
  };
}
