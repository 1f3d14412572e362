import type { BookingPrice } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { Listing } from '../data/Listing';
import type { Membership, User } from '../data/User';

// A global is slow to reach inside Jest.
const { round } = Math;

export const fees = {
  guestPercent: 10,
  largePartyPercent: 15,
  largePartyFrom: 15,
  hostPercent: 15,
  klarnaPercent: 5,
};

export const percentOf = (amount: Cents, percent: number): Cents => round((amount * percent) / 100);

export const guestFee = (amount: Cents, guests: number): Cents =>
  percentOf(amount, guests >= fees.largePartyFrom ? fees.largePartyPercent : fees.guestPercent);

/** What Klarna keeps when a guest cancels. */
export const klarnaCancellationFee = (amount: Cents): Cents => percentOf(amount, fees.klarnaPercent);

/** Members pay no service fee; with a Nivlo pass, at Nivlos only. */
export const sparesFees = ({ kind }: Pick<Membership, 'kind'>, { type }: Listing): boolean =>
  kind !== 'NIVLO' || type === 'nivlo';

/** Before a visit is known. */
export const isFreeOfFees = (user: Pick<User, 'membership'> | undefined, listing: Listing): boolean =>
  !!user?.membership?.active && sparesFees(user.membership, listing);

/** Members get a tenth of what they pay back in credits, wherever they pay no service fee. */
export const memberCredits = (total: Cents): Cents => percentOf(total, 10);

export const creditsEarnedBy = ({ total, waivedFee }: Pick<BookingPrice, 'total' | 'waivedFee'>): Cents =>
  waivedFee > 0 ? memberCredits(total) : 0;
