/** Metres as a number over its unit: whole kilometres from the second on. */
export const shownDistance = (metres: number): [number: string, unit: string] =>
  metres > 1000 ? [String(Math.round(metres / 1000)), 'km'] : [String(metres), 'm'];
