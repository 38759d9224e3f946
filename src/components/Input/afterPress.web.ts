let isPressed = false;
document.addEventListener('mousedown', () => (isPressed = true), true);
document.addEventListener('mouseup', () => (isPressed = false), true);

/**
 * Runs `callback` after the current press. In browsers, mouse down already blurs a field: an error message that appears
 * then would move what is being pressed, and the click would miss it.
 */
export function afterPress(callback: () => void) {
  if (isPressed) document.addEventListener('mouseup', () => setTimeout(callback), { capture: true, once: true });
  else callback();
}
