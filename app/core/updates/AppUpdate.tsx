import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import type { GetOtaDaysDelayQuery, GetOtaDaysDelayQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { splashHidden } from '@/core/navigation/hideSplashAfterPaint';
import { type DeferralPolicy, UpdateChecker } from './UpdateChecker';

const DEFAULT_DAYS_DELAY = 7;
const LONGEST_WAIT_FOR_FIRST_SCREEN_MS = 3000;

const otaDaysDelayQuery: TypedDocumentNode<GetOtaDaysDelayQuery, GetOtaDaysDelayQueryVariables> = gql`
  query GetOtaDaysDelay {
    getAppMinimumVersionV2 { days_delay_optional_ota_install { value } }
  }
`;

/** Looks for an over-the-air update at the start, and whenever the app comes back to the front. */
export function AppUpdate() {
  const { isAsking, hasAnswer, serverDelay, refetch } = useServerDaysDelay();
  const checker = useCheckerAfterFirstScreen();

  useEffect(() => {
    // What the server lets wait would be forced by our own, shorter delay.
    if (!checker || isAsking) return;
    const policy: DeferralPolicy = Number.isFinite(serverDelay)
      ? { daysDelay: serverDelay, daysDelaySource: 'backend' }
      : { daysDelay: DEFAULT_DAYS_DELAY, daysDelaySource: 'default_fallback' };

    void checker.check('mount', policy);
    const listening = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      if (hasAnswer) void checker.check('foreground', policy);
      // Either way this leads to another check.
      else refetch().catch(() => {});
    });
    return () => listening.remove();
  }, [checker, isAsking, hasAnswer, serverDelay, refetch]);

  return null;
}

/** The delay is not a number until the server has given one. */
function useServerDaysDelay() {
  const { data, previousData, loading, refetch } = useQuery(otaDaysDelayQuery, {
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
  });
  // The earlier answer outlasts a sign-out, which empties the cache.
  const answer = data ?? previousData;
  const setting = answer?.getAppMinimumVersionV2?.days_delay_optional_ota_install;
  return {
    isAsking: loading && !answer,
    hasAnswer: !!answer,
    serverDelay: Number.parseInt(setting?.value ?? '', 10),
    refetch,
  };
}

/** Keeps out of the first screen's way, but not for ever: an app that is stuck needs its update most. */
function useCheckerAfterFirstScreen() {
  const [checker, setChecker] = useState<UpdateChecker>();
  useEffect(() => {
    const begin = () => {
      clearTimeout(timer);
      setChecker((existing) => existing ?? new UpdateChecker());
    };
    const timer = setTimeout(begin, LONGEST_WAIT_FOR_FIRST_SCREEN_MS);
    void splashHidden.then(begin);
    return () => clearTimeout(timer);
  }, []);
  return checker;
}
