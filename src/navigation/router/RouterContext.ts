import type { RouteName } from '@/hooks/routes';
import { requiredContext } from '@/utils/requiredContext';
import type { Detour } from './detour';
import type { Menu } from './menu';

export interface RouterContextValue extends Menu {
  /** Absent while the retailer isn't known. */
  initialRoute?: RouteName;
  /** The menu is being asked for, or again. */
  menuLoading: boolean;
  /** Neither side can be offered; it stays as it was while the retailer is being asked again. */
  isUnavailable: boolean;
  /** Where a shopper is sent who lacks what the screen can't do without. */
  detourFrom: (name: string) => Detour | null;
}

export const [RouterContext, useConfig] = requiredContext<RouterContextValue>('RouterProvider', 'useConfig');
