import { useState } from 'react';
import { askServer } from '@/core/graphql/askServer';
import type {
  GetListingDetailsForListingStatusQuery,
  GetListingDetailsForListingStatusQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { isDeepEqual } from '@/core/isDeepEqual';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { tellUndone, UNANSWERED, UNCERTAIN } from '@/core/toast/tellRefusal';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';

export type ListingForStatus = NonNullable<GetListingDetailsForListingStatusQuery['myPool']>;

/**
 * Options for the mutations that are passed to `settle`. The timeout is needed because the screen is blocked until they
 * end.
 */
export const settledOptions = { ...ownErrors, context: { ...ownErrors.context, timeoutMs: 20_000 } };

/**
 * Finishes a change: reloads the listing, and resolves to whether the change was made. `isMade` compares it with what
 * the host had before them.
 */
export type Settle = (
  answer: Parameters<typeof readMutationAnswer>[0],
  change: { doneType: string; isMade(listing: ListingForStatus, former?: ListingForStatus): boolean },
) => Promise<MutationAnswer>;

/** Loads a listing's status. Only the server's answer counts, never what was sent. */
export function useListingStatus(listingId: string) {
  const client = useApolloClient();
  const variables = { id: Number(listingId) };
  const { data, loading, error, refetch } = useQuery(query, {
    variables,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const record = data?.myPool ?? undefined;
  // A change was sent, and the listing couldn't be reloaded since.
  const [isOutdated, setIsOutdated] = useState<'saved' | 'unsure' | false>(false);

  // Separate from the screen's query, whose data would be lost if this failed.
  const loadQuietly = async () => (await askServer(client, query, variables))?.myPool ?? undefined;
  const retry = () =>
    void refetch().then(
      () => setIsOutdated(false),
      () => {},
    );

  // A page that was left open would offer to end the off season of a space that is unlisted by now, and so open it.
  useRealtimeResync(() => (isOutdated ? retry() : void loadQuietly()));

  const settle: Settle = async (answer, { doneType, isMade }) => {
    const latest = await loadQuietly();
    // The change may have been made even if no answer came.
    const isLost = !!answer.error && !isServerRefusal(answer.error);
    const outcome = isLost
      ? { done: !!latest && isMade(latest, record), message: latest ? UNANSWERED : UNCERTAIN }
      : readMutationAnswer(answer, { doneType });
    if (latest) setIsOutdated(false);
    else if (outcome.done || isLost) setIsOutdated(outcome.done ? 'saved' : 'unsure');
    if (outcome.done) void refreshHostListing(client, listingId);
    return outcome;
  };

  /**
   * Whether the space still stands as on the page. Opening it names no days, so where they have changed, another off
   * season would be called off than the one that the host reads of.
   */
  async function isAsShown() {
    const hasSignedOut = watchSession();
    const latest = await loadQuietly();
    if (hasSignedOut()) return false;
    if (latest && isDeepEqual(readTerms(latest), record && readTerms(record))) return true;
    const message = latest && 'Your listing has changed. Please check its status again.';
    return !tellUndone({ done: false, message }, 'Error saving listing status');
  }

  // Some servers leave it out, whatever the type says.
  const isKnown = typeof record?.status === 'number';
  return {
    /** The listing as last loaded, for everything but its status. */
    record,
    listing: isOutdated || error || !isKnown ? undefined : record,
    loading,
    isSaved: isOutdated === 'saved',
    retry,
    settle,
    isAsShown,
  };
}

const readTerms = ({ status, pause_start, pause_end }: ListingForStatus) => [status, pause_start, pause_end];

const query: TypedDocumentNode<
  GetListingDetailsForListingStatusQuery,
  GetListingDetailsForListingStatusQueryVariables
> = gql`
  query getListingDetailsForListingStatus($id: Int!) {
    myPool(id: $id) {
      id
      pause_end
      pause_start
      status
      stealth_mode
      time_zone
      title
      listingType { id name }
      images { id url cover }
    }
  }
`;
