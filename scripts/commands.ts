import { spawn, type SpawnOptions as Options } from 'node:child_process';

/** Keeps Expo offline: builds work without the internet, and send no telemetry. */
export const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', TZ: 'America/Sao_Paulo' };

type SpawnOptions = Omit<Options, 'env'> & { env?: Record<string, string | undefined> };

export function start(command: string, options: SpawnOptions = {}) {
  return spawn(command, {
    shell: true,
    stdio: 'inherit',
    ...options,
    env: { ...env, ...options.env } as NodeJS.ProcessEnv,
  });
}

export const run = (command: string, options?: SpawnOptions) =>
  new Promise<void>((resolve, reject) => {
    start(command, options).on('close', (code) =>
      code ? reject(new Error(`${command} exited with code ${code}`)) : resolve(),
    );
  });

/** Runs a command without printing anything. If it fails, its output becomes the error's message. */
export async function runQuietly(command: string, options?: SpawnOptions) {
  const child = start(command, { ...options, stdio: 'pipe' });
  const printed: Buffer[] = [];
  for (const stream of [child.stdout, child.stderr]) stream!.on('data', (data: Buffer) => printed.push(data));
  const code = await new Promise((resolve) => child.on('close', resolve));
  if (code !== 0) throw new Error(`${Buffer.concat(printed)}\n${command} exited with code ${code}`);
}

/** Runs a script. An error is printed without its stack: a failed command has already said why. */
export function main(script: () => Promise<void>) {
  script().catch((error: Error) => {
    console.error(`\n${error.message}`);
    process.exit(1);
  });
}
