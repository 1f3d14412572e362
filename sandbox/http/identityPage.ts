/*
 * Serves a pretend identity check behind a link whose token stands for one user. A GET without an
 * answer shows a form, whose buttons send the token back together with an answer. That second GET
 * uses up the link, records the answer for the user and tells the outcome. A token that is
 * unknown, used or expired gets a 410 page instead.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { IdentityAnswer, User } from '../data/User';
import type { Marketplace } from '../marketplace';
import { identityLinksOf, recordIdentityCheck } from '../verification/identityChecks';
import { requireMethod } from './exchange';
import { escapeHtml, sendPage } from './webPage';

/**
 * The buttons, the test for a valid answer and the closing page all draw on this table, so a new
 * IdentityAnswer needs an entry here, and gets all three with it.
 */
const outcomes: Record<IdentityAnswer, { choice: string; title: string; text: string }> = {
  VERIFIED: {
    choice: 'Use my ID',
    title: "You're verified",
    text: 'Thank you. Your document and your face match.',
  },
  PENDING: {
    choice: 'Use an ID that takes a while',
    title: 'We are looking at your ID',
    text: 'This can take up to 30 minutes. You need not wait here.',
  },
  FAILED: {
    choice: 'Use a blurry photo',
    title: "We couldn't read your ID",
    text: 'Please try again with a sharp photo in good light.',
  },
  UNDER_AGE: {
    choice: 'Use the ID of a minor',
    title: 'You must be 18 or older',
    text: 'The birthday on this document is less than 18 years ago.',
  },
};

/**
 * With `in` instead of hasOwn, an inherited name such as toString would pass as an answer.
 */
const isAnswer = (text: string | null): text is IdentityAnswer =>
  text !== null && Object.hasOwn(outcomes, text);

/** Stands in for the verification service: whoever opens it chooses what the check finds. */
export function answerIdentityPage(
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  query: URLSearchParams,
): void {
  requireMethod(request, 'GET');
  sendPage(response, { site: 'Lagunex identity check', ...pageFor(marketplace, query) });
}

function pageFor({ world, now }: Marketplace, query: URLSearchParams) {
  const token = query.get('token') ?? '';
  const answer = query.get('answer');
  const links = identityLinksOf(world);
  const link = links.get(token);
  // At the very moment of expiresAt the link is already over, as the comparison is strict. A link
  // whose user is not in the world counts as expired too.
  const user = link && link.expiresAt > now() && world.users.find(({ id }) => id === link.userId);

  if (!user) {
    const body = '<aside>A link is for one check, and lasts an hour. Start a new one in the app.</aside>';
    return { status: 410, title: 'This link has expired', body };
  }
  // Showing the form leaves the link in place, so the page can be reloaded, and an unknown answer
  // just brings the form back.
  if (!isAnswer(answer)) return { title: 'Show us your ID', body: form(user, token) };
  links.delete(token);
  recordIdentityCheck(user, answer, now());
  const { title, text } = outcomes[answer];
  return { title, body: `<aside>${text}</aside><p>Go back to the app to go on.</p>` };
}

// The app shows this page in a frame without an origin, from where a form that posts would be refused.
const form = ({ firstName, lastName }: User, token: string) => `
  <aside><strong>This is a sandbox.</strong> It asks for no document, so choose what it finds.</aside>
  <p>For ${escapeHtml(`${firstName} ${lastName}`)}</p>
  <form><input type="hidden" name="token" value="${token}">${Object.entries(outcomes)
    .map(([answer, { choice }]) => `<button name="answer" value="${answer}">${choice}</button>`)
    .join('')}</form>`;
