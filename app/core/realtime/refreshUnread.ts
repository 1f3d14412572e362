import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import type { UnreadMessageQuery, UnreadMessageQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { updateBadgeCount } from '@/core/session/updateBadgeCount';
import { appStore } from '@/core/stores/appStore';

const unreadMessage: TypedDocumentNode<UnreadMessageQuery, UnreadMessageQueryVariables> = gql`
  query unreadMessage {
    meQuery { unread_message }
  }
`;

/** Asks whether any message waits. An open chat does so after each one, so it asks for nothing else. */
export async function refreshUnread() {
  const hasSignedOut = watchSession();
  const askedAt = nextMoment();
  const { client } = clientRef;
  // In the cache, it would take the place of the whole record.
  const answer = client && (await askServer(client, unreadMessage, {}, 'no-cache'));
  const isUnread = answer?.meQuery?.unread_message;
  if (isUnread == null || hasSignedOut()) return;
  appStore.getState().setHasUnreadMessages(isUnread, askedAt);
  // A message may have come since the question.
  if (!appStore.getState().hasUnreadMessages) updateBadgeCount(isUnread);
}
