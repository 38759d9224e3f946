/*
 * Draws a track with two draggable thumbs and the chosen prices below it. The parent owns the
 * range: a thumb turns a drag, a key or an accessibility action into a number within its limits,
 * `PriceSlider` pairs that number with the other end, and the new range comes back through the
 * props. Positions follow from the measured width, so a new layout moves the thumbs without
 * changing the values.
 */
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

/**
 * The touch area, in points, is twice as wide as the visible dot of 22. A thumb's centre is half
 * of this from its left edge, which is why the track is inset by the same amount.
 */
const THUMB_SIZE = 44;
const clamp = (value: number, [min, max]: Range) => Math.min(Math.max(value, min), max);

/** A slider with two thumbs, for a range of whole reais. */
export function PriceSlider({ bounds, range, onChange }: PriceSliderProps) {
  const [width, onLayout] = useWidth();
  const [min, max] = bounds;
  // A range outside the bounds is drawn at the nearest end: with bounds 10 to 50, 5 and 70 show as
  // 10 and 50. The parent isn't told until a thumb moves.
  const [low, high] = [clamp(range[0], bounds), clamp(range[1], bounds)];
  // A thumb's left edge travels the width minus one thumb. At a width of 344 and bounds 0 to 100,
  // that makes (344 - 44) / 100 = 3 points for each real. Equal bounds would divide by 0, hence
  // the 1.
  const step = (width - THUMB_SIZE) / (max - min || 1);
  const offsetOf = (value: number) => (value - min) * step;
  const track = { position: 'absolute', height: 4, borderRadius: 2 } as const;

  return (
    <Container px="t2">
      <Container height={50} justifyContent="center" onLayout={onLayout}>
        <Container {...track} left={THUMB_SIZE / 2} right={THUMB_SIZE / 2} bg="gray.300" />
        <Container
          {...track}
          left={THUMB_SIZE / 2 + offsetOf(low)}
          width={offsetOf(high) - offsetOf(low)}
          bg="client.secondary.backgroundColor"
        />
        <Thumb
          label={translate('accessibility.component.search_bar.lowest_price')}
          value={low}
          limits={[min, high]}
          step={step}
          left={offsetOf(low)}
          // Where they overlap, the one with more room to move is on top.
          zIndex={low - min > max - high ? 1 : 0}
          onChange={(value) => onChange([value, high])}
        />
        <Thumb
          label={translate('accessibility.component.search_bar.highest_price')}
          value={high}
          limits={[low, max]}
          step={step}
          left={offsetOf(high)}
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
  /**
   * The other thumb's value is one of the two limits, so the thumbs can meet but not cross.
   */
  limits: Range;
  /** The distance between one value and the next, in points. */
  step: number;
  left: number;
  zIndex?: number;
  onChange: (value: number) => void;
}

/**
 * Home and End need no special case: the clamp in `moveTo` turns the infinite values into the
 * lower and the upper limit.
 */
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

/** Keeps browsers from scrolling and selecting text while a thumb is dragged. */
const dragStyle = { touchAction: 'none', userSelect: 'none', cursor: 'pointer' } as ViewStyle;

function Thumb({ label, value, limits, step, left, zIndex, onChange }: ThumbProps) {
  // A ref, because the start of a drag must survive the renders that its own moves cause.
  const dragStart = useRef({ x: 0, value });
  const moveTo = (next: number) => onChange(clamp(Math.round(next), limits));
  const onKeyDown = (event: KeyboardEvent) => {
    const change = keySteps[event.key];
    // Keys outside the table, such as Tab, keep their normal effect.
    if (!change) return;
    event.preventDefault();
    moveTo(value + change);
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
        // Moves are measured from here and not from the previous move, so rounding doesn't add up.
        // From 20, with a step of 3, a drag of 10 points gives 23.33, which is reported as 23.
        dragStart.current = { x: nativeEvent.pageX, value };
      }}
      onResponderMove={({ nativeEvent }) =>
        moveTo(dragStart.current.value + (nativeEvent.pageX - dragStart.current.x) / step)
      }
      position="absolute"
      left={left}
      zIndex={zIndex}
      size={THUMB_SIZE}
      borderRadius={THUMB_SIZE}
      alignItems="center"
      justifyContent="center"
      style={dragStyle}
    >
      <Container size={22} borderRadius={11} bg="client.secondary.backgroundColor" />
    </Container>
  );
}
