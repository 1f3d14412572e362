import { toSqlTime } from '@/components/utils/time/serverTimes';
import type { GraphQLClient } from '@/core/graphql/clientRef';

/** Every open list then shows the review with this answer, or without any. */
export function keepReply({ cache }: GraphQLClient, reviewId: string, reply: string | null) {
  const repliedAt = reply && toSqlTime(Date.now());
  cache.modify({
    id: `Review:${reviewId}`,
    fields: { host_response: () => reply, host_responded_at: () => repliedAt },
  });
}
