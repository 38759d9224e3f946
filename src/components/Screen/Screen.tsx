import { useEffect, useRef, useState, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, View, type ScrollView, type ScrollViewProps } from 'react-native';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { CustomStatusBar } from '@/components/CustomStatusBar/CustomStatusBar';
import { IsHiddenContext } from '@/components/Layer/IsHiddenContext';
import { NoConnection } from '@/components/NoConnection/NoConnection';
import { PullToRefresh } from '@/components/PullToRefresh/PullToRefresh';
import { SafeAreaView } from '@/components/SafeAreaView/SafeAreaView';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { useLongPressLock } from '@/hooks/useLongPressLock';
import { FormScrollView } from '@/platform/keyboard';
import { useConnection } from '@/state/connection/ConnectionContext';
import type { Color } from '@/theme';
import { Emitter } from '@/utils/emitter';
import { ScreenContext } from './ScreenContext';
import { useScrolling } from './useScrolling';

export interface ScreenProps {
  /** Translation key of a heading above the content. */
  title?: string;
  /** The content scrolls by itself, as a list does. */
  noScroll?: boolean;
  noScrollContentPadding?: ContainerProps['p'];
  /** Overrides the screen's own props. A `contentContainerStyle` replaces its padding and reading width. */
  ScrollViewProps?: ScrollViewProps;
  scrollViewRef?: Ref<ScrollView>;
  /** The distance between the focused field and the keyboard. */
  extraScroll?: number;
  refreshControlEnable?: boolean;
  onRefreshScrollView?: () => void;
  /** Called when the shopper gets near the end of the content, to load the next page. */
  onEndReached?: () => void;
  /** Emits the app event "onScroll" on each scroll. */
  notifyOnScroll?: boolean;
  /** Stays below the content. */
  Footer?: ReactNode;
  backgroundColor?: Color;
  /** Fills the whole screen, also behind the system bars. Defaults to `backgroundColor`. */
  safeAreaBackgroundColor?: Color;
  bgStatusBar?: Color;
  wrapSafeArea?: boolean;
  /** The screen needs no back end, so it stays visible without a connection. */
  worksOffline?: boolean;
  children?: ReactNode;
}

const REFRESH_DURATION = 2000;

/** The frame of every full screen. */
export function ScreenComponent({
  title,
  noScroll = false,
  noScrollContentPadding = 't5',
  ScrollViewProps,
  scrollViewRef,
  extraScroll,
  refreshControlEnable = false,
  onRefreshScrollView,
  onEndReached,
  notifyOnScroll,
  Footer,
  backgroundColor,
  safeAreaBackgroundColor = backgroundColor,
  bgStatusBar,
  wrapSafeArea = true,
  worksOffline = false,
  children,
}: ScreenProps) {
  const isUsable = useConnection().isOnline || worksOffline;
  const { isLocked } = useLongPressLock();
  const [isRefreshing, refresh] = useRefresh(onRefreshScrollView);
  const scrolling = useScrolling(onEndReached);
  const { isIntersecting, onIntersectionPointChanged } = scrolling;
  const statusBarColor = bgStatusBar ?? (Platform.OS === 'ios' ? 'white' : backgroundColor);
  const isReadingWidth = !noScroll && !ScrollViewProps?.contentContainerStyle;

  return (
    <ScreenContext value={{ isIntersecting, onIntersectionPointChanged }}>
      <Wrapper isSafeArea={wrapSafeArea} flex={1} backgroundColor={safeAreaBackgroundColor}>
        {!isUsable && <NoConnection />}
        <Content isHidden={!isUsable}>
          <CustomStatusBar
            backgroundColor={isUsable ? statusBarColor : (wrapSafeArea && safeAreaBackgroundColor) || 'white'}
          />
          {title && (
            <Container bg="white" px="t5" pt="t4" style={isReadingWidth && styles.readable}>
              <Text role="heading" fontSize="3xl" fontWeight="600">
                {title}
              </Text>
              <Separator mt={20} />
            </Container>
          )}
          {noScroll ? (
            <Container flex={1} p={noScrollContentPadding}>
              {children}
            </Container>
          ) : (
            <FormScrollView
              ref={scrollViewRef}
              scrollEnabled={!isLocked}
              keyboardShouldPersistTaps="handled"
              keyboardGap={extraScroll}
              contentContainerStyle={[styles.inset, styles.readable]}
              refreshControl={
                refreshControlEnable ? <PullToRefresh refreshing={isRefreshing} onRefresh={refresh} /> : undefined
              }
              scrollEventThrottle={16}
              onLayout={({ nativeEvent }) => scrolling.onLayout(nativeEvent.layout.height)}
              onContentSizeChange={(_, height) => scrolling.onContentSizeChange(height)}
              {...ScrollViewProps}
              onScroll={(event) => {
                scrolling.onScroll(event.nativeEvent);
                if (notifyOnScroll) Emitter.emit('onScroll');
              }}
            >
              {children}
            </FormScrollView>
          )}
          {Footer}
        </Content>
      </Wrapper>
    </ScreenContext>
  );
}

export const Screen = ScreenComponent;

/** The spinner shows for a fixed time: sections load and fail independently, so there's no single end to wait for. */
function useRefresh(onRefresh?: () => void) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const refresh = () => {
    setIsRefreshing(true);
    onRefresh?.();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsRefreshing(false), REFRESH_DURATION);
  };
  return [isRefreshing, refresh] as const;
}

/** Stays mounted while it's hidden, with what was typed in it. */
const Content = ({ isHidden, children }: { isHidden: boolean; children: ReactNode }) => (
  <IsHiddenContext value={isHidden}>
    <View style={isHidden ? styles.hidden : styles.frame}>{children}</View>
  </IsHiddenContext>
);

interface WrapperProps {
  isSafeArea?: boolean;
  flex?: number;
  backgroundColor?: Color;
  children?: ReactNode;
}

export const Wrapper = ({ isSafeArea, flex, backgroundColor, children }: WrapperProps) =>
  isSafeArea ? (
    <SafeAreaView flex={flex} bg={backgroundColor}>
      {children}
    </SafeAreaView>
  ) : (
    <Container flex={flex} bg={backgroundColor}>
      {children}
    </Container>
  );

const styles = StyleSheet.create({
  frame: { flex: 1 },
  hidden: { display: 'none' },
  inset: { padding: 20 },
  readable: { width: '100%', maxWidth: 680, alignSelf: 'center' },
});
