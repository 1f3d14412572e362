/*
 * Defines the search filters as data that pairs how a control looks with how it judges an offer.
 * The small choice builders give each option a key, a label and a test, and the helpers from
 * filterKinds combine those options into a filter. `sharedFilters` carry no `only`, while the
 * entries of `ownFilters` name the space types they belong to. The price filter stands alone,
 * outside both lists. Everything is built once, when the module loads, so the amenity, kind and
 * rule tables must be complete by then.
 */
import { hasRestroom, isOffered, type SpaceDetails } from '../data/Listing';
import { isWellLoved } from '../data/ratings';
import { type AmenityKey, amenities } from '../data/tables/amenities';
import { spaceKinds } from '../data/tables/kinds/spaceKinds';
import { houseRules } from '../data/tables/policies';
import { inMetres, inSquareMetres } from '../data/units';
import {
  allOf,
  anyOf,
  type Filter,
  type FilterLook,
  oneOf,
  onOrOff,
  type TestedChoice,
  within,
} from './filterKinds';
import { allowsAllAges, allowsPets, booksAtOnce, has, hasDeal, type OfferTest } from './offerTests';
import { spaceTypes } from './spaceTypes';

/**
 * Also the end of the histogram in runSearch, which draws 300 / 10 = 30 bars. Keep it a multiple
 * of the bar width there, or the last bar stops short of the slider's end. An hourly price of 450
 * is counted in that last bar.
 */
export const MAX_PRICE = 300;

/**
 * Serves twice: these become pills under "Must have" in this order, and `amenityFilters` leaves
 * them out. Adding a key here therefore also removes it from the "Amenities" choices of the space
 * types.
 */
const MUST_HAVES: AmenityKey[] = ['wifi', 'shade', 'lights', 'grill', 'hotTub'];
/**
 * `Object.keys` is typed as plain strings, hence the cast. The order of the table is the order in
 * which the amenity pills appear.
 */
const amenityKeys = Object.keys(amenities) as AmenityKey[];

/**
 * Each run of characters other than ASCII letters, digits and underscores becomes one underscore:
 * "Full court" gives `full_court`. Rewording a label changes its key, and suggestions.ts names
 * some of these keys as plain strings, such as `clay` and `full_court`.
 */
const keyOf = (label: string) => label.toLowerCase().replace(/\W+/g, '_');

/**
 * The key that a search sends comes from the amenity's display name, while the test looks the
 * amenity up by its table key. It is passed straight to `map`, which also hands over an index, so
 * a second parameter added here would receive that number.
 */
function amenityChoice(key: AmenityKey): TestedChoice {
  const { name, icon } = amenities[key].amenity;
  return { key: keyOf(name), label: name, icon, test: has(key) };
}

/**
 * Tying `value` to `Key` lets the compiler reject a value that the field cannot hold. The
 * comparison is strict, so a listing that leaves the detail out fails the test.
 */
const detailIs =
  <Key extends keyof SpaceDetails>(key: Key, value: SpaceDetails[Key]): OfferTest =>
  ({ listing }) =>
    listing.details[key] === value;

/**
 * The label is also the stored value it is compared with: `detailChoice('courtSize', 'Half
 * court')` gets the key `half_court` and passes listings whose `courtSize` is exactly "Half
 * court". `more` is spread last, so it can replace any of the three defaults as well as add an
 * icon or description.
 */
const detailChoice = <Key extends keyof SpaceDetails>(
  key: Key,
  label: SpaceDetails[Key] & string,
  more?: Partial<TestedChoice>,
): TestedChoice => ({ key: keyOf(label), label, test: detailIs(key, label), ...more });

/** What a Nivlo is, or has besides. */
const warmChoice = (amenity: AmenityKey, label: string, description: string): TestedChoice => ({
  ...amenityChoice(amenity),
  key: keyOf(label),
  label,
  description,
  // Either sign is enough: a listing whose `poolType` is "Sauna" passes even if it does not list
  // the sauna amenity. The label must be spelled like the stored pool type; as a plain string, it
  // gets no help from the compiler.
  test: (offer) => has(amenity)(offer) || detailIs('poolType', label)(offer),
});

/**
 * The number of hours is part of the key, so 24 gives `24_hours`, which the "Easy to change"
 * collection in suggestions.ts refers to. Change both together.
 */
const freeCancellation = (hours: number, label: string): TestedChoice => ({
  key: `${hours}_hours`,
  label,
  description: `A full refund up to ${hours} hours before the start`,
  // Fewer hours are kinder to the guest, so a stricter wish has the lower number. A listing with 2
  // hours passes both choices; one with 24 passes "Standard" but not "Flexible".
  test: ({ listing }) => listing.cancellationPolicy.hours <= hours,
});

/**
 * Looked up by the slug of each house rule under "Must allow", so a rule added to `houseRules`
 * needs an entry here for its pill to have an icon.
 */
const RULE_ICONS = {
  alcohol: 'ALCOHOL',
  loud_music: 'SPEAKERS',
  parties: 'PARTY',
  smoking: 'CIGARETTE',
  third_party_vendors: 'STOREFRONT',
};

/**
 * Kept out of `sharedFilters` because runSearch applies the price as a last, separate step. The
 * histogram is drawn from the offers before that step; otherwise it would show only bars within
 * the range already chosen.
 */
export const priceFilter = within(
  {
    filter_key: 'price',
    label: 'Price per hour',
    type: 'HISTOGRAM_RANGE_SLIDER',
    icon: 'BUDGET',
    min_value: 0,
    max_value: MAX_PRICE,
    // biome-ignore lint/suspicious/noTemplateCurlyInString: a dollar sign before the app's placeholder
    display_template: '${{value}}',
  },
  ({ hourlyPrice }) => hourlyPrice,
);

/**
 * Written out by hand because its values are free text, with no fixed choices for the helpers to
 * match.
 */
const keywords: Filter = {
  filter_key: 'phrases',
  label: 'Keywords',
  type: 'KEYWORD_PILLS',
  description: 'Looking for something special? Try "waterfall" or "fire pit".',
  // The phrases are lowercased once, outside the returned test, which then runs for each offer.
  // With no phrases, `every` is true and each offer passes.
  read(values) {
    const phrases = values.map((value) => value.toLowerCase());
    return ({ listing }) => {
      // Amenities that fail `isOffered` stay out of the text, so their names cannot cause a match.
      const offered = listing.amenities.filter(isOffered).map(({ amenity }) => amenity.name);
      const { neighbourhood, city } = listing.address;
      // The line break keeps a phrase from matching across two fields: a title ending in "garden"
      // and a description starting with "pool" do not match "garden pool". `join` turns a missing
      // field into nothing instead of the word "undefined".
      const text = [listing.title, listing.description, neighbourhood, city, ...offered]
        .join('\n')
        .toLowerCase();
      // All phrases must occur, each anywhere in the text and even inside a word, so "art" also
      // finds "party".
      return phrases.every((phrase) => text.includes(phrase));
    };
  },
};

// biome-ignore format: a table reads best one row a line
export const sharedFilters: Filter[] = [
  onOrOff(
    { filter_key: 'instant_book', label: 'Instant book', type: 'TOGGLE', icon: 'INSTANT_BOOK', description: 'Book without waiting for the host to approve' },
    booksAtOnce,
  ),
  onOrOff({ filter_key: 'deal', label: 'Deals', type: 'TOGGLE', icon: 'DEAL', description: 'Spaces with a promotion running' }, hasDeal),
  onOrOff(
    { filter_key: 'top_rated', label: 'Top rated', type: 'CHECKBOX', icon: 'VIP', description: 'Rated 4.9 or better by five guests or more' },
    ({ reviews }) => isWellLoved(reviews),
  ),
  allOf({ filter_key: 'must_have', label: 'Must have', type: 'MULTISELECT_PILLS' }, [
    { key: 'restroom', label: 'Restroom', icon: 'RESTROOM', test: ({ listing }) => hasRestroom(listing) },
    { key: 'parking', label: 'Parking', icon: 'PARKING', test: ({ listing }) => !!listing.arrival.parkingSpaces },
    { key: 'ada_friendly', label: 'Step-free access', icon: 'ADA_FRIENDLY', test: ({ listing }) => listing.stepFree },
    ...MUST_HAVES.map(amenityChoice),
  ]),
  allOf({ filter_key: 'must_allow', label: 'Must allow', type: 'MULTISELECT_PILLS' }, [
    { key: 'pets', label: 'Pets', icon: 'PETS', test: allowsPets },
    { key: 'children', label: 'Children', icon: 'CHILDREN_INFANTS', test: ({ listing }) => listing.rules.children },
    { key: 'infants', label: 'Infants', icon: 'CHILDREN_INFANTS', test: allowsAllAges },
    ...houseRules.map(({ slug, name }): TestedChoice => ({ key: slug, label: name, icon: RULE_ICONS[slug], test: ({ listing }) => listing.rules.allows[slug] })),
  ]),
  keywords,
  oneOf({ filter_key: 'privacy', label: 'Privacy', type: 'SLIDER_OPTIONS' }, { label: 'Any', description: 'Privacy does not matter' }, [
    { key: 'private', label: 'Private', description: 'Neighbors cannot see in', test: ({ listing: { privacy } }) => !!privacy && privacy !== 'Partly visible' },
    { key: 'secluded', label: 'Secluded', description: 'Nobody can see in, not even the host', test: ({ listing }) => listing.privacy === 'Secluded' },
  ]),
  oneOf({ filter_key: 'cancellation_policy', label: 'Cancellation policy', type: 'SELECT_VERTICAL' }, { label: 'No preference' }, [
    freeCancellation(24, 'Standard'),
    freeCancellation(2, 'Flexible'),
  ]),
  within(
    { filter_key: 'parking_spaces', label: 'Parking spaces', type: 'SLIDER', icon: 'PARKING', description: 'The fewest cars that must fit', min_value: 0, max_value: 4, display_template: '{{value}}+' },
    ({ listing }) => listing.arrival.parkingSpaces ?? 0,
  ),
];

/** What listings of the type are seeded with, less what "Must have" asks already. */
const amenityFilters = spaceTypes.map(({ slug, listing_type }): Filter => {
  const { extras, themes } = spaceKinds[listing_type];
  // Used only to ask whether a key is in it, so an amenity named by several themes does no harm
  // and the order does not matter.
  const usual = [...extras, ...themes.flatMap((theme) => theme.has ?? [])];
  // The filters of all space types share one `filter_key`; `only` tells them apart.
  const look: FilterLook = {
    filter_key: 'space_amenities',
    label: 'Amenities',
    type: 'MULTISELECT_PILLS',
    only: [slug],
  };
  // `choices` has to follow the spread so that the short list replaces the full one. The pills
  // keep the order of the amenities table.
  return {
    // Any amenity is understood: the same values are also tried on the other space types, to count them.
    ...allOf(look, amenityKeys.map(amenityChoice)),
    choices: amenityKeys.filter((key) => usual.includes(key) && !MUST_HAVES.includes(key)).map(amenityChoice),
  };
});

// biome-ignore format: a table reads best one row a line
export const ownFilters: Filter[] = [
  anyOf({ filter_key: 'pool_type', label: 'Kind of Nivlo', type: 'MULTISELECT_CARDS', only: ['nivlo'], display_select_all: true }, [
    warmChoice('hotTub', 'Hot tub', 'A long, warm soak'),
    warmChoice('heating', 'Heated pool', 'Swim in any season'),
    warmChoice('sauna', 'Sauna', 'Dry heat and quiet'),
    warmChoice('plunge', 'Cold plunge', 'Short, sharp and bracing'),
  ]),
  oneOf({ filter_key: 'water_system', label: 'Water', type: 'CARD_SELECT_VERTICAL', only: ['pool'] }, { label: 'No preference', icon: 'WATER', description: 'Any clean pool will do' }, [
    detailChoice('waterSystem', 'Saltwater', { icon: 'SALTWATER', description: 'Gentle on eyes and skin' }),
    detailChoice('waterSystem', 'Chlorine', { icon: 'CHLORINE', description: 'The classic, crisp and clear' }),
  ]),
  within(
    { filter_key: 'pool_length', label: 'Pool length', type: 'RANGE_SLIDER', only: ['pool'], sizesIn: 'feet', min_value: 20, max_value: 80, display_template: '{{value}} ft' },
    ({ listing }) => listing.details.poolSize?.length,
  ),
  within(
    { filter_key: 'pool_length_m', label: 'Pool length', type: 'RANGE_SLIDER', only: ['pool'], sizesIn: 'metres', min_value: 6, max_value: 25, display_template: '{{value}} m' },
    ({ listing: { details } }) => details.poolSize && inMetres(details.poolSize.length),
  ),
  anyOf({ filter_key: 'court_surface', label: 'Surface', type: 'MULTISELECT_CARDS', only: ['tennis'], display_select_all: true }, [
    detailChoice('courtSurface', 'Hardcourt', { icon: 'HARD' }),
    detailChoice('courtSurface', 'Clay', { icon: 'CLAY' }),
    detailChoice('courtSurface', 'Grass', { icon: 'GRASS' }),
  ]),
  anyOf({ filter_key: 'hoops_surface', label: 'Surface', type: 'MULTISELECT_VERTICAL', only: ['hoops'], display_select_all: true }, [
    detailChoice('courtSurface', 'Hardcourt', { icon: 'HARD' }),
    detailChoice('courtSurface', 'Asphalt', { icon: 'ASPHALT' }),
    detailChoice('courtSurface', 'Cement', { icon: 'CEMENT' }),
  ]),
  oneOf({ filter_key: 'court_size', label: 'Court size', type: 'RADIO_PILLS', only: ['hoops'] }, { label: 'Any' }, [
    detailChoice('courtSize', 'Half court'),
    detailChoice('courtSize', 'Full court'),
  ]),
  oneOf({ filter_key: 'net_type', label: 'Net', type: 'RADIO_PILLS', only: ['pickleball'] }, { label: 'Any' }, [
    detailChoice('netType', 'Fixed net', { icon: 'FIXED_NET' }),
    detailChoice('netType', 'Temporary net', { icon: 'TEMPORARY_NET' }),
  ]),
  within(
    { filter_key: 'restrooms', label: 'Restrooms', type: 'SLIDER', icon: 'RESTROOM', only: ['home'], min_value: 1, max_value: 5, display_template: '{{value}}+' },
    ({ listing }) => listing.details.restrooms,
  ),
  within(
    { filter_key: 'area', label: 'Size', type: 'RANGE_SLIDER', only: ['home', 'yard'], sizesIn: 'feet', min_value: 1000, max_value: 12000, display_template: '{{value}} sq ft' },
    ({ listing }) => listing.details.squareFeet,
  ),
  within(
    { filter_key: 'area_m', label: 'Size', type: 'RANGE_SLIDER', only: ['home', 'yard'], sizesIn: 'metres', min_value: 100, max_value: 1100, display_template: '{{value}} m²' },
    ({ listing: { details } }) => details.squareFeet && inSquareMetres(details.squareFeet),
  ),
  ...amenityFilters,
];
