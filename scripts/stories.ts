/** `npm start`, with the catalogue of components in place of the app. */
process.env.EXPO_PUBLIC_STORIES = '1';
void import('./start');
