import { type Context, type Resolvers, refuse } from '../context';
import { findOwnListing } from '../data/access';
import { videoOf } from '../data/Listing';
import { posterPath, removeVideos } from '../video-tours/videoTours';

type OfListing = { listingId: string };

const ownListing = (context: Context, { listingId }: OfListing) =>
  findOwnListing(context, listingId) ?? refuse("We couldn't find this listing among yours.");

export const resolvers: Resolvers = {
  Query: {
    listingVideo(_root, args: OfListing, context) {
      const listing = ownListing(context, args);
      const { newVideo } = listing;
      const shown = videoOf(listing);
      const at = (path: string) => context.origin + path;
      if (newVideo) return { id: newVideo.id, thumbnailUrl: at(posterPath(listing)), isReady: false };
      if (!shown?.playbackPath) return null;
      const { id, path, playbackPath } = shown;
      return { id, playbackUrl: at(playbackPath), thumbnailUrl: at(path), isReady: true };
    },
  },

  Mutation: {
    removeListingVideo(_root, args: OfListing, context) {
      removeVideos(context.world, ownListing(context, args));
      return { succeeded: true };
    },
  },
};
