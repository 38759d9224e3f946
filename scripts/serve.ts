import { existsSync, readFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { extname, join, posix } from 'node:path';
import { gzipSync } from 'node:zlib';
import { routes } from '../sandbox/domains';
import { keepAliveTimeout } from '../sandbox/listener';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.ico': 'image/x-icon',
};

type Handler = (request: IncomingMessage, response: ServerResponse) => unknown;

function pathOf(request: IncomingMessage) {
  try {
    // Windows reads a backslash as a separator, too: "..\\" must not lead out of the folder.
    return posix.normalize(
      decodeURIComponent(new URL(request.url!, 'http://localhost').pathname).replaceAll('\\', '/'),
    );
  } catch {
    return undefined;
  }
}

const isSandboxPath = (path: string) => ['/sandbox/', ...Object.keys(routes)].some((prefix) => path.startsWith(prefix));

/** As on a real host, files that never change are compressed once. */
const compressed = new Map<string, Buffer>();

/**
 * Serves the built app and the sandbox at one address. The sandbox gets the requests for its own paths, and all others
 * that are neither for a file nor for a page of the app.
 */
export async function serve(folder: string, sandbox: Handler, port = 0): Promise<{ url: string; server: Server }> {
  const server = createServer({ keepAliveTimeout }, (request, response) => {
    const path = pathOf(request);
    if (!path) return void response.writeHead(400).end();
    const isFile = extname(path) !== '' && existsSync(join(folder, path));
    const isPage = extname(path) === '' && String(request.headers.accept).includes('text/html');
    if (isSandboxPath(path) || (!isFile && !isPage)) return void sandbox(request, response);

    const file = join(folder, isFile ? path : 'index.html');
    const hasHashedName = path.startsWith('/_expo/') || path.startsWith('/assets/');
    const isGzipped =
      /html|js|css|json|svg|ttf|wasm/.test(extname(file)) && /gzip/.test(String(request.headers['accept-encoding']));
    response.writeHead(200, {
      'content-type': types[extname(file)] ?? 'application/octet-stream',
      'cache-control': hasHashedName ? 'public, max-age=31536000, immutable' : 'no-cache',
      ...(isGzipped && { 'content-encoding': 'gzip' }),
    });
    if (!isGzipped) return void response.end(readFileSync(file));
    const content = compressed.get(file) ?? gzipSync(readFileSync(file));
    if (isFile && hasHashedName) compressed.set(file, content);
    response.end(content);
  });
  await new Promise<void>((resolve) => server.listen(port, resolve));
  const address = server.address();
  return { url: `http://localhost:${typeof address === 'object' ? address?.port : port}`, server };
}
