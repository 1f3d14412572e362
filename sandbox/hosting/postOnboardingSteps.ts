/*
 * Defines what a host is asked to do for a listing once it is set up, and how the listing itself
 * can show that a step is done. The tests only read the listing and the world, and change nothing.
 * The management rows reuse many of them and the performance tips a few, so a change to a test
 * here also moves to-dos, percentages and tips. Steps without a test have nothing in the listing
 * to prove them.
 */
import { canBePaid } from '../accounts/payoutAccounts';
import { hasAnswered } from '../data/answers';
import { isHostService, type Listing, stillsOf, videoOf } from '../data/Listing';
import { userById } from '../data/lookups';
import { isOwnKind } from '../data/tables/amenities';
import type { World } from '../data/World';
import { passesByListingType } from '../passes/passKinds';
import { isDaily } from '../pricing/rates';

export interface PostOnboardingStep {
  /** The app's name for the drawing. */
  icon: string;
  /** {space} is what the host calls it, and what stands between asterisks is bold. */
  title: string;
  description: string;
  /** The listing itself shows that it is done. Its host's word is enough as well (`mark`), and else the only way. */
  isMet?(listing: Listing, world: World): boolean;
  suits?(listing: Listing): boolean;
  isHidden?: boolean;
}

/**
 * Goes into the texts as well as the tests, here, in the photos row and in the `more-photos` tip,
 * so that what a host reads matches what is checked.
 */
export const ENOUGH_PHOTOS = 8;

/** In the order in which the app shows them. */
export const postOnboardingSteps = {
  Photos: {
    icon: 'PhotoUpload',
    title: 'Add more photos',
    description: `Spaces with *${ENOUGH_PHOTOS} photos or more* are booked first. Show the {space} by day and in the evening light.`,
    isMet: (listing) => stillsOf(listing).length >= ENOUGH_PHOTOS,
  },
  Availability: {
    icon: 'Calendar',
    title: 'Choose how guests book',
    description: 'Let them book *instantly*, or look at every request yourself.',
  },
  GuestRules: {
    icon: 'CheckedUser',
    title: 'Say who can come',
    description: 'How many guests fit, and are *children and pets* welcome?',
  },
  Description: {
    icon: 'EditPencil',
    title: 'Describe your {space}',
    description: 'A few sentences in *your own words* say more than a list.',
    // A description made of blanks or line breaks does not count.
    isMet: ({ description }) => description.trim() !== '',
  },
  Access: {
    icon: 'House',
    title: 'Explain the way in',
    description: 'Which gate, which code, and *will you be there* to say hello?',
    // Whom somebody greets finds the way.
    isMet: ({ arrival: { greeting, entryMethod, instructions, photos } }) =>
      greeting === 'WillGreet' || !!entryMethod || instructions.trim() !== '' || photos.length > 0,
  },
  Amenities: {
    icon: 'Star',
    title: 'List your amenities',
    description: 'Towels, speakers, a grill: guests *search for them* by name.',
    // Also what support has yet to look at. A service of the host's own is an add-on alone.
    isMet: ({ amenities }) =>
      amenities.some((offer) => offer.enabled && !(isOwnKind(offer.amenity) && isHostService(offer))),
  },
  Rules: {
    icon: 'CheckList',
    title: 'Set your house rules',
    description: 'Music, smoking, parties. Say it once, and *nobody has to ask*.',
    // Either will do: further rules in the host's own words, or an answer stored under this key.
    isMet: (listing, world) =>
      !!listing.rules.additional || hasAnswered(world, listing, 'v2_allowed_activities'),
  },
  Parking: {
    icon: 'Car',
    title: 'Tell guests where to park',
    description: 'On the driveway or down the street: your *neighbors* will thank you.',
    // Compares with undefined because 0 is an answer too: a host without places of their own has
    // still told guests so. Without a number, one parking option is enough.
    isMet: ({ arrival }) => arrival.parkingSpaces !== undefined || arrival.parkingOptions.length > 0,
  },
  Privacy: {
    icon: 'ClosedEye',
    title: 'How private is it?',
    description: 'Guests like to know *who can see them* at your {space}.',
    isMet: ({ privacy }) => privacy !== undefined,
  },
  SpaceFeatures: {
    icon: 'Manual',
    title: 'What is it great for?',
    description: 'Birthdays, dates, a quiet afternoon: help the *right guests* find you.',
    // Missing and empty lists both leave the step open.
    isMet: ({ greatFor }) => !!greatFor?.length,
  },
  Videos: {
    icon: 'Videos',
    title: 'Add a video tour',
    description: 'Half a minute is enough to show *how it feels* to be there.',
    // A video in `newVideo` is enough where `videoOf` finds none, so the step need not wait for
    // it.
    isMet: (listing) => !!(videoOf(listing) ?? listing.newVideo),
  },
  Payments: {
    icon: 'CheckedBriefcase',
    title: 'Set up your payouts',
    description: 'Connect a *bank account*, so that your earnings know where to go.',
    isMet: ({ hostId }, world) => canBePaid(world, userById(world, hostId)),
  },
  Membership: {
    icon: 'Membership',
    title: 'Offer a monthly pass',
    description: 'Regulars get a better price, and you get *income to count on*.',
    // A pass in any other state, such as DRAFT, leaves the step open. The management row is shown
    // more freely: a pass beyond DRAFT is enough for that.
    isMet: ({ id }, { passes }) =>
      passes.some(({ listingId, state }) => listingId === id && state === 'ACTIVE'),
    // Passes are sold by the hour.
    suits: ({ type, pricing }) => !!passesByListingType[type] && !isDaily(pricing),
  },
  StarterKit: {
    icon: 'StarterKit',
    title: 'Get the pool starter pack',
    description: 'A lawn sign, towel tags and a *rules board*, ready to hang up.',
    suits: ({ type }) => type === 'pool',
  },
  Calendar: {
    icon: 'Calendar',
    title: 'Your {space} is all set!',
    description: 'Keep your calendar up to date, and guests only ask for times that suit you.',
    isHidden: true,
  },
} satisfies Record<string, PostOnboardingStep>;

/**
 * The union of the step names. It works because the table uses `satisfies` and has no type
 * annotation: as a plain Record, its keys would be any string, and callers could not use
 * `Photos.isMet` or `Membership.suits` without checking that they exist.
 */
export type PostOnboardingStepName = keyof typeof postOnboardingSteps;

/**
 * Narrows a string from outside to a step's name. `Object.hasOwn` looks at the table's own keys,
 * so "toString" is refused, which the `in` operator would let through. Case matters: "photos" is
 * not "Photos".
 */
export const isPostOnboardingStepName = (name: string): name is PostOnboardingStepName =>
  Object.hasOwn(postOnboardingSteps, name);
