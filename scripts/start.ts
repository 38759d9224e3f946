import { main, start } from './commands';

const appPort = Number(process.env.PORT ?? 8081);
// app.config.ts looks for it there.
const sandboxPort = appPort + 1;

main(async () => {
  const sandbox = start('npx --no-install tsx watch --clear-screen=false sandbox/server.ts', {
    env: { PORT: String(sandboxPort) },
  });
  const app = start(`npx --no-install expo start --port ${appPort}`);
  console.log(`
  In a browser:  http://localhost:${appPort}
  On a phone:    connect it and run, in a second terminal, "npx expo run:android" or "npx expo run:ios"
  The back end:  http://localhost:${sandboxPort}/graphql
`);
  const stop = () => [app, sandbox].forEach((child) => child.kill());
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
  await Promise.race([app, sandbox].map((child) => new Promise((resolve) => child.on('close', resolve))));
  stop();
});
