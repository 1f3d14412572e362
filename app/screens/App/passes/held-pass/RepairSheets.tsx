import { type Ref, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { membershipStatusMap } from '@/domain/passes/guest-pass/membershipStatusMap';
import type { GuestPass } from '@/domain/passes/passFragments';
import { MembershipPaymentSuccess } from './MembershipPaymentSuccess';
import { MembershipReactivateCard } from './MembershipReactivateCard';

/** Bring a pass back, and say so. Mount them beside the button that opens them: it may go once the pass is paid for. */
export function RepairSheets({ sheetRef, guestPass }: { sheetRef: Ref<SheetHandle>; guestPass: GuestPass }) {
  const successSheet = useRef<SheetHandle>(null);
  return (
    <>
      <MembershipReactivateCard
        sheetRef={sheetRef}
        item={guestPass}
        onSuccess={() => successSheet.current?.present()}
      />
      <MembershipPaymentSuccess
        sheetRef={successSheet}
        isPayment={membershipStatusMap[guestPass.state]?.action === 'activate'}
        space={guestPass.pass.listing?.listingType?.name}
      />
    </>
  );
}
