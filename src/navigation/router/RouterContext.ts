import { createContext, useContext } from 'react';
import type { RouteName } from '@/hooks/routes';
import type { Detour } from './detour';
import type { Menu } from './menu';

export interface RouterContextValue extends Menu {
  /** Absent while the retailer isn't known. */
  initialRoute?: RouteName;
  /** The menu is being asked for, or again. */
  menuLoading: boolean;
  /** Where a shopper is sent who lacks what the screen can't do without. */
  detourFrom: (name: string) => Detour | null;
}

export const RouterContext = createContext<RouterContextValue | null>(null);

export function useConfig(): RouterContextValue {
  const value = useContext(RouterContext);
  if (!value) throw new Error('useConfig must be used within a RouterProvider');
  return value;
}
