/** Runs at once: on phones, a press outside a field doesn't blur it. */
export const afterPress = (act: () => void) => act();
