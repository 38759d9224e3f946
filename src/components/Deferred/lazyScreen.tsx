/*
 * Wraps a loader in a screen component that shows the loaded code, or else what became of the
 * download. Mounting starts the load unless the code is there already. The outcome moves `state`
 * from 'loading' to 'ready' or, after a failure, to 'replaced' or 'failed'. A failed load goes
 * back to 'loading' by the button or when the connection returns.
 */
import { useEffect, useState, type ComponentType } from 'react';
import { ActivityIndicator } from 'react-native';
import { Container } from '@/components/Container/Container';
import { NoConnection } from '@/components/NoConnection/NoConnection';
import { release } from '@/platform/release';
import { useConnection } from '@/state/connection/ConnectionContext';
import { useTheme } from '@/theme';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { translate } from '@/translations';
import { NewRelease } from './NewRelease';

/** Only appears after a moment, because most code loads faster. */
function LoadingIndicator() {
  const { client } = useTheme().colors;
  const { isOnline } = useConnection();
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(true), 300);
    return () => clearTimeout(timer);
  }, []);
  if (!isVisible) return null;
  if (!isOnline) return <NoConnection />;
  return (
    <ActivityIndicator
      aria-label={translate('accessibility.loading')}
      size="large"
      color={client.primary.backgroundColor}
    />
  );
}

type State = 'loading' | 'ready' | 'failed' | 'replaced';
type Screens = Record<string, ComponentType>;

export type LazyScreen = ComponentType & { preload: () => Promise<void> };

/**
 * Returns a screen whose code is loaded when it first renders. React's own `lazy` would show its fallback for 300 ms
 * even if the code is there, and would never retry a failed download.
 */
export function lazyScreen<Feature extends Screens>(
  load: () => Promise<Feature>,
  name: keyof Feature & string,
): LazyScreen {
  // Lives outside the component, so that its mounts and `preload` share it: once it is set, a new
  // mount starts as 'ready' and shows no indicator.
  let Loaded: ComponentType | undefined;
  const preload = async () => {
    // A rejected `load` leaves this unset, so the next call runs it again.
    Loaded ??= (await load())[name];
  };

  function LazyScreen() {
    const [state, setState] = useState<State>(Loaded ? 'ready' : 'loading');
    const { isOnline } = useConnection();
    // Retries what failed offline once the network is back.
    const [wasOnline, setWasOnline] = useState(isOnline);
    if (isOnline !== wasOnline) {
      // React renders again at once after a state change during render. Storing the new value is
      // what ends that loop.
      setWasOnline(isOnline);
      if (isOnline && state === 'failed') setState('loading');
    }
    useEffect(() => {
      if (state !== 'loading') return;
      // A change of `isOnline` while loading starts another attempt. The cleanup silences the
      // earlier one, so only the latest may settle the state, and nothing does after unmounting.
      let isMounted = true;
      const settle = (next: State) => void (isMounted && setState(next));
      preload().then(
        () => settle('ready'),
        async () => settle((await release.hasNewerRelease()) ? 'replaced' : 'failed'),
      );
      return () => {
        isMounted = false;
      };
    }, [state, isOnline]);

    if (Loaded && state === 'ready') return <Loaded />;
    if (state === 'replaced') return <NewRelease />;
    // After a failure offline, the button would be no help, so `LoadingIndicator` takes its place
    // and shows `NoConnection` after its delay.
    return (
      <Container flex={1} bg="white" justifyContent="center">
        {state === 'failed' && isOnline ? <TryAgain onPress={() => setState('loading')} /> : <LoadingIndicator />}
      </Container>
    );
  }
  return Object.assign(LazyScreen, { preload });
}
