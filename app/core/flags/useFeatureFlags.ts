import { useEffect, useEffectEvent } from 'react';
import type { FeatureFlagsQuery, FeatureFlagsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { userStore } from '@/core/stores/userStore';

export const featureFlagsQuery: TypedDocumentNode<FeatureFlagsQuery, FeatureFlagsQueryVariables> = gql`
  query featureFlags {
    featureFlagsForUser {
      id
      default_value
      value
      description
      name
    }
  }
`;

type Flags = FeatureFlagsQuery['featureFlagsForUser'];

const FIRST_PAUSE_MS = 10_000;

/**
 * Asks for the flags, and again for each user. Only the start does that: a screen reads them by `useFeatureFlag`.
 * `onAnswer` hears the last known flags, if any, once each of these questions is settled. What comes after a failed
 * start is for the screens alone.
 */
export function useFeatureFlags(onAnswer: (flags?: Flags) => void) {
  const client = useApolloClient();
  const tell = useEffectEvent(onAnswer);

  useEffect(() => {
    let latest = 0;
    let hasStarted = false;
    let known: Flags | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const { fetchPolicy, context } = ownErrors;
    const load = () =>
      client.query({ query: featureFlagsQuery, fetchPolicy, context }).then(
        ({ data }) => data?.featureFlagsForUser,
        () => undefined,
      );

    async function ask(isForNextUser: boolean) {
      clearTimeout(timer);
      latest += 1;
      const own = latest;
      const flags = await load();
      if (own !== latest) return;
      // A failure must not switch off what is on.
      known = flags ?? known;
      hasStarted = true;
      tell(known);
      if (!flags) askAgainLater(own, isForNextUser);
    }

    /** One lost answer is no outage, whose end would ask anew. */
    function askAgainLater(own: number, isForNextUser: boolean, pause = FIRST_PAUSE_MS) {
      timer = setTimeout(async () => {
        const flags = await load();
        if (own !== latest) return;
        if (!flags) return askAgainLater(own, isForNextUser, pause * 2);
        known = flags;
        // Until now they have had the tabs of somebody else.
        if (isForNextUser) tell(known);
      }, pause);
    }

    void ask(false);
    // Emptying the cache at sign-out cancels whatever is on its way, so the flags are asked for after it.
    const stopAtSignOut = client.onClearStore(async () => {
      // The sign-out has reset what was made of them.
      if (known) tell(known);
      void ask(true);
    });
    const stopAtSignIn = userStore.subscribe(({ user }, before) => {
      if (!user || user.id === before.user?.id) return;
      // Before the start is over, it is the user of the last one.
      void ask(hasStarted);
    });
    return () => {
      latest += 1;
      clearTimeout(timer);
      stopAtSignOut();
      stopAtSignIn();
    };
  }, [client]);
}
