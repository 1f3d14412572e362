import { type Listing, videoOf } from '../data/Listing';
import { removeFile, uploadedFilesOf } from '../data/uploadedFiles';
import type { World } from '../data/World';
import { listingPicturePath } from '../pictures/urls';

export const VIDEO_PREPARATION = 12_000;

/** The sandbox cannot take a frame from a video, so the cover stands in. */
export const posterPath = ({ photos, type, id }: Listing): string =>
  photos.find(({ cover }) => cover)?.path ?? listingPicturePath(type, id, 0);

export function dropNewVideo(world: World, listing: Listing): void {
  if (listing.newVideo) uploadedFilesOf(world).delete(listing.newVideo.playbackPath);
  listing.newVideo = undefined;
}

function removeShownVideo(world: World, listing: Listing): void {
  const shown = videoOf(listing);
  if (shown) removeFile(world, listing, shown);
}

/** The one that guests see, and the one that is being prepared. */
export function removeVideos(world: World, listing: Listing): void {
  dropNewVideo(world, listing);
  removeShownVideo(world, listing);
}

/** Guests see a video from when it is prepared. */
export function showNewVideos(world: World, now: Date): void {
  for (const listing of world.listings) {
    const { newVideo } = listing;
    if (!newVideo || newVideo.readyAt > now) continue;
    removeShownVideo(world, listing);
    const { id, playbackPath } = newVideo;
    const index = (listing.photos.at(-1)?.index ?? -1) + 1;
    listing.photos.push({ id, path: posterPath(listing), playbackPath, cover: false, index });
    listing.newVideo = undefined;
  }
}
