/*
 * Supplies the vocabularies of passes, on the side of the host who offers them and of the guest
 * who buys them. Several sets look alike, so the type decides which texts are valid in a place.
 */
import { enumOf } from './enumOf';

export const ActiveOrExpired = enumOf('ACTIVE', 'BOTH', 'EXPIRED');
export type ActiveOrExpired = keyof typeof ActiveOrExpired;

/**
 * Both values are in `GuestPassState` too, which adds the failures, the renewal and the
 * cancellation.
 */
export const BookingGuestPassState = enumOf('PAID', 'PENDING');
export type BookingGuestPassState = keyof typeof BookingGuestPassState;

export const DayType = enumOf('WEEKDAYS', 'WEEKENDS');
export type DayType = keyof typeof DayType;

export const GuestPassAutoRenewState = enumOf('DISABLED', 'ENABLED');
export type GuestPassAutoRenewState = keyof typeof GuestPassAutoRenewState;

/**
 * Not interchangeable with `PassPricingStatus`: 'FULLY_COVERED' here and 'FullyCovered' there are
 * different texts.
 */
export const GuestPassPricingAvailableTimeStatus = enumOf('FULLY_COVERED', 'FULLY_OUTSIDE');
export type GuestPassPricingAvailableTimeStatus = keyof typeof GuestPassPricingAvailableTimeStatus;

/** The state of a guest's purchase of a pass. */
export const GuestPassState = enumOf(
  'ACTIVATION_FAILED',
  'CANCELED',
  'PAID',
  'PAYMENT_FAILED',
  'PENDING',
  'RENEWAL_FAILED',
  'RENEWED',
);
export type GuestPassState = keyof typeof GuestPassState;

export const PassExpirationType = enumOf('END_OF_SEASON', 'INDEFINITELY');
export type PassExpirationType = keyof typeof PassExpirationType;

export const PassPricingStatus = enumOf('FullyCovered', 'NotCovered', 'PartiallyCovered');
export type PassPricingStatus = keyof typeof PassPricingStatus;

/** The state of a host's pass. */
export const PassState = enumOf('ACTIVE', 'DRAFT', 'INACTIVE');
export type PassState = keyof typeof PassState;

/** The kinds of pass that a host sells. */
export const PassType = enumOf(
  'ALL_ACCESS',
  'BASKETBALL_PRO',
  'BASKETBALL_STANDARD',
  'BASKETBALL_VIP',
  'EARLY_BIRD',
  'EARLY_BIRD_V2',
  'FAMILY_AND_FRIENDS',
  'FIXED_HOURS',
  'PICKLEBALL_PRO',
  'PICKLEBALL_STANDARD',
  'PICKLEBALL_VIP',
  'STANDARD_ACCESS',
  'TENNIS_PRO',
  'TENNIS_STANDARD',
  'TENNIS_VIP',
  'VIP_ACCESS',
  'WEEKDAY',
);
export type PassType = keyof typeof PassType;

/** The older kinds of pass, as guests see them. */
export const PassesType = enumOf('ANYTIME', 'EARLY_BIRD', 'WEEKDAY');
/**
 * Shares 'EARLY_BIRD' and 'WEEKDAY' with `PassType`, but 'ANYTIME' is missing there, so a value of
 * this type cannot be used as a `PassType` unchecked.
 */
export type PassesType = keyof typeof PassesType;

export const TimeType = enumOf('ALL_DAY', 'MORNINGS');
export type TimeType = keyof typeof TimeType;
