import type { GraphQLClient } from '@/core/graphql/clientRef';
import { getErrorMessage, UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { getMe } from '@/core/session/getMe';

/** What became of a deletion whose answer was lost: the token of a deleted account is refused. Never rejects. */
export const findAccountState = (client: GraphQLClient): Promise<'deleted' | 'standing' | 'unknown'> =>
  client
    .query({
      query: getMe,
      fetchPolicy: 'no-cache',
      context: { skipGenericErrorHandler: true, skipSessionExpiry: true },
    })
    .then(
      () => 'standing',
      (error) => (getErrorMessage(error) === UNAUTHENTICATED ? 'deleted' : 'unknown'),
    );
