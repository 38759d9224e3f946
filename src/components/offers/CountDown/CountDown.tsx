import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { Text, type TextLook } from '@/components/Text/Text';
import type { SnackBarKind } from '@/hooks/snackBarList';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useTheme } from '@/theme';
import { formatTime, secondsUntil } from './remaining';

interface CountDownProps {
  until: string | null;
  /** Stands before the time. */
  timerTitle?: ReactNode;
  timerStyle?: TextLook;
  /** Take turns with the time. */
  offerTypeTitle?: ReactNode;
  title?: ReactNode;
  whenCountDownEnd: ReactNode;
  /** Told once, when the time is up. */
  snackBar?: { message: string; type: SnackBarKind };
}

const TURN = 5000;

/** The time left until a moment. With another moment it starts over. */
export const CountDown = (props: CountDownProps) => <Counter key={props.until} {...props} />;

function Counter({ until, timerTitle, timerStyle, offerTypeTitle, title, whenCountDownEnd, snackBar }: CountDownProps) {
  const { colorScheme } = useTheme().components.productCards;
  const { showSnackbar } = useSnackBar();
  const [remaining, setRemaining] = useState(() => secondsUntil(until));
  const hasEnded = remaining !== null && remaining <= 0;

  const isRunning = remaining !== null && !hasEnded;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setRemaining(secondsUntil(until)), 1000);
    return () => clearInterval(timer);
  }, [until, isRunning]);

  const tell = useEffectEvent(() => snackBar && showSnackbar(snackBar.message, snackBar.type));
  useEffect(() => {
    if (hasEnded) tell();
  }, [hasEnded]);

  const titles = [offerTypeTitle, title].filter(Boolean);
  const views = titles.length + 1;
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    if (hasEnded || views === 1) return;
    const timer = setInterval(() => setTurn((last) => last + 1), TURN);
    return () => clearInterval(timer);
  }, [hasEnded, views]);

  if (hasEnded) return whenCountDownEnd;
  // The time comes first, then the titles.
  const shown = turn % views;
  if (shown > 0) return titles[shown - 1];
  if (remaining === null) return null;
  return (
    <Container flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" columnGap="t1">
      {timerTitle}
      <Text raw colorScheme={colorScheme} {...timerStyle} style={{ fontVariant: ['tabular-nums'] }}>
        {formatTime(remaining)}
      </Text>
    </Container>
  );
}
