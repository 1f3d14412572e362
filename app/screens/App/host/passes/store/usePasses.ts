import { useState } from 'react';
import { PassState, type PassType } from '@/core/enums/passes';
import { askServer } from '@/core/graphql/askServer';
import type {
  ActivatePassMutation,
  ActivatePassMutationVariables,
  DeactivatePassMutation,
  DeactivatePassMutationVariables,
  HostPassesQuery,
  HostPassesQueryVariables,
  PassInput,
  SavePassMutation,
  SavePassMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { tellUndone } from '@/core/toast/tellRefusal';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { isOnSale } from '@/domain/passes/host/hourBundles';
import { maxGuestsQuery } from '@/domain/passes/host/maxGuestsQuery';
import { type HostPassV2, hostPassV2Fragment } from '@/domain/passes/passFragments';
import { getPassChanges } from './getPassChanges';
import { usePassesStore } from './passesStore';

/** The limit for a listing that doesn't say how many guests it takes. */
const MOST_GUESTS = 100;

/**
 * A listing's typed passes, shared by all screens that set them up. A mutation never rejects: its answer says what has
 * become of it, and its screen tells the host.
 */
export function usePasses(listingId: number) {
  const client = useApolloClient();
  const store = usePassesStore();
  const [loadingPasses, setLoadingPasses] = useState(false);
  const [failedToLoad, setFailedToLoad] = useState(false);
  const [savePass, { loading: isBeingSaved }] = useMutation(savePassMutation, ownErrors);
  const [activatePass, { loading: isBeingActivated }] = useMutation(activatePassMutation, ownErrors);
  const [deactivatePass, { loading: isBeingDeactivated }] = useMutation(deactivatePassMutation, ownErrors);

  /** Whether an answer came. The store then has it, or what is newer. */
  async function loadPasses() {
    setLoadingPasses(true);
    const askedAt = nextMoment();
    const answer = await askServer(client, hostPasses, { input: { listingId } });
    setLoadingPasses(false);
    const found = answer?.hostPasses;
    setFailedToLoad(!found);
    if (found) store.setPasses(listingId, found, askedAt);
    return !!found;
  }

  async function initialize() {
    await loadPasses();
    const answer = await askServer(client, maxGuestsQuery, { id: listingId });
    if (answer) store.setMaxGuestCount(listingId, answer.poolPublic?.max_guests ?? MOST_GUESTS);
  }

  /**
   * The pass as the server has it now, which comes before any change: it may have been changed elsewhere, or by a
   * request whose answer was lost. Where nothing comes back, the host reads that nothing was done.
   */
  async function fetchPass(type: PassType) {
    const hasSignedOut = watchSession();
    const isKnown = await loadPasses();
    if (hasSignedOut()) return undefined;
    const pass = isKnown ? store.getStoredPass(listingId, type) : undefined;
    if (!pass) tellUndone({ done: false });
    return pass;
  }

  /** Keeps the pass that came back, if one did. Where no answer came, `isDone` knows a pass for which all is done. */
  async function keepPass<Name extends string, Data extends { [name in Name]?: unknown }>(
    name: Name,
    answer: Promise<{ data?: Data; error?: unknown }>,
    isDone: (pass: HostPassV2) => boolean,
  ) {
    const hasSignedOut = watchSession();
    const settled = await answer;
    if (hasSignedOut()) return settled;
    const pass = settled.data?.[name] as HostPassV2 | { __typename?: string } | undefined;
    if (pass && 'listingId' in pass) {
      store.updatePass(pass);
      void refreshHostListing(client, listingId);
    }
    if (!settled.error || isServerRefusal(settled.error)) return settled;
    // The answer may have been lost, and new terms make a new pass.
    const isKnown = await loadPasses();
    if (hasSignedOut()) return settled;
    const done = isKnown && store.getPasses(listingId).find(isDone);
    if (!done) return settled;
    void refreshHostListing(client, listingId);
    return { data: { [name]: done } as Data };
  }

  return {
    loadingPasses,
    failedToLoad,
    /** Whether the passes are known. Before that, the list is empty. */
    hasLoaded: listingId in store.listingIDToPassMap,
    allPassesForListing: store.getPasses(listingId),
    initialize,
    fetchPass,
    savePass: (options: { variables: SavePassMutationVariables }) =>
      keepPass(
        'savePass',
        savePass(options),
        // A server may list the former terms, too.
        (pass) => pass === store.getStoredPass(listingId, pass.type) && holds(pass, options.variables.input),
      ),
    isBeingSaved,
    activatePass: (options: { variables: ActivatePassMutationVariables }) =>
      keepPass(
        'activatePass',
        activatePass(options),
        ({ id, state }) => id === options.variables.input.passId && state === PassState.ACTIVE,
      ),
    isBeingActivated,
    deactivatePass: (options: { variables: DeactivatePassMutationVariables }) =>
      keepPass(
        'deactivatePass',
        deactivatePass(options),
        ({ id, state }) => id === options.variables.input.passId && state !== PassState.ACTIVE,
      ),
    isBeingDeactivated,
    /** With what its host has staged, which is only for a pass on sale. */
    getPassByType(type: PassType): HostPassV2 | undefined {
      const pass = store.getStoredPass(listingId, type);
      if (!pass || !isOnSale(pass)) return pass;
      const staged = { ...pass, ...store.getPendingPassChanges(pass.id) };
      const { price, passAmenities } = getPassChanges(pass, staged);
      // What the server works out of a changed value is unknown until it is saved.
      return {
        ...staged,
        ...(price && { fullPrice: null }),
        ...(passAmenities && { passAmenityNames: null }),
      };
    },
    guestCountLimit: store.maxGuestCount(listingId),
    getPendingPassChanges: store.getPendingPassChanges,
    addPendingPassChanges: store.addPendingPassChanges,
    resetPendingPassChanges: store.resetPendingPassChanges,
  };
}

const holds = (pass: HostPassV2, { listingId: _, type, ...terms }: PassInput) =>
  pass.type === type && Object.keys(getPassChanges(pass, { ...pass, ...terms } as HostPassV2)).length === 0;

const hostPasses: TypedDocumentNode<HostPassesQuery, HostPassesQueryVariables> = gql`
  query hostPasses($input: GetHostPassesInput!) {
    hostPasses(input: $input) { ...HostPassV2 }
  }
  ${hostPassV2Fragment}
`;

const savePassMutation: TypedDocumentNode<SavePassMutation, SavePassMutationVariables> = gql`
  mutation savePass($input: PassInput!) {
    savePass(input: $input) {
      ... on InvalidPassError { userMessages }
      ... on Pass { ...HostPassV2 }
    }
  }
  ${hostPassV2Fragment}
`;

const activatePassMutation: TypedDocumentNode<ActivatePassMutation, ActivatePassMutationVariables> = gql`
  mutation activatePass($input: ActivatePassInput!) {
    activatePass(input: $input) {
      ... on PassActivationError { userMessages }
      ... on Pass { ...HostPassV2 }
    }
  }
  ${hostPassV2Fragment}
`;

const deactivatePassMutation: TypedDocumentNode<DeactivatePassMutation, DeactivatePassMutationVariables> =
  gql`
  mutation deactivatePass($input: DeactivatePassInput!) {
    deactivatePass(input: $input) { ...HostPassV2 }
  }
  ${hostPassV2Fragment}
`;
