import type { Context } from '../context';
import { isOpenOn } from '../data/availability';
import { type Booking, BookingStatus, holdsItsTime, isInquiry } from '../data/Booking';
import type { Availability, DayBlock, Listing } from '../data/Listing';
import { dayIn, dayText, hourIn } from '../data/time';
import { openOfferFor } from './specialOffers';

/**
 * What to ask `freeSpans` and its like about for whoever has this booking: paid, asked for, offered or pre-approved.
 * What its host has limited since is for others. On its own day it needs no notice, and its hours stay open. After the
 * stay only these are left, of which a host can still refund some.
 */
export function freeForBooking(offered: Listing, booking: Booking, day: number, context: Context) {
  const { world } = context;
  const now: Date = context.now();
  const { id, start, end, formerRates } = booking;
  // Who has booked by the hour needs no whole day, though the listing may be let by the day since.
  const listing = { ...offered, ...formerRates };
  const { timeZone, availability } = listing;
  const bookings = world.bookings.filter((each) => each.listingId === listing.id && each.id !== id);
  // What somebody has only asked about neither begins nor ends.
  const isStay = !isInquiry(booking);
  const isOver = isStay && end <= now;
  const own = dayIn(timeZone, start);
  if (own !== day) return { listing: isOver ? closed(listing) : listing, bookings, now };

  const opens = hourIn(timeZone, start);
  const closes = (dayIn(timeZone, end) - own) * 24 + hourIn(timeZone, end);
  const isOpen = !isOver && isOpenOn(availability, day);
  const hours = isOpen
    ? { opens: Math.min(availability.opens, opens), closes: Math.max(availability.closes, closes) }
    : { opens, closes, ...ALWAYS };
  // A host can take back a pre-approval only by closing its hours.
  const isRevocable = booking.status === BookingStatus.PreApproved && !openOfferFor(world, id);
  const closings = isRevocable
    ? {}
    : { pause: null, blocks: withoutHours(availability.blocks, dayText(day), { opens, closes }) };
  return {
    listing: {
      ...listing,
      availability: {
        ...availability,
        ...hours,
        ...closings,
        // On a closed day, who has booked keeps their hours. Beside what holds no time yet, others may have booked since.
        bufferMinutes: !isOpen && holdsItsTime(booking) ? 0 : availability.bufferMinutes,
        minHours: isOver ? 0.5 : Math.min(availability.minHours, closes - opens),
        noticeHours: 0,
        windowDays: Number.POSITIVE_INFINITY,
      },
    },
    bookings,
    now: isStay && start < now ? start : now,
  };
}

const closed = (listing: Listing): Listing => ({
  ...listing,
  availability: { ...listing.availability, days: [] },
});

const ALWAYS: Pick<Availability, 'days' | 'season' | 'startsOn'> = {
  days: [1, 2, 3, 4, 5, 6, 7],
  season: null,
  startsOn: undefined,
};

/** The hours of that day are taken out of the blocks, which may leave a rest on either side. */
const withoutHours = (
  blocks: DayBlock[],
  day: string,
  { opens, closes }: Pick<Availability, 'closes' | 'opens'>,
): DayBlock[] =>
  blocks.flatMap((block) => {
    if (block.day !== day) return block;
    const rests = [
      { ...block, to: Math.min(block.to, opens) },
      { ...block, from: Math.max(block.from, closes) },
    ];
    return rests.filter(({ from, to }) => from < to);
  });
