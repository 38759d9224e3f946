/*
 * Shows the options as a radio group and, under the row, the element of the selected one. The
 * selected index is the component's own state: a press stores it and then reports it through
 * `onChange`, so the parent hears of the selection but doesn't control it. `loading` locks the
 * other options and puts a spinner beside the selected title.
 */
import { useState, type ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { CompositionColor } from '@/api/enums.generated';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Segment, SegmentRow } from '@/components/Segment/Segment';
import { Text } from '@/components/Text/Text';
import { useColorScheme } from '@/theme';

interface SelectorProps {
  /**
   * Options are told apart by their position, so if their order changes, the same index stays
   * selected with another title.
   */
  options: { /** A translation key. */ title: string; element?: ReactNode }[];
  /** Called on every press, also on the selected option. */
  onChange: (index: number) => void;
  /**
   * Read on the first render and ignored after that. An index outside `options` selects nothing
   * and shows no element.
   */
  initialIndex?: number;
  activeColor?: CompositionColor;
  /** While it's true, only the selected option can be pressed. */
  loading?: boolean;
  card?: boolean;
}

/** A few options side by side, with the element of the selected one below. */
export function Selector({
  options,
  onChange,
  initialIndex = 0,
  activeColor = CompositionColor.SECONDARY,
  loading = false,
  card = false,
}: SelectorProps) {
  const [current, setCurrent] = useState(initialIndex);
  // Without a result this is `undefined`, and the spinner falls back to the platform's default
  // colour.
  const spinnerColor = useColorScheme().composeClientColors({ colorScheme: activeColor })?.color;
  const Frame = card ? Card : Container;

  return (
    <>
      <Frame p={card ? 8 : undefined}>
        <SegmentRow accessibilityRole="radiogroup">
          {options.map(({ title }, index) => {
            const isActive = index === current;
            return (
              <Segment
                key={index}
                isActive={isActive}
                composition={activeColor}
                disabled={loading && !isActive}
                aria-busy={loading && isActive}
                onPress={() => {
                  // Doesn't wait for what `onChange` starts. If the parent then sets `loading`,
                  // the spinner is already in the option just pressed.
                  setCurrent(index);
                  onChange(index);
                }}
              >
                <Container flexShrink={1}>
                  <Text textAlign="center" fontWeight="500" colorScheme={isActive ? activeColor : undefined}>
                    {title}
                  </Text>
                  {/* Absolutely positioned, so that it doesn't move the title. */}
                  {loading && isActive && (
                    <Container position="absolute" left="100%" top={0} bottom={0} ml="t2" justifyContent="center">
                      <ActivityIndicator size="small" color={spinnerColor} />
                    </Container>
                  )}
                </Container>
              </Segment>
            );
          })}
        </SegmentRow>
      </Frame>
      {options[current]?.element}
    </>
  );
}
