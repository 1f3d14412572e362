/*
 * Starts a cart for the signed-in guest at a listing they can see, with one cart for each pair of
 * guest and listing. Starting again finds the former cart, which keeps its id and gets a new
 * `startedAt`.
 */
import { cartsOf } from '../booking/carts';
import { type Resolvers, refuse, requireUser } from '../context';
import { findVisibleListing } from '../data/access';
import { nextId } from '../data/World';

export const resolvers: Resolvers = {
  Mutation: {
    startCart(_root, { input }: { input: { listingId: string } }, context) {
      const { world, now } = context;
      const { id: guestId } = requireUser(context);
      const listing = findVisibleListing(context, Number(input.listingId)) ?? refuse('Listing not found.');
      const carts = cartsOf(world);
      const known = carts.find((each) => each.guestId === guestId && each.listingId === listing.id);
      // The right-hand side runs only for a new cart, so a repeated start uses up no id.
      const cart = known ?? { id: nextId(world, 'cart'), guestId, listingId: listing.id, startedAt: now() };
      cart.startedAt = now();
      if (!known) carts.push(cart);
      return { cart };
    },
  },
};
