/** Field, list and scroll view that know of the sheet around them: its keyboard room and its gestures. */
export {
  BottomSheetFlatList as List,
  BottomSheetScrollView as ScrollView,
  BottomSheetTextInput as Input,
} from '@gorhom/bottom-sheet';
