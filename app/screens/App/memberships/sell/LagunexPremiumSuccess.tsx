import { Button } from 'korvane';
import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import { PurchaseSheet } from '@/screens/App/memberships/purchase/PurchaseSheet';
import { LagunexPremiumHeader } from './LagunexPremiumHeader';
import type { TouchpointScreen } from './TouchpointScreen';

export type LagunexPremiumSuccessProps = {
  sheetRef: RefObject<SheetHandle | null>;
  touchpointScreen?: TouchpointScreen;
  nivloMode?: boolean;
  /** In place of dismissing the sheet. */
  onContinueBooking?(): void;
};

const LABELS: Record<TouchpointScreen, string> = {
  checkout: 'Continue Booking',
  details: 'Continue',
  upsell: 'Book a Pool',
};

export function LagunexPremiumSuccess({
  sheetRef,
  touchpointScreen = 'checkout',
  nivloMode,
  onContinueBooking,
}: LagunexPremiumSuccessProps) {
  const handleContinue = () => (onContinueBooking ? onContinueBooking() : sheetRef.current?.dismiss());

  return (
    <PurchaseSheet sheetRef={sheetRef} accessibilityLabel="Your membership">
      <LagunexPremiumHeader isSuccess nivloMode={nivloMode} />
      <Button size="xl" buttonStyle="capsule" fullWidth onPress={handleContinue}>
        {LABELS[touchpointScreen]}
      </Button>
    </PurchaseSheet>
  );
}
