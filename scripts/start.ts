import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { env, main } from './commands';

const appPort = Number(process.env.PORT ?? 8081);
// app.config.ts expects the sandbox at this port.
const sandboxPort = appPort + 1;

/** Rejects if another program has the port: Expo would offer the next free one, where nothing expects it. */
async function ensureFree(port: number) {
  const server = createServer().listen(port);
  await once(server, 'listening').catch(() => {
    throw new Error(`Port ${port} is taken. PORT=9000 in front of the command gives the app 9000, the back end 9001.`);
  });
  server.close();
  await once(server, 'close');
}

/** Runs a file without a shell or npx in between, which could exit and leave the command itself running. */
const run = (file: string, args: string[], port: number, stdin: 'inherit' | 'ignore') =>
  spawn(process.execPath, [file, ...args], {
    stdio: [stdin, 'inherit', 'inherit'],
    // Expo's QR code opens Expo Go, which lacks the app's native modules.
    env: { ...env, PORT: String(port), EXPO_NO_QR_CODE: '1' },
  });

main(async () => {
  await ensureFree(appPort);
  await ensureFree(sandboxPort);
  const watch = ['watch', '--clear-screen=false', '--include=sandbox/schema.graphql', 'sandbox/server.ts'];
  // Keys are for Expo: tsx would restart the sandbox at Enter, and every login would be lost.
  const sandbox = run(require.resolve('tsx/cli'), watch, sandboxPort, 'ignore');
  const app = run(require.resolve('expo/bin/cli'), ['start', '--port', String(appPort)], appPort, 'inherit');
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
