/*
 * Gives hosts links into their payout account. One mutation creates the account if needed and
 * links to it, and one query links to an account that is already set up. Both store a random token
 * that the payout page can look up for an hour.
 */
import { randomBytes } from 'node:crypto';
import {
  canBePaid,
  PAYOUT_PAGE,
  payoutLinksOf,
  unfinishedPayoutAccountsOf,
} from '../accounts/payoutAccounts';
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { HOUR, shifted } from '../data/time';
import { payoutSetUpsOf } from '../earnings/earnings';

/**
 * The token is the key, so a new link leaves earlier ones for the same account in place.
 */
function linkInto(accountId: string, { world, origin, now }: Context) {
  const token = randomBytes(24).toString('hex');
  payoutLinksOf(world).set(token, { accountId, expiresAt: shifted(now(), HOUR) });
  return { url: `${origin}${PAYOUT_PAGE}?token=${token}` };
}

export const resolvers: Resolvers = {
  Query: {
    getStripeExpressLink: (_root, _args, context) => {
      const user = requireUser(context);
      if (!user.payoutAccountId) return null;
      if (!canBePaid(context.world, user)) refuse('Finish setting up your payouts first.');
      return linkInto(user.payoutAccountId, context);
    },
  },
  Mutation: {
    createConnectAccount: (_root, _args, context) => {
      const user = requireUser(context);
      if (!user.isHost) refuse('List a space before you set up payouts.');
      // A host who asks again keeps their account, so a set-up left half-way can be resumed. User
      // 2 gets acct_2.
      if (!user.payoutAccountId) {
        user.payoutAccountId = `acct_${user.id}`;
        unfinishedPayoutAccountsOf(context.world).add(user.payoutAccountId);
      }
      // Each request made before the set-up is finished moves this time to now. For an account
      // that can be paid it stays as it was.
      if (!canBePaid(context.world, user))
        payoutSetUpsOf(context.world).set(user.payoutAccountId, context.now());
      return linkInto(user.payoutAccountId, context);
    },
  },
};
