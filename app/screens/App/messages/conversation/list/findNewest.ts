import type { MessageDay } from '@/screens/App/messages/conversation/data/groupByDay';
import { isSystemMessage } from '@/screens/App/messages/conversation/data/reconcileMessages';

type Newest = {
  /** What each of the two wrote last. */
  self?: string;
  other?: string;
  /** What the marketplace wrote last. */
  step?: string;
  /** The last entry that is not the user's own. */
  received?: string;
};

/** The ids of the newest entries of a conversation. */
export function findNewest(days: readonly MessageDay[], userId?: string): Newest {
  const newest: Newest = {};
  for (const { data } of days) {
    for (const message of data) {
      const writer = isSystemMessage(message)
        ? 'step'
        : String(message.senderId) === userId
          ? 'self'
          : 'other';
      newest[writer] ??= message.id;
      if (writer !== 'self') newest.received ??= message.id;
    }
  }
  return newest;
}
