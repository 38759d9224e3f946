import type { PropsWithChildren } from 'react';

/** A `header` element, not the role "banner": within a screen, browsers don't take it for the banner of the page. */
export const Landmark = ({ children }: PropsWithChildren) => <header>{children}</header>;
