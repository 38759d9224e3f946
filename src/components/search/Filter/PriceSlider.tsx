import { useRef } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useWidth } from '@/hooks/useWidth';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';

/** Low, then high. */
export type Range = [number, number];

interface PriceSliderProps {
  bounds: Range;
  range: Range;
  onChange: (range: Range) => void;
}

const REACH = 44;
const within = (value: number, [least, most]: Range) => Math.min(Math.max(value, least), most);

/** Two thumbs that choose a range of whole reais. */
export function PriceSlider({ bounds, range, onChange }: PriceSliderProps) {
  const [width, onLayout] = useWidth();
  const [least, most] = bounds;
  const [low, high] = [within(range[0], bounds), within(range[1], bounds)];
  const step = (width - REACH) / (most - least || 1);
  const placeOf = (value: number) => (value - least) * step;
  const track = { position: 'absolute', height: 4, borderRadius: 2 } as const;

  return (
    <Container px="t2">
      <Container height={50} justifyContent="center" onLayout={onLayout}>
        <Container {...track} left={REACH / 2} right={REACH / 2} bg="gray.300" />
        <Container
          {...track}
          left={REACH / 2 + placeOf(low)}
          width={placeOf(high) - placeOf(low)}
          bg="client.secondary.backgroundColor"
        />
        <Thumb
          label={translate('accessibility.component.search_bar.lowest_price')}
          value={low}
          limits={[least, high]}
          step={step}
          left={placeOf(low)}
          // Where they meet, the one that has more room to move lies on top.
          zIndex={low - least > most - high ? 1 : 0}
          onChange={(value) => onChange([value, high])}
        />
        <Thumb
          label={translate('accessibility.component.search_bar.highest_price')}
          value={high}
          limits={[low, most]}
          step={step}
          left={placeOf(high)}
          onChange={(value) => onChange([low, value])}
        />
      </Container>
      <Container aria-hidden flexDirection="row" justifyContent="space-between" px="t3">
        {[low, high].map((value, index) => (
          <Text key={index} raw fontWeight="600">
            {currency(value)}
          </Text>
        ))}
      </Container>
    </Container>
  );
}

interface ThumbProps {
  label: string;
  value: number;
  limits: Range;
  /** The points from one value to the next. */
  step: number;
  left: number;
  zIndex?: number;
  onChange: (value: number) => void;
}

const keySteps: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  PageDown: -10,
  PageUp: 10,
  Home: -Infinity,
  End: Infinity,
};

/** A browser must neither scroll nor select while a thumb is dragged. */
const dragged = { touchAction: 'none', userSelect: 'none', cursor: 'pointer' } as ViewStyle;

function Thumb({ label, value, limits, step, left, zIndex, onChange }: ThumbProps) {
  const grabbed = useRef({ x: 0, value });
  const moveTo = (next: number) => onChange(within(Math.round(next), limits));
  const onKeyDown = (event: KeyboardEvent) => {
    const by = keySteps[event.key];
    if (!by) return;
    event.preventDefault();
    moveTo(value + by);
  };

  return (
    <Container
      accessible
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={limits[0]}
      aria-valuemax={limits[1]}
      aria-valuenow={value}
      aria-valuetext={currency(value)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => moveTo(value + (nativeEvent.actionName === 'increment' ? 1 : -1))}
      {...({ onKeyDown } as unknown as ViewProps)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        grabbed.current = { x: nativeEvent.pageX, value };
      }}
      onResponderMove={({ nativeEvent }) =>
        moveTo(grabbed.current.value + (nativeEvent.pageX - grabbed.current.x) / step)
      }
      position="absolute"
      left={left}
      zIndex={zIndex}
      size={REACH}
      borderRadius={REACH}
      alignItems="center"
      justifyContent="center"
      style={dragged}
    >
      <Container size={22} borderRadius={11} bg="client.secondary.backgroundColor" />
    </Container>
  );
}
