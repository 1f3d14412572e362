/*
 * Lets a guest type a promo code in a bottom sheet and puts an accepted one into the checkout
 * store. The form sends the code through usePromoCodeCheck, which hands an accepted code back to
 * the sheet to be stored before the sheet is dismissed. The sheet and the check share isOpen,
 * which turns false as soon as closing begins, so that an answer arriving later changes nothing.
 */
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
  useScreenHeight,
} from '@/components';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import type { CheckoutPromoCode } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ErrorLine } from '@/screens/App/checkout/payment/ErrorLine';
import { usePromoCodeCheck } from './usePromoCodeCheck';

type Props = {
  listingId: string;
  forwardRef: Ref<SheetHandle>;
  dismissModal(): void;
};

const TITLE = 'Apply promo code';

/** Takes a promo code into the checkout, once the server has said that this guest may use it here. */
export function CheckoutPromoCodeSheet({ listingId, forwardRef, dismissModal }: Props) {
  // Read once, when the sheet is first rendered. The form copies it into its own state, so a later
  // change reaches only a form that is mounted anew.
  const [firstCode, setFirstCode] = useState(() => checkoutStore.getState().promoCode?.name ?? '');
  // A ref, because the check asks for it after waiting on the server and needs the value of that
  // moment, not that of the render in which it began.
  const isOpen = useRef(false);
  // A screen of 800 gives the sheet 80%, and one of exactly 750 or less gives it 90%.
  const height = useScreenHeight() > 750 ? '80%' : '90%';

  function leave() {
    isOpen.current = false;
    Keyboard.dismiss();
  }

  function noteMove(_fromIndex: number, toIndex: number) {
    // An index of -1 means that the sheet is on its way to closed, and this is called when the
    // move starts, before onDismiss.
    if (toIndex >= 0) isOpen.current = true;
    else leave();
  }

  function apply(promoCode: CheckoutPromoCode) {
    checkoutStore.getState().setPromoCode(promoCode);
    dismissModal();
  }

  // Taps are set to persist as "handled", so that a press on "Apply" reaches the button while the
  // keyboard is up, instead of only closing the keyboard.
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

type PromoCodeFormProps = {
  listingId: string;
  firstCode: string;
  /** No more as soon as the sheet begins to close: a code that the guest gives up counts no more. */
  isOpen(): boolean;
  onAccepted(promoCode: CheckoutPromoCode): void;
};

// A press on the sheet's cross also takes the focus away, a moment before it closes the sheet.
const BLUR_MS = 250;

/** "Apply" and leaving the field both send the code, and together they send it once. */
function PromoCodeForm({ listingId, firstCode, isOpen, onAccepted }: PromoCodeFormProps) {
  const [code, setCode] = useState(firstCode);
  const { check, forget, isChecking, problem } = usePromoCodeCheck({ listingId, isOpen, onAccepted });
  const checkSoon = useDebouncedCall(() => void check(code), BLUR_MS);

  // The press has usually taken the focus from the field first, which has scheduled a check. That
  // one is cancelled, and the code goes out at once.
  function apply() {
    checkSoon.cancel();
    void check(code);
  }

  // Both the scheduled check and the one under way concern the old text, so they are dropped
  // before the new text is kept. Forgetting also lifts the block that a refusal puts on further
  // checks.
  function change(text: string) {
    checkSoon.cancel();
    forget();
    setCode(text);
  }

  // Leaving the field sends nothing while a problem is shown, so a failed check is repeated by
  // "Apply" and not by a mere loss of focus.
  return (
    <>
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
          onBlur={() => !problem && checkSoon()}
          style={styles.input}
        />
        {!!problem && <ErrorLine message={problem} />}
      </View>
      <Button preset="fullWidthPrimary" text="Apply" loading={isChecking} disabled={!code} onPress={apply} />
    </>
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
