import { type Resolvers, requireUser } from '../context';
import { findOwnListing, requireOwnListing } from '../data/access';
import { describeHub } from '../hosting/describeHub';
import { HOST_GUIDE_KEY, recordKey } from '../hosting/recordedKeys';

type KeyInput = { key: string; listingId?: number | null; value?: string | null };

const LONGEST_KEY = 200;

export const resolvers: Resolvers = {
  Query: {
    manageListing(_root, { input }: { input: { listingId: string } }, context) {
      const listing = requireOwnListing(context, input.listingId);
      return describeHub(context.world, listing, context.now());
    },

    hostGuide(_root, _args, context) {
      requireUser(context);
      return { idempotencyKey: HOST_GUIDE_KEY };
    },
  },

  Mutation: {
    setIdempotencyKey(_root, { key, listingId, value }: KeyInput, context) {
      const { id: hostId } = requireUser(context);
      if (!key || key.length > LONGEST_KEY || (value?.length ?? 0) > LONGEST_KEY) return { success: false };
      if (typeof listingId === 'number' && !findOwnListing(context, listingId)) return { success: false };
      recordKey(context.world, { hostId, key, listingId: listingId ?? undefined, value });
      return { success: true };
    },
  },
};
