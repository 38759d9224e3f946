import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { enableFreeze } from 'react-native-screens';

// A covered screen doesn't re-render until it's visible again.
enableFreeze(true);

export const createStack = createNativeStackNavigator;
