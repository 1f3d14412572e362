/*
 * Ties the icon names that come with booking reasons to icons of the app's own set.
 * `isBookingReasonIcon` narrows a text from outside to a known name, which can then index
 * `bookingReasonsIconMap` without a gap.
 */
import type { IconName } from 'korvane';
import { enumOf } from '@/core/enums/enumOf';

/** What the server names as the icon of a reason for booking. */
const BookingReasonIcons = enumOf(
  'family_hangout_booking_reason',
  'friend_hangout_booking_reason',
  'pet_swim_booking_reason',
  'corporate_booking_reason',
  'lessons_booking_reason',
  'party_booking_reason',
  'casual_play_booking_reason',
  'other_booking_reason',
  'competitive_play_booking_reason',
  'exercise_booking_reason',
  'training_booking_reason',
  'photoshoot_booking_reason',
  'date_booking_reason',
);
type BookingReasonIcons = keyof typeof BookingReasonIcons;

/**
 * The `Record` type makes a name that is added to the list above fail to compile until it has an
 * icon here.
 */
export const bookingReasonsIconMap: Record<BookingReasonIcons, IconName> = {
  family_hangout_booking_reason: 'family-hangout',
  friend_hangout_booking_reason: 'friend-hangout',
  pet_swim_booking_reason: 'pet-swim',
  corporate_booking_reason: 'briefcase',
  lessons_booking_reason: 'whistle',
  party_booking_reason: 'party-filled',
  casual_play_booking_reason: 'casual-play',
  other_booking_reason: 'dot-grid',
  competitive_play_booking_reason: 'trophy',
  exercise_booking_reason: 'swimming-cap',
  training_booking_reason: 'cone',
  photoshoot_booking_reason: 'photoshoot',
  date_booking_reason: 'full-heart',
};

/**
 * Null, undefined and an empty text give false. `Object.hasOwn` also turns down inherited names
 * such as "toString", which `in` would let through.
 */
export const isBookingReasonIcon = (text?: string | null): text is BookingReasonIcons =>
  !!text && Object.hasOwn(BookingReasonIcons, text);
