import { registerRootComponent } from 'expo';
import { lazy } from 'react';
import { App } from './src/App';

// Known when the app is built: the story catalogue is no part of what ships.
registerRootComponent(process.env.EXPO_PUBLIC_STORIES ? lazy(() => import('./src/stories/Stories')) : App);
