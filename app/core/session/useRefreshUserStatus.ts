/*
 * Asks the server for the marks of the signed-in user and merges them into the user store. An
 * answer is dropped when the query failed, when no user is left or when the session ended during
 * the wait.
 */
import type { GetMeValidationsQuery, GetMeValidationsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { userStore } from '@/core/stores/userStore';

export const getMeValidations: TypedDocumentNode<GetMeValidationsQuery, GetMeValidationsQueryVariables> = gql`
  query getMeValidations {
    meQuery {
      id
      incomplete_post_onboarding_step_listing_ids
      has_pending_bookings
    }
  }
`;

/** Gives a function that reloads what still waits for the host. It never rejects: the old marks then stay. */
export function useRefreshUserStatus() {
  const client = useApolloClient();

  return async () => {
    // Both are taken before the query, so that a sign-out during the wait is noticed and the store
    // learns when the question was asked, not when its answer came.
    const hasSignedOut = watchSession();
    const askedAt = nextMoment();
    const answer = await client
      .query({
        query: getMeValidations,
        fetchPolicy: 'network-only',
        context: ownErrors.context,
      })
      .catch(() => {});
    const status = answer?.data?.meQuery;
    const { user, updateUser } = userStore.getState();
    if (status && user && !hasSignedOut()) updateUser(status, askedAt);
  };
}
