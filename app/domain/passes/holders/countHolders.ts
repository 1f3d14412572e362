import { describeFailure } from '@/domain/passes/guest-pass/membershipStatusMap';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';

/** How many can use what they bought. Those whose card failed have yet to pay for it. */
export const countHolders = (holders: readonly PassHolder[]) =>
  holders.filter(({ guestPass }) => !describeFailure(guestPass)).length;
