/*
 * A message written by the host must mark the guest's chat tab through the realtime connection,
 * also after that connection was lost. One test runs with three kinds of interruption, and each
 * time it waits for a new subscription before it adds the message. The request log tells when the
 * first connection is under way. A last test checks that the realtime library is absent for a
 * visitor who is signed out.
 */
import type { Page } from 'playwright-core';
import { demoUser } from '../sandbox/data/lookups';
import { addMessage } from '../sandbox/messages/addMessage';
import { messagesOf } from '../sandbox/messages/Message';
import type { Sandbox } from '../sandbox/startSandbox';
import { openApp } from './support/openApp';
import { see } from './support/see';

/**
 * The exact name matters: a loose "Chat" would match "Chat, unread" as well.
 */
const chatTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

function readEverything({ marketplace }: Sandbox) {
  // Fills in just the missing times, so the tab starts without a mark and messages that were read
  // before keep their time.
  for (const message of messagesOf(marketplace.world)) message.readAt ??= message.at;
}

/** Settles when the realtime service next accepts a channel, on a connection opened from now on. */
const nextSubscription = (page: Page) =>
  new Promise<void>((resolve) =>
    page.on('websocket', (socket) =>
      socket.on('framereceived', ({ payload }) => payload.includes('subscription_succeeded') && resolve()),
    ),
  );

// Each row holds the end of the test's title and the interruption to run. The first row adds
// nothing to the title.
test.each<[string, (page: Page, sandbox: Sandbox) => Promise<unknown>]>([
  ['', (page) => page.reload()],
  [
    ', also after an outage',
    async (page, sandbox) => {
      sandbox.setDown(true);
      const attempt = await page.waitForEvent('websocket');
      // The attempt may have failed before this line is reached, and then its error would not come
      // again. So the error is awaited only while the socket is still open.
      if (!attempt.isClosed()) await attempt.waitForEvent('socketerror');
      sandbox.setDown(false);
    },
  ],
  [
    ', also when the app has started during an outage',
    async (page, sandbox) => {
      sandbox.setDown(true);
      await page.reload();
      await see(page, /^We can't reach Lagunex/);
      sandbox.setDown(false);
    },
  ],
])('a message from the host marks the chat tab%s', async (_, interrupt) => {
  const { page, sandbox } = await openApp({ as: 'guest', before: readEverything });
  const { marketplace } = sandbox;
  const { world, requests } = marketplace;
  await see(page, 'For You');
  const isConnected = () =>
    requests.some(({ operationName }) => operationName === 'authorizeRealtimeChannel');
  // Without this wait the interruption could come before there is a connection to interrupt.
  while (!isConnected()) await page.waitForTimeout(50);

  // Listening starts before the interruption, so that a quick reconnection is not missed.
  await Promise.all([nextSubscription(page), interrupt(page, sandbox)]);
  await chatTab(page, 'Chat').waitFor();
  // Added after the new subscription and after the tab has shown its plain name, so the mark seen
  // below comes from this message.
  addMessage(world, {
    senderId: demoUser(world, 'host').id,
    receiverId: demoUser(world, 'guest').id,
    text: 'The gate is open!',
    at: marketplace.now(),
  });
  marketplace.settle();

  await chatTab(page, 'Chat, unread').waitFor();
});

test('a visitor who is signed out does not fetch the realtime library', async () => {
  const { page } = await openApp();
  await see(page, 'Escape Locally.');
  expect(await page.evaluate(() => 'Pusher' in window)).toBe(false);
});
