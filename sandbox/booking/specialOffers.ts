import { areaState } from '../data/areaState';
import { ANSWER_HOURS, type Booking, BookingStatus } from '../data/Booking';
import type { Cents } from '../data/countries';
import { demoUser } from '../data/lookups';
import { HOUR, shifted } from '../data/time';
import type { World } from '../data/World';

/** The host's own price for an inquiry, for everything that the guest has asked for. */
export interface SpecialOffer {
  bookingId: number;
  /** Before the service fee. */
  price: Cents;
  state: 'booked' | 'declined' | 'expired' | 'open' | 'withdrawn';
  note: string | null;
  createdAt: Date;
}

const SEEDED_PERCENT = 80;
const WHOLE_FIVES: Cents = 500;

/** One waits for the demo guest from the start, on the inquiry that its host has approved beforehand. */
export const specialOffersOf = areaState((world): SpecialOffer[] => {
  const guest = demoUser(world, 'guest');
  const inquiry = world.bookings.find(
    ({ guestId, status }) => guestId === guest.id && status === BookingStatus.PreApproved,
  );
  if (!inquiry) return [];
  const { id: bookingId, createdAt } = inquiry;
  return [{ bookingId, price: friendlyPrice(inquiry), state: 'open', note: null, createdAt }];
});

const friendlyPrice = ({ price }: Booking): Cents =>
  Math.round((price.subtotal * SEEDED_PERCENT) / 100 / WHOLE_FIVES) * WHOLE_FIVES;

export const expiryOf = ({ createdAt }: SpecialOffer) => shifted(createdAt, ANSWER_HOURS * HOUR);

export function expireOffers(world: World, now: Date): void {
  for (const offer of specialOffersOf(world))
    if (offer.state === 'open' && expiryOf(offer) <= now) offer.state = 'expired';
}

/** The latest one counts. */
export const offerFor = (world: World, bookingId: number): SpecialOffer | undefined =>
  specialOffersOf(world).findLast((offer) => offer.bookingId === bookingId);

export function openOfferFor(world: World, bookingId: number): SpecialOffer | undefined {
  return specialOffersOf(world).find((offer) => offer.bookingId === bookingId && offer.state === 'open');
}
