/** The Tab key moves the focus from the field to the buttons around it, which must still be there to receive it. */
export const focusLeaves = (box: HTMLElement | null, { relatedTarget }: FocusEvent) =>
  !box?.contains(relatedTarget as Node | null);
