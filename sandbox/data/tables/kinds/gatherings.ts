/*
 * Supplies the words, price ranges and amenities for three kinds of places to gather: homes, yards
 * and docked boats. A theme refines the defaults of its kind, and whatever its names and pitches
 * promise has to be backed by its details or its has list, since an extra is not certain to be
 * there. The SpaceKind annotation checks each scheme, amenity and review reason against its table,
 * so a mistyped key fails to compile. Whether a text matches the facts beside it is not checked
 * and has to be kept right by hand.
 */
import type { SpaceKind } from './SpaceKind';

/**
 * TIERED fills two of the four slots, so half of the homes use it and a quarter each use DAILY and
 * DAILY_TIERED. At level 2 the mansion doubles the range of 90 to 170 dollars to 180 to 340, and
 * its limit of 50 guests goes beyond the 20 to 30 of the kind. The craftsman house at 0.8 comes to
 * 72 to 136. Two themes depend on the place: the view house needs hills and the mansion needs
 * estates. Kitchen and dining are extras for the kind, but the craftsman pitches offer both, so
 * that theme has to list them.
 */
export const homes: SpaceKind = {
  hourly: [90, 170],
  schemes: ['TIERED', 'TIERED', 'DAILY', 'DAILY_TIERED'],
  maxGuests: [20, 25, 30],
  extras: ['wifi', 'speakers', 'kitchen', 'dining', 'screen', 'firePit', 'grill', 'lights'],
  themes: [
    {
      names: ['Glass House', 'Modern View Villa', 'House in the Clouds'],
      pitches: [
        'The living room walls slide away until there is nothing between the sofa and the skyline.',
        'Concrete, walnut and a great deal of glass, on a ridge that catches every sunset.',
      ],
      details: { homeType: 'House', restrooms: 3, squareFeet: 3800 },
      needs: 'hills',
      priceLevel: 1.4,
    },
    {
      names: ['Spanish Revival Villa', 'Hacienda Courtyard', 'Casa de las Flores'],
      pitches: [
        'Arches, beams and painted tile from 1928, wrapped around a courtyard with a fountain.',
        'Our family has celebrated in this courtyard for three generations. Now it is your turn.',
      ],
      details: { homeType: 'House', restrooms: 3, squareFeet: 3200 },
      warm: true,
    },
    {
      names: ['Grand Garden Mansion', 'Old-World Manor', 'The Staircase House'],
      pitches: [
        'A sweeping staircase, a paneled library and a dining room that seats twenty-four.',
        'High ceilings, tall windows and French doors onto the rose garden. Made for an entrance.',
      ],
      details: { homeType: 'Mansion', restrooms: 5, squareFeet: 7400 },
      has: ['dining'],
      needs: 'estates',
      priceLevel: 2,
      maxGuests: 50,
    },
    {
      names: ['Sunlit Craftsman', 'Dinner Party House', 'Storybook Home', 'The Porch House'],
      pitches: [
        'A deep porch, a cook’s kitchen and a long oak table where dinners tend to run late.',
        'Warm wood, full bookshelves and daylight in every room, with a kitchen that is yours to use.',
      ],
      details: { homeType: 'House', restrooms: 2, squareFeet: 2300 },
      has: ['kitchen', 'dining'],
      priceLevel: 0.8,
    },
  ],
  invitations: [
    'You have the whole ground floor to yourselves.',
    'Tell us what you are planning and we will help.',
  ],
  rules: [
    'Bedrooms are off limits. Please put furniture back where it was.',
    'No confetti, glitter or open flames.',
  ],
  reviews: [
    ['party', 'We held our engagement party here and every guest asked how we found it.'],
    ['party', 'My dad’s 70th felt like a family dinner, only in a much nicer house.'],
    ['corporate', 'Our team got more done in one day here than in a month of calls.'],
    ['photoshoot', 'Beautiful natural light all day. We got five different looks without moving the van.'],
    ['photoshoot', 'Every corner is a backdrop.'],
    ['family', 'Finally a place where the whole family fits in one room.'],
    ['friends', 'Hosted our supper club here. The house does half the work for you.'],
    ['other', 'Even prettier in person, and spotless.'],
  ],
};

/**
 * Four of the six slots are TIERED, so two yards in three use it, and DAILY and DAILY_TIERED get
 * one in six each. Only the string light garden changes the price: at 1.2 the range of 30 to 65
 * dollars becomes 36 to 78. No theme sets its own guest limit, so the 20, 30 or 40 of the kind
 * hold for all of them, including the smallest garden of 4200 square feet. The orchard is marked
 * warm because its pitches speak of fruit and orange trees. The cookout yard promises its grill
 * and fire pit, which elsewhere are only extras.
 */
export const yards: SpaceKind = {
  hourly: [30, 65],
  schemes: ['TIERED', 'TIERED', 'TIERED', 'TIERED', 'DAILY', 'DAILY_TIERED'],
  maxGuests: [20, 30, 40],
  extras: ['grill', 'firePit', 'games', 'shade', 'dining', 'speakers', 'screen', 'wifi', 'lights'],
  themes: [
    {
      names: ['Big Green Lawn', 'Picnic Meadow', 'Room to Run', 'The Birthday Lawn'],
      pitches: [
        'Flat, fenced and wonderfully green, with room for a bounce house and a game of tag at once.',
        'Like the best corner of the park, except that nobody has to come at dawn to hold it.',
      ],
      has: ['games'],
      details: { squareFeet: 9000 },
    },
    {
      names: ['String Light Garden', 'Supper Garden', 'Pergola and Roses'],
      pitches: [
        'One long table under a vine-covered pergola, and three hundred little bulbs overhead.',
        'We were married in this garden and never took the lights down. The table stayed too.',
      ],
      has: ['lights', 'dining'],
      details: { squareFeet: 4200 },
      priceLevel: 1.2,
    },
    {
      names: ['Backyard Orchard', 'Citrus Grove Yard', 'Under the Orange Trees'],
      pitches: [
        'Fourteen fruit trees, two hammocks and dappled shade all day. Take home whatever is ripe.',
        'What is left of an old orange grove, with benches in the shade and blossom on the air.',
      ],
      has: ['shade'],
      details: { squareFeet: 12000 },
      warm: true,
    },
    {
      names: ['Cookout Yard', 'Campfire Backyard', 'Smoke and S’mores Yard'],
      pitches: [
        'A serious grill, a stone fire pit and a ring of chairs that nobody wants to leave.',
        'All the good parts of camping, from the grill to the fire, and you still sleep in your own bed.',
      ],
      has: ['grill', 'firePit'],
      details: { squareFeet: 5500 },
    },
  ],
  invitations: ['Folding tables and chairs are in the shed.', 'The sprinklers stay off, we promise.'],
  rules: ['Please bag your trash and skip the confetti.', 'Music off by 9 pm, for the neighbors.'],
  reviews: [
    ['party', 'Twelve five-year-olds, and not one of them could escape. A perfect birthday.'],
    ['party', 'Our graduation party had room to spread out and still felt cozy.'],
    ['family', 'The cousins ran wild while the adults actually finished a conversation.'],
    ['friends', 'None of us has a yard, so we borrowed this one for a potluck. Lovely.'],
    ['corporate', 'A relaxed spot for our team picnic.'],
    ['photoshoot', 'Took our family portraits here at golden hour and they came out beautifully.'],
    ['date', 'Set up a surprise picnic, and she said yes!'],
    ['other', 'Green, quiet and very well kept.'],
  ],
};

/**
 * No boat has details, so lengths such as thirty-eight feet exist only in the pitches, and no
 * other field has to agree with them. The invitations say that the boat stays at the dock, so a
 * pitch may tell of past voyages but must not offer a trip. The yacht at 1.8 turns 55 to 100
 * dollars into 99 to 180 and takes 12 guests instead of 6 or 8; the cabin cruiser at 0.8 comes to
 * 44 to 80. Two boats in three are priced per guest and the rest by the day.
 */
export const boats: SpaceKind = {
  hourly: [55, 100],
  schemes: ['PER_GUEST', 'PER_GUEST', 'DAILY'],
  maxGuests: [6, 8],
  extras: ['speakers', 'wifi', 'shade', 'grill', 'water', 'lights', 'dining'],
  themes: [
    {
      names: ['Classic Sailboat', 'Teak and Brass Sloop', 'Old Salt’s Ketch', 'Sunset Sailboat'],
      pitches: [
        'She has crossed to Hawaii twice and now enjoys a quiet life of cheese boards and sunsets.',
        'Thirty-eight feet of varnished teak, with cushions in the cockpit and halyards chiming overhead.',
      ],
    },
    {
      names: ['Flybridge Yacht', 'Captain’s Lounge', 'Two-Deck Motor Yacht', 'White Yacht Afternoon'],
      pitches: [
        'Two decks, a cool salon and the best seat in the harbor up on the flybridge.',
        'Fifty-two feet of yacht life without the fuel bill or the seasickness.',
      ],
      has: ['shade', 'speakers'],
      priceLevel: 1.8,
      maxGuests: 12,
    },
    {
      names: ['Cozy Cabin Cruiser', 'Little Blue Trawler', 'Sea Lion Lookout', 'Dockside Hideaway'],
      pitches: [
        'A snug little boat with a table on the stern and sea lions for neighbors.',
        'We restored her over four winters. Bring dinner and watch the fishing boats come home.',
      ],
      has: ['dining'],
      priceLevel: 0.8,
    },
  ],
  invitations: [
    'The boat stays at the dock, so no license is needed.',
    'She never leaves her slip, but do bring a layer for the breeze.',
  ],
  rules: [
    'Soft soles or bare feet on deck.',
    'No swimming in the marina. Children wear the life jackets on board.',
  ],
  reviews: [
    ['date', 'Takeout, a sunset and the boat rocking a little. Hard to beat.'],
    ['date', 'I get seasick, so a boat that goes nowhere is my dream boat.'],
    ['friends', 'We felt like millionaires for three hours.'],
    ['friends', 'A sea lion came by to inspect our snacks. Ten out of ten.'],
    ['party', 'A small birthday on the water, and the photos are unreal.'],
    ['family', 'The kids took turns being captain all afternoon.'],
    ['photoshoot', 'Our engagement pictures look like a film still.'],
    ['other', 'Shipshape, and so peaceful in the harbor.'],
  ],
};
