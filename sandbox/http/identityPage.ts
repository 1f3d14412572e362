import type { IncomingMessage, ServerResponse } from 'node:http';
import type { IdentityAnswer } from '../data/User';
import type { Marketplace } from '../marketplace';
import { identityLinksOf, recordIdentityCheck } from '../verification/identityChecks';
import { MEGABYTE, readBody, requireMethod } from './exchange';
import { escapeHtml, sendPage } from './webPage';

const SITE = 'Lagunex identity check';

const outcomes: Record<IdentityAnswer, { choice: string; title: string; text: string }> = {
  VERIFIED: {
    choice: 'Use my ID',
    title: "You're verified",
    text: 'Thank you. Your document and your face match.',
  },
  PENDING: {
    choice: 'Use an ID that takes a closer look',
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

const isAnswer = (text: string | null): text is IdentityAnswer =>
  text !== null && Object.hasOwn(outcomes, text);

/** Stands in for the verification service: whoever opens it chooses what the check finds. */
export async function answerIdentityPage(
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  token: string | null,
): Promise<void> {
  requireMethod(request, 'GET', 'POST');
  const posted = new URLSearchParams(String(await readBody(request, MEGABYTE))).get('answer');
  const { world, now } = marketplace;
  const links = identityLinksOf(world);
  const link = links.get(token ?? '');
  const user = link && link.expiresAt > now() && world.users.find(({ id }) => id === link.userId);

  if (!user) {
    const body = '<aside>A link is for one check, and lasts an hour. Start a new one in the app.</aside>';
    return sendPage(response, { status: 410, site: SITE, title: 'This link has expired', body });
  }
  if (!isAnswer(posted)) {
    return sendPage(response, {
      site: SITE,
      title: 'Show us your ID',
      body: `<aside><strong>This is a sandbox.</strong> It asks for no document, so choose what it finds.</aside>
        <p>For ${escapeHtml(`${user.firstName} ${user.lastName}`)}</p>
        <form method="post">${Object.entries(outcomes)
          .map(([answer, { choice }]) => `<button name="answer" value="${answer}">${choice}</button>`)
          .join('')}</form>`,
    });
  }
  links.delete(token ?? '');
  recordIdentityCheck(user, posted, now());
  const { title, text } = outcomes[posted];
  sendPage(response, {
    site: SITE,
    title,
    body: `<p>${text}</p><aside>Go back to the app to go on.</aside>`,
  });
}
