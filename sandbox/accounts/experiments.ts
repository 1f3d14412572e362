import { areaState } from '../data/areaState';

/** The first group is the control group. Everybody starts in the last, which shows the newest generation. */
export const experiments = [
  {
    name: 'booking_timeslots',
    description: 'Guests pick a time slot in place of a start and an end.',
    groups: ['booking_timeslots_control', 'booking_timeslots_group'],
  },
  {
    name: 'search_v2',
    description: 'The second generation of search filters, with or without collections.',
    groups: ['search_v2_control', 'search_v2_group', 'search_v2_collections_group'],
  },
] as const;

export type GroupName = (typeof experiments)[number]['groups'][number];

/** Moves into another group, oldest first; the last that fits holds. */
export const groupChoicesOf = areaState((): { userId: number; group: GroupName }[] => []);
