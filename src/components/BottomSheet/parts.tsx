import {
  BottomSheetFlatList,
  BottomSheetScrollView,
  useScrollEventsHandlersDefault,
  type ScrollEventsHandlersHookType,
} from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import type { NativeScrollEvent } from 'react-native';

/**
 * While a sheet is dragged, the library scrolls its content back at each scroll event. If the content has just become
 * shorter, iOS answers with the next event at once, and so on until the app crashes.
 */
const useOneEventAtATime: ScrollEventsHandlersHookType = (scrollView, offset) => {
  const { handleOnScroll: scrollBack, ...handlers } = useScrollEventsHandlersDefault(scrollView, offset);
  const handleOnScroll = useCallback(
    (event: NativeScrollEvent, context: { isHandling?: boolean }) => {
      'worklet';
      if (context.isHandling) return;
      context.isHandling = true;
      scrollBack?.(event, context as never);
      context.isHandling = false;
    },
    [scrollBack],
  );
  return { ...handlers, handleOnScroll };
};
const scrollEvents = { scrollEventsHandlersHook: useOneEventAtATime };

/**
 * The field, list and scroll view to use inside a sheet: they work with its gestures and make room for the keyboard.
 */
export { BottomSheetTextInput as Input } from '@gorhom/bottom-sheet';
export const List: typeof BottomSheetFlatList = (props) => <BottomSheetFlatList {...scrollEvents} {...props} />;
export const ScrollView: typeof BottomSheetScrollView = (props) => (
  <BottomSheetScrollView {...scrollEvents} {...props} />
);
