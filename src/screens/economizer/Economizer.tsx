import { NetworkStatus } from '@apollo/client';
import { useEconomizometerPurchasesPaginatedQuery, useEconomizometerQuery } from '@/api';
import type { EconomizometerQuery } from '@/api/types.generated';
import { hasFailed } from '@/client/firstLoad';
import { Amount } from '@/components/Amount/Amount';
import { Container } from '@/components/Container/Container';
import { Header } from '@/components/Header/Header';
import { List } from '@/components/List/List';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { RuledTitle } from '@/components/RuledTitle/RuledTitle';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { PurchaseCard, ShimmerPurchase } from './PurchaseCard';

const EconomizerHeader = () => <Header title="screen.economizer.header.title" py="t5" />;

export function Economizer() {
  const { isLoggedIn } = useConsumer();
  return (
    <ListScreen backgroundColor={isLoggedIn ? 'backgroundDefault' : 'white'}>
      {isLoggedIn ? (
        <Purchases />
      ) : (
        <>
          <EconomizerHeader />
          <NotLoggedIn type="screen" />
        </>
      )}
    </ListScreen>
  );
}

function useEconomizer() {
  const { showSnackbar } = useSnackBar();
  const totals = useEconomizometerQuery({
    notifyOnNetworkStatusChange: true,
    onError: () => showSnackbar(translate('screen.economizer.error'), 'danger'),
  });
  const summary = totals.data?.economizometer;
  const skip = !summary?.num_purchases;
  const pages = useEconomizometerPurchasesPaginatedQuery({ variables: { page: 1, pageSize: 10 }, skip });
  const isFetchingMore = pages.networkStatus === NetworkStatus.fetchMore;

  return {
    summary,
    purchases: pages.data?.economizometerPurchases?.purchases ?? [],
    loading: totals.loading || (pages.loading && !isFetchingMore),
    isFailed: hasFailed(totals) || hasFailed(pages),
    isFetchingMore,
    fetchNextPage: pages.fetchNextPage,
    refresh() {
      void totals.refetch();
      if (!skip) void pages.refetch();
    },
  };
}

function Purchases() {
  const { summary, purchases, loading, isFailed, isFetchingMore, fetchNextPage, refresh } = useEconomizer();
  const savings = summary && purchases.length > 0 && <PurchasesDetails summary={summary} />;

  return (
    <List
      testID="clubEconomizerList"
      gap="t2"
      header={<EconomizerHeader />}
      sections={[{ key: 'purchases', data: purchases, header: savings, sticky: true }]}
      keyExtractor={({ purchase_id }) => purchase_id}
      renderItem={(item) => <PurchaseCard item={item} />}
      loading={loading}
      placeholder={<Placeholder />}
      failure={isFailed ? <TryAgain onPress={refresh} /> : undefined}
      empty={
        <NegativeScreen
          bg="transparent"
          iconProps={{ icon: 'piggy-bank', size: '8xl' }}
          title="screen.economizer.empty_screen.title"
          subtitle="screen.economizer.empty_screen.subtitle"
        />
      }
      onRefresh={refresh}
      onGetMore={fetchNextPage}
      loadingMore={isFetchingMore}
    />
  );
}

function PurchasesDetails({ summary }: { summary: NonNullable<EconomizometerQuery['economizometer']> }) {
  const { total_discount, num_purchases: purchases, last_update } = summary;
  const date = dateHelper.formatFromString(last_update);
  return (
    <Container bg="backgroundDefault" pb={date ? 't0' : 't3'}>
      <Container bg="white" alignItems="center" pt="t2" pb="t4">
        <Text fontSize="xs" fontWeight="600" color="gray.600">
          screen.economizer.header.total_saved
        </Text>
        <Amount value={total_discount ?? 0} color={total_discount ? 'success.color' : 'gray.800'} />
      </Container>
      {date ? (
        <RuledTitle px="t4">{translate('screen.economizer.purchases_with_date', { purchases, date })}</RuledTitle>
      ) : null}
    </Container>
  );
}

const Placeholder = () => (
  <Container gap="t2">
    <Container bg="white" alignItems="center" gap="t2" py="t5" mb="t8">
      <Shimmer width={220} height={34} style={{ marginBottom: 20 }} />
      <Shimmer width={140} height={14} />
      <Shimmer width={180} height={40} />
    </Container>
    {[0, 1, 2, 3].map((row) => (
      <ShimmerPurchase key={row} />
    ))}
  </Container>
);
