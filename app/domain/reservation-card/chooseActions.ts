import type { IconName } from '@/components';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { CHANGEABLE } from '@/domain/bookings/statusGroups';

export type ReservationAction = {
  /** The button's label. */
  cta: string;
  icon: IconName;
  /** What a press does. */
  type: 'messageOtherParty' | 'seeDetails' | 'rebook' | 'rate';
  isDarkCta: boolean;
};

const message: ReservationAction = {
  cta: 'Message',
  icon: 'ActionSendMessage',
  type: 'messageOtherParty',
  isDarkCta: false,
};
const seeDetails: ReservationAction = {
  cta: 'See details',
  icon: 'ActionSeeDetails',
  type: 'seeDetails',
  isDarkCta: false,
};
const rebook: ReservationAction = { cta: 'Rebook', icon: 'ActionRebook', type: 'rebook', isDarkCta: true };
const rate: ReservationAction = { cta: 'Rate', icon: 'ActionRate', type: 'rate', isDarkCta: false };
export const checkIn: ReservationAction = {
  cta: 'Check in',
  icon: 'ArrowRight',
  type: 'seeDetails',
  isDarkCta: true,
};
export const reviewChanges: ReservationAction = { ...seeDetails, cta: 'Review changes' };

const BY_STATUS: Record<number, readonly ReservationAction[]> = {
  [BookingStatuses.Pending]: [message, seeDetails],
  [BookingStatuses.Approved]: [message, seeDetails],
  [BookingStatuses.Confirmed]: [message, seeDetails],
  [BookingStatuses.Completed]: [seeDetails, rebook],
};
const DETAILS_ONLY: readonly number[] = [
  BookingStatuses.Declined,
  BookingStatuses.PaymentFailed,
  BookingStatuses.Cancelled,
  BookingStatuses.Empty,
  BookingStatuses.CancelledAdmin,
  BookingStatuses.Expired,
  BookingStatuses.PaymentProcessing,
  BookingStatuses.InquiryExpired,
  BookingStatuses.CancelledAdminHost,
  BookingStatuses.CancelledAdminGuest,
  BookingStatuses.RejectedForAbuse,
];

type Circumstances = {
  status: number;
  /** The stay is over, and the guest has not reviewed it. */
  isRatingDue: boolean;
  hasChangeRequest: boolean;
  showCheckIn: boolean;
  isPartnership: boolean;
  /** The listing is gone, and with it the host's name. */
  isGone: boolean;
  /** Guests can open the listing's page. */
  isVisible: boolean;
  /** Somebody else has booked, and brings them along. */
  isAttendee: boolean;
};

/** What a card offers, from left to right. */
export function chooseActions(circumstances: Circumstances): readonly ReservationAction[] {
  const { status, isRatingDue, hasChangeRequest, showCheckIn } = circumstances;
  const { isPartnership, isGone, isVisible, isAttendee } = circumstances;
  const usual = BY_STATUS[status] ?? (DETAILS_ONLY.includes(status) ? [seeDetails] : undefined);
  if (!usual) return [];
  if (isGone) return [seeDetails];
  // A server may leave the change of a cancelled booking open.
  const hasOpenChange = hasChangeRequest && CHANGEABLE.includes(status);
  if (hasOpenChange || showCheckIn)
    return [...(showCheckIn ? [checkIn] : []), ...(hasOpenChange ? [reviewChanges] : [])];

  const mayRebook = isVisible && !isPartnership;
  // Partners neither collect reviews nor take a booking by themselves.
  const [first, ...others] = usual;
  const leading = isRatingDue ? (isPartnership ? undefined : rate) : first;
  return [leading, ...others.filter((action) => mayRebook || action !== rebook)]
    .filter((action) => action !== undefined)
    .filter((action) => !isAttendee || action !== message); // The host talks with who has booked.
}
