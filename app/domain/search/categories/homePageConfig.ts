/*
 * Holds the fixed content of a home page: carousels, categories, use cases, activities and passes,
 * gathered into `homePageConfig` at the end. Small builders shape the picture addresses and search
 * maps, so that entries differ only in their words. Nothing is fetched or computed later; the
 * lists are built once, as the module loads, and keep the order written here.
 */
import type { IconName } from '@/components/icon/findDrawing';
import type { Rendition } from '@/components/image/rendition';
import { HomepageCategorySection } from '@/core/analytics/plan/enums';
import { config } from '@/core/config';
import { PassesType } from '@/core/enums/passes';

/** What the search asks for when an entry is pressed. */
type SearchMap = { spaceType: string; useCase: string };

/**
 * Unlike a use case, a category has no `searchMap`, only the one word in `category`.
 */
type Category = { label: string; icon: IconName; category: string; color: string };
type UseCase = { label: string; image: string; searchMap: SearchMap };
/**
 * `value` cannot be derived from the name of `key`: `ANYTIME` goes with `all_access`.
 */
type Pass = {
  key: PassesType;
  label: string;
  description: string;
  info: string;
  icon: IconName;
  value: string;
};

type Activity = UseCase & {
  /**
   * Missing on some activities, such as "Party", so a reader must cope without it. It may differ
   * from the search: the tennis activity has `tennis` here but searches the use case `all`.
   */
  useCaseForTracking?: string;
  /** The crop of the picture as a banner, and as a tile. */
  bannerProperties: Rendition;
  properties: Rendition;
  /** The space types and use cases that the activity stands for. */
  includes: { spaceTypes: string[]; useCases: string[] };
  /**
   * Set on a single activity; a second one would leave the default ambiguous.
   */
  isDefault?: boolean;
};

/**
 * The base address must end in a slash, since none is added before `app/home/`.
 */
const picture = (name: string) => `${config.LAGUNEX_STATIC_BASE_URL}app/home/${name}`;
/**
 * Both arguments are strings, so swapping them still compiles: the space type comes first, as in
 * `search('pool', 'party')`.
 */
const search = (spaceType: string, useCase: string): SearchMap => ({ spaceType, useCase });
/**
 * Fills `searchMap` and `includes` from one pair, so the two cannot disagree. The word `all` is
 * passed on as it is: `standsFor('all', 'party')` includes the space type `all`, not a list of
 * each type.
 */
const standsFor = (spaceType: string, useCase: string) => ({
  searchMap: search(spaceType, useCase),
  includes: { spaceTypes: [spaceType], useCases: [useCase] },
});

/**
 * Has no declared type, so a `section` left out of a new entry would not be reported here.
 */
const carousels = [
  {
    label: 'Popular spots near you',
    searchMap: search('all', 'all'),
    section: HomepageCategorySection.Everything,
  },
  { label: 'Deals near you', searchMap: search('all', 'deal'), section: HomepageCategorySection.Deals },
];

const categories: Category[] = [
  { label: 'Explore All', icon: 'allSpacesWhite', category: 'all', color: '#00B2EB' },
  { label: 'Pools', icon: 'Pool', category: 'pool', color: '#00B2EB' },
  { label: 'Homes', icon: 'Homes', category: 'home', color: '#D90979' },
  { label: 'Tennis', icon: 'Racquet', category: 'tennis', color: '#00AF54' },
  { label: 'Pickleball', icon: 'Paddle', category: 'pickleball', color: '#00648E' },
  { label: 'Hoops', icon: 'Hoops', category: 'hoops', color: '#F86848' },
  { label: 'Discover', icon: 'Discover', category: 'discover', color: '#00B2EB' },
];

/**
 * A use case slug alone does not identify an entry: "Pool Party" and "House Party" both search
 * `party` and differ only in space type.
 */
const useCases: UseCase[] = [
  { label: 'Pool Party', image: picture('pool-party.png'), searchMap: search('pool', 'party') },
  { label: 'House Party', image: picture('house-party.jpeg'), searchMap: search('home', 'party') },
  { label: 'Family Deze', image: picture('family-swim.png'), searchMap: search('pool', 'family') },
  { label: 'Photoshoot', image: picture('photoshoot.jpeg'), searchMap: search('all', 'photo') },
  { label: 'Dinner Party', image: picture('dinner-party.jpeg'), searchMap: search('all', 'dinner') },
  { label: 'Corporate event', image: picture('corporate-event.jpeg'), searchMap: search('all', 'corporate') },
  { label: 'Sports', image: picture('sports.jpeg'), searchMap: search('all', 'sports') },
];

/**
 * The spread of `standsFor` supplies the two fields that no entry writes out. The first and the
 * last activity share one picture and the same crops, so replacing that image file changes both.
 */
const activities: Activity[] = [
  {
    label: 'Deze',
    image: picture('swim.jpeg'),
    ...standsFor('pool', 'all'),
    useCaseForTracking: 'swim',
    bannerProperties: { fpz: 1.4, fpx: 0.35 },
    properties: { fpy: 0.5 },
  },
  {
    label: 'Play tennis',
    image: picture('play-sports.jpeg'),
    ...standsFor('tennis', 'all'),
    useCaseForTracking: 'tennis',
    bannerProperties: { fpz: 1.3, fpx: 0.45, fpy: 0.45, flip: 'h' },
    properties: { fpy: 0.25, flip: 'h' },
  },
  {
    label: 'Play pickleball',
    image: picture('play-pickleball.png'),
    ...standsFor('pickleball', 'all'),
    useCaseForTracking: 'pickleball',
    bannerProperties: { fpx: 0.45 },
    properties: { fpy: 0.35, fpx: 0.25, fpz: 0.75 },
  },
  {
    label: 'Party',
    image: picture('house-party.jpeg'),
    ...standsFor('all', 'party'),
    bannerProperties: { fpz: 1.3, fpx: 0.45, fpy: 0.5, flip: 'h' },
    properties: { flip: 'h' },
  },
  {
    label: 'Escape locally',
    image: picture('swim.jpeg'),
    ...standsFor('all', 'all'),
    bannerProperties: { fpz: 1.4, fpx: 0.35 },
    properties: { fpy: 0.5 },
    isDefault: true,
  },
];

/**
 * Shared by the passes below, which tell themselves apart by `label` and `info`; an edit here
 * changes each of them.
 */
const PASS_DESCRIPTION = 'Pay monthly and get free access to your favorite listings.';

const passes: Pass[] = [
  {
    key: PassesType.EARLY_BIRD,
    label: 'Early Bird',
    description: PASS_DESCRIPTION,
    info: 'Any day • In the mornings.',
    icon: 'EarlyBirdCard',
    value: 'early_bird',
  },
  {
    key: PassesType.WEEKDAY,
    label: 'Weekday',
    description: PASS_DESCRIPTION,
    info: 'Weekdays only • All hours.',
    icon: 'WeekdayCard',
    value: 'weekday',
  },
  {
    key: PassesType.ANYTIME,
    label: 'Anytime',
    description: PASS_DESCRIPTION,
    info: 'All day • All hours.',
    icon: 'AnytimeCard',
    value: 'all_access',
  },
];

/** What a home page offers to begin a search with. */
export const homePageConfig = {
  banner: picture('banner.png'),
  strings: {
    header_title_cta: 'Let’s',
    header_location_cta: 'in',
    activity_selector_cta: 'Let’s...',
    activity_location_cta: 'in',
    continue_cta: 'Search',
    find_cta: 'Find the perfect place',
    plan_cta: 'Plan something exciting',
  },
  carousels,
  categories,
  useCases,
  activities,
  /** Parts of a geocoded address, the best first. */
  addressSelectors: {
    cityKeys: ['locality', 'sublocality', 'administrative_area_level_3'],
    stateKeys: ['administrative_area_level_1'],
  },
  passes,
};
