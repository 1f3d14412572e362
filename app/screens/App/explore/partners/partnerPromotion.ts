/*
 * Holds the constants of partner promotions: the slugs tied to one city, that city's location and
 * the event's texts, with slugs and listing id read from config.
 */
import { config } from '@/core/config';

export const { PARTNER_EVENT_CATEGORY_SLUG, PARTNER_EVENT_LISTING_ID } = config;

/** Offered in `PARTNER_CITY` only. */
export const LIMITED_PARTNER_CATEGORY_SLUGS = [
  PARTNER_EVENT_CATEGORY_SLUG,
  config.PARTNER_CITY_CATEGORY_SLUG,
];

/**
 * Spread into a fresh object before it becomes the cached location.
 */
export const PARTNER_CITY = {
  address: 'Los Angeles, CA',
  currentLatitude: 34.0549076,
  currentLongitude: -118.242643,
};

/** Ships with the app, so it names no date. */
export const partnerEvent = {
  artwork: `${config.LAGUNEX_STATIC_BASE_URL}partners/sunset-sessions/poster.png`,
  title: 'Solvessa × Lagunex\nSunset Sessions',
  subtitle: 'LA rooftop parties, Fridays with DJ Vey',
  body: '• Members 21 and over: sign up for a golden-hour spritz while spots are available.',
  waitlistLead: 'Sunset Sessions are first come, first serve.',
};
