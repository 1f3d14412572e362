/*
 * Holds the bookings of the demo accounts as compact rows, split by who visits whom. Rows at the
 * demo host's name one exact listing, while rows at other hosts' give only a listing type. Status
 * and day have to agree: open or coming visits such as Confirmed, Pending and Empty sit at day 0
 * or later, finished and failed ones at a negative day. Across the two lists that share the demo
 * host's listings, no listing has two visits on the same day.
 */
import type { BookingStatus } from '../Booking';
import type { ListingType } from '../Listing';
import type { ReasonKey } from './bookingReasons';
import type { DemoListingKey } from './demoListings';
import type { TalkKey } from './talks';

/**
 * The names of the statuses, not their values, so a row can say 'Completed' and a misspelled
 * status fails to compile. In a row such as 'Completed', 'pool', -34, 12, 3 the visit was 34 days
 * ago, began at 12 and lasted three hours, until 15.
 */
type Status = keyof typeof BookingStatus;

/** `day` counts from today. Today's bookings move later with the clock, so that they stay ahead. */
export type Visit<Where> = [
  status: Status,
  where: Where,
  day: number,
  hour: number,
  hours: number,
  reason: ReasonKey,
  talk: TalkKey,
];

/** The demo guest at the demo host's. */
export const visitsBetweenDemoUsers: Visit<DemoListingKey>[] = [
  ['Confirmed', 'pool', 3, 13, 3, 'friends', 'pizzaByThePool'],
  ['Pending', 'court', 5, 17, 2, 'casualPlay', 'firstPickleball'],
  ['Completed', 'hotTub', -2, 18, 2, 'date', 'eveningInTheTub'],
  ['Completed', 'pool', -34, 12, 3, 'family', 'firstSwim'],
];

/** The demo guest at other hosts'. */
export const visitsOfDemoGuest: Visit<ListingType>[] = [
  ['Confirmed', 'pool', 0, 14, 2, 'friends', 'coolerToday'],
  ['Confirmed', 'dockedBoat', 12, 16, 2, 'date', 'sunsetSail'],
  ['Approved', 'tennisCourt', 7, 10, 2, 'lessons', 'tennisLesson'],
  ['PreApproved', 'pool', 16, 12, 4, 'party', 'birthdayPlans'],
  ['Empty', 'home', 24, 14, 4, 'party', 'houseOnTheHill'],
  ['Completed', 'pickleball', -9, 10, 2, 'casualPlay', 'nightGame'],
  ['Completed', 'pool', -71, 11, 3, 'family', 'familySunday'],
  ['Declined', 'largeBackyard', -14, 12, 4, 'party', 'tooManyFriends'],
  ['PaymentFailed', 'nivlo', -19, 17, 2, 'friends', 'sleepyBank'],
  ['Cancelled', 'pool', -25, 13, 2, 'friends', 'changedPlans'],
  ['Expired', 'basketballCourt', -41, 16, 2, 'friends', 'emptyCourt'],
  ['InquiryExpired', 'pool', -48, 14, 2, 'friends', 'lagoonQuestion'],
  ['CancelledAdmin', 'dockedBoat', -60, 15, 3, 'friends', 'highWaves'],
  ['CancelledAdminHost', 'pool', -88, 12, 2, 'family', 'poolRepairs'],
  ['CancelledAdminGuest', 'tennisCourt', -103, 10, 2, 'casualPlay', 'flu'],
];

/** Other guests at the demo host's. */
export const visitsToDemoHost: Visit<DemoListingKey>[] = [
  ['Confirmed', 'pool', 0, 13, 3, 'family', 'kidsSwimToday'],
  ['Confirmed', 'hotTub', 0, 18, 2, 'date', 'anniversary'],
  ['Confirmed', 'court', 1, 9, 2, 'competitivePlay', 'leaguePractice'],
  ['Confirmed', 'pool', 9, 11, 2, 'lessons', 'learningToSwim'],
  ['Pending', 'pool', 6, 12, 4, 'party', 'sixtiethBirthday'],
  ['Approved', 'court', 4, 16, 2, 'friends', 'afterWorkGame'],
  ['Empty', 'pool', 14, 10, 3, 'photoshoot', 'swimwearShoot'],
  ['PreApproved', 'hotTub', 8, 19, 2, 'friends', 'starsFromTheTub'],
  ['Completed', 'pool', -1, 14, 2, 'friends', 'sunnyThanks'],
  ['Completed', 'court', -5, 10, 2, 'training', 'backhand'],
  ['Cancelled', 'pool', -4, 12, 3, 'family', 'chickenpox'],
  ['Declined', 'pool', -8, 16, 4, 'party', 'djSet'],
  ['Expired', 'court', -12, 9, 1, 'casualPlay', 'missedRequest'],
  ['PaymentFailed', 'hotTub', -16, 19, 2, 'date', 'cardTrouble'],
  ['InquiryExpired', 'lawn', -22, 11, 5, 'party', 'gardenWedding'],
  ['CancelledAdmin', 'pool', -29, 13, 2, 'friends', 'stormWarning'],
  ['CancelledAdminHost', 'lawn', -37, 12, 4, 'corporate', 'burstPipe'],
  ['CancelledAdminGuest', 'court', -45, 17, 2, 'casualPlay', 'sprainedAnkle'],
];

/**
 * Partial, because only the four cancelled statuses have a reason; looking up Declined or Expired
 * gives undefined. The text belongs to the status and not to one visit, so it must suit each row
 * with that status: the weather warning has to fit both highWaves and stormWarning.
 */
export const cancellationReasons: Partial<Record<Status, string>> = {
  Cancelled: 'My plans changed',
  CancelledAdmin: 'Canceled by support because of a weather warning',
  CancelledAdminHost: 'Canceled by support for the host: urgent repairs',
  CancelledAdminGuest: 'Canceled by support for the guest: illness',
};
