import { useEffect } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { countAppVisit } from '@/core/review/countAppVisit';
import { useUserStore } from '@/core/stores/userStore';
import { followExperimentsAndPopups } from './followExperimentsAndPopups';

/** Loads the user's experiments and popups, and counts the visit. Draws nothing. */
export function ExperimentsAndPopups() {
  const client = useApolloClient();
  useEffect(() => followExperimentsAndPopups(client), [client]);

  const isSignedIn = useUserStore((state) => !!state.user);
  useEffect(() => {
    if (isSignedIn) void countAppVisit();
  }, [isSignedIn]);

  return null;
}
