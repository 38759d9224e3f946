import {
  BottomSheetFlatList,
  BottomSheetScrollView,
  useScrollEventsHandlersDefault,
  type ScrollEventsHandlersHookType,
} from '@gorhom/bottom-sheet';
import type { NativeScrollEvent } from 'react-native';

/** Ignores the events that arrive while `handle` runs. All handlers of a scroll view share the `context`. */
const ignoreNested =
  (handle?: (event: NativeScrollEvent, context: never) => void) =>
  (event: NativeScrollEvent, context: { isHandling?: boolean }) => {
    'worklet';
    if (context.isHandling) return;
    context.isHandling = true;
    handle?.(event, context as never);
    context.isHandling = false;
  };

/**
 * While a sheet is dragged, the library scrolls its content back at each of these events. If the content has just become
 * shorter, iOS answers with the next ones at once, and so on until the app crashes.
 */
const useOneEventAtATime: ScrollEventsHandlersHookType = (scrollView, offset) => {
  const { handleOnScroll, handleOnMomentumEnd, ...others } = useScrollEventsHandlersDefault(scrollView, offset);
  return {
    ...others,
    handleOnScroll: ignoreNested(handleOnScroll),
    handleOnMomentumEnd: ignoreNested(handleOnMomentumEnd),
  };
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
