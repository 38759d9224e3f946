import type { PropsWithChildren } from 'react';

/** The element, not the role: it's the page's banner only where it doesn't stand inside a screen. */
export const Landmark = ({ children }: PropsWithChildren) => <header>{children}</header>;
