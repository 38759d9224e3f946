let isPressed = false;
document.addEventListener('mousedown', () => (isPressed = true), true);
document.addEventListener('mouseup', () => (isPressed = false), true);

/**
 * In browsers a press takes the focus from a field as it begins. A message that appears then would push away what is
 * being pressed, and the click would miss it.
 */
export function afterPress(act: () => void) {
  if (isPressed) document.addEventListener('mouseup', () => setTimeout(act), { capture: true, once: true });
  else act();
}
