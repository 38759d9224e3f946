import { useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { Layer } from '@/components/Layer/Layer';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { overlay } from './overlay';

const Verdict = deferredPart(() => import('./Verdict').then(({ Verdict }) => Verdict));

const stay = () => {};

/** Covers the whole app while something important goes on or has ended. The root mounts it once. */
function AnimationOverlay() {
  const type = useSyncExternalStore(overlay.subscribe, overlay.get);
  const { client } = useTheme().colors;
  if (!type) return null;
  return (
    <Layer onBack={stay}>
      {type === 'loading' ? (
        <View style={styles.veil} testID="loadingOverlay">
          <View style={styles.box}>
            <ActivityIndicator
              aria-label={translate('accessibility.loading')}
              size="large"
              color={client.primary.backgroundColor}
            />
          </View>
        </View>
      ) : (
        <Verdict key={type} type={type} />
      )}
    </Layer>
  );
}

/** `show` and `hide` work from any code. */
export const Animation = Object.assign(AnimationOverlay, { show: overlay.show, hide: overlay.hide });

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: {
    width: 150,
    height: 150,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
