interface Screen {
  addListener: (type: 'beforeRemove', listener: (event: { preventDefault: () => void }) => void) => () => void;
}

/**
 * Handles the hardware back button until the returned function is called; the latest caller wins. In browsers, it
 * handles Back if that would remove `screen`.
 */
export type HandleBackPress = (onPress: () => void, screen?: Screen) => () => void;
