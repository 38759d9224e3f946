/** All landing pages have this id instead of a department's. */
export const LANDING_PAGE = '77777';
