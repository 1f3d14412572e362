import type { Room } from '../data/Room';
import { nextId, type World } from '../data/World';

export const findRoom = (world: World, one: number, other: number): Room | undefined =>
  one === other
    ? undefined
    : world.rooms.find(({ userIds }) => userIds.includes(one) && userIds.includes(other));

/** Two people have one room, however many listings and bookings they talk about. */
export function roomOf(world: World, one: number, other: number): Room {
  const known = findRoom(world, one, other);
  if (known) return known;
  const room: Room = { id: nextId(world, 'room'), userIds: [one, other] };
  world.rooms.push(room);
  return room;
}
