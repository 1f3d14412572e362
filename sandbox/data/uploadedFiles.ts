import { randomUUID } from 'node:crypto';
import { paths } from '../paths';
import { areaState } from './areaState';
import type { Listing, Photo } from './Listing';
import type { World } from './World';

export interface MediaFile {
  contentType: string;
  body: Buffer | string;
}

// The type is served back as it came, so it must be one that no browser runs: no SVG, no HTML.
const PHOTO_TYPES = /^image\/(jpe?g|png|webp|gif|hei[cf]|avif)$/;

/** How a JPEG, a PNG, a GIF, a WebP and a HEIF or AVIF file begin. */
const PHOTO_START = /^(\xff\xd8\xff|\x89PNG|GIF8|RIFF.{4}WEBP|.{4}ftyp)/s;

/** Whatever else is called a photo would be a broken picture to everybody. */
export const isPhoto = ({ contentType, body }: { contentType: string; body: Buffer }) =>
  PHOTO_TYPES.test(contentType) && PHOTO_START.test(body.toString('latin1', 0, 12));

/** By the path at which each is served. */
export const uploadedFilesOf = areaState(() => new Map<string, MediaFile>());

/** Returns the file's path. */
export function storeFile(world: World, file: MediaFile): string {
  const path = `${paths.media}/uploads/${randomUUID()}`;
  uploadedFilesOf(world).set(path, file);
  return path;
}

/** Of a listing's photos or its video. Those after it move up. */
export function removeFile(world: World, listing: Listing, photo: Photo): void {
  listing.photos = listing.photos.filter((other) => other !== photo);
  for (const other of listing.photos) {
    if (other.index > photo.index) other.index -= 1;
  }
  uploadedFilesOf(world).delete(photo.playbackPath ?? photo.path);
}
