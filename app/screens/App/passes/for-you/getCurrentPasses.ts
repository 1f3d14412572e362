import { GuestPassState } from '@/core/enums/passes';
import type { GuestPass } from '@/domain/passes/passFragments';

const RUNNING: readonly GuestPassState[] = [GuestPassState.PAID, GuestPassState.RENEWED];

type Dated = Pick<GuestPass, 'state' | 'end' | 'createdAt'> & { pass: Pick<GuestPass['pass'], 'listingId'> };

/**
 * Those that can be used, or brought back. The server also lists a month that is simply over, which would look
 * active, and a pass in whose place the guest has bought another.
 */
export function getCurrentPasses<Pass extends Dated>(passes: readonly Pass[], now = Date.now()): Pass[] {
  const isReplaced = ({ pass, createdAt }: Pass) =>
    passes.some(
      (other) =>
        other.pass.listingId === pass.listingId && Date.parse(other.createdAt) > Date.parse(createdAt),
    );
  return passes.filter((pass) =>
    RUNNING.includes(pass.state) ? Date.parse(pass.end) > now : !isReplaced(pass),
  );
}
