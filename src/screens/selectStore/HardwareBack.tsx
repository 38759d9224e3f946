import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { useOnFocus } from '@/hooks/useOnFocus';
import { handleBackPress } from '@/platform/hardwareBack';
import { useSelectStore } from './SelectStoreContext';

/**
 * Makes the hardware back button work like the one in the header: it returns to the previous list or, on the first one,
 * cancels the selection.
 */
export function HardwareBack({ children }: { children: ReactElement }) {
  const navigation = useNavigation();
  const { onBack } = useSelectStore();
  useOnFocus(() => {
    // With no screen beneath, it leaves the app.
    if (!navigation.canGoBack()) return;
    const isFirst = navigation.getState()?.index === 0;
    return handleBackPress(isFirst ? onBack : navigation.goBack);
  }, [onBack]);
  return children;
}
