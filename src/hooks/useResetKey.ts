import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

/**
 * A `key` that changes whenever the screen is opened with new params: React Navigation reuses a screen that's already
 * open and only passes them to it. For components that take their initial state from the params. Coming back to the
 * screen doesn't change the key.
 */
export function useResetKey() {
  const { params } = useRoute();
  const [opening, setOpening] = useState({ params, key: 0 });
  if (opening.params !== params) setOpening({ params, key: opening.key + 1 });
  return opening.key;
}
