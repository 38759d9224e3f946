/** The slots of a loop: more than anyone swipes through in one go, but few enough for exact positions. */
const LOOP = 1000;

/** The number of slots side by side. The pages of a loop move along them, so it needs neither copies nor jumps. */
export const slotCount = (pages: number, isLoop: boolean) => (isLoop ? LOOP : pages);

/** The slot from which a page can move equally far in both directions. */
export const homeSlot = (page: number, pages: number, isLoop: boolean) =>
  isLoop ? page + pages * Math.floor(LOOP / 2 / pages) : page;

/** The slot of a page while `current` is in the middle: the nearest of those that belong to the page. */
export const slotOf = (page: number, current: number, pages: number, isLoop: boolean) =>
  isLoop ? page + pages * Math.round((current - page) / pages) : page;

/** Whether a loop has moved so far that it should go back to its home slot. */
export const isFarFromHome = (slot: number, isLoop: boolean) => isLoop && Math.abs(slot - LOOP / 2) > LOOP / 4;
