import { useState } from 'react';
import type { PassType } from '@/core/enums/passes';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { refreshHostListing } from '@/domain/hosting/refreshHostListing';
import { maxGuestsQuery } from '@/domain/passes/maxGuestsQuery';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { activatePassMutation, deactivatePassMutation, hostPasses, savePassMutation } from './passDocuments';
import { usePassesStore } from './passesStore';

/** For a listing that doesn't say how many it takes. */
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

  async function loadPasses() {
    setLoadingPasses(true);
    const before = store.getPasses(listingId);
    const passes = await client
      .query({ query: hostPasses, variables: { input: { listingId } }, ...ownErrors })
      .catch(() => undefined);
    setLoadingPasses(false);
    const found = passes?.data?.hostPasses;
    setFailedToLoad(!found);
    // A pass that was saved meanwhile is newer than this answer.
    if (found && store.getPasses(listingId) === before) store.setPasses(listingId, found);
  }

  async function initialize() {
    store.setMaxGuestCount(listingId, MOST_GUESTS);
    await loadPasses();
    const guests = await client
      .query({ query: maxGuestsQuery, variables: { id: listingId }, ...ownErrors })
      .catch(() => undefined);
    store.setMaxGuestCount(listingId, guests?.data?.poolPublic?.max_guests ?? MOST_GUESTS);
  }

  /** Keeps the pass that came back, if one did. */
  async function keepPass<Data extends object>(answer: Promise<{ data?: Data; error?: unknown }>) {
    const hasSignedOut = watchSession();
    const settled = await answer;
    if (hasSignedOut()) return settled;
    const [pass] = Object.values(settled.data ?? {}) as (HostPassV2 | { __typename?: string })[];
    if (pass && 'listingId' in pass) {
      store.updatePass(pass);
      void refreshHostListing(client, listingId);
    }
    // It may have been done all the same, and new terms make a new pass.
    if (settled.error && !isServerRefusal(settled.error)) void loadPasses();
    return settled;
  }

  return {
    loadingPasses,
    failedToLoad,
    /** Until then, an empty list says nothing. */
    hasLoaded: listingId in store.listingIDToPassMap,
    allPassesForListing: store.getPasses(listingId),
    initialize,
    savePass: (options: Parameters<typeof savePass>[0]) => keepPass(savePass(options)),
    isBeingSaved,
    activatePass: (options: Parameters<typeof activatePass>[0]) => keepPass(activatePass(options)),
    isBeingActivated,
    deactivatePass: (options: Parameters<typeof deactivatePass>[0]) => keepPass(deactivatePass(options)),
    isBeingDeactivated,
    /** With what its host has staged. */
    getPassByType(type: PassType): HostPassV2 | undefined {
      const pass = store.getPassByType(listingId, type);
      if (!pass) return undefined;
      const changes = store.getPendingPassChanges(pass.id);
      // What the server works out of a staged value, it has not worked out yet.
      return {
        ...pass,
        ...(changes.price && { fullPrice: null }),
        ...(changes.passAmenities && { passAmenityNames: null }),
        ...changes,
      };
    },
    guestCountLimit: store.maxGuestCount(listingId),
    getPendingPassChanges: store.getPendingPassChanges,
    addPendingPassChanges: store.addPendingPassChanges,
    resetPendingPassChanges: store.resetPendingPassChanges,
  };
}
