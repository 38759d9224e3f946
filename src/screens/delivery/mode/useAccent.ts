import { CompositionColor } from '@/api/enums.generated';
import { useTheme } from '@/theme';

/** The retailer's colour that doesn't lead its look. */
export function useAccent() {
  return useTheme().colors.client.composition === CompositionColor.PRIMARY
    ? ({ composition: CompositionColor.SECONDARY, variant: 'secondary' } as const)
    : ({ composition: CompositionColor.PRIMARY, variant: 'primary' } as const);
}
