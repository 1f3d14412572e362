import type { CancellationPoliciesQuery } from '@/core/graphql/generated';

export type PolicyRecord = CancellationPoliciesQuery['cancellationPolicies'][number];
type CurrentPolicy = Pick<PolicyRecord, 'id' | 'hours'>;

// The server may send the hours as a number or as a string.
const takes = (hours: string) => (policy?: CurrentPolicy | null) => !!policy && `${policy.hours}` === hours;

export const isRetired = takes('168');
export const isRecommended = takes('2');

/** The policies to choose from. The listing's current one is included even if it is no longer offered. */
export function listPolicies(policies: readonly PolicyRecord[], current?: CurrentPolicy | null) {
  const rows = policies.filter(
    (policy) => (policy.active || policy.id === current?.id) && (!isRetired(policy) || isRetired(current)),
  );
  return [...rows.slice(-1), ...rows.slice(0, -1)];
}
