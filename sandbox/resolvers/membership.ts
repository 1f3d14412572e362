import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { describeBookingUpsell } from '../membership/describeBookingUpsell';
import { describeOffers } from '../membership/describeOffers';
import { type PremiumInput, premiumsOf, sellMembership, turnDown } from '../membership/sellMembership';
import { type MembershipKind, prices } from '../membership/terms';
import type { SummaryInput } from '../pricing/SummaryInput';

type ByUser = { userId: number };
type Purchase = { input: PremiumInput };

const ALREADY_A_MEMBER = "You're already a member.";

export const resolvers: Resolvers = {
  Query: {
    premiumInfo: (_root, { input }: { input?: { booking?: SummaryInput | null } | null }, context) => ({
      ...describeOffers(context.viewer, context.now()),
      bookingUpsell: describeBookingUpsell(input?.booking, context),
    }),
    premiumByUserId: (_root, args: ByUser, context) => findLatest(args, context, 'REGULAR'),
    nivloByUserId: (_root, args: ByUser, context) => findLatest(args, context, 'NIVLO'),
    passByUserId: (_root, args: ByUser, context) => findLatest(args, context),
    getPassCosts(_root, args: ByUser, context) {
      requireSelf(args, context);
      return { __typename: 'PassCostsResult', premium: costsOf('REGULAR'), nivlo: costsOf('NIVLO') };
    },
  },

  Mutation: {
    startPremium(_root, { input }: Purchase, context) {
      const { membership } = requireUser(context);
      if (!membership) return sellMembership(input, context);
      return turnDown(membership.active ? ALREADY_A_MEMBER : 'You have a membership to renew.');
    },
    renewPremium(_root, { input }: Purchase, context) {
      const { membership } = requireUser(context);
      if (!membership) return turnDown('You have no membership to renew.');
      return membership.active ? turnDown(ALREADY_A_MEMBER) : sellMembership(input, context);
    },
    upgradeToPremium(_root, { input }: Purchase, context) {
      const { membership } = requireUser(context);
      const isUpgrade = membership?.active && membership.kind === 'NIVLO' && input.type !== 'NIVLO';
      return isUpgrade ? sellMembership(input, context) : turnDown('Only a Nivlo pass can be upgraded.');
    },
  },
};

function requireSelf({ userId }: ByUser, context: Context) {
  if (requireUser(context).id !== userId) refuse('You can only see your own membership.');
}

function findLatest(args: ByUser, context: Context, kind?: MembershipKind) {
  requireSelf(args, context);
  const latest = premiumsOf(context.world).findLast(
    ({ userId, type }) => userId === args.userId && (!kind || type === kind),
  );
  return latest ?? { __typename: 'MutationResult', succeeded: false, message: 'No membership found.' };
}

function costsOf(kind: MembershipKind) {
  const { current, full } = prices[kind];
  return { total: current / 100, nonDiscounted: full / 100, discount: (full - current) / 100 };
}
