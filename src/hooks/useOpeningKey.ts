import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

/**
 * React Navigation returns to a screen that is open already and only hands it new params. As the `key` of what takes
 * its first state from them, this starts it anew each time; coming back to the screen doesn't.
 */
export function useOpeningKey() {
  const { params } = useRoute();
  const [opening, setOpening] = useState({ params, key: 0 });
  if (opening.params !== params) setOpening({ params, key: opening.key + 1 });
  return opening.key;
}
