/*
 * Answers the request for a password reset: it finds the account by its address and stores a
 * random token with a link that holds for one hour. The mail is that stored entry.
 */
import { randomBytes } from 'node:crypto';
import { ownerOfEmail } from '../accounts/credentials';
import { passwordResetsOf, RESET_PAGE } from '../accounts/passwordResets';
import type { Resolvers } from '../context';
import { HOUR, shifted } from '../data/time';

export const resolvers: Resolvers = {
  Mutation: {
    forgotPassword: (_root, { data }: { data: { email: string } }, { world, origin, now }) => {
      const user = ownerOfEmail(world, data.email);
      if (!user) return { status: 'EMAIL_NOT_SENT', message: "We couldn't find an account with this email." };

      const token = randomBytes(24).toString('hex');
      // The key is the account, not the token, so asking again replaces the earlier entry and its
      // link stops working.
      passwordResetsOf(world).set(user.id, {
        email: user.email,
        link: `${origin}${RESET_PAGE}?token=${token}`,
        token,
        expiresAt: shifted(now(), HOUR),
      });
      return { status: 'EMAIL_SENT', message: "We've emailed you a link to reset your password." };
    },
  },
};
