/*
 * Describes the questions for pools and for warm spaces, in two layouts each, and the card
 * question of a new pool listing. `pool` and `water` carry name, label and binding without a
 * control, and each layout spreads its own control over them. Sizes share their limits and
 * bindings across the layouts, so an answer given in one shows up in the other.
 */
import * as bound from '../bindings';
import { buttons, grid, numberBox, pair, radios, slider } from '../controls';
import type { Setting } from '../Setting';
import { newWhereabouts, whereabouts } from './everySpace';
import { type Kind, subType } from './subType';

/**
 * One table for two controls: the grid takes value and icon, while the cards take value, card,
 * colour and description.
 */
const KINDS: Kind[] = [
  {
    value: 'Full-sized',
    icon: 'fullSizedPool',
    card: 'pool',
    colour: 'accent-500',
    description: 'Built in, with room to swim.',
  },
  {
    value: 'Lap pool',
    icon: 'swimmingLanes',
    card: 'swimmingLanes',
    colour: 'accent-700',
    description: 'Long and narrow, for swimming lengths.',
  },
  {
    value: 'Plunge pool',
    icon: 'plunge',
    card: 'coldPlunge',
    colour: 'accent-400',
    description: 'Small and deep, for cooling off.',
  },
  {
    value: 'Above-ground',
    icon: 'framedPool',
    card: 'aboveGround',
    colour: 'green-500',
    description: 'It stands on the lawn or the deck.',
  },
  {
    value: 'Infinity pool',
    icon: 'waterfall',
    card: 'waterfall',
    colour: 'accent-500',
    description: 'The water runs over its edge, into the view.',
  },
  {
    value: 'Hot tub',
    icon: 'hotTub',
    card: 'hotTub',
    colour: 'dark-orange',
    description: 'For a long, warm soak.',
  },
];

/**
 * Used three times: for the cards, for the grid, and for the warm spaces, which replace its label
 * and choices.
 */
const pool = { fieldName: 'pool_type', label: 'What kind of pool is it?', ...bound.poolType };

export const poolKind = subType(pool, KINDS);

/**
 * The buttons leave out the descriptions, the radios show them.
 */
const WATERS = [
  { value: 'Chlorine', icon: 'chlorine', description: 'The classic, crisp and clear.' },
  { value: 'Saltwater', icon: 'saltwater', description: 'Gentle on eyes and skin.' },
];

/**
 * No default here. Both pool layouts add chlorine, the warm spaces do not.
 */
const water = {
  fieldName: 'water_system',
  label: 'What kind of water is it?',
  ...bound.detail('waterSystem'),
};

/**
 * Follows the sides that the binding knows, so a misspelt one does not compile.
 */
type Side = Parameters<typeof bound.poolSide>[0];

/**
 * Each side is a box and a setting of its own, from 1 foot up to the given maximum.
 */
const side = (name: Side, fieldName: string, label: string, icon: string, maxValue: number): Setting => ({
  fieldName,
  label,
  ...numberBox({ minValue: 1, maxValue, measurement: 'size', icon, suffix: 'ft' }),
  ...bound.poolSide(name),
});

/**
 * Both layouts use these two limits. If they differed, a size saved in one could be out of range
 * in the other.
 */
const LONGEST_SIDE = 200;
const DEEPEST = 20;

/**
 * Six kinds at six a row fill one row on the web, and two rows of three in the app.
 */
export const poolDetails: Setting[] = [
  whereabouts,
  {
    ...pool,
    defaultValue: 'Full-sized',
    ...grid(
      KINDS.map(({ value, icon }) => ({ value, icon })),
      { __typename: 'GridSelectorRules', rounded: true, webItemsPerRow: 6, appItemsPerRow: 3 },
    ),
  },
  {
    ...water,
    defaultValue: 'Chlorine',
    ...buttons(
      WATERS.map(({ value, icon }) => ({ value, icon })),
      { __typename: 'HorizontalRadioSelectorRules', rounded: false },
    ),
  },
  side('length', 'pool_length', 'Length', 'poolSizeLength', LONGEST_SIDE),
  side('width', 'pool_width', 'Width', 'poolSizeWidth', LONGEST_SIDE),
  side('shallowEnd', 'pool_shallow_end_size', 'Shallow end', 'poolSizeShallowEnd', DEEPEST),
  side('deepEnd', 'pool_deep_end_size', 'Deep end', 'poolSizeDeepEnd', DEEPEST),
];

/**
 * Half-foot steps from 0 to 20, shared by both ends of the pool.
 */
const depth = slider({ minValue: 0, maxValue: DEEPEST, measurement: 'size', increments: 0.5 });

/**
 * Length and width are one answer here, such as “30,15”, and the binding names the sides in the
 * order of the pair. The two depths keep the field names they have in `poolDetails`.
 */
export const newPoolDetails: Setting[] = [
  newWhereabouts,
  { ...water, defaultValue: 'Chlorine', ...radios(WATERS) },
  {
    fieldName: 'v2_pool_size',
    label: 'How big is your pool?',
    ...pair({
      minStart: 1,
      maxStart: LONGEST_SIDE,
      labelStart: 'Length',
      labelEnd: 'Width',
      titleStart: 'How long is it?',
      titleEnd: 'How wide is it?',
      unitTypeStart: 'ft',
      unitTypeEnd: 'ft',
      coupled: false,
    }),
    ...bound.poolSides('length', 'width'),
  },
  {
    fieldName: 'pool_shallow_end_size',
    label: 'How deep is the shallow end?',
    ...depth,
    ...bound.poolSide('shallowEnd'),
  },
  { fieldName: 'pool_deep_end_size', label: 'And the deep end?', ...depth, ...bound.poolSide('deepEnd') },
];

/** Open in the cold months, with and without water. */
export const newWarmDetails: Setting[] = [
  newWhereabouts,
  {
    ...pool,
    label: 'What can guests enjoy?',
    defaultValue: 'Hot tub',
    ...radios([
      { value: 'Hot tub', icon: 'hotTub' },
      { value: 'Heated pool', icon: 'heated' },
      { value: 'Indoor pool', icon: 'fullSizedPool' },
      { value: 'Sauna', icon: 'sauna' },
      { value: 'Cold plunge', icon: 'coldPlunge' },
      { value: 'Fire-pit space', icon: 'firePit' },
      { value: 'Cave', icon: 'cave' },
    ]),
  },
  // The app asks this only where there is water, and then begins with chlorine.
  { ...water, ...radios(WATERS) },
];
/**
 * `slice(1)` drops `newWhereabouts` and puts the other control in its place, so that question has
 * to stay first in the list above.
 */
export const warmDetails: Setting[] = [whereabouts, ...newWarmDetails.slice(1)];
