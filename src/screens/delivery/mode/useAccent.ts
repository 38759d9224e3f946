import { CompositionColor } from '@/api/enums.generated';
import { useTheme } from '@/theme';

/** Returns the accent colour: the retailer's primary or secondary one, whichever the theme isn't based on. */
export function useAccent() {
  return useTheme().colors.client.composition === CompositionColor.PRIMARY
    ? ({ composition: CompositionColor.SECONDARY, variant: 'secondary' } as const)
    : ({ composition: CompositionColor.PRIMARY, variant: 'primary' } as const);
}
