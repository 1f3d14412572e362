import type { Context } from '../context';
import type { Booking, Cancellation } from '../data/Booking';
import { listingById, userById } from '../data/lookups';
import type { World } from '../data/World';
import { addMessage, type NewMessage } from './addMessage';

/** Words that go along with something else, which happens without them where their reader has blocked the writer. */
export function addNote(world: World, note: NewMessage): void {
  if (!userById(world, note.receiverId).blockedUserIds.includes(note.senderId)) addMessage(world, note);
}

/** The same for words that stay on a booking, as they are read. */
export function noteFor(
  note: string | null | undefined,
  writer: Cancellation['by'],
  { guestId, listingId }: Booking,
  { viewer, world }: Context,
) {
  const { hostId } = listingById(world, listingId);
  const writerId = { guest: guestId, host: hostId, admin: 0 }[writer];
  return viewer?.blockedUserIds.includes(writerId) ? null : note;
}
