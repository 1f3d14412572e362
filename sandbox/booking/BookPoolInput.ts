/*
 * Types what a booking is made from: the pool, the day, the hours and the adults are plain fields,
 * all the others go through `Nullable`.
 */
import type { Nullable } from '../search/Visit';

export type BookPoolInput = {
  pool_id: number;
  date: string;
  from: string;
  to: string;
  adult_guests: number;
} & Nullable<{
  children_guests: number;
  infant_guests: number;
  pet_guests: number;
  useAward: boolean;
  use_premium_amenities: string[];
  apple_google_pay: boolean;
  payment_source_id: string;
  guest_pass_id: number;
  upsell_pass_id: string;
  promo_code: string;
  booking_reason_id: number;
  host_message: string;
  survey_response: unknown;
  booking_id: number;
}>;
