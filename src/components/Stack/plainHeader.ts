import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** What the headers of all our stacks have in common. */
export const plainHeader: NativeStackNavigationOptions = {
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  headerBackVisible: false,
  // iOS 26 would lay pale glass behind the buttons, which are white on a dark header.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
};
