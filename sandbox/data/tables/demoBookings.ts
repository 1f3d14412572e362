import type { BookingStatus } from '../Booking';
import type { ListingType } from '../Listing';
import type { ReasonKey } from './bookingReasons';
import type { DemoListingKey } from './demoListings';

type Status = keyof typeof BookingStatus;

/** `day` counts from today. Today's bookings move later with the clock, so that they stay ahead. */
export type Visit<Where> = [
  status: Status,
  where: Where,
  day: number,
  hour: number,
  hours: number,
  reason: ReasonKey,
];

/** The demo guest at the demo host's. */
export const visitsBetweenDemoUsers: Visit<DemoListingKey>[] = [
  ['Confirmed', 'pool', 3, 13, 3, 'friends'],
  ['Pending', 'court', 5, 17, 2, 'casualPlay'],
  ['Completed', 'hotTub', -2, 18, 2, 'date'],
  ['Completed', 'pool', -34, 12, 3, 'family'],
];

/** The demo guest at other hosts'. */
export const visitsOfDemoGuest: Visit<ListingType>[] = [
  ['Confirmed', 'pool', 0, 14, 2, 'friends'],
  ['Confirmed', 'dockedBoat', 12, 16, 2, 'date'],
  ['Approved', 'tennisCourt', 7, 10, 2, 'lessons'],
  ['PreApproved', 'pool', 16, 12, 4, 'party'],
  ['Empty', 'home', 24, 14, 4, 'party'],
  ['Completed', 'pickleball', -9, 10, 2, 'casualPlay'],
  ['Completed', 'pool', -71, 11, 3, 'family'],
  ['Declined', 'largeBackyard', -14, 12, 4, 'party'],
  ['PaymentFailed', 'nivlo', -19, 17, 2, 'friends'],
  ['Cancelled', 'pool', -25, 13, 2, 'friends'],
  ['Expired', 'basketballCourt', -41, 16, 2, 'friends'],
  ['InquiryExpired', 'pool', -48, 14, 2, 'friends'],
  ['CancelledAdmin', 'dockedBoat', -60, 15, 3, 'friends'],
  ['CancelledAdminHost', 'pool', -88, 12, 2, 'family'],
  ['CancelledAdminGuest', 'tennisCourt', -103, 10, 2, 'casualPlay'],
];

/** Other guests at the demo host's. */
export const visitsToDemoHost: Visit<DemoListingKey>[] = [
  ['Confirmed', 'pool', 0, 13, 3, 'family'],
  ['Confirmed', 'hotTub', 0, 18, 2, 'date'],
  ['Confirmed', 'court', 1, 9, 2, 'competitivePlay'],
  ['Confirmed', 'pool', 9, 11, 2, 'lessons'],
  ['Pending', 'pool', 6, 12, 4, 'party'],
  ['Approved', 'court', 4, 16, 2, 'friends'],
  ['Empty', 'pool', 14, 10, 3, 'photoshoot'],
  ['PreApproved', 'hotTub', 8, 19, 2, 'friends'],
  ['Completed', 'pool', -1, 14, 2, 'friends'],
  ['Completed', 'court', -5, 10, 2, 'training'],
  ['Cancelled', 'pool', -4, 12, 3, 'family'],
  ['Declined', 'pool', -8, 16, 4, 'party'],
  ['Expired', 'court', -12, 9, 1, 'casualPlay'],
  ['PaymentFailed', 'hotTub', -16, 19, 2, 'date'],
  ['InquiryExpired', 'lawn', -22, 11, 5, 'party'],
  ['CancelledAdmin', 'pool', -29, 13, 2, 'friends'],
  ['CancelledAdminHost', 'lawn', -37, 12, 4, 'corporate'],
  ['CancelledAdminGuest', 'court', -45, 17, 2, 'casualPlay'],
];

export const cancellationReasons: Partial<Record<Status, string>> = {
  Cancelled: 'My plans changed',
  CancelledAdmin: 'Canceled by support because of a weather warning',
  CancelledAdminHost: 'Canceled by support for the host: urgent repairs',
  CancelledAdminGuest: 'Canceled by support for the guest: illness',
};
