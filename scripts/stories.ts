/** `npm start`, with the catalogue of components in place of the app. */
process.env.STORIES = '1';
void import('./start');
