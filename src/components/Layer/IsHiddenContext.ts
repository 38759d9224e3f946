import { createContext } from 'react';

/** Whether the surrounding content has `display: none`, as that of a screen without a connection. */
export const IsHiddenContext = createContext(false);
