import { randomUUID } from 'node:crypto';
import { paths } from '../paths';
import { areaState } from './areaState';
import type { World } from './World';

export interface MediaFile {
  contentType: string;
  body: Buffer | string;
}

// The type is served back as it came, so it must be one that no browser runs: no SVG, no HTML.
export const PHOTO_TYPES = /^image\/(jpe?g|png|webp|gif|hei[cf]|avif)$/;

/** By the path at which each is served. */
export const uploadedFilesOf = areaState(() => new Map<string, MediaFile>());

/** Returns the file's path. */
export function storeFile(world: World, file: MediaFile): string {
  const path = `${paths.media}/uploads/${randomUUID()}`;
  uploadedFilesOf(world).set(path, file);
  return path;
}
