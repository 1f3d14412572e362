/*
 * Keeps a simulated phone's files in memory. Writes, copies and downloads all end in `save`, which
 * throws while the simulator's storage is full, and reads look in the map before they fetch the
 * address.
 */
import { simulator } from '@/platform/simulator';
import type { Files } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** Nothing more can be written. */
    isStorageFull: boolean;
  }
}

/** The make-believe phone's files, each as base64 under its path. They last until the page is left. */
const saved = new Map<string, string>();

/**
 * Each byte becomes an argument of one call, and engines limit how many a call may have. 20,000
 * bytes take three calls.
 */
const BYTES_AT_ONCE = 8192;

async function toBase64(response: Response) {
  const bytes = new Uint8Array(await response.arrayBuffer());
  let text = '';
  for (let at = 0; at < bytes.length; at += BYTES_AT_ONCE) {
    text += String.fromCharCode(...bytes.subarray(at, at + BYTES_AT_ONCE));
  }
  return btoa(text);
}

function save(path: string, base64: string) {
  if (simulator.get('isStorageFull')) throw new Error('This phone has no room left.');
  saved.set(path, base64);
}

async function readBase64(address: string) {
  // Keys have no scheme, so it comes off for the lookup; `fetch` still needs the whole address.
  const file = saved.get(address.replace(/^file:\/\//, ''));
  if (file !== undefined) return file;
  const response = await fetch(address);
  if (!response.ok) throw new Error(`There is no file at ${address}.`);
  return toBase64(response);
}

export const files: Files = {
  cachesFolder: '/caches',
  exists: async (path) => saved.has(path),
  writeBase64: async (path, base64) => save(path, base64),
  readBase64,
  copy: async (from, to) => save(to, await readBase64(from)),
  async remove(path) {
    if (!saved.delete(path)) throw new Error(`There is no file at ${path}.`);
  },
  async download(url, path) {
    const response = await fetch(url);
    // The body is saved whatever the status, so callers must look at the status.
    save(path, await toBase64(response));
    return { status: response.status };
  },
};
