/*
 * Types the request that `answerSummary` prices; its readers fill in their own defaults for what
 * is left out.
 */
import type { Nullable } from '../search/Visit';

/** What the app sends for a price summary; a visitor sends fewer of them. */
export type SummaryInput = Nullable<{
  pool_id: number;
  /**
   * Decides whose plan is used, even if `pool_id` is sent too.
   */
  booking_id: number;
  include_display_sections: boolean;
  include_pending_change: boolean;
  include_lifeguard_in_calculations: boolean;
  include_monitor_in_calculations: boolean;
  pool_premium_amenity_ids: string[];
  adult_guests: number;
  child_guests: number;
  infant_guests: number;
  pet_guests: number;
  host_discount: number;
  display_fees: boolean;
  display_for_host: boolean;
  use_credits: boolean;
  promo_code_id: string;
  start_datetime: string;
  end_datetime: string;
  guest_pass_id: number;
  use_klarna: boolean;
  upsell_pass_id: number;
  /**
   * For a booking, `bookedPrice` only checks that this is set; the amount comes from the open
   * offer.
   */
  special_offer_price: number;
}>;
