import { demoUser, memberIdsOf } from '../data/lookups';
import type { World } from '../data/World';

/** Whether the sandbox answers for this person. Demo accounts and newcomers have somebody at their phone. */
export function answersAlone(world: World, userId: number): boolean {
  if (userId === demoUser(world, 'guest').id || userId === demoUser(world, 'host').id) return false;
  if ([...memberIdsOf(world).values()].includes(userId)) return false;
  const user = world.users.find(({ id }) => id === userId);
  // Nobody answers for an account that was deleted.
  return !!user?.password && user.createdAt < world.createdAt;
}
