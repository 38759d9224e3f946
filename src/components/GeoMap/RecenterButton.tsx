/*
 * Draws a raised button at the right side of a map and leaves the move itself to the caller.
 */
import { IconButton } from '@/components/IconButton/IconButton';
import { translate } from '@/translations';

interface RecenterButtonProps {
  /**
   * Must clear the map's other controls. In browsers it's 112: a margin of 12, two zoom buttons of
   * 44 and a gap of 12.
   */
  top: number;
  onPress: () => void;
}

/** Moves a map back to the shopper's position. */
export const RecenterButton = ({ top, onPress }: RecenterButtonProps) => (
  <IconButton
    iconName="location-crosshairs"
    accessibilityLabel={translate('component.map_view.recenter')}
    position="absolute"
    top={top}
    right={12}
    size={44}
    hitSlop={0}
    borderRadius={8}
    bg="white"
    style={RAISED}
    onPress={onPress}
  />
);

const RAISED = { boxShadow: '0 1px 4px #0004' };
