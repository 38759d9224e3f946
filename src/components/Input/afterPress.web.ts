let isPressed = false;
document.addEventListener('mousedown', () => (isPressed = true), true);
document.addEventListener('mouseup', () => (isPressed = false), true);

/**
 * Waits for the end of a press. In browsers, mouse down already blurs a field: an error message that appears then would
 * move what is being pressed, and the click would miss it.
 */
export function afterPress(act: () => void) {
  if (isPressed) document.addEventListener('mouseup', () => setTimeout(act), { capture: true, once: true });
  else act();
}
