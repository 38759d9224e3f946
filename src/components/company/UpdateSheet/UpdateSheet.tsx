import { Button } from '@/components/Button/Button';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { Text } from '@/components/Text/Text';
import { device } from '@/platform/device';
import { useApp } from '@/state/app/AppContext';
import { openAddress } from '@/utils/openAddress';

const BottomSheetNew = deferredPart(() =>
  import('@/components/BottomSheetNew/BottomSheetNew').then(({ BottomSheetNew }) => BottomSheetNew),
);

/** Stands over the app until the store has updated it, where the retailer insists on the newest version. */
export function UpdateSheet() {
  const { configuration, forcedUpdate } = useApp();
  const { hasUpdate, error } = forcedUpdate;
  const { app_store, play_store } = configuration?.store_links ?? {};
  const store = device.os === 'ios' ? app_store : play_store;

  if (!hasUpdate && !error) return null;
  return (
    <BottomSheetNew open isClosable={false} title="screen.update.bottomsheet.title">
      <Text color="black" mb="t1">
        screen.update.bottomsheet.message
      </Text>
      <Text color="black" mb="t2">
        {error}
      </Text>
      <Button testID="update_button" onPress={() => store && void openAddress(store)}>
        screen.update.button
      </Button>
    </BottomSheetNew>
  );
}
