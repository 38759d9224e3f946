/*
 * Renders a row of tabs with an underline above a pager of their pages, and keeps the two in step.
 * The selected index decides: a press sets it at once, a swipe when the pages come to rest, and an
 * effect then moves the pager and the underline to it. In between, the pager reports its position,
 * which the underline follows directly through an animated value, without rendering again.
 */
import { Children, isValidElement, useEffect, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Pager, type PagerHandle } from '@/components/Pager/Pager';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useWidth } from '@/hooks/useWidth';
import { readingColumn } from '@/theme';
import { keyFromData, translate } from '@/translations';
import { useNativeDriver } from '@/utils/nativeDriver';

type TabProps = ContainerProps & { /** A translation key, unique among the tabs. */ title: string };

/** A page of a tab view. */
const Tab = ({ title, ...props }: TabProps) => (
  <Container
    role="tabpanel"
    aria-label={translate(keyFromData(title))}
    flex={1}
    px="t4"
    py="t8"
    bg="backgroundDefault"
    {...props}
  />
);

interface TabViewRootProps {
  /** Only `Tab`s. Those left out by a condition are skipped. */
  children: ReactNode;
  /** The tab that is selected first. Changing it later selects the new one. */
  initialIndex?: number;
}

const EDGE = 8;
const easing = Easing.bezier(0.8, 0.17, 0.15, 0.69);

/** Tabs whose pages can also be swiped. */
function TabViewRoot({ children, initialIndex = 0 }: TabViewRootProps) {
  // toArray drops null, undefined and booleans, so indices count the remaining tabs. A fragment
  // isn't opened, so it throws, as does a wrapper component around a Tab.
  const tabs = Children.toArray(children).map((child) => {
    if (isValidElement<TabProps>(child) && child.type === Tab) return child;
    throw new Error('TabView.Root only accepts TabView.Tab as its children');
  });
  const pager = useRef<PagerHandle>(null);
  const [width, onLayout] = useWidth();
  const [current, setCurrent] = useState(initialIndex);
  const [previousIndex, setPreviousIndex] = useState(initialIndex);
  const [position] = useState(() => new Animated.Value(0));
  const duration = useReducedMotion() ? 0 : 400;

  // Acts on a change of the prop and not on a mere difference from the current tab, so what the
  // user selected survives other renders.
  if (previousIndex !== initialIndex) {
    setPreviousIndex(initialIndex);
    setCurrent(initialIndex);
  }

  useEffect(() => {
    Animated.timing(position, { toValue: current, duration, easing, useNativeDriver }).start();
    pager.current?.show(current);
  }, [current, duration, position]);

  // Browsers report the initial layout of the pages as a scroll. Following it would undo a tab press meanwhile.
  const [startIndex] = useState(initialIndex);
  // A ref, because setting it needn't render anything. With a start at 0, positions up to 0.02
  // leave it false, and then resting pages don't change the selection.
  const hasMoved = useRef(false);
  const followPages = (page: number) => {
    if (Math.abs(page - startIndex) > 0.02) hasMoved.current = true;
    // Setting the value stops an animation running on it, so the underline gives way to the pages.
    // The limits hold it within the row when they are pulled past an end: with three tabs, 2.3
    // becomes 2.
    position.setValue(Math.min(Math.max(page, 0), tabs.length - 1));
  };

  // With three tabs in a width of 390 this is (390 - 16) / 3, about 124.7, and position 1 shifts
  // the underline by that much.
  const tabWidth = (width - 2 * EDGE) / tabs.length;
  return (
    <View style={styles.root}>
      <Container bg="white" borderWidth={1} borderColor="gray.200">
        <Container role="tablist" {...readingColumn} flexDirection="row" px="t2" onLayout={onLayout}>
          {tabs.map(({ props: { title } }, index) => (
            <Touchable
              key={title}
              accessibilityLabel={undefined}
              accessibilityRole="tab"
              aria-selected={index === current}
              flex={1}
              minHeight={44}
              alignItems="center"
              justifyContent="center"
              pressedOpacity={0.7}
              onPress={() => setCurrent(index)}
            >
              <Text
                maxWidth="100%"
                textAlign="center"
                fontSize="xs"
                fontWeight="600"
                color={index === current ? 'black' : 'gray.500'}
              >
                {title}
              </Text>
            </Touchable>
          ))}
          <Animated.View
            style={[
              styles.underline,
              { width: tabWidth, transform: [{ translateX: Animated.multiply(position, tabWidth) }] },
            ]}
          />
        </Container>
      </Container>
      <Pager
        ref={pager}
        from={initialIndex}
        pages={tabs as ReactElement[]}
        onMove={followPages}
        onRest={(page) => hasMoved.current && setCurrent(page)}
        style={styles.pages}
      />
    </View>
  );
}

export const TabView = { Root: TabViewRoot, Tab };

const styles = StyleSheet.create({
  root: { flex: 1, width: '100%' },
  underline: { position: 'absolute', bottom: 0, left: EDGE, height: 1, backgroundColor: 'black' },
  pages: { flex: 1 },
});
