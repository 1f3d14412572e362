/*
 * Answers a payout link with one of three pages or a redirect. The token leads to the link, and
 * the link to the host who has its payout account; without a live link nothing else happens.
 * canBePaid then chooses between the dashboard and the set-up form, which comes back to the same
 * function with its answer and takes the account off the unfinished ones.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import {
  canBePaid,
  PAYOUT_RETURN_PAGE,
  payoutLinksOf,
  unfinishedPayoutAccountsOf,
} from '../accounts/payoutAccounts';
import { countries } from '../data/countries';
import { listingById } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { earningsOf, paidOutAt } from '../earnings/earnings';
import type { Marketplace } from '../marketplace';
import { paths } from '../paths';
import { requireMethod } from './exchange';
import { escapeHtml, sendPage } from './webPage';

const SITE = 'Lagunex payouts';
const BANK_ACCOUNT = 'Sandbox Savings, ending in 6789';
const PAYOUTS_SHOWN = 5;
const WAY_BACK = `<a href="${PAYOUT_RETURN_PAGE}">Return to Lagunex</a>`;

/** Stands in for the payment processor's pages: the set-up of a payout account, and then its dashboard. */
export function answerPayoutPage(
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  query: URLSearchParams,
): void {
  requireMethod(request, 'GET');
  const token = query.get('token') ?? '';
  // Called with empty headers just to reach the world and its clock; the host is found by the
  // token instead.
  const { world, now } = marketplace.authenticate({ region: 'us', headers: {} }).context;
  const link = payoutLinksOf(world).get(token);
  const host = link && world.users.find((user) => user.payoutAccountId === link.accountId);

  // An unknown token, an account that belongs to no user and a link past its time get the same
  // answer. At the very moment of expiresAt a link has already expired.
  if (!host || link.expiresAt <= now()) {
    const body = `<aside>A link works for an hour. Open a new one in the app.</aside><nav>${WAY_BACK}</nav>`;
    sendPage(response, { status: 410, site: SITE, title: 'This link has expired', body });
    return;
  }
  // Comes after the expiry check, so an old link connects nothing. The form submits by GET, which
  // replaces the query of the address; that is why it carries the token in a hidden field. A
  // repeated request finds nothing more to delete and redirects again.
  if (query.get('answer') === 'connect') {
    unfinishedPayoutAccountsOf(world).delete(link.accountId);
    response.writeHead(302, { location: PAYOUT_RETURN_PAGE }).end();
    return;
  }
  sendPage(response, {
    site: SITE,
    ...(canBePaid(world, host) ? dashboard(world, host, now()) : setUp(host, token)),
  });
}

// The app shows this page in a frame without an origin, from where a form that posts would be refused.
const setUp = ({ firstName, lastName }: User, token: string) => ({
  title: 'Get paid for your bookings',
  body: `<aside><strong>This is a sandbox.</strong> It moves no money, so a test account is filled in.</aside>
    <h2>Account holder</h2><p>${escapeHtml(`${firstName} ${lastName}`)}</p>
    <h2>Bank account</h2><p>${BANK_ACCOUNT}</p>
    <form>
      <input type="hidden" name="token" value="${escapeHtml(token)}">
      <button name="answer" value="connect">Connect this account</button>
    </form>
    <nav>${WAY_BACK}</nav>`,
});

function dashboard(world: World, host: User, now: Date) {
  const money = new Intl.NumberFormat('en-US', {
    style: 'currency',
    currency: countries[host.country].currency,
  });
  // filter returns a new array, so the sort leaves the order in earningsOf's result alone. The
  // sort has to come before the cut, or the five shown need not be the latest.
  const payouts = earningsOf(world, host.id, now)
    .completed.filter((earning) => paidOutAt(world, host.id, earning, now))
    .sort((one, other) => other.payOutAt.getTime() - one.payOutAt.getTime())
    .slice(0, PAYOUTS_SHOWN)
    .map(({ amount, payOutAt, listingId }) => {
      const { title, timeZone } = listingById(world, listingId);
      // The day is the one at the listing: a payout at 02:00 UTC on 2 May reads May 1 for a place
      // in New York.
      const day = payOutAt.toLocaleDateString('en-US', { dateStyle: 'medium', timeZone });
      // Amounts are in hundredths, so 12345 is shown as $123.45 for a host who is paid in dollars.
      return `<h2>${money.format(amount / 100)}</h2><p>${day} · ${escapeHtml(title)}</p>`;
    });

  return {
    title: 'Your payouts',
    body: `<aside><strong>You're connected.</strong> Your earnings go to ${BANK_ACCOUNT}.</aside>
      ${payouts.join('') || '<p>Your first payout will show here.</p>'}
      <nav>${WAY_BACK}<a href="${paths.web}/hc/en-us">Help Center</a></nav>`,
  };
}
