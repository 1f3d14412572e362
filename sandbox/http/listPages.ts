/*
 * Answers the two links of a favourite list with server-made pages. The look-only link finds a
 * list by the id in its path and draws its places; the invite link finds one by its join code and
 * leaves the form to answerInvitation, which calls back for the invitation or for the join. Both
 * take their places through placesOf, so the same list shows the same places, and both fall back
 * to GONE if nothing matches. The one change to a list made here is in joinList, which may add a
 * collaborator.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Context, refuse } from '../context';
import { countries } from '../data/countries';
import { coverOf, type Listing } from '../data/Listing';
import { listingPagePath } from '../data/listingPagePath';
import { userById } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import {
  type FavoriteList,
  favoriteListsOf,
  isMember,
  listingsIn,
  shareAddress,
} from '../favorites/favoriteLists';
import type { Marketplace } from '../marketplace';
import type { Newcomer } from '../referrals/joinByReferral';
import { findAccount, joinByReferral } from '../referrals/joinByReferral';
import { isAmong, isClosedTo } from '../referrals/joinCodes';
import { requireMethod } from './exchange';
import { answerInvitation, giftFor, INVITATION_STYLE, writeForm, writeSteps } from './invitationForm';
import { drawFace, drawParty, nameOf, PARTY_STYLE } from './party';
import { escapeHtml, type Page, sendPage } from './webPage';

// Where the two links of a favourite list lead.

const STYLE = `${INVITATION_STYLE}${PARTY_STYLE}
  .places { display: grid; grid-template-columns: 1fr 1fr; gap: 20px 14px; margin: 16px 0 0; padding: 0;
    list-style: none; }
  .places li { padding: 0; line-height: 1.3; }
  .places li:first-child:nth-last-child(odd) { grid-column: 1 / -1; }
  .places a { display: block; padding: 0; color: #12283A; }
  .places img, .places i { display: block; width: 100%; height: 130px; margin-bottom: 8px; border-radius: 18px;
    background: linear-gradient(160deg, #3FD0EE, #0A72C9); object-fit: cover; }
  .places li:first-child:nth-last-child(odd) :is(img, i) { height: 210px; }
  .places small { display: block; font-weight: 400; }
  .peek { display: grid; grid-template-columns: 2fr 1fr; grid-auto-rows: 92px; gap: 6px; margin: 8px 0 0;
    border-radius: 20px; overflow: hidden; }
  .peek img { width: 100%; height: 100%; object-fit: cover; }
  .peek img:first-child { grid-row: span 2; }
  .peek img:only-child { grid-column: 1 / -1; }
  .peek img:nth-child(2):last-child { grid-row: span 2; }`;

/**
 * Wraps an app path in a link of the web site. The whole deep link is encoded into one value, so a
 * path with its own query stays in one piece: its ? becomes %3F and its & becomes %26. That also
 * leaves no ampersand, angle bracket or double quote in the result, which lets callers put it into
 * a double-quoted href without escapeHtml.
 */
const inTheApp = (path: string) => `/?link=${encodeURIComponent(`lagunex://lagunex.test${path}`)}`;

/**
 * Shared by both links. It brings its own status along, whereas the page of a list that was found
 * names none.
 */
const GONE: Page = {
  status: 404,
  title: 'This list is out of reach',
  body: `<aside>It may have been deleted, or part of the link got lost on its way. Ask your friend to send it once
    more.</aside><a class="go" href="/">Look around Lagunex</a>`,
};

/** As they are where the list's owner lives. */
function placesOf(list: FavoriteList, world: World): Listing[] {
  // The region comes from the owner's country and the viewer is left undefined, so nothing about
  // whoever opens the link goes into the choice of places.
  const { endpoint } = countries[userById(world, list.ownerId).country];
  return listingsIn(list, { world, region: endpoint, viewer: undefined });
}

/**
 * An empty list would read "0 places", so both callers look at the length first and write another
 * sentence for it.
 */
const count = ({ length }: Listing[]) => (length === 1 ? 'one place' : `${length} places`);

/** Anybody may look at a list whose link they have. Who collaborates on it is not shown. */
export function sendSharedList(
  request: IncomingMessage,
  response: ServerResponse,
  world: World,
  path: string,
) {
  requireMethod(request, 'GET', 'HEAD');
  // An exact match: a trailing slash or anything else after the id finds no list and leads to
  // GONE.
  const list = favoriteListsOf(world).find((each) => path === `/${each.id}`);
  sendPage(response, { style: STYLE, ...(list ? shownList(list, world) : GONE) });
}

function shownList(list: FavoriteList, world: World): Page {
  const places = placesOf(list, world);
  const owner = userById(world, list.ownerId);
  // Already escaped by nameOf, so it goes into the intro as it is. Escaping it once more would
  // show an ampersand in a name as entity code.
  const name = nameOf(owner);
  const intro = places.length
    ? `${name} has saved ${count(places)} here. Which one is yours?`
    : `${name} has just begun this list. Come back soon for the first places.`;
  return {
    title: list.name,
    body: `<p class="party">${drawFace(owner)}<span>${intro}</span></p>
      <a class="go" href="${inTheApp(shareAddress(list))}">Open in the app</a>
      <ul class="places">${places.map(drawPlace).join('')}</ul>
      <p>&nbsp;</p>`,
  };
}

/**
 * Without a cover, an empty i element takes the picture's place; STYLE gives both the same size,
 * so the grid keeps its shape. With an odd number of places the first fills a row of its own: of
 * three, it is the third from the end, which the odd rule in STYLE matches, and the other two
 * share the next row.
 */
function drawPlace(listing: Listing): string {
  const { title, address } = listing;
  const cover = coverOf(listing);
  return `<li><a href="${inTheApp(listingPagePath(listing))}">
    ${cover ? `<img src="${escapeHtml(cover.path)}" alt="" loading="lazy">` : '<i></i>'}
    ${escapeHtml(title)}<small>${escapeHtml(`${address.neighbourhood}, ${address.state}`)}</small></a></li>`;
}

/** Whoever was invited to a list joins it here, and goes on in the app. */
export const answerJoinList = (
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  query: URLSearchParams,
) =>
  answerInvitation(marketplace, request, response, STYLE, (context, newcomer) => {
    const code = query.get('code') ?? '';
    const list = findByJoinCode(context.world, code);
    // A page is returned in place of the two callbacks, so an unknown code offers neither a form
    // nor a way to join.
    if (!list) return GONE;
    return {
      invite: (refusal) => invitation(list, newcomer, context.world, refusal),
      join() {
        // A copy, since joinList pushes into this very array. Read afterwards, collaboratorIds
        // would hold the user in either case, and welcome would greet a first-time guest as
        // somebody who is in already.
        const before = list.collaboratorIds.slice();
        const user = joinList(list, code, newcomer, context);
        return welcome(user, list, before.includes(user.id), context.world);
      },
    };
  });

/**
 * Up to three covers, in the order of the list. Places without one drop out before the cut,
 * because flatMap flattens the empty array away: of four places whose second has no cover, the
 * first, third and fourth are shown. With no cover at all, the frame is left out too.
 */
const peek = (list: FavoriteList, world: World) => {
  const covers = placesOf(list, world).flatMap((listing) => coverOf(listing)?.path ?? []);
  const pictures = covers.slice(0, 3).map((path) => `<img src="${escapeHtml(path)}" alt="">`);
  return pictures.length ? `<div class="peek">${pictures.join('')}</div>` : '';
};

/**
 * The owner goes first, so drawParty, which shortens from the end, keeps the owner's face and
 * name.
 */
const partyOf = ({ ownerId, collaboratorIds }: FavoriteList, world: World) =>
  drawParty([ownerId, ...collaboratorIds].map((id) => userById(world, id)));

function invitation(list: FavoriteList, typed: Newcomer, world: World, refusal?: string): Page {
  const owner = userById(world, list.ownerId);
  const places = placesOf(list, world);
  // Built in either case, but used only when there is no refusal. The gift is the owner's, since
  // joinList makes the owner the referrer of a new account.
  const offer = `${peek(list, world)}${partyOf(list, world)}
    <h2>“${escapeHtml(list.name)}”</h2>
    <ul>
      <li>${places.length ? `See the ${count(places)} saved so far` : 'Be the first to save a place'}</li>
      <li>Add your own finds, and everybody sees them</li>
      <li>${giftFor(owner)} in credit, if you are new to Lagunex</li>
    </ul>`;
  const form = writeForm(typed, {
    refusal,
    hint: 'If you have an account, sign in with yours.',
    buttons: '<button>Join the list</button>',
  });
  return {
    title: `Pick a place with ${owner.firstName || 'your friend'}`,
    // Below the offer, a refusal would be out of sight.
    body: refusal ? form : offer + form,
  };
}

/**
 * wasIn has to describe the time before joinList ran. The party is drawn from the list as it is
 * now, so somebody who just joined is counted in it.
 */
function welcome(user: User, list: FavoriteList, wasIn: boolean, world: World): Page {
  return {
    title: `${wasIn ? "You're in already" : "You're in"}, ${user.firstName || 'friend'}!`,
    body: `${peek(list, world)}${partyOf(list, world)}
      <h2>“${escapeHtml(list.name)}” is waiting in the app</h2>
      ${writeSteps(user, 'The list is under “For You”. Tap the heart of whatever you want to add.')}`,
  };
}

/**
 * The code alone has to identify the list, as nothing else in the query is read here. If two lists
 * held the same code, the first would win.
 */
const findByJoinCode = (world: World, code: string): FavoriteList | undefined =>
  favoriteListsOf(world).find(({ joinCodes }) => isAmong(joinCodes, code));

/** Makes whoever has the invite link a collaborator, with the account that they have or a new one. */
function joinList(list: FavoriteList, code: string, newcomer: Newcomer, context: Context): User {
  const known = findAccount(context.world, newcomer);
  if (known?.id === list.ownerId) refuse('This is your own list. Send the link to your friends!');
  // A collaborator may open the link again, even with a code that is closed to them. For somebody
  // without an account, known is undefined, so both calls get no id.
  if (!isMember(list, known?.id) && isClosedTo(list.joinCodes, code, known?.id))
    refuse('You no longer share this list. Ask your friend for a new link.');
  // Comes after both checks, which count on refuse not returning: nothing else here keeps a
  // refused newcomer from getting an account and a seat on the list.
  const user = known ?? joinByReferral(userById(context.world, list.ownerId), 'GUEST', newcomer, context);
  // Keeps an id from being entered twice when a collaborator joins again.
  if (!isMember(list, user.id)) list.collaboratorIds.push(user.id);
  return user;
}
