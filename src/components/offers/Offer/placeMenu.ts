interface Size {
  width: number;
  height: number;
}

const EDGE = 16;
const FOOT = 100;

/** The menu's corner: at the finger, or on its other side where the window ends. */
export function placeMenu([x, y]: readonly [number, number], menu: Size, window: Size) {
  return {
    left: Math.max(0, x + menu.width > window.width - EDGE ? x - menu.width : x),
    top: Math.max(0, y + menu.height > window.height - FOOT ? y - menu.height : y),
  };
}
