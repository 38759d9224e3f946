import { Portal } from './Portal';
import type { LayerProps } from './types';
import { WhileFocused } from './WhileFocused';

/**
 * Renders its children above every screen. A dialog is hidden while another screen covers its own, as after a tap on a
 * notification or at the end of a session.
 */
export const Layer = (props: LayerProps) =>
  props.onBack ? (
    <WhileFocused>
      <Portal {...props} />
    </WhileFocused>
  ) : (
    <Portal {...props} />
  );
