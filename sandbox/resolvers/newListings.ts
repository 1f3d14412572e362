/*
 * Starts a host's listing and fills it in: the address, the texts, the guest count, the house
 * rules and the order of the photos. createListing gives out the id that the other mutations take,
 * and those look the listing up with requireOwnListing and change that record in place. The two
 * queries use findOwnListing instead and answer with NOT_FOUND where there is nothing to show. The
 * checks of each save come before its first write, so a refused save leaves the listing as it was.
 */
import { type Context, orRefusal, type Resolvers, refuse, requireUser } from '../context';
import { findOwnListing, requireOwnListing } from '../data/access';
import { type Country, countries } from '../data/countries';
import type { HouseRules, Listing, ListingType } from '../data/Listing';
import { stillsOf } from '../data/Listing';
import { houseRules } from '../data/tables/policies';
import { addDraft } from '../onboarding/addDraft';
import { describeBranding } from '../onboarding/branding';
import { describeGuestTiers } from '../onboarding/guestTiers';
import { findPlaces } from '../places/findPlaces';
import { timeZoneOf } from '../places/timeZoneOf';
import { MOST_GUESTS } from '../pricing/partySizes';

interface GuestsInput {
  pool_id: number;
  max_number_guest: number;
  children_allowed: boolean;
  infant_allowed: boolean;
  pets_rule: HouseRules['pets'];
}

type OfListing = { listingId: string };
type OfPool = { pool_id: string };

const LONGEST_TITLE = 100;
/** As much as the first generation's editor takes. */
const LONGEST_DESCRIPTION = 3000;
const NOT_FOUND = { __typename: 'ListingNotFoundError', message: "We couldn't find this listing." };

/** The older mutations tell by a status whether they have saved. */
function saves(context: Context, id: number | string, save: (listing: Listing) => void) {
  // Stands outside orRefusal, so what it throws for a caller who isn't signed in does not pass
  // through the wrapper for unsaved data.
  requireUser(context);
  return orRefusal('POOL_DATA_NOT_SAVED', () => {
    // The saved status is reached only once save has returned. A refuse inside the callback skips
    // it.
    save(requireOwnListing(context, id));
    return { status: 'POOL_DATA_SAVED', message: 'Saved.' };
  });
}

function readText(text: string, longest: number, name: string) {
  // The length counts after trimming, so a title of 100 characters with spaces around it still
  // fits, while 101 are refused. The trimmed text is what gets stored.
  const trimmed = text.trim();
  return trimmed.length <= longest ? trimmed : refuse(`A ${name} can have ${longest} characters at most.`);
}

export const resolvers: Resolvers = {
  Query: {
    defaultMaxGuestCountTiers(_root, { input }: { input: OfListing }, context) {
      const listing = findOwnListing(context, input.listingId);
      if (!listing) return NOT_FOUND;
      return { __typename: 'GetDefaultMaxGuestCountTiersResponse', ...describeGuestTiers(listing) };
    },

    listingBranding(_root, { input }: { input: OfListing }, context) {
      const listing = findOwnListing(context, input.listingId);
      if (!listing) return NOT_FOUND;
      const branding = describeBranding(context.world, listing, context.now());
      return { __typename: 'GetListingBrandingResponse', ...branding };
    },
  },

  Mutation: {
    createListing(_root, { data }: { data: { listing_type: ListingType } }, context) {
      const { world, now } = context;
      const { id } = addDraft(world, requireUser(context), data.listing_type, now());
      return { pool_id: id, status: 'LISTING_CREATED' };
    },

    savePoolLocation(_root, { data }: { data: { full_address: string; pool_id?: string } }, context) {
      const listing = requireOwnListing(context, data.pool_id ?? '');
      // This one doesn't go through saves, so a refusal leaves the resolver as it was thrown.
      saveLocation(listing, data.full_address, context);
      return { pool_id: listing.id, status: 'POOL_DATA_SAVED' };
    },

    savePoolInfo(
      _root,
      { data }: { data: OfPool & { name?: string | null; description?: string | null } },
      context,
    ) {
      return saves(context, data.pool_id, (listing) => {
        // A blank title is refused, but a missing or null one passes, because the optional chain
        // gives undefined and the old title is kept below. A blank description is let through and
        // empties the text.
        if (data.name?.trim() === '') refuse('Please write a title first.');
        const title = data.name == null ? listing.title : readText(data.name, LONGEST_TITLE, 'title');
        const description =
          data.description == null
            ? listing.description
            : readText(data.description, LONGEST_DESCRIPTION, 'description');
        // Both texts have been read by now, so a description that is too long doesn't leave a new
        // title behind.
        Object.assign(listing, { title, description });
      });
    },

    saveListingMaxGuests(_root, { data }: { data: GuestsInput }, context) {
      return saves(context, data.pool_id, (listing) => {
        const most = data.max_number_guest;
        // Comes before both writes, so a refused number changes neither the guest count nor the
        // rules.
        if (most < 1 || most > MOST_GUESTS) refuse(`Your space can take 1 to ${MOST_GUESTS} guests.`);
        listing.maxGuests = most;
        // Merges three keys into the rules. Replacing the object would lose the others, such as
        // allows, which savePoolRule fills.
        Object.assign(listing.rules, {
          children: data.children_allowed,
          infants: data.infant_allowed,
          pets: data.pets_rule,
        });
      });
    },

    savePoolRule(_root, { data }: { data: OfPool & { pool_rules_id: string[] } }, context) {
      return saves(context, data.pool_id, ({ rules }) => {
        // The ids sent are the rules that forbid something: with "3" in the list, the slug of rule
        // 3 becomes false. Every known rule is written, so one left out is allowed again and an
        // empty list allows them all. The ids arrive as text, hence String.
        for (const { id, slug } of houseRules) rules.allows[slug] = !data.pool_rules_id.includes(String(id));
      });
    },

    setImageOrder(_root, { input }: { input: OfListing & { order: OrderedPhoto[] } }, context) {
      const listing = requireOwnListing(context, input.listingId);
      if (!orderPhotos(listing, input.order))
        return { __typename: 'ImageNotFoundError', message: 'One of these photos is no longer there.' };
      // Read after the reordering, so the answer has the new places and covers the whole list,
      // videos included.
      const images = listing.photos.map(({ id, index, cover }) => ({
        id,
        index,
        listingId: listing.id,
        isCover: cover,
      }));
      return { __typename: 'SetImageOrderResponse', images };
    },
  },
};

interface OrderedPhoto {
  imageId: string;
  index: number;
  isCover: boolean;
}

/** False, and nothing changes, where one of them isn't the listing's. Photos that aren't named come last. */
function orderPhotos(listing: Listing, order: OrderedPhoto[]): boolean {
  // Only stills can be ordered. The id of a video isn't in the set, so naming one makes the whole
  // request fail.
  const stills = stillsOf(listing);
  const ids = new Set(stills.map(({ id }) => String(id)));
  if (!order.every(({ imageId }) => ids.has(imageId))) return false;

  // Two photos that aren't named get the same huge place, their difference is 0, and the stable
  // sort keeps them in their former order. With stills 7, 8 and 9, and 9 sent at 0 and 7 at 1, the
  // result is 9, 7, 8.
  const placeOf = (id: number) =>
    order.find(({ imageId }) => imageId === String(id))?.index ?? Number.MAX_SAFE_INTEGER;
  // The first entry marked as cover wins if several are. Without one, the flags of the photos stay
  // as they are.
  const cover = order.find(({ isCover }) => isCover)?.imageId;
  // Has to be taken before listing.photos is replaced, so that the videos can be put back behind
  // the stills.
  const videos = listing.photos.filter((photo) => !stills.includes(photo));
  listing.photos = [...stills.toSorted((a, b) => placeOf(a.id) - placeOf(b.id)), ...videos];
  for (const [index, photo] of listing.photos.entries()) {
    // Numbers the photos afresh from 0, so gaps and duplicates in the places sent don't survive: 5
    // and 9 become 0 and 1.
    photo.index = index;
    // Sets the flag on each photo, not just on the new cover, so the former one loses it.
    if (cover) photo.cover = String(photo.id) === cover;
  }
  return true;
}

/**
 * Looks at own keys alone, so an inherited name such as "toString" doesn't pass for a country.
 */
const isServed = (country: string): country is Country => Object.hasOwn(countries, country);

/** Finds the address on the map: the app sends no position. */
function saveLocation(listing: Listing, fullAddress: string, { world, region }: Context): void {
  // The first match is taken without asking further, and an empty result is refused.
  const place =
    findPlaces(world, fullAddress)[0] ??
    refuse('We couldn’t find this address. Please choose one from the list.');
  const { city = '', state = '' } = place;
  const { street, postalCode } = place;
  if (!street || !postalCode) refuse('Please choose an address with a street.');
  const country = isServed(place.country) ? place.country : refuse('Lagunex isn’t in this country yet.');
  // Each country is tied to one endpoint, and the listing has to be in one that belongs to the
  // region of the request.
  if (countries[country].endpoint !== region) refuse('This address is in another country than your account.');

  // Nothing below refuses any more, so the address is replaced as a whole or not at all. Without a
  // house number the filter leaves the street alone, with no space before it. A place without a
  // neighbourhood gets its city there.
  listing.address = {
    street: [place.houseNumber, street].filter(Boolean).join(' '),
    neighbourhood: place.neighbourhood ?? city,
    city,
    state,
    postalCode,
    country,
    latitude: place.latitude,
    longitude: place.longitude,
  };
  // Follows from the new country and state, so it has to change together with the address.
  listing.timeZone = timeZoneOf({ country, state });
}
