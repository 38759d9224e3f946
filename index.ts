import { registerRootComponent } from 'expo';
import { App } from './src/App';
import { holdSystemSplash } from './src/platform/splash';

holdSystemSplash();
registerRootComponent(App);
