/*
 * Serves the page of a referral link. The query names the referrer by ref and the kind of
 * invitation by r. answerInvitation handles the form and calls back either for the invitation,
 * with a refusal if there was one, or for the join, whose user goes on to the welcome page. The
 * same invitedTo goes into the wording and the account, so the two agree.
 */
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import type { User } from '../data/User';
import type { Marketplace } from '../marketplace';
import { paths } from '../paths';
import { joinByReferral, type Newcomer, ownerOfToken } from '../referrals/joinByReferral';
import type { Referral } from '../referrals/Referral';
import {
  answerInvitation,
  giftFor,
  INVITATION_STYLE,
  LOST_INVITATION,
  writeForm,
  writeSteps,
} from './invitationForm';
import { escapeHtml } from './webPage';

export const REFERRAL_PAGE = `${paths.web}/referral`;

const STYLE = `${INVITATION_STYLE}
  .gift { position: relative; max-width: 340px; margin: 8px auto 0; color: #FF7A45; }
  .gift svg { height: auto; margin: 0; }
  .gift strong { position: absolute; top: 15%; right: 15%; color: #fff; font-size: 32px; font-weight: 800;
    line-height: 1; transform: rotate(-4deg); }
  .from { display: flex; gap: 14px; align-items: center; margin: 12px 0; color: #12283A; }
  .from img { flex: none; width: 56px; height: 56px; border: 3px solid #FFC53D; border-radius: 50%;
    object-fit: cover; }`;

/** Where a referral link leads: whoever was invited opens an account there. */
export const answerReferralPage = (
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  query: URLSearchParams,
) =>
  answerInvitation(marketplace, request, response, STYLE, (context, newcomer) => {
    const referrer = ownerOfToken(context.world, query.get('ref') ?? '');
    // Without a referrer there is nobody to name in the invitation or to hand to joinByReferral,
    // so neither callback is offered.
    if (!referrer) return LOST_INVITATION;
    // Only an exact h invites a host; a missing or different r falls back to a guest.
    const invitedTo = query.get('r') === 'h' ? 'HOST' : 'GUEST';
    return {
      invite: (refusal) => invitation(referrer, invitedTo, newcomer, refusal),
      join: () => welcome(joinByReferral(referrer, invitedTo, newcomer, context), invitedTo),
    };
  });

function invitation(referrer: User, invitedTo: Referral['invitedTo'], typed: Newcomer, refusal?: string) {
  const gift = giftFor(referrer);
  // Both wordings are built and invitedTo picks one, so another kind of invitation would need its
  // own entry here.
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
  // Either may be empty: the picture is then left out, and the name reads "A friend". After a
  // refusal the gift card goes too, which brings the form further up.
  const { avatarPath, firstName } = referrer;
  return {
    title,
    body: `
      <p class="from">${avatarPath ? `<img src="${escapeHtml(avatarPath)}" alt="">` : ''}
        <span><strong>${escapeHtml(firstName || 'A friend')}</strong> ${words}</span></p>
      ${refusal ? '' : giftCard(gift)}
      ${writeForm(typed, { refusal, buttons: `<button>${button}</button>` })}`,
  };
}

/**
 * The gift is worked out for the user who joined, whereas the invitation showed the one for the
 * referrer.
 */
function welcome(user: User, invitedTo: Referral['invitedTo']) {
  const next = invitedTo === 'HOST' ? 'List your space. It takes 5 minutes.' : 'Find a pool, and dive in.';
  return {
    title: `Welcome, ${user.firstName}!`,
    body: `
      ${giftCard(giftFor(user))}
      <h2>Your ${giftFor(user)} credit is waiting in the app</h2>
      ${writeSteps(user, next)}`,
  };
}

/** The card that the app shows to whoever sends it. */
const DRAWING = join(__dirname, '../../scripts/pictures/drawings/promo-card.svg');

/**
 * The drawing becomes part of the page, where the .gift svg rule reaches it and the amount can lie
 * over it. It is read from disk at each call, so a changed drawing shows without a restart.
 */
const giftCard = (amount: string) =>
  `<div class="gift">${readFileSync(DRAWING, 'utf8')}<strong>${escapeHtml(amount)}</strong></div>`;
