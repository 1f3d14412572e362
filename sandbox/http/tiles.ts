/*
 * Checks a tile's path and sends the SVG drawn for it.
 */
import type { ServerResponse } from 'node:http';
import { drawTile } from '../tiles/drawTile';
import { HttpError } from './HttpError';

const MAX_ZOOM = 19;

/** `/{z}/{x}/{y}.svg` */
export function sendTile(response: ServerResponse, path: string): void {
  // A path that doesn't match leaves zoom as NaN, which fails the comparison below. At zoom 2, x
  // and y may be 0 to 3.
  const [zoom = Number.NaN, x = 0, y = 0] =
    /^\/(\d+)\/(\d+)\/(\d+)\.svg$/.exec(path)?.slice(1).map(Number) ?? [];
  if (!(zoom <= MAX_ZOOM && Math.max(x, y) < 2 ** zoom)) throw new HttpError(404, 'There is no such tile.');
  const body = drawTile(zoom, x, y);
  response.writeHead(200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' }).end(body);
}
