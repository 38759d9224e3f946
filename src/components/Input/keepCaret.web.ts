/** A browser sends the caret to the end when a mask changes the text: it goes back to where it was, seen from there. */
export function keepCaret(event: object) {
  const { target: field } = event as { target: HTMLInputElement };
  // Fields for e-mail addresses don't tell.
  if (field.selectionEnd === null) return;
  const typed = field.value;
  const fromEnd = typed.length - field.selectionEnd;
  queueMicrotask(() => {
    if (field.value === typed) return;
    const caret = Math.max(0, field.value.length - fromEnd);
    field.setSelectionRange(caret, caret);
  });
}
