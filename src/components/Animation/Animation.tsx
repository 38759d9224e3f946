/*
 * Draws the overlay that the shared `overlay` store names, or nothing while it names none. Callers
 * don't need a reference to the component: `show` and `hide` change the store, and the mounted
 * component renders again through its subscription. Loading gets a spinner on a dimmed backdrop;
 * the other types go to `ResultOverlay`, whose `key` mounts it anew when the type changes, so that
 * its animation starts over.
 */
import { useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { Layer } from '@/components/Layer/Layer';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { overlay } from './overlay';

/**
 * Imported through a function, so the icon's SVG code isn't loaded along with this module.
 */
const ResultOverlay = lazyComponent(() => import('./ResultOverlay').then(({ ResultOverlay }) => ResultOverlay));

/**
 * Going back must not dismiss the overlay: it goes away only when the store is cleared.
 */
const ignoreBack = () => {};

/** Covers the whole app while an important action runs, and then to show its result. Mounted once, at the root. */
function AnimationOverlay() {
  const type = useSyncExternalStore(overlay.subscribe, overlay.get);
  const { client } = useTheme().colors;
  if (!type) return null;
  return (
    <Layer onBack={ignoreBack}>
      {type === 'loading' ? (
        <View style={styles.backdrop} testID="loadingOverlay">
          <View style={styles.box}>
            <ActivityIndicator
              aria-label={translate('accessibility.loading')}
              size="large"
              color={client.primary.backgroundColor}
            />
          </View>
        </View>
      ) : (
        <ResultOverlay key={type} type={type} />
      )}
    </Layer>
  );
}

/** `show` and `hide` can be called from anywhere. */
export const Animation = Object.assign(AnimationOverlay, { show: overlay.show, hide: overlay.hide });

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: {
    width: 150,
    height: 150,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
