/*
 * Reports a user's identity status and starts a check by issuing a link that is valid for an hour.
 */
import { randomBytes } from 'node:crypto';
import { type Resolvers, requireUser } from '../context';
import { HOUR, shifted } from '../data/time';
import { IDENTITY_PAGE, identityLinksOf, identityStatusOf } from '../verification/identityChecks';

export const resolvers: Resolvers = {
  Query: {
    getVerificationStatus: (_root, _args, context) => identityStatusOf(requireUser(context), context.now()),
  },
  Mutation: {
    verifyGuest(_root, _args, context) {
      const { world, origin, now, viewer } = context;
      // A signed-out caller gets a typed error here, unlike in getVerificationStatus, where
      // requireUser refuses.
      if (!viewer) return { __typename: 'UserNotFoundError', message: 'Sign in to verify your identity.' };
      const token = randomBytes(24).toString('hex');
      // The token in the url is the key under which the user is found again; 24 random bytes give
      // 48 hex characters.
      identityLinksOf(world).set(token, { userId: viewer.id, expiresAt: shifted(now(), HOUR) });
      return { __typename: 'VerifyGuestResponse', url: `${origin}${IDENTITY_PAGE}?token=${token}` };
    },
  },
};
