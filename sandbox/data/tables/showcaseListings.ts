/*
 * Describes listings by hand so that rare features of a listing page are sure to occur. An entry
 * gives the basic facts and a theme, and its settle then changes the finished listing in place,
 * which makes its values win over whatever was there before. The description is written
 * afterwards, so it can reflect those changes. What settle and the theme set here has to meet the
 * tests in showcase.ts, and dropping a value can leave a branch there without a listing.
 */
import type { Country } from '../countries';
import { type Listing, ListingStatus, type ListingType } from '../Listing';
import { dayText } from '../time';
import { type AmenityEntry, type AmenityKey, amenities } from './amenities';
import type { Theme } from './kinds/SpaceKind';

/**
 * The optional flags are typed as true and not boolean, so an entry either sets one or leaves it
 * out.
 */
export interface ShowcaseListing {
  type: ListingType;
  /** Los Angeles, unless it is in Canada. */
  country?: Country;
  neighbourhood: string;
  title: string;
  /**
   * The names are left out because the entry brings its own fixed title.
   */
  theme: Omit<Theme, 'names'>;
  /** By somebody who has only just begun. */
  newHost?: true;
  /** With a video, and a tour all around. */
  filmed?: true;
  /**
   * Also the upper limit for friendsReviews, which counts some of these visits: 2 of 32 at the
   * Palm House.
   */
  pastVisits: number;
  /** How many of them a friend of the guest has reviewed as well. */
  friendsReviews?: number;
  /** Settles what its page is there to show; the description is written from the result. */
  settle(listing: Listing, today: number): void;
  /** Paragraphs after the description that every listing has. */
  story?: string[];
}

/**
 * Compares by amenity id and returns the listing's own entry, so changing the result changes the
 * listing. The result is undefined when the listing does not have the amenity.
 */
const offerOf = (listing: Listing, key: AmenityKey) =>
  listing.amenities.find(({ amenity }) => amenity.id === amenities[key].amenity.id);

/** The listing has these, and asks what hosts usually ask. */
function charge(listing: Listing, ...keys: AmenityKey[]): void {
  // Works through the keys one at a time and writes into the listing's own entries. A key is
  // passed over if the listing lacks that amenity or the table has no usual charge for it, so a
  // forgotten entry in the theme's has leaves the amenity unpriced without an error.
  for (const key of keys) {
    const { charge: usual }: AmenityEntry = amenities[key];
    const offer = offerOf(listing, key);
    // The table is in dollars and the price in cents, so a usual charge of 15 dollars becomes
    // 1500. The type has to be copied along with it, since the amenities branch counts distinct
    // price types.
    if (usual && offer) Object.assign(offer, { price: usual.dollars * 100, priceType: usual.type });
  }
}

/** What the draws leave rare: together with the others, these show every branch of the listing page. */
export const showcaseListings: ShowcaseListing[] = [
  {
    type: 'pool',
    neighbourhood: 'Encino',
    title: 'Palm House Pool and Cabana',
    theme: {
      pitches: [
        'A long blue pool between two rows of palms, with a waterfall at one end and a cabana at the other.',
      ],
      has: ['waterfall', 'loungers', 'shade', 'shower', 'towels', 'heating', 'grill', 'sauna', 'water'],
      maxGuests: 25,
    },
    filmed: true,
    pastVisits: 32,
    friendsReviews: 2,
    // Gathers many features in one listing, some of which have to coincide: the amenities branch
    // wants three different price types and an amenity awaiting approval in the same place. The
    // three charges and the sauna therefore belong together.
    settle(listing, today) {
      charge(listing, 'towels', 'heating', 'grill');
      // If the listing had no sauna, the flag would land on a throwaway object and nothing would
      // fail here; the missing feature would show up later, when a search for the amenities branch
      // finds no match. The theme's has must keep naming it.
      Object.assign(offerOf(listing, 'sauna') ?? {}, { awaitsApproval: true });
      // The water stays in the list but is switched off, which differs from not having the amenity
      // at all.
      Object.assign(offerOf(listing, 'water') ?? {}, { enabled: false });
      // Counted from today, so the block stays two days ahead whenever the world is built. Hours
      // are decimal: 12 to 14.5 is noon to half past two.
      listing.availability.blocks = [{ id: 0, day: dayText(today + 2), from: 12, to: 14.5 }];
      listing.instantUpTo = 10;
      listing.stepFree = true;
      // Starts at 15 guests, well within the 25 that the theme allows, so both cases can occur on
      // this listing: 14 guests stay below the threshold and 15 reach it.
      listing.deposit = { amount: 25000, fromGuests: 15 };
      listing.rules.securityCameras = true;
      // One string with line breaks, not an array. Its total length is what longRules measures, so
      // shortening the lines may take it below the limit.
      listing.rules.additional = [
        'No glass within ten feet of the water, please: plastic cups are in the cabana.',
        'Music stays at conversation level, and goes off at nine.',
        'Rinse off before you swim. Little ones need swim diapers, and an adult has to watch the water whenever anyone is in it.',
        'Please put the cushions back in the chest before you leave.',
      ].join('\n');
    },
    story: [
      'The cabana has a fridge, a sink and a changing room. Bring your own food, or ask us who bakes the best cake in the Valley.',
      'Planning something big? Last summer’s parties are at palmhouse.example.com and our checklist is at https://lagunex.onelink.test/party-checklist',
    ],
  },
  {
    type: 'pool',
    neighbourhood: 'Burbank',
    title: 'Our Brand-New Backyard Pool',
    theme: {
      pitches: ['The tiles are in, the water is warm and the photographer comes next week.'],
      has: ['loungers'],
      maxGuests: 8,
    },
    newHost: true,
    pastVisits: 0,
    // Goes with no past visits: a host who has just begun has neither pictures nor reviews.
    // Replacing the array leaves the old one untouched for anything else that might hold it.
    settle(listing) {
      listing.photos = [];
    },
  },
  {
    type: 'pool',
    country: 'CA',
    neighbourhood: 'Rosedale',
    title: 'Ravine Pool Under the Maples',
    theme: {
      pitches: ['A quiet pool at the edge of the ravine, under maples that were here before the house.'],
      has: ['shade', 'loungers'],
      maxGuests: 12,
    },
    pastVisits: 4,
    settle(listing) {
      // Winter closing is not among the out-of-search branches, so this listing also has to remain
      // live and visible to be found.
      listing.closedForWinter = true;
    },
  },
  {
    type: 'nivlo',
    neighbourhood: 'Silver Lake',
    title: 'The Tub Behind the Bookshop',
    theme: {
      pitches: ['A small cedar tub in a walled yard. We tell only friends, and friends of friends.'],
      details: { poolType: 'Hot tub', waterSystem: 'Saltwater' },
      has: ['hotTub', 'lights'],
      picture: 'hotTub',
      maxGuests: 4,
    },
    pastVisits: 5,
    settle(listing) {
      // The flag hides the listing from the search for other branches, so its hot tub and
      // saltwater cannot serve to show anything else there.
      listing.stealth = true;
    },
  },
  {
    type: 'tennisCourt',
    neighbourhood: 'Brentwood',
    title: 'Old Clay at the Eucalyptus Grove',
    theme: {
      pitches: ['A red clay court from the thirties, brushed and watered every morning.'],
      details: { courtCount: 1, courtSurface: 'Clay' },
      maxGuests: 6,
    },
    pastVisits: 3,
    settle(listing) {
      // Set last, over a listing that is otherwise complete. Like the stealth one, it can answer
      // for its own branch but not for those that require a live listing.
      listing.status = ListingStatus.Deactivated;
    },
  },
  {
    type: 'tennisCourt',
    neighbourhood: 'Pasadena',
    title: 'Two Courts, One Roof',
    theme: {
      pitches: ['One court in the sun and one under the roof, so neither noon nor rain ends a good match.'],
      details: { setting: 'Mixed', courtCount: 2, courtSurface: 'Hardcourt' },
      has: ['lights', 'shower'],
      maxGuests: 12,
    },
    pastVisits: 6,
    settle(listing) {
      // Zero turns instant booking off and makes this a match for onRequest. The mixed setting
      // comes from the theme, and with the type tennisCourt it meets mixedCourt as well.
      listing.instantUpTo = 0;
    },
  },
  {
    type: 'pickleball',
    neighbourhood: 'Culver City',
    title: 'The Pickle Works: Seven Courts',
    theme: {
      pitches: [
        'Seven courts in and around an old film warehouse. Take them all, and run your own tournament.',
      ],
      details: { setting: 'Mixed', courtCount: 7, courtSize: 'Regulation', netType: 'Fixed net' },
      has: ['lights', 'paddles', 'ballMachine', 'water'],
      maxGuests: 40,
      priceLevel: 2.5,
    },
    pastVisits: 8,
    settle(listing) {
      // Prices the ball machine alone; paddles and water keep the terms they already had. The
      // seven courts in the theme are what manyCourts needs. Being a pickleball venue, it does not
      // count as mixedCourt despite its mixed setting.
      charge(listing, 'ballMachine');
    },
  },
  {
    type: 'home',
    neighbourhood: 'Hancock Park',
    title: 'The House with the Glass Garden',
    theme: {
      pitches: [
        'A 1926 villa around a courtyard whose roof slides open, so that dinner is indoors until it is not.',
      ],
      details: { setting: 'Mixed', homeType: 'House', restrooms: 4, squareFeet: 5200 },
      has: ['kitchen', 'dining', 'wifi'],
      maxGuests: 40,
    },
    pastVisits: 7,
    // Zero spaces and two options together make this home a match for parkingNearby. With either
    // option removed it would fail, since that test wants more than one.
    settle(listing) {
      listing.stepFree = true;
      listing.arrival.parkingSpaces = 0;
      listing.arrival.parkingOptions = ['Street parking', 'Valet for larger parties'];
    },
    story: [
      '<p><b>Good to know:</b> the piano is tuned, the roof takes a minute to open &amp; the neighbors go to bed at ten.</p>',
    ],
  },
  {
    type: 'basketballCourt',
    neighbourhood: 'Boyle Heights',
    title: 'Alley Hoop Half Court',
    theme: {
      pitches: [
        'One hoop, one painted key and a mural of the greats. Come to play; there is nothing else here.',
      ],
      details: { courtCount: 1, courtSize: 'Half court', courtSurface: 'Asphalt' },
      maxGuests: 6,
      priceLevel: 0.6,
    },
    pastVisits: 1,
    settle(listing) {
      // Empties the list after the listing has been filled, so amenities that came from elsewhere
      // than this theme go too.
      listing.amenities = [];
      // Changes just these four fields and keeps the rest of the arrival, such as the way in. The
      // note is cleared along with the numbers; otherwise it might still promise room in a
      // driveway that the listing no longer has.
      Object.assign(listing.arrival, {
        restroom: 'NoRestroom',
        parkingSpaces: 0,
        parkingOptions: [],
        parkingNote: '',
      });
    },
  },
  {
    type: 'other',
    neighbourhood: 'Mount Washington',
    title: 'Backyard Observatory',
    theme: {
      pitches: [
        'A white dome with a telescope that shows you the rings of Saturn, and a bench for waiting your turn.',
      ],
      details: { customType: 'Observatory' },
      maxGuests: 8,
    },
    pastVisits: 5,
    settle(listing) {
      // Hours of the day on a 24-hour clock: open from three in the afternoon until eleven at
      // night, a window of eight hours.
      listing.availability.opens = 15;
      listing.availability.closes = 23;
    },
  },
];
