/*
 * Answers with a listing's video tour and removes it on request. Both resolvers first pass the id
 * through requireOwnListing and act only on the listing it returns.
 */
import type { Resolvers } from '../context';
import { requireOwnListing } from '../data/access';
import { videoOf } from '../data/Listing';
import { posterPath, removeVideos } from '../video-tours/videoTours';

type OfListing = { listingId: string };

export const resolvers: Resolvers = {
  Query: {
    listingVideo(_root, { listingId }: OfListing, context) {
      const listing = requireOwnListing(context, listingId);
      const { newVideo } = listing;
      const shown = videoOf(listing);
      const at = (path: string) => context.origin + path;
      // A new video takes precedence even while an older one is still playable; it goes out
      // without a playbackUrl.
      if (newVideo) return { id: newVideo.id, thumbnailUrl: at(posterPath(listing)), isReady: false };
      // Null covers both a listing without a video and one whose video has no playback path.
      if (!shown?.playbackPath) return null;
      const { id, path, playbackPath } = shown;
      return { id, playbackUrl: at(playbackPath), thumbnailUrl: at(path), isReady: true };
    },
  },

  Mutation: {
    removeListingVideo(_root, { listingId }: OfListing, context) {
      removeVideos(context.world, requireOwnListing(context, listingId));
      return { succeeded: true };
    },
  },
};
