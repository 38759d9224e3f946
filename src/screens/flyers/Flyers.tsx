/*
 * Shows the current flyers of the shopper's favourite unit as a grid of cards. The query's result
 * becomes the grid's items, with null cells standing in while it loads and an animated message
 * when the list is empty. Pressing a card opens the details by id and reports the click to
 * analytics. The list fetched here also matters to the details screen, which reads its flyer from
 * the cache and can therefore show it before its own request ends.
 */
import { StyleSheet } from 'react-native';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { useTrackUserClick } from '@/analytics/useTrackUserClick';
import { ClickTargetType, useCurrentFlyerQuery } from '@/api';
import type { FlyerFragment } from '@/api/types.generated';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Gradient } from '@/components/Gradient/Gradient';
import { Grid } from '@/components/Grid/Grid';
import { Image } from '@/components/Image/Image';
import { listStates, refreshStates } from '@/components/List/queryStates';
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { Screen } from '@/components/Screen/Screen';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { readingColumn, useHeaderScheme } from '@/theme';
import { translate } from '@/translations';
import { EmptyAnimation } from './EmptyAnimation';

/**
 * The id is required here because it serves as the cell's key, the route parameter and the click
 * target.
 */
type Flyer = FlyerFragment & { _id: string };

/**
 * Without a favourite unit the query is skipped and the grid gets no refresh props, so a pull
 * can't send a request with an empty unit. The bottom padding is the uncovered inset but at least
 * 16: an inset of 34 gives 34, and 0 gives 16.
 */
export function Flyers() {
  const unit = useConsumer().favoriteUnit?.id_erp;
  const { showUnexpectedError } = useSnackBar();
  const { bottom } = useUncoveredInsets();
  const header = useHeaderScheme();
  const open = useOpenFlyer();
  const query = useCurrentFlyerQuery({
    variables: { unit: unit ?? '' },
    skip: !unit,
    onError: showUnexpectedError,
  });
  // Loading is taken out of the states passed on to the grid, because the placeholder cells
  // already represent it.
  const { loading, ...states } = listStates(query);

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
    >
      <Gradient colors={[header.backgroundColor, '#ffffff']} locations={[0, 0.5]} style={StyleSheet.absoluteFill} />
      <Container flex={1} {...readingColumn}>
        <Grid
          px="t4"
          pt="t10"
          pb={Math.max(bottom, 16)}
          gap="t2"
          showsVerticalScrollIndicator={false}
          header={
            <Text
              alternative
              role="heading"
              fontSize="3xl"
              fontWeight="500"
              textAlign="center"
              color={header.color}
              mb="t6"
            >
              screen.flyers.title
            </Text>
          }
          // The placeholders are cells, so that the title shows from the start.
          items={loading ? placeholders : (query.data?.currentFlyer ?? [])}
          keyExtractor={(flyer, index) => flyer?._id ?? String(index)}
          renderItem={(flyer) =>
            flyer ? (
              <FlyerCard flyer={flyer} onPress={() => open(flyer)} />
            ) : (
              <Shimmer height={269} style={{ width: '100%' }} />
            )
          }
          placeholder={null}
          empty={<NoFlyers />}
          {...states}
          {...(unit && refreshStates(query))}
        />
      </Container>
    </Screen>
  );
}

/**
 * Four cells to fill the grid during loading. A null has no id, so its key falls back to its
 * index, and it is drawn as a shimmer.
 */
const placeholders: (Flyer | null)[] = [null, null, null, null];

/**
 * Returns the press handler for a card. Navigation comes first, then the reports; a missing title
 * is sent as an empty string.
 */
function useOpenFlyer() {
  const { navigate } = useNavigator();
  const { trackUserClick } = useTrackUserClick();
  const { sendEvent, sendStandardEvent } = useFacebook();
  return ({ _id, title }: Flyer) => {
    navigate('flyer_details', { id: _id });
    trackUserClick({ clickTargetId: _id, clickTargetType: ClickTargetType.FLYER_NOTIFICATION });
    sendEvent({ eventName: EVENTS.FLYER, args: [{ 'Titulo do Encarte': title ?? '' }] });
    sendStandardEvent('ViewedContent', { Content: 'Encarte', Description: title ?? '' });
  };
}

/**
 * The picture is the first page's thumbnail; a flyer without one keeps the grey box, so cards stay
 * the same height there. The image has an empty alternative text because the touchable already
 * carries the label: the description, else the title, else the screen's own title.
 */
function FlyerCard({ flyer: { description, title, flyerPage }, onPress }: { flyer: Flyer; onPress: () => void }) {
  const uri = flyerPage?.[0]?.thumbnail;
  return (
    <Touchable
      accessibilityLabel={description ?? title ?? translate('screen.flyers.title')}
      flexGrow={1}
      onPress={onPress}
    >
      <Card flexGrow={1} p={8} pb={12} gap="t2">
        <Container height={220} bg="gray.100">
          {uri ? <Image source={{ uri }} alt="" width="100%" height={220} /> : null}
          <Gradient colors={['#ffffff00', '#ffffff']} style={StyleSheet.absoluteFill} />
        </Container>
        <Text raw fontWeight="600" color="gray.600" textAlign="center">
          {description?.toUpperCase()}
        </Text>
      </Card>
    </Touchable>
  );
}

/**
 * The texts are translation keys, unlike those marked raw on the cards, which come from the data.
 */
const NoFlyers = () => (
  <Container alignItems="center" mx="t8" mt="t16">
    <EmptyAnimation />
    <Text role="heading" mt="t6" fontSize="md" fontWeight="600" color="black" textAlign="center">
      screen.flyers.empty_list.title
    </Text>
    <Text mt="t2" color="gray.600" textAlign="center">
      screen.flyers.empty_list.subtitle
    </Text>
  </Container>
);
