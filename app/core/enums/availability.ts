/*
 * Names the days, states and reasons that describe when a listing can be booked, and the settings
 * pages a link can open. Each type is derived from the constant of the same name, so a name added
 * to the constant reaches the type without a second edit.
 */
import { enumOf } from './enumOf';

/** The page on which a link can open the availability settings. */
export const AvailabilitySettingsForwardScreen = enumOf(
  'AvailabilityOnboarding',
  'ListingStatus',
  'ReservationOnboarding',
);
export type AvailabilitySettingsForwardScreen = keyof typeof AvailabilitySettingsForwardScreen;

export const Days = enumOf('MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY');
export type Days = keyof typeof Days;

export const ListingAvailabilityOverrideStatus = enumOf(
  'INSTANT_BOOK',
  'PARTIALLY_UNAVAILABLE',
  'REQUEST_BOOK',
  'UNAVAILABLE',
);
export type ListingAvailabilityOverrideStatus = keyof typeof ListingAvailabilityOverrideStatus;

/**
 * These names are not interchangeable with those of the override list above: it has
 * PARTIALLY_UNAVAILABLE where this one has PARTIAL, and they share just UNAVAILABLE.
 */
export const ListingAvailabilityStatus = enumOf('OPEN', 'PARTIAL', 'UNAVAILABLE');
export type ListingAvailabilityStatus = keyof typeof ListingAvailabilityStatus;

export const UnavailabilitySource = enumOf(
  'AVAILABLE_DAYS',
  'CALENDAR',
  'FUTURE_BOOKING_LIMIT',
  'OVERRIDE',
  'PAUSED',
);
export type UnavailabilitySource = keyof typeof UnavailabilitySource;
