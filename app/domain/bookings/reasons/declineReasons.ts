/*
 * Pairs numeric ids with the labels that people pick from when they decline a booking or a change
 * to one. Each list draws its ids from one enum, and an id has a meaning only together with that
 * enum. The lists show their reasons in the order of the ids, with "Other" at the end.
 */
import type { Reason } from '@/components/reasons/Reason';

// The numbers repeat from one list to the next: ask for the `OTHER` of the list that a reason came from.

export enum HostDeclineId {
  /**
   * The values are written out so that adding or moving a member doesn't shift the others.
   */
  PERSONAL_USE = 0,
  MORE_ADVANCE_NOTICE = 1,
  TOO_MANY_GUESTS = 2,
  GUEST_UNRESPONSIVE = 3,
  MAINTENANCE = 4,
  NOT_HOME = 5,
  MORE_INFO = 6,
  MORE_ADULTS = 7,
  NOT_IDEAL = 8,
  /**
   * `OTHER` is 9 here and 4 in the three enums below, where 4 in this one means `MAINTENANCE`.
   */
  OTHER = 9,
}

/**
 * Personal use is 2 here but 0 in `HostDeclineId`, so the two sets of host ids can't be swapped.
 */
enum HostDeclineReservationId {
  CALENDAR = 0,
  MAINTENANCE = 1,
  PERSONAL_USE = 2,
  WEATHER = 3,
  OTHER = 4,
}

/**
 * Ids 2 to 4 match `HostDeclineReservationId`, but 0 and 1 stand for other reasons.
 */
export enum HostRescheduleId {
  ACCIDENTAL_ACCEPTANCE = 0,
  EXTENUATING_CIRCUMSTANCE = 1,
  PERSONAL_USE = 2,
  WEATHER = 3,
  OTHER = 4,
}

/**
 * The same words have other numbers for a host: `MORE_INFO` is 2 here and 6 in `HostDeclineId`.
 */
export enum GuestDeclineId {
  MORE_ADVANCE_NOTICE = 0,
  HOST_UNRESPONSIVE = 1,
  MORE_INFO = 2,
  NOT_IDEAL = 3,
  OTHER = 4,
}

/** A host declines a change that the guest asks for. */
export const hostDeclineReasons: readonly Reason[] = [
  { id: HostDeclineId.PERSONAL_USE, label: 'I need the space for personal use' },
  { id: HostDeclineId.MORE_ADVANCE_NOTICE, label: 'Need more advance notice' },
  { id: HostDeclineId.TOO_MANY_GUESTS, label: 'Too many guests' },
  { id: HostDeclineId.GUEST_UNRESPONSIVE, label: 'Guest was unresponsive in chat' },
  { id: HostDeclineId.MAINTENANCE, label: 'Space currently under maintenance' },
  { id: HostDeclineId.NOT_HOME, label: "Won't be home at the time" },
  { id: HostDeclineId.MORE_INFO, label: 'Not enough info about reservation' },
  { id: HostDeclineId.MORE_ADULTS, label: 'Not enough adults' },
  { id: HostDeclineId.NOT_IDEAL, label: 'Not my ideal booking' },
  { id: HostDeclineId.OTHER, label: 'Other' },
];

/** A guest declines a change that the host asks for. */
export const guestDeclineReasons: readonly Reason[] = [
  { id: GuestDeclineId.MORE_ADVANCE_NOTICE, label: 'Need more advance notice' },
  { id: GuestDeclineId.HOST_UNRESPONSIVE, label: 'Host was unresponsive in chat' },
  { id: GuestDeclineId.MORE_INFO, label: 'Not enough info about reservation' },
  { id: GuestDeclineId.NOT_IDEAL, label: 'Not my ideal booking' },
  { id: GuestDeclineId.OTHER, label: 'Other' },
];

/** A host declines a booking. */
export const hostDeclineReservationReasons: readonly Reason[] = [
  { id: HostDeclineReservationId.CALENDAR, label: 'Forgot to update my calendar' },
  { id: HostDeclineReservationId.MAINTENANCE, label: 'Space maintenance issues' },
  { id: HostDeclineReservationId.PERSONAL_USE, label: 'I need the space for personal use' },
  { id: HostDeclineReservationId.WEATHER, label: 'Poor weather conditions' },
  { id: HostDeclineReservationId.OTHER, label: 'Other' },
];
