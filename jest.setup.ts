import './src/testing/nativeModules';
import Constants from 'expo-constants';
import tags from './retailers/demo/tags.json';

// Tests run with the demo retailer's build tags.
Object.assign(Constants, { __rawManifest_TEST: { extra: { tags } } });

// The app logs the failures that tests plan. Warnings and errors still show.
console.log = () => {};

// React Native's preset mocks this function, and the mock records each of React's millions of calls: that takes
// gigabytes, and most of the run time.
performance.now = () => Date.now();
