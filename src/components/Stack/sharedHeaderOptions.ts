import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** The header options that all stacks share. */
export const sharedHeaderOptions: NativeStackNavigationOptions = {
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  headerBackVisible: false,
  // iOS 26 would put a pale glass background behind the buttons, which are white on a dark header.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
};
