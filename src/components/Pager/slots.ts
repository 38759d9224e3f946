/** Places for the pages of a loop: more than anyone swipes through in one go, few enough for exact positions. */
const LOOP = 1000;

/** How many places stand side by side. Pages of a loop move on through them, so it needs no copies and no jumps. */
export const slotCount = (pages: number, isLoop: boolean) => (isLoop ? LOOP : pages);

/** The place from which a page can go as far to the left as to the right. */
export const homeSlot = (page: number, pages: number, isLoop: boolean) =>
  isLoop ? page + pages * Math.floor(LOOP / 2 / pages) : page;

/** Where a page stands while `current` is in the middle: in the nearest of its places. */
export const slotOf = (page: number, current: number, pages: number, isLoop: boolean) =>
  isLoop ? page + pages * Math.round((current - page) / pages) : page;

/** Whether a loop has come so far that it should start again from home. */
export const isFarFromHome = (slot: number, isLoop: boolean) => isLoop && Math.abs(slot - LOOP / 2) > LOOP / 4;
