/*
 * Shows a sheet that can't be closed while the app's state reports a forced update or an error in
 * starting one. It makes no check itself: `forcedUpdate` from the app context decides when it
 * appears and goes away. The button opens the store link that the configuration holds for the
 * device's system.
 */
import { Button } from '@/components/Button/Button';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { Text } from '@/components/Text/Text';
import { device } from '@/platform/device';
import { useApp } from '@/state/app/AppContext';
import { openUrl } from '@/utils/openUrl';

/**
 * The sheet's module is imported on demand, as few starts need it.
 */
const BottomSheetNew = lazyComponent(() =>
  import('@/components/BottomSheetNew/BottomSheetNew').then(({ BottomSheetNew }) => BottomSheetNew),
);

/** Covers the app until it has been updated from the app store, if the retailer insists on the newest version. */
export function UpdateSheet() {
  const { configuration, forcedUpdate } = useApp();
  const { hasUpdate, error } = forcedUpdate;
  const { app_store, play_store } = configuration?.store_links ?? {};
  const storeUrl = device.os === 'ios' ? app_store : play_store;

  // An error alone is enough to show the sheet, so that its reason can be read.
  if (!hasUpdate && !error) return null;
  return (
    <BottomSheetNew open isClosable={false} title="screen.update.bottomsheet.title">
      <Text color="black" mb="t1">
        screen.update.bottomsheet.message
      </Text>
      <Text color="black" mb="t2">
        {error}
      </Text>
      <Button testID="update_button" onPress={() => storeUrl && void openUrl(storeUrl)}>
        screen.update.button
      </Button>
    </BottomSheetNew>
  );
}
