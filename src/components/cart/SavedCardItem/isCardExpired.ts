/** Returns whether a card's last month, "MM/yyyy", is over. Without a readable date, the card counts as valid. */
export function isCardExpired(expirationDate: string | null | undefined, now = new Date()) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d{4})$/.exec(expirationDate ?? '') ?? [];
  return month !== undefined && new Date(Number(year), Number(month)) <= now;
}
