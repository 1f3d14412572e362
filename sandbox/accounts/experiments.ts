import { areaState } from '../data/areaState';
import type { World } from '../data/World';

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
  {
    name: 'booking_invites',
    description:
      'How a guest is asked to invite the others after booking. The last group leaves it to the app.',
    groups: [
      'booking_invites_control',
      'booking_invites_test1',
      'booking_invites_test2',
      'booking_invites_test3',
      'booking_invites_by_party',
    ],
  },
] as const;

export type GroupName = (typeof experiments)[number]['groups'][number];

interface GroupChoice {
  group: GroupName;
  /** Left out: for every user who has no choice of their own. */
  userId?: number;
}

/** Moves into another group, oldest first; the last that fits holds. */
export const groupChoicesOf = areaState((): GroupChoice[] => []);

/** Which of an experiment's groups a user is in; without a user, which everybody else is in. */
export function groupOf(world: World, groups: readonly GroupName[], userId?: number): GroupName {
  const chosenFor = (id?: number) =>
    groupChoicesOf(world).findLast((each) => each.userId === id && groups.includes(each.group))?.group;
  return chosenFor(userId) ?? chosenFor(undefined) ?? (groups.at(-1) as GroupName);
}

/** A visitor is in no experiment, and sees what the control group sees. */
export const hasNewerSearch = (world: World, userId?: number) =>
  userId !== undefined && groupOf(world, experiments[1].groups, userId) !== 'search_v2_control';
