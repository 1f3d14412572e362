/*
 * Gathers what hosts do to the guest's bookings and to the listings, along with what the guest
 * does on another phone, into one weighted step. That step picks one happening by dice and passes
 * on its log line, or undefined where it found nothing to act on. Some happenings change the world
 * directly, others send a mutation with a token opened for the listing's host.
 */
import { BookingStatus } from '../../../sandbox/data/Booking';
import { listingById } from '../../../sandbox/data/lookups';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import { nextId } from '../../../sandbox/data/World';
import { ask } from '../../../sandbox/engine/ask';
import type { Course } from '../Course';
import { answerChange, askForChange, takeChangeBack } from './hostChanges';
import { expireOffer, makeOffer, withdrawOffer } from './offers';
import { someDay, someListing } from './places';
import type { Steps } from './Step';
import { actOnSecondPhone } from './secondPhone';
import { sellElsewhere } from './soldElsewhere';

/**
 * The session belongs to the host who owns the listing now, so callers need no host id of their
 * own.
 */
const hostToken = ({ sessions, world }: Course['marketplace'], listingId: number) =>
  sessions.open(listingById(world, listingId).hostId, 'us');

function changePrice({ world }: Course, dice: Dice) {
  const listing = listingById(world, someListing(dice));
  const day = someDay(dice);
  const percent = dice.pick([-20, 10, 30]);
  // A day that already has a percentage gets the new one in its place: -20 followed by 30 leaves
  // 30, not 10. Other days keep theirs.
  listing.dayPrices = { ...listing.dayPrices, [day]: percent };
  return `host of ${listing.id} sets ${day} to ${percent} %`;
}

function blockDay({ world }: Course, dice: Dice) {
  const listing = listingById(world, someListing(dice));
  const day = someDay(dice);
  // From 0 to 24 covers the whole day. Blocking a day twice adds a second block with an id of its
  // own.
  listing.availability.blocks.push({ id: nextId(world, 'dayBlock'), day, from: 0, to: 24 });
  return `host of ${listing.id} blocks ${day}`;
}

async function answerRequest({ marketplace, world, guest }: Course, dice: Dice) {
  const open = world.bookings.filter(
    ({ guestId, status }) => guestId === guest.id && status === BookingStatus.Pending,
  );
  if (open.length === 0) return undefined;
  const { id, listingId } = dice.pick(open);
  // The word becomes part of the mutation's name, approveReservation or declineReservation, and of
  // the log line too.
  const answer = dice.pick(['approve', 'decline']);
  await ask(
    marketplace,
    `mutation ($data: ReservationInput!) { ${answer}Reservation(data: $data) { status message } }`,
    { token: hostToken(marketplace, listingId), variables: { data: { booking_id: id } } },
  );
  // The answer to the mutation isn't read, so this tells what the host tried, not how it ended.
  return `host ${answer}s request ${id}`;
}

async function cancelAsHost({ marketplace, world, guest }: Course, dice: Dice) {
  // Only confirmed bookings that haven't begun yet can be picked.
  const own = world.bookings.filter(
    ({ guestId, status, start }) =>
      guestId === guest.id && status === BookingStatus.Confirmed && start.getTime() > Date.now(),
  );
  if (own.length === 0) return undefined;
  const { id, listingId } = dice.pick(own);
  await ask(
    marketplace,
    'mutation ($data: CancelReservationInput!) { cancelReservation(data: $data) { status message } }',
    {
      token: hostToken(marketplace, listingId),
      variables: { data: { booking_id: id, cancel_reason: 'Broken pump' } },
    },
  );
  return `host cancels booking ${id}`;
}

/** On another phone. */
function moveCredits({ guest }: Course) {
  // Credits are kept in cents and switch between two amounts: anything above 0 becomes 0, and 0
  // becomes 2500, logged as $25.
  guest.credit = guest.credit > 0 ? 0 : 2500;
  return `guest has $${guest.credit / 100} of credits now`;
}

/** What others do, and the guest on another phone. */
const HAPPENINGS = [
  actOnSecondPhone,
  answerChange,
  answerRequest,
  askForChange,
  blockDay,
  cancelAsHost,
  changePrice,
  expireOffer,
  makeOffer,
  moveCredits,
  sellElsewhere,
  takeChangeBack,
  withdrawOffer,
];

export async function happen(course: Course, dice: Dice) {
  // Set before the pick, so it holds even where the happening finds nothing to do.
  course.hasCompany = true;
  return dice.pick(HAPPENINGS)(course, dice);
}

export const otherSteps: Steps = { 'something happens elsewhere': { weight: 4, take: happen } };
