/*
 * Answers the listingDetails query with one flat object built from a listing's record, or with a
 * not-found object when the viewer can't see the listing. The resolver does the lookup,
 * describeListingDetails wraps the result in its response type, and detailsOf gathers the fields
 * from the record, its reviews and its amenities. Nothing is written on the way, so the same
 * record can be described any number of times.
 */
import type { Resolvers } from '../context';
import { findVisibleListing } from '../data/access';
import { isOffered, type Listing, type ListingAmenity, type ListingType } from '../data/Listing';
import { isWellLoved, reviewsOfListing } from '../data/ratings';
import { welcomes } from '../data/seed/addBooking';
import { bookingReasons } from '../data/tables/bookingReasons';
import { privacyDescriptions } from '../data/tables/policies';
import type { World } from '../data/World';
import { greatFor, purposesOf } from '../listing-settings/greatFor';

/**
 * The least number of reviews for a fan favorite: a well-loved listing with 9 is a top listing but
 * not yet a favorite, and with 10 it is both.
 */
const FAN_FAVORITE_REVIEWS = 10;
const NO_STEPS = 'There are no steps between the street and the space.';

/**
 * Partial on purpose of the fallback in detailsOf: a type without an entry here is answered as
 * plain 'Listing'. A nivlo shares the pool's type, and so the pool's fields.
 */
const typeNames: Partial<Record<ListingType, string>> = {
  pool: 'PoolListing',
  nivlo: 'PoolListing',
  home: 'HomeListing',
  pickleball: 'PickleballCourtListing',
  tennisCourt: 'TennisCourtListing',
  basketballCourt: 'BasketballCourtListing',
};

/**
 * Puts the count into the text: a name of "Chair" with a count of 4 becomes "Chair (4)". A count
 * of 0 or none leaves the bare name.
 */
const features = (offers: ListingAmenity[]) =>
  offers.map(({ amenity: { name, icon }, count }) => ({ value: count ? `${name} (${count})` : name, icon }));

/** The fields of every kind at once: the type name decides which of them can be asked for. */
function detailsOf(world: World, listing: Listing) {
  const { details, arrival } = listing;
  const reviews = reviewsOfListing(world, listing.id);
  // Amenities with a price are left out, so the feature lists below name just what comes with the
  // space.
  const included = listing.amenities.filter((offer) => isOffered(offer) && offer.price === 0);
  // This and besides split the included amenities by one category, so each amenity lands in
  // exactly one of the two lists. The pool fields split at 'Water' and the home fields at 'Food
  // and drink'.
  const inCategory = (category: string) =>
    features(included.filter(({ amenity }) => amenity.category === category));
  const besides = (category: string) =>
    features(included.filter(({ amenity }) => amenity.category !== category));
  // Reasons are turned into labels because the stickers from greatFor are compared as labels. A
  // sticker is dropped if its text equals the label of a reason that this listing doesn't welcome.
  const unwelcome = purposesOf(listing.type)
    .filter((reason) => !welcomes(listing, reason))
    .map((reason) => bookingReasons[reason].label);

  return {
    __typename: typeNames[listing.type] ?? 'Listing',
    id: listing.id,
    accessibilityInfo: listing.accessibilityNote ?? (listing.stepFree ? NO_STEPS : null),
    isAdaFriendly: listing.stepFree,
    isFanFavorite: isWellLoved(reviews) && reviews.length >= FAN_FAVORITE_REVIEWS,
    isInstantBook: listing.instantUpTo > 0,
    isTopListing: isWellLoved(reviews),
    listingType: listing.type,
    numberOfParkingSpaces: arrival.parkingSpaces,
    parkingContext: arrival.parkingNote || null,
    parkingOptions: arrival.parkingOptions,
    privacy: listing.privacy && {
      value: listing.privacy,
      description: listing.privacyNote ?? privacyDescriptions[listing.privacy],
    },
    restroomAccessType: arrival.restroom,
    spaceUseType: details.setting,
    stickers: greatFor(world, listing).filter((label) => !unwelcome.includes(label)),

    poolType: details.poolType,
    poolLength: details.poolSize?.length,
    poolWidth: details.poolSize?.width,
    poolShallowEndSize: details.poolSize?.shallowEnd,
    poolDeepEndSize: details.poolSize?.deepEnd,
    waterSystem: details.waterSystem,
    poolFeatures: inCategory('Water'),
    poolSpaceFeatures: besides('Water'),

    homeType: details.homeType,
    spaceArea: details.squareFeet,
    availableRestrooms: details.restrooms,
    homeFeatures: inCategory('Food and drink'),
    homeSpaceFeatures: besides('Food and drink'),

    courtCount: details.courtCount,
    courtSize: details.courtSize,
    courtSurface: details.courtSurface,
    netType: details.netType,
    basketballCourtSpaceFeatures: features(included),
    pickleballCourtSpaceFeatures: features(included),
    tennisCourtSpaceFeatures: features(included),
  };
}

/**
 * Makes no visibility check of its own, so a caller has to have settled that the viewer may see
 * this listing.
 */
export const describeListingDetails = (world: World, listing: Listing) => ({
  __typename: 'GetListingDetailsResponse',
  listing: detailsOf(world, listing),
});

export const resolvers: Resolvers = {
  Query: {
    // The id arrives as text and is made a number for the lookup. A miss is answered as data with
    // a type name of its own, not as an error.
    listingDetails(_root, { listingId }: { listingId: string }, context) {
      const listing = findVisibleListing(context, Number(listingId));
      return listing
        ? describeListingDetails(context.world, listing)
        : { __typename: 'ListingNotFoundError', message: 'Listing not found.' };
    },
  },
};
