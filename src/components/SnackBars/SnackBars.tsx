import { Layer } from '@/components/Layer/Layer';
import { SnackBarList } from './SnackBarList';

/** Shows what `useSnackBar` tells, above everything else. The root mounts it once, inside the theme. */
export const SnackBars = () => (
  <Layer>
    <SnackBarList />
  </Layer>
);
