import { STATIC_BASE_URL } from 'korvane';
import { device } from '@/platform/device';
import { SANDBOX_KEY } from '@/platform/payments/sandboxKey';
import { SIMULATED_APP_ID } from '@/platform/share/simulatedAppId';

const LIVE = process.env.EXPO_PUBLIC_LIVE || 'false';
const isSandboxed = LIVE === 'false' || process.env.EXPO_PUBLIC_SANDBOX === 'true';

/** The sandbox plays everybody in a test build. A live one asks a public service itself, and knows nobody else. */
const sandbox = (path: string, publicService = '') =>
  isSandboxed ? device.sandboxOrigin() + path : publicService;

const INSTAGRAM = 'https://www.instagram.com';

/**
 * The build's settings, explained in `.env.example`. The bundler writes each `EXPO_PUBLIC_…` value in at build time,
 * which is why every one is spelled out. An unset key switches its facility off.
 */
export const config = {
  LIVE,
  URL_SCHEME: process.env.EXPO_PUBLIC_URL_SCHEME || 'lagunex',

  API_HOST_US: process.env.EXPO_PUBLIC_API_HOST_US || sandbox('/api/us/graphql'),
  API_HOST_AU: process.env.EXPO_PUBLIC_API_HOST_AU || sandbox('/api/au/graphql'),
  REST_API_HOST_US: process.env.EXPO_PUBLIC_REST_API_HOST_US || sandbox('/api/us/rest'),
  REST_API_HOST_AU: process.env.EXPO_PUBLIC_REST_API_HOST_AU || sandbox('/api/au/rest'),
  WEB_URL_US: process.env.EXPO_PUBLIC_WEB_URL_US || sandbox('/web/'),
  WEB_URL_AU: process.env.EXPO_PUBLIC_WEB_URL_AU || sandbox('/web/'),
  HELP_CENTER_URL: process.env.EXPO_PUBLIC_HELP_CENTER_URL || sandbox('/web/'),
  /** Where the links of referrals lead, without a slash at the end: a live build's, and any other's. */
  REFERRAL_SITE_LIVE: process.env.EXPO_PUBLIC_REFERRAL_SITE_LIVE || 'https://lagunex.test',
  REFERRAL_SITE_STAGING: process.env.EXPO_PUBLIC_REFERRAL_SITE_STAGING || sandbox('/web'),
  /** The last line of a story that is shared. */
  REFERRAL_STORY_DOMAIN: process.env.EXPO_PUBLIC_REFERRAL_STORY_DOMAIN || 'lagunex.test',
  REFERRAL_STORY_HASHTAG: process.env.EXPO_PUBLIC_REFERRAL_STORY_HASHTAG || '#lagunex',
  IDEA_FORM_URL: process.env.EXPO_PUBLIC_IDEA_FORM_URL || sandbox('/web/pitch-an-idea'),
  /** The makers' online shop, without a slash at the end. */
  SHOP_URL: process.env.EXPO_PUBLIC_SHOP_URL || sandbox('/web/shop'),
  /** What the makers offer to those who host for a living. */
  PRO_HOST_URL: process.env.EXPO_PUBLIC_PRO_HOST_URL || sandbox('/web/pro-host'),
  /** Where hosts meet. */
  HOST_COMMUNITY_URL: process.env.EXPO_PUBLIC_HOST_COMMUNITY_URL || sandbox('/web/host-community'),
  /** A folder of templates for hosts' posts. */
  DOWNLOAD_IG_TEMPLATES_URL:
    process.env.EXPO_PUBLIC_DOWNLOAD_IG_TEMPLATES_URL || sandbox('/web/post-templates'),
  /** Where hosts arrange to meet the makers' host-care team, without a slash at the end. */
  HOST_CARE_MEETINGS_SITE: process.env.EXPO_PUBLIC_HOST_CARE_MEETINGS_SITE || sandbox('/web'),
  /** Where hosts write to the host-care team. */
  HOST_CARE_EMAIL: process.env.EXPO_PUBLIC_HOST_CARE_EMAIL || 'hostcare@lagunex.test',
  WEBINARS_URL: process.env.EXPO_PUBLIC_WEBINARS_URL || sandbox('/web/webinars'),
  WEATHER_API_HOST:
    process.env.EXPO_PUBLIC_WEATHER_API_HOST || sandbox('/weather', 'https://api.openweathermap.org'),
  /** The sandbox's forecast needs none. */
  WEATHER_APIKEY: process.env.EXPO_PUBLIC_WEATHER_APIKEY ?? '',
  GOOGLE_MAPS_API_HOST:
    process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_HOST || sandbox('/places', 'https://maps.googleapis.com'),
  /** For places and addresses; the sandbox's need none. The map's own key is in app.config.js. */
  GOOGLE_APIKEY_ANDROID: process.env.EXPO_PUBLIC_GOOGLE_APIKEY_ANDROID ?? '',
  /** How every short link of the attribution service begins. Ends with "/". */
  ONELINK_URL: process.env.EXPO_PUBLIC_ONELINK_URL || 'https://lagunex.onelink.test/',
  /** The browser's map. The phone's is Google's, whose key is in app.config.js. */
  MAP_TILES_URL: process.env.EXPO_PUBLIC_MAP_TILES_URL || sandbox('/tiles/{z}/{x}/{y}.svg'),
  /** The line that a tile server asks to be shown on its maps. */
  MAP_TILES_CREDIT: process.env.EXPO_PUBLIC_MAP_TILES_CREDIT ?? '',
  /** The image service's, without its subdomains. It writes the texts on hosts' stories. */
  IMAGE_CDN_DOMAIN:
    process.env.EXPO_PUBLIC_IMAGE_CDN_DOMAIN || sandbox('', 'imgix.net').replace(/^https?:\/\/|:\d+$/g, ''),
  // EXPO_PUBLIC_STATIC_BASE_URL, which the design system needs too.
  LAGUNEX_STATIC_BASE_URL: STATIC_BASE_URL,

  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',
  APPLE_CLIENT_ID: process.env.EXPO_PUBLIC_APPLE_CLIENT_ID ?? '',
  APPLE_PAY_MERCHANT_ID: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID ?? '',
  APPLE_REDIRECT_URI: process.env.EXPO_PUBLIC_APPLE_REDIRECT_URI ?? '',
  APPSFLYER_DEV_KEY: process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY ?? '',
  DD_CLIENT_TOKEN: process.env.EXPO_PUBLIC_DD_CLIENT_TOKEN ?? '',
  DD_RUM_APPLICATION_ID: process.env.EXPO_PUBLIC_DD_RUM_APPLICATION_ID ?? '',
  /** What Instagram knows the app by. Without it a story is shared as a plain link. */
  FB_APP_ID: process.env.EXPO_PUBLIC_FB_APP_ID || SIMULATED_APP_ID,
  /** What Instagram knows the marketplace by, where hosts connect their accounts. */
  INSTAGRAM_APP_ID: process.env.EXPO_PUBLIC_INSTAGRAM_APP_ID ?? '',
  /** Where hosts are asked for their consent, without a slash at the end. Without an app id, the sandbox asks. */
  INSTAGRAM_SITE:
    process.env.EXPO_PUBLIC_INSTAGRAM_SITE ||
    (process.env.EXPO_PUBLIC_INSTAGRAM_APP_ID ? INSTAGRAM : sandbox('/web/instagram', INSTAGRAM)),
  /** The partner category that takes the search to Los Angeles. */
  PARTNER_CITY_CATEGORY_SLUG: process.env.EXPO_PUBLIC_PARTNER_CITY_CATEGORY_SLUG || 'removed',
  PARTNER_EVENT_CATEGORY_SLUG: process.env.EXPO_PUBLIC_PARTNER_EVENT_CATEGORY_SLUG || 'roofDeck',
  PARTNER_EVENT_LISTING_ID: process.env.EXPO_PUBLIC_PARTNER_EVENT_LISTING_ID || '381',
  PARTNER_EVENT_POPUP: process.env.EXPO_PUBLIC_PARTNER_EVENT_POPUP || 'partner_event',
  /** Where the payment processor sets up hosts' payout accounts: a host with its subdomains, or a folder of one. */
  PAYOUT_SITE: process.env.EXPO_PUBLIC_PAYOUT_SITE || sandbox('/web/payouts', 'https://connect.stripe.com'),
  PLAY_STORE_ID: process.env.EXPO_PUBLIC_PLAY_STORE_ID || 'com.lagunex.android',
  PUSHER_CLUSTER: process.env.EXPO_PUBLIC_PUSHER_CLUSTER ?? '',
  PUSHER_KEY: process.env.EXPO_PUBLIC_PUSHER_KEY ?? '',
  SEGMENT_ANDROID_DEV_KEY: process.env.EXPO_PUBLIC_SEGMENT_ANDROID_DEV_KEY ?? '',
  /** Where a card becomes a token. The sandbox's service takes the publishable key that stands in for yours. */
  STRIPE_API_HOST: process.env.EXPO_PUBLIC_STRIPE_API_HOST || sandbox('/cards', 'https://api.stripe.com'),
  STRIPE_KEY_AU: process.env.EXPO_PUBLIC_STRIPE_KEY_AU || SANDBOX_KEY,
  STRIPE_KEY_US: process.env.EXPO_PUBLIC_STRIPE_KEY_US || SANDBOX_KEY,
  ZENDESK_ANDROID_CHANNEL: process.env.EXPO_PUBLIC_ZENDESK_ANDROID_CHANNEL ?? '',
};

/** Only a build that says it is not live gets the tools of a test build. */
export const isProduction = config.LIVE !== 'false';
