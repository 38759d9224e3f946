import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useCheckConsumerHasLoginAndPasswordLazyQuery } from '@/api';

const PAUSE_IN_TYPING = 500;

export type Verdict = 'free' | 'taken' | 'blocked' | 'failed';

interface Options {
  onVerdict: (verdict: Verdict) => void;
  /** A text that nobody types is checked by `checkNow` only. */
  isTyped?: boolean;
}

/**
 * Finds out, once the shopper pauses, whether an account holds this document or e-mail address. The verdict is always
 * that of the given text: undefined until its answer is there.
 */
export function useAccountCheck(username: string | undefined, { onVerdict, isTyped = true }: Options) {
  const [ask, { loading }] = useCheckConsumerHasLoginAndPasswordLazyQuery({ notifyOnNetworkStatusChange: true });
  const [last, setLast] = useState<{ username: string; verdict: Verdict }>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const verdict = last?.username === username ? last?.verdict : undefined;

  /** Asks at once. Undefined when a later question took its place. */
  const checkNow = async () => {
    clearTimeout(timer.current);
    if (!username) return;
    const { data, error } = await ask({ variables: { username } });
    if (!data && !error) return;
    const found = error ? undefined : data?.checkConsumerHasLoginAndPassword;
    const answer: Verdict = !found ? 'failed' : found.isBlocked ? 'blocked' : found.consumerExists ? 'taken' : 'free';
    setLast({ username, verdict: answer });
    return answer;
  };

  const onPause = useEffectEvent(checkNow);
  const tell = useEffectEvent((told: Verdict) => onVerdict(told));
  useEffect(() => {
    if (verdict) return tell(verdict);
    if (!username || !isTyped) return;
    timer.current = setTimeout(() => void onPause(), PAUSE_IN_TYPING);
    return () => clearTimeout(timer.current);
  }, [username, verdict, isTyped]);

  return { verdict, isChecking: loading, checkNow };
}
