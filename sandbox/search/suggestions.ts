/*
 * Holds ready-made searches as two lists: collections, which carry a picture, and carousels, which
 * do not. An entry narrows by a use case or by one filter value, never both, and "Popular near
 * you" by neither. Use cases and filters are named by plain strings that must match useCases.ts
 * and filters.ts; the compiler checks only the space type slugs, so a key renamed there has to be
 * renamed here by hand.
 */
import type { SpaceTypeSlug } from './spaceTypes';

/** A ready search under a title. */
export interface Suggestion {
  title: string;
  text: string;
  /**
   * A `slug` from useCases.ts, such as `hot_tub`, not the amenity key `hotTub` that its test looks
   * for.
   */
  useCase?: string;
  /**
   * A `filter_key` and the key of one of its choices. `['court_size', 'full_court']` points to the
   * choice labelled "Full court", whose key is made from that label. The on/off filters take
   * "true" as their value.
   */
  filter?: [key: string, value: string];
  /**
   * Should agree with the filter's own limit. `court_surface` belongs to tennis alone, so "Clay
   * courts" names only tennis; hoops has a separate `hoops_surface`.
   */
  only?: SpaceTypeSlug[];
}

/**
 * `hero` is required, so a collection without a picture does not compile, while the carousels use
 * the plain `Suggestion`.
 */
interface Collection extends Suggestion {
  /** Chosen by eye. Without a subject it shows the space type that was asked for. */
  hero: [seed: number, index: number, subject?: string];
}

/**
 * Slugs, not listing types: `hoops` stands for `basketballCourt`. "Under the lights" and "Family
 * matches" share this one array, so a change here reaches both.
 */
const COURTS: SpaceTypeSlug[] = ['tennis', 'pickleball', 'hoops'];
/**
 * Shared by "Made for parties" and "Family get-togethers". Pools are absent because "Pool parties"
 * and "Family swims" cover the same two use cases for them; adding `pool` here would suggest the
 * same search twice.
 */
const VENUES: SpaceTypeSlug[] = ['home', 'yard', 'boat', 'roofDeck'];

// In both lists the first few that find something are shown, so each has some to spare.

// biome-ignore format: a table reads best one row a line
export const collections: Collection[] = [
  { title: 'Pool parties', text: 'Room for the whole guest list, and hosts who love a celebration.', useCase: 'party', only: ['pool'], hero: [902, 1, 'heatedPool'] },
  { title: 'Family swims', text: 'Easy afternoons where the smallest swimmers are welcome too.', useCase: 'family', only: ['pool'], hero: [906, 5] },
  { title: 'Night swims', text: 'Glowing water and warm air, long after the sun has gone.', useCase: 'night', only: ['pool'], hero: [910, 9, 'heatedPool'] },
  { title: 'Hot tub evenings', text: 'Sink in up to your chin and let the week go.', useCase: 'hot_tub', only: ['nivlo'], hero: [905, 4, 'hotTub'] },
  { title: 'Sauna sessions', text: 'Cedar, steam and nobody else on the bench.', useCase: 'sauna', only: ['nivlo'], hero: [903, 0, 'sauna'] },
  { title: 'Take the plunge', text: 'Two cold minutes that last all day.', useCase: 'cold_plunge', only: ['nivlo'], hero: [903, 0, 'coldPlunge'] },
  { title: 'Heated pools', text: 'Summer water, whatever the calendar says.', useCase: 'heated', only: ['nivlo'], hero: [908, 7, 'heatedPool'] },
  { title: 'Under the lights', text: 'Play on after work, for as long as your legs last.', useCase: 'night', only: COURTS, hero: [908, 7] },
  { title: 'Clay courts', text: 'Long rallies and red socks.', filter: ['court_surface', 'clay'], only: ['tennis'], hero: [902, 1] },
  { title: 'Full-court runs', text: 'Two hoops, ten players and nobody calling next.', filter: ['court_size', 'full_court'], only: ['hoops'], hero: [902, 1] },
  { title: 'Family matches', text: 'Courts where every age gets a turn.', useCase: 'family', only: COURTS, hero: [901, 0] },
  { title: 'Made for parties', text: 'Birthdays, showers and reunions, with room for everyone.', useCase: 'party', only: VENUES, hero: [904, 3] },
  { title: 'Family get-togethers', text: 'Space for three generations to spread out.', useCase: 'family', only: VENUES, hero: [902, 1] },
  { title: 'Luxe escapes', text: 'The most beautiful places around, yours for a few hours.', useCase: 'luxe', hero: [907, 6] },
  { title: 'Fire up the grill', text: 'Bring the burgers. The rest is waiting.', useCase: 'grill', only: ['pool', 'home', 'yard', 'boat'], hero: [903, 0, 'other'] },
  { title: 'Bring the dog', text: 'Hosts who are glad to see all four legs.', useCase: 'pet', hero: [905, 0, 'pcBackyard'] },
  { title: 'Hidden away', text: 'No neighbors, no onlookers, just your people.', useCase: 'privacy_plus', only: ['pool', 'nivlo', 'home', 'yard'], hero: [903, 2] },
  { title: 'Great for less', text: 'A good time that is easy on the wallet.', useCase: 'budget', hero: [910, 9] },
  { title: 'Easy to change', text: 'Cancel for free up to a day before.', filter: ['cancellation_policy', '24_hours'], hero: [909, 8] },
  { title: 'Park at the door', text: 'No circling the block with a full trunk.', filter: ['must_have', 'parking'], hero: [912, 0] },
];

// biome-ignore format: a table reads best one row a line
export const carousels: Suggestion[] = [
  { title: 'Popular near you', text: 'Where your neighbors keep coming back' },
  { title: 'Available today', text: 'No plans yet? These still have room', useCase: 'today' },
  { title: 'Deals nearby', text: 'Hosts with a promotion running', filter: ['deal', 'true'] },
  { title: 'Guest favorites', text: 'Rated 4.9 and up', filter: ['top_rated', 'true'] },
  { title: 'New on Lagunex', text: 'Be among the first to visit', useCase: 'new' },
  { title: 'Book instantly', text: 'No waiting for a reply', filter: ['instant_book', 'true'] },
  { title: 'Good for families', text: 'Children of every age are welcome', useCase: 'family' },
  { title: 'Quiet and private', text: 'Out of the neighbors’ sight', filter: ['privacy', 'private'] },
];
