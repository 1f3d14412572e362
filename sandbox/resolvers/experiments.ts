import { experiments, type GroupName, groupChoicesOf } from '../accounts/experiments';
import type { Resolvers } from '../context';

const STARTED_AT = new Date('2025-03-01T00:00:00Z');

export const resolvers: Resolvers = {
  Query: {
    getUserExperiments: (_root, { input }: { input?: { names?: string[] } }, { world, viewer }) => {
      if (!viewer) return [];
      const choices = groupChoicesOf(world).filter(({ userId }) => userId === viewer.id);

      const assignments = experiments.map(({ name, description, ...experiment }, index) => {
        const id = index + 1;
        const groups: readonly GroupName[] = experiment.groups;
        const chosen = choices.findLast(({ group }) => groups.includes(group));
        const place = chosen ? groups.indexOf(chosen.group) : groups.length - 1;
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
      return assignments.filter(({ experiment }) => input?.names?.includes(experiment.name) ?? true);
    },
  },
};
