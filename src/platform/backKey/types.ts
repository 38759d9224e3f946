interface Screen {
  addListener: (type: 'beforeRemove', listener: (event: { preventDefault: () => void }) => void) => () => void;
}

/**
 * Takes the phone's back key until the function that it gives is called; the latest taker has it.
 * The browser's Back is taken too where it would remove `screen`.
 */
export type TakeBackKey = (onPress: () => void, screen?: Screen) => () => void;
