import type { PropsWithChildren } from 'react';

/** On phones a header that sticks pushes the one before it away. */
export const Sticky = ({ children }: PropsWithChildren) => children;
