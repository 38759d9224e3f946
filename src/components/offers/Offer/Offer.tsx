import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, type GestureResponderEvent } from 'react-native';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { Touchable } from '@/components/Touchable/Touchable';
import { Emitter } from '@/utils/emitter';
import { ActivateButton } from './ActivateButton';
import { ColoredDescriptionBox } from './ColoredDescriptionBox';
import { Header } from './Header';
import { NameAndUnit } from './NameAndUnit';
import { OfferProvider, useOffer, type OfferProps } from './OfferProvider';
import { NonInteractive } from './NonInteractive';
import { Picture } from './Picture';
import { PriceArea } from './PriceArea';
import { Rules } from './Rules';
import { pointerEvents } from './pointerEvents';
import { benefitText, nameOf } from './wording';

const DropdownMenu = lazyComponent(() => import('./DropdownMenu').then(({ DropdownMenu }) => DropdownMenu));

/** One offer of the club. A tap calls `onPress`, a long press opens a menu at the finger. */
export const Offer = memo(function Offer(props: OfferProps) {
  return (
    <OfferProvider {...props}>
      <OfferCardBody />
    </OfferProvider>
  );
});

function OfferCardBody() {
  const { item, onPress, displayType } = useOffer();
  const { sendEventToMixPanel } = useMixPanel();
  const { lock, unlock } = useScrollLock();
  const [isPressed, setIsPressed] = useState(false);
  const [menuPosition, setMenuPosition] = useState<readonly [number, number]>();

  const openMenu = ({ nativeEvent }: GestureResponderEvent) => {
    lock();
    sendEventToMixPanel({ eventName: EEventName.OFFER_LONG_PRESS });
    setMenuPosition([nativeEvent.pageX, nativeEvent.pageY]);
  };

  return (
    <Container flexGrow={1} style={isPressed && styles.pressed}>
      {/* Behind the card's content, as a sibling of its heart and its button: buttons can't be nested. */}
      <Touchable
        accessibilityLabel={nameOf(item)}
        style={StyleSheet.absoluteFill}
        onPress={() => onPress?.(item.id)}
        onLongPress={openMenu}
        onPressIn={() => {
          setIsPressed(true);
          // The menu's code has half a second to load, the time of a long press.
          void DropdownMenu.preload().catch(() => {});
        }}
        onPressOut={() => {
          setIsPressed(false);
          unlock();
        }}
      />
      {displayType === 'carousel' ? <HorizontalCard /> : <VerticalCard />}
      {menuPosition && <DropdownMenu position={menuPosition} onClose={() => setMenuPosition(undefined)} />}
    </Container>
  );
}

/** Locks the list's scrolling during a long press, until the finger lifts or the card unmounts. */
function useScrollLock() {
  const isLocked = useRef(false);
  const lock = () => {
    isLocked.current = true;
    Emitter.emit('longPressActivated');
  };
  const unlock = () => {
    if (!isLocked.current) return;
    isLocked.current = false;
    Emitter.emit('longPressDeactivated');
  };
  useEffect(() => unlock, []);
  return { lock, unlock };
}

const Benefit = () => <ColoredDescriptionBox text={benefitText(useOffer().item).trim()} numberOfLines={4} />;

/** Without a wrapper: in a list, each additional view slows down every row that comes into view. */
const VerticalCard = () => (
  <>
    <Header />
    <Picture />
    <NonInteractive flexGrow={1} my="t2" gap="t2">
      <PriceArea />
      <Benefit />
      <NameAndUnit />
    </NonInteractive>
    <ActivateButton />
    <NonInteractive gap="t1">
      <Rules />
    </NonInteractive>
  </>
);

const HorizontalCard = () => (
  <Card flexGrow={1} borderRadius={8} p="t2" mb="t1/2" style={pointerEvents.boxNone}>
    <Header />
    <Container flexDirection="row" flexGrow={1} gap="t2" style={pointerEvents.boxNone}>
      <Container flex={1} justifyContent="center" style={pointerEvents.boxNone}>
        <Picture />
      </Container>
      <NonInteractive flex={1} justifyContent="space-between" gap="t2" my="t5/2">
        <Container gap="t2">
          <NameAndUnit />
          <PriceArea />
          <Benefit />
        </Container>
        <Container gap="t1">
          <Rules />
        </Container>
      </NonInteractive>
    </Container>
  </Card>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.9 } });
