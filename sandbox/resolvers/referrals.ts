import { type Resolvers, requireUser } from '../context';
import { userById } from '../data/lookups';
import { describeReferral } from '../referrals/describeReferral';
import { describeMilestones } from '../referrals/milestones';
import { hasBooked, type Referral, referralsOf } from '../referrals/Referral';

export const resolvers: Resolvers = {
  Query: {
    referralMilestones(_root, _args, context) {
      const user = requireUser(context);
      return { locked: !hasBooked(context.world, user.id), milestones: describeMilestones(user) };
    },

    /** Whoever joined last comes first. */
    getReferrals(_root, _args, context) {
      const user = requireUser(context);
      const { world } = context;
      const joinedAt = ({ userId }: Referral) => userById(world, userId).createdAt.getTime();
      return referralsOf(world)
        .filter(({ referrerId }) => referrerId === user.id)
        .sort((one, other) => joinedAt(other) - joinedAt(one))
        .map((referral) => describeReferral(referral, context));
    },
  },
};
