/*
 * Checks which slot each page gets, in loops of several lengths and without a loop.
 */
import { homeSlot, slotOf } from './slots';

test.each([2, 3, 4, 7])('in a loop of %i pages, each has its own slot near the middle one', (pages) => {
  for (const slot of [homeSlot(0, pages, true), homeSlot(pages - 1, pages, true), 250, 751]) {
    const slots = Array.from({ length: pages }, (_, page) => slotOf(page, slot, pages, true));
    expect(new Set(slots).size).toBe(pages);
    // Two pages can't fill three slots, so for them just the current slot is required.
    expect(slots).toEqual(expect.arrayContaining(pages > 2 ? [slot - 1, slot, slot + 1] : [slot]));
    // A slot's remainder gives its page: with 3 pages, slot 751 belongs to page 1.
    expect(slots.map((pageSlot) => pageSlot % pages)).toEqual(slots.map((_, page) => page));
  }
});

test('without a loop each page keeps its slot', () => {
  expect([0, 1, 2].map((page) => slotOf(page, 2, 3, false))).toEqual([0, 1, 2]);
  expect(homeSlot(2, 3, false)).toBe(2);
});
