/*
 * Puts a signed-in user's wish for a space or use case on their waitlist. The input is checked
 * first, and a problem is returned as a message before the stored list is touched.
 */
import { findEmailProblem } from '../accounts/credentials';
import { type WaitlistSubscription, waitlistsOf } from '../accounts/waitlists';
import { type Context, type Resolvers, requireUser } from '../context';
import { spaceTypes } from '../search/spaceTypes';
import { useCases } from '../search/useCases';

function findProblem({ email, listingType, useCaseId, phone }: WaitlistSubscription, context: Context) {
  if (listingType == null && useCaseId == null) return 'Please say what you are waiting for.';
  if (listingType != null && !spaceTypes.some((each) => each.waitlist_listing_type === listingType)) {
    return 'This kind of space has no waitlist.';
  }
  // An unknown id and a use case that is not waitlistable get the same answer.
  if (useCaseId != null && !useCases.some(({ id, waitlistable }) => id === useCaseId && waitlistable)) {
    return 'This use case has no waitlist.';
  }
  if (phone != null && !/^\+\d{8,15}$/.test(phone)) return 'Please enter a valid phone number.';
  return findEmailProblem(context.world, email, context.viewer);
}

/**
 * Email and phone are left out of the key, so repeating a wish with a new number replaces the old
 * entry. Null and undefined both join as empty text and count as equal.
 */
const wishOf = ({ listingType, useCaseId, fullAddress }: WaitlistSubscription) =>
  [listingType, useCaseId, fullAddress].join('\n');

export const resolvers: Resolvers = {
  Mutation: {
    addWaitlistSubscription: (_root, { input }: { input: WaitlistSubscription }, context) => {
      const user = requireUser(context);
      const message = findProblem(input, context);
      if (message) return { succeeded: false, message };

      const waitlists = waitlistsOf(context.world);
      const others = waitlists.get(user.id)?.filter((each) => wishOf(each) !== wishOf(input)) ?? [];
      waitlists.set(user.id, [...others, { ...input }]);
      return { succeeded: true };
    },
  },
};
