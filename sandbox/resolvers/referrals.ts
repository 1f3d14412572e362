/*
 * Tells a signed-in user about the milestones of the referral programme and about the people they
 * have referred. Each referral is looked up in the world, measured against its goal by the helpers
 * in Referral, and shaped for the API by describeReferral. Amounts are counted in cents and leave
 * here divided by 100.
 */
import type { Context } from '../context';
import { type Resolvers, requireUser } from '../context';
import { userById } from '../data/lookups';
import { describeMilestones } from '../referrals/milestones';
import {
  countedBookings,
  goalOf,
  hasBooked,
  isErased,
  progressBy,
  type Referral,
  referralsOf,
} from '../referrals/Referral';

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
      // The filter makes a new array, so sorting it leaves the world's own list in its order.
      return referralsOf(world)
        .filter(({ referrerId }) => referrerId === user.id)
        .sort((one, other) => joinedAt(other) - joinedAt(one))
        .map((referral) => describeReferral(referral, context));
    },
  },
};

function describeReferral(referral: Referral, { world, origin }: Context) {
  const { invitedTo, payout, paidAt } = referral;
  const user = userById(world, referral.userId);
  const { threshold } = goalOf(referral);
  const bookings = countedBookings(world, referral);
  const progress = progressBy(referral, bookings);
  // A booking that has no confirmation time counts from when it was made.
  const bookedAt = bookings.map(({ confirmedAt, createdAt }) => (confirmedAt ?? createdAt).getTime());
  // Without bookings, Math.min would give Infinity and an invalid date, hence the null. A
  // transaction shows once the threshold is reached, with paid_at still empty until the payout;
  // one already paid stays even if progress is below the threshold.
  return {
    referralUser: isErased(user)
      ? null
      : {
          firstname: user.firstName,
          lastname: user.lastName,
          email: user.email,
          img_url: user.avatarPath && origin + user.avatarPath,
          created_at: user.createdAt,
        },
    booked_at: bookedAt.length > 0 ? new Date(Math.min(...bookedAt)) : null,
    current_milestone_value: progress / 100,
    transaction: paidAt || progress >= threshold ? { payout_amount: payout / 100, paid_at: paidAt } : null,
    milestone: {
      amount: threshold / 100,
      host_or_guest_milestone: invitedTo,
      payout_amount: payout / 100,
    },
  };
}
