const byDefault = ['PERSONALIZED_OFFERS', 'CLUB_OFFERS', 'ACTIVATABLE_OFFERS'];

/** The board's rows from top to bottom, as the retailer wants them. Flash offers can't wait. */
export const rowOrder = (configured?: readonly (string | null)[] | null) => [
  ...new Set(['FLASH_OFFERS', ...(configured ?? byDefault).filter((key) => key !== null)]),
];
