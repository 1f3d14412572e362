import { areaState } from '../data/areaState';
import { endOfStay, isPaid } from '../data/Booking';
import { listingById } from '../data/lookups';
import { templateEvents } from '../data/tables/messageTemplates';
import { shifted } from '../data/time';
import type { World } from '../data/World';
import { addNote } from '../messages/addNote';
import { messageTemplatesOf } from './messageTemplates';
import { fillTemplate } from './variables';

/**
 * When the due moments were last looked for. Those before it are settled, and `sent` knows which of that very instant
 * are: a booking can be confirmed in it after the look.
 */
const lastLook = areaState((world) => ({ at: world.createdAt, sent: new Set<string>() }));

/** Sends what hosts have switched on for the moments that have come since the last time. */
export function sendAutomatedMessages(world: World, now: Date): void {
  const look = lastLook(world);
  const { at: since, sent } = look;
  look.at = now;
  for (const { event, isEnabled, listingId, text } of messageTemplatesOf(world)) {
    if (!event || !isEnabled) continue;
    const { from, shift } = templateEvents[event];
    const { hostId } = listingById(world, listingId);
    for (const booking of world.bookings) {
      const moment = from === 'end' ? endOfStay(booking) : booking[from];
      // A stay can be refunded once it has begun, so this leaves out the thanks alone.
      if (booking.listingId !== listingId || !moment || !isPaid(booking) || booking.refund) continue;
      const at = shifted(moment, shift);
      const key = `${event} ${booking.id} ${at.getTime()}`;
      if (at < since || at > now || sent.has(key)) continue;
      sent.add(key);
      addNote(world, {
        senderId: hostId,
        receiverId: booking.guestId,
        kind: 'AutomatedMessage',
        text: fillTemplate(text, booking, world, at),
        bookingId: booking.id,
        at,
      });
    }
  }
}
