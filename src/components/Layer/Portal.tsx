import { use, useState, type Context } from 'react';
import { Modal, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { SnackBarList } from '@/components/SnackBars/SnackBarList';
import { IsHiddenContext } from './IsHiddenContext';
import type { LayerProps } from './types';

const { Context: ScrollViewContext } = ScrollView as unknown as { Context: Context<object | null> };

/**
 * Renders its children above every screen, and a dialog above native modals too. They keep their React contexts. In
 * hidden content, a layer only opens once the content shows; one that's already open stays mounted.
 */
export function Portal({ onBack, isActive = true, label, children }: LayerProps) {
  // Phones don't lay out what mounts in hidden content. A dialog would have no size, but Android's `Modal` would still
  // block every touch.
  const isHidden = use(IsHiddenContext);
  const [isOpen, setIsOpen] = useState(!isHidden);
  if (!isHidden && !isOpen) setIsOpen(true);
  if (!isOpen) return null;

  const isModal = Boolean(onBack) && isActive;
  const goBack = onBack && (() => isActive && onBack());
  const content = (
    <View
      accessibilityViewIsModal={isModal}
      accessibilityLabel={label}
      onAccessibilityEscape={goBack}
      style={[StyleSheet.absoluteFill, { pointerEvents: isActive ? 'box-none' : 'none' }]}
    >
      {children}
      {/* A dialog covers the app's snack bars, so it shows them itself. */}
      {onBack && <SnackBarList />}
    </View>
  );

  // iOS shows only one native modal at a time, so it needs an overlay. On Android, only another `Modal` can cover one.
  if (Platform.OS === 'ios') {
    // By default VoiceOver can't reach anything beneath this overlay, which is right for a dialog only.
    return (
      <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
        {/* Otherwise React Native reports a sheet's list as nested in the screen's scroll view. */}
        <ScrollViewContext value={null}>{content}</ScrollViewContext>
      </FullWindowOverlay>
    );
  }
  if (!onBack) return content;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={goBack}>
      {content}
    </Modal>
  );
}
