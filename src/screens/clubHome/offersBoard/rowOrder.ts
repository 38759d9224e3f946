const defaultOrder = ['PERSONALIZED_OFFERS', 'CLUB_OFFERS', 'ACTIVATABLE_OFFERS'];

/** Returns the rows from top to bottom, as the retailer configures them. Flash offers come first: they expire soon. */
export const rowOrder = (configured?: readonly (string | null)[] | null) => [
  ...new Set(['FLASH_OFFERS', ...(configured ?? defaultOrder).filter((key) => key !== null)]),
];
