/*
 * Holds the table of settings behind a listing's management screen: how each row looks, which
 * screen it leads to, which listings get it and when it counts as done. `describeHub` walks the
 * table in its order, drops the rows that do not suit the listing and turns the unfinished ones
 * into to-dos. Many tests are borrowed from the steps after onboarding, so that a step and its row
 * agree on what the listing shows. The rest are written here, where a row covers more than a step
 * or has none.
 */
import { isHostService, type Listing } from '../data/Listing';
import { userById } from '../data/lookups';
import type { World } from '../data/World';
import { hasDiscount } from '../pricing/discounts';
import { promotionsFor } from '../pricing/promotionChoices';
import { messageTemplatesOf } from '../templates/messageTemplates';
import { ENOUGH_PHOTOS, postOnboardingSteps } from './postOnboardingSteps';
import { HOST_GUIDE_KEY, isRecorded } from './recordedKeys';

/** The tabs, in their order. */
export const manageCategories = {
  Space: 'Your {space}',
  Guests: 'Guests',
  Booking: 'Booking',
  Pricing: 'Pricing',
  Marketing: 'Marketing',
};

/**
 * `describeHub` takes `isComplete`, `suits` and `badge` out of a row, adds its key as the id and
 * passes on all the rest. A field added here therefore ends up in the answer as it is, unless it
 * is taken out there too; a function has no place in that answer.
 */
interface ManageRow {
  /**
   * Must be one of the tabs' keys, since a tab is ticked by comparing this with its key. A tab
   * without an open row counts as complete.
   */
  category: keyof typeof manageCategories;
  icon: string;
  /** {space} is what the host calls it. */
  title: string;
  description: string;
  /**
   * Passed on as written. Only the title and the description have {space} filled in, so it would
   * stay as a bare placeholder here.
   */
  searchTerms: string;
  targetScreen: string;
  /**
   * Becomes the two flags `isNew` and `isBeta`, of which one at most is true.
   */
  badge?: 'beta' | 'new';
  /** Without it, the row is never a to-do. */
  isComplete?(listing: Listing, world: World): boolean;
  /**
   * Without it, every listing gets the row. A row that does not suit is gone altogether: it is no
   * to-do and does not count towards the percentage either.
   */
  suits?(listing: Listing, world: World): boolean;
}

/**
 * Decides between `pool-details` and `space-details`. One row uses this test and the other its
 * negation, so each listing gets exactly one of the two.
 */
const hasWater = ({ type }: Listing) => type === 'pool' || type === 'nivlo';
/**
 * True where the listing's type has passes and its price is not by the day. The membership row
 * needs it twice, for showing and for completion.
 */
const sellsPasses = postOnboardingSteps.Membership.suits;

/** All that a host can set for one listing, by the ids that the app knows some of them by. */
export const manageItems: Record<string, ManageRow> = {
  photos: {
    category: 'Space',
    icon: 'ImagesTwoTone',
    title: 'Photos',
    description: `Spaces with ${ENOUGH_PHOTOS} or more are booked first`,
    searchTerms: 'pictures images cover',
    targetScreen: 'Photos',
    isComplete: postOnboardingSteps.Photos.isMet,
  },
  videos: {
    category: 'Space',
    icon: 'VideoTwoTone',
    title: 'Video tour',
    description: 'Half a minute says more than ten photos',
    searchTerms: 'film clip',
    targetScreen: 'Videos',
    isComplete: postOnboardingSteps.Videos.isMet,
  },
  title: {
    category: 'Space',
    icon: 'FeatherTwoTone',
    title: 'Title and description',
    description: 'Your {space} in your own words',
    searchTerms: 'name text about',
    targetScreen: 'Title',
    // Both parts are needed, and blanks count as nothing: a title of spaces keeps the row open
    // even with a full description.
    isComplete: (listing) => !!listing.title.trim() && postOnboardingSteps.Description.isMet(listing),
  },
  'pool-details': {
    category: 'Space',
    icon: 'SwimmingPoolTwoTone',
    title: 'About the water',
    description: 'Size, depth and what keeps it clean',
    searchTerms: 'pool depth heated salt chlorine',
    targetScreen: 'PoolDetails',
    suits: hasWater,
  },
  'space-details': {
    category: 'Space',
    icon: 'NotebookTwoTone',
    title: 'About your {space}',
    description: 'Size, surroundings and what it is great for',
    searchTerms: 'features occasions indoor outdoor',
    targetScreen: 'SpaceFeatures',
    suits: (listing) => !hasWater(listing),
  },
  amenities: {
    category: 'Space',
    icon: 'FlowerLotus',
    title: 'Amenities',
    description: 'What guests find when they arrive',
    searchTerms: 'towels speakers grill wifi shade',
    targetScreen: 'Amenities',
    isComplete: postOnboardingSteps.Amenities.isMet,
  },
  restroom: {
    category: 'Space',
    icon: 'ToiletTwoTone',
    title: 'Restroom',
    description: 'Which one guests can use',
    searchTerms: 'toilet bathroom',
    targetScreen: 'Restroom',
    // Compares with undefined, so any value that is set closes the row. The `restroom-access` tip
    // asks for a truthy value instead.
    isComplete: ({ arrival }) => arrival.restroom !== undefined,
  },
  privacy: {
    category: 'Space',
    icon: 'TreeEvergreenTwoTone',
    title: 'Privacy',
    description: 'Who can see your guests',
    searchTerms: 'cameras neighbors fence',
    targetScreen: 'Privacy',
    isComplete: postOnboardingSteps.Privacy.isMet,
  },
  'access-instructions': {
    category: 'Guests',
    icon: 'DoorOpenTwoTone',
    title: 'The way in',
    description: 'Which gate, which code',
    searchTerms: 'access instructions key entry',
    targetScreen: 'Access',
    isComplete: postOnboardingSteps.Access.isMet,
  },
  parking: {
    category: 'Guests',
    icon: 'CarTwoTone',
    title: 'Parking',
    description: 'Your own places, and those nearby',
    searchTerms: 'cars street driveway',
    targetScreen: 'Parking',
    isComplete: postOnboardingSteps.Parking.isMet,
  },
  'check-in': {
    category: 'Guests',
    icon: 'HandShakeTwoTone',
    title: 'Check-in',
    description: 'Whether you are there to say hello',
    searchTerms: 'arrival greeting welcome',
    targetScreen: 'GuestCheckIn',
  },
  'guest-settings': {
    category: 'Guests',
    icon: 'UserCheckTwoTone',
    title: 'Who can come',
    description: 'How many guests, children and pets',
    searchTerms: 'group size kids dogs infants',
    targetScreen: 'GuestSettings',
  },
  rules: {
    category: 'Guests',
    icon: 'BookBookmarkTwoTone',
    title: 'House rules',
    description: 'Music, smoking, parties',
    searchTerms: 'allowed alcohol noise',
    targetScreen: 'GuestRules',
    isComplete: postOnboardingSteps.Rules.isMet,
  },
  'welcome-kit': {
    category: 'Guests',
    icon: 'SealCheck',
    title: 'Welcome kit',
    description: 'Signs and stickers that help guests feel at home',
    searchTerms: 'branding starter pack lawn towel',
    targetScreen: 'BrandingAndSignage',
  },
  messages: {
    category: 'Guests',
    icon: 'ChatTeardropDotsTwoTone',
    title: 'Automated messages',
    description: 'Write it once, and every guest gets it in time',
    searchTerms: 'templates replies chat',
    targetScreen: 'AutomatedMessages',
    badge: 'beta',
    // One template is enough, but it has to belong to this very listing, be tied to an event and
    // be switched on. A saved reply without an event, or a template that is switched off, leaves
    // the row open.
    isComplete: ({ id }, world) =>
      messageTemplatesOf(world).some(
        ({ listingId, event, isEnabled }) => listingId === id && event && isEnabled,
      ),
  },
  'instant-book': {
    category: 'Booking',
    icon: 'ToggleRightTwoTone',
    title: 'Instant book',
    description: 'Let guests book without asking',
    searchTerms: 'requests approve automatic',
    targetScreen: 'InstantBookSettings',
    // Who would rather be asked has said so, too.
    isComplete: ({ instantUpTo, instantTerms }) => instantUpTo > 0 || !!instantTerms,
  },
  availability: {
    category: 'Booking',
    icon: 'ClockTwoTone',
    title: 'Opening hours',
    description: 'On which days, from when and until when',
    searchTerms: 'availability season pause times',
    targetScreen: 'Availability',
  },
  calendar: {
    category: 'Booking',
    icon: 'CalendarXTwoTone',
    title: 'Calendar',
    description: 'Keep a day or an hour for yourself',
    searchTerms: 'block dates',
    targetScreen: 'Calendar',
  },
  'booking-preferences': {
    category: 'Booking',
    icon: 'IdCardTwoTone',
    title: 'Booking preferences',
    description: 'Notice, shortest stay and time between visits',
    searchTerms: 'restrictions buffer break minimum hours',
    targetScreen: 'BookingRestrictions',
  },
  'cancellation-policy': {
    category: 'Booking',
    icon: 'XCircle',
    title: 'Cancellation policy',
    description: 'Until when guests get their money back',
    searchTerms: 'refund cancel',
    targetScreen: 'CancellationPolicy',
  },
  notifications: {
    category: 'Booking',
    icon: 'CallBellTwoTone',
    title: 'Notifications',
    description: 'How you hear of a request',
    searchTerms: 'email push alerts',
    targetScreen: 'Notifications',
  },
  pricing: {
    category: 'Pricing',
    icon: 'CurrencyTwoTone',
    title: 'Price',
    description: 'What a visit costs, by the size of the group',
    searchTerms: 'rate hourly daily money',
    targetScreen: 'Pricing',
  },
  discounts: {
    category: 'Pricing',
    icon: 'TagTwoTone',
    title: 'Discounts',
    description: 'Fill the time that would stay empty',
    searchTerms: 'promotions off-peak weekday deal',
    targetScreen: 'Promotions',
    // Either a discount on the listing itself or one promotion that is switched on will do.
    // Promotions that are merely on offer to the host do not count.
    isComplete: (listing, world) =>
      hasDiscount(listing) || promotionsFor(world, listing).some(({ isEnabled }) => isEnabled),
  },
  'add-ons': {
    category: 'Pricing',
    icon: 'CallBellTwoTone',
    title: 'Add-ons',
    description: 'Earn a little more with every booking',
    searchTerms: 'services extras',
    targetScreen: 'HostServices',
    // Looks for one enabled service of the host and leaves its price aside, whereas the
    // `premium-amenities` tip counts offers priced above 0. A service of the host's own kind
    // closes this row but not the amenities row, whose step leaves such offers out.
    isComplete: ({ amenities }) => amenities.some((offer) => offer.enabled && isHostService(offer)),
  },
  deposit: {
    category: 'Pricing',
    icon: 'SealCheck',
    title: 'Security deposit',
    description: 'For parties of 15 and more',
    searchTerms: 'damage claim',
    targetScreen: 'SecurityDeposits',
    // Who takes fewer guests by now can still take it off.
    suits: ({ maxGuests, deposit }) => maxGuests >= 15 || deposit !== null,
    // Any amount that is set counts as done. Together with `suits`, a listing for 20 guests
    // without a deposit has an open row; one for 10 has no row, unless a deposit is left from
    // before. That row is then complete, and it disappears once the deposit is taken off.
    isComplete: ({ deposit }) => deposit !== null,
  },
  payouts: {
    category: 'Pricing',
    icon: 'PiggyBankTwoTone',
    title: 'Payouts',
    description: 'The account that your earnings go to',
    searchTerms: 'bank payments',
    targetScreen: 'Payments',
    isComplete: postOnboardingSteps.Payments.isMet,
  },
  membership: {
    category: 'Marketing',
    icon: 'CalendarHeart',
    title: 'Monthly passes',
    description: 'A better price for regulars, and income to count on',
    searchTerms: 'membership subscription',
    targetScreen: 'Membership',
    badge: 'new',
    // People may hold some at a space that can sell none by now.
    suits: (listing, world) =>
      sellsPasses(listing) ||
      world.passes.some(({ listingId, state }) => listingId === listing.id && state !== 'DRAFT'),
    // A space that can sell no passes may still have the row because of older ones. It counts as
    // done there, since the host could not finish such a to-do. Take a space priced by the day
    // with a pass beyond DRAFT: the row shows and is complete. Where passes can be sold, one has
    // to be ACTIVE.
    isComplete: (listing, world) =>
      !sellsPasses(listing) || postOnboardingSteps.Membership.isMet(listing, world),
  },
  promotion: {
    category: 'Marketing',
    icon: 'PresentationTwoTone',
    title: 'Promote your listing',
    description: 'Links, pictures and codes to share',
    searchTerms: 'marketing share social',
    targetScreen: 'MarketingPromotions',
  },
  profile: {
    category: 'Marketing',
    icon: 'Users',
    title: 'Your profile',
    description: 'A photo and a few words about you',
    searchTerms: 'photo about me',
    targetScreen: 'UserProfile',
    // The profile belongs to the host and not to the listing, so filling it in closes this row for
    // all of the host's listings at once.
    isComplete({ hostId }, world) {
      const { avatarPath, bio } = userById(world, hostId);
      // Needs a picture as well as a text. The `?.` covers a missing bio, and one made of blanks
      // counts as missing.
      return !!avatarPath && !!bio?.trim();
    },
  },
  guide: {
    category: 'Marketing',
    icon: 'Award',
    title: 'Hosting guide',
    description: 'All that experienced hosts wish they had known',
    searchTerms: 'help tips learn',
    targetScreen: 'HostGuide',
    // Looked up for the host without a listing id, unlike the notices that are retired listing by
    // listing. Having opened the guide is therefore not tied to the listing at hand.
    isComplete: ({ hostId }, world) => isRecorded(world, userById(world, hostId), HOST_GUIDE_KEY),
  },
};
