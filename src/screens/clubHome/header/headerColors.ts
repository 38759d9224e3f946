import { CompositionColor } from '@/api/enums.generated';
import type { AppTheme, RawColor } from '@/theme';

interface HeaderOptions {
  hasGradient: boolean;
  /** Without banners at its lower end, the header doesn't fade into the page. */
  hasNoBanners: boolean;
}

/** Returns the colours of the header's gradient, from top to bottom. */
export function headerColors(
  { colors, components }: Pick<AppTheme, 'colors' | 'components'>,
  { hasGradient, hasNoBanners }: HeaderOptions,
): readonly [RawColor, RawColor, ...RawColor[]] {
  const { colorScheme } = components.header;
  if (colorScheme === CompositionColor.MINIMAL) return [colors.white, colors.white];

  const role = colorScheme === CompositionColor.PRIMARY ? 'primary' : 'secondary';
  const [dark, plain, light] = ([`${role}Dark`, role, `${role}Light`] as const).map(
    (name) => colors.client[name].backgroundColor,
  ) as [RawColor, RawColor, RawColor];
  const page = hasNoBanners ? [] : [colors.backgroundDefault];
  return hasGradient ? [dark, plain, light, ...page] : [plain, plain, plain, ...page];
}
