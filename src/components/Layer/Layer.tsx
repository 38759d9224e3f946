import { Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { SnackBarList } from '@/components/SnackBars/SnackBarList';
import type { LayerProps } from './types';

/** Draws above every screen, the system's modal ones included, with the contexts of the place where it stands. */
export function Layer({ onBack, isActive = true, label, children }: LayerProps) {
  const isModal = Boolean(onBack) && isActive;
  const content = (
    <View
      accessibilityViewIsModal={isModal}
      accessibilityLabel={label}
      style={[StyleSheet.absoluteFill, { pointerEvents: isActive ? 'box-none' : 'none' }]}
    >
      {children}
      {/* A dialog has a window of its own, above the one with the snack bars. */}
      {onBack && <SnackBarList />}
    </View>
  );

  // One iPhone window shows one system modal at a time, an Android window lies below its modals.
  if (Platform.OS === 'ios') {
    // Left to itself it's modal for VoiceOver, which then reaches nothing beneath it.
    return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{content}</FullWindowOverlay>;
  }
  if (!onBack) return content;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={() => isActive && onBack()}>
      {content}
    </Modal>
  );
}
