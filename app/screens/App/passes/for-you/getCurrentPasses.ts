import { isPaid, isReplaced } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';

type Dated = Pick<GuestPass, 'state' | 'isActive' | 'end' | 'createdAt'> & {
  pass: Pick<GuestPass['pass'], 'listingId'>;
};

/**
 * Those that can be used, or brought back. The server also lists a month that is simply over, which would look
 * active, and a pass in whose place the guest has bought another.
 */
export const getCurrentPasses = <Pass extends Dated>(passes: readonly Pass[], now = Date.now()): Pass[] =>
  passes.filter((pass) =>
    // Its end names a day, on which it can be used until midnight.
    isPaid(pass) ? pass.isActive || Date.parse(pass.end) > now : !isReplaced(pass, passes),
  );
