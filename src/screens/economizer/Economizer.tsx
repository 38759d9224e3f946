/*
 * Shows what the shopper has saved, as a paged list of purchases under a summary, or an invitation
 * to log in. EconomizerProvider wraps both cases, but its data is read only in Purchases, which is
 * mounted for a logged-in shopper. From there the context's data, flags and callbacks go to List,
 * which picks between the placeholder, failure, empty state and rows.
 */
import type { EconomizometerQuery } from '@/api/types.generated';
import { Amount } from '@/components/Amount/Amount';
import { Container } from '@/components/Container/Container';
import { Header } from '@/components/Header/Header';
import { List } from '@/components/List/List';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { RuledTitle } from '@/components/RuledTitle/RuledTitle';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Shimmer as Bar } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { readingColumn } from '@/theme';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { EconomizerProvider, useEconomizer } from './EconomizerProvider';
import { Item, ShimmerItem } from './Item';

/**
 * Shared by both cases: it is the header of the list when logged in, and stands above NotLoggedIn
 * otherwise.
 */
const EconomizerHeader = () => <Header title="screen.economizer.header.title" py="t5" />;

export const Economizer = () => (
  <EconomizerProvider>
    <EconomizerScreen />
  </EconomizerProvider>
);

function EconomizerScreen() {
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

/**
 * Two kinds of failure are kept apart: isFailed replaces the content with a retry button, while
 * hasPageFailed concerns loading a further page, where the purchases already loaded remain.
 * Retrying and pulling to refresh both call onRefreshScreen.
 */
function Purchases() {
  const { economizerData: summary, purchases, loading, isFailed, onItemPress, ...economizer } = useEconomizer();
  // The summary needs at least one purchase, so a total never appears above the empty state. It is
  // the header of the list's one section, which lets it be sticky while EconomizerHeader stays a
  // separate header.
  const savings = summary && purchases.length > 0 && <PurchasesDetails summary={summary} />;

  return (
    <List
      testID="clubEconomizerList"
      // The white header spans the full width, as on the other reward screens.
      maxWidth="100%"
      gap="t2"
      header={<EconomizerHeader />}
      sections={[{ key: 'purchases', data: purchases, header: savings, sticky: true }]}
      keyExtractor={({ purchase_id }) => purchase_id}
      renderItem={(item) => (
        <Container {...readingColumn}>
          <Item item={item} onPress={onItemPress} />
        </Container>
      )}
      loading={loading}
      placeholder={<Shimmer />}
      failure={isFailed ? <TryAgain onPress={economizer.onRefreshScreen} /> : undefined}
      empty={
        <NegativeScreen
          bg="transparent"
          iconProps={{ icon: 'piggy-bank', size: '8xl' }}
          title="screen.economizer.empty_screen.title"
          subtitle="screen.economizer.empty_screen.subtitle"
        />
      }
      onRefresh={economizer.onRefreshScreen}
      onGetMore={economizer.onFetchNextPurchasesPage}
      loadingMore={economizer.isFetchingMorePurchases}
      hasPageFailed={economizer.hasPageFailed}
    />
  );
}

/**
 * The query may return no summary, so the caller checks for one before rendering this.
 */
function PurchasesDetails({ summary }: { summary: NonNullable<EconomizometerQuery['economizometer']> }) {
  // The count is renamed because the translation takes its parameter under the name purchases. A
  // missing total is shown as 0, and both a missing and a zero total are gray instead of green.
  const { total_discount, num_purchases: purchases, last_update } = summary;
  // Without a date the ruled title is left out, and the bottom padding grows from t0 to t3 to keep
  // the space above the first purchase.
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
        <RuledTitle {...readingColumn} px="t4">
          {translate('screen.economizer.purchases_with_date', { purchases, date })}
        </RuledTitle>
      ) : null}
    </Container>
  );
}

/**
 * Uses the same reading column and t2 gap as the loaded list, so change them together to keep
 * content from jumping when it arrives.
 */
const Shimmer = () => (
  <Container gap="t2">
    <ShimmerHeader />
    <Container {...readingColumn} gap="t2">
      {[0, 1, 2, 3].map((row) => (
        <ShimmerItem key={row} />
      ))}
    </Container>
  </Container>
);

/**
 * A white block like the one in PurchasesDetails. The first bar has a margin of 20 on top of the
 * gap, which sets it apart from the two below.
 */
const ShimmerHeader = () => (
  <Container bg="white" alignItems="center" gap="t2" py="t5" mb="t8">
    <Bar width={220} height={34} style={{ marginBottom: 20 }} />
    <Bar width={140} height={14} />
    <Bar width={180} height={40} />
  </Container>
);
