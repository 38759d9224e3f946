/*
 * Counts down to a time and, once it is reached, renders a closing view instead. The seconds left
 * are state, recomputed by a one-second interval, and they decide whether that interval runs,
 * whether the time is up and what is rendered. A slower interval rotates the time with the
 * optional titles. Reaching the end stops both intervals and triggers the optional snack bar.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { Text, type TextStyleProps } from '@/components/Text/Text';
import type { SnackBarKind } from '@/hooks/snackBarList';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useTheme } from '@/theme';
import { formatTime, secondsUntil } from './remaining';

interface CountDownProps {
  until: string | null;
  /** Rendered before the time. */
  timerTitle?: ReactNode;
  timerStyle?: TextStyleProps;
  /** Alternates with the time, as does `title`. */
  offerTypeTitle?: ReactNode;
  title?: ReactNode;
  whenCountDownEnd: ReactNode;
  /** Shown once, when the time is up. */
  snackBar?: { message: string; type: SnackBarKind };
}

const VIEW_DURATION = 5000;

/** Shows the time left, and restarts if `until` changes. */
export const CountDown = (props: CountDownProps) => <Counter key={props.until} {...props} />;

/**
 * Keyed by `until`, so a new time mounts a fresh counter, with the rotation back at the time.
 */
function Counter({ until, timerTitle, timerStyle, offerTypeTitle, title, whenCountDownEnd, snackBar }: CountDownProps) {
  const { colorScheme } = useTheme().components.productCards;
  const { showSnackbar } = useSnackBar();
  const [remaining, setRemaining] = useState(() => secondsUntil(until));
  // Seconds are rounded down, so 900 ms before the end already gives 0 and counts as ended. A
  // missing or invalid time gives null, which doesn't count as ended.
  const hasEnded = remaining !== null && remaining <= 0;

  const isRunning = remaining !== null && !hasEnded;
  useEffect(() => {
    if (!isRunning) return;
    // Reads the clock again instead of subtracting 1, so late or skipped ticks don't add up to a
    // wrong time.
    const timer = setInterval(() => setRemaining(secondsUntil(until)), 1000);
    return () => clearInterval(timer);
  }, [until, isRunning]);

  // An effect event sees the latest `snackBar` without making it a dependency, so a new object
  // from the parent doesn't show the message again.
  const showEnd = useEffectEvent(() => snackBar && showSnackbar(snackBar.message, snackBar.type));
  useEffect(() => {
    if (hasEnded) showEnd();
  }, [hasEnded]);

  const titles = [offerTypeTitle, title].filter(Boolean);
  const viewCount = titles.length + 1;
  const [switchCount, setSwitchCount] = useState(0);
  useEffect(() => {
    if (hasEnded || viewCount === 1) return;
    const timer = setInterval(() => setSwitchCount((last) => last + 1), VIEW_DURATION);
    return () => clearInterval(timer);
  }, [hasEnded, viewCount]);

  if (hasEnded) return whenCountDownEnd;
  const time = remaining !== null && (
    <Container flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" columnGap="t1">
      {timerTitle}
      <Text raw colorScheme={colorScheme} {...timerStyle} style={{ fontVariant: ['tabular-nums'] }}>
        {formatTime(remaining)}
      </Text>
    </Container>
  );
  if (viewCount === 1) return time;
  // They are stacked on top of each other, as high as the highest, so that nothing below moves when they alternate.
  return (
    <Container flexDirection="row">
      {[time, ...titles].map((view, index) => {
        // With both titles there are 3 views: counts 0, 1 and 2 show the time and the two titles,
        // and 3 % 3 = 0 shows the time again.
        const isShown = index === switchCount % viewCount;
        return (
          <Container
            key={index}
            aria-hidden={!isShown}
            width="100%"
            ml={index ? '-100%' : 0}
            justifyContent="center"
            opacity={isShown ? 1 : 0}
          >
            {view}
          </Container>
        );
      })}
    </Container>
  );
}
