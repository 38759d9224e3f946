/** The catalogue's labels come with and without their signs; the field decides which ones it shows. */
export function labelText(text: string, required: boolean) {
  const name = text.replace(required ? /[:*]/g : /:/g, '');
  return name && name + (required ? '*:' : ':');
}
