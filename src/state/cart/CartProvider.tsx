import type { PropsWithChildren } from 'react';

/** Nobody has a cart yet: its readers find an empty record. */
export const CartProvider = ({ children }: PropsWithChildren) => children;
