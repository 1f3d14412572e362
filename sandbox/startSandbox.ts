/*
 * Puts the marketplace behind one local HTTP server and shares its port with a fallback app.
 * `route` turns away requests that aren't local, hands paths outside the sandbox's areas to the
 * fallback, lets the switches through, and only then checks whether the sandbox is down. What
 * remains goes to the API, the card service, a page or a file; errors thrown on the way end in
 * `sendFailure`. WebSockets skip `route`, so the upgrade handler repeats its checks. `isDown`, the
 * open responses and the timer live in the closure of `startSandbox`.
 */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { RESET_PAGE } from './accounts/passwordResets';
import { PAYOUT_PAGE, PAYOUT_RETURN_PAGE } from './accounts/payoutAccounts';
import { JOIN_PAGE } from './booking-invites/bookingInvites';
import { answerCards } from './cards/answerCards';
import type { Region } from './context';
import { uploadedFilesOf } from './data/uploadedFiles';
import { BrokenConnection } from './engine/Faults';
import { type Reply, type RequestHeaders, reply } from './engine/Reply';
import { JOIN_LIST_PAGE } from './favorites/favoriteLists';
import { isCalendarFile, sendCalendarFile } from './http/calendarFile';
import { answerControl } from './http/control';
import { MEGABYTE, readBody, readJsonText, requireMethod, sendReply } from './http/exchange';
import { HttpError } from './http/HttpError';
import { answerIdentityPage } from './http/identityPage';
import { answerInstagramPage } from './http/instagramPage';
import { isLocal } from './http/isLocal';
import { answerJoinPage } from './http/joinPage';
import { answerJoinList, sendSharedList } from './http/listPages';
import { sendMedia } from './http/media';
import { answerPayoutPage } from './http/payoutPage';
import { RealtimeServer } from './http/RealtimeServer';
import { answerReferralPage, REFERRAL_PAGE } from './http/referralPage';
import { answerResetPassword } from './http/resetPasswordPage';
import { sendReturnPage } from './http/returnPage';
import { sendTile } from './http/tiles';
import { isTour, sendTourPage } from './http/tourPage';
import { sendUpdate } from './http/updateService';
import { answerUpload } from './http/uploads';
import { sendWebPage } from './http/webPage';
import { INSTAGRAM_CONSENT_PAGE, INSTAGRAM_RETURN_PAGE } from './instagram/instagramAccounts';
import { createMarketplace, type Marketplace, type MarketplaceOptions } from './marketplace';
import { paths } from './paths';
import { answerPlaces } from './places/answerPlaces';
import { IDENTITY_PAGE } from './verification/identityChecks';
import { answerForecast } from './weather/answerForecast';

/** Room for pictures sent as text inside an operation. */
const MAX_OPERATION_BYTES = 64 * MEGABYTE;

const TICK_MS = 500;

const RETURN_PAGES: string[] = [INSTAGRAM_RETURN_PAGE, PAYOUT_RETURN_PAGE];

export interface SandboxOptions {
  /** 0 takes any free port. */
  port: number;
  now?: MarketplaceOptions['now'];
  isTerse?: MarketplaceOptions['isTerse'];
  /** Serves every path that is not the sandbox's. */
  fallback?: {
    request(request: IncomingMessage, response: ServerResponse): void;
    upgrade?(request: IncomingMessage, socket: Duplex, head: Buffer): void;
  };
}

export interface Sandbox {
  /** No trailing slash. */
  url: string;
  marketplace: Marketplace;
  /** While down, the marketplace hangs up on everybody; the fallback and the switches still serve. */
  setDown(down: boolean): void;
  /** Back to how it started: up, a fresh world, no sessions, faults or uploads. */
  reset(): void;
  close(): Promise<void>;
}

/** Rejects with the listen error (`code` "EADDRINUSE") when the port is taken. */
export async function startSandbox({ port, now, isTerse, fallback }: SandboxOptions): Promise<Sandbox> {
  let isDown = false;
  const marketplace = createMarketplace({ now, isTerse });
  const realtime = new RealtimeServer(marketplace.channels);
  // Responses that going down or a reset must cut. Those of the switches and the fallback never
  // enter, so the request that asks for a reset still gets its answer.
  const underWay = new Set<ServerResponse>();

  let ticking: NodeJS.Timeout | undefined;

  /** Brings what needs no request, for as long as there is any. */
  function keepTicking(): void {
    // One timer at most, and none once the server has closed or nothing is pending. A later API
    // operation can start it again.
    if (ticking || !server.listening || !marketplace.isStirring()) return;
    // A chain of single timers rather than an interval, so each step asks anew whether there is
    // more to bring. `unref` keeps it from holding the process open.
    ticking = setTimeout(() => {
      ticking = undefined;
      marketplace.settle();
      keepTicking();
    }, TICK_MS).unref();
  }

  function hangUp(): void {
    for (const response of underWay) response.destroy();
    realtime.dropAll();
  }

  function setDown(down: boolean): void {
    isDown = down;
    if (down) hangUp();
  }

  function reset(): void {
    hangUp();
    isDown = false;
    marketplace.reset();
  }

  async function answerApi(request: IncomingMessage, address: URL, path: string): Promise<Reply> {
    // "/us/graphql" gives "us" and no rest; "/au/rest/photos" gives "au" and "/photos". A miss
    // gives null, hence the empty list, and ends as a 404.
    const [, endpoint, rest] = /^\/(us|au)(?:\/graphql|\/rest(\/.*))$/.exec(path) ?? [];
    if (!endpoint) throw new HttpError(404, 'There is no such endpoint.');
    const caller = { region: endpoint as Region, origin: `http://${request.headers.host}` };
    if (rest) return answerUpload({ marketplace, request, ...caller, path: rest, address });
    requireMethod(request, 'POST');
    const body = await readJsonText(request, MAX_OPERATION_BYTES);
    const answer = await marketplace.answer({ ...caller, headers: request.headers as RequestHeaders, body });
    // Comes after the answer, because the operation may itself have created what is still to
    // happen.
    keepTicking();
    return answer;
  }

  async function answerCardService(request: IncomingMessage, address: URL, path: string): Promise<Reply> {
    const { method = 'GET' } = request;
    const sent = String(await readBody(request, MEGABYTE));
    return answerCards(marketplace, {
      method,
      path,
      headers: request.headers as RequestHeaders,
      form: new URLSearchParams(method === 'GET' ? address.search : sent),
    });
  }

  async function route(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!isLocal(request))
      throw new HttpError(403, 'The sandbox answers only its own pages on this machine.');
    const { address, area, path } = locate(request);
    if (!area) {
      if (!fallback) throw new HttpError(404, 'There is nothing here.');
      return fallback.request(request, response);
    }
    // Ahead of the check below, or nothing could bring the sandbox up again over HTTP.
    if (area === paths.control) {
      return sendReply(response, await answerControl({ marketplace, setDown, reset }, request, path));
    }
    if (isDown) return void response.destroy();
    underWay.add(response);
    // `close` comes after a finished answer as well as a broken one, so the set holds only open
    // responses.
    response.on('close', () => underWay.delete(response));

    if (area === paths.api) return sendReply(response, await answerApi(request, address, path));
    if (area === paths.cards) return sendReply(response, await answerCardService(request, address, path));
    if (area === paths.realtime) throw new HttpError(426, 'Open a WebSocket here.');
    if (address.pathname === RESET_PAGE) {
      return answerResetPassword(marketplace, request, response, address.searchParams.get('token'));
    }
    if (address.pathname === PAYOUT_PAGE) {
      return answerPayoutPage(marketplace, request, response, address.searchParams);
    }
    if (address.pathname === REFERRAL_PAGE) {
      return answerReferralPage(marketplace, request, response, address.searchParams);
    }
    if (address.pathname === JOIN_PAGE) {
      return answerJoinPage(marketplace, request, response, address.searchParams);
    }
    if (address.pathname === JOIN_LIST_PAGE) {
      return answerJoinList(marketplace, request, response, address.searchParams);
    }
    if (area === paths.favorites) return sendSharedList(request, response, marketplace.world, path);
    if (address.pathname === IDENTITY_PAGE) {
      return answerIdentityPage(marketplace, request, response, address.searchParams);
    }
    if (address.pathname === INSTAGRAM_CONSENT_PAGE) {
      return answerInstagramPage(marketplace, request, response, address.searchParams);
    }
    // From here on only reading is possible; a page that has to take a POST must be handled above.
    requireMethod(request, 'GET', 'HEAD');
    if (RETURN_PAGES.includes(address.pathname)) return sendReturnPage(response);
    if (isTour(address.pathname)) return sendTourPage(response, marketplace.world, address.pathname);
    // Has to come before the next line, which takes everything else in the same area.
    if (area === paths.web && isCalendarFile(path)) return sendCalendarFile(response, marketplace, path);
    if (area === paths.web) return sendWebPage(response, path);
    if (area === paths.tiles) return sendTile(response, path);
    if (area === paths.updates) return sendUpdate(response, marketplace.world, path);
    if (area === paths.weather) {
      return sendReply(response, answerForecast(path, address.searchParams, marketplace.now()));
    }
    if (area === paths.places) {
      return sendReply(response, await answerPlaces(marketplace, path, address.searchParams));
    }
    // An area that no branch above has taken ends up here, so a newly added one is treated as
    // media until it gets its own branch.
    return sendMedia(request, response, address, uploadedFilesOf(marketplace.world));
  }

  const server = createServer((request, response) => {
    // `route` is async, so whatever it throws arrives here; uncaught, a rejection would by default
    // end the Node process.
    route(request, response).catch((error: unknown) => sendFailure(response, error));
  });

  server.on('upgrade', (request, socket, head) => {
    // A socket error with no listener would be thrown and take the process down.
    socket.on('error', () => socket.destroy());
    const { area, path } = locate(request);
    if (!isLocal(request)) socket.destroy();
    else if (area === paths.realtime && !isDown) realtime.accept(request, socket, head, path);
    else if (!area && fallback?.upgrade) fallback.upgrade(request, socket, head);
    else socket.destroy();
  });

  // The server itself loses sight of a connection once it is upgraded.
  const connections = new Set<Duplex>();
  server.on('connection', (socket) => {
    connections.add(socket);
    socket.on('close', () => connections.delete(socket));
  });

  async function close(): Promise<void> {
    // Closing first stops new connections, but its callback waits for the open ones, so those are
    // destroyed next and the wait comes last. `server.listening` is false from here, which keeps a
    // late answer from starting the timer again.
    const closed = new Promise((resolve) => server.close(resolve));
    for (const socket of connections) socket.destroy();
    marketplace.faults.clear();
    clearTimeout(ticking);
    await closed;
  }

  // `once` rejects when the server emits `error` first, which is how a taken port reaches the
  // caller.
  await once(server.listen(port, '127.0.0.1'), 'listening');
  // Read only now, as port 0 becomes a real number when listening starts.
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return { url, marketplace, setDown, reset, close };
}

/** Which of the sandbox's areas a request is for, if any, and its path inside that area. */
function locate({ url = '' }: IncomingMessage) {
  // The host is a filler, since `URL` needs one. A target that doesn't start with a slash, such as
  // "*", counts as "/".
  const address = new URL(`http://sandbox${url.startsWith('/') ? url : '/'}`);
  // The slash added to both sides makes whole segments match: "/api" and "/api/us" belong to
  // "/api", "/apiary" doesn't.
  const area = Object.values(paths).find((each) => `${address.pathname}/`.startsWith(`${each}/`));
  // "/api/us/graphql" becomes "/us/graphql"; without an area, `slice(undefined)` keeps the whole
  // path.
  return { address, area, path: address.pathname.slice(area?.length) };
}

function sendFailure(response: ServerResponse, error: unknown): void {
  // A broken connection is played by sending nothing at all, not even a status.
  if (error instanceof BrokenConnection) return void response.destroy();
  if (!(error instanceof HttpError)) console.error('The sandbox failed to answer:', error);
  const { status, message } = error instanceof HttpError ? error : new HttpError(500, 'The sandbox failed.');
  // Once headers are out the status can't change, so cutting the connection is the only sign of
  // failure left.
  if (response.headersSent) response.destroy();
  else sendReply(response, reply(status, { statusCode: status, message }));
}
