/*
 * Lists the kinds of space a person can choose, each with its look and its server value.
 */
import { colors } from 'korvane';
import type { IconName } from '@/components';
import type { InterestedInSpaceType } from '@/core/graphql/generated';

/**
 * `label` is shown, serves as the React key and is reported to analytics, so it must be unique.
 * `value` is what the server receives.
 */
export type SpaceType = { icon: IconName; label: string; color: string; value: InterestedInSpaceType };

/**
 * Has a name of its own because the welcome step starts with it selected. The list must hold this
 * very object, as a copy would not be found by `includes`.
 */
export const POOLS: SpaceType = { icon: 'Pool', label: 'Pools', color: colors['accent-500'], value: 'POOL' };

export const SPACE_TYPES: SpaceType[] = [
  POOLS,
  { icon: 'Homes', label: 'Homes', color: colors['lagunex-brand-pink'], value: 'HOME' },
  { icon: 'Racquet', label: 'Tennis', color: colors['green-500'], value: 'TENNIS' },
  { icon: 'Paddle', label: 'Pickleball', color: colors['dark-blue'], value: 'PICKLEBALL' },
  { icon: 'Hoops', label: 'Basketball', color: colors['red-500'], value: 'BASKETBALL' },
];
