import { useEffect, useEffectEvent, useState } from 'react';
import { askServer } from '@/core/graphql/askServer';
import type { CancelPremiumFeesAndCreditsQuery } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { cancelPremiumFeesAndCredits } from '@/screens/App/memberships/manage/manageDocuments';

/** In currency units. */
export type MembershipFigures = Extract<
  CancelPremiumFeesAndCreditsQuery['cancelPremiumFeesAndCredits'],
  { __typename?: 'CancelPremiumFeesAndCredits' }
>;

/**
 * What the membership has given, and what cancelling it would take. Absent until the server has told it, and told
 * anew with another `standing`; `load` gives it as it is now, or nothing if the server can't say.
 */
export function useMembershipFigures(membershipId: number, standing?: Premium['autoRenewState']) {
  const client = useApolloClient();
  const request = useLatestRequest(membershipId);
  const [figures, setFigures] = useState<MembershipFigures>();
  const [hasFailed, setHasFailed] = useState(false);

  async function load(): Promise<MembershipFigures | undefined> {
    const isLate = request.begin();
    setHasFailed(false);
    const variables = { cancelPremiumFeesAndCreditsId: membershipId };
    const answer = await askServer(client, cancelPremiumFeesAndCredits, variables, 'no-cache');
    if (isLate()) return undefined;
    const told = answer?.cancelPremiumFeesAndCredits;
    const latest = told?.__typename === 'CancelPremiumFeesAndCredits' ? told : undefined;
    if (latest) setFigures(latest);
    else setHasFailed(true);
    return latest;
  }

  const loadNow = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another standing is a reason to ask again
  useEffect(() => {
    void loadNow();
  }, [standing]);

  return { figures, hasFailed, load };
}
