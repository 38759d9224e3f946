import { CompositionColor } from '@/api/enums.generated';
import { useTheme } from '@/theme';

/** The retailer's second colour: of primary and secondary, the one that the app's look isn't built on. */
export function useAccent() {
  return useTheme().colors.client.composition === CompositionColor.PRIMARY
    ? ({ composition: CompositionColor.SECONDARY, variant: 'secondary' } as const)
    : ({ composition: CompositionColor.PRIMARY, variant: 'primary' } as const);
}
