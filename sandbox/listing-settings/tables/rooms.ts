import * as bound from '../bindings';
import { counter, grid, numberBox, radios, slider } from '../controls';
import type { Setting } from '../Setting';
import { newWhereabouts, whereabouts } from './pools';

const KINDS = [
  { value: 'House', icon: 'house' },
  { value: 'Mansion', icon: 'mansion' },
  { value: 'Apartment or loft', icon: 'apartmentLoft' },
  { value: 'Studio', icon: 'studio' },
  { value: 'Event venue', icon: 'eventVenue' },
  { value: 'Other', icon: 'otherHomeType' },
];

const kind = { fieldName: 'home_type', label: 'What kind of home is it?', ...bound.detail('homeType') };
const area = {
  fieldName: 'space_area',
  label: 'How much room do guests have?',
  ...bound.detailCount('squareFeet'),
};

const restrooms: Setting = {
  fieldName: 'available_restrooms',
  label: 'How many restrooms can guests use?',
  defaultValue: '1',
  ...counter({ minValue: 0, maxValue: 10 }),
  ...bound.detailCount('restrooms'),
};

const LARGEST = 20_000;
const areaSlider = slider({ minValue: 0, maxValue: LARGEST, measurement: 'area', increments: 100 });
const areaBox = numberBox({
  minValue: 1,
  maxValue: LARGEST,
  measurement: 'area',
  icon: 'backyard',
  prefix: 'About',
  suffix: 'sq ft',
});

export const homeDetails: Setting[] = [
  whereabouts,
  {
    ...kind,
    ...grid(KINDS, { __typename: 'GridSelectorRules', rounded: true, webItemsPerRow: 6, appItemsPerRow: 3 }),
  },
  { ...area, ...areaSlider },
  restrooms,
];

export const newHomeDetails: Setting[] = [
  newWhereabouts,
  { ...kind, ...radios(KINDS) },
  { ...area, ...areaBox },
  restrooms,
];

/** What is true of any space. */
export const otherDetails: Setting[] = [whereabouts, { ...area, ...areaSlider }];
export const newOtherDetails: Setting[] = [newWhereabouts, { ...area, ...areaBox }];
