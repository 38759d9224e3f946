/** The number of slots in a loop: more than anyone swipes through in one go, but few enough for exact positions. */
const LOOP = 1000;

/** Returns the number of slots side by side. A loop's pages move along them, so it needs no jump after the last one. */
export const slotCount = (pages: number, isLoop: boolean) => (isLoop ? LOOP : pages);

/** Returns the slot from which a page can move equally far in both directions. */
export const homeSlot = (page: number, pages: number, isLoop: boolean) =>
  isLoop ? page + pages * Math.floor(LOOP / 2 / pages) : page;

/** Returns a page's slot while the slot `current` is in the middle: the nearest of those that belong to the page. */
export const slotOf = (page: number, current: number, pages: number, isLoop: boolean) =>
  isLoop ? page + pages * Math.round((current - page) / pages) : page;

/** Whether a loop has moved so far that it should go back to its home slot. */
export const isFarFromHome = (slot: number, isLoop: boolean) => isLoop && Math.abs(slot - LOOP / 2) > LOOP / 4;
