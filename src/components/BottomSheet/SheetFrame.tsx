import GorhomSheet, { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from '@/components/Layer/Layer';
import { Freeze } from './Freeze';
import { DragHandle, HANDLE_HEIGHT } from './DragHandle';
import type { SheetFrameProps } from './types';

/**
 * Milliseconds between the call of `close` and the unmounting.
 */
const CLOSE_DURATION = 300;

/**
 * Both are created once, outside the component: a function made during render would be a new
 * component type each time, and React would remount the backdrop.
 */
const backdrops = {
  closable: (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} pressBehavior="close" />
  ),
  inert: (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} pressBehavior="none" />
  ),
};

export function SheetFrame({
  open,
  onDismiss,
  isClosable,
  onOpened,
  snapPoints,
  maxHeight,
  isHandleActive = true,
  label,
  header,
  children,
}: SheetFrameProps) {
  const [isMounted, setIsMounted] = useState(open);
  // The measured content height, 0 before the first layout. It's used without `snapPoints`:
  // content of 300 gives a snap point of 24 + 300 = 324.
  const [height, setHeight] = useState(0);
  const sheet = useRef<GorhomSheet>(null);
  const { top } = useSafeAreaInsets();
  const fitsContent = !snapPoints;

  // Set during render, so that React renders again at once instead of first committing an empty
  // frame.
  if (open && !isMounted) setIsMounted(true);

  useEffect(() => {
    const { current } = sheet;
    if (open || !isMounted) return;
    current?.close();
    // @gorhom/bottom-sheet doesn't always report that it has closed.
    const timer = setTimeout(() => {
      setIsMounted(false);
      setHeight(0);
    }, CLOSE_DURATION);
    // If the sheet is reopened within the 300 ms, this cancels the unmounting and brings the
    // sheet, already on its way down, back to its lowest snap point.
    return () => {
      clearTimeout(timer);
      current?.snapToIndex(0);
    };
  }, [open, isMounted]);

  if (!isMounted) return null;
  return (
    <Layer label={label} isActive={open} onBack={() => isClosable && onDismiss()}>
      <GestureHandlerRootView style={StyleSheet.absoluteFill}>
        <GorhomSheet
          ref={sheet}
          snapPoints={snapPoints ?? [HANDLE_HEIGHT + height]}
          topInset={top}
          enableDynamicSizing={false}
          enablePanDownToClose={isClosable}
          enableContentPanningGesture={!fitsContent}
          enableHandlePanningGesture={isHandleActive}
          handleComponent={fitsContent ? DragHandle : null}
          backdropComponent={isClosable ? backdrops.closable : backdrops.inert}
          keyboardBehavior="interactive"
          keyboardBlurBehavior="restore"
          // The keyboard doesn't resize an edge-to-edge window: the sheet has to move up by itself.
          android_keyboardInputMode="adjustPan"
          onChange={(index) => index >= 0 && onOpened?.()}
          onClose={() => open && onDismiss()}
          accessible={false}
        >
          <View
            style={
              fitsContent ? [styles.fitting, { maxHeight: maxHeight && maxHeight - HANDLE_HEIGHT }] : styles.filling
            }
            onLayout={({ nativeEvent }) => open && fitsContent && setHeight(nativeEvent.layout.height)}
          >
            <Freeze isFrozen={!open}>
              {header}
              {children}
            </Freeze>
          </View>
        </GorhomSheet>
      </GestureHandlerRootView>
    </Layer>
  );
}

const styles = StyleSheet.create({
  // In its first frame the sheet has no height. With `flex: 1`, Yoga would take the content's height and keep it, so that
  // nothing could scroll.
  filling: { height: 0, flexGrow: 1 },
  fitting: { position: 'absolute', top: 0, left: 0, right: 0 },
});
