/*
 * Serves the page behind a booking's link, where an invited person joins the party or puts it off.
 * The code in the query leads to the booking, and answerInvitation then calls invite for a GET and
 * join for a POST; a refusal from join brings the form back with its reason. Both buttons work on
 * the booking's invites: one whose `joined` is null is a place kept under a name, and joining
 * fills it in with the user and the time.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import {
  addInvite,
  type BookingInvite,
  canBeJoined,
  findByJoinCode,
  hasJoined,
  hasRoom,
  invitesOf,
  joinCodesOf,
  joinedIdsOf,
} from '../booking-invites/bookingInvites';
import { type Context, refuse } from '../context';
import { isBarred } from '../data/access';
import { type Booking, BookingStatus } from '../data/Booking';
import { coverOf } from '../data/Listing';
import { listingById, userById } from '../data/lookups';
import { briefTime, spokenDay } from '../data/time';
import type { User } from '../data/User';
import type { World } from '../data/World';
import type { Marketplace } from '../marketplace';
import { findAccount, joinByReferral, type Newcomer, requireName } from '../referrals/joinByReferral';
import { isClosedTo } from '../referrals/joinCodes';
import {
  answerInvitation,
  giftFor,
  INVITATION_STYLE,
  LOST_INVITATION,
  writeForm,
  writeSteps,
} from './invitationForm';
import { drawParty, nameOf, PARTY_STYLE } from './party';
import { escapeHtml } from './webPage';

const STYLE = `${INVITATION_STYLE}${PARTY_STYLE}
  .place { margin: 8px 0 4px; border-radius: 20px; overflow: hidden; background: #E6F5FD; color: #0B3558; }
  .place img { display: block; width: 100%; aspect-ratio: 16 / 10; object-fit: cover; }
  .place div { padding: 14px 20px 18px; }
  .place h2 { margin: 0; }
  .place p { color: inherit; }
  button[value=later] { margin-top: 0; background: #E6F5FD; color: #0B3558; }`;

const closed = (title: string, words: string) => ({
  status: 410,
  title,
  body: `<aside>${words}</aside><a class="go" href="/">Look around Lagunex</a>`,
});

/** Where a booking's link leads: whoever was invited joins there, or leaves their name. */
export const answerJoinPage = (
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  query: URLSearchParams,
) =>
  answerInvitation(marketplace, request, response, STYLE, (context, newcomer, sent) => {
    const { world, now } = context;
    const code = query.get('booking') ?? '';
    const booking = findByJoinCode(world, code);
    if (!booking) return LOST_INVITATION;
    // This is checked at each request, so a form that was opened in time can still find the
    // booking closed when it is sent.
    if (!canBeJoined(booking, now())) return explainClosed(booking, userById(world, booking.guestId));
    return {
      invite: (refusal) => invitation(booking, newcomer, world, refusal),
      join() {
        // Only `later` puts it off; a POST with no answer at all counts as joining.
        if (sent.get('answer') !== 'later')
          return welcome(joinBooking(booking, code, newcomer, context), booking, world);
        decideLater(booking, newcomer, context);
        return SEE_YOU_LATER;
      },
    };
  });

function explainClosed({ status }: Booking, guest: User) {
  const name = nameOf(guest);
  // A confirmed booking gets here only when it can't be joined any more, so it is told as missed,
  // like a completed one. With any other status it reads as called off.
  return status === BookingStatus.Completed || status === BookingStatus.Confirmed
    ? closed('This one is over', `You have just missed it. ${name} may have the next one in mind already.`)
    : closed('This booking is off', `It isn't going to happen after all. Ask ${name} for the new plan.`);
}

function describePlace(booking: Booking, world: World): string {
  const listing = listingById(world, booking.listingId);
  const { title, address, timeZone } = listing;
  const cover = coverOf(listing);
  // Both times are told in the time zone of the listing, wherever the visitor may be.
  const [start, end] = [booking.start, booking.end].map((time) => briefTime(timeZone, time));
  return `<section class="place">
    ${cover ? `<img src="${escapeHtml(cover.path)}" alt="">` : ''}
    <div><h2>${escapeHtml(title)}</h2>
      <p>${escapeHtml(`${address.city}, ${address.state}`)}</p>
      <p><strong>${spokenDay(timeZone, booking.start)}</strong>, ${start} to ${end}</p></div>
  </section>`;
}

const describeParty = (booking: Booking, world: World): string =>
  drawParty([booking.guestId, ...joinedIdsOf(world, booking)].map((id) => userById(world, id)));

function invitation(booking: Booking, typed: Newcomer, world: World, refusal?: string) {
  const guest = userById(world, booking.guestId);
  const plan = describePlace(booking, world) + describeParty(booking, world);
  // A kept place holds the form open even in a full party, since the person it is kept for has to
  // get back in. If there is no room but one invite has `joined` null, the form shows, and
  // findPlace turns away whoever comes under another name.
  const isOpen = hasRoom(world, booking) || invitesOf(world, booking).some(({ joined }) => !joined);
  // With a refusal the form is shown even if the party has filled up meanwhile, or the reason
  // would be lost.
  if (!isOpen && !refusal)
    return {
      title: 'This party is full',
      body: `${plan}<aside>Every place is taken. Ask ${nameOf(guest)} to make room for one more.</aside>
        <p>Have you joined already? Then you find it all in the app.</p><a class="go" href="/">Open Lagunex</a>`,
    };
  const offer = `${plan}
    <h2>Join, and you have it all in the app</h2>
    <ul>
      <li>The address and the way in</li>
      <li>Who else is coming</li>
      <li>${giftFor(guest)} in credit, if you are new to Lagunex</li>
    </ul>`;
  // The second button skips the browser's check of required fields, because decideLater needs a
  // name but neither email nor password.
  const form = writeForm(typed, {
    refusal,
    hint: 'If you have an account, sign in with yours.',
    buttons: `<button name="answer" value="join">Count me in</button>
      <button name="answer" value="later" formnovalidate>Decide later</button>`,
  });
  // Below the offer, a refusal would be out of sight.
  return { title: `${guest.firstName || 'A friend'} saved you a spot`, body: refusal ? form : offer + form };
}

/**
 * By now joinBooking has filled in the invite, so the party is drawn from the updated list.
 */
function welcome(user: User, booking: Booking, world: World) {
  return {
    title: `You're in, ${user.firstName || 'friend'}!`,
    body: `${describePlace(booking, world)}${describeParty(booking, world)}
      <h2>The way there is in the app</h2>
      ${writeSteps(user, 'Pack a towel.', `lagunex://lagunex.test/reservation-details/${booking.id}`)}`,
  };
}

/**
 * An empty href leads to the page's own address, query included, and so back to the same booking.
 */
const SEE_YOU_LATER = {
  title: 'No hurry',
  body: `<aside>We keep a place for you. When you know, come back by the same link, under the same name.</aside>
    <a class="go" href="">Join after all</a>`,
};

type Name = Pick<Newcomer, 'firstName' | 'lastName'>;

/**
 * `IDA Berg` and `Ida berg` both become `ida berg`, so the case of the letters doesn't cost
 * anybody their place.
 */
const simplified = ({ firstName, lastName }: Name) => `${firstName} ${lastName}`.trim().toLowerCase();

/** The place that is kept for somebody who wanted to decide later. Anybody else needs a free one. */
function findPlace(world: World, booking: Booking, name: Name): BookingInvite | undefined {
  // Invites that are joined don't count, so a second person of the same name needs a place of
  // their own.
  const kept = invitesOf(world, booking).find(
    (invite) => !invite.joined && simplified(invite) === simplified(name),
  );
  if (!kept && !hasRoom(world, booking))
    refuse('This party is full. Ask your friend to make room for one more.');
  return kept;
}

function decideLater(booking: Booking, named: Name, { world }: Context): void {
  const name = requireName(named);
  // Deciding later twice under one name adds a single invite, because the second time findPlace
  // returns the first.
  if (!findPlace(world, booking, name)) addInvite(world, { ...name, bookingId: booking.id, joined: null });
}

/** Brings along somebody who has the booking's link: with the account that they have, or with a new one. */
function joinBooking(booking: Booking, code: string, newcomer: Newcomer, context: Context): User {
  const { world, now } = context;
  const known = findAccount(world, newcomer);
  // This comes before the refusals and the search for a place, so sending the form again welcomes
  // the same person without using up a second place.
  if (known && hasJoined(world, booking, known.id)) return known;
  // For a newcomer `known?.id` is undefined, which equals neither the guest's id nor the host's.
  if (known?.id === booking.guestId) refuse('This is your own booking. Send the link to your friends!');
  const listing = listingById(world, booking.listingId);
  if (known?.id === listing.hostId) refuse('You are the host here, so you are there anyway.');
  // Who blocks whom is told to nobody.
  if (known && isBarred(world, listing, known.id)) refuse("You can't join this booking.");
  if (isClosedTo(joinCodesOf(world, booking), code, known?.id))
    refuse('You are off the guest list. Ask your friend for a new link.');

  // The place is settled before the account: in a full party findPlace refuses here, while after
  // joinByReferral a refusal would come too late to keep a new account from being made.
  const place = findPlace(world, booking, newcomer);
  const user = known ?? joinByReferral(userById(world, booking.guestId), 'GUEST', newcomer, context);
  const { firstName, lastName } = user;
  // A kept invite stays under the name that was left, while a new one takes the name of the
  // account, which may differ from what was typed.
  const invite = place ?? addInvite(world, { firstName, lastName, bookingId: booking.id, joined: null });
  // From here on the place is taken, and findPlace no longer gives it to the next person of that
  // name.
  invite.joined = { userId: user.id, at: now() };
  return user;
}
