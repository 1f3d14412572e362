import { BookingReason } from '@/core/analytics/plan/enums';

/** What the tracking plan calls a reason for booking, by the icon of its choice. */
export const reasonForBookingForTrack: Partial<Record<string, BookingReason>> = {
  casual_play_booking_reason: BookingReason.CasualPlay,
  competitive_play_booking_reason: BookingReason.CompetitivePlay,
  corporate_booking_reason: BookingReason.CorporateOrMeeting,
  date_booking_reason: BookingReason.Date,
  exercise_booking_reason: BookingReason.Exercise,
  family_hangout_booking_reason: BookingReason.FamilyHangout,
  friend_hangout_booking_reason: BookingReason.FriendHangout,
  lessons_booking_reason: BookingReason.Lessons,
  other_booking_reason: BookingReason.Other,
  party_booking_reason: BookingReason.PartyOrCelebration,
  pet_swim_booking_reason: BookingReason.PetSwim,
  photoshoot_booking_reason: BookingReason.Photoshoot,
  training_booking_reason: BookingReason.Training,
  date: BookingReason.Date,
};
