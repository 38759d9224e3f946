import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { useOnFocus } from '@/hooks/useOnFocus';
import { takeBackKey } from '@/platform/backKey';
import { useSelectStore } from './SelectStoreContext';

/** The phone's key does what the header's button does: a step back, and out from the first list. */
export function BackKey({ children }: { children: ReactElement }) {
  const navigation = useNavigation();
  const { onBack } = useSelectStore();
  useOnFocus(() => {
    // With nothing beneath, the key leaves the app.
    if (!navigation.canGoBack()) return;
    const isFirst = navigation.getState()?.index === 0;
    return takeBackKey(isFirst ? onBack : navigation.goBack);
  }, [onBack]);
  return children;
}
