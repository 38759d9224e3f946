/*
 * Builds a plain object with the sizes, colours and schemes of the kit's components from the
 * parsed colours and the retailer's choices by component. Buttons and tags take finished colour
 * pairs straight from `colors`, whereas the other configurable components only get the name of a
 * scheme, which code such as `useHeaderScheme` later turns into colours. The header's scheme is
 * settled first, because shortcuts and triggers fall back on it.
 */
import { AppComponent, CompositionColor } from '@/api/enums.generated';
import type { Colors, ConfiguredColors } from './colors';

type Composition = NonNullable<ConfiguredColors['composition']>['components'];

/** The look of the kit's components for this retailer. */
export function parseComponents({
  compositionComponents = [],
  colors,
}: {
  compositionComponents?: Composition;
  colors: Colors;
}) {
  const { client, gray } = colors;
  const scheme = (name: AppComponent, fallback: CompositionColor) => {
    // The first entry with this name wins if there are duplicates. No entry and an entry with a
    // null value both end in the fallback.
    const chosen = compositionComponents.find((component) => component.name === name)?.value;
    // The back end may send values that are newer than this app.
    return { colorScheme: chosen && Object.hasOwn(CompositionColor, chosen) ? chosen : fallback };
  };
  const { MINIMAL, PRIMARY } = CompositionColor;
  // Shortcuts and triggers without a choice of their own inherit the checked result: a header of
  // SECONDARY makes them SECONDARY, while an unknown value has already become PRIMARY here.
  const header = scheme(AppComponent.HEADER, PRIMARY);

  return {
    button: {
      sizes: {
        xs: { height: 28, paddingHorizontal: 4 },
        sm: { height: 32, paddingHorizontal: 12 },
        md: { height: 40, paddingHorizontal: 16 },
        lg: { height: 48, paddingHorizontal: 16 },
      },
      variants: {
        primary: client.primary,
        secondary: client.secondary,
        disabled: { backgroundColor: '#d3d3d3', color: '#7b7b7b' },
        cancel: {
          backgroundColor: '#fff',
          color: '#797878',
          borderColor: '#707070',
          borderWidth: 1,
          borderRadius: 8,
        },
      },
    },
    iconButton: { variants: { form: { backgroundColor: gray[200], color: gray[800] } } },
    tag: {
      sizes: {
        xs: { height: 20, paddingHorizontal: 6 },
        sm: { height: 24, paddingHorizontal: 8 },
        md: { height: 32, paddingHorizontal: 10 },
      },
      variants: {
        primary: client.primary,
        secondary: client.secondary,
        default: { backgroundColor: gray[100], color: gray[500] },
      },
    },
    accordion: { backgroundColor: '#fff', borderColor: '#E5E5E5' },
    header,
    productCards: scheme(AppComponent.PRODUCT_CARD, PRIMARY),
    departmentsCarousel: scheme(AppComponent.DEPARTMENTS_CAROUSEL, PRIMARY),
    banners: scheme(AppComponent.BANNERS, PRIMARY),
    drawerMenu: scheme(AppComponent.SIDE_MENU, MINIMAL),
    offerGradient: scheme(AppComponent.OFFER_GRADIENT, MINIMAL),
    shortcuts: scheme(AppComponent.SHORTCUTS, header.colorScheme),
    tabMenu: scheme(AppComponent.BOTTOM_MENU, MINIMAL),
    triggers: scheme(AppComponent.TRIGGERS, header.colorScheme),
    featuredTitle: scheme(AppComponent.FEATURED_TITLE, MINIMAL),
    raffleDetailHeader: scheme(AppComponent.RAFFLE_DETAIL_HEADER, MINIMAL),
  } as const;
}

/**
 * Inferred from the returned object, so a component added there reaches `AppTheme` without a
 * second declaration.
 */
export type ThemeComponents = ReturnType<typeof parseComponents>;
