import { areaState } from '../data/areaState';
import { demoUser } from '../data/lookups';
import type { World } from '../data/World';
import type { Message } from './Message';

/** Somebody who is about to answer. */
export interface Reply {
  personId: number;
  toId: number;
  /** When they were last written to. */
  heardAt: Date;
  /** When their phone last said that they are typing. */
  typedAt?: Date;
}

/** By room. */
export const repliesOf = areaState((): Map<number, Reply> => new Map());

/** Whoever was there from the start, and is none of the demo accounts. Everybody else answers in the app. */
function answersAlone(world: World, userId: number): boolean {
  const isDemo = [demoUser(world, 'guest').id, demoUser(world, 'host').id].includes(userId);
  const user = world.users.find(({ id }) => id === userId);
  // Nobody reads what is written to an account that was deleted.
  return !isDemo && !!user?.email && !!user.password && user.createdAt < world.createdAt;
}

/** Another message before the answer starts their thinking again. */
export function awaitReply(world: World, { kind, roomId, senderId, receiverId, at }: Message): void {
  if (kind !== 'Message' || answersAlone(world, senderId) || !answersAlone(world, receiverId)) return;
  repliesOf(world).set(roomId, { personId: receiverId, toId: senderId, heardAt: at });
}
