/*
 * Supplies the words and numbers for two kinds of listing, which the spaceKinds table hands out
 * under the keys pool and nivlo. Nothing runs here: both constants are plain data, with general
 * values for the kind at the outer level and a list of themes inside it. A theme ties names and
 * pitches to the facts they depend on, so a sentence about city views sits beside a need for
 * hills. Names and pitches are separate lists without a pairing between them, so a new name has to
 * suit every pitch in its theme, and the other way round.
 */
import type { SpaceKind } from './SpaceKind';

/**
 * Repeated entries carry weight: with an even draw TIERED comes up two times in three and 15
 * guests two times in five, so removing a duplicate shifts the mix. A theme may step outside the
 * general values, as the lap pool does with 5 guests and the estate with 40, while the list runs
 * from 10 to 25. Items in has can also be in extras, loungers for one, so joining the two lists
 * can give doubles. The first item of a review is a booking reason, and those used here all occur
 * in the reasons of pool in listingTypes.
 */
export const pools: SpaceKind = {
  hourly: [35, 75],
  schemes: ['TIERED', 'TIERED', 'PER_GUEST'],
  maxGuests: [10, 15, 15, 20, 25],
  extras: [
    'wifi',
    'towels',
    'shower',
    'speakers',
    'toys',
    'loungers',
    'shade',
    'grill',
    'heating',
    'hotTub',
    'firePit',
  ],
  themes: [
    {
      names: ['Palm-Shaded Oasis', 'Tropical Lagoon', 'Jungle Pool Hideaway', 'Little Island Escape'],
      pitches: [
        'Step through the gate and the city disappears behind palms, banana leaves and the sound of the waterfall.',
        'We planted every palm ourselves, and twenty years on it feels like a small resort, waterfall and all.',
      ],
      has: ['waterfall', 'loungers'],
      warm: true,
    },
    {
      names: [
        'Saltwater Garden Pool',
        'Quiet Saltwater Retreat',
        'Secret Garden Swim',
        'Lavender Pool Garden',
      ],
      pitches: [
        'Soft salt water, tall hedges and lavender humming with bees. No red eyes, no chlorine smell.',
        'Our saltwater pool sits in the middle of a flower garden, and it is the calmest place we know.',
      ],
      details: { waterSystem: 'Saltwater' },
    },
    {
      names: ['Hilltop Infinity Pool', 'Sunset View Pool', 'Pool Above the City', 'Skyline Swim'],
      pitches: [
        'Swim to the edge and the whole city is laid out below you. Book the last hour of daylight if you can.',
        'The pool faces due west from the top of the hill, so the sun stays on the water until it sets.',
      ],
      has: ['loungers', 'lights'],
      needs: 'hills',
      priceLevel: 1.5,
    },
    {
      names: ['Family Splash Pool', 'Backyard Water Park', 'Cannonball Club', 'Big Happy Family Pool'],
      pitches: [
        'Our three kids tested every inch: a slide for the bold, a shallow ledge for the small and shade for the grown-ups.',
        'A fully fenced pool with a slide, a big bin of toys and a clear view of the water from every seat.',
      ],
      has: ['slide', 'shallows', 'toys', 'shade'],
    },
    {
      names: ['Private Lap Pool', 'Morning Laps', 'Swimmer’s Long Lane'],
      pitches: [
        'Built by a former college swimmer who was tired of sharing a lane. Long, straight and always clear.',
        'A proper lap pool with a pace clock, just as good for lessons as for a hard set before work.',
      ],
      details: { poolType: 'Lap pool', poolSize: { length: 75, width: 10, shallowEnd: 4, deepEnd: 5 } },
      has: ['lanes', 'shower'],
      priceLevel: 0.75,
      maxGuests: 5,
    },
    {
      names: ['Mid-Century Pool', 'Retro Poolside Lounge', '1962 Pool Club'],
      pitches: [
        'The pool came with the house in 1962, and we kept the breeze blocks, the striped umbrellas and the diving board.',
        'Turquoise tile, a springy diving board and light that photographers keep coming back for.',
      ],
      has: ['divingBoard', 'loungers'],
    },
    {
      names: ['Resort-Style Pool', 'Cabana Club', 'Grand Estate Pool'],
      pitches: [
        'A cabana, a bubbling spa and a table for a crowd: everything you like about a hotel pool, minus the strangers.',
        'This is where our family holds every celebration. There is a spa at one end and a long table at the other.',
      ],
      has: ['hotTub', 'shade', 'dining'],
      needs: 'estates',
      priceLevel: 1.7,
      maxGuests: 40,
    },
    {
      names: ['Lemon Tree Pool', 'Sunny Courtyard Pool', 'Casita Pool'],
      pitches: [
        'A sun trap of white walls and terracotta, with a lemon tree you are welcome to pick from.',
        'Hand-painted tile, bougainvillea over the wall and lemons that now and then drop in for a swim.',
      ],
      warm: true,
      priceLevel: 0.85,
      maxGuests: 10,
    },
    {
      names: ['Sea Breeze Pool', 'Surf Shack Pool', 'Beach House Swim'],
      pitches: [
        'All of the ocean air and none of the sand in your lunch. Rinse off under the outdoor shower and dive in.',
        'Weathered wood, surfboards on the fence and water a good deal warmer than the ocean.',
      ],
      has: ['shower'],
      needs: 'coast',
    },
  ],
  invitations: [
    'We skim and test the water before every visit.',
    'Bring sunscreen and snacks, and leave the rest to us.',
    'The yard is all yours while you are here.',
    'Come for an hour, and you will wish you had booked three.',
  ],
  rules: [
    'No glass near the water, please.',
    'Please rinse off before you swim. Little ones need swim diapers.',
    'An adult must watch the water whenever anyone is in it.',
  ],
  reviews: [
    ['family', 'Our kids swam until their fingers wrinkled and slept the whole way home.'],
    ['family', 'Three generations, one pool, zero complaints. That has never happened before.'],
    ['family', 'So much easier than the public pool with a toddler. Clean, calm and all ours.'],
    ['friends', 'Exactly like the photos, and the water was crystal clear.'],
    ['friends', 'Split between us it cost less than brunch and felt like a vacation.'],
    ['friends', 'We floated, we gossiped, we ordered tacos. A perfect afternoon.'],
    ['friends', 'Booked on a whim after a long week. Best decision I made all month.'],
    ['party', 'Had my 30th here and people are still talking about it.'],
    ['party', 'We threw my sister’s baby shower by the pool and barely had to decorate.'],
    ['date', 'Surprised my partner with a swim for our anniversary. So peaceful.'],
    ['date', 'Two hours with no phones and nobody else around. We needed that.'],
    ['exercise', 'I am rehabbing a knee, and having calm water to myself has been a gift.'],
    ['lessons', 'I am 41 and finally learning to swim. It helps so much that nobody is watching.'],
    ['petSwim', 'Our retriever has never been happier. Neither have we, honestly.'],
    ['photoshoot', 'Shot a small swimwear line here. The light on the water is gorgeous.'],
    ['other', 'Spotless pool and a lovely setting.'],
  ],
};

/**
 * The themes here set both picture and poolType, because one kind covers tubs, saunas, plunges and
 * a warm pool that look nothing alike; a new theme needs the two to agree. The sauna leaves out
 * waterSystem, having no water to treat. The heated pool goes beyond the general values with 12
 * guests against 4 to 6, and its priceLevel of 1.6, read as a factor, takes 30 to 55 an hour up to
 * 48 to 88. Its pitch says heating is in the price, so heating belongs in has and is kept out of
 * extras.
 */
export const warmWaters: SpaceKind = {
  hourly: [30, 55],
  schemes: ['PER_GUEST'],
  maxGuests: [4, 5, 6],
  extras: ['towels', 'shower', 'speakers', 'firePit', 'water', 'lights', 'loungers'],
  themes: [
    {
      names: ['Cedar Hot Tub', 'Starlight Soak', 'Garden Hot Tub', 'Steam and String Lights'],
      pitches: [
        'A deep cedar tub under string lights, held at 102°F and steaming when you arrive.',
        'Sink in up to your chin and watch the sky change. The jets are strong and the garden is silent.',
      ],
      details: { poolType: 'Hot tub', waterSystem: 'Saltwater' },
      has: ['hotTub', 'lights'],
      picture: 'hotTub',
    },
    {
      names: ['Hillside Hot Tub', 'Soak Above the City', 'Sunset Spa Deck'],
      pitches: [
        'The tub sits at the very edge of our deck, with nothing between you and the city lights.',
        'Hot water, cool air and a view that goes on for miles. Dusk is the hour to book.',
      ],
      details: { poolType: 'Hot tub', waterSystem: 'Chlorine' },
      has: ['hotTub'],
      needs: 'hills',
      picture: 'hotTub',
      priceLevel: 1.25,
    },
    {
      names: ['Barrel Sauna', 'Nordic Backyard Sauna', 'Little Finnish Sauna', 'Cedar Sweat House'],
      pitches: [
        'Real stones, real steam and the smell of warm cedar, with a cold shower two steps from the door.',
        'My grandfather had a sauna by a lake. This is as close as I could get, and it reaches 190°F.',
      ],
      details: { poolType: 'Sauna' },
      has: ['sauna', 'shower'],
      picture: 'sauna',
    },
    {
      names: ['Fire and Ice', 'Cold Plunge Garden', 'Recovery Corner'],
      pitches: [
        'Three minutes in the plunge, fifteen in the sauna, and repeat until you feel brand new.',
        'A filtered plunge at 45°F with a sauna beside it. First-timers are very welcome.',
      ],
      details: { poolType: 'Cold plunge', waterSystem: 'Chlorine' },
      has: ['plunge', 'sauna'],
      picture: 'coldPlunge',
    },
    {
      names: ['Steaming Heated Pool', 'Endless Summer Pool', 'Ninety-Degree Swim'],
      pitches: [
        'We keep the pool at 90°F all year, so on cool evenings you swim through the steam.',
        'Warm as a bath in any month, and the heating is already in the price.',
      ],
      details: {
        poolType: 'Heated pool',
        waterSystem: 'Saltwater',
        poolSize: { length: 30, width: 15, shallowEnd: 3, deepEnd: 6 },
      },
      has: ['heating'],
      picture: 'heatedPool',
      priceLevel: 1.6,
      maxGuests: 12,
    },
  ],
  invitations: [
    'Everything is up to temperature before you arrive.',
    'Bring a swimsuit and sandals. You will sleep well tonight.',
    'We leave time between bookings, so you will never feel rushed.',
  ],
  rules: ['Please shower first, and skip oils and lotions.', 'No glass, and soft voices after 9 pm.'],
  reviews: [
    ['date', 'The best date night we have had in ages, and cheaper than dinner out.'],
    ['date', 'Quiet, warm and completely private. We forgot what time it was.'],
    ['friends', 'Our new Sunday ritual. We all left glowing.'],
    ['friends', 'Better than any day spa I have been to, and no strangers.'],
    ['exercise', 'Came the day after a half marathon and walked out with new legs.'],
    ['exercise', 'My back has not felt this good in months.'],
    ['family', 'Brought my mom and the kids on a chilly evening. Everyone went home rosy.'],
    ['other', 'Immaculately clean and exactly the temperature promised.'],
    ['other', 'Slept nine hours afterward. Enough said.'],
  ],
};
