import * as bound from '../bindings';
import { buttons, grid, numberBox, segments } from '../controls';
import type { Setting } from '../Setting';

export const setting: Setting = {
  fieldName: 'space_use_type',
  label: 'Where is your {space}?',
  defaultValue: 'Outdoor',
  ...segments([{ value: 'Indoor' }, { value: 'Outdoor' }, { value: 'Mixed' }]),
  ...bound.detail('setting'),
};

export const newSetting: Setting = {
  ...setting,
  ...buttons([{ value: 'Indoor' }, { value: 'Outdoor' }, { value: 'Mixed', label: 'Both' }]),
};

const POOL_KINDS = [
  { value: 'Full-sized', icon: 'fullSizedPool' },
  { value: 'Lap pool', icon: 'swimmingLanes' },
  { value: 'Plunge pool', icon: 'plunge' },
  { value: 'Above-ground', icon: 'framedPool' },
  { value: 'Indoor pool', icon: 'house' },
  { value: 'Hot tub', icon: 'hotTub' },
];

const WATERS = [
  { value: 'Chlorine', icon: 'chlorine', description: 'The classic, crisp and clear.' },
  { value: 'Saltwater', icon: 'saltwater', description: 'Gentle on eyes and skin.' },
];

const water = { fieldName: 'water_system', label: 'What kind of water?', ...bound.detail('waterSystem') };

const side = (
  name: Parameters<typeof bound.poolSide>[0],
  fieldName: string,
  label: string,
  icon: string,
  maxValue: number,
): Setting => ({
  fieldName,
  label,
  ...numberBox({ minValue: 1, maxValue, measurement: 'size', icon }),
  ...bound.poolSide(name),
});

export const poolDetails: Setting[] = [
  setting,
  {
    fieldName: 'pool_type',
    label: 'What kind of pool is it?',
    defaultValue: 'Full-sized',
    ...grid(POOL_KINDS, {
      __typename: 'GridSelectorRules',
      rounded: true,
      webItemsPerRow: 6,
      appItemsPerRow: 3,
    }),
    ...bound.poolType,
  },
  {
    ...water,
    defaultValue: 'Chlorine',
    ...buttons(
      WATERS.map(({ value, icon }) => ({ value, icon })),
      { __typename: 'HorizontalRadioSelectorRules', rounded: false },
    ),
  },
  side('length', 'pool_length', 'Length', 'poolSizeLength', 200),
  side('width', 'pool_width', 'Width', 'poolSizeWidth', 200),
  side('shallowEnd', 'pool_shallow_end_size', 'Shallow end', 'poolSizeShallowEnd', 20),
  side('deepEnd', 'pool_deep_end_size', 'Deep end', 'poolSizeDeepEnd', 20),
];
