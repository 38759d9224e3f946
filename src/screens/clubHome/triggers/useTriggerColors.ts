/*
 * Composes the colours of the trigger cards from the theme's scheme, with `PRIMARY` as the minimal
 * fallback.
 */
import { CompositionColor } from '@/api';
import { useColorScheme, useTheme } from '@/theme';

export function useTriggerColors() {
  const { colorScheme } = useTheme().components.triggers;
  return useColorScheme().composeClientColors({ colorScheme, minimalFallback: CompositionColor.PRIMARY })!;
}
