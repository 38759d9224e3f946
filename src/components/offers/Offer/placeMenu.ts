interface Size {
  width: number;
  height: number;
}

const EDGE = 16;
const BOTTOM_EDGE = 100;

/** Returns the menu's position: below and to the right of the finger, or on the other side if there's no room. */
export function placeMenu([x, y]: readonly [number, number], menu: Size, window: Size) {
  return {
    left: Math.max(0, x + menu.width > window.width - EDGE ? x - menu.width : x),
    top: Math.max(0, y + menu.height > window.height - BOTTOM_EDGE ? y - menu.height : y),
  };
}
