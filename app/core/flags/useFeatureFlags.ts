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
 * `onAnswer` hears the last known flags, if any, once each of these questions is settled. What comes after a failure
 * is for the screens alone.
 */
export function useFeatureFlags(onAnswer: (flags?: Flags) => void) {
  const client = useApolloClient();
  const tell = useEffectEvent(onAnswer);

  useEffect(() => {
    let latest = 0;
    let known: Flags | undefined;
    let signedOutAnswer: Promise<void> | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const { fetchPolicy, context } = ownErrors;
    const load = () =>
      client.query({ query: featureFlagsQuery, fetchPolicy, context }).then(
        ({ data }) => data?.featureFlagsForUser,
        () => undefined,
      );

    async function ask() {
      clearTimeout(timer);
      latest += 1;
      const own = latest;
      const flags = await load();
      if (own !== latest) return;
      // A failure must not switch off what is on.
      known = flags ?? known;
      tell(known);
      if (!flags) askAgainLater(own);
    }

    /** One lost answer is no outage, whose end would ask anew. */
    function askAgainLater(own: number, pause = FIRST_PAUSE_MS) {
      timer = setTimeout(async () => {
        if (!(await load()) && own === latest) askAgainLater(own, pause * 2);
      }, pause);
    }

    void ask();
    // Emptying the cache at sign-out cancels whatever is on its way, so the flags are asked for after it.
    const stopAtSignOut = client.onClearStore(async () => {
      // The sign-out has reset what was made of them.
      if (known) tell(known);
      signedOutAnswer = ask();
    });
    const stopAtSignIn = userStore.subscribe(({ user }, before) => {
      // The client merges equal requests: asked any earlier, the next user would get the signed-out flags.
      if (user && user.id !== before.user?.id) void Promise.resolve(signedOutAnswer).then(ask);
    });
    return () => {
      latest += 1;
      clearTimeout(timer);
      stopAtSignOut();
      stopAtSignIn();
    };
  }, [client]);
}
