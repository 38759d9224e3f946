/** The Tab key moves the focus from the field to the buttons around it, which must stay to take it. */
export const focusLeaves = (box: HTMLElement | null, { relatedTarget }: FocusEvent) =>
  !box?.contains(relatedTarget as Node | null);
