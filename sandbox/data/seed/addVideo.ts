import { listingPicturePath, VIDEO_TOUR_PATH } from '../../pictures/urls';
import type { Listing } from '../Listing';
import { nextId, type World } from '../World';

/**
 * Appends the video tour behind the listing's photos; its index is their count before the push, so
 * positions stay without gaps.
 */
export function addVideo(world: World, { id, type, photos }: Listing): void {
  const index = photos.length;
  photos.push({
    id: nextId(world, 'photo'),
    path: listingPicturePath(type, id, index),
    playbackPath: VIDEO_TOUR_PATH,
    cover: false,
    index,
  });
}
