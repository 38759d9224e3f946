import './src/testing/nativeModules';
import Constants from 'expo-constants';
import tags from './retailers/demo/tags.json';

// Tests run in the demo retailer's build.
Object.assign(Constants, { __rawManifest_TEST: { extra: { tags } } });

// The app notes each failure that a test plans. Warnings and errors still show.
console.log = () => {};

// React Native's preset makes it a mock, which keeps each of React's millions of calls: gigabytes, and most of the time.
performance.now = () => Date.now();
