import { type ReactNode, useRef } from 'react';
import type { SheetHandle } from '@/components';
import type { GuestPressedSecurityDepositLearnMoreEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { SecurityDepositIntroSheet } from './SecurityDepositIntroSheet';

type Props = {
  enteredFrom: EnteredFrom;
  listingId?: string | number | null;
  /** As a finished text. */
  amount: string;
  /** The size of a party that pays it, where the server tells. */
  threshold?: number | null;
  /** Draws what a guest presses to read it. */
  children(explain: () => void): ReactNode;
};

/** How a deposit works, for a guest who asks. */
export function DepositExplanation({ enteredFrom, listingId, amount, threshold, children }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const report = { enteredFrom, listingId };

  function explain() {
    SegmentService.client?.guestPressedSecurityDepositLearnMore(report);
    sheet.current?.present();
  }

  return (
    <>
      {children(explain)}
      <SecurityDepositIntroSheet
        guestMode
        sheetRef={sheet}
        amount={amount}
        threshold={threshold}
        onClose={() => SegmentService.client?.guestPressedSecurityDepositLearnMoreExit(report)}
      />
    </>
  );
}
