import type { IncomingMessage, ServerResponse } from 'node:http';
import { WEAK_PASSWORD } from '../accounts/credentials';
import { Refusal } from '../context';
import { countries } from '../data/countries';
import type { User } from '../data/User';
import type { Marketplace } from '../marketplace';
import { paths } from '../paths';
import { joinByReferral, type Newcomer, ownerOfToken } from '../referrals/joinByReferral';
import { milestones } from '../referrals/milestones';
import type { Referral } from '../referrals/Referral';
import { MEGABYTE, readBody, requireMethod } from './exchange';
import { GIFT_STYLE, giftCard } from './giftCard';
import { escapeHtml, sendPage } from './webPage';

export const REFERRAL_PAGE = `${paths.web}/referral`;

const STYLE = `${GIFT_STYLE}
  header { background: linear-gradient(160deg, #FF8A4C, #FFC53D); color: #0B3558; }
  header p { color: inherit; }
  header path:first-child { fill: #3FD0EE; opacity: 1; }
  .from { display: flex; gap: 14px; align-items: center; margin: 12px 0; color: #12283A; }
  .from img { flex: none; width: 56px; height: 56px; border: 3px solid #FFC53D; border-radius: 50%;
    object-fit: cover; }
  form { grid-template-columns: 1fr 1fr; }
  form > * { grid-column: 1 / -1; }
  form label.half { grid-column: auto; }
  label input { margin-top: 4px; font-weight: 400; }
  small { color: #3F586D; }
  small a { padding: 0; }
  ol { margin: 0; padding-left: 24px; }
  li { padding: 6px 0; overflow-wrap: anywhere; }
  .go { display: block; margin: 24px 0 40px; padding: 14px 16px; border-radius: 14px; background: #0A72C9;
    color: #fff; text-align: center; }`;

const LOST = {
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

/** Where a referral link leads: whoever was invited opens an account there. */
export async function answerReferralPage(
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  query: URLSearchParams,
): Promise<void> {
  requireMethod(request, 'GET', 'POST');
  const sent = new URLSearchParams(String(await readBody(request, MEGABYTE)));
  const { context } = marketplace.authenticate({ region: 'us', headers: {} });
  const referrer = ownerOfToken(context.world, query.get('ref') ?? '');
  const invitedTo = query.get('r') === 'h' ? 'HOST' : 'GUEST';
  const read = (key: keyof Newcomer) => sent.get(key) ?? '';
  const newcomer = {
    firstName: read('firstName'),
    lastName: read('lastName'),
    email: read('email'),
    password: read('password'),
  };

  function answer() {
    if (!referrer) return LOST;
    if (request.method === 'GET') return invitation(referrer, invitedTo, newcomer);
    try {
      return welcome(joinByReferral(referrer, invitedTo, newcomer, context), invitedTo);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return { status: 422, ...invitation(referrer, invitedTo, newcomer, error.message) };
    }
  }
  sendPage(response, { style: STYLE, ...answer() });
}

const giftFor = ({ country }: User) =>
  new Intl.NumberFormat('en-US', {
    style: 'currency',
    currency: countries[country].currency,
    currencyDisplay: 'narrowSymbol',
    maximumFractionDigits: 0,
  }).format(milestones.welcome.payout / 100);

function invitation(referrer: User, invitedTo: Referral['invitedTo'], typed: Newcomer, refusal?: string) {
  const gift = giftFor(referrer);
  const { title, words, button } = {
    GUEST: {
      title: `${gift} for your first dip`,
      words: 'invites you to Lagunex: private pools, courts and hot tubs near you, by the hour.',
      button: `Join and get ${gift}`,
    },
    HOST: {
      title: 'Your place could be the place to be',
      words: `thinks that people would love your pool, court or yard. Listing it is free, you set the price, and here is ${gift} for a dip of your own.`,
      button: 'Join as a host',
    },
  }[invitedTo];
  const { avatarPath, firstName } = referrer;
  const inputs = fields.map(([key, label, attributes]) => {
    const value = key === 'password' ? '' : escapeHtml(typed[key]);
    return `<label${key.endsWith('Name') ? ' class="half"' : ''}>${label}<input name="${key}" ${attributes} value="${value}" required></label>`;
  });
  return {
    title,
    body: `
      <p class="from">${avatarPath ? `<img src="${escapeHtml(avatarPath)}" alt="">` : ''}
        <span><strong>${escapeHtml(firstName || 'A friend')}</strong> ${words}</span></p>
      ${refusal ? '' : giftCard(gift)}
      <form method="post">
        ${refusal ? `<p role="alert">${escapeHtml(refusal)}</p>` : ''}
        ${inputs.join('')}
        <small>${WEAK_PASSWORD}</small>
        <button>${button}</button>
        <small>By joining you agree to our <a href="${paths.web}/terms">Terms</a> and
          <a href="${paths.web}/privacy">Privacy Policy</a>.</small>
      </form>`,
  };
}

function welcome(user: User, invitedTo: Referral['invitedTo']) {
  const next = invitedTo === 'HOST' ? 'List your space. It takes 5 minutes.' : 'Find a pool, and dive in.';
  return {
    title: `Welcome, ${user.firstName}!`,
    body: `
      ${giftCard(giftFor(user))}
      <h2>Your ${giftFor(user)} credit is waiting in the app</h2>
      <ol>
        <li>Open Lagunex and choose “Continue with email”.</li>
        <li>Sign in as <strong>${escapeHtml(user.email)}</strong>.</li>
        <li>${next}</li>
      </ol>
      <a class="go" href="/">Open Lagunex</a>`,
  };
}
