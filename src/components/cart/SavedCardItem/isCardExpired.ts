/** A card is valid until the last day of its month, "MM/yyyy". Without a readable date it counts as valid. */
export function isCardExpired(expirationDate: string | null | undefined, now = new Date()) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d{4})$/.exec(expirationDate ?? '') ?? [];
  return month !== undefined && new Date(Number(year), Number(month)) <= now;
}
