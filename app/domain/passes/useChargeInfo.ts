import type { GuestPassChargeInfoV2Query } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { guestPassChargeInfoV2Query } from './guestPassDocuments';

export type ChargeInfo = Extract<
  GuestPassChargeInfoV2Query['guestPassChargeInfoV2'],
  { __typename: 'GuestPassChargeInfo' }
>;

/** What activating or cancelling a pass would cost now. Without `info` nothing may be charged. */
export function useChargeInfo(guestPassId: string, { skip = false } = {}) {
  const { data, loading, error, reload } = useQuery(guestPassChargeInfoV2Query, {
    variables: { input: { guestPassId } },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
    skip,
  });
  const answer = error ? undefined : data?.guestPassChargeInfoV2;
  const info = answer?.__typename === 'GuestPassChargeInfo' ? answer : undefined;

  return {
    info,
    isLoading: loading,
    /** No answer, or a refusal. Neither says that nothing is charged. */
    hasFailed: !skip && !loading && !info,
    problem: (answer?.__typename === 'GuestPassChargeInfoError' && answer.message) || 'Something went wrong',
    retry: reload,
  };
}
