import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useCheckConsumerHasLoginAndPasswordLazyQuery } from '@/api';

const TYPING_DEBOUNCE = 500;

export type AccountStatus = 'free' | 'taken' | 'blocked' | 'failed';

interface Options {
  onStatus: (status: AccountStatus) => void;
  /** If false, only `checkNow` checks the text. */
  isTyped?: boolean;
}

/**
 * Checks whether an account has this tax number or e-mail address, as soon as the shopper pauses typing. The result
 * always belongs to the given text: it's undefined until the response arrives.
 */
export function useAccountCheck(username: string | undefined, { onStatus, isTyped = true }: Options) {
  const [check, { loading }] = useCheckConsumerHasLoginAndPasswordLazyQuery({ notifyOnNetworkStatusChange: true });
  const [lastResult, setLastResult] = useState<{ username: string; status: AccountStatus }>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const status = lastResult?.username === username ? lastResult?.status : undefined;

  /** Checks at once. Resolves with undefined if a newer check has replaced this one. */
  const checkNow = async () => {
    clearTimeout(timer.current);
    if (!username) return;
    const { data, error } = await check({ variables: { username } });
    if (!data && !error) return;
    const account = error ? undefined : data?.checkConsumerHasLoginAndPassword;
    const result: AccountStatus = !account
      ? 'failed'
      : account.isBlocked
        ? 'blocked'
        : account.consumerExists
          ? 'taken'
          : 'free';
    setLastResult({ username, status: result });
    return result;
  };

  const onPause = useEffectEvent(checkNow);
  const report = useEffectEvent((reported: AccountStatus) => onStatus(reported));
  useEffect(() => {
    if (status) return report(status);
    if (!username || !isTyped) return;
    timer.current = setTimeout(() => void onPause(), TYPING_DEBOUNCE);
    return () => clearTimeout(timer.current);
  }, [username, status, isTyped]);

  return { status, isChecking: loading, checkNow };
}
