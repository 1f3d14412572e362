/*
 * Holds the catalogue of amenities that listings can draw on, with the words, usual counts and
 * usual charges that go with each. The table is plain data, and its keys become a type, so that
 * other code can name an entry and have the name checked. Beside it stand the few kinds under
 * which a host adds something of their own, which have no description, charge or praise here.
 * isOwnKind tells the two groups apart by id alone, so an id must not appear in both.
 */
import type { Amenity, ListingAmenity } from '../Listing';

/**
 * One row of the table. Only `count` and `charge` may be left out, and leaving them out has a
 * meaning: without a count there is nothing to number, and without a charge the amenity is free.
 * Water has neither, loungers have a count of 6 but no charge, and paddles have both, with 4 of
 * them for a flat 8 dollars.
 */
export interface AmenityEntry {
  /**
   * The shared part that identifies the amenity. The id has to be unique, but the icon need not
   * be: paddles and racquets both use RACQUETS and differ by id and name.
   */
  amenity: Amenity;
  /**
   * Written in the voice of a host, while `praise` is in the voice of a guest, so the two are not
   * interchangeable.
   */
  description: string;
  /** How many there usually are, of what a host would count. */
  count?: number;
  /** What hosts usually ask for it, in dollars; absent for what is always free. */
  charge?: { type: ListingAmenity['priceType']; dollars: number };
  /** What a pleased guest says of it. */
  praise: string;
}

/**
 * The ids run from 1 to 33 without a gap, in the order of the entries. They do not follow the
 * categories: sunlight has 33 and is in Comfort, while the entries just before it are in Water. A
 * new entry therefore goes at the end with the next id, which also has to keep clear of those in
 * ownKinds. `satisfies` checks each entry against AmenityEntry but keeps the exact keys; a type
 * annotation with Record would widen them to string.
 */
export const amenities = {
  wifi: {
    amenity: { id: 1, name: 'Wi-Fi', icon: 'WIFI', category: 'Essentials' },
    description: 'Fast, and the password is on the welcome sign.',
    praise: 'The Wi-Fi was good enough to take a call.',
  },
  towels: {
    amenity: { id: 2, name: 'Towels', icon: 'TOWELS', category: 'Essentials' },
    description: 'A fresh towel for everyone.',
    charge: { type: 'PerGuest', dollars: 2 },
    praise: 'Fresh towels were waiting for us.',
  },
  shower: {
    amenity: { id: 3, name: 'Shower', icon: 'SHOWER', category: 'Essentials' },
    description: 'Hot and cold, with soap and shampoo.',
    praise: 'Being able to shower before driving home was a treat.',
  },
  speakers: {
    amenity: { id: 4, name: 'Speakers', icon: 'SPEAKERS', category: 'Entertainment' },
    description: 'Pair your phone and press play.',
    praise: 'The speakers paired in seconds.',
  },
  screen: {
    amenity: { id: 5, name: 'Movie screen', icon: 'MEDIA_ROOM', category: 'Entertainment' },
    description: 'A projector and a ten-foot screen.',
    charge: { type: 'Flat', dollars: 35 },
    praise: 'We stayed on for a movie on the big screen.',
  },
  games: {
    amenity: { id: 6, name: 'Lawn games', icon: 'PLAYGROUND', category: 'Entertainment' },
    description: 'Cornhole, bocce and giant dominoes.',
    praise: 'The cornhole got surprisingly competitive.',
  },
  toys: {
    amenity: { id: 7, name: 'Pool toys', icon: 'POOL_TOYS', category: 'Entertainment' },
    description: 'Floats, noodles and diving rings.',
    praise: 'There were more floats than people.',
  },
  loungers: {
    amenity: { id: 8, name: 'Lounge chairs', icon: 'LOUNGE_CHAIRS', category: 'Comfort' },
    description: 'Cushioned, in sun and shade.',
    count: 6,
    praise: 'I may have fallen asleep on a lounger.',
  },
  shade: {
    amenity: { id: 9, name: 'Shaded area', icon: 'SHADED_AREA', category: 'Comfort' },
    description: 'A covered spot with room for the whole group.',
    praise: 'Plenty of shade when we needed a break.',
  },
  firePit: {
    amenity: { id: 10, name: 'Fire pit', icon: 'FIRE_PIT', category: 'Comfort' },
    description: 'Lit before you arrive.',
    charge: { type: 'Flat', dollars: 20 },
    praise: 'Ending the visit around the fire pit was perfect.',
  },
  lights: {
    amenity: { id: 11, name: 'Night lighting', icon: 'NIGHT_LIGHTING', category: 'Comfort' },
    description: 'Comes on by itself at dusk.',
    praise: 'It is even better once the lights come on.',
  },
  grill: {
    amenity: { id: 12, name: 'Grill', icon: 'GRILL', category: 'Food and drink' },
    description: 'Gas and tools included.',
    charge: { type: 'Flat', dollars: 25 },
    praise: 'The grill was clean and ready to go.',
  },
  dining: {
    amenity: { id: 13, name: 'Dining area', icon: 'DINING_AREA', category: 'Food and drink' },
    description: 'A long table for takeout or a proper meal.',
    praise: 'We all fit around the one big table.',
  },
  kitchen: {
    amenity: { id: 14, name: 'Kitchen', icon: 'KITCHEN', category: 'Food and drink' },
    description: 'Stove, oven and a shelf in the fridge.',
    charge: { type: 'Flat', dollars: 40 },
    praise: 'Having the kitchen made the food so easy.',
  },
  water: {
    amenity: { id: 15, name: 'Water', icon: 'WATER', category: 'Food and drink' },
    description: 'A cooler of filtered water.',
    praise: 'The cooler of ice water was a thoughtful touch.',
  },
  heating: {
    amenity: { id: 16, name: 'Heated pool', icon: 'HEATED', category: 'Water' },
    description: 'Warmed to 86°F for your arrival.',
    charge: { type: 'PerHour', dollars: 15 },
    praise: 'The heating is worth every cent.',
  },
  hotTub: {
    amenity: { id: 17, name: 'Hot tub', icon: 'HOT_TUB', category: 'Water' },
    description: 'Kept at 102°F.',
    charge: { type: 'PerHour', dollars: 15 },
    praise: 'Nobody wanted to get out of the hot tub.',
  },
  sauna: {
    amenity: { id: 18, name: 'Sauna', icon: 'SAUNA', category: 'Water' },
    description: 'Preheated, with a bucket and ladle.',
    charge: { type: 'PerHour', dollars: 20 },
    praise: 'The sauna was already up to temperature.',
  },
  plunge: {
    amenity: { id: 19, name: 'Cold plunge', icon: 'COLD_PLUNGE', category: 'Water' },
    description: 'Filtered and held at 45°F.',
    charge: { type: 'Flat', dollars: 15 },
    praise: 'The plunge is properly cold.',
  },
  slide: {
    amenity: { id: 20, name: 'Water slide', icon: 'WATER_SLIDE', category: 'Water' },
    description: 'For children and brave adults.',
    praise: 'I lost count of the trips down the slide.',
  },
  waterfall: {
    amenity: { id: 21, name: 'Waterfall', icon: 'WATERFALL', category: 'Water' },
    description: 'Switch it on at the wall.',
    praise: 'The sound of the waterfall is so calming.',
  },
  divingBoard: {
    amenity: { id: 22, name: 'Diving board', icon: 'DIVING_BOARD', category: 'Water' },
    description: 'Over the deep end.',
    praise: 'Yes, there was a cannonball contest.',
  },
  shallows: {
    amenity: { id: 23, name: 'Shallow area', icon: 'SHALLOW_AREA', category: 'Water' },
    description: 'A wide, knee-deep ledge.',
    praise: 'The shallow ledge is ideal for nervous swimmers.',
  },
  lanes: {
    amenity: { id: 24, name: 'Swimming lanes', icon: 'SWIMMING_LANES', category: 'Water' },
    description: 'Marked, with a pace clock.',
    praise: 'A lane all to myself felt like a luxury.',
  },
  paddles: {
    amenity: { id: 25, name: 'Paddles', icon: 'RACQUETS', category: 'Equipment' },
    description: 'Four good paddles and a bucket of balls.',
    count: 4,
    charge: { type: 'Flat', dollars: 8 },
    praise: 'The loaner paddles are better than mine.',
  },
  racquets: {
    amenity: { id: 26, name: 'Racquets', icon: 'RACQUETS', category: 'Equipment' },
    description: 'Freshly strung, in adult and junior sizes.',
    count: 4,
    charge: { type: 'Flat', dollars: 10 },
    praise: 'Good loaner racquets, too.',
  },
  ballMachine: {
    amenity: { id: 27, name: 'Ball machine', icon: 'BALL_MACHINE', category: 'Equipment' },
    description: 'Loaded and charged, with a remote.',
    charge: { type: 'PerHour', dollars: 12 },
    praise: 'The ball machine wore me out in the best way.',
  },
  basketballs: {
    amenity: { id: 28, name: 'Basketballs', icon: 'HOOPS', category: 'Equipment' },
    description: 'Pumped up, in sizes 5 to 7.',
    count: 3,
    praise: 'The balls were actually pumped up.',
  },
  tanningEdge: {
    amenity: { id: 29, name: 'Tanning edge', icon: 'TANNING_EDGE', category: 'Water' },
    description: 'Ankle-deep, with room for two loungers.',
    praise: 'I spent most of the day on the tanning edge.',
  },
  kiddiePool: {
    amenity: { id: 30, name: 'Kiddie pool', icon: 'KIDDIE_POOL', category: 'Water' },
    description: 'Small, shallow and in the shade.',
    praise: 'The little ones had a pool of their own.',
  },
  poolHoop: {
    amenity: { id: 31, name: 'Pool hoop', icon: 'POOL_HOOP', category: 'Water' },
    description: 'With a ball that floats.',
    praise: 'Pool basketball got loud, in a good way.',
  },
  grotto: {
    amenity: { id: 32, name: 'Grotto', icon: 'GROTTO', category: 'Water' },
    description: 'Swim behind the rocks and sit in the cool.',
    praise: 'The kids found the grotto before I did.',
  },
  sunlight: {
    amenity: { id: 33, name: 'Great sunlight', icon: 'GREAT_SUNLIGHT', category: 'Comfort' },
    description: 'From late morning until the evening.',
    praise: 'Sun all afternoon.',
  },
} satisfies Record<string, AmenityEntry>;

/**
 * The union of the keys above, such as 'wifi' or 'hotTub', so it grows by itself when an entry is
 * added, and a misspelt key fails to compile. Renaming a key breaks the code that uses it, while
 * the id stays the same.
 */
export type AmenityKey = keyof typeof amenities;

/**
 * For what a host adds under a name of their own. The first one's id differs between the back ends that the app knows.
 */
export const ownKinds: readonly Amenity[] = [
  ...[42, 47].map((id) => ({
    id,
    name: 'Additional backyard',
    icon: 'ADDITIONAL_BACKYARD',
    category: 'Additional space',
  })),
  { id: 74, name: 'Custom service', icon: 'CUSTOM_SERVICE', category: 'Additional space' },
];

/**
 * Compares nothing but the id, so any object that has one will do, and a name that a host has
 * changed makes no difference. Both 42 and 47 count as the additional backyard, whichever back end
 * the id came from, and 74 counts as the custom service. For Wi-Fi, with the id 1, the answer is
 * false.
 */
export const isOwnKind = ({ id }: Pick<Amenity, 'id'>) => ownKinds.some((kind) => kind.id === id);
