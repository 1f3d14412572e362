import { config } from '@/core/config';

export const { PARTNER_CITY_CATEGORY_SLUG, PARTNER_EVENT_CATEGORY_SLUG, PARTNER_EVENT_LISTING_ID } = config;

/** Offered in `PARTNER_CITY` only. */
export const LIMITED_PARTNER_CATEGORY_SLUGS = [PARTNER_EVENT_CATEGORY_SLUG, PARTNER_CITY_CATEGORY_SLUG];

export const PARTNER_CITY = {
  address: 'Los Angeles, CA',
  currentLatitude: 34.0549076,
  currentLongitude: -118.242643,
};

/** Ships with the app, so it names no date. */
export const partnerEvent = {
  artwork: `${config.LAGUNEX_STATIC_BASE_URL}partners/sunset-sessions/poster.png`,
  title: 'Solvessa × Lagunex Sunset Sessions',
  subtitle: 'Rooftop parties in LA, Fridays with DJ Marlo Vey',
  body: '• Golden hour, a spritz bar and the whole skyline. Members aged 21 and over can sign up while spots are available.',
  waitlistLead: 'Sunset Sessions are first come, first serve.',
};
