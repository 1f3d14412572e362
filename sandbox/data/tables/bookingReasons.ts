/*
 * Lists the reasons for a booking, each under a short key with an id, a label and an icon name.
 * The other tables refer to a reason by its key, so a label can be reworded freely while a renamed
 * key has to change there too.
 */
import type { BookingReason } from '../Booking';

/**
 * The ids run from 1 to 13 without a repeat. The type does not catch a duplicate, so a new entry
 * needs an unused id.
 */
export const bookingReasons = {
  family: { id: 1, label: 'Family hangout', icon: 'family_hangout_booking_reason' },
  friends: { id: 2, label: 'Friend hangout', icon: 'friend_hangout_booking_reason' },
  party: { id: 3, label: 'Party or celebration', icon: 'party_booking_reason' },
  date: { id: 4, label: 'Date', icon: 'date_booking_reason' },
  exercise: { id: 5, label: 'Exercise', icon: 'exercise_booking_reason' },
  lessons: { id: 6, label: 'Lessons', icon: 'lessons_booking_reason' },
  petSwim: { id: 7, label: 'Pet swim', icon: 'pet_swim_booking_reason' },
  photoshoot: { id: 8, label: 'Photoshoot', icon: 'photoshoot_booking_reason' },
  corporate: { id: 9, label: 'Team event or meeting', icon: 'corporate_booking_reason' },
  casualPlay: { id: 10, label: 'Casual play', icon: 'casual_play_booking_reason' },
  competitivePlay: { id: 11, label: 'Competitive play', icon: 'competitive_play_booking_reason' },
  training: { id: 12, label: 'Training', icon: 'training_booking_reason' },
  other: { id: 13, label: 'Other', icon: 'other_booking_reason' },
} satisfies Record<string, BookingReason>;

/**
 * Because satisfies checks the table without widening it, this is the union of the actual keys;
 * with a Record<string, BookingReason> annotation any string would pass.
 */
export type ReasonKey = keyof typeof bookingReasons;
