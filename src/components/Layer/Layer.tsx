import { Surface } from './Surface';
import type { LayerProps } from './types';
import { WhileFocused } from './WhileFocused';

/**
 * Draws its children above every screen. A dialog goes while another screen covers its own, as when a message is tapped
 * or the session ends.
 */
export const Layer = (props: LayerProps) =>
  props.onBack ? (
    <WhileFocused>
      <Surface {...props} />
    </WhileFocused>
  ) : (
    <Surface {...props} />
  );
