/*
 * Describes the three cities that listings are spread over: how many guests and listings of each
 * type to have, what prices and phone numbers look like, and which neighbourhoods exist.
 * Neighbourhood traits and the warm flag are the counterpart of needs and warm in the kinds'
 * themes, and together they decide which stories can be told where. Counts, traits and themes
 * therefore have to be changed with an eye on each other. Toronto is not warm and has neither
 * hills nor coast, which rules out four of the nine pool themes and leaves five for its 14 pools.
 */
import type { Country } from '../countries';
import type { ListingType } from '../Listing';

/** What a place must have for a listing's story to be true there. */
export type Trait = 'coast' | 'downtown' | 'estates' | 'hills' | 'lake' | 'marina';

/**
 * Latitude comes before longitude, and as both are numbers a swap still compiles; Sydney is the
 * row set with negative latitudes and positive longitudes. Postal codes are strings because
 * Toronto's contain letters and a space. Traits are the open end of the tuple, from the seventh
 * item on, and may be absent, as in Highland Park. The marina rows begin their whereabouts with
 * "docked", which reads properly for a boat and for nothing on land.
 */
export type Neighbourhood = [
  name: string,
  city: string,
  postalCode: string,
  latitude: number,
  longitude: number,
  /** Completes "We are …". */
  whereabouts: string,
  ...traits: Trait[],
];

/**
 * A new metro should offer a neighbourhood for each need its listings bring. Boats are an example:
 * only Los Angeles has marina rows, and only Los Angeles lists dockedBoat.
 */
export interface Metro {
  /**
   * Not to be confused with state: CA is the country of Toronto and the state of Los Angeles.
   */
  country: Country;
  /**
   * Unique only together with the country, and its length varies: two letters for CA and ON, three
   * for NSW.
   */
  state: string;
  /**
   * An IANA zone name and not an offset, because all three cities change their clocks, and Sydney
   * does so in the opposite season to the other two.
   */
  timeZone: string;
  /** Whether palms and citrus grow there. */
  warm: boolean;
  /** Local prices against those of Los Angeles. */
  priceLevel: number;
  /** Each takes two more digits, and stays among the numbers set aside for fiction. */
  phonePrefixes: string[];
  /**
   * Guests for this metro alone; the three together come to 90 + 24 + 24 = 138.
   */
  guests: number;
  /**
   * A type that is left out reads as undefined, not 0, so sums and loops need a fallback. Los
   * Angeles names all 18 types and comes to 381 listings; Toronto and Sydney name seven each and
   * come to 36 apiece.
   */
  listings: Partial<Record<ListingType, number>>;
  /**
   * Far fewer rows than listings, so rows are bound to be reused: the 40 boats of Los Angeles have
   * five marina rows between them, eight to a harbor if spread evenly.
   */
  neighbourhoods: Neighbourhood[];
}

/**
 * Fills the city column for neighbourhoods inside the city proper. Places with a city name of
 * their own spell it out, such as Bixby Knolls, which is in Long Beach.
 */
const LA = 'Los Angeles';

// biome-ignore format: a table reads best one row a line
export const losAngeles: Metro = {
  country: 'US',
  state: 'CA',
  timeZone: 'America/Los_Angeles',
  warm: true,
  priceLevel: 1,
  phonePrefixes: ['32355501', '31055501', '81855501', '62655501', '21355501'],
  guests: 90,
  listings: {
    pool: 72, nivlo: 40, pickleball: 40, tennisCourt: 40, basketballCourt: 40, home: 40, largeBackyard: 40,
    dockedBoat: 40, artStudio: 3, homeGym: 3, kitchen: 3, leisurespace: 3, musicStudio: 3, other: 3,
    pcBackyard: 3, privateLake: 3, roofDeck: 3, pending: 2,
  },
  neighbourhoods: [
    ['Los Feliz', LA, '90027', 34.1085, -118.2865, 'just below Griffith Park', 'hills', 'estates'],
    ['Silver Lake', LA, '90026', 34.0775, -118.2805, 'a short walk from the reservoir', 'hills', 'lake'],
    ['Echo Park', LA, '90026', 34.0835, -118.2545, 'up the hill from the lake', 'hills', 'lake'],
    ['Highland Park', LA, '90042', 34.1157, -118.1922, 'a few blocks from the cafés on York'],
    ['Eagle Rock', LA, '90041', 34.1352, -118.2075, 'on a quiet street off Colorado Boulevard', 'hills'],
    ['Mount Washington', LA, '90065', 34.1005, -118.2185, 'ten minutes from downtown, with hawks overhead', 'hills'],
    ['Hollywood Hills', LA, '90068', 34.1185, -118.3545, 'up a winding canyon road west of the sign', 'hills', 'estates', 'lake'],
    ['Hancock Park', LA, '90004', 34.0715, -118.3285, 'around the corner from Larchmont Village', 'estates'],
    ['West Adams', LA, '90018', 34.0285, -118.3175, 'on a block of century-old bungalows'],
    ['Arts District', LA, '90013', 34.0425, -118.2365, 'among the murals east of Little Tokyo', 'downtown'],
    ['Koreatown', LA, '90005', 34.0585, -118.3035, 'two blocks from the subway and a hundred good dinners', 'downtown'],
    ['View Park', LA, '90043', 33.9965, -118.3475, 'on the ridge above Leimert Park', 'hills'],
    ['Huntington Park', 'Huntington Park', '90255', 33.9815, -118.2255, 'close to the Wednesday farmers market'],
    ['Venice', LA, '90291', 33.9965, -118.4595, 'a short bike ride from the boardwalk', 'coast'],
    ['Brentwood', LA, '90049', 34.0575, -118.4805, 'on a leafy street north of San Vicente', 'estates'],
    ['Studio City', LA, '91604', 34.1395, -118.3955, 'at the foot of Laurel Canyon', 'hills'],
    ['Boyle Heights', LA, '90023', 34.0305, -118.2005, 'two minutes off Whittier Boulevard'],
    ['Encino', LA, '91436', 34.1515, -118.4925, 'under the old oaks south of the boulevard', 'hills', 'estates'],
    ['Woodland Hills', LA, '91364', 34.1585, -118.5945, 'at the sunny end of the Valley', 'hills', 'estates'],
    ['Santa Monica', 'Santa Monica', '90403', 34.0305, -118.4905, 'close enough to the beach to get the breeze', 'coast'],
    ['Beverly Hills', 'Beverly Hills', '90210', 34.0785, -118.4045, 'in the flats just below Sunset', 'estates'],
    ['Culver City', 'Culver City', '90232', 34.0185, -118.3965, 'a stroll from the old studio lots'],
    ['Pasadena', 'Pasadena', '91106', 34.1335, -118.1335, 'on a shady avenue south of Old Town', 'estates'],
    ['Glendale', 'Glendale', '91207', 34.1665, -118.2505, 'against the Verdugo Mountains', 'hills'],
    ['Burbank', 'Burbank', '91505', 34.1705, -118.3445, 'near the vintage shops of Magnolia Park'],
    ['Whittier', 'Whittier', '90601', 33.9885, -118.0365, 'a few streets above Uptown', 'hills'],
    ['Manhattan Beach', 'Manhattan Beach', '90266', 33.8895, -118.3965, 'less than a mile from the pier', 'coast', 'estates'],
    ['Bixby Knolls', 'Long Beach', '90807', 33.8365, -118.1805, 'just off Atlantic Avenue'],
    ['Marina del Rey', 'Marina del Rey', '90292', 33.9848, -118.4505, 'docked off Admiralty Way', 'marina'],
    ['King Harbor', 'Redondo Beach', '90277', 33.8482, -118.3945, 'docked inside the breakwater, near the pier', 'marina'],
    ['Alamitos Bay', 'Long Beach', '90803', 33.7555, -118.1105, 'docked across the water from Naples Island', 'marina'],
    ['Rainbow Harbor', 'Long Beach', '90802', 33.7642, -118.1905, 'docked in sight of the lighthouse', 'marina'],
    ['San Pedro', LA, '90731', 33.7235, -118.2865, 'docked at the quiet end of the harbor', 'marina'],
  ],
};

// biome-ignore format: a table reads best one row a line
export const toronto: Metro = {
  country: 'CA',
  state: 'ON',
  timeZone: 'America/Toronto',
  warm: false,
  priceLevel: 1.15,
  phonePrefixes: ['41655501'],
  guests: 24,
  listings: { pool: 14, nivlo: 8, pickleball: 4, tennisCourt: 3, basketballCourt: 3, home: 2, largeBackyard: 2 },
  neighbourhoods: [
    ['Leslieville', 'Toronto', 'M4M 2N7', 43.6665, -79.3345, 'a few doors from the Queen streetcar'],
    ['The Beaches', 'Toronto', 'M4E 2V8', 43.6765, -79.2975, 'a short walk up from the boardwalk'],
    ['Rosedale', 'Toronto', 'M4W 2B4', 43.6815, -79.3795, 'on the edge of the ravine', 'estates'],
    ['Forest Hill', 'Toronto', 'M5P 2N3', 43.6955, -79.4145, 'close to the Beltline Trail', 'estates'],
    ['High Park', 'Toronto', 'M6P 2S3', 43.6595, -79.4675, 'just north of the park gates'],
    ['The Kingsway', 'Etobicoke', 'M8X 2T5', 43.6535, -79.5105, 'near the Humber River trails', 'estates'],
    ['Willowdale', 'North York', 'M2N 3G1', 43.7705, -79.4015, 'ten minutes on foot from the subway'],
    ['Guildwood', 'Scarborough', 'M1E 1R6', 43.7505, -79.1985, 'a few streets back from the Bluffs'],
  ],
};

// biome-ignore format: a table reads best one row a line
export const sydney: Metro = {
  country: 'AU',
  state: 'NSW',
  timeZone: 'Australia/Sydney',
  warm: true,
  priceLevel: 1.3,
  phonePrefixes: ['4915701'],
  guests: 24,
  listings: { pool: 18, nivlo: 4, pickleball: 3, tennisCourt: 5, basketballCourt: 2, home: 2, largeBackyard: 2 },
  neighbourhoods: [
    ['Bondi', 'Bondi', '2026', -33.8935, 151.2625, 'a fifteen-minute walk from the sand', 'coast'],
    ['Coogee', 'Coogee', '2034', -33.9205, 151.2485, 'up the hill from the ocean baths', 'coast', 'hills'],
    ['Paddington', 'Paddington', '2021', -33.8845, 151.2295, 'among the terraces near Five Ways'],
    ['Marrickville', 'Marrickville', '2204', -33.9085, 151.1525, 'close to the station and the best bakeries'],
    ['Mosman', 'Mosman', '2088', -33.8285, 151.2435, 'on the slopes above Balmoral', 'hills', 'estates'],
    ['Freshwater', 'Freshwater', '2096', -33.7765, 151.2835, 'one headland north of Manly', 'coast'],
    ['Killara', 'Killara', '2071', -33.7655, 151.1645, 'under the gums of the North Shore', 'estates'],
    ['Strathfield', 'Strathfield', '2135', -33.8795, 151.0835, 'on a wide street of jacarandas', 'estates'],
  ],
};

/**
 * Los Angeles, with a priceLevel of 1, is the yardstick for the other two: an hourly 40 there
 * compares with 46 in Toronto and 52 in Sydney. Code that numbers things while walking this array
 * would give different numbers after a reorder.
 */
export const metros = [losAngeles, toronto, sydney];

// biome-ignore format: a word list
export const streets = {
  names: [
    'Larkmere', 'Quailbrook', 'Sunhollow', 'Wrenfield', 'Amberlyn', 'Fernhaven', 'Marigold Hill', 'Tansy',
    'Old Pear', 'Heron Glen', 'Bellwether', 'Juniper Bend', 'Clovercrest', 'Linnet', 'Sorrel Ridge',
  ],
  kinds: ['Avenue', 'Drive', 'Lane', 'Place', 'Street', 'Terrace'],
  docks: ['Mooring Way', 'Halyard Walk', 'Spinnaker Quay'],
};
