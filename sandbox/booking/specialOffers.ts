import { areaState } from '../data/areaState';
import { type Booking, BookingStatus, OFFER_HOURS } from '../data/Booking';
import type { Cents } from '../data/countries';
import { isOffered } from '../data/Listing';
import { bookingById, demoUser, listingById } from '../data/lookups';
import { HOUR, MINUTE, shifted } from '../data/time';
import { nextId, type World } from '../data/World';
import { tellStep } from '../messages/systemMessages';

/** The host's own price for an inquiry, for everything that the guest has asked for. */
export interface SpecialOffer {
  id: number;
  bookingId: number;
  /** Before the service fee. */
  price: Cents;
  /** All extras that the host includes. The booking names only those that cost something. */
  amenityIds: readonly number[];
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
  const { amenities } = listingById(world, inquiry.listingId);
  const free = amenities.filter((extra) => isOffered(extra) && extra.price === 0);
  return [
    {
      id: nextId(world, 'specialOffer'),
      bookingId: inquiry.id,
      price: friendlyPrice(inquiry),
      amenityIds: [...inquiry.amenityIds, ...free.map(({ id }) => id)],
      state: 'open',
      note: null,
      createdAt: shifted(inquiry.createdAt, 30 * MINUTE),
    },
  ];
});

const friendlyPrice = ({ price }: Booking): Cents =>
  Math.round((price.subtotal * SEEDED_PERCENT) / 100 / WHOLE_FIVES) * WHOLE_FIVES;

/** Nobody can accept it once the visit has begun. */
export const expiryOf = ({ createdAt }: SpecialOffer, { start }: Booking) =>
  new Date(Math.min(shifted(createdAt, OFFER_HOURS * HOUR).getTime(), start.getTime()));

const endings = {
  declined: { kind: 'SpecialOfferDeclined', by: 'guest' },
  expired: { kind: 'SpecialOfferExpired', by: 'guest' },
  withdrawn: { kind: 'SpecialOfferCanceled', by: 'host' },
} as const;

/** The guest can still book the space as usual, but no longer what was offered. */
export function endOffer(world: World, offer: SpecialOffer, ending: keyof typeof endings, at: Date): void {
  offer.state = ending;
  const booking = bookingById(world, offer.bookingId);
  booking.status = BookingStatus.InquiryExpired;
  tellStep(world, booking, { ...endings[ending], at, specialOfferId: offer.id });
}

export function expireOffers(world: World, now: Date): void {
  for (const booking of world.bookings) {
    const offer = openOfferFor(world, booking.id);
    const expiry = offer && expiryOf(offer, booking);
    if (expiry && expiry <= now) endOffer(world, offer, 'expired', expiry);
  }
}

/** The latest one counts. */
export const offerFor = (world: World, bookingId: number): SpecialOffer | undefined =>
  specialOffersOf(world).findLast((offer) => offer.bookingId === bookingId);

export function openOfferFor(world: World, bookingId: number): SpecialOffer | undefined {
  return specialOffersOf(world).find((offer) => offer.bookingId === bookingId && offer.state === 'open');
}

/** What the open offer includes for nothing, also if its host has put a price on it since. */
export const freeExtrasOf = (world: World, { id, amenityIds }: Booking): number[] =>
  openOfferFor(world, id)?.amenityIds.filter((each) => !amenityIds.includes(each)) ?? [];
