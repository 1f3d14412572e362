/*
 * Finds one listing in a world for each feature that a listing page can display. Each entry of
 * branches is a test on a listing and its reviews; showcaseOf pairs the listings with their
 * reviews, newest first, and takes the first pair that passes. Listings must also be live and not
 * hidden, except for the few features that consist in being out of search. A feature without a
 * match throws, so a change to the listings can make the whole lookup fail.
 */
import { areaState } from '../areaState';
import { awardsOf } from '../awards';
import { isLive, type Listing, ListingStatus } from '../Listing';
import type { Review } from '../Review';
import { reviewsOfListing } from '../ratings';
import type { World } from '../World';

/**
 * Reviews are passed in because they are looked up in the world by listing id; tests that do not
 * need them simply leave out the second parameter.
 */
type Test = (listing: Listing, reviews: Review[]) => boolean;

/**
 * Asks for a photo too, so a listing without pictures cannot stand in for noReviews and show two
 * special cases at once. The count must match exactly: five reviews do not pass for four.
 */
const hasReviews =
  (count: number): Test =>
  ({ photos }, reviews) =>
    photos.length > 0 && reviews.length === count;
/**
 * Looks at the first award alone. A listing with "choice-1" followed by "pets" shows choice1 but
 * not petAward, so the order in which awardsOf returns them decides.
 */
const hasAward =
  (badge: string): Test =>
  (listing, reviews) =>
    awardsOf(listing, reviews)[0] === badge;
/**
 * The same pattern is tried on one listing after another, so it must not carry the g flag: test
 * would then resume from where its last match ended and could miss one.
 */
const tells =
  (words: RegExp): Test =>
  ({ description }) =>
    words.test(description);

/** What a listing page can show, and how to tell a listing that shows it. */
const branches = {
  tour: ({ tourPath }) => tourPath !== null,
  // A single photo with a playback path is enough; an empty or absent path does not count.
  video: ({ photos }) => photos.some(({ playbackPath }) => playbackPath),
  noPhotos: ({ photos }) => photos.length === 0,

  noReviews: hasReviews(0),
  oneReview: hasReviews(1),
  fourReviews: hasReviews(4),
  fiveReviews: hasReviews(5),
  // Strictly more: 25 reviews fail and 26 pass.
  manyReviews: (_listing, reviews) => reviews.length > 25,

  choice1: hasAward('choice-1'),
  choice2: hasAward('choice-2'),
  choice3: hasAward('choice-3'),
  petAward: hasAward('pets'),
  familyAward: hasAward('family'),
  hostAward: hasAward('ultimate'),
  // Here the whole list must be empty, whereas the award tests above look at its first entry.
  noAward: (listing, reviews) => awardsOf(listing, reviews).length === 0,

  // Any limit above zero passes, such as the 10 of the Palm House. Zero belongs to onRequest, so
  // no listing can show both.
  instant: ({ instantUpTo }) => instantUpTo > 0,
  onRequest: ({ instantUpTo }) => instantUpTo === 0,
  closedForWinter: (listing) => listing.closedForWinter,
  stealth: (listing) => listing.stealth,
  paused: ({ status }) => status === ListingStatus.Paused,
  blockedHours: ({ availability }) => availability.blocks.length > 0,
  /** Only its host still finds it. */
  deactivated: ({ status }) => status === ListingStatus.Deactivated,

  deposit: ({ deposit }) => deposit !== null,
  accessible: ({ stepFree }) => stepFree,
  cameras: ({ rules }) => rules.securityCameras,
  // Additional rules may be absent and then count as length 0. The text needs at least 201
  // characters, which the four joined lines of the Palm House exceed.
  longRules: ({ rules }) => (rules.additional?.length ?? 0) > 200,
  /** Beside the free ones: one per guest, one per hour and one flat; one more awaits approval. */
  amenities: ({ amenities }) =>
    amenities.some(({ awaitsApproval }) => awaitsApproval) &&
    new Set(amenities.filter(({ price }) => price > 0).map(({ priceType }) => priceType)).size === 3,

  webAddress: tells(/ \w+\.example\.com /),
  shortLink: tells(/onelink/),
  markup: tells(/<b>.*&amp;/),

  // An absent count is taken as 0. Five courts are too few; the seven of the Pickle Works pass.
  manyCourts: ({ details }) => (details.courtCount ?? 0) > 5,
  mixedCourt: ({ type, details }) => type === 'tennisCourt' && details.setting === 'Mixed',
  mixedHome: ({ type, details }) => type === 'home' && details.setting === 'Mixed',
  customType: ({ details }) => details.customType !== undefined,
  // Needs at least two options besides having no space of its own: the street and a valet pass,
  // the street alone does not.
  parkingNearby: ({ type, arrival }) =>
    type === 'home' && arrival.parkingSpaces === 0 && arrival.parkingOptions.length > 1,
  // With no options either, this cannot be the listing that parkingNearby finds.
  noParking: ({ arrival }) => arrival.parkingSpaces === 0 && arrival.parkingOptions.length === 0,
  noRestroom: ({ arrival }) => arrival.restroom === 'NoRestroom',
} satisfies Record<string, Test>;

/**
 * The names survive as a union because branches uses satisfies; an annotation as Record<string,
 * Test> would have widened them to string, and misspelled names would compile.
 */
export type Branch = keyof typeof branches;

/**
 * For these, find skips the demand that a listing be live and not stealth. Without the exception
 * the stealth branch could not match anything, as its test and that demand contradict each other.
 */
const OUT_OF_SEARCH: Branch[] = ['stealth', 'paused', 'deactivated'];

/**
 * Which listing shows what: `showcaseOf(marketplace.world).tour.id`. All are of the endpoint "us".
 * In the browser, a listing's page opens at
 * `?link=` + encodeURIComponent(`lagunex://lagunex.test/pooldetails/${id}`).
 */
export const showcaseOf = areaState((world: World): Record<Branch, Listing> => {
  // filter returns a new array, so the reversal does not touch the order of world.listings.
  // Reviews are gathered once per listing here and then shared by the tests of all branches.
  const candidates = world.listings
    .filter(({ address }) => address.country !== 'AU')
    // The latest were made for this.
    .reverse()
    .map((listing) => ({ listing, reviews: reviewsOfListing(world, listing.id) }));

  const find = (branch: Branch) => {
    // Some entries take one parameter and some two; typed as a Test, each can be called with both.
    const shows: Test = branches[branch];
    const found = candidates.find(
      ({ listing, reviews }) =>
        shows(listing, reviews) && (OUT_OF_SEARCH.includes(branch) || (isLive(listing) && !listing.stealth)),
    );
    // Every branch is looked up before anything is returned, so one missing feature fails the call
    // even for somebody who wants a different one.
    if (!found) throw new Error(`No listing shows "${branch}".`);
    return found.listing;
  };
  const names = Object.keys(branches) as Branch[];
  // Object.fromEntries loses the exact keys. The cast holds because names covers every key of
  // branches and find either returns a listing or throws. One listing may stand under several
  // names.
  return Object.fromEntries(names.map((name) => [name, find(name)])) as Record<Branch, Listing>;
});
