/** On phones, React Native handles an attached keyboard by itself. */
export const keyboardProps = {};
