import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import { type Ref, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { BottomSheet, horizontalSpacing, type SheetHandle, useScreenHeight } from '@/components';
import type { CheckoutPromoCode } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { PromoCodeForm } from './PromoCodeForm';

type Props = {
  listingId: string;
  forwardRef: Ref<SheetHandle>;
  dismissModal(): void;
};

const TITLE = 'Apply promo code';

/** Takes a promo code into the checkout, once the server has said that this guest may use it here. */
export function CheckoutPromoCodeSheet({ listingId, forwardRef, dismissModal }: Props) {
  const [firstCode, setFirstCode] = useState(() => checkoutStore.getState().promoCode?.name ?? '');
  const isOpen = useRef(false);
  const height = useScreenHeight() > 750 ? '80%' : '90%';

  function leave() {
    isOpen.current = false;
    Keyboard.dismiss();
  }

  function noteMove(_fromIndex: number, toIndex: number) {
    if (toIndex >= 0) isOpen.current = true;
    else leave();
  }

  function apply(promoCode: CheckoutPromoCode) {
    checkoutStore.getState().setPromoCode(promoCode);
    dismissModal();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={[height]}
      dismissPreset="leftX"
      accessibilityLabel={TITLE}
      onAnimate={noteMove}
      onDismiss={leave}
      onClose={() => setFirstCode('')}
    >
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text role="heading" preset="title-4" weight="bold">
          {TITLE}
        </Text>
        <PromoCodeForm
          listingId={listingId}
          firstCode={firstCode}
          isOpen={() => isOpen.current}
          onAccepted={apply}
        />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
});
