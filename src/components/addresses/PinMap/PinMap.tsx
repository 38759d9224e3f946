/*
 * Lets the shopper choose a point by moving a map beneath a pin that stays in the middle of the
 * screen. The outer component provides the layer, the entrance animation and the header, and shows
 * a spinner until there's an origin. The inner one holds the map and remembers the last centre it
 * reported. Confirming passes that centre on if it's near enough to the origin, and otherwise
 * moves the map back. Closing is left to the parent.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hideKeyboard } from '@/components/BottomSheet/hideKeyboard';
import { ModalHeader } from '@/components/BottomSheet/ModalHeader';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import type { GeoMapHandle } from '@/components/GeoMap/types';
import { Image } from '@/components/Image/Image';
import { Layer } from '@/components/Layer/Layer';
import { Spinner } from '@/components/Spinner/Spinner';
import { useTiming } from '@/hooks/useTiming';
import { useSingleRun } from '@/hooks/useSingleRun';
import { Images } from '@/resources/images';
import { useTheme } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { distanceInMetres, type Point } from '@/utils/distanceInMetres';
import { regionAround } from '@/utils/geo';

/** How far from the geocoded point the pin may be, in metres. */
export const ALLOWED_DISTANCE = 2000;
export const LOCATION_DELTA = 0.007;
/**
 * The offsets in the styles derive from this size, so image and alignment change together.
 */
const PIN_SIZE = 48;

/**
 * Loads the map's code when it's first rendered, not with the module that imports this one.
 */
const GeoMap = lazyComponent(() => import('@/components/GeoMap/GeoMap').then(({ GeoMap }) => GeoMap));

interface PinMapProps {
  title: TranslationKey;
  /** The geocoded position of the address. */
  origin?: Point;
  onClose: () => void;
  /** Called on Escape, the hardware back button and the browser's Back. */
  onBack: () => void;
  /** The button shows a spinner until the returned promise has settled. */
  onConfirm: (point: Point) => unknown;
}

/** Covers the screen with a map that the shopper moves under a fixed pin. */
export function PinMap({ title, origin, onClose, onBack, onConfirm }: PinMapProps) {
  // If the map extended under the home indicator, the centre that it reports wouldn't be under the pin.
  const { top, bottom } = useSafeAreaInsets();
  const progress = useTiming(1, { duration: 220 });
  // `void` drops the return value, which React would otherwise take for a cleanup function.
  useEffect(() => void hideKeyboard(), []);
  // Slides the page up while it fades in: halfway, at 0.5, it's 60 below its final place.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [120, 0] });

  return (
    <Layer label={translate(title)} onBack={onBack}>
      <Animated.View
        style={[
          styles.page,
          { paddingTop: top + 12, paddingBottom: bottom, opacity: progress, transform: [{ translateY }] },
        ]}
      >
        <ModalHeader title={title} onClose={onClose} />
        {origin ? (
          <MapArea key={`${origin.latitude} ${origin.longitude}`} origin={origin} onConfirm={onConfirm} />
        ) : (
          <Spinner />
        )}
      </Animated.View>
    </Layer>
  );
}

/**
 * Keyed by the coordinates of the origin, so a new origin mounts a new map and forgets the old
 * pin.
 */
function MapArea({ origin, onConfirm }: Required<Pick<PinMapProps, 'origin' | 'onConfirm'>>) {
  const { circleColor, circleBorder } = useTheme().screens.addressMap;
  const map = useRef<GeoMapHandle>(null);
  // A ref, because the map reports many moves and none needs a render. It starts at the origin, so
  // confirming without touching the map, or before it has loaded, yields the origin.
  const pin = useRef(origin);
  // The async wrapper gives a promise even if the handler returns a plain value.
  const [confirmPoint, isConfirming] = useSingleRun(async (point: Point) => onConfirm(point));
  const region = regionAround(origin, LOCATION_DELTA);

  // Copies just the two coordinates, so any further fields the map reports don't reach
  // `onConfirm`.
  const updatePin = ({ latitude, longitude }: Point) => {
    pin.current = { latitude, longitude };
  };
  const confirm = () => {
    // The limit itself is allowed: 2000 m passes, 2001 m returns the map to its initial region.
    // Nothing is confirmed then, so the shopper has to press again.
    if (distanceInMetres(origin, pin.current) > ALLOWED_DISTANCE) return map.current?.moveTo(region);
    confirmPoint(pin.current);
  };

  return (
    <Container flex={1} bg="gray.100">
      <GeoMap
        ref={map}
        testID="pinMap"
        accessibilityLabel={translate('component.map_view.move_under_pin')}
        initialRegion={region}
        circle={{ center: origin, radius: ALLOWED_DISTANCE, fillColor: circleColor, strokeColor: circleBorder }}
        onMove={updatePin}
        onMoveEnd={updatePin}
      />
      <Container style={styles.pin}>
        <Image source={Images.Marker} size={PIN_SIZE} resizeMode="contain" alt="" />
      </Container>
      <Button
        testID="confirm"
        position="absolute"
        bottom={40}
        alignSelf="center"
        width="80%"
        maxWidth={480}
        loading={isConfirming}
        onPress={confirm}
      >
        screen.address_map.confirm
      </Button>
    </Container>
  );
}

/**
 * The pin's box starts at the centre and is shifted up by 48 and left by 24, which puts the middle
 * of its bottom edge there. It ignores touches, so a drag that starts on the pin still moves the
 * map.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 8, backgroundColor: 'white' },
  /** Puts the tip of the pin at the centre. */
  pin: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    marginTop: -PIN_SIZE,
    marginLeft: -PIN_SIZE / 2,
    pointerEvents: 'none',
  },
});
