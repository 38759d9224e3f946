import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useRetry } from '@/client/useRetry';
import { Bitmap } from './Bitmap';

/**
 * Remembers that the picture at `url` didn't load. Meanwhile there's a `retry`, to be rendered beside the placeholder:
 * it loads the picture out of sight, so that one that doesn't exist never flickers.
 */
export function useFailedPicture(url: string | null | undefined) {
  const [state, setState] = useState({ url, hasFailed: false });
  // Lists reuse their rows.
  if (state.url !== url) setState({ url, hasFailed: false });
  return {
    onError: () => setState({ url, hasFailed: true }),
    retry: url && state.hasFailed ? <Retry url={url} onLoad={() => setState({ url, hasFailed: false })} /> : undefined,
  };
}

/**
 * Not expo-image's `prefetch`: on Android it may wait for ever, and on iPhones it gives up a picture after some errors.
 */
function Retry({ url, onLoad }: { url: string; onLoad: () => void }) {
  const [attempt, setAttempt] = useState(0);
  // Each attempt has until the next one, which cancels its request.
  useRetry(true, async () => setAttempt((count) => count + 1));
  return attempt > 0 && <Bitmap key={attempt} source={{ uri: url }} style={styles.hidden} onLoad={onLoad} />;
}

// On phones, a picture without a size isn't loaded.
const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 1, height: 1, opacity: 0 } });
