/*
 * Puts together what hosts are asked about pickleball, tennis and basketball courts, grouped by
 * the category under which the app loads it. A question is a spread of three parts: its name and
 * label, a control that offers and checks the choices, and a binding that reads and writes the
 * listing. `size` and `surface` come without a control and get one on each shelf, so that one
 * detail can be asked as tiles, as a list or as cards.
 */
import * as bound from '../bindings';
import { buttons, counter, grid, radios } from '../controls';
import type { Category, Setting } from '../Setting';
import { newWhereabouts, whereabouts } from './everySpace';
import { type Kind, subType } from './subType';

/**
 * The value is the answer itself, and `subType` shows it as the card's label too, so rewording it
 * changes what is submitted.
 */
const PICKLEBALL_SIZES: Kind[] = [
  {
    value: 'Regulation',
    icon: 'regulation',
    card: 'pickleball',
    description: '44 by 20 feet, lines and all.',
  },
  {
    value: 'Non-regulation',
    icon: 'nonRegulation',
    card: 'beachBall',
    description: 'Shorter or narrower, and just as much fun.',
  },
];

const BASKETBALL_SIZES: Kind[] = [
  {
    value: 'Full court',
    icon: 'fullCourt',
    card: 'courtBasketballTwoTone',
    description: 'Two hoops, and room for five on five.',
  },
  { value: 'Half court', icon: 'halfCourt', card: 'hoop', description: 'One hoop, and no less of a game.' },
];

/**
 * With `satisfies`, each entry is checked as a `Kind` and the keys stay exact, so a misspelt
 * surface below does not compile.
 */
const surfaces = {
  hardcourt: {
    value: 'Hardcourt',
    icon: 'hardcourt',
    card: 'hardcourt',
    description: 'Painted and even, for a true bounce.',
  },
  clay: { value: 'Clay', icon: 'clay', card: 'clay', description: 'Slow, soft and made for sliding.' },
  grass: { value: 'Grass', icon: 'grass', card: 'grass', description: 'Low, fast and quiet.' },
  asphalt: {
    value: 'Asphalt',
    icon: 'asphalt',
    card: 'asphalt',
    description: 'Blacktop, as in the schoolyard.',
  },
  cement: { value: 'Cement', icon: 'cement', card: 'cement', description: 'Smooth, and quick to dry.' },
  hardwood: {
    value: 'Hardwood',
    icon: 'hardwood',
    card: 'courtBasketballTwoTone',
    description: 'A real gym floor.',
  },
} satisfies Record<string, Kind>;

const TENNIS_SURFACES: Kind[] = [surfaces.hardcourt, surfaces.clay, surfaces.grass, surfaces.cement];
const BASKETBALL_SURFACES: Kind[] = [
  surfaces.hardcourt,
  surfaces.asphalt,
  surfaces.cement,
  surfaces.hardwood,
];

/**
 * The default is text although it counts something: answers travel as strings, and `saveSettings`
 * compares them as such.
 */
const count: Setting = {
  fieldName: 'court_count',
  label: 'How many courts are there?',
  defaultValue: '1',
  ...counter({ minValue: 1, maxValue: 20 }),
  ...bound.detailCount('courtCount'),
};

/**
 * Not a whole `Setting` yet. Whoever spreads it has to add a control.
 */
const size = { fieldName: 'court_size', label: 'How big is your court?', ...bound.detail('courtSize') };
const surface = {
  fieldName: 'court_surface',
  label: 'What do you play on?',
  ...bound.detail('courtSurface'),
};

/**
 * Only value and icon go into a tile. Four surfaces make one row on the web and two rows in the
 * app.
 */
const tiles = (kinds: Kind[]) =>
  grid(
    kinds.map(({ value, icon }) => ({ value, icon })),
    { __typename: 'GridSelectorRules', rounded: false, webItemsPerRow: 4, appItemsPerRow: 2 },
  );
/**
 * The same kinds as in `tiles`, now with their descriptions.
 */
const list = (kinds: Kind[]) =>
  radios(kinds.map(({ value, icon, description }) => ({ value, icon, description })));

const net: Setting = {
  fieldName: 'net_type',
  label: 'What kind of net is it?',
  defaultValue: 'Fixed net',
  ...buttons(
    [
      { value: 'Fixed net', icon: 'fixedNet' },
      { value: 'Temporary net', icon: 'temporaryNet' },
    ],
    { __typename: 'HorizontalRadioSelectorRules', rounded: true },
  ),
  ...bound.detail('netType'),
};

type Shelf = Partial<Record<Category, Setting[]>>;

/**
 * Both layouts and the card write through the one binding in `size`, so an answer given in one is
 * what the others read.
 */
export const pickleball: Shelf = {
  SpaceDetails: [whereabouts, count, { ...size, ...tiles(PICKLEBALL_SIZES) }, net],
  V2SpaceDetails: [newWhereabouts, count, { ...size, ...list(PICKLEBALL_SIZES) }, net],
  V2ListingCourtType: [subType(size, PICKLEBALL_SIZES)],
};

/**
 * Tennis has no question about size, so its card asks for the surface.
 */
export const tennis: Shelf = {
  SpaceDetails: [whereabouts, count, { ...surface, ...tiles(TENNIS_SURFACES) }],
  V2SpaceDetails: [newWhereabouts, count, { ...surface, ...list(TENNIS_SURFACES) }],
  V2ListingCourtType: [subType(surface, TENNIS_SURFACES)],
};

/**
 * Size and surface are both asked here, but the card of a new listing asks for the size alone.
 */
export const basketball: Shelf = {
  SpaceDetails: [
    whereabouts,
    count,
    { ...size, ...tiles(BASKETBALL_SIZES) },
    { ...surface, ...tiles(BASKETBALL_SURFACES) },
  ],
  V2SpaceDetails: [
    newWhereabouts,
    count,
    { ...size, ...list(BASKETBALL_SIZES) },
    { ...surface, ...list(BASKETBALL_SURFACES) },
  ],
  V2ListingCourtType: [subType(size, BASKETBALL_SIZES)],
};
