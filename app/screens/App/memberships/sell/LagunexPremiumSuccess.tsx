/*
 * Fills a purchase sheet with the membership header in its success state and one button to go on.
 * The screen that made the offer picks the button's words.
 */
import { Button } from 'korvane';
import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import { PurchaseSheet } from '@/screens/App/memberships/purchase/PurchaseSheet';
import { LagunexPremiumHeader } from './LagunexPremiumHeader';
import type { TouchpointScreen } from './TouchpointScreen';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  touchpointScreen?: TouchpointScreen;
  nivloMode?: boolean;
  /** In place of dismissing the sheet. */
  onContinueBooking?(): void;
};

/**
 * The Record type demands a label for each screen. The one exception, a Nivlo pass on the upsell
 * screen, is handled at the button.
 */
const LABELS: Record<TouchpointScreen, string> = {
  checkout: 'Continue Booking',
  details: 'Continue',
  upsell: 'Book a Pool',
};

/**
 * Without a handler from the caller, the button dismisses the sheet.
 */
export function LagunexPremiumSuccess({
  sheetRef,
  touchpointScreen = 'checkout',
  nivloMode,
  onContinueBooking = () => sheetRef.current?.dismiss(),
}: Props) {
  return (
    <PurchaseSheet sheetRef={sheetRef} accessibilityLabel="Your membership" hasGrip>
      <LagunexPremiumHeader isSuccess nivloMode={nivloMode} />
      <Button size="xl" buttonStyle="capsule" fullWidth onPress={() => onContinueBooking()}>
        {nivloMode && touchpointScreen === 'upsell' ? 'Book an Nivlo' : LABELS[touchpointScreen]}
      </Button>
    </PurchaseSheet>
  );
}
