/*
 * Builds the kinds that have only two or three listings, each with its own name and pitch. A call
 * to rarity takes the places, the theme fields they have in common and whatever sets the kind
 * apart, and returns a complete SpaceKind in which every place has become a theme. Common values
 * live inside the function, so an export states just its differences. The number of places matches
 * the Los Angeles counts in metros, three for most kinds and two for drafts; raising a count there
 * without adding a place here leaves too few stories to go round.
 */
import type { SpaceKind, Theme } from './SpaceKind';

/**
 * Name and pitch are both strings, so swapping them still compiles. The third item can be left
 * out, and then the theme keeps the shared details as they are.
 */
type Place = [name: string, pitch: string, customType?: string];

/** A kind with so few listings that each is written by hand. */
function rarity(
  places: Place[],
  shared: Partial<Theme>,
  kind: Pick<SpaceKind, 'reviews'> & Partial<SpaceKind>,
): SpaceKind {
  // Spread order decides who wins. Shared comes first in a theme, so the place's own name and
  // pitch replace anything it holds; kind comes last, so its fields replace the defaults above it.
  // Replacement is whole, never a merge: a kind that passes extras loses wifi unless it lists it
  // again. Details is the exception and is merged by hand, since a bare { customType } would drop
  // a shared setting such as Indoor. Without a customType, the themes of a call all point to the
  // same details object, so changing one in place changes its siblings.
  return {
    themes: places.map(([name, pitch, customType]) => ({
      ...shared,
      names: [name],
      pitches: [pitch],
      details: customType ? { ...shared.details, customType } : shared.details,
    })),
    hourly: [30, 60],
    schemes: ['PER_GUEST'],
    maxGuests: [6, 8, 10],
    extras: ['wifi', 'speakers', 'water'],
    invitations: ['Message us with any question at all.', 'It is all yours while you are here.'],
    rules: ['Please leave things as you found them.'],
    ...kind,
  };
}

/**
 * Five kinds below use this, and none of their places has a customType, so all fifteen themes
 * refer to this one details object. Treat it as read-only.
 */
const indoors: Partial<Theme> = { details: { setting: 'Indoor' } };

/**
 * Passes nothing but reviews, so prices, guest limits and extras are the defaults: 30 to 60 an
 * hour and 6, 8 or 10 guests.
 */
export const artStudios = rarity(
  [
    ['North Light Painting Studio', 'Six easels, a big sink and steady daylight from a wall of windows.'],
    ['Backyard Pottery Shed', 'Three wheels and a wedging table. Leave your pots and we will fire them.'],
    ['Printmaker’s Workshop', 'An etching press, drying racks and tables that are meant to get inky.'],
  ],
  indoors,
  {
    reviews: [
      ['lessons', 'Taught a small class here and had everything within reach.'],
      ['friends', 'We made a glorious mess and nobody minded.'],
      ['other', 'Finished a piece I had been putting off for a year.'],
    ],
  },
);

/**
 * Extras are written out in full because they replace the default list, which is how wifi drops
 * out. The one-item maxGuests fixes the limit at 4.
 */
export const homeGyms = rarity(
  [
    ['Garage Strength Gym', 'A power rack, bumper plates and a platform you are allowed to drop them on.'],
    ['Garden Training Studio', 'Kettlebells, a rower and doors that open onto the garden.'],
    ['Boxing Room', 'A heavy bag, a speed bag and a round timer with a real bell.'],
  ],
  indoors,
  {
    hourly: [15, 30],
    maxGuests: [4],
    extras: ['speakers', 'water', 'towels', 'shower'],
    reviews: [
      ['exercise', 'No waiting for equipment, and my own music. Bliss.'],
      ['training', 'I bring clients who are shy of big gyms, and they love it.'],
      ['exercise', 'Clean, well equipped and well aired.'],
    ],
  },
);

/**
 * Spreading indoors into a new object adds has for kitchens alone; setting it on indoors itself
 * would give the other indoor kinds a kitchen too.
 */
export const kitchens = rarity(
  [
    ['Chef’s Home Kitchen', 'Six burners, two ovens and an island that seats a whole class.'],
    ['Baker’s Kitchen', 'A marble counter, a deck oven and more sheet pans than you can fill.'],
    ['Bright Recipe Studio', 'White tile, soft daylight and an overhead camera mount above the stove.'],
  ],
  { ...indoors, has: ['kitchen'] },
  {
    reviews: [
      ['friends', 'We folded two hundred dumplings and never bumped elbows.'],
      ['photoshoot', 'Filmed four recipes in an afternoon.'],
      ['lessons', 'Sharp knives! That alone deserves a good review.'],
    ],
  },
);

/**
 * Keeps the default limit of at most 10 guests, which fits the ten seats promised in the screening
 * room's pitch.
 */
export const leisureSpaces = rarity(
  [
    ['Pinball Den', 'Five pinball machines on free play and a sofa for the spectators.'],
    ['Velvet Screening Room', 'Ten deep seats, a proper sound system and a popcorn machine.'],
    ['Board Game Parlor', 'Three hundred games, and a table big enough for the longest of them.'],
  ],
  indoors,
  {
    reviews: [
      ['friends', 'The best night in we have ever gone out for.'],
      ['family', 'Kept two teenagers off their phones for three hours.'],
      ['date', 'Such a fun change from dinner and drinks.'],
    ],
  },
);

/**
 * Review reasons have to be among those listingTypes allows for the type. Training and lessons are
 * allowed for musicStudio, while family and party are not.
 */
export const musicStudios = rarity(
  [
    ['Soundproof Rehearsal Room', 'Drums, two amps and a PA, behind walls that let you turn them all up.'],
    ['Grand Piano Room', 'A seven-foot grand, tuned monthly, under a high wooden ceiling.'],
    ['Backyard Recording Booth', 'A dead-quiet booth with good microphones, for vocals or a podcast.'],
  ],
  indoors,
  {
    reviews: [
      ['training', 'The room sounds wonderful. We got through the whole set twice.'],
      ['other', 'Recorded a demo in one sitting without a hint of street noise.'],
      ['lessons', 'My students play better here, I swear.'],
    ],
  },
);

/**
 * The shared part is empty, so there are no details to merge and spreading undefined adds nothing:
 * the greenhouse ends up with { customType: 'Greenhouse' } and no setting.
 */
export const oddSpaces = rarity(
  [
    [
      'Orchid Greenhouse',
      'Two hundred orchids under old glass, with a tea table in the middle.',
      'Greenhouse',
    ],
    [
      'Grown-Up Treehouse',
      'Twelve feet up a sycamore, with a real staircase and a very good armchair.',
      'Treehouse',
    ],
    ['Backyard Putting Green', 'Five holes, one wicked slope and a rack of putters.', 'Putting green'],
  ],
  {},
  {
    reviews: [
      ['date', 'I had no idea this existed ten minutes from home.'],
      ['photoshoot', 'One of a kind, and very photogenic.'],
      ['friends', 'Odd in the most delightful way.'],
    ],
  },
);

/**
 * The shared part is empty and no place has a customType, so details is undefined in these themes,
 * and code that reads it must allow for that.
 */
export const petYards = rarity(
  [
    [
      'Zoomies Garden',
      'A soft, fully fenced lawn with tunnels, hurdles and one big tree for the rest after.',
    ],
    [
      'The Shady Dog Run',
      'Forty yards of grass to fetch on, a hose to drink from and a bench for the humans.',
    ],
    ['Puppy Play Yard', 'Double gates, a splash pool at paw height and balls that nobody has to give back.'],
  ],
  {},
  {
    hourly: [15, 25],
    extras: ['shade', 'games', 'water', 'grill'],
    reviews: [
      ['family', 'Our rescue is shy of other dogs. Here he finally ran, and so did the kids.'],
      ['friends', 'Three dogs, three owners, and everybody slept the whole way home.'],
      ['other', 'Clean, fenced all around, and fresh water was waiting for us.'],
    ],
  },
);

/**
 * Uses DAILY as its scheme and still gives an hourly range, as the other kinds do. The need for
 * hills goes into all three themes through shared.
 */
export const lakes = rarity(
  [
    ['Willow Pond', 'A spring-fed pond with a wooden jetty and a rowboat tied to it.'],
    ['Hidden Canyon Lake', 'An acre of still water at the end of a private lane. The heron was here first.'],
    ['Little Fishing Lake', 'Stocked with bass and bluegill, catch and release, rods provided.'],
  ],
  { needs: 'hills' },
  {
    hourly: [60, 90],
    schemes: ['DAILY'],
    maxGuests: [15, 20],
    extras: ['shade', 'grill', 'firePit', 'loungers'],
    reviews: [
      ['family', 'Felt like summer camp, and we were home by dinner.'],
      ['friends', 'Hard to believe you are still in the city.'],
      ['date', 'We sat by the water and did absolutely nothing. Perfect.'],
    ],
  },
);

/**
 * Only the Arts District and Koreatown have the downtown trait, so with three decks at least two
 * must share a neighbourhood if the need is kept.
 */
export const roofDecks = rarity(
  [
    ['Skyline Roof Deck', 'Seven floors up, with the downtown towers close enough to count the windows.'],
    ['Rooftop Herb Garden', 'Planters of rosemary and mint around a long table in the sky.'],
    ['Golden Hour Rooftop', 'Low sofas, an open western view and the best light in the city.'],
  ],
  { needs: 'downtown' },
  {
    hourly: [60, 110],
    schemes: ['TIERED'],
    maxGuests: [15, 20],
    extras: ['speakers', 'lights', 'shade', 'grill', 'wifi'],
    reviews: [
      ['friends', 'A rooftop bar where you can hear your friends talk.'],
      ['photoshoot', 'That view does all the work.'],
      ['date', 'Watched the city lights come on one by one.'],
    ],
  },
);

/** Listings whose hosts have not yet said what kind of space they have. */
export const drafts = rarity(
  [
    ['Our Backyard', 'We are still writing this.'],
    ['Garden Space', 'More to come soon.'],
  ],
  { picture: 'largeBackyard' },
  { reviews: [] },
);
