import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { enableFreeze, featureFlags } from 'react-native-screens';

// A covered screen doesn't re-render until it's visible again.
enableFreeze(true);

// Otherwise iPhones lay out a header's buttons synchronously, which crashes the app if they change during a transition.
featureFlags.experiment.synchronousHeaderConfigUpdatesEnabled = false;
featureFlags.experiment.synchronousHeaderSubviewUpdatesEnabled = false;

export const createStack = createNativeStackNavigator;
