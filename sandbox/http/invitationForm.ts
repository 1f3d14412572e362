import type { IncomingMessage, ServerResponse } from 'node:http';
import { WEAK_PASSWORD } from '../accounts/credentials';
import { attempt, type Context } from '../context';
import { countries } from '../data/countries';
import type { User } from '../data/User';
import type { Marketplace } from '../marketplace';
import { paths } from '../paths';
import type { Newcomer } from '../referrals/joinByReferral';
import { milestones } from '../referrals/milestones';
import { MEGABYTE, readBody, requireMethod } from './exchange';
import { escapeHtml, type Page, sendPage } from './webPage';

// Shared by the pages on which an invited person joins: a friend, a booking's guest, a list's collaborator.

export const INVITATION_STYLE = `
  header { background: linear-gradient(160deg, #FF8A4C, #FFC53D); color: #0B3558; }
  header p { color: inherit; }
  header path:first-child { fill: #3FD0EE; opacity: 1; }
  main { text-wrap: pretty; }
  h1, h2 { text-wrap: balance; }
  form { grid-template-columns: 1fr 1fr; }
  form > * { grid-column: 1 / -1; }
  form label.half { grid-column: auto; }
  label input { margin-top: 4px; font-weight: 400; }
  small { color: #3F586D; }
  small a { padding: 0; }
  ol, ul { margin: 0; padding-left: 24px; }
  li { padding: 6px 0; overflow-wrap: anywhere; }
  .go { display: block; margin: 24px 0 40px; padding: 14px 16px; border-radius: 99px; background: #0A72C9;
    color: #fff; text-align: center; }`;

export const LOST_INVITATION = {
  status: 404,
  title: "We can't find this invitation",
  body: `<aside>Part of the link may have got lost on its way. Ask your friend to send it once more.</aside>
    <a class="go" href="/">Look around Lagunex</a>`,
};

const fields: [key: keyof Newcomer, label: string, attributes: string][] = [
  ['firstName', 'First name', 'autocomplete="given-name"'],
  ['lastName', 'Last name', 'autocomplete="family-name"'],
  ['email', 'Email', 'type="email" autocomplete="email"'],
  ['password', 'Password', 'type="password" autocomplete="new-password"'],
];

interface Invitation {
  /** The page with the form, which tells why the last try was refused. */
  invite(refusal?: string): Page;
  join(): Page;
}

/** Shows an invitation, or what came of joining. Where there is nothing to join, `find` gives the page that says so. */
export async function answerInvitation(
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  style: string,
  find: (context: Context, typed: Newcomer, sent: URLSearchParams) => Invitation | Page,
): Promise<void> {
  requireMethod(request, 'GET', 'POST');
  const sent = new URLSearchParams(String(await readBody(request, MEGABYTE)));
  const { context } = marketplace.authenticate({ region: 'us', headers: {} });
  const found = find(context, readNewcomer(sent), sent);
  const answer = () => {
    if (!('join' in found)) return found;
    if (request.method === 'GET') return found.invite();
    return attempt(found.join, (refusal) => ({ ...found.invite(refusal), status: 422 }));
  };
  sendPage(response, { style, ...answer() });
}

function readNewcomer(sent: URLSearchParams): Newcomer {
  const read = (key: keyof Newcomer) => sent.get(key) ?? '';
  return {
    firstName: read('firstName'),
    lastName: read('lastName'),
    email: read('email'),
    password: read('password'),
  };
}

/** With what was typed before, the password aside, and why it was refused. */
export function writeForm(
  typed: Newcomer,
  { buttons, hint = '', refusal }: { buttons: string; hint?: string; refusal?: string },
): string {
  const inputs = fields.map(([key, label, attributes]) => {
    const value = key === 'password' ? '' : escapeHtml(typed[key]);
    const isHalf = key === 'firstName' || key === 'lastName';
    return `<label${isHalf ? ' class="half"' : ''}>${label}
      <input name="${key}" ${attributes} value="${value}" required></label>`;
  });
  return `<form method="post">
    ${refusal ? `<p role="alert">${escapeHtml(refusal)}</p>` : ''}
    ${inputs.join('')}
    <small>${WEAK_PASSWORD} ${hint}</small>
    ${buttons}
    <small>By joining you agree to our <a href="${paths.web}/terms">Terms</a> and
      <a href="${paths.web}/privacy">Privacy Policy</a>.</small>
  </form>`;
}

/** What a newcomer does next in the app. `last` is the final step, and `link` what the app opens with. */
export const writeSteps = ({ email }: User, last: string, link = ''): string => `
  <ol>
    <li>Open Lagunex and choose “Continue with email”.</li>
    <li>Sign in as <strong>${escapeHtml(email)}</strong>.</li>
    <li>${last}</li>
  </ol>
  <a class="go" href="/${link && `?link=${encodeURIComponent(link)}`}">Open Lagunex</a>`;

/** What a newcomer gets, in the money of who invited them. */
export const giftFor = ({ country }: User): string =>
  new Intl.NumberFormat('en-US', {
    style: 'currency',
    currency: countries[country].currency,
    currencyDisplay: 'narrowSymbol',
    maximumFractionDigits: 0,
  }).format(milestones.welcome.payout / 100);
