/*
 * Builds the app for the browser, then serves it together with a new sandbox at one address and
 * prints that.
 */
import { listener } from '../sandbox/listener';
import { createSandbox } from '../sandbox/sandbox';
import { buildForBrowser } from './build';
import { main } from './commands';
import { serve } from './serve';

main(async () => {
  const folder = await buildForBrowser();
  const { url } = await serve(folder, listener(createSandbox()), Number(process.env.PORT ?? 8080));
  console.log(`The app and its sandbox: ${url}`);
});
