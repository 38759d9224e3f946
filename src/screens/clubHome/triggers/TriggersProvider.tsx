/*
 * Loads the club's menu buttons and a logged-in shopper's balances, and shares the resulting cards
 * through a context. The balances wait for the menu, since each of their queries is skipped until
 * a button with its id has arrived. `triggerItem` then joins a button to the balances, and the
 * joined list passes through `firstOfEachLink`. The cards are derived anew on each render, so they
 * fill in as the answers come.
 */
import type { ReactNode } from 'react';
import {
  ButtonType,
  useAppMenuButtonsQuery,
  useFirstWalletBenefitQuery,
  useGetUserCashbackHomeQuery,
  useHomeEconomizometerQuery,
  usePointsQuery,
} from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';
import { firstOfEachLink } from '../firstOfEachLink';
import { ETriggerModel, triggerItem, type TriggerItem } from './triggerItem';

interface TriggersContextValue {
  triggers: readonly TriggerItem[];
  loading: boolean;
  handleCardPress: (route: string | null) => void;
}

export const [TriggersContext, useTriggers] = requiredContext<TriggersContextValue>('TriggersProvider');

/** The club's programmes with the shopper's balances. Its other props override values of the context. */
export function TriggersProvider({ children, ...props }: Partial<TriggersContextValue> & { children: ReactNode }) {
  const { isLoggedIn } = useConsumer();
  const { navigateGeneric } = useNavigator();
  const menu = useAppMenuButtonsQuery({
    variables: { buttonType: ButtonType.TRIGGER, club: true },
    fetchPolicy: 'no-cache',
  });
  const buttons = menu.data?.appMenuButtons ?? [];

  // For a guest, or a menu without a button `points`, the points query sends nothing, and the
  // card's quantity falls back to 0.
  const balanceOptions = (trigger: string) =>
    ({ skip: !isLoggedIn || !buttons.some(({ id }) => id === trigger), fetchPolicy: 'network-only' }) as const;
  const wallet = useFirstWalletBenefitQuery({
    ...balanceOptions(ETriggerModel.CouponsWallet),
    nextFetchPolicy: 'cache-and-network',
  });
  const cashback = useGetUserCashbackHomeQuery(balanceOptions(ETriggerModel.Cashback));
  const economizer = useHomeEconomizometerQuery(balanceOptions(ETriggerModel.Economizer));
  const points = usePointsQuery(balanceOptions(ETriggerModel.Points));

  const balances = {
    wallet: wallet.data?.walletBenefits,
    cashback: cashback.data?.getUserCashback,
    economizer: economizer.data?.economizometer,
    points: points.data?.points,
  };
  const balanceQueries: Record<string, { error: unknown; data: unknown }> = {
    [ETriggerModel.Cashback]: cashback,
    [ETriggerModel.Economizer]: economizer,
    [ETriggerModel.Points]: points,
  };
  // An error alone isn't enough: a balance that fails to refresh but still has data keeps its
  // amount. Ids outside `balanceQueries`, such as the wallet's, give false.
  const isUnknown = (id: string) => Boolean(balanceQueries[id]?.error) && !balanceQueries[id]?.data;

  const defaults: TriggersContextValue = {
    triggers: firstOfEachLink(
      buttons.map((button) => ({ ...triggerItem(button, balances), isUnknown: isUnknown(button.id) })),
    ),
    loading: [menu, wallet, cashback, economizer, points].some(({ loading }) => loading),
    // A null or empty route makes the press do nothing.
    handleCardPress: (route) => route && navigateGeneric({ route }),
  };
  // A prop passed as `undefined` also replaces its default, so leave out what shouldn't change.
  return <TriggersContext value={{ ...defaults, ...props }}>{children}</TriggersContext>;
}
