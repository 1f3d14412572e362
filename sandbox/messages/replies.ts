import { answersAlone } from '../accounts/answersAlone';
import { areaState } from '../data/areaState';
import type { World } from '../data/World';
import type { Message } from './Message';

/** Somebody who is about to answer. */
interface Reply {
  personId: number;
  toId: number;
  /** When they were last written to. */
  heardAt: Date;
  /** When their phone last said that they are typing. */
  typedAt?: Date;
}

/** By room. */
export const repliesOf = areaState((): Map<number, Reply> => new Map());

/** Another message before the answer starts their thinking again. */
export function awaitReply(world: World, { kind, roomId, senderId, receiverId, at }: Message): void {
  if (kind !== 'Message' || answersAlone(world, senderId) || !answersAlone(world, receiverId)) return;
  repliesOf(world).set(roomId, { personId: receiverId, toId: senderId, heardAt: at });
}
