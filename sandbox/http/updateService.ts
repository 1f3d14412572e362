/*
 * Serves an app update made up from the release data of one world. The package is built anew for
 * each request from the update's label, so the hash offered by one request still names the bytes
 * of a later one while that label stays. Without an update, `/latest` answers null and other paths
 * end in a 404.
 */
import { createHash } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import { type PublishedUpdate, releasesOf } from '../data/releases';
import type { World } from '../data/World';
import { reply } from '../engine/Reply';
import { sendReply } from './exchange';
import { HttpError } from './HttpError';

const RUNTIME_VERSION = '2.132';

/** `/latest` describes the update on offer, or is null; `/packages/<sha256>` is its package. */
export function sendUpdate(response: ServerResponse, world: World, path: string): void {
  const { update } = releasesOf(world);
  const published = update && pack(update);
  if (path === '/latest') {
    sendReply(response, reply(200, published?.offer ?? null));
  } else if (published && path === `/packages/${published.offer.sha256}`) {
    response.writeHead(200, { 'content-type': 'application/octet-stream', 'cache-control': 'no-store' });
    response.end(published.bytes);
  } else {
    throw new HttpError(404, 'There is no such update.');
  }
}

function pack({ label, description = '', mandatory = false, damaged }: PublishedUpdate) {
  const bytes = Buffer.alloc(64 * 1024, `Lagunex ${label}\n`);
  const offer = {
    label,
    appVersion: RUNTIME_VERSION,
    description,
    isMandatory: mandatory,
    packageSize: bytes.length,
    sha256: createHash('sha256').update(bytes).digest('hex'),
  };
  // `reverse` turns the buffer around in place after the hash was taken, so a damaged package
  // fails its check.
  return { offer, bytes: damaged ? bytes.reverse() : bytes };
}
