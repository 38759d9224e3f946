/*
 * Calls `holdSystemSplash` before registering the app's root component, `HeadlessCheck`.
 */
import { registerRootComponent } from 'expo';
import { HeadlessCheck } from './src/App';
import { holdSystemSplash } from './src/platform/splash';

holdSystemSplash();
registerRootComponent(HeadlessCheck);
