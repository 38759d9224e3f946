/** Ends a label in ":", or in "*:" if the field is required, whether or not the translation already does. */
export function labelText(text: string, required: boolean) {
  const name = text.replace(required ? /[:*]/g : /:/g, '');
  return name && name + (required ? '*:' : ':');
}
