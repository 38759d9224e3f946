import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { Layer } from '@/components/Layer/Layer';
import { snackBarList } from '@/hooks/snackBarList';
import { SnackBarList } from './SnackBarList';

const isEmpty = () => snackBarList.get().length === 0;

/** Shows the messages of `useSnackBar` above everything else. Mounted once, at the root, inside the theme. */
export function SnackBars() {
  const hasNoMessages = useSyncExternalStore(snackBarList.subscribe, isEmpty);
  return (
    // iOS puts a modal screen above whatever was there before, so the first message gets a new layer.
    <Layer key={Platform.OS === 'ios' ? String(hasNoMessages) : undefined}>
      <SnackBarList />
    </Layer>
  );
}
