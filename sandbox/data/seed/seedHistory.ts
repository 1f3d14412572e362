/*
 * Gives one listing its past: reviews for bookings it already has, then further visits with
 * reviews, and sometimes a booking still to come. Stories, each a reason for the visit with the
 * opening of a review, drive all of it and are limited to reasons the listing welcomes. The nested
 * book function places every new visit and shares takenDays with the rest, so no two fall on one
 * day. Existing bookings come first because they use up stories.
 */
import { type Booking, BookingStatus } from '../Booking';
import { isLive, type Listing } from '../Listing';
import { userById } from '../lookups';
import { bookingReasons, type ReasonKey } from '../tables/bookingReasons';
import { spaceKinds } from '../tables/kinds/spaceKinds';
import { DAY, dayIn, weekdayOf } from '../time';
import type { User } from '../User';
import type { World } from '../World';
import { addBooking, type BookingPlan, welcomes } from './addBooking';
import type { Dice } from './Dice';
import { Reviewer } from './Reviewer';

const { floor, max, min } = Math;

/** More recent visits are left unreviewed, so that the demo accounts have something to rate. */
const REVIEWED_AFTER_DAYS = 7;

interface HistoryPlan {
  listing: Listing;
  guests: User[];
  /** The listing's bookings so far, whose days are left alone. */
  booked: Booking[];
  /**
   * When left out, the number is drawn and capped at the stories that remain; when given, it is
   * used as it stands.
   */
  pastVisits?: number;
  /** How far back the visits go, where the listing is that old. */
  sinceDays?: number;
}

/** A listing's past visits with their reviews, and now and then one still to come. One visit a day at most. */
export function seedHistory(
  world: World,
  dice: Dice,
  { listing, guests, booked, pastVisits, sinceDays = 360 }: HistoryPlan,
): void {
  const { timeZone, availability } = listing;
  const today = dayIn(timeZone, world.createdAt);
  // Visits start two weeks after the listing appeared at the earliest. One that is 20 days old
  // would start 6 days ago, past the last reviewed day, and so gets no history.
  const firstDay = max(dayIn(timeZone, listing.createdAt) + 14, today - sinceDays);
  const lastDay = today - REVIEWED_AFTER_DAYS;
  const stories = spaceKinds[listing.type].reviews.filter(([reason]) => welcomes(listing, reason));
  if (stories.length === 0 || firstDay > lastDay) return;

  const takenDays = booked.map(({ start }) => dayIn(timeZone, start));
  const reviewer = new Reviewer(world, dice, listing, userById(world, listing.hostId));

  function book(status: BookingPlan['status'], guest: User, from: number, reason: ReasonKey): Booking {
    let day = from;
    // Past visits step backwards and future ones forwards, so a search never crosses today. It
    // ends only if the listing is open on at least one weekday.
    while (takenDays.includes(day) || !availability.days.includes(weekdayOf(day))) {
      day += status === 'Completed' ? -1 : 1;
    }
    takenDays.push(day);
    const hours = max(availability.minHours, reason === 'party' ? 4 : dice.between(2, 3));
    const hour = dice.between(availability.opens + 1, availability.closes - hours);
    return addBooking(world, dice, { listing, guest, status, day, hour, hours, reason });
  }

  const reviewedBefore = world.createdAt.getTime() - REVIEWED_AFTER_DAYS * DAY;
  for (const booking of booked) {
    if (booking.status !== BookingStatus.Completed || booking.end.getTime() > reviewedBefore) continue;
    const guest = userById(world, booking.guestId);
    const story = dice.pick(stories.filter(([reason]) => bookingReasons[reason] === booking.reason));
    // The story is removed so that it is not dealt again below. The array came from filter, so the
    // shared table stays intact.
    stories.splice(stories.indexOf(story), 1);
    reviewer.reviewListing(booking, guest, story[1]);
    reviewer.reviewGuest(booking, guest);
  }

  const visits = pastVisits ?? min(stories.length, dice.pick([1, 1, 2, 2, 3, 3, 4, 5, 6, 12]));
  const dealStory = dice.deck(stories);
  // Spreads the visits evenly: over 353 days, 4 visits get a stride of 88, and the last is aimed
  // at day 264 or up to 88 days later.
  const stride = floor((lastDay - firstDay) / visits);
  let guest = dice.pick(guests);
  for (let visit = 0; visit < visits; visit++) {
    const comesAgain = dice.chance(0.1);
    if (!comesAgain) guest = dice.pick(guests);
    const [reason, opening] = dealStory();
    const booking = book('Completed', guest, firstDay + visit * stride + dice.between(0, stride), reason);
    reviewer.reviewListing(booking, guest, opening);
    if (dice.chance(0.2)) reviewer.reviewGuest(booking, guest);
  }

  if (isLive(listing) && booked.length === 0 && dice.chance(0.3)) {
    book('Confirmed', dice.pick(guests), today + dice.between(1, 10), dealStory()[0]);
  }
}
