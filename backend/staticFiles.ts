/*
 * Answers requests for an exported browser app out of one folder. The path of a request is decoded
 * and looked up under the folder; what comes back is that file, the app's page or a 404. The
 * lookup also yields an ETag, which settles whether a 304 will do and is part of the key under
 * which file contents are cached. That cache belongs to one created handler and lasts as long as
 * it does.
 */
import { readFile, stat } from 'node:fs/promises';
import { extname, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { policyOf } from './guards';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/**
 * Takes in SVG and TTF besides text and application types, and so the fallback
 * `application/octet-stream` too. PNG, JPEG, WebP and WOFF2 are left out, as they are compressed
 * already.
 */
const COMPRESSIBLE = /^(text|application)\/|svg|ttf/;

/** Names in these folders change with their content. */
const HASHED = /^\/(_expo\/static|assets)\//;

const encoders = {
  br: (data: Buffer) => promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (data: Buffer) => promisify(gzip)(data),
};
type Encoding = keyof typeof encoders;

interface StaticFile {
  path: string;
  etag: string;
}

/** Serves an exported browser app: its files, and its page for every path that is none of them. */
export function createStaticFiles(root: string): (request: Request) => Promise<Response> {
  const home = resolve(root);
  // Compressed once, as the same few files are asked for again and again.
  const bodies = new Map<string, Promise<Buffer>>();

  const find = async (pathname: string): Promise<StaticFile | undefined> => {
    const path = resolve(home, `.${pathname}`);
    // `..` parts, encoded ones included, can lead out of the folder. The separator keeps a sibling
    // such as `/srv/app-old` from passing for `/srv/app`. The folder itself fails here too, so `/`
    // ends up at the page.
    if (!path.startsWith(home + sep)) return undefined;
    const info = await stat(path).catch(() => undefined);
    return info?.isFile()
      ? { path, etag: `"${info.size.toString(36)}-${info.mtimeMs.toString(36)}"` }
      : undefined;
  };

  const bodyOf = ({ etag, path }: StaticFile, encoding?: Encoding): Promise<Buffer> => {
    // The ETag holds size and modification time, so a changed file is read anew under another key.
    const key = `${path} ${etag} ${encoding}`;
    const known = bodies.get(key);
    if (known) return known;
    const body = readFile(path).then((data) => (encoding ? encoders[encoding](data) : data));
    // The promise is kept, not its result, so requests that arrive during the first read share it.
    bodies.set(key, body);
    return body;
  };

  return async (request) => {
    let pathname: string;
    try {
      pathname = decodeURIComponent(new URL(request.url).pathname);
    } catch {
      return new Response('Bad address', { status: 400 });
    }
    // A missing file must not be answered with the page: the browser would take it for a script.
    const isFile = HASHED.test(pathname) || extname(pathname) in TYPES;
    // With neither file there, `/trips/5` gets the page, while `/logo.png` gets a 404.
    const file = (await find(pathname)) ?? (isFile ? undefined : await find('/index.html'));
    if (!file) return new Response('Not found', { status: 404 });

    const type = TYPES[extname(file.path)] ?? 'application/octet-stream';
    const headers = new Headers({
      'Content-Type': type,
      'Cache-Control': HASHED.test(pathname) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ETag: file.etag,
      Vary: 'Accept-Encoding',
      'X-Content-Type-Options': 'nosniff',
    });
    if (extname(file.path) === '.html') {
      headers.set('Content-Security-Policy', policyOf(String(await bodyOf(file))));
      headers.set('X-Frame-Options', 'DENY');
    }
    if (request.headers.get('If-None-Match') === file.etag)
      return new Response(null, { status: 304, headers });

    const accepted = request.headers.get('Accept-Encoding') ?? '';
    // Brotli wins when both are named, whatever their order in the header.
    const encoding = COMPRESSIBLE.test(type)
      ? (['br', 'gzip'] as const).find((name) => accepted.includes(name))
      : undefined;
    if (encoding) headers.set('Content-Encoding', encoding);
    return new Response(new Uint8Array(await bodyOf(file, encoding)), { headers });
  };
}
