/*
 * Reads a whole build into memory once, then answers requests from that map. A request's path is
 * decoded and looked up as a key; a path that looks like a page but matches no file gets
 * index.html, so that the browser's own router can handle it. The answer is the whole body or one
 * byte range of it, with caching decided by the file's name.
 */
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import path from 'node:path';
import { filesAt } from './workspace';

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mov': 'video/mp4',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
/**
 * A name with a hash changes with its content, so a copy of it never goes stale.
 */
const HASHED_NAME = /[.-][0-9a-f]{32}[.@]/;

/**
 * Serves a browser build from memory: no request ever becomes a path on the disk,
 * and a later build may clear the folder away under a running server.
 */
export function serveBuild(folder: string) {
  // Keys look like request paths, with a leading slash and forward slashes on Windows too.
  const files = new Map(
    filesAt(folder).map((file) => [
      `/${path.relative(folder, file).replaceAll(path.sep, '/')}`,
      readFileSync(file),
    ]),
  );

  return (request: IncomingMessage, response: ServerResponse) => {
    if (request.method !== 'GET' && request.method !== 'HEAD') {
      response.writeHead(405, { allow: 'GET, HEAD' }).end();
      return;
    }
    const asked = pathOf(request);
    // `/listings/12` has no extension, so it is a page; `/missing.js` is one only if the request
    // accepts HTML.
    const isPage = !path.extname(asked) || request.headers.accept?.includes('text/html');
    const name = !files.has(asked) && isPage ? '/index.html' : asked;
    const body = files.get(name);
    if (!body) {
      response.writeHead(404).end();
      return;
    }
    const range = rangeOf(request, body.length);
    // `subarray` excludes its end while `last` is included, hence the 1.
    const part = range ? body.subarray(range.first, range.last + 1) : body;
    response
      .writeHead(range ? 206 : 200, {
        'content-type': CONTENT_TYPES[path.extname(name)] ?? 'application/octet-stream',
        'content-length': part.length,
        'accept-ranges': 'bytes',
        ...(range && { 'content-range': `bytes ${range.first}-${range.last}/${body.length}` }),
        'cache-control': HASHED_NAME.test(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
      })
      .end(part);
  };
}

/** Some browsers play a video only if they can have it in parts. Any other kind of range gets the whole file. */
function rangeOf({ headers }: IncomingMessage, size: number) {
  const [, from, to] = headers.range?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
  // With no usable range this is NaN, which fails the comparison below and so gives the whole
  // file.
  const first = Number(from);
  // For six bytes, `bytes=2-` has no end and gives 2 to 5.
  const last = Math.min(to ? Number(to) : size, size - 1);
  return first <= last ? { first, last } : undefined;
}

function pathOf({ url = '/' }: IncomingMessage) {
  const encoded = url.replace(/\?.*/, '');
  try {
    // A malformed escape throws; the path is then looked up as it came.
    return decodeURIComponent(encoded);
  } catch {
    return encoded;
  }
}
