import { userById } from '../data/lookups';
import type { World } from '../data/World';
import { addMessage, type NewMessage } from './addMessage';

/** Words that go along with something else, which happens without them where their reader has blocked the writer. */
export function addNote(world: World, note: NewMessage): void {
  if (!userById(world, note.receiverId).blockedUserIds.includes(note.senderId)) addMessage(world, note);
}
