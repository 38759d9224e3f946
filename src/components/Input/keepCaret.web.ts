const isSeparator = (character = '') => /\W/.test(character);

/**
 * Browsers move the caret to the end when a mask changes the text. This puts it back in front of the characters that
 * followed it.
 */
export function keepCaret(event: object) {
  const { target: field } = event as { target: HTMLInputElement };
  // Browsers don't expose the caret position in an e-mail field.
  if (field.selectionEnd === null) return;
  const typed = field.value;
  let following = [...typed.slice(field.selectionEnd)].filter((character) => !isSeparator(character)).length;

  queueMicrotask(() => {
    if (field.value === typed) return;
    let caret = field.value.length;
    while (following > 0 && caret > 0) if (!isSeparator(field.value[--caret])) following--;
    field.setSelectionRange(caret, caret);
  });
}
