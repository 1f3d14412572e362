/*
 * Describes one search result: where the listing stands, what it costs, its pictures, rating and
 * labels. Nothing runs here. A field that is both optional and nullable may be missing or null, so
 * a reader has to handle both.
 */
import type { PricingScheme } from '@/core/enums/listing';

/** A listing as a search returns it. */
export type SearchPool = {
  id: string;
  title: string;
  country_code: string;
  listing_type: string;
  city?: string | null;
  state?: string | null;
  latitude_rounded: number;
  longitude_rounded: number;
  /** Miles from the centre of the search. */
  distance?: number | null;
  default_instant_booking: boolean;
  max_guests: number;
  pricing: {
    price?: number | null;
    discounted_price?: number | null;
    featured_promo_code_percent?: number | null;
    grand_opening_discount_percent?: number | null;
    pricing_scheme: PricingScheme;
  };
  image_urls: string[];
  cover_image_url?: string | null;
  video_thumbnail_url?: string | null;
  video_playback_url?: string | null;
  rating?: number | null;
  review_count: number;
  is_new: boolean;
  is_quality: boolean;
  next_available_day?: string | null;
  badges?: string[] | null;
};
