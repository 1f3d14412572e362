/*
 * Changes a password by the token of a reset link. The link is checked first for both methods;
 * then a GET shows the form, while a POST either shows it again for a weak password or saves the
 * new one and uses up the reset.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { isStrong, WEAK_PASSWORD } from '../accounts/credentials';
import { passwordResetsOf } from '../accounts/passwordResets';
import type { Marketplace } from '../marketplace';
import { MEGABYTE, readBody, requireMethod } from './exchange';
import { escapeHtml, sendPage } from './webPage';

/** Where a reset link leads: a form that posts the new password to its own address. */
export async function answerResetPassword(
  marketplace: Marketplace,
  request: IncomingMessage,
  response: ServerResponse,
  token: string | null,
): Promise<void> {
  requireMethod(request, 'GET', 'POST');
  // Runs for a GET as well, where the result goes unused.
  const posted = new URLSearchParams(String(await readBody(request, MEGABYTE))).get('password') ?? '';
  const { world, now } = marketplace.authenticate({ region: 'us', headers: {} }).context;
  const resets = passwordResetsOf(world);
  // Resets are kept by user id, so the users are searched for the one whose reset has this token
  // and time left.
  const user = world.users.find(({ id }) => {
    const reset = resets.get(id);
    return reset && reset.token === token && reset.expiresAt > now();
  });

  if (!user) {
    const body = '<aside>A link works once, and for an hour. Ask for a new one in the app.</aside>';
    return sendPage(response, { status: 410, title: 'This link has expired', body });
  }
  if (request.method === 'GET') return sendForm(response, user.email);
  // The reset stays in place, so the same link serves for another try.
  if (!isStrong(posted)) return sendForm(response, user.email, { isRefused: true });

  user.password = posted;
  // This is what makes a link work once: the next lookup finds no reset for the user.
  resets.delete(user.id);
  const body = '<aside>Go back to the app and sign in with your new password.</aside>';
  sendPage(response, { title: 'Your password is changed', body });
}

function sendForm(response: ServerResponse, email: string, { isRefused = false } = {}): void {
  sendPage(response, {
    status: isRefused ? 422 : 200,
    title: 'Choose a new password',
    body: `<form method="post">
      <label for="password">New password for ${escapeHtml(email)}</label>
      <input id="password" name="password" type="password" autocomplete="new-password" required autofocus>
      <p${isRefused ? ' role="alert"' : ''}>${WEAK_PASSWORD}</p>
      <button>Save password</button>
    </form>`,
  });
}
