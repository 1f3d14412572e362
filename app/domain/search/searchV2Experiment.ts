/*
 * Tells whether the user is in the search experiment or its carousels part, and whether that
 * answer is still awaited. The get functions read the user store once, for code outside rendering,
 * while the hooks subscribe to it. Only the hooks limit the wait: after PATIENCE_MS they stop
 * reporting loading, and isExperiment is then whatever the store says so far.
 */
import { useEffect } from 'react';
import { ExperimentGroups } from '@/core/flags/experiments';
import { createUserStore } from '@/core/stores/createUserStore';
import { userStore, useUserStore } from '@/core/stores/userStore';

const PATIENCE_MS = 3000;

type Groups = Pick<ReturnType<typeof userStore.getState>, 'isUserInExperimentGroup'>;
type Asker = { userId?: string | number | null; userExperiments?: Record<string, boolean> };

const hasCollections = (user: Groups) => user.isUserInExperimentGroup(ExperimentGroups.SearchV2CollectionsOn);
/**
 * Being in the collections group is enough for search V2, so carousels are never on without it.
 */
const hasSearchV2 = (user: Groups) =>
  user.isUserInExperimentGroup(ExperimentGroups.SearchFiltersOn) || hasCollections(user);
/**
 * Without a user id there is nothing to wait for, so a guest who is not signed in is not loading.
 */
const isAwaitingExperiments = ({ userId, userExperiments }: Asker) => Boolean(userId) && !userExperiments;

export const isSearchV2Experiment = () => hasSearchV2(userStore.getState());
const isSearchV2CarouselsExperiment = () => hasCollections(userStore.getState());

export const getExperimentSearchV2Status = (asker: Asker) => ({
  isExperiment: isSearchV2Experiment(),
  isExperimentLoading: isAwaitingExperiments(asker),
});

export const getExperimentSearchV2CarouselsStatus = (asker: Asker) => ({
  isExperiment: isSearchV2CarouselsExperiment(),
  isExperimentLoading: isAwaitingExperiments(asker),
});

export const useExperimentSearchV2Carousels = () => useUserStore(hasCollections);

export const useExperimentSearchV2Status = () => ({
  isExperiment: useUserStore(hasSearchV2),
  isExperimentLoading: useIsExperimentLoading(),
});

export const useExperimentSearchV2CarouselsStatus = () => ({
  isExperiment: useUserStore(hasCollections),
  isExperimentLoading: useIsExperimentLoading(),
});

// Shared, so that the bar, the tabs and the search stop waiting together.
const useWaitStore = createUserStore(() => ({ isOver: false }));

/** An answer that fails or never comes must not leave Explore a skeleton. */
function useIsExperimentLoading() {
  const isAwaiting = useUserStore(({ user, userExperiments }) =>
    isAwaitingExperiments({ userId: user?.id, userExperiments }),
  );
  const isOver = useWaitStore((wait) => wait.isOver);

  // Each mounted hook runs its own timer, and the first to fire ends the wait for all of them
  // through the shared store. If the experiments arrive sooner, isAwaiting turns false and the
  // cleanup cancels the timer.
  useEffect(() => {
    if (!isAwaiting) return;
    const timer = setTimeout(() => useWaitStore.setState({ isOver: true }), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isAwaiting]);

  return isAwaiting && !isOver;
}
