/*
 * Pads its content by the device's safe area, except at an upper or lower edge that a header or
 * the tabs already cover. The hook returns zero for such an edge, which switches its padding off
 * here.
 */
import type { ReactNode } from 'react';
import { SafeAreaView as PlatformSafeAreaView } from 'react-native-safe-area-context';
import { useTheme, type Color } from '@/theme';
import { useUncoveredInsets } from './useUncoveredInsets';

interface SafeAreaViewProps {
  flex?: number;
  bg?: Color;
  children?: ReactNode;
}

/** Keeps its content clear of notches, corners and system bars. */
export function SafeAreaView({ flex = 1, bg = 'white', children }: SafeAreaViewProps) {
  const { palette } = useTheme();
  const { top, bottom } = useUncoveredInsets();
  const edges = {
    left: 'additive',
    right: 'additive',
    top: top ? 'additive' : 'off',
    bottom: bottom ? 'additive' : 'off',
  } as const;
  // A colour that isn't a key of the palette is used as it stands.
  return (
    <PlatformSafeAreaView edges={edges} style={{ flex, backgroundColor: palette[bg] ?? bg }}>
      {children}
    </PlatformSafeAreaView>
  );
}
