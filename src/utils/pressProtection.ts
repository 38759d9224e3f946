/** What React Native's host instances have of the DOM's `Node`. */
interface HostNode {
  isConnected: boolean;
  contains: (node: HostNode) => boolean;
}

let touched: HostNode | undefined;

/**
 * Handlers for a view around the app. On iPhones, any scroll view that moves would end the shopper's press, even a
 * banner that moves by itself far from the finger. With them, only a scroll view under the finger does.
 */
export const pressProtection = {
  onTouchStartCapture(event: { target: unknown }) {
    touched = event.target as HostNode;
  },
  onScrollShouldSetResponderCapture(event: { target: unknown; stopPropagation: () => void }) {
    // A view that has gone since it was touched is inside none, not even the one that the finger moves.
    if (touched?.isConnected && !(event.target as HostNode).contains(touched)) event.stopPropagation();
    return false;
  },
};
