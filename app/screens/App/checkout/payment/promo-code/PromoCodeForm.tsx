import { colors, presets, radius } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, TextInput } from '@/components';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import type { CheckoutPromoCode } from '@/domain/bookings/checkoutRecords';
import { ErrorLine } from '@/screens/App/checkout/payment/ErrorLine';
import { usePromoCodeCheck } from './usePromoCodeCheck';

type Props = {
  listingId: string;
  firstCode: string;
  /** No more as soon as the sheet begins to close: a code that the guest gives up counts no more. */
  isOpen(): boolean;
  onAccepted(promoCode: CheckoutPromoCode): void;
};

// A press on the sheet's cross also takes the focus away, a moment before it closes the sheet.
const BLUR_MS = 250;

/** "Apply" and leaving the field both send the code, and together they send it once. */
export function PromoCodeForm({ listingId, firstCode, isOpen, onAccepted }: Props) {
  const [code, setCode] = useState(firstCode);
  const { check, forget, isChecking, problem } = usePromoCodeCheck({ listingId, isOpen, onAccepted });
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
  field: { gap: presets[2] },
  input: {
    paddingHorizontal: presets[2],
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
    boxShadow: [],
  },
});
