import type { ListingType } from '../data/Listing';
import { listingTypes } from '../data/tables/listingTypes';

type Row = [
  slug: string,
  listingType: ListingType,
  name: string,
  /** A search filter icon key where there is one: the filters and the waitlist card draw no other. */
  icon: string,
  color: string,
  waitlist: string | null,
  description: string,
];

// biome-ignore format: a table reads best one row a line
const rows = [
  ['pool', 'pool', 'Pools', 'POOL', '#0077C2', 'POOL', 'Private pools by the hour'],
  ['nivlo', 'nivlo', 'Nivlo', 'HOT_TUB', '#5B4BD6', 'NIVLO', 'Hot tubs, saunas and heated pools'],
  ['home', 'home', 'Homes', 'HOME', '#C7016C', 'HOME', 'Beautiful houses for a few hours'],
  ['tennis', 'tennisCourt', 'Tennis', 'TENNIS', '#00843F', 'TENNIS_COURT', 'Courts with nobody waiting'],
  ['pickleball', 'pickleball', 'Pickleball', 'PICKLEBALL', '#00538E', 'PICKLEBALL', 'A court for your own crew'],
  ['hoops', 'basketballCourt', 'Hoops', 'HOOPS', '#CF4420', 'BASKETBALL_COURT', 'Half courts and full courts'],
  ['yard', 'largeBackyard', 'Yards', 'BACKYARD', '#4A7C1B', 'LARGE_BACKYARD', 'Lawns and gardens with room for all'],
  ['boat', 'dockedBoat', 'Boats', 'Boat', '#0B7A85', null, 'A day on deck without leaving the dock'],
  ['pet_park', 'pcBackyard', 'Pet parks', 'PET_PARK', '#8A5A00', null, 'Fenced lawns to run free on'],
  ['discover', 'other', 'Discover', 'DISCOVER', '#8A3FA0', null, 'Places like no other'],
  ['roofDeck', 'roofDeck', 'Sunset Sessions', 'ROOFTOP', '#B8481C', 'ROOF_DECK', 'Rooftops for the golden hour'],
] as const satisfies Row[];

export type SpaceTypeSlug = (typeof rows)[number][0];

/** In the order of the tabs. The partner programme's category comes last. */
export const spaceTypes = rows.map(([slug, type, name, icon, color, waitlist, description]) => ({
  id: listingTypes[type].id,
  slug,
  name,
  description,
  icon,
  color,
  listing_type: type,
  waitlist_listing_type: waitlist,
}));

/** Whether something meant for these space types (none: for all) belongs to a search for this one. */
export const isMeantFor = (only: readonly string[] | undefined, slug: string | null) =>
  !only || (slug !== null && only.includes(slug));
