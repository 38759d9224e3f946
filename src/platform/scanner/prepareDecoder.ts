/** Phones have their own decoder. */
export function prepareDecoder() {}
