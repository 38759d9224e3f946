/** Splits a distance in metres into number and unit. Above 1000 m, it's in whole kilometres. */
export const distanceParts = (metres: number): [number: string, unit: string] =>
  metres > 1000 ? [String(Math.round(metres / 1000)), 'km'] : [String(metres), 'm'];
