import { demoUser, memberIdsOf } from '../data/lookups';
import type { World } from '../data/World';

/** Whoever was there from the start, and is none of the demo accounts. Everybody else answers in the app. */
export function answersAlone(world: World, userId: number): boolean {
  if (userId === demoUser(world, 'guest').id || userId === demoUser(world, 'host').id) return false;
  if ([...memberIdsOf(world).values()].includes(userId)) return false;
  const user = world.users.find(({ id }) => id === userId);
  // Nobody answers for an account that was deleted.
  return !!user?.password && user.createdAt < world.createdAt;
}
