/** Takes the phone's back key until the function that it gives is called. The latest taker has it. */
export type TakeBackKey = (onPress: () => void) => () => void;
