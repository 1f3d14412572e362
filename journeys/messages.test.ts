/*
 * Three journeys set a guest's page and a host's page side by side on one sandbox marketplace and
 * check that what one of them does reaches the other. The guest's page opens first and `openPhone`
 * supplies the host's, so both work on the same `world`. The steps go by visible labels and wait
 * for a result on one page before going on with the other. `world` gives the ids for the links
 * and, in the first journey, the booking and the ledger that must agree with the screens.
 */
import type { Page, WebSocketRoute } from 'playwright-core';
import { ledgerOf } from '../sandbox/booking/ledger';
import { BookingStatus } from '../sandbox/data/Booking';
import { demoUser } from '../sandbox/data/lookups';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { fill, press, see } from './support/see';

const now = '2031-07-02T12:10-07:00';

test('a guest asks, the host answers with a special offer, and the guest books it', async () => {
  const { page: guest, sandbox, openPhone } = await openApp({ as: 'guest', now });
  const { world } = sandbox.marketplace;
  await openLink(guest, `pooldetails/${demoUser(world, 'host').selectedListingId}`);
  await press(guest, 'Message host');
  await fill(guest, 'Your message', 'Is there shade for my grandmother?');
  await press(guest, 'Start conversation');
  await see(guest, 'Is there shade for my grandmother?');
  // The inquiry is already an entry among the bookings, and it is picked up here while it is still
  // the last one. Its id is looked up again at the end, which proves that the offer turned this
  // entry into the booking.
  const inquiry = world.bookings.at(-1);

  const host = await openPhone({ as: 'host' });
  await openLink(host, `messages/${demoUser(world, 'guest').id}`);
  await see(host, 'Is there shade for my grandmother?');
  // The wait for the typing sign starts together with the typing, because the sign may be gone
  // again by the time the last letter is in.
  await Promise.all([
    guest.getByRole('status', { name: 'Typing' }).waitFor(),
    host.getByRole('textbox', { name: 'Message', exact: true }).pressSequentially('Plenty!'),
  ]);
  await see(guest, 'Read');
  await press(host, 'Send');
  await see(guest, 'Plenty!');
  await guest.getByRole('status', { name: 'Typing' }).waitFor({ state: 'hidden' });

  await host.getByRole('button', { name: 'Review inquiry' }).first().click();
  await press(host, 'Send special offer');
  await press(host, 'Choose a day and time');
  await press(host, 'Friday, July 4, 2031');
  await host.getByRole('radio', { name: /^9:00 AM/ }).click();
  await press(host, 'Save date and time');
  await press(host, 'Set a special price');
  await fill(host, 'Special price', '180');
  await press(host, 'Save custom price');
  await press(host, 'Continue');
  await fill(host, 'Your note', 'For you and your grandmother');
  await press(host, 'Send special offer');
  await see(host, 'For you and your grandmother');

  await press(guest, 'Review special offer');
  await press(guest, 'Accept and pay');
  await see(guest, /officially yours!$/);
  await see(host, 'Maya booked a visit on Friday, July 4');
  const booking = world.bookings.find(({ id }) => id === inquiry?.id);
  // Amounts are kept in cents: the 180 typed as the special price comes back as 18_000.
  expect(booking).toMatchObject({ status: BookingStatus.Confirmed, price: { subtotal: 18_000 } });
  const charges = ledgerOf(world).filter(
    ({ kind, bookingId }) => kind === 'charge' && bookingId === booking?.id,
  );
  // Comparing with a list of one checks the count along with the amount: a second charge for the
  // booking would fail, and so would none.
  expect(charges.map(({ amount }) => amount)).toEqual([booking?.price.total]);
});

/** From the next page load on, `cut` drops the realtime socket, and no other one opens before `letBack`. */
async function holdSocket(page: Page) {
  let open: WebSocketRoute | undefined;
  let letBack = () => {};
  // Settled from the start, so that sockets opened before the first `cut` pass straight through.
  let isBack = Promise.resolve();
  await page.routeWebSocket(/./, async (socket) => {
    await isBack;
    socket.connectToServer();
    open = socket;
  });
  return {
    async cut() {
      // The gate is shut before the socket is closed. The page may reconnect as soon as it notices
      // the close, and with the old, settled promise the new socket would get through at once.
      isBack = new Promise((resolve) => {
        letBack = resolve;
      });
      await open?.close();
    },
    // Looks up `letBack` when called, since `cut` puts a new resolver there. Handing out the
    // variable's first value would give the caller a function that does nothing.
    letBack: () => letBack(),
  };
}

test('what the host writes while the guest is cut off shows once and in order', async () => {
  const { page: guest, sandbox, openPhone } = await openApp({ as: 'guest', now });
  const { world } = sandbox.marketplace;
  const socket = await holdSocket(guest);
  // A route catches just the sockets opened after it is set, so the page loads again to get one
  // that `cut` can close.
  await guest.reload();
  await openLink(guest, `messages/${demoUser(world, 'host').id}`);
  const host = await openPhone({ as: 'host' });
  await openLink(host, `messages/${demoUser(world, 'guest').id}`);
  const write = async (text: string) => {
    await fill(host, 'Message', text);
    await press(host, 'Send');
  };
  // One message arrives before the cut, so the guest's list is known to work and has a text to
  // start from.
  await write('Knock 1');
  await see(guest, 'Knock 1');

  await socket.cut();
  for (const text of ['Knock 2', 'Knock 3', 'Knock 4']) await write(text);
  // Once the host sees the last of the three, the guest's list can be read. `allTextContents` does
  // not wait, so it tells what is there at that moment.
  await see(host, 'Knock 4');
  const knocks = guest.getByText(/^Knock \d$/).filter({ visible: true });
  expect(await knocks.allTextContents()).toEqual(['Knock 1']);

  socket.letBack();
  await see(guest, 'Knock 4');
  // The order in the document need not be the order on the screen, so the texts are sorted by
  // their distance from the top. A message shown twice would add an entry and fail the comparison.
  const heights = await knocks.evaluateAll((texts) =>
    texts.map((text) => [text.getBoundingClientRect().top, text.textContent] as const),
  );
  const fromTop = heights.sort(([one], [other]) => one - other).map(([, text]) => text);
  expect(fromTop).toEqual(['Knock 1', 'Knock 2', 'Knock 3', 'Knock 4']);
});

test('whoever reads older messages stays there when a new one comes, and finds the way down to it', async () => {
  const { page: guest, sandbox, openPhone } = await openApp({ as: 'guest', now });
  const { world } = sandbox.marketplace;
  await openLink(guest, `messages/${demoUser(world, 'host').id}`);
  await guest.getByRole('textbox', { name: 'Message', exact: true }).waitFor();
  const host = await openPhone({ as: 'host' });
  await openLink(host, `messages/${demoUser(world, 'guest').id}`);
  // Written before the guest scrolls, so that pressing "Send" is all that happens between the two
  // measurements.
  await fill(host, 'Message', 'Look up!');

  // The wheel turns wherever the pointer is, so the pointer goes over the messages first. The
  // negative distance scrolls up, towards the older ones.
  await guest.mouse.move(195, 400);
  await guest.mouse.wheel(0, -700);
  await guest.getByRole('button', { name: 'Newest messages' }).waitFor();
  const texts = await guest.locator('[dir="auto"]').filter({ visible: true }).elementHandles();
  const heightOf = async (text?: (typeof texts)[number]) => (await text?.boundingBox())?.y ?? 0;
  const heights = await Promise.all(texts.map(heightOf));
  // Takes the first text whose top lies between 300 and 500, well inside the screen: of tops at
  // 120, 340 and 460 it is the one at 340. If there is none, the index is -1, `read` is undefined
  // and `before` becomes 0, which the check for more than 0 below turns into a failure.
  const read = texts[heights.findIndex((y) => y > 300 && y < 500)];
  const before = await heightOf(read);
  await press(host, 'Send');
  const down = guest.getByRole('button', { name: 'New messages', exact: true });
  await down.waitFor();
  expect(before).toBeGreaterThan(0);
  // A shift of less than two pixels either way still counts as staying in place.
  expect(Math.abs((await heightOf(read)) - before)).toBeLessThan(2);

  await down.click();
  await down.waitFor({ state: 'hidden' });
  await see(guest, 'Look up!');
});
