import { GuestPassState } from '@/core/enums/passes';
import type { GuestPass } from '@/domain/passes/passFragments';
import { PurchaseRow } from '@/screens/App/passes/held-pass/PurchaseRow';

/** A month of a pass that was paid for. */
export const Purchase = ({ guestPass, isLast }: { guestPass: GuestPass; isLast: boolean }) => (
  <PurchaseRow
    guestPass={guestPass}
    icon="earlyBird"
    title={guestPass.pass.name}
    amount={guestPass.price}
    date={guestPass.start}
    isCancelled={guestPass.state === GuestPassState.CANCELED}
    isLast={isLast}
  />
);
