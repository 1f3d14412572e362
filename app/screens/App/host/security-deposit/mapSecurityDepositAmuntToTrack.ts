import { DepositAmount } from '@/core/analytics/plan/enums';

/** The tracking plan's name for an amount in cents, if it has one. */
export function mapSecurityDepositAmuntToTrack(cents?: number | null): DepositAmount | undefined {
  return Object.values(DepositAmount).find((amount) => amount === String((cents ?? 0) / 100));
}
