/*
 * Seeds the conversations that grow out of finished visits, then puts all messages in order. Past
 * guests of the demo host write first, the most frequent one at great length; then a host sends
 * the demo guest a promo code, and the booking steps are told. Each part adds messages by subject
 * and not by time, so sorting must wait until the last of them is done.
 */
import { addMessage } from '../../messages/addMessage';
import { sortMessages } from '../../messages/Message';
import { messageNewsOf } from '../../messages/messageNews';
import { repliesOf } from '../../messages/replies';
import { findRoom } from '../../messages/roomOf';
import { BookingStatus } from '../Booking';
import { bookingsOfGuest, bookingsOfHost, demoUser, listingById, userById } from '../lookups';
import { gardenTalk, gardenWords } from '../tables/gardenTalk';
import { losAngeles } from '../tables/metros';
import { promos } from '../tables/phrases';
import { thanksOfPastGuests } from '../tables/talks';
import { briefTime, DAY, dayEndIn, dayIn, HOUR, instantIn, MINUTE, shifted } from '../time';
import type { User } from '../User';
import { nextId, type World } from '../World';
import { addTalk } from './addTalk';
import type { Dice } from './Dice';
import { seedBookingSteps } from './seedBookingSteps';

/** A few past guests have written afterwards, and the most faithful one has never stopped. */
function seedPastGuests(world: World, dice: Dice): void {
  const host = demoUser(world, 'host');
  // Only guests without a room are taken, so those who already have a conversation with the host
  // keep it as it is. The latest visit comes first, which the search for a visit below relies on.
  const visits = bookingsOfHost(world, host.id)
    .filter(({ status, guestId }) => status === BookingStatus.Completed && !findRoom(world, guestId, host.id))
    .sort((one, other) => other.end.getTime() - one.end.getTime());
  const countOf = (id: number) => visits.filter(({ guestId }) => guestId === id).length;
  // Sorting is stable, so guests with equal counts stay in order of their latest visit. Visits by
  // 7, 4, 7 and 9 make 7 the regular and leave 4 and 9.
  const [regular, ...others] = [...new Set(visits.map(({ guestId }) => guestId))].sort(
    (one, other) => countOf(other) - countOf(one),
  );
  if (regular) addLongTalk(world, dice, userById(world, regular), host);
  for (const [index, key] of thanksOfPastGuests.entries()) {
    // Each script goes to the next guest in line, about their latest visit. When guests run out,
    // no visit matches and the script is left unused.
    const visit = visits.find(({ guestId }) => guestId === others[index]);
    if (visit) addTalk(world, visit, key);
  }
}

/** The latest host of the demo guest has a promo code for their fans. */
function seedFansOffer(world: World): void {
  const guest = demoUser(world, 'guest');
  const demoHost = demoUser(world, 'host');
  const visit = bookingsOfGuest(world, guest.id)
    .filter(({ status, listingId }) => {
      // The demo host is left out, so the offer comes from somebody else.
      return status === BookingStatus.Completed && listingById(world, listingId).hostId !== demoHost.id;
    })
    .sort((one, other) => other.end.getTime() - one.end.getTime())[0];
  const text = promos.at(-1);
  if (!visit || !text) return;
  const listing = listingById(world, visit.listingId);
  // A promo that the listing already has is kept, and the message below quotes whichever one
  // stands there, so text and code agree.
  listing.featuredPromo ??= {
    id: nextId(world, 'promo'),
    ...text,
    redeemBy: dayEndIn(listing.timeZone, shifted(world.createdAt, 12 * DAY)),
    maxRedemptions: 20,
    timesRedeemed: 3,
  };
  const { id: promoId, percentOff } = listing.featuredPromo;
  const at = shifted(world.createdAt, -2 * DAY);
  addMessage(world, {
    senderId: listing.hostId,
    receiverId: guest.id,
    kind: 'FansMessage',
    text: `Hi ${guest.firstName}! A little thank-you for my favorite guests: ${percentOff}% off your next visit.`,
    fansOffer: { promoId, listingId: listing.id },
    at,
    readAt: at,
  });
}

/** Comes last: whatever has been written while seeding is put in order, and is neither news nor answered. */
export function seedConversations(world: World, dice: Dice): void {
  // This must come before the booking steps, which tell the host's bookings only to guests who
  // have a room by then.
  seedPastGuests(world, dice);
  seedFansOffer(world);
  seedBookingSteps(world);
  sortMessages(world);
  // Emptied in place, so that the world keeps the same list for later news.
  messageNewsOf(world).length = 0;
  repliesOf(world).clear();
}

const MESSAGES = 2000;
/** In days ago. */
const FROM = 640;
const UNTIL = 3;

const choices = Object.entries(gardenWords);

const capitalized = (word = '') => word.charAt(0).toUpperCase() + word.slice(1);

/** Two friends who have written to each other for years. */
function addLongTalk(world: World, dice: Dice, guest: User, host: User): void {
  const deal = dice.deck(gardenTalk);
  let left = MESSAGES;
  while (left > 0) {
    // The cut makes the total come out exact: with 5 left, a chat of 12 lines ends after its
    // fifth.
    const chat = deal().slice(0, left);
    const daysAgo = UNTIL + ((FROM - UNTIL) * left) / MESSAGES;
    // People write between breakfast and dinner, about what is two hours away.
    const day = dayIn(losAngeles.timeZone, shifted(world.createdAt, -daysAgo * DAY));
    let at = instantIn(losAngeles.timeZone, day, dice.between(8, 18));
    // The same day and plant all through a chat.
    const words = new Map(choices.map(([name, choice]) => [name, dice.pick(choice)]));
    // Has to follow the choice of the starting time, which it is counted from: a chat that starts
    // at 9:00 speaks of 11:00.
    words.set('hour', briefTime(losAngeles.timeZone, shifted(at, 2 * HOUR)));
    for (const line of chat) {
      at = shifted(at, dice.between(1, 9) * MINUTE);
      const isByHost = line.startsWith('host: ');
      // A placeholder with a capital, such as {Plant}, finds no word under that name, so the
      // lower-case one is looked up and capitalized. If that is missing too, the text gets an
      // empty string.
      addMessage(world, {
        senderId: isByHost ? host.id : guest.id,
        receiverId: isByHost ? guest.id : host.id,
        text: line
          .slice(line.indexOf(' ') + 1)
          .replace(
            /\{(\w+)\}/g,
            (_, name: string) => words.get(name) ?? capitalized(words.get(name.toLowerCase())),
          ),
        at,
        readAt: at,
      });
    }
    left -= chat.length;
  }
}
