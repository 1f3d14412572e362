/*
 * Helpers between Node's raw HTTP objects and the rest of the server. Reading starts with a check
 * of the method or the content type, then collects the body up to a limit, and a refusal is thrown
 * or rejected as an HttpError that carries its status. Text that can't be parsed is no such error:
 * parseRecord answers it with undefined and leaves the reply to its caller.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { isRecord, type Reply } from '../engine/Reply';
import { HttpError } from './HttpError';

export const MEGABYTE = 1024 * 1024;

export function requireMethod(request: IncomingMessage, ...methods: string[]): void {
  if (!methods.includes(request.method ?? '')) throw new HttpError(405, `Use ${methods.join(' or ')} here.`);
}

export function readBody(request: IncomingMessage, maxBytes: number): Promise<Buffer<ArrayBuffer>> {
  return new Promise((resolve, reject) => {
    const chunks: Buffer[] = [];
    let size = 0;
    // What is beyond the limit is read and dropped: hanging up would hide the answer from the sender.
    request.on('data', (chunk: Buffer) => {
      // Dropped chunks count too, so nothing more is kept once the limit is passed. A body of
      // exactly maxBytes still gets through.
      size += chunk.length;
      if (size <= maxBytes) chunks.push(chunk);
      else reject(new HttpError(413, `The request is larger than ${maxBytes / MEGABYTE} MB.`));
    });
    // After a rejection this does nothing, since a promise settles only once.
    request.on('end', () => resolve(Buffer.concat(chunks)));
    request.on('error', () => reject(new HttpError(400, 'The request broke off.')));
  });
}

/** Insisting on the content type keeps out the forms of other sites, which cannot send it. */
export async function readJsonText(request: IncomingMessage, maxBytes: number): Promise<string> {
  if (!/^application\/json\b/i.test(request.headers['content-type'] ?? '')) {
    throw new HttpError(415, 'Send JSON, with the content type application/json.');
  }
  return (await readBody(request, maxBytes)).toString();
}

export function parseRecord(text: string): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

export function sendReply(response: ServerResponse, { status, headers, body }: Reply): void {
  // A cache-control among the reply's own headers replaces no-store, because they are spread last.
  response.writeHead(status, { 'cache-control': 'no-store', ...headers }).end(JSON.stringify(body));
}
