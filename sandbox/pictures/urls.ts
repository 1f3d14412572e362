import type { WayIn } from './scenes/waysIn';

export type AvatarLook = 'feminine' | 'masculine';

/** Joined, since V8 would keep the pieces of a template apart, and a world has thousands of these. */
const pathOf = (...steps: (number | string)[]) => steps.join('/');

/**
 * `listingType` may also be 'hotTub', 'sauna', 'coldPlunge' or 'heatedPool', so that a picture fits its title.
 * `seed` fixes the place; `index` walks through its views, 0 being the cover.
 */
export function listingPicturePath(listingType: string, seed: number, index: number): string {
  return pathOf('/media/listings', listingType, seed, `${index}.svg`);
}

/** What the host of that listing shows to guests on their way: its gate, its lockbox … */
export function wayInPicturePath(sight: WayIn, listingType: string, seed: number): string {
  return pathOf('/media/ways-in', sight, listingType, `${seed}.svg`);
}

export function avatarPath(seed: number, look?: AvatarLook): string {
  return pathOf('/media/avatars', look ?? 'any', `${seed}.svg`);
}

/** Four silent seconds across the cover of the pool with seed 1. */
export const VIDEO_TOUR_PATH = '/media/videos/pool-tour.webm';

/** The pages that show a place all around: `/web/tours/<listing id>`. */
export const TOURS_PATH = '/web/tours';
