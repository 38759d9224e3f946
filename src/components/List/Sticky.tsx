import type { PropsWithChildren } from 'react';

/** On phones a sticky header pushes the previous one away by itself. */
export const Sticky = ({ children }: PropsWithChildren) => children;
