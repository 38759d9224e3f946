import { useNavigation } from '@react-navigation/native';
import { takeBackKey } from '@/platform/backKey';
import { useLatest } from '@/utils/useLatest';
import { useOnFocus } from './useOnFocus';

/** While something lies over a screen that has no `useGoBack`, the back key and the browser's Back close that first. */
export function useBackCloses(isOpen: boolean, onClose: () => void) {
  const navigation = useNavigation();
  const close = useLatest(onClose);
  useOnFocus(() => (isOpen ? takeBackKey(() => close.current(), navigation) : undefined), [isOpen]);
}
