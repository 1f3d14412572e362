/*
 * Tells signed-in viewers which group of each experiment they are in, and visitors an empty list.
 * Group membership comes from `groupOf`, and ids and weights are derived from positions in the
 * lists.
 */
import { experiments, type GroupName, groupOf } from '../accounts/experiments';
import type { Resolvers } from '../context';

const STARTED_AT = new Date('2025-03-01T00:00:00Z');

export const resolvers: Resolvers = {
  Query: {
    getUserExperiments: (_root, { input }: { input?: { names?: string[] } }, { world, viewer }) => {
      if (!viewer) return [];

      const assignments = experiments.map(({ name, description, ...experiment }, index) => {
        // Ids follow the order of `experiments`, so inserting or moving one changes the ids of
        // those after it.
        const id = index + 1;
        const groups: readonly GroupName[] = experiment.groups;
        const place = groups.indexOf(groupOf(world, groups, viewer.id));
        // The second group of experiment 3 gets id 3 * 10 + 1 = 31. Ids stay unique up to ten
        // groups. Three groups weigh 33 each, as the share is rounded down.
        return {
          experiment: {
            id,
            name,
            description,
            status: 'active',
            created_at: STARTED_AT,
            updated_at: STARTED_AT,
          },
          group: {
            id: id * 10 + place,
            experiment_id: id,
            name: groups[place],
            is_control: place === 0,
            weight: Math.floor(100 / groups.length),
          },
        };
      });
      // Without `names` everything is returned, while an empty list of names matches nothing.
      return assignments.filter(({ experiment }) => input?.names?.includes(experiment.name) ?? true);
    },
  },
};
