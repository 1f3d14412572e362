import type { GetInstantBookingDetailsQuery } from '@/core/graphql/generated';

export type BookingMode = 'instant' | 'request' | 'hybrid';

/** The limits for instant bookings. */
export type InstantLimits = {
  /** The largest party. */
  maxGuests: number;
  /** Absent where the server does not tell it. */
  noticeHours?: number;
};

/** The defaults if the host has never set any. */
const USUAL_NOTICE_HOURS = 1;
const USUAL_MAX_GUESTS = 30;

/** Reads the stored booking mode and limits. A listing without instant booking has no group size stored. */
export function readInstantBooking(
  {
    max_guests,
    instant_group_size,
    advance_notice,
    default_instant_booking,
    instant_booking_params: params,
  }: NonNullable<GetInstantBookingDetailsQuery['myPool']>,
  { noticeHours, isNoticeRefused }: { noticeHours?: number | null; isNoticeRefused: boolean },
) {
  const guestMaximum = max_guests || USUAL_MAX_GUESTS;
  const mode: BookingMode = !default_instant_booking
    ? 'request'
    : params?.require_verified
      ? 'hybrid'
      : 'instant';
  const suggestedNotice = Math.max(advance_notice, USUAL_NOTICE_HOURS);
  return {
    mode,
    guestMaximum,
    maxGuests: Math.min(instant_group_size || guestMaximum, guestMaximum),
    noticeHours: noticeHours ?? (isNoticeRefused ? undefined : suggestedNotice),
    suggestedNotice,
    isNoticeKnown: noticeHours != null,
  };
}
