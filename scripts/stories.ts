/** Like `npm start`, but with the components' stories in place of the app. */
process.env.STORIES = '1';
void import('./start');
