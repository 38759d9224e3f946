import { useCashbackHistoryQuery } from '@/api';
import { ListScreen } from '@/components/Screen/ListScreen';
import { TabView } from '@/components/TabView/TabView';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { CashbackProvider } from './CashbackProvider';
import { Header } from './Header';
import { ExpirationTab } from './tabs/ExpirationTab';
import { HistoryTab } from './tabs/HistoryTab';
import { OffersTab } from './tabs/OffersTab';

export const Cashback = () => (
  <CashbackProvider>
    <CashbackScreen />
  </CashbackProvider>
);

function CashbackScreen() {
  const { isLoggedIn } = useConsumer();
  // Not cached: as a first page, its single event would replace the list in the history tab.
  const countQuery = useCashbackHistoryQuery({
    variables: { page: 1, pageSize: 1 },
    fetchPolicy: 'no-cache',
    skip: !isLoggedIn,
    // A late response would take the shopper from the tab that they read to another.
    isRetried: false,
  });
  const startsWithOffers = !isLoggedIn || countQuery.data?.cashbackHistory?.records === 0;

  return (
    <ListScreen fixedHeader={<Header />}>
      <TabView.Root initialIndex={startsWithOffers ? 0 : 1}>
        <TabView.Tab title="screen.cashback_main.tabs.offers.title" px="t0" py="t0">
          <OffersTab />
        </TabView.Tab>
        <TabView.Tab title="screen.cashback_main.tabs.history.title" px="t0" py="t0">
          <HistoryTab />
        </TabView.Tab>
        <TabView.Tab title="screen.cashback_main.tabs.expiration.title" px="t0" py="t0">
          <ExpirationTab />
        </TabView.Tab>
      </TabView.Root>
    </ListScreen>
  );
}
