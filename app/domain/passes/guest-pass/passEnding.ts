import { writeForRegion } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { GuestPassState } from '@/core/enums/passes';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getPassPhase, isSetToRenew } from './passStates';

/** By the device's clock, since a pass doesn't tell its space's. */
export const formatPassDay = (iso: string) => writeForRegion(new Date(iso), 'July 4, 2024', DEVICE_ZONE);

/** What becomes of a pass, and when. */
export function getPassEnding(
  pass: Pick<GuestPass, 'state' | 'isActive' | 'autoRenewState' | 'renewAvailable' | 'end'>,
) {
  const phase = getPassPhase(pass);
  // The first month is still to come, so the pass has not expired.
  if (phase === 'unpaid') return { verb: 'Payment failed' };
  const date = formatPassDay(pass.end);
  if (phase === 'pending') return { verb: 'Starts', date };
  if (phase === 'over') return { verb: 'Expired', date };
  const renews =
    pass.state !== GuestPassState.CANCELED && pass.renewAvailable !== false && isSetToRenew(pass);
  return { verb: renews ? 'Renews' : 'Expires', date };
}
