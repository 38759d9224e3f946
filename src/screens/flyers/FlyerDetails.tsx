/*
 * Shows one flyer page by page. The outer component passes the route's id to the provider, and
 * everything below reads the flyer, the current page and the handlers from that context. Swipes
 * and arrows both change the index held there, which flows back into the pager and the dots, so
 * the three stay in step.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { translate } from '@/translations';
import { FlyerDetailsProvider, useFlyerDetails } from './FlyerDetailsProvider';
import { pageLabel } from './FlyerPage';
import { ZoomPager } from './ZoomPager';

const MAX_TITLE_LENGTH = 20;
/**
 * Twenty characters pass unchanged; with 21, the first 20 are kept and three dots follow, 23 in
 * all.
 */
const truncateTitle = (text: string) =>
  text.length > MAX_TITLE_LENGTH ? `${text.slice(0, MAX_TITLE_LENGTH)}...` : text;

/**
 * The key remounts the provider for another id, so a new flyer starts at its first page.
 */
export function FlyerDetails() {
  const { id = '' } = useNavigator<'flyer_details'>().params;
  return (
    <FlyerDetailsProvider key={id} id={id}>
      <FlyerDetailsScreen />
    </FlyerDetailsProvider>
  );
}

/**
 * Flyer data takes precedence over an error, so a failed request doesn't hide a flyer that is
 * already cached. The title is empty until there is data.
 */
function FlyerDetailsScreen() {
  const navigation = useNavigation();
  const { currentFlyerData, error, refetch } = useFlyerDetails();
  const title = truncateTitle(currentFlyerData?.description ?? '');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <Screen noScroll noScrollContentPadding="t0" backgroundColor="white" bgStatusBar="client.primary.backgroundColor">
      {currentFlyerData ? <Pages /> : error ? <TryAgain onPress={refetch} /> : <Spinner color="gray.500" />}
    </Screen>
  );
}

/**
 * The pager's key is the page count: when a newer response changes it, the pager remounts and
 * starts from the current, clamped index. Without images nothing is shown, so the arrow handlers
 * never compute a remainder by zero.
 */
function Pages() {
  const { images, currentFlyer, onSelectChange } = useFlyerDetails();
  if (!images.length) return null;
  return (
    <>
      <Container flex={1} justifyContent="center">
        <ZoomPager key={images.length} images={images} index={currentFlyer} onIndexChange={onSelectChange} />
        <ImageNavigator side="left" />
        <ImageNavigator side="right" />
      </Container>
      <ImageIndicator currentIndex={currentFlyer} total={images.length} />
    </>
  );
}

type SideOptions = 'left' | 'right';

function ImageNavigator({ side }: { side: SideOptions }) {
  const { images, handlePrevPress, handleNextPress } = useFlyerDetails();
  // With a single page, both arrows would lead back to the same one.
  if (images.length < 2) return null;
  return (
    <IconButton
      accessibilityLabel={translate(`accessibility.screen.flyers.${side === 'left' ? 'previous' : 'next'}`)}
      iconName={`chevron-${side}`}
      iconSize="3xl"
      iconColor="gray.400"
      position="absolute"
      {...{ [side]: 0 }}
      p="t3"
      hitSlop={0}
      onPress={side === 'left' ? handlePrevPress : handleNextPress}
    />
  );
}

/**
 * The row is one accessible element with a label such as page 2 of 4, so the dots need none of
 * their own.
 */
const ImageIndicator = ({ currentIndex, total }: { currentIndex: number; total: number }) => (
  <Container
    accessible
    role="status"
    aria-label={pageLabel(currentIndex, total)}
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="center"
    p={8}
  >
    {Array.from({ length: total }, (_, index) => (
      <Dot key={index} active={index === currentIndex} />
    ))}
  </Container>
);

const Dot = ({ active }: { active: boolean }) => (
  <Container
    size={10}
    m={4}
    borderRadius={5}
    style={
      active ? { backgroundColor: 'gray', transform: [{ scale: 1.25 }] } : { backgroundColor: '#ccc', opacity: 0.5 }
    }
  />
);
