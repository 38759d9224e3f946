import type { PropsWithChildren } from 'react';

/** Phones have no landmarks. */
export const Landmark = ({ children }: PropsWithChildren) => children;
