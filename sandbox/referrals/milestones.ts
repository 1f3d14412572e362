import type { Cents } from '../data/countries';
import type { User } from '../data/User';

const PAID_TO_GUEST = 50000;
const PAID_TO_HOST = 25000;

interface Milestone {
  title: string;
  action: 'completed_guest_booking' | 'host_earnings' | 'signed_up';
  /** What must be exceeded by a booking, or earned by a host. */
  threshold: Cents;
  payee: 'REFERRED' | 'REFERRER';
  payout: Cents;
}

/** What referrals pay. */
export const milestones = {
  welcome: {
    title: 'A friend joins',
    action: 'signed_up',
    threshold: 0,
    payee: 'REFERRED',
    payout: 1000,
  },
  friendBooked: {
    title: "A friend's first booking",
    action: 'completed_guest_booking',
    threshold: 15000,
    payee: 'REFERRER',
    payout: 1000,
  },
  hostEarned: {
    title: "A new host's first earnings",
    action: 'host_earnings',
    threshold: 100000,
    payee: 'REFERRER',
    payout: PAID_TO_GUEST,
  },
} satisfies Record<string, Milestone>;

/** What an invited host's success pays to this user, whichever side of the app they are on. */
export const payoutForHost = ({ isHost }: Pick<User, 'isHost'>): Cents =>
  isHost ? PAID_TO_HOST : PAID_TO_GUEST;

export const describeMilestones = (user: User) =>
  Object.values<Milestone>(milestones).map((milestone, index) => ({
    id: index + 1,
    title: milestone.title,
    action: milestone.action,
    amount: milestone.threshold / 100,
    who_gets_paid: milestone.payee,
    payout_amount: (milestone === milestones.hostEarned ? payoutForHost(user) : milestone.payout) / 100,
    payout_type: 'credit',
    is_active: true,
    apply_to: 'ALL',
  }));
