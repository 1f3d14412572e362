/*
 * Resolves the fields of listings, their amenities and people, along with the queries that find
 * listings and the mutation that selects one. A query returns the stored record itself, and the
 * field functions work out their values from it when they are asked for. Groups of fields are
 * spread into the listing types, so a change to a group reaches each type that spreads it. What
 * depends on the viewer, such as the address and the way in, is decided in the field and not in
 * the query. Amounts, times and paths are stored in a plain form and turned into the app's form
 * here.
 */
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { findOwnListing, findVisibleListing, mayKnowTheWayIn, mayOpenTheGate } from '../data/access';
import { plannedPause } from '../data/availability';
import { awardsOf } from '../data/awards';
import {
  instantGroupSizeOf,
  isHostService,
  isInTime,
  type Listing,
  type ListingAmenity,
  type ListingType,
  titleOf,
  videoOf,
} from '../data/Listing';
import { listingsOfHost, userById } from '../data/lookups';
import { averageRating, isWellLoved, reviewsOfListing, reviewsOfUser } from '../data/ratings';
import { readInstant } from '../data/readInstant';
import { rolesOf, verificationOf } from '../data/standing';
import { amenities } from '../data/tables/amenities';
import { bookingReasons } from '../data/tables/bookingReasons';
import { listingTypes } from '../data/tables/listingTypes';
import { houseRules } from '../data/tables/policies';
import { clockText, utcText } from '../data/time';
import { publicName, type User } from '../data/User';
import { WEEKDAYS } from '../data/weekdays';
import { countView } from '../earnings/listingViews';
import { describeRules } from '../listing-access/describeRules';
import { countFans, fansOf } from '../marketing/fans';
import { isValid } from '../marketing/promoCodes';
import { listingPriceOf, priceTiersOf } from '../pricing/listingPrice';
import { isUsedBy, promosUsedBy } from '../pricing/promos';

/**
 * The field functions of one type, by field name, which lets a group be written apart and spread
 * into several types.
 */
type Fields = Resolvers[string];

/**
 * 59 gives "within 59 minutes", 60 gives "within an hour", and 61 or more gives "within a few
 * hours".
 */
function responseTimeText(minutes: number): string {
  if (minutes < 60) return `within ${minutes} minutes`;
  return minutes === 60 ? 'within an hour' : 'within a few hours';
}

/**
 * Stored paths are relative to the origin of the request. An empty or missing path gives null, not
 * the bare origin.
 */
const urlOf = ({ origin }: Context, path: string | null | undefined) => (path ? origin + path : null);

// The parent of all three listing types is the listing's record, so any area can return one or add a field.
const everybodysFields: Fields = {
  additional_rules: ({ rules }: Listing) => rules.additional,
  advance_notice: ({ availability }: Listing) => availability.noticeHours,
  availability_window: ({ availability }: Listing) => availability.windowDays,
  available_from: ({ availability }: Listing) => clockText(availability.opens),
  available_to: ({ availability }: Listing) => clockText(availability.closes),
  cancellation_policy: (listing: Listing) => listing.cancellationPolicy,
  city: ({ address }: Listing) => address.city,
  country_code: ({ address }: Listing) => address.country,
  currentPoolPrice: (listing: Listing, _args, context) => listingPriceOf(listing, context),
  default_instant_booking: (listing: Listing) => listing.instantUpTo > 0,
  // Object keys are text, so the day is turned back into a number: an entry of 5 with 20 percent
  // becomes day_number 5 and discount_percentage 20.
  discount_days: ({ dayDiscounts }: Listing) =>
    Object.entries(dayDiscounts).map(([day, percent]) => ({
      day_number: Number(day),
      discount_percentage: percent,
    })),
  // Without a start time the enabled amenities come back whole. With one, those are dropped that
  // isInTime finds can no longer be had for that start, measured from the present moment.
  enabled_premium_amenities(
    { amenities }: Listing,
    { booking_start_time: start }: { booking_start_time?: string | null },
    { now },
  ) {
    const enabled = amenities.filter((offer) => offer.enabled);
    return start ? enabled.filter((offer) => isInTime(offer, readInstant(start), now())) : enabled;
  },
  // Where it can't be redeemed, the app says that this guest has done so already. A code that is over says nothing.
  featured_promo_code({ featuredPromo: promo }: Listing, _args, { world, viewer, now }) {
    // A missing promo and one that isn't valid now both give null, so the fields below can rely on
    // a promo that still runs.
    if (!promo || !isValid(promo, now())) return null;
    return {
      id: promo.id,
      can_redeem: !isUsedBy(promo, promosUsedBy(world, viewer)),
      feature_text: promo.text,
      max_redemptions: promo.maxRedemptions,
      percent_off: promo.percentOff,
      promo_code: promo.code,
      redeem_by: utcText(promo.redeemBy),
      times_redeemed: promo.timesRedeemed,
    };
  },
  guests_children_allowed: ({ rules }: Listing) => rules.children,
  guests_infants_allowed: ({ rules }: Listing) => rules.infants,
  // Any value but 'NotAllowed' counts as allowed here; pets_rule carries the value itself.
  guests_pets_allowed: ({ rules }: Listing) => rules.pets !== 'NotAllowed',
  hourly_price: (listing: Listing, _args, context) => listingPriceOf(listing, context).hourly_price,
  // The photo's own fields are spread first, and the listing's id and the full addresses are added
  // to them. A photo without a playback path gets null there.
  images: (listing: Listing, _args, context) =>
    listing.photos.map((photo) => ({
      ...photo,
      pool_id: listing.id,
      url: urlOf(context, photo.path),
      playback_url: urlOf(context, photo.playbackPath),
    })),
  // Capped by the size of the space: an instant group size of 10 in a space for 6 guests gives 6.
  instant_group_size: (listing: Listing) => Math.min(instantGroupSizeOf(listing), listing.maxGuests),
  is_security_cameras: ({ rules }: Listing) => rules.securityCameras,
  listingType: (listing: Listing) => listing.type,
  max_guests: (listing: Listing) => listing.maxGuests,
  min_booking_length: ({ availability }: Listing) => availability.minHours,
  // The day is UTC's, but for a new listing, which opens on a day of its own clocks.
  pause_end(listing: Listing, _args, { now }) {
    // Without a planned pause the falsy value is passed on and the field is empty. Otherwise an
    // exact opening moment wins, and a plain end day becomes midnight UTC of that day.
    const pause = plannedPause(listing, now());
    return pause && (pause.opensAt?.toISOString() ?? `${pause.to}T00:00:00.000Z`);
  },
  pause_start(listing: Listing, _args, { now }) {
    const pause = plannedPause(listing, now());
    return pause && `${pause.from}T00:00:00.000Z`;
  },
  pets_rule: ({ rules }: Listing) => rules.pets,
  price_tiers: ({ pricing }: Listing) => priceTiersOf(pricing),
  rating: ({ id }: Listing, _args, { world }) => averageRating(reviewsOfListing(world, id)),
  reviewsCount: ({ id }: Listing, _args, { world }) => reviewsOfListing(world, id).length,
  rule_settings: describeRules,
  // Turns the permissions round: the result lists what is not allowed. A rule that was never set
  // is falsy as well, so it counts as forbidden, and a rule named "Smoking" reads "No smoking".
  rules: ({ rules }: Listing) =>
    houseRules
      .filter(({ slug }) => !rules.allows[slug])
      .map(({ id, slug, name }) => ({
        id,
        name: `No ${name.toLowerCase()}`,
        icon: slug.toUpperCase(),
        active: true,
      })),
  // Without a deposit, this and the amount below are both left empty.
  security_deposit_min_guests: ({ deposit }: Listing) => deposit?.fromGuests,
  security_deposit_minor: ({ deposit }: Listing) => deposit?.amount,
  state: ({ address }: Listing) => address.state,
  stealth_mode: (listing: Listing) => listing.stealth,
  time_zone: (listing: Listing) => listing.timeZone,
  user: (listing: Listing, _args, { world }) => userById(world, listing.hostId),
};

/**
 * A rough position for types that may be shown before the address is.
 */
const approximateFields: Fields = {
  // Two decimals place the listing to about a kilometre: 34.05678 becomes 34.06. Number turns the
  // text from toFixed back into a number and drops trailing zeros.
  latitude_round: ({ address }: Listing) => Number(address.latitude.toFixed(2)),
  longitude_round: ({ address }: Listing) => Number(address.longitude.toFixed(2)),
};

/**
 * Two different checks are at work in this group: mayOpenTheGate for the photos and instructions,
 * mayKnowTheWayIn for the address. Keep them apart when adding a field.
 */
const arrivalFields: Fields = {
  // A viewer who may not open the gate gets an empty list, while the instructions below give null.
  access_photos: (listing: Listing, _args, context) =>
    mayOpenTheGate(context, listing)
      ? listing.arrival.photos.map(({ id, path }) => ({ id, image_url: urlOf(context, path) }))
      : [],
  full_address: (listing: Listing, _args, context) => {
    const { street, city, state, postalCode } = listing.address;
    // The city is tested first, since without one the text would be little more than commas.
    return city && mayKnowTheWayIn(context, listing) ? `${street}, ${city}, ${state} ${postalCode}` : null;
  },
  special_access_instruction: (listing: Listing, _args, context) =>
    mayOpenTheGate(context, listing) ? listing.arrival.instructions : null,
  zip_code: ({ address }: Listing) => address.postalCode,
};

/**
 * Shared by ChatUser and UserPublic, whose parent is a user's record. What is added here shows in
 * both.
 */
const personFields: Fields = {
  description: (user: User) => user.bio,
  firstname: (user: User) => user.firstName,
  formatted_name: publicName,
  img_url: (user: User, _args, context) => urlOf(context, user.avatarPath),
  roles: rolesOf,
};

export const resolvers: Resolvers = {
  Query: {
    // A view is counted when a listing was found, not for a failed lookup. The record goes out as
    // it is, so it is left to the fields to hold back what this viewer may not see.
    poolPublic(_root, { id }: { id: number }, context) {
      const listing = findVisibleListing(context, id);
      if (listing) countView(listing, context);
      return listing;
    },
    userPublic: (_root, { id }: { id: number }, { world }) => world.users.find((user) => user.id === id),

    myPoolsQuery: (_root, _args, context) => listingsOfHost(context.world, requireUser(context).id),

    // Falls back to the first of the host's listings when nothing was selected, or when the
    // selected id is no longer among theirs. A user without listings gets undefined, which GraphQL
    // sends as null.
    selectedListingQuery(_root, _args, context) {
      const host = requireUser(context);
      const listings = listingsOfHost(context.world, host.id);
      return listings.find(({ id }) => id === host.selectedListingId) ?? listings[0];
    },
  },

  Mutation: {
    // Ownership is checked before the id is stored on the user. selectedListingQuery reads it from
    // there.
    selectListing(_root, { listingId }: { listingId: number }, context) {
      if (!findOwnListing(context, listingId)) refuse('Listing not found.');
      requireUser(context).selectedListingId = listingId;
      return { success: true };
    },
  },

  PoolPublic: {
    ...everybodysFields,
    // Reviews are looked up again for each field that needs them, so the badges and the rating
    // follow a new review at once.
    badges: (listing: Listing, _args, { world }) => awardsOf(listing, reviewsOfListing(world, listing.id)),
    custom_listing_type: ({ details }: Listing) => details.customType,
    host_interaction_setting: ({ arrival }: Listing) => arrival.greeting,
    is_quality: ({ id }: Listing, _args, { world }) => isWellLoved(reviewsOfListing(world, id)),
    ...approximateFields,
    response_time: (listing: Listing) => ({ response_time_text: responseTimeText(listing.responseMinutes) }),
    should_show_guest_banner: (listing: Listing) => listing.closedForWinter,
    // A type may have one slug, several or none. Wrapping and flattening gives a list in each
    // case: 'a' becomes ['a'], ['a', 'b'] stays as it is, and a missing slug becomes [].
    space_types: ({ type }: Listing) => [listingTypes[type].spaceTypeSlug ?? []].flat(),
    tour_360_url: (listing: Listing, _args, context) => urlOf(context, listing.tourPath),
    // A listing without a video gives undefined here, which urlOf turns into null.
    video_playback_url: (listing: Listing, _args, context) => urlOf(context, videoOf(listing)?.playbackPath),
    // Asks mayKnowTheWayIn, as full_address does. This type doesn't spread arrivalFields, so the
    // check has to stand here.
    zip_code: (listing: Listing, _args, context) =>
      mayKnowTheWayIn(context, listing) ? listing.address.postalCode : null,
    video_thumbnail_url: (listing: Listing, _args, context) => urlOf(context, videoOf(listing)?.path),
  },

  PoolPrivate: { ...everybodysFields, ...arrivalFields },

  MyPool: {
    ...everybodysFields,
    ...arrivalFields,
    ...approximateFields,
    custom_listing_type: ({ details }: Listing) => details.customType,
    // Without instant terms the hours stay empty and verification counts as not required.
    instant_booking_params: ({ instantTerms }: Listing) => ({
      min_hours_in_advance: instantTerms?.noticeHours,
      require_verified: instantTerms?.verifiedOnly ?? false,
    }),
    // Days are numbered from 1 while the list of names starts at 0, hence the step back: day 1
    // takes the first name.
    available_days: ({ availability }: Listing) => availability.days.map((day) => WEEKDAYS[day - 1]),
    // This and the other guest counts sort the fans afresh through fansOf and give just the length
    // of one group; total_fans hands the same result to countFans.
    abandoned_carts: (listing: Listing, _args, { world, now }) =>
      fansOf(world, listing, now()).abandoned_carts.length,
    guest_leads: (listing: Listing, _args, { world, now }) =>
      fansOf(world, listing, now()).guest_leads.length,
    min_buffer_time: ({ availability }: Listing) => availability.bufferMinutes,
    onboardingPercentageComplete: (listing: Listing) => listing.onboardingPercent,
    one_time_guests: (listing: Listing, _args, { world, now }) =>
      fansOf(world, listing, now()).one_time_guests.length,
    // A list of one: the verification of the host who owns the listing.
    owner_verifications_private: (listing: Listing, _args, { world }) => [
      verificationOf(world, userById(world, listing.hostId)),
    ],
    repeat_guests: (listing: Listing, _args, { world, now }) =>
      fansOf(world, listing, now()).repeat_guests.length,
    totalPercentageComplete: (listing: Listing) => listing.onboardingPercent,
    total_fans: (listing: Listing, _args, { world, now }) => countFans(fansOf(world, listing, now())),
  },

  ListingTypeRecord: {
    // The parent here is the type's key and not a record, so each value but the name is looked up
    // in the listingTypes table.
    id: (type: ListingType) => listingTypes[type].id,
    name: (type: ListingType) => type,
    bookingReasonChoices: (type: ListingType) => listingTypes[type].reasons.map((key) => bookingReasons[key]),
  },

  PoolPremiumAmenity: {
    // The parent is the listing's own offer, which holds price and state; the general amenity sits
    // inside it.
    enable: (offer: ListingAmenity) => offer.enabled,
    is_pending_approval: ({ awaitsApproval = false }: ListingAmenity) => awaitsApproval,
    main_category: ({ amenity }: ListingAmenity) => amenity.category,
    pool_id: (offer: ListingAmenity) => offer.listingId,
    // Prices are stored in hundredths: 1250 is answered as 12.5.
    price_amount: (offer: ListingAmenity) => offer.price / 100,
    price_type: (offer: ListingAmenity) => offer.priceType,
    title: titleOf,
    // An offer without a notice of its own is answered as 0, not as null.
    advance_notice: ({ noticeHours = 0 }: ListingAmenity) => noticeHours,
    is_service: (offer: ListingAmenity) => isHostService(offer),
    is_service_enabled: (offer: ListingAmenity) => offer.enabled,
  },

  Amenity: {
    active: () => true,
    // Looks for an entry with this id that has a charge property. The property's presence decides,
    // so a charge of 0 would still make the amenity premium.
    premium: ({ id }: ListingAmenity['amenity']) =>
      Object.values(amenities).some((entry) => entry.amenity.id === id && 'charge' in entry),
  },

  ChatUser: personFields,

  UserPublic: {
    ...personFields,
    // These add to personFields what UserPublic offers beyond a chat partner's name, picture and
    // roles.
    country_code: (user: User) => user.country,
    created_at: (user: User) => utcText(user.createdAt),
    is_pro_host: (user: User) => user.isProHost,
    is_verified: (user: User) => user.identityVerified,
    // Counts the reviews of the user, not those of a listing.
    rating: (user: User, _args, { world }) => averageRating(reviewsOfUser(world, user.id)),
    reviewsCount: (user: User, _args, { world }) => reviewsOfUser(world, user.id).length,
  },
};
