/*
 * Passes what one side of a booking writes to the other as a note, with the sender taken from the
 * signed-in user.
 */
import { type Context, requireUser } from '../context';
import type { Booking } from '../data/Booking';
import { listingById } from '../data/lookups';
import { addNote } from '../messages/addNote';

/** To the other side of a booking, in their conversation. */
export function tellOtherSide(text: string | null | undefined, booking: Booking, context: Context): void {
  // Blank text sends nothing, and then nobody has to be signed in either.
  if (!text?.trim()) return;
  const { listingId, guestId, id: bookingId } = booking;
  const { hostId } = listingById(context.world, listingId);
  const senderId = requireUser(context).id;
  addNote(context.world, {
    senderId,
    receiverId: senderId === hostId ? guestId : hostId,
    text: text.trim(),
    bookingId,
    at: context.now(),
  });
}
