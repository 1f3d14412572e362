import { type Booking, OFFER_HOURS } from '../data/Booking';
import type { Cents } from '../data/countries';
import { listingById, userById } from '../data/lookups';
import type { GuestPass } from '../data/Pass';
import { DAY, instantIn, shifted, spokenDate, spokenDay } from '../data/time';
import type { World } from '../data/World';
import { hostPassById } from '../passes/heldPasses';
import { moneyText } from '../pricing/money';
import { addMessage, type NewMessage } from './addMessage';
import type { Message, MessageTone } from './Message';
import { nameBooking, nameMove } from './nameBooking';

/** Support acts for the host. */
type Actor = 'admin' | 'guest' | 'host';

interface Facts {
  guest: string;
  host: string;
  /** Whoever brought it about. */
  who: string;
  by: Actor;
  /** Names the booking. Empty for an inquiry without a day. */
  day: string;
  /** From when to when its latest change has moved it, if it has. */
  move: string;
  place: string;
  pass: string;
  /** What goes back to the guest, or is claimed from them; empty where it is nothing. */
  sum: string;
  /** What the marketplace pays besides, for hours that can't come back. */
  sumForHours: string;
  reason: string;
  lifeguard: string;
  /** When a space closes, and the day on which it opens again. */
  closes: string;
  reopens: string;
  /** The last whole day to choose how to be paid back, if there is a choice. */
  choiceEnds: string;
}

type Kind = {
  tone: MessageTone;
  text(facts: Facts): string;
  /** One of the schema's types. Only a row that isn't named after one needs it. */
  sentAs?: string;
};

/**
 * Both sides read the same words, short enough for a line of a phone. The app puts each sentence about a refund on a
 * line of its own.
 */
const kinds = {
  BookingInquiryCreated: {
    tone: 'Action',
    text: ({ guest, day, place }) => `${guest} asked about ${day || place}`,
  },
  BookingPreApproved: {
    tone: 'Positive',
    text: ({ host, day }) => `${host} pre-approved the inquiry for ${day}`,
  },
  BookingRequestCreated: { tone: 'Action', text: ({ guest, day }) => `${guest} sent a request for ${day}` },
  BookingConfirmed: {
    tone: 'Positive',
    text: ({ by, guest, host, day }) =>
      by === 'guest' ? `${guest} booked a visit on ${day}` : `${host} accepted the request for ${day}`,
  },
  BookingRequestDeclined: {
    tone: 'Negative',
    text: ({ host, day }) => `${host} declined the request for ${day}`,
  },
  BookingRequestExpired: {
    tone: 'Negative',
    text: ({ day }) => `The request for ${day} expired`,
  },
  BookingCanceled: {
    tone: 'Negative',
    text: ({ who, guest, day, choiceEnds }) =>
      `${who} canceled the booking for ${day}${choiceEnds && `. ${guest} can choose the refund until ${choiceEnds}.`}`,
  },
  BookingCompleted: { tone: 'Positive', text: ({ day }) => `The visit on ${day}, is complete` },
  BookingEditRequestCreated: {
    tone: 'Action',
    text: ({ who, day }) => `${who} asked to change the booking for ${day}`,
  },
  BookingEditRequestApproved: {
    tone: 'Positive',
    text: ({ who, day, move }) => `${who} accepted the change ${move || `for ${day}`}`,
  },
  BookingEditRequestAutoApproved: {
    tone: 'Positive',
    text: ({ who, day, move }) =>
      move ? `${who} moved the booking ${move}` : `${who} changed the booking for ${day}`,
  },
  BookingEditRequestDeclined: {
    tone: 'Negative',
    text: ({ who, day }) => `${who} declined the change for ${day}`,
  },
  BookingEditRequestWithdrawn: {
    tone: 'Negative',
    text: ({ who, day }) => `${who} withdrew the change for ${day}`,
  },
  BookingEditRequestExpired: {
    tone: 'Negative',
    text: ({ day }) => `The change for ${day} expired without an answer`,
  },
  LifeguardAdded: {
    tone: 'Positive',
    sentAs: 'BookingEditRequestAutoApproved',
    text: ({ guest, day, lifeguard }) =>
      `${guest} added a lifeguard for ${day}. ${lifeguard} comes 15 minutes before.`,
  },
  LifeguardCanceled: {
    tone: 'Negative',
    sentAs: 'BookingEditRequestAutoApproved',
    text: ({ day }) => `The lifeguard for ${day} was canceled`,
  },
  DepositClaimed: {
    tone: 'Action',
    sentAs: 'BookingEditRequestAutoApproved',
    text: ({ host, day, sum }) =>
      `${host} claimed ${sum} of the security deposit for ${day}. Support decides within a day.`,
  },
  SpecialOfferCreated: {
    tone: 'Action',
    text: ({ guest, host, day }) =>
      `${host} sent ${guest} a special offer for ${day}. It is open for ${OFFER_HOURS} hours at most.`,
  },
  SpecialOfferDeclined: {
    tone: 'Negative',
    text: ({ guest, day }) => `${guest} declined the special offer for ${day}`,
  },
  SpecialOfferCanceled: {
    tone: 'Negative',
    text: ({ host, day }) => `${host} withdrew the special offer for ${day}`,
  },
  SpecialOfferExpired: {
    tone: 'Negative',
    text: ({ day }) => `The special offer for ${day} expired`,
  },
  // A repeated request is known by these words, so they must not change with what else is on that day.
  RequestRefundMessage: {
    tone: 'Action',
    text: ({ guest, reason }) => `${guest} requested a refund${reason && `: ${reason}`}`,
  },
  FullRefundMessage: {
    tone: 'Positive',
    text: ({ guest, host, day, sum }) =>
      `${host} refunded the booking for ${day}.${sum && ` ${guest} gets back ${sum}.`}`,
  },
  PartialRefundMessage: {
    tone: 'Positive',
    text: ({ guest, host, day, sum, sumForHours }) =>
      `${host} refunded a part of the booking for ${day}.${sum && ` ${guest} gets back ${sum}.`}${sumForHours && ` Lagunex adds ${sumForHours} in credits for hours of a pass that is over.`}`,
  },
  PassPurchased: {
    tone: 'Positive',
    text: ({ guest, place, pass }) => `${guest} bought a monthly pass for ${place}: ${pass}`,
  },
  PassCanceled: {
    tone: 'Negative',
    text: ({ who, place, pass }) => `${who} canceled the monthly pass for ${place}: ${pass}`,
  },
  PassChanged: {
    tone: 'Action',
    sentAs: 'PassCanceled',
    text: ({ guest, host, place, pass }) =>
      `${host} changed the monthly pass for ${place}: ${pass}. It renews only if ${guest} accepts the new terms.`,
  },
  PassRenewalEnded: {
    tone: 'Negative',
    sentAs: 'PassCanceled',
    text: ({ place, pass }) => `The monthly pass for ${place} no longer renews: ${pass}`,
  },
  PassStartFailed: {
    tone: 'Negative',
    sentAs: 'PassCanceled',
    text: ({ place, pass }) => `The monthly pass for ${place} couldn't be paid: ${pass}`,
  },
  PassRenewalFailed: {
    tone: 'Negative',
    sentAs: 'PassCanceled',
    text: ({ place, pass }) => `The monthly pass for ${place} couldn't be renewed: ${pass}`,
  },
  SpaceCloses: {
    tone: 'Negative',
    sentAs: 'PassCanceled',
    text: ({ host, place, closes, reopens }) =>
      `${host} closes ${place} from ${closes} until ${reopens}. Monthly passes can't be used on these days.`,
  },
  SpaceStaysOpen: {
    tone: 'Positive',
    sentAs: 'PassCanceled',
    text: ({ place }) => `Passes for ${place} can be used on these days after all.`,
  },
} satisfies Record<string, Kind>;

type StepKind = keyof typeof kinds;

export interface Step {
  kind: StepKind;
  by: Actor;
  at: Date;
  specialOfferId?: number;
  /** What a refund gives back, credits included; or what a host claims of a deposit. */
  refunded?: Cents;
  forLostHours?: Cents;
  reason?: string;
  choiceEnds?: Date;
  /** As `dayIn` counts. */
  closed?: { from: number; to: number };
  /** The first name of the one who comes. */
  lifeguard?: string;
}

type Deal = Pick<Booking, 'guestId' | 'listingId'> &
  Partial<Pick<Facts, 'day' | 'move' | 'pass'>> & { bookingId?: number };

function write(world: World, deal: Deal, step: Step): NewMessage {
  const { guestId, listingId, bookingId, day = '', move = '', pass = '' } = deal;
  const {
    kind,
    by,
    at,
    specialOfferId,
    refunded = 0,
    forLostHours = 0,
    reason = '',
    lifeguard = '',
    choiceEnds,
    closed,
  } = step;
  const { hostId, timeZone, title, address } = listingById(world, listingId);
  const [guest, host] = [userById(world, guestId), userById(world, hostId)];
  // Both read the same sum.
  const foreigner = [guest, host].find(({ country }) => country !== address.country);
  const sumOf = (amount: Cents) => (amount > 0 ? moneyText(amount, address.country, foreigner?.country) : '');
  const dateOf = (day: number) => spokenDate(timeZone, instantIn(timeZone, day, 12));
  const { tone, text, sentAs = kind }: Kind = kinds[kind];
  return {
    kind: sentAs,
    tone,
    text: text({
      guest: guest.firstName,
      host: host.firstName,
      who: by === 'admin' ? 'Support' : { guest, host }[by].firstName,
      by,
      day,
      move,
      place: title,
      pass,
      sum: sumOf(refunded),
      sumForHours: sumOf(forLostHours),
      reason: reason.trim(),
      lifeguard,
      closes: closed ? dateOf(closed.from) : '',
      reopens: closed ? dateOf(closed.to) : '',
      choiceEnds: choiceEnds ? spokenDay(timeZone, shifted(choiceEnds, -DAY)) : '',
    }),
    senderId: by === 'guest' ? guestId : hostId,
    receiverId: by === 'guest' ? hostId : guestId,
    bookingId,
    specialOfferId,
    at,
  };
}

/** The message that tells of a step, without sending it. */
export function describeStep(world: World, booking: Booking, step: Step): NewMessage {
  const { id: bookingId, guestId, listingId, former } = booking;
  const day = nameBooking(world, booking);
  const move = former && nameMove(world, booking, former.terms.start);
  return write(world, { guestId, listingId, bookingId, day, move }, step);
}

/** What has become of a booking, in the conversation of its two sides. */
export const tellStep = (world: World, booking: Booking, step: Step): Message =>
  addMessage(world, describeStep(world, booking, step));

export function tellOfPass(world: World, { guestId, passId }: GuestPass, step: Step): Message {
  const { listingId, name } = hostPassById(world, passId);
  return addMessage(world, write(world, { guestId, listingId, pass: name }, step));
}
