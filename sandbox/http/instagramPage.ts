import type { IncomingMessage, ServerResponse } from 'node:http';
import { giveConsent, INSTAGRAM_RETURN_PAGE } from '../instagram/instagramAccounts';
import type { Marketplace } from '../marketplace';
import { requireMethod } from './exchange';
import { escapeHtml, sendPage } from './webPage';

const SITE = 'Instagram';
const USER_NAME = /^[a-z0-9._]{1,30}$/i;
const SUGGESTED_NAME = 'sunny.side.pool';
const QUIET = '.quiet { margin: 0; background: none; color: #0A72C9; }';

/** Stands in for Instagram: whoever opens it says whose photos the marketplace may show, or that it may not. */
export function answerInstagramPage(
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  query: URLSearchParams,
): void {
  requireMethod(request, 'GET');
  const redirectUri = query.get('redirect_uri') ?? '';
  const username = query.get('username')?.trim().replace(/^@/, '');
  const sendBack = (answer: string) =>
    response.writeHead(302, { location: `${redirectUri}?${answer}` }).end();

  // As Instagram does, it sends people back to the known address alone.
  if (redirectUri !== `http://${request.headers.host}${INSTAGRAM_RETURN_PAGE}`) {
    const body = '<aside>Its return address is not the one that it has registered.</aside>';
    sendPage(response, { status: 400, site: SITE, title: 'This app is not known here', body });
  } else if (query.get('answer') === 'no') {
    sendBack('error=access_denied&error_reason=user_denied');
  } else if (username && USER_NAME.test(username)) {
    // Instagram, too, puts these two signs after its code.
    sendBack(`code=${giveConsent(marketplace.world, username, redirectUri, marketplace.now())}#_`);
  } else {
    const body = form(redirectUri, username);
    sendPage(response, { site: SITE, title: 'Share your photos with Lagunex?', body, style: QUIET });
  }
}

// The app shows this page in a frame without an origin, from where a form that posts would be refused.
const form = (redirectUri: string, refusedName?: string) => `
  <aside><strong>This is a sandbox.</strong> It asks for no password, and any name will do.</aside>
  <form>
    <input type="hidden" name="redirect_uri" value="${escapeHtml(redirectUri)}">
    <label for="username">Your user name</label>
    <input id="username" name="username" autocapitalize="none" autocomplete="off" spellcheck="false"
      value="${escapeHtml(refusedName ?? SUGGESTED_NAME)}">
    ${refusedName === undefined ? '' : '<p role="alert">A name has up to 30 letters, digits, dots and underscores.</p>'}
    <button>Allow</button>
    <button name="answer" value="no" class="quiet">Not now</button>
  </form>`;
