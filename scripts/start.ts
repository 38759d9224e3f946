import { spawn } from 'node:child_process';
import { env, main } from './commands';

const appPort = Number(process.env.PORT ?? 8081);
// app.config.ts expects the sandbox at this port.
const sandboxPort = appPort + 1;

/** Runs a file without a shell or npx in between, which could exit and leave the command itself running. */
const run = (file: string, args: string[], port: number) =>
  spawn(process.execPath, [file, ...args], {
    stdio: 'inherit',
    // Expo's QR code opens Expo Go, which lacks the app's native modules.
    env: { ...env, PORT: String(port), EXPO_NO_QR_CODE: '1' },
  });

main(async () => {
  const sandbox = run(require.resolve('tsx/cli'), ['watch', '--clear-screen=false', 'sandbox/server.ts'], sandboxPort);
  const app = run(require.resolve('expo/bin/cli'), ['start', '--port', String(appPort)], appPort);
  console.log(`
  In a browser:  http://localhost:${appPort}
  On a phone:    connect it and run, in a second terminal, "npx expo run:android" or "npx expo run:ios"
  The back end:  http://localhost:${sandboxPort}/graphql
`);
  const stop = () => [app, sandbox].forEach((child) => child.kill());
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);
  // A signal to npm may end only the shell in which this script runs.
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && stop(), 500).unref();
  await Promise.race([app, sandbox].map((child) => new Promise((resolve) => child.on('close', resolve))));
  stop();
});
