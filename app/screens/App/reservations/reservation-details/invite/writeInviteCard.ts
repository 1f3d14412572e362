import { type ReferralCredits, writeNewFriendCredits } from '@/domain/booking-invites/useReferralCredits';

type Facts = ReferralCredits & {
  /** The viewer made the booking. */
  isPrime: boolean;
  /** The viewer was invited to it. */
  isAttendee: boolean;
  bookerName?: string | null;
  joined: number;
  adultPlaces: number;
  /** More have joined than other adults are booked by now. */
  isOvercrowded?: boolean;
  /** The booking's group of the server's experiment. */
  variant?: string | null;
  /** What a complete party earns, as it is written. An unknown credit is promised by no sentence. */
  cap?: string;
};

type Words = { title: string; subtitle?: string; guestListCount: string; ctaText: string };

const INVITE = 'Invite guests to join your reservation!';
const ALL_JOINED = 'All your guests joined';
const inviteMore = 'Invite more friends';
const seeWhoJoined = (count: number | string) => `See who joined (${count})`;

const plain = ({ joined }: Facts, isCompleted: boolean): Words => ({
  title: isCompleted ? ALL_JOINED : INVITE,
  guestListCount: seeWhoJoined(joined),
  ctaText: inviteMore,
});

/** Pays the booker once everybody has joined. */
function withReward(facts: Facts, isCompleted: boolean): Words {
  const { joined, adultPlaces, cap } = facts;
  const words = { guestListCount: seeWhoJoined(`${joined}/${adultPlaces}`), ctaText: inviteMore };
  if (isCompleted) {
    const subtitle = cap && `You will receive ${cap} in Lagunex credit when your booking is completed!`;
    return { ...words, title: ALL_JOINED, subtitle };
  }
  if (!cap) return { ...words, title: INVITE };
  const count = adultPlaces > 2 ? ` ${adultPlaces}` : '';
  return {
    ...words,
    title: `Invite guests, earn ${cap}!`,
    subtitle: `Get all${count} of your adult guests to join your reservation and earn ${cap} in Lagunex credit after your reservation is complete.`,
  };
}

/** Pays for each friend who is new. */
function withCredits({ joined, ...credits }: Facts, isCompleted: boolean): Words {
  const words = { guestListCount: seeWhoJoined(joined), ctaText: 'Invite my friends' };
  if (isCompleted) return { ...words, title: 'All of your guests joined!' };
  return {
    ...words,
    title: 'Add adult guests to your booking',
    subtitle: `Invite your 18+ adult guests to join. ${writeNewFriendCredits(credits)}`.trim(),
  };
}

function forAttendee({ bookerName, joined }: Facts, isCompleted: boolean): Words {
  const verb = joined === 1 ? 'guest has' : 'guests have';
  return {
    title: isCompleted ? 'Guest list is full' : `Help ${bookerName || 'your friend'} invite guests`,
    subtitle: joined ? `${joined} ${verb} joined this reservation` : undefined,
    guestListCount: seeWhoJoined(joined),
    ctaText: inviteMore,
  };
}

const VARIANTS: Record<string, typeof withReward> = {
  Test1: withReward,
  Test2: withCredits,
  Test3: withCredits,
};

const forSmallerParty = ({ joined }: Facts): Words => ({
  title: 'Your party is smaller now',
  subtitle: 'Friends who joined can still see this booking and its address.',
  guestListCount: seeWhoJoined(joined),
  ctaText: inviteMore,
});

/** What the invite card says, to whom, and in which group of the experiment. */
export function writeInviteCard(facts: Facts) {
  const { isPrime, isAttendee, isOvercrowded, variant, joined, adultPlaces } = facts;
  // A party can have become smaller since.
  const isCompleted = joined >= adultPlaces;
  const forBooker = isOvercrowded ? forSmallerParty : (VARIANTS[variant ?? ''] ?? plain);
  const write = isPrime ? forBooker : isAttendee ? forAttendee : plain;
  return { ...write(facts, isCompleted), isCompleted };
}
