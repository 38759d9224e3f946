/**
 * The field, list and scroll view to use inside a sheet: they work with its gestures and make room for the keyboard.
 */
export {
  BottomSheetFlatList as List,
  BottomSheetScrollView as ScrollView,
  BottomSheetTextInput as Input,
} from '@gorhom/bottom-sheet';
