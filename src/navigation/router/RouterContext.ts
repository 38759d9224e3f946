import type { RouteName } from '@/hooks/routes';
import { requiredContext } from '@/utils/requiredContext';
import type { Menu } from './menu';
import type { Redirect } from './redirect';

export interface RouterContextValue extends Menu {
  /**
   * Undefined until the configuration has loaded, and while the record of the chosen store or unit is being fetched.
   */
  initialRoute?: RouteName;
  /** The menu is being fetched, or refetched. */
  menuLoading: boolean;
  /** Neither side is available. Keeps its value while the configuration is refetched. */
  isUnavailable: boolean;
  /** Whether the screen on top is one of those on which the shopper fills the cart or pays for it. */
  isShopping: boolean;
  /** Where to redirect a shopper who lacks what the screen requires; null if the screen can be shown. */
  redirectFrom: (name: string) => Redirect | null;
}

export const [RouterContext, useConfig] = requiredContext<RouterContextValue>('RouterProvider', 'useConfig');
