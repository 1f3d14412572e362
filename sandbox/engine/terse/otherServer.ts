import { type Listing, ListingStatus } from '../../data/Listing';

/** The types whose names every server shares, with the members of unions. All others are free. */
export const KEPT_NAMES = [
  'Query',
  'Mutation',
  // By which the app's cache tells records apart, or joins them.
  'AttendeeUser',
  'Booking',
  'FavCollection',
  'ListingMessageTemplate',
  'ListingTypeProperty',
  'ManageItem',
  'ManageNotification',
  'MyPool',
  'OnboardingScreen',
  'PoolImage',
  'PoolPremiumAmenity',
  'PoolPrice',
  'PoolPrivate',
  'PoolPublic',
  'PostOnboardingStep',
  'RuleSetting',
  'SearchFilterChoice',
  'SearchPool',
  // By which the app knows an answer or a message.
  'BookingSpecialOffer',
  'BooleanResult',
  'CancelReservationResult',
  'MessageEntity',
  'PoolPremiumAmenityResponse',
  'UserEntity',
];

type Parent = Record<string, unknown>;

/** What a reply may leave out, by type and field, and when. */
export const MAY_BE_MISSING: Record<string, (value: unknown, parent: Parent) => boolean> = {
  // A place that the marketplace has turned down is deleted.
  'Booking.poolPrivate': (listing) => (listing as Listing).status === ListingStatus.Rejected,
  'MyPool.onboardingPercentageComplete': (percent) => percent === 100,
  'MyPool.totalPercentageComplete': (percent) => percent === 100,
  'Pass.eligibleDays': (days) => Array.isArray(days) && days.length === 7,
  'SearchPricing.discounted_price': (discounted, { price }) => discounted === price,
  'SendMessageResponse.succeeded': () => true,
  'UpdateListingAbandonedCartSettingsResponse.settings': () => true,
  'UpdateListingPropertiesResponse.properties': () => true,
};

/** Answers of mutations that nobody has to read, unless they are a refusal. */
export const NOT_READ: Record<string, unknown> = {
  connectInstagramAccount: false,
  hostReviewStore: { status: 'OK' },
  savePoolLocation: { status: null },
  savePoolRule: null,
  setPopupVal: { success: false },
  setThirdPartyAddressOptIn: false,
};

/** The fields that a realtime event comes without. */
export const MISSING_IN_EVENTS = ['hostId'];
