const isSign = (character = '') => /\W/.test(character);

/** Browsers send the caret to the end when a mask changes the text. This puts it back before what followed it. */
export function keepCaret(event: object) {
  const { target: field } = event as { target: HTMLInputElement };
  // Browsers don't tell the caret's place in a field for e-mail addresses.
  if (field.selectionEnd === null) return;
  const typed = field.value;
  let following = [...typed.slice(field.selectionEnd)].filter((character) => !isSign(character)).length;

  queueMicrotask(() => {
    if (field.value === typed) return;
    let caret = field.value.length;
    while (following > 0 && caret > 0) if (!isSign(field.value[--caret])) following--;
    field.setSelectionRange(caret, caret);
  });
}
