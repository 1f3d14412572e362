import { useEffect } from 'react';
import { userStore } from '@/core/stores/userStore';
import { useCategoriesEntryStore } from '@/domain/search/categoriesEntryStore';
import { isSearchV2Experiment } from '@/domain/search/searchV2Experiment';

/**
 * A visitor who signs in to save a listing or join a waitlist may turn out to be in the experiment. What they were
 * looking at must not give way to its entry screen.
 */
export function useResultsThroughSignIn(isExperiment: boolean, hasAnswer: boolean) {
  useEffect(() => {
    if (isExperiment || !hasAnswer) return;
    return userStore.subscribe(() => {
      if (isSearchV2Experiment()) useCategoriesEntryStore.getState().setHasAppliedDiscoverySearch(true);
    });
  }, [isExperiment, hasAnswer]);
}
