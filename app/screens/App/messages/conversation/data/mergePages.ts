import { readIso } from '@/components/utils/time/readTime';
import { isDeepEqual } from '@/core/isDeepEqual';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import {
  compareNewestFirst,
  filterMissedMessages,
  type HeldMessage,
  isPending,
  reconcileEchoMessage,
} from './reconcileMessages';

type Page = readonly MessageEntity[];

/** Each message once, the newest first. What is not sent yet comes before all others, and is no older. */
export function inOrder(messages: readonly HeldMessage[]): HeldMessage[] {
  const byId = new Map<string, HeldMessage>();
  for (const message of messages) {
    const id = String(message.id);
    if (!byId.has(id)) byId.set(id, message);
  }
  const each = [...byId.values()];
  const stored = each.filter((message) => !isPending(message)).sort(compareNewestFirst);
  const [newest] = stored;
  const unsent = each
    .filter(isPending)
    .map((message) =>
      newest && readIso(message.createdAt) < readIso(newest.createdAt)
        ? { ...message, createdAt: newest.createdAt }
        : message,
    );
  return [...unsent, ...stored];
}

/** Takes over what has changed since, such as who has read it. The others stay the same objects. */
function renew(held: readonly HeldMessage[], page: Page): HeldMessage[] {
  const copies = new Map(page.map((message) => [String(message.id), message]));
  return held.map((entry) => {
    const copy = copies.get(String(entry.id));
    const renewed = copy && { ...copy, pendingId: entry.pendingId };
    return renewed && !isDeepEqual(renewed, entry) ? renewed : entry;
  });
}

export const addOlderPage = (held: readonly HeldMessage[], page: Page) =>
  inOrder([...renew(held, page), ...page]);

/** Adds what a page of the newest messages holds beyond the known ones. */
export function addMissed(held: readonly HeldMessage[], page: Page, userId?: string) {
  const next = filterMissedMessages(page, held, userId).reduceRight(
    (messages, message) => reconcileEchoMessage(messages, message, String(message.senderId) === userId).next,
    renew(held, page),
  );
  return inOrder(next);
}

/**
 * Begins again with the newest page. Beside it stay what is not sent yet, and what has come in since the page was
 * asked for, when `known` was all there was.
 */
export function startAnew(
  held: readonly HeldMessage[],
  page: Page,
  known: ReadonlySet<string>,
  userId?: string,
) {
  const ids = new Set(page.map(({ id }) => String(id)));
  const kept = held.filter((entry) => {
    const id = String(entry.id);
    return isPending(entry) || ids.has(id) || !known.has(id);
  });
  const news = page.filter(({ id }) => !known.has(String(id)));
  return addOlderPage(addMissed(kept, news, userId), page);
}
