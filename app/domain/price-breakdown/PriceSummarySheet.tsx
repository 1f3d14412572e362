/*
 * Shows a price breakdown in a modal sheet that resizes with its content: title and sections, then
 * the notes on request, then how the booking was paid. One flag, worked out before rendering,
 * decides both whether the payments are drawn and who looks after the sheet's edges.
 */
import type { Ref } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import { PriceNotes } from './PriceNotes';
import { PriceSections } from './PriceSections';
import { PriceTitle } from './PriceTitle';
import type { DisplaySection } from './priceLines';
import { type PaymentBreakdownItem, ReservationPaymentBreakdown } from './ReservationPaymentBreakdown';

type Props = {
  sheetRef: Ref<SheetHandle>;
  sections: readonly DisplaySection[];
  showInfo?: boolean;
  isHost?: boolean;
  /** A guest's alone. */
  paymentBreakdown?: readonly PaymentBreakdownItem[] | null;
};

/** The whole breakdown, as high as it is. */
export function PriceSummarySheet({ sheetRef, sections, showInfo, isHost, paymentBreakdown }: Props) {
  // A host does not get the payments even when they are passed; null and an empty list count as
  // none.
  const hasPayments = !isHost && !!paymentBreakdown?.length;
  // The payment panel pads itself by the bottom inset, so beside it the sheet takes no edges of
  // its own and the tint can reach the foot.
  return (
    <CustomSheet
      isModal
      wavySheet
      canClose
      useScrollView
      enableDynamicResize
      accessibilityLabel="Price breakdown"
      overrideEdges={hasPayments ? [] : undefined}
      sheetRef={sheetRef}
    >
      <PriceTitle isIndented />
      <PriceSections sections={sections} look="full" />
      {showInfo && <PriceNotes isIndented sections={sections} isHost={isHost} />}
      {hasPayments && <ReservationPaymentBreakdown paymentBreakdown={paymentBreakdown} />}
    </CustomSheet>
  );
}
