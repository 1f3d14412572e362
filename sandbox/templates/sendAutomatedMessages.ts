import { areaState } from '../data/areaState';
import { isPaid } from '../data/Booking';
import { listingById } from '../data/lookups';
import { templateEvents } from '../data/tables/messageTemplates';
import { shifted } from '../data/time';
import type { World } from '../data/World';
import { addMessage } from '../messages/addMessage';
import { messageTemplatesOf } from './messageTemplates';
import { fillTemplate } from './variables';

/** Whose moment lay before has had its message, or was booked or switched on too late for it. */
const sentUntil = areaState((world) => ({ at: world.createdAt }));

/** Sends what hosts have switched on for the moments that have come since the last time. */
export function sendAutomatedMessages(world: World, now: Date): void {
  const since = sentUntil(world).at;
  sentUntil(world).at = now;
  for (const { event, isEnabled, listingId, text } of messageTemplatesOf(world)) {
    if (!event || !isEnabled) continue;
    const { from, shift } = templateEvents[event];
    const { hostId } = listingById(world, listingId);
    for (const booking of world.bookings) {
      const moment = booking[from];
      if (booking.listingId !== listingId || !moment || !isPaid(booking)) continue;
      const at = shifted(moment, shift);
      if (at <= since || at > now) continue;
      addMessage(world, {
        senderId: hostId,
        receiverId: booking.guestId,
        kind: 'AutomatedMessage',
        text: fillTemplate(text, booking, world),
        bookingId: booking.id,
        at,
      });
    }
  }
}
