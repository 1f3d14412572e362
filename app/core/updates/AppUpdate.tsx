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
  const serverDelay = useServerDaysDelay();
  const checker = useCheckerAfterFirstScreen();

  useEffect(() => {
    if (!checker) return;
    const policy: DeferralPolicy = Number.isFinite(serverDelay)
      ? { daysDelay: serverDelay, daysDelaySource: 'backend' }
      : { daysDelay: DEFAULT_DAYS_DELAY, daysDelaySource: 'default_fallback' };

    void checker.check('mount', policy);
    const listening = AppState.addEventListener('change', (state) => {
      if (state === 'active') void checker.check('foreground', policy);
    });
    return () => listening.remove();
  }, [checker, serverDelay]);

  return null;
}

/** Not a number until the server has given one. */
function useServerDaysDelay() {
  // The earlier answer outlasts a sign-out, which empties the cache.
  const { data, previousData } = useQuery(otaDaysDelayQuery, {
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  const setting = (data ?? previousData)?.getAppMinimumVersionV2?.days_delay_optional_ota_install;
  return Number.parseInt(setting?.value ?? '', 10);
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
