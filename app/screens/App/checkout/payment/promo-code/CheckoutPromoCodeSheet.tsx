import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, radius, Text } from 'korvane';
import { type Ref, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  Button,
  horizontalSpacing,
  type SheetHandle,
  TextInput,
  windowHeight,
} from '@/components';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ErrorLine } from '@/screens/App/checkout/payment/ErrorLine';
import { usePromoCodeCheck } from './usePromoCodeCheck';

type Props = {
  listingId: string;
  forwardRef: Ref<SheetHandle>;
  dismissModal(): void;
};

const TITLE = 'Apply promo code';
const SNAP_POINTS = [windowHeight > 750 ? '80%' : '90%'];
// A press on the cross also takes the focus away, a moment before it closes the sheet.
const BLUR_MS = 250;

/** Takes a promo code into the checkout, once the server has said that this guest may use it here. */
export function CheckoutPromoCodeSheet({ listingId, forwardRef, dismissModal }: Props) {
  const [code, setCode] = useState(() => checkoutStore.getState().promoCode?.name ?? '');
  const isOpen = useRef(false);
  const { check, forget, isChecking, problem } = usePromoCodeCheck(listingId, (promoCode) => {
    checkoutStore.getState().setPromoCode(promoCode);
    dismissModal();
  });
  const checkSoon = useDebouncedCall(() => void check(code), BLUR_MS);

  function apply() {
    checkSoon.cancel();
    void check(code);
  }

  function change(text: string) {
    checkSoon.cancel();
    forget();
    setCode(text);
  }

  // The keyboard goes with the sheet, and a code that the guest gives up must not be sent by that.
  function handleAnimate(_from: number, to: number) {
    isOpen.current = to >= 0;
    if (isOpen.current) return;
    checkSoon.cancel();
    forget();
    Keyboard.dismiss();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={SNAP_POINTS}
      dismissPreset="leftX"
      accessibilityLabel={TITLE}
      onAnimate={handleAnimate}
      onClose={() => setCode('')}
    >
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text role="heading" preset="title-4" weight="bold">
          {TITLE}
        </Text>
        <View style={styles.field}>
          <TextInput
            isBottomSheet
            autoFocus
            autoCapitalize="characters"
            autoCorrect={false}
            aria-label="Promo Code"
            placeholder="Promo Code"
            value={code}
            onChangeText={change}
            onBlur={() => isOpen.current && !problem && checkSoon()}
            style={styles.input}
          />
          {!!problem && <ErrorLine message={problem} />}
        </View>
        <Button
          preset="fullWidthPrimary"
          text="Apply"
          loading={isChecking}
          disabled={!code}
          onPress={apply}
        />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
  field: { gap: presets[2] },
  input: {
    paddingHorizontal: presets[2],
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
    boxShadow: [],
  },
});
