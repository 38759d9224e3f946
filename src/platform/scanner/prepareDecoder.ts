/** Phones bring their own. */
export function prepareDecoder() {}
