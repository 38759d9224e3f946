type Text = string | null | undefined;

const normalize = (text: Text) => (text ?? '').trim().toUpperCase();

/** Ignores case and the spaces around a text: the back end may store what it gets without them, or in capitals. */
export const isSameText = (one: Text, other: Text) => normalize(one) === normalize(other);
