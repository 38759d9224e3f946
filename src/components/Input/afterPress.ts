/** On phones a press outside a field leaves the focus in it. */
export const afterPress = (act: () => void) => act();
