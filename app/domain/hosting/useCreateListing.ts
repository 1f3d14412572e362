/*
 * Creates a pool listing on the server and turns the user into a host, without making a second
 * listing when the answer to the first request was lost. After such a loss it looks for an empty
 * draft among the user's listings and takes that instead. A ref carries the loss over to the next
 * call, which then looks before it sends. Either way success ends in `begin`, and a sign-out
 * during a wait keeps it from being reached.
 */
import { useRef } from 'react';
import { askServer } from '@/core/graphql/askServer';
import type { CreateListingMutation, CreateListingMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useOwnOnboarding } from '@/core/onboarding/onboardingStore';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { setRole } from '@/core/session/storedValues';
import { appStore } from '@/core/stores/appStore';
import { showError } from '@/core/toast/showError';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { isListingPending } from '@/domain/listings/ListingStatus';

/**
 * The first is for an answer without a new listing. The second invites another try, as the request
 * may have got through.
 */
const REFUSED = 'Error creating listing';
const UNANSWERED = 'Error creating listing, please try again';

/** Begins a new listing, which also makes a host of whoever was none. */
export function useCreateListing() {
  const client = useApolloClient();
  // `createListing` is declared below the hook, which works because it is read only when the hook
  // runs, after the module has loaded.
  const [send] = useMutation(createListing, ownErrors);
  // Lasts from one call of `create` to the next, but starts as false with each mount.
  const isAnswerLost = useRef(false);
  const onboarding = useOwnOnboarding();

  /** Undefined while nobody knows. */
  async function findLostListings() {
    // With `no-cache` the answer is neither read from the cache nor written to it, so a draft made
    // a moment ago can be found.
    const answer = await askServer(client, myPools, {}, 'no-cache');
    // An empty draft serves as well as a new listing.
    return answer?.myPoolsQuery.filter(
      (listing) =>
        isListingPending(listing) &&
        listing.listingType?.name === 'pool' &&
        !listing.onboardingPercentageComplete &&
        !listing.full_address,
    );
  }

  // The store has the id before the app's view changes. Storing the role and refreshing the user
  // are not awaited, so the id is returned without delay.
  function begin(id: string | number) {
    onboarding.getState().setListingId(id);
    void setRole('Host');
    appStore.getState().handleAppView('host');
    void refreshUserCache();
    return id;
  }

  /** The new listing's id; undefined when there is none, which the host then reads. Never rejects. */
  async function create(): Promise<string | number | undefined> {
    // Taken before the first wait, so that it covers every wait in this call.
    const hasSignedOut = watchSession();
    if (isAnswerLost.current) {
      const found = await findLostListings();
      if (hasSignedOut()) return undefined;
      // Undefined is not the same as an empty list. Undefined ends the attempt with the mark still
      // set; an empty list shows that no draft was left behind, so a new request may be sent.
      if (!found) {
        showError(UNANSWERED);
        return undefined;
      }
      isAnswerLost.current = false;
      // Takes the last match: of drafts 4 and 9, in that order, it is 9. An empty list gives
      // undefined and goes on to the request.
      const lost = found.at(-1);
      if (lost) return begin(lost.id);
    }

    const answer = await send({ variables: { data: { listing_type: 'pool' } } });
    // After a sign-out, this answer must not make the next user a host.
    if (hasSignedOut()) return undefined;
    // A refusal is an answer too and goes on to `tellRefusal`. Any other error leaves open whether
    // the listing was made.
    if (answer.error && !isServerRefusal(answer.error)) {
      // Set before the search, so the next call looks first even if this search gets no answer.
      isAnswerLost.current = true;
      Logger.ddReport({
        name: 'Onboarding details',
        message: 'There was an issue creating a listing',
        stacktrace: toLogJson(answer.error),
      });
      // Here an unanswered search and an empty one end alike, in the message to try again.
      const made = (await findLostListings())?.at(-1);
      if (made && !hasSignedOut()) return begin(made.id);
      showError(UNANSWERED);
      return undefined;
    }
    if (tellRefusal(answer, { doneStatuses: ['LISTING_CREATED'], words: REFUSED })) return undefined;

    // A done status alone is not enough, as `begin` needs an id to store.
    const id = answer.data?.createListing?.pool_id;
    if (id) return begin(id);
    showError(REFUSED);
    return undefined;
  }

  return create;
}

/** Created when the answer's status is "LISTING_CREATED" and it names the listing. */
const createListing: TypedDocumentNode<CreateListingMutation, CreateListingMutationVariables> = gql`
  mutation createListing($data: CreateListingInput!) {
    createListing(data: $data) {
      pool_id
      status
      message
    }
  }
`;
