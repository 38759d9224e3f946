import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { Layer } from '@/components/Layer/Layer';
import { snackBarList } from '@/hooks/snackBarList';
import { SnackBarList } from './SnackBarList';

const isEmpty = () => snackBarList.get().length === 0;

/** Shows what `useSnackBar` tells, above everything else. The root mounts it once, inside the theme. */
export function SnackBars() {
  const hasNone = useSyncExternalStore(snackBarList.subscribe, isEmpty);
  return (
    // iOS lays a modal screen over what was there before it: the first message comes with a layer of its own.
    <Layer key={Platform.OS === 'ios' ? String(hasNone) : undefined}>
      <SnackBarList />
    </Layer>
  );
}
