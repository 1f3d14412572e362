/*
 * Lists the questions about size and rooms for homes, outdoor spaces and all others. Homes have
 * two layouts that differ in the controls for whereabouts and kind, while `area` and `restrooms`
 * are the same objects in both.
 */
import * as bound from '../bindings';
import { counter, grid, radios, slider } from '../controls';
import type { Setting } from '../Setting';
import { newWhereabouts, whereabouts } from './everySpace';

const KINDS = [
  { value: 'House', icon: 'house' },
  { value: 'Mansion', icon: 'mansion' },
  { value: 'Apartment or loft', icon: 'apartmentLoft' },
  { value: 'Studio', icon: 'studio' },
  { value: 'Event venue', icon: 'eventVenue' },
  { value: 'Other', icon: 'otherHomeType' },
];

/**
 * The control is added below: a grid in one list, radios in the other.
 */
const kind = { fieldName: 'home_type', label: 'What kind of home is it?', ...bound.detail('homeType') };

const restrooms: Setting = {
  fieldName: 'available_restrooms',
  label: 'How many restrooms can guests use?',
  defaultValue: '1',
  ...counter({ minValue: 0, maxValue: 10 }),
  ...bound.detailCount('restrooms'),
};

/**
 * Moves in steps of 100, from 0 to 20,000.
 */
const area: Setting = {
  fieldName: 'space_area',
  label: 'How much room do guests have?',
  ...slider({ minValue: 0, maxValue: 20_000, measurement: 'area', increments: 100 }),
  ...bound.detailCount('squareFeet'),
};

/**
 * The default follows the spread, or the shared “Outdoor” would win. The copy leaves `whereabouts`
 * itself as it is for other spaces.
 */
export const homeDetails: Setting[] = [
  { ...whereabouts, defaultValue: 'Indoor' },
  {
    ...kind,
    ...grid(KINDS, { __typename: 'GridSelectorRules', rounded: true, webItemsPerRow: 6, appItemsPerRow: 3 }),
  },
  area,
  restrooms,
];

export const newHomeDetails: Setting[] = [
  { ...newWhereabouts, defaultValue: 'Indoor' },
  { ...kind, ...radios(KINDS) },
  area,
  restrooms,
];

/** Of a yard or a boat, nobody asks whether it is outdoors. */
export const outdoorDetails: Setting[] = [area];

/** What is true of any space. */
export const otherDetails: Setting[] = [whereabouts, area];
/**
 * As above, with the buttons instead of the segments.
 */
export const newOtherDetails: Setting[] = [newWhereabouts, area];
