/*
 * Holds fixed values: regions, limits for times and lengths, messages of expected errors, pool
 * types, and links to help and legal pages. The links are put together while the module loads,
 * from hosts in the configuration, so the build's settings decide where they lead. The helpers
 * that build them must therefore stand above the links.
 */
import { config } from './config';

export const TIC_OPTIONS = { enableVibrateFallback: true, ignoreAndroidSystemSettings: false };

/** The regions served from the United States. */
export const US_REGION_REGEXP = /US|CA|us|ca/;

/**
 * Of these codes, "us" and "ca" match the expression above and "au" does not.
 */
export const REGIONS = [
  { code: 'us', displayName: 'USA' },
  { code: 'au', displayName: 'Australian' },
  { code: 'ca', displayName: 'Canadian' },
];

/** Where the campaign of the last link is stored, for analytics to add to every event. */
export const UTM_PARAMS_KEY = 'utm_params';

export const TIME_SHOW_ALERT = 1000;
export const ACTIVE_OPACITY = 0.6;
/**
 * The week runs from Monday as 1 to Sunday as 7, unlike getDay of a JavaScript Date, which gives 0
 * for Sunday.
 */
export const WEEK_DAYS = { Mon: 1, Tue: 2, Wed: 3, Thu: 4, Fri: 5, Sat: 6, Sun: 7 } as const;
export const LARGE_PARTY_GUEST_COUNT = 15;

/** Decimal hours: 23.5 is 11:30 pm. */
export const TIME_BOUNDARIES = {
  min: 5,
  max: 23.5,
  step: 0.5,
  defaultFlexibleStart: 5,
  defaultFlexibleEnd: 23.5,
  defaultSpecificStart: 11,
  defaultSpecificEnd: 14,
};
/**
 * From 1 to 12 in steps of 0.5 there are 23 lengths to choose from.
 */
export const SWIM_LENGTH = { default: 3, min: 1, max: 12, step: 0.5 };

/** Failures that are expected, the user's own or the network's: never reported. */
export const ERRORS_IGNORED = [
  'Unauthenticated',
  'Network request failed',
  'JSON Parse error',
  'Network error',
  'The payment has been canceled',
  'Cannot add duplicate',
  'Server Error or No Internet Connection',
  'Location permission denied',
  'Error Unable to retrieve location due to a network failure',
  'Invalid URL: should be a string. Was:',
  'Incorrect user credentials',
  'The user credentials were incorrect or the verification code has expired',
  'Verification code not found',
  'got duplicate events at times',
  'The password is incorrect',
  'Email already exists',
  'number has already been taken',
  'Mobile number already verified',
];

export const ALLOWED_POOL_TYPES_FOR_WATER_SYSTEM = ['Hot tub', 'Indoor pool', 'Heated pool', 'Cold plunge'];
export const NIVLO_SELECTOR_IDS_DEFAULT_VALUE = { WATER_SYSTEM: 'Chlorine' };
/**
 * Holds the four types of the water system list above and three more: Fire-pit space, Sauna and
 * Cave.
 */
export const POOL_TYPES_MATCHED_VALUE = [
  'Fire-pit space',
  'Sauna',
  'Indoor pool',
  'Hot tub',
  'Cave',
  'Heated pool',
  'Cold plunge',
];

/**
 * Takes one slash off the end of the host, because the path brings its own. A host that ends in
 * "/web/" and the path "/privacy" give "/web/privacy", and a host without the slash gives the
 * same.
 */
const page = (host: string, path: string) => host.replace(/\/$/, '') + path;

export const LAGUNEX_ZENDESK = page(config.HELP_CENTER_URL, '/hc/en-us');
/**
 * The name is the article's number and title in one piece. It may end in a "#" part, which leads
 * to a section of the page.
 */
const article = (name: string) => `${LAGUNEX_ZENDESK}/articles/${name}`;

export const ZENDESK_HOST_GUARANTEE_LINK = article('30451314804755-Lagunex-Protection-Guarantee');
export const ZENDESK_FAN_FAVORITE_LINK = article('30195278695315-Host-Badges');
export const ZENDESK_HOST_PASSES_LINK = article('30134314210451-Passes');
export const ZENDESK_GUEST_PASSES_LINK = article(
  '31143227935635-Using-Credits-Promos-and-Passes-When-Booking#h_01J2A66896N23Q9MG52Z2M534J',
);
export const ZENDESK_CONTACT_SUPPORT_LINK = article('30981768334099-How-to-Contact-Lagunex');
export const ZENDESK_PERFORMANCE_SCORES = article('30194245511443-Performance-Scores');
export const ZENDESK_CONNECT_WITH_COMMUNITY = article('30191632395667-Connect-With-Community');
export const ZENDESK_MARKETING_TIPS = article('30136484641555-Marketing-Tips');
export const ZENDESK_FANS_FEATURE = article('30134779185171-Fans-Feature');
/**
 * This is a category and not an article, so it is built from the base address directly.
 */
export const ZENDESK_HOSTS = `${LAGUNEX_ZENDESK}/categories/30126909098387-Hosts`;
export const ZENDESK_VIDEOS_PDP = article('33503349729683-Uploading-a-Video-Tour-for-your-Listing');
export const ZENDESK_INVITE_FRIENDS = article('30196153533459-Invite-Friends#h_01HW983KBJCECJ4AQQ0C0E5Y5B');
export const ZENDESK_MEMBERSHIPS = article('41740691019283-Memberships');

export const TERMS_CONDITIONS = page(config.WEB_URL_US, '/termsandconditions');
export const TERMS_CONDITIONS_AU = page(config.WEB_URL_US, '/au/termsandconditions');
export const PRIVACY_POLICY = page(config.WEB_URL_US, '/privacy');
