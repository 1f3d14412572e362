/*
 * Pairs booking reasons with drawings, nearly all of them from the shared table.
 */
import { type Drawing, drawing } from '@/components/icon/drawing';
import { shared } from './shared';

/**
 * `date` has no drawing while `date_booking_reason` has one. The null is part of the type, so
 * whoever looks up an icon here must cope with getting none.
 */
export const ReasonForBookingIcons = {
  casual_play_booking_reason: shared.smiley,
  competitive_play_booking_reason: shared.trophy,
  corporate_booking_reason: shared.briefcase,
  date_booking_reason: shared.heart,
  exercise_booking_reason: shared.personSimpleSwim,
  family_hangout_booking_reason: shared.usersFour,
  friend_hangout_booking_reason: shared.cheers,
  lessons_booking_reason: shared.graduationCap,
  other_booking_reason: drawing(() => require('@phosphor-icons/core/regular/dots-three-circle.svg')),
  party_booking_reason: shared.confetti,
  pet_swim_booking_reason: shared.dog,
  photoshoot_booking_reason: shared.camera,
  training_booking_reason: shared.barbell,
  date: null,
} satisfies Record<string, Drawing | null>;
