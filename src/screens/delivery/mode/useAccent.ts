import { CompositionColor } from '@/api/enums.generated';
import { useTheme } from '@/theme';

/** The accent colour: whichever of the retailer's primary and secondary colours the app's theme isn't based on. */
export function useAccent() {
  return useTheme().colors.client.composition === CompositionColor.PRIMARY
    ? ({ composition: CompositionColor.SECONDARY, variant: 'secondary' } as const)
    : ({ composition: CompositionColor.PRIMARY, variant: 'primary' } as const);
}
