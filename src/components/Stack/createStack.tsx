import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { enableFreeze } from 'react-native-screens';

// A covered screen isn't drawn again until it shows.
enableFreeze(true);

export const createStack = createNativeStackNavigator;
