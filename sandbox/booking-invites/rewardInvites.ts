import { currencyOf } from '../booking/enterFor';
import { changeCredits } from '../booking/ledger';
import type { Booking } from '../data/Booking';
import type { Cents } from '../data/countries';
import { userById } from '../data/lookups';
import type { World } from '../data/World';
import { joinedIdsOf } from './bookingInvites';
import { CREDIT_PER_INVITE } from './invitesExperiment';

/** What the guest gets once every other adult has joined and the stay is over. */
export const rewardFor = ({ party }: Pick<Booking, 'party'>): Cents =>
  CREDIT_PER_INVITE * Math.max(0, party.adults - 1);

/** Only some guests are promised it. */
export function rewardInvites(world: World, booking: Booking, at: Date): void {
  const { id, guestId, party, invitesExperiment } = booking;
  if (invitesExperiment !== 'Test1' || joinedIdsOf(world, booking).length < party.adults - 1) return;
  changeCredits(world, userById(world, guestId), {
    purpose: 'invites',
    amount: rewardFor(booking),
    currency: currencyOf(world, booking),
    bookingId: id,
    at,
  });
}
