import { findCardProblem } from '../accounts/findCardProblem';
import { type Context, refuse, requireUser } from '../context';
import type { Slot } from '../data/availability';
import { type BookedService, type Booking, BookingStatus } from '../data/Booking';
import type { Cents } from '../data/countries';
import { listingById } from '../data/lookups';
import { type ServiceProvider, serviceProviders } from '../data/tables/serviceProviders';
import { DAY, HOUR, shifted } from '../data/time';
import { nextId, type World } from '../data/World';
import { tellStep } from '../messages/systemMessages';
import { enterFor } from './enterFor';
import { findOwnBooking } from './findOwnBooking';
import { isMoved } from './isMoved';
import { enter, ledgerOf } from './ledger';

type Kind = BookedService['kind'];

/** Who asks for it, and from how many people on; pets need nobody. */
const RULES = {
  lifeguard: { asker: 'guest', people: 5 },
  monitor: { asker: 'host', people: 10 },
} as const;

export interface ServiceOffer {
  provider: ServiceProvider;
  price: Cents;
  booking: Booking;
}

const serviceOf = ({ services = [] }: Booking, kind: Kind) => services.find((each) => each.kind === kind);

const isWorthwhile = ({ party }: Pick<Booking, 'party'>, kind: Kind) =>
  party.adults + party.children + party.infants >= RULES[kind].people;

const wants = (booking: Booking, kind: Kind, { world, now }: Context) =>
  booking.status === BookingStatus.Confirmed &&
  booking.start > shifted(now(), DAY) &&
  isWorthwhile(booking, kind) &&
  (kind === 'monitor' || listingById(world, booking.listingId).type === 'pool') &&
  !serviceOf(booking, kind) &&
  // While a new time waits for an answer, nobody knows when to come.
  !(booking.change && isMoved(booking.change.terms, booking));

/** Nobody is at two bookings at once. */
const isBusy = ({ id }: ServiceProvider, { start, end }: Booking, { bookings }: World) =>
  bookings.some(
    (other) =>
      other.status === BookingStatus.Confirmed &&
      other.start < end &&
      other.end > start &&
      other.services?.some(({ providerId }) => providerId === id),
  );

/** Undefined when the booking needs none, or nobody is free. */
function findOffer(booking: Booking, kind: Kind, context: Context): ServiceOffer | undefined {
  if (!wants(booking, kind, context)) return undefined;
  const provider = serviceProviders.find(
    (each) => each.kind === kind && !isBusy(each, booking, context.world),
  );
  const hours = (booking.end.getTime() - booking.start.getTime()) / HOUR;
  return provider && { provider, booking, price: Math.round(provider.perHour * hours) };
}

/** Whether the viewer can add somebody to their booking. */
export function canAddService(booking: Booking, context: Context): boolean {
  const isHost = listingById(context.world, booking.listingId).hostId === context.viewer?.id;
  return !!findOffer(booking, isHost ? 'monitor' : 'lifeguard', context);
}

function findFor(bookingId: number, kind: Kind, context: Context): Booking {
  const { booking, side } = findOwnBooking(bookingId, context);
  if (side !== RULES[kind].asker) refuse(`Only the ${RULES[kind].asker} can ask for a ${kind}.`);
  return booking;
}

export const offerService = (bookingId: number, kind: Kind, context: Context) =>
  findOffer(findFor(bookingId, kind, context), kind, context);

export const requireOffer = (bookingId: number, kind: Kind, context: Context) =>
  offerService(bookingId, kind, context) ?? refuse(`No ${kind} is available for this booking.`);

/** Asked a second time, after an answer that got lost, it gives what is booked. */
export function bookService(
  { bookingId, paymentSourceId: cardId }: { bookingId: number; paymentSourceId?: string | null },
  kind: Kind,
  context: Context,
): { service: BookedService; booking: Booking } {
  const { world, now } = context;
  const booking = findFor(bookingId, kind, context);
  const booked = serviceOf(booking, kind);
  if (booked) return { service: booked, booking };

  const { provider, price } = requireOffer(bookingId, kind, context);
  if (kind === 'lifeguard') {
    const problem = findCardProblem(requireUser(context), cardId, now(), 'the lifeguard');
    if (problem) refuse(problem);
    const paidWith = cardId ?? undefined;
    enterFor(world, booking, { kind: 'charge', purpose: 'service', amount: price, paidWith, at: now() });
  }
  const service = {
    id: nextId(world, 'bookedService'),
    kind,
    providerId: provider.id,
    providerName: `${provider.firstName} ${provider.lastName}`,
    price,
    ...(kind === 'lifeguard' && { cardId: cardId ?? undefined }),
  };
  booking.services = [...(booking.services ?? []), service];
  // The host would meet a stranger at the gate.
  if (kind === 'lifeguard')
    tellStep(world, booking, {
      kind: 'LifeguardAdded',
      by: 'guest',
      at: now(),
      lifeguard: provider.firstName,
    });
  return { service, booking };
}

/** A booking that is called off needs nobody: whoever was paid for, and not paid back yet, is paid back. */
export function refundServices(world: World, { id }: Booking, at: Date): void {
  const entries = ledgerOf(world).filter(
    ({ bookingId, purpose }) => bookingId === id && purpose === 'service',
  );
  const charges = entries.slice(entries.findLastIndex(({ kind }) => kind === 'refund') + 1);
  for (const { id: _id, ...charge } of charges) enter(world, { ...charge, kind: 'refund', at });
}

/** The lifeguard who can't come because the booking is moved. One who is there already stays on. */
export const lostLifeguard = (booking: Booking, terms: Slot, now: Date): BookedService | undefined =>
  booking.start > now && isMoved(terms, booking) ? serviceOf(booking, 'lifeguard') : undefined;

/** A party that becomes too small for its monitor needs them no more. */
const lostMonitor = (booking: Booking, terms: Pick<Booking, 'party'>, now: Date) =>
  booking.start > now && isWorthwhile(booking, 'monitor') && !isWorthwhile(terms, 'monitor')
    ? serviceOf(booking, 'monitor')
    : undefined;

/** Who still comes if the booking is changed to this. */
export function servicesAfter(booking: Booking, terms: Pick<Booking, 'party'> & Slot, now: Date) {
  const lost = [lostLifeguard(booking, terms, now), lostMonitor(booking, terms, now)];
  return booking.services?.filter((service) => !lost.includes(service));
}

export function dismissLifeguard(world: World, booking: Booking, at: Date): void {
  refundServices(world, booking, at);
  tellStep(world, booking, { kind: 'LifeguardCanceled', by: 'guest', at });
}
