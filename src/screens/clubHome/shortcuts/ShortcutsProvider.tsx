import type { ReactNode } from 'react';
import { ButtonType, useAppMenuButtonsQuery } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';
import type { MenuButton } from '../ButtonIcon';
import { shortcutTarget, shownShortcuts } from './shortcutRules';
import { useIsRoute } from './useIsRoute';

interface ShortcutsContextValue {
  shortcuts: readonly MenuButton[];
  loading: boolean;
  handleNavigation: (button: MenuButton) => void;
}

export const [ShortcutsContext, useShortcuts] = requiredContext<ShortcutsContextValue>('ShortcutsProvider');

/** The club's shortcuts. Its other props override values of the context. */
export function ShortcutsProvider({ children, ...props }: Partial<ShortcutsContextValue> & { children: ReactNode }) {
  const { isLoggedIn = false } = useConsumer();
  const { navigateGeneric } = useNavigator();
  const isRoute = useIsRoute();
  const { data, loading } = useAppMenuButtonsQuery({
    variables: { buttonType: ButtonType.SHORTCUT, club: true },
    fetchPolicy: 'no-cache',
  });

  const defaults: ShortcutsContextValue = {
    shortcuts: shownShortcuts(data?.appMenuButtons ?? [], { isLoggedIn, isRoute }),
    loading,
    handleNavigation(button) {
      const target = shortcutTarget(button, isRoute);
      if (target) navigateGeneric(target);
    },
  };
  return <ShortcutsContext value={{ ...defaults, ...props }}>{children}</ShortcutsContext>;
}
