/*
 * Writes the scripted talk that goes with one booking. Each moment in a booking's life yields a
 * starting time or nothing; from there the lines are filled with the booking's own details and
 * sent one after another until they would reach the world's present. The messages that come back
 * are gathered over all moments, so that the unanswered end of the talk can be marked unread.
 */
import { addMessage } from '../../messages/addMessage';
import type { Message } from '../../messages/Message';
import { type Booking, partySize } from '../Booking';
import { listingPagePath } from '../listingPagePath';
import { listingById, userById } from '../lookups';
import { type Talk, type TalkKey, talks } from '../tables/talks';
import { briefTime, DAY, HOUR, MINUTE, shifted, speaking, spokenDate } from '../time';
import type { World } from '../World';

/**
 * The position is the number, so zero people reads "No"; a party above twelve falls back to
 * digits.
 */
const numbers = 'No One Two Three Four Five Six Seven Eight Nine Ten Eleven Twelve'.split(' ');

const nameOfDay = speaking({ weekday: 'long' });

type Moment = Exclude<keyof Talk, 'isUnread'>;

/**
 * addTalk goes through the moments in the order of these keys, and a null or undefined beginning
 * means that the moment never came and its lines stay unsaid.
 */
const beginnings: Record<Moment, (booking: Booking) => Date | null | undefined> = {
  // Questions come first where they have led to a booking, and with the request where it still waits.
  asked: ({ createdAt, confirmedAt }) => (confirmedAt ? shifted(createdAt, -HOUR) : createdAt),
  booked: ({ confirmedAt }) => confirmedAt,
  sameDay: ({ start }) => shifted(start, -3 * HOUR),
  calledOff: ({ cancellation }) => cancellation?.at,
  after: ({ end }) => shifted(end, 2 * HOUR),
};

/** Puts the booking's own names, day and party into a line that is written at some moment. */
function fillIn(world: World, booking: Booking, line: string, at: Date): string {
  const { start, party, guestId, listingId } = booking;
  const listing = listingById(world, listingId);
  const { hostId, timeZone } = listing;
  const people = numbers[partySize(party)] ?? String(partySize(party));
  // Within six days a weekday names just one date; from six days on the full date is spoken. A
  // start that is already past also counts as soon.
  const isSoon = start.getTime() - at.getTime() < 6 * DAY;
  const values: Record<string, () => string> = {
    guest: () => userById(world, guestId).firstName,
    host: () => userById(world, hostId).firstName,
    day: () => (isSoon ? nameOfDay : spokenDate)(timeZone, start),
    time: () => briefTime(timeZone, start),
    people: () => people.toLowerCase(),
    People: () => people,
    page: () => `https://lagunex.test${listingPagePath(listing)}`,
  };
  // A placeholder without a value stays in the text as it was written.
  return line.replace(/\{(\w+)\}/g, (whole, name: string) => values[name]?.() ?? whole);
}

function addLines(world: World, booking: Booking, lines: readonly string[], from: Date): Message[] {
  const { hostId } = listingById(world, booking.listingId);
  const said: Message[] = [];
  // Pauses run from 2 to 7 minutes and cost no draw: a line of 20 characters, speaker included,
  // waits 2 + 20 % 6 = 4 minutes.
  let at = from;
  for (const line of lines) {
    // Whoever has more to say takes longer.
    at = shifted(at, (2 + (line.length % 6)) * MINUTE);
    // Later lines would be later still, so the talk can end here, even halfway through.
    if (at >= world.createdAt) break;
    const isByHost = line.startsWith('host: ');
    const message = {
      senderId: isByHost ? hostId : booking.guestId,
      receiverId: isByHost ? booking.guestId : hostId,
      text: fillIn(world, booking, line.slice(line.indexOf(' ') + 1), at),
    };
    said.push(addMessage(world, { ...message, at, readAt: at }));
  }
  return said;
}

/** Lets the two write what belongs to their booking, as far as it is in the past. */
export function addTalk(world: World, booking: Booking, key: TalkKey): void {
  const talk: Talk = talks[key];
  const said = (Object.keys(beginnings) as Moment[]).flatMap((moment) => {
    const from = beginnings[moment](booking);
    return from ? addLines(world, booking, talk[moment] ?? [], from) : [];
  });
  if (!talk.isUnread) return;
  // Finds the last message from the other side; what follows it has had no reply. For guest, host,
  // guest, guest this is index 1, so the last two become unread. If only one side wrote, it is -1
  // and all the messages do.
  const answered = said.findLastIndex(({ senderId }) => senderId !== said.at(-1)?.senderId);
  for (const message of said.slice(answered + 1)) message.readAt = null;
}
