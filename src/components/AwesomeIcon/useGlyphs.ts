import { useSyncExternalStore } from 'react';
import type { FindGlyph } from './glyphs';

let findGlyph: FindGlyph | undefined;
let isLoading = false;
const waiting = new Set<() => void>();

async function load() {
  isLoading = true;
  try {
    ({ findGlyph } = await import('./glyphs'));
    waiting.forEach((redraw) => redraw());
  } catch {
    // No network for the file: the next icon to be drawn asks again.
  }
  isLoading = false;
}

function subscribe(redraw: () => void) {
  waiting.add(redraw);
  if (!findGlyph && !isLoading) void load();
  return () => void waiting.delete(redraw);
}

/** The table of all icons comes in a file of its own, after the first texts are there. */
export const useGlyphs = () => useSyncExternalStore(subscribe, () => findGlyph);
