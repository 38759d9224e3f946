import type { PropsWithChildren } from 'react';

/** The element, not the role "banner": inside a screen it isn't the banner of the page. */
export const Landmark = ({ children }: PropsWithChildren) => <header>{children}</header>;
