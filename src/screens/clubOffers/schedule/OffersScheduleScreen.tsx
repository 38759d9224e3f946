/*
 * Lays out the offers of a schedule as one scrolling grid: the banner, a sticky header with the
 * search bar and the title, the offers, and a second section with related offers if there are any.
 * `useOffersSchedule` supplies the lists and the filters, and it also decides when to leave for
 * the general offers. For that reason this screen has no failure state of its own.
 */
import { isFetchingMore } from '@/client/queryProgress';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { SearchBar } from '@/components/search/SearchBar/SearchBar';
import { SearchFrame } from '@/components/search/SearchFrame/SearchFrame';
import { Text } from '@/components/Text/Text';
import { useResetKey } from '@/hooks/useResetKey';
import { translate } from '@/translations';
import { fullWidth, OfferGrid, ShimmerGrid } from '../OfferGrid';
import { Banner } from './Banner';
import { useOffersSchedule } from './useOffersSchedule';

/** The offers of one schedule, campaign or highlight. If there are none, the general offers replace this screen. */
export function OffersScheduleScreen() {
  // A new key mounts the schedule anew, which clears its search and filters.
  return <Schedule key={useResetKey()} />;
}

function Schedule() {
  const { list, title, relatedOffers, goToOffersPage, ...schedule } = useOffersSchedule();

  // As the header of a sticky section, it stays in reach while the banner scrolls away. The number
  // of results waits for data, but its row has a minimum height, so the offers don't jump when it
  // appears.
  const header = (
    <Container {...fullWidth} bg="backgroundDefault" pb="t2">
      <SearchBar
        searchPlaceholder="screen.offers_schedule.search_placeholder"
        showRecentSearches={false}
        debounceTime={400}
        pb="t2"
        onSearch={schedule.onSearch}
        filters={schedule.filters}
        onApplyFilters={schedule.onApplyFilters}
      />
      <Container minHeight={20} px="t6">
        {list.data && (
          <Text role="status" fontStyle="italic" color="gray.500" i18nProps={{ count: list.records }}>
            screen.offers_schedule.results
          </Text>
        )}
      </Container>
      {title ? <TabRow title={title} /> : null}
    </Container>
  );
  // Added only if there are related offers; otherwise its heading and its button would stand over
  // an empty section.
  const related = {
    key: 'RELATED',
    sticky: true,
    header: (
      <Container {...fullWidth} bg="backgroundDefault" pb="t2">
        <TabRow title={translate('screen.offers_schedule.other_offers')} />
      </Container>
    ),
    data: relatedOffers,
    footer: <SeeMore onPress={goToOffersPage} />,
  };

  // Without offers, the not-found message shows only if a search or a type filter is set and the
  // response has arrived. In the other cases the grid shimmers: either the list is still loading,
  // or the hook is about to replace the screen.
  return (
    <SearchFrame backgroundColor="backgroundDefault">
      <OfferGrid
        list={list}
        failure={undefined}
        header={<Banner {...schedule.params} />}
        sections={[
          { key: 'MAIN', sticky: true, header, data: list.offers },
          ...(relatedOffers.length ? [related] : []),
        ]}
        empty={schedule.isFiltered && list.data ? <NotFound onPress={goToOffersPage} /> : <ShimmerGrid />}
        loadingMore={isFetchingMore(list) || schedule.isLoadingRelated}
      />
    </SearchFrame>
  );
}

/**
 * `raw` because the title is final text: it comes from the API or has already been translated by
 * the caller.
 */
const TabRow = ({ title }: { title: string }) => (
  <Container flexDirection="row" px="t4" borderBottomWidth={1} borderColor="gray.300">
    <Container flexShrink={1} px="t2" py="t2" borderBottomWidth={2} borderColor="gray.600">
      <Text raw role="heading" fontSize="md" fontWeight="600" color="gray.600">
        {title}
      </Text>
    </Container>
  </Container>
);

/**
 * The label is translated here, whereas the `Text` within takes the key itself.
 */
const SeeMore = ({ onPress }: { onPress: () => void }) => (
  <Button
    variant="cancel"
    borderWidth={1}
    borderColor="client.primary.backgroundColor"
    accessibilityLabel={translate('screen.offers_schedule.see_more_button')}
    onPress={onPress}
  >
    <Container flexDirection="row" alignItems="center" gap="t2">
      <Text fontSize="md" fontWeight="500" color="black">
        screen.offers_schedule.see_more_button
      </Text>
      <AwesomeIcon icon="chevron-right" size="md" color="black" />
    </Container>
  </Button>
);

/**
 * Offers a way on to the general offers, since a search without results doesn't leave the screen
 * by itself.
 */
const NotFound = ({ onPress }: { onPress: () => void }) => (
  <NegativeScreen
    bg="transparent"
    py="t0"
    title="screen.offers_schedule.empty_list.title"
    subtitle="screen.offers_schedule.empty_list.subtitle"
    afterComponent={<Button onPress={onPress}>screen.offers_schedule.empty_list.button</Button>}
  />
);
