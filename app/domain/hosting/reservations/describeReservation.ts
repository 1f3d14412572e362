/*
 * Turns a booking record and a moment in time into the texts, colours and button actions of a
 * host's card. describeReservation gathers what doesn't depend on the case and spreads in the
 * result of findLook, which tests the cases in a fixed order and lets the first match decide.
 * Requests, changes and stays each go on to a function of their own, and stays are worded by
 * comparing now with the start and the end. The wording holds for the now that was passed in, so
 * the caller has to call again with a later one for it to move on.
 */
import {
  millisecondsInDay,
  millisecondsInHour,
  millisecondsInMinute,
  millisecondsInSecond,
} from 'date-fns/constants';
import { colors } from 'korvane';
import pluralize from 'pluralize';
import { toPossesive } from '@/components/utils/text/toPossesive';
import { readSql } from '@/components/utils/time/readTime';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { writeInstant } from '@/components/utils/time/writeTime';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { CANCELLED, CHANGEABLE, STAYS } from '@/domain/bookings/statusGroups';
import { countGuests } from '@/domain/reservations/countGuests';
import { RequestAction } from '@/domain/reservations/requestActions';
import { currentStatus } from '@/domain/reservations/status/currentStatus';
import { describeStatus } from '@/domain/reservations/status/describeStatus';
import { findRequestExpiry } from './findRequestExpiry';
import { formatVisit } from './formatVisit';
import { getReservationChangeDetails } from './getReservationChangeDetails';
import type { HostReservation } from './HostReservation';

type Context = {
  /** Empty while the server has not told it. */
  earnings: string;
  /** Guests join a waiting list, which doesn't expire. */
  isPartnership: boolean;
  now: number;
};

/** What a host's card says of a booking, and what its buttons do. */
export function describeReservation(reservation: HostReservation, context: Context) {
  const { id, user, guest_last_name, poolPrivate, current_premium_amenities } = reservation;
  // Both become numbers on the same scale as context.now, so they can be compared and subtracted
  // directly.
  const [start, end] = [readSql(reservation.start_datetime_utc), readSql(reservation.end_datetime_utc)];
  // A missing part is dropped together with its space, so "Ana" without a last name stays "Ana".
  const guestName = [user.firstname, guest_last_name].filter(Boolean).join(' ');
  // Amenities that still wait for approval are left out of totalAmenities. Both bounds of
  // isBeingHosted are exclusive, while the earnings change colour at the very moment of the end.
  return {
    id,
    guestName,
    dateLabel: formatVisit(start, end, poolPrivate.time_zone),
    poolName: poolPrivate.id ? `at ${poolPrivate.title}` : poolPrivate.title,
    totalGuests: countGuests(reservation),
    totalAmenities: (current_premium_amenities ?? []).filter(
      ({ is_pending_approval }) => !is_pending_approval,
    ).length,
    isBeingHosted: context.now > start && context.now < end,
    changedEarningColor:
      reservation.status === BookingStatuses.Completed || context.now >= end
        ? colors['neutralLight-500']
        : undefined,
    allowMessaging: true,
    viewDetails: true,
    ...findLook(reservation, guestName, context),
  };
}

type Look = {
  infoLabel: string;
  statusLabel: string;
  color: string;
  acceptRequestLabel?: string;
  cancelLabel?: string;
  requestAction?: RequestAction;
  expiresOn?: Date;
  joinedAt?: string;
  reservationChangeDetails?: ReturnType<typeof getReservationChangeDetails>;
};

function findLook(reservation: HostReservation, name: string, context: Context): Look {
  const { edited_fields, booking_update_request, user } = reservation;
  // The branches below go by this status, worked out from the record and the clock, whereas
  // sayWhoCancelled and lookByTime read the status of the record itself.
  const status = currentStatus(reservation, context.now);
  const color = colors['red-500'];
  // A request is answered first, unless the host has done so with a change of their own.
  const requesterId = booking_update_request?.requested_by?.id;
  // With guest "7", a change requested by "3" counts as answered, but one requested by "7"
  // doesn't. Without a requester it is false too, so the booking is still shown as a request.
  const isAnswered = !!edited_fields && !!requesterId && requesterId !== user.id;
  // This has to come before the check of edited_fields: a pending request that the guest has
  // edited is still accepted or declined as a whole request, not as a change.
  if (status === BookingStatuses.Pending && !isAnswered) return lookOfRequest(reservation, name, context);
  // Edits matter only in a status that can be changed. In others they are ignored and the checks
  // go on.
  if (CHANGEABLE.includes(status) && edited_fields) return lookOfChange(reservation);
  if (CANCELLED.includes(status))
    return { infoLabel: sayWhoCancelled(reservation, name), statusLabel: 'Cancelled', color };
  if (status === BookingStatuses.Declined)
    return { infoLabel: `You declined ${toPossesive(name)} request`, statusLabel: 'Declined', color };
  if (status === BookingStatuses.Expired)
    return { infoLabel: `${toPossesive(name)} request has expired`, statusLabel: 'Expired', color };
  if (status === BookingStatuses.Approved || STAYS.includes(status))
    return lookByTime(reservation, name, context.now);
  // Nobody is coming, or not yet.
  const { label, color: mark } = describeStatus(reservation);
  // The describeStatus colour replaces the red that the three refusals above share, hence its
  // other name here.
  return { infoLabel: name, statusLabel: label, color: mark };
}

function sayWhoCancelled({ status, user, cancelled_by, cancelled_by_role }: HostReservation, name: string) {
  // The id is turned into text because user.id is text and === would not match a number. An empty
  // cancelled_by becomes "null" or "undefined" and falls through to the role, unless the status
  // itself names the guest's side.
  if (String(cancelled_by) === user.id || status === BookingStatuses.CancelledAdminGuest)
    return `${name} cancelled this reservation`;
  return cancelled_by_role === 'Host' ? `You cancelled on ${name}` : 'This reservation was cancelled';
}

function lookOfRequest(reservation: HostReservation, name: string, context: Context): Look {
  const { created_at, poolPrivate } = reservation;
  // A request carries either joinedAt or expiresOn, never both. Created at 10:00 with no limit of
  // its own, it expires at 10:00 the next day, but at 18:00 today if the visit starts then.
  return {
    infoLabel: `${name} sent a request`,
    statusLabel: 'Pending',
    color: colors['green-500'],
    acceptRequestLabel: context.earnings ? `Accept for ${context.earnings}` : 'Accept',
    requestAction: RequestAction.approveReservation,
    ...(context.isPartnership
      ? { joinedAt: writeInstant(readSql(created_at), 'July 4, 2024 • 9:05 AM', poolPrivate.time_zone) }
      : { expiresOn: new Date(findRequestExpiry(reservation)) }),
  };
}

function lookOfChange(reservation: HostReservation): Look {
  const details = getReservationChangeDetails(reservation);
  // Who asked decides the button: the host can accept a guest's change, but can only withdraw
  // their own.
  return {
    infoLabel: details.statusLabel,
    statusLabel: 'Pending',
    color: colors['green-500'],
    reservationChangeDetails: details,
    ...(details.changeRequestedByUser
      ? { acceptRequestLabel: 'Accept request', requestAction: RequestAction.approveReservationChanges }
      : { cancelLabel: 'Cancel request', requestAction: RequestAction.cancelEditReservation }),
  };
}

function lookByTime({ status, ...reservation }: HostReservation, name: string, now: number): Look {
  const zone = reservation.poolPrivate.time_zone;
  const [start, end] = [readSql(reservation.start_datetime_utc), readSql(reservation.end_datetime_utc)];
  // The end is tested first, so the branches below can rely on now being before it. A booking
  // still marked as confirmed after its end reads "Recently Completed", the others "Completed".
  if (status === BookingStatuses.Completed || now >= end)
    return {
      infoLabel: `You hosted ${name}`,
      statusLabel: status === BookingStatuses.Confirmed ? 'Recently Completed' : 'Completed',
      color: colors['text-secondary'],
    };
  if (status === BookingStatuses.Confirmed && now > start)
    return {
      infoLabel: `You're hosting ${name}`,
      statusLabel: 'Currently Hosting',
      color: colors['accent-500'],
    };
  // The day is compared on the listing's calendar, not by hours left: at 23:00, a visit at 01:00
  // is two hours away and yet "Upcoming".
  return {
    infoLabel: `${name} ${formatDistance(start - now)}`,
    statusLabel: toDayInZone(start, zone) === toDayInZone(now, zone) ? 'Hosting Soon' : 'Upcoming',
    color: colors['accent-700'],
  };
}

/**
 * Must run from largest to smallest, because formatDistance takes the first unit that fits. Years
 * and months have fixed lengths, so 364 days come out as 12 months.
 */
const UNITS = {
  year: 365 * millisecondsInDay,
  month: 30 * millisecondsInDay,
  day: millisecondsInDay,
  hour: millisecondsInHour,
  minute: millisecondsInMinute,
  second: millisecondsInSecond,
};

/** "in 3 days", "2 hours ago": the largest unit of which there is a whole one. */
function formatDistance(distance: number) {
  const length = Math.abs(distance);
  // For 3 days and 5 hours, year and month are too long and day fits; 3.2 is cut to 3, giving "in
  // 3 days". Under one second nothing fits, and the fallback gives 0 seconds.
  const [unit, size] = Object.entries(UNITS).find(([, each]) => length >= each) ?? ['second', UNITS.second];
  const words = pluralize(unit, Math.trunc(length / size), true);
  return distance > 0 ? `in ${words}` : `${words} ago`;
}
