import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { FLYER_FRAGMENT, useCurrentFlyerQuery } from '@/api';
import { useCachedRecord } from '@/client/useCachedRecord';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { Screen } from '@/components/Screen/Screen';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { translate } from '@/translations';
import { pageLabel, Waiting } from './FlyerPage';
import { ZoomPager } from './ZoomPager';

const TITLE_LENGTH = 20;
const titleOf = (text: string) => (text.length > TITLE_LENGTH ? `${text.slice(0, TITLE_LENGTH)}...` : text);

export function FlyerDetails() {
  const { id = '' } = useNavigator<'flyer_details'>().params;
  return (
    <Screen noScroll noScrollContentPadding="t0" backgroundColor="white" bgStatusBar="client.primary.backgroundColor">
      <Flyer key={id} id={id} />
    </Screen>
  );
}

function Flyer({ id }: { id: string }) {
  const navigation = useNavigation();
  const { replace } = useNavigator();
  const [unit] = useSelectedUnit();
  const [isGone, setIsGone] = useState(false);
  const flyer = useCachedRecord(FLYER_FRAGMENT, { __typename: 'CurrentFlyer', id });
  const { error, refetch } = useCurrentFlyerQuery({
    variables: { unit: unit?.id_erp ?? '' },
    // Only the server's list can tell that a flyer is over: the cached one may be older than the flyer.
    fetchPolicy: 'network-only',
    onCompleted: ({ currentFlyer }) => setIsGone(!currentFlyer?.some(({ _id }) => _id === id)),
  });

  useOnFocus(() => {
    if (isGone) replace('flyer_screen');
  }, [isGone]);

  const title = titleOf(flyer?.description ?? '');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  if (flyer) return <Pages images={(flyer.flyerPage ?? []).map(({ image }) => image ?? '')} />;
  return error ? <TryAgain onPress={refetch} /> : <Waiting />;
}

function Pages({ images }: { images: string[] }) {
  const [wanted, setWanted] = useState(0);
  const total = images.length;
  // A newer answer may have fewer pages.
  const index = Math.max(0, Math.min(wanted, total - 1));

  return (
    <>
      <Container flex={1} justifyContent="center">
        <ZoomPager key={total} images={images} index={index} onIndexChange={setWanted} />
        {total > 1 && (
          <>
            <ImageNavigator side="left" onPress={() => setWanted((index - 1 + total) % total)} />
            <ImageNavigator side="right" onPress={() => setWanted((index + 1) % total)} />
          </>
        )}
      </Container>
      <ImageIndicator currentIndex={index} total={total} />
    </>
  );
}

const ImageNavigator = ({ side, onPress }: { side: 'left' | 'right'; onPress: () => void }) => (
  <IconButton
    accessibilityLabel={translate(`accessibility.screen.flyers.${side === 'left' ? 'previous' : 'next'}`)}
    iconName={`chevron-${side}`}
    iconSize="3xl"
    iconColor="gray.400"
    position="absolute"
    {...{ [side]: 0 }}
    p="t3"
    reach={0}
    onPress={onPress}
  />
);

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
      <Container
        key={index}
        size={10}
        m={4}
        borderRadius={5}
        style={
          index === currentIndex
            ? { backgroundColor: 'gray', transform: [{ scale: 1.25 }] }
            : { backgroundColor: '#ccc', opacity: 0.5 }
        }
      />
    ))}
  </Container>
);
