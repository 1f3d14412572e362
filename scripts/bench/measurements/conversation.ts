/*
 * Checks that opening a long conversation costs about as much script work as opening a short one.
 * The sandbox's world is prepared first, then one phone visits the same conversation again and
 * again while its messages are cut to either length in the sandbox. The medians of the counted
 * steps give the ratio that is held against the limit.
 */
import type { Page } from 'playwright-core';
import { demoUser, userById } from '../../../sandbox/data/lookups';
import type { Room } from '../../../sandbox/data/Room';
import type { World } from '../../../sandbox/data/World';
import { addMessage } from '../../../sandbox/messages/addMessage';
import { messagesOf } from '../../../sandbox/messages/Message';
import { repliesOf } from '../../../sandbox/messages/replies';
import { dim } from '../../lib/terminal';
import { countWork } from '../countWork';
import { inThousands, median, row } from '../figures';
import type { Measurement } from '../Measurement';
import { storedAfterVisit, withPhone } from '../phone';

const RUNS = 3;
const LIMIT = 1.2;
/** What the app draws first. */
const FIRST_PAGE = 20;

export const measure: Measurement = async (bench) => {
  const { marketplace, url } = bench.app;
  const { partner, seen, lengths, cutTo } = prepare(marketplace.world);
  const stored = await storedAfterVisit(bench, 'host');

  console.log(`Opening a conversation of ${lengths.join(' and of ')} messages, ${RUNS} times in turn…`);
  const done = lengths.map((): number[] => []);
  await withPhone(bench.browser, stored, async (page) => {
    const work = await countWork(page);
    await page.goto(url);
    await page.getByRole('tab', { name: 'Chat' }).click();
    // The first opening also fetches the code.
    await openOnce(page, partner, seen);
    for (let run = 0; run < RUNS; run++) {
      // Both lengths take turns within each run, so whatever changes as the page goes on being
      // used falls on both alike.
      for (const [index, length] of lengths.entries()) {
        cutTo(length);
        // Throws away what was counted since the last opening, so that only the next one is
        // measured.
        await work.take();
        await openOnce(page, partner, seen);
        // Covers the way back to the list as well, since openOnce returns only after leaving the
        // conversation.
        done[index]?.push((await work.take()).steps);
      }
    }
  });

  const [short = NaN, long = NaN] = done.map(median);
  const ratio = long / short;
  console.log(`\n${dim(row('', ['short', 'long', 'ratio', 'limit']))}`);
  console.log(
    `${row('Opening', [inThousands(short), inThousands(long), `${ratio.toFixed(2)}×`, `${LIMIT}×`])}\n`,
  );
  return ratio > LIMIT ? ['A long conversation takes more work to open than a short one.'] : [];
};

/** The host's longest conversation goes on, so that it comes first in the list. Cut short, it looks the same. */
function prepare(world: World) {
  const host = demoUser(world, 'host');
  const messagesIn = ({ id }: Room) => messagesOf(world).filter(({ roomId }) => roomId === id);
  const [room] = world.rooms
    .filter(({ userIds }) => userIds.includes(host.id))
    .sort((one, other) => messagesIn(other).length - messagesIn(one).length);
  const friend = userById(world, room?.userIds.find((id) => id !== host.id) ?? NaN);
  for (let count = 1; count <= FIRST_PAGE; count++) {
    const [senderId, receiverId] = count % 2 ? [host.id, friend.id] : [friend.id, host.id];
    addMessage(world, { senderId, receiverId, text: `Message ${count}`, at: world.createdAt });
  }

  // Nobody answers meanwhile.
  repliesOf(world).clear();

  // A copy, because cutTo empties and refills the stored array. Every cut starts from this full
  // set, so the long length can follow the short one.
  const all = messagesOf(world).slice();
  const theirs = all.filter(({ roomId }) => roomId === room?.id);
  return {
    partner: `${friend.firstName} ${friend.lastName}`,
    // Not the latest, which the list of conversations shows, too.
    seen: `Message ${FIRST_PAGE - 2}`,
    lengths: [FIRST_PAGE, theirs.length],
    cutTo(length: number) {
      // Keeps the latest ones: a length of 20 drops everything older.
      const left = new Set(theirs.slice(-length));
      // Filtering the full set leaves other rooms untouched and all messages in their order.
      const kept = all.filter((message) => message.roomId !== room?.id || left.has(message));
      // Replaces the contents in place, so whoever holds this array sees the cut.
      messagesOf(world).splice(0, Infinity, ...kept);
    },
  };
}

async function openOnce(page: Page, partner: string, seen: string) {
  await page.getByText(partner, { exact: true }).first().click();
  await page.getByText(seen, { exact: true }).first().waitFor();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  // Without this wait, the next opening could find the message of the screen that is still
  // leaving, and end too early.
  await page.getByText(seen, { exact: true }).waitFor({ state: 'detached' });
}
