/** Labels in the catalogue may or may not end in "*" and ":". The field decides what shows. */
export function labelText(text: string, required: boolean) {
  const name = text.replace(required ? /[:*]/g : /:/g, '');
  return name && name + (required ? '*:' : ':');
}
