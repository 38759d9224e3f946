import type { IncomingMessage, ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';

import type { Sandbox } from './sandbox';

/**
 * How long a server keeps an idle connection, in ms: longer than the app waits between two probes. Node.js would close
 * it after 5 seconds, and a mutation that Android sends on it just then would be lost.
 */
export const keepAliveTimeout = 65_000;

/** Serves a sandbox over node:http, with CORS open to every origin. */
export const listener =
  (sandbox: Pick<Sandbox, 'fetch'>) => async (request: IncomingMessage, response: ServerResponse) => {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-methods', 'GET, HEAD, POST, OPTIONS');
    response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*');
    response.setHeader('access-control-max-age', '86400');
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    try {
      const hasBody = request.method === 'POST';
      const result = await sandbox.fetch(`http://${request.headers.host}${request.url}`, {
        method: request.method,
        headers: Object.entries(request.headers).map(([name, value]): [string, string] => [name, String(value)]),
        body: hasBody ? await buffer(request) : undefined,
      });
      response.writeHead(result.status, Object.fromEntries(result.headers));
      response.end(request.method === 'HEAD' ? undefined : Buffer.from(await result.arrayBuffer()));
    } catch {
      // A planned "drop" sends no response at all. After a "cut" or "linger" the response has already started.
      if (response.headersSent) response.write('{"data":', () => request.socket.destroy());
      else request.socket.destroy();
    }
  };
