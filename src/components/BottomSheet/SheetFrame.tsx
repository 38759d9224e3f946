import GorhomSheet, { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from '@/components/Layer/Layer';
import { Grip, GRIP_HEIGHT } from './Grip';
import { Still } from './Still';
import type { SheetFrameProps } from './types';

const CLOSING = 300;

const backdrops = {
  closing: (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} pressBehavior="close" />
  ),
  firm: (props: BottomSheetBackdropProps) => (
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
  isGripActive = true,
  label,
  header,
  children,
}: SheetFrameProps) {
  const [isDrawn, setIsDrawn] = useState(open);
  const [height, setHeight] = useState(0);
  const sheet = useRef<GorhomSheet>(null);
  const { top } = useSafeAreaInsets();
  const fitsContent = !snapPoints;

  if (open && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const { current } = sheet;
    if (open || !isDrawn) return;
    current?.close();
    // @gorhom/bottom-sheet doesn't always tell that it has closed.
    const timer = setTimeout(() => {
      setIsDrawn(false);
      setHeight(0);
    }, CLOSING);
    return () => {
      clearTimeout(timer);
      current?.snapToIndex(0);
    };
  }, [open, isDrawn]);

  if (!isDrawn) return null;
  return (
    <Layer label={label} isActive={open} onBack={() => isClosable && onDismiss()}>
      <GestureHandlerRootView style={StyleSheet.absoluteFill}>
        <GorhomSheet
          ref={sheet}
          snapPoints={snapPoints ?? [GRIP_HEIGHT + height]}
          topInset={top}
          enableDynamicSizing={false}
          enablePanDownToClose={isClosable}
          enableContentPanningGesture={!fitsContent}
          enableHandlePanningGesture={isGripActive}
          handleComponent={fitsContent ? Grip : null}
          backdropComponent={isClosable ? backdrops.closing : backdrops.firm}
          keyboardBehavior="interactive"
          keyboardBlurBehavior="restore"
          // An edge-to-edge window isn't resized by the keyboard: the sheet has to rise by itself.
          android_keyboardInputMode="adjustPan"
          onChange={(index) => index >= 0 && onOpened?.()}
          onClose={() => open && onDismiss()}
          accessible={false}
        >
          <View
            style={fitsContent ? [styles.fitting, { maxHeight: maxHeight && maxHeight - GRIP_HEIGHT }] : styles.filling}
            onLayout={({ nativeEvent }) => open && fitsContent && setHeight(nativeEvent.layout.height)}
          >
            <Still isStill={!open}>
              {header}
              {children}
            </Still>
          </View>
        </GorhomSheet>
      </GestureHandlerRootView>
    </Layer>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  fitting: { position: 'absolute', top: 0, left: 0, right: 0 },
});
