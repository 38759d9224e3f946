import { Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { SnackBarList } from '@/components/SnackBars/SnackBarList';
import type { LayerProps } from './types';

/** Draws its children above every screen, native modals included. They keep the React contexts of their place. */
export function Surface({ onBack, isActive = true, label, children }: LayerProps) {
  const isModal = Boolean(onBack) && isActive;
  const content = (
    <View
      accessibilityViewIsModal={isModal}
      accessibilityLabel={label}
      style={[StyleSheet.absoluteFill, { pointerEvents: isActive ? 'box-none' : 'none' }]}
    >
      {children}
      {/* A dialog covers the app's snack bars, so it shows them itself. */}
      {onBack && <SnackBarList />}
    </View>
  );

  // iOS shows one native modal at a time, so an overlay has to do. On Android only a `Modal` lies above the others.
  if (Platform.OS === 'ios') {
    // By default VoiceOver can't reach anything beneath this overlay, which is right for a dialog only.
    return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{content}</FullWindowOverlay>;
  }
  if (!onBack) return content;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={() => isActive && onBack()}>
      {content}
    </Modal>
  );
}
