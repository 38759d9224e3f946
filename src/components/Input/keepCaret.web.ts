const isSign = (character = '') => /\W/.test(character);

/** A browser sends the caret to the end when a mask changes the text: it goes back to where as much follows as before. */
export function keepCaret(event: object) {
  const { target: field } = event as { target: HTMLInputElement };
  // Fields for e-mail addresses don't tell.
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
