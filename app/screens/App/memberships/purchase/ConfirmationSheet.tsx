import { Button, colors, presets, Touchable, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import type { PremiumOutcome } from './buyPremium';
import { LagunexPremiumPaymentSection } from './LagunexPremiumPaymentSection';
import { PriceRow } from './PriceRow';
import { PurchaseProblem } from './PurchaseProblem';
import { PurchaseSheet } from './PurchaseSheet';
import type { PaymentChoice } from './usePaymentMethodSelection';

const TITLE = 'Confirm subscription';

type Props = {
  paymentChoice: PaymentChoice;
  isPaying: boolean;
  icon: IconName;
  iconHeight: number;
  product: string;
  /** All prices are finished texts. */
  fullPrice: string;
  discount?: { label: string; price: string };
  total: string;
  /** Of the last press. */
  outcome?: PremiumOutcome;
  payLabel: string;
  onPay(): void;
  /** Offers the way back to the choice of a membership. */
  onChange?(): void;
  /** Under the total. */
  footnote?: ReactNode;
  /** Under the button. */
  disclaimer: ReactNode;
  onDismiss?(): void;
};

/** The last look at a membership before it is paid: what it costs, and with what. */
export function ConfirmationSheet({
  paymentChoice,
  isPaying,
  icon,
  iconHeight,
  product,
  fullPrice,
  discount,
  total,
  outcome,
  payLabel,
  onPay,
  onChange,
  footnote,
  disclaimer,
  onDismiss,
}: Props) {
  return (
    <PurchaseSheet
      sheetRef={paymentChoice.sheetRef}
      accessibilityLabel={TITLE}
      hasGrip
      isPaying={isPaying}
      onDismiss={onDismiss}
    >
      <View style={styles.heading}>
        <LagunexSvg icon={icon} width={75} height={iconHeight} />
        <Typography role="heading" variant="title" size="md" weight="extrabold">
          {TITLE}
        </Typography>
      </View>

      <View style={styles.prices}>
        <PriceRow label={product} price={fullPrice}>
          {onChange && (
            <Touchable drawnHeight={24} onPress={() => onChange()}>
              <Typography weight="bold" color="accent-500">
                Change
              </Typography>
            </Touchable>
          )}
        </PriceRow>
        {discount && <PriceRow label={discount.label} price={`-${discount.price}`} color="accent-500" />}
        <View style={styles.rule} />
        <PriceRow label="Total" price={total} size="lg" weight="extrabold" />
        {footnote}
      </View>

      <LagunexPremiumPaymentSection {...paymentChoice} />
      <PurchaseProblem outcome={outcome} />
      <Button size="xl" buttonStyle="capsule" fullWidth onPress={onPay}>
        {payLabel}
      </Button>
      {disclaimer}
    </PurchaseSheet>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: presets[2] },
  prices: { gap: 12, paddingVertical: presets[2] },
  rule: { height: 1, backgroundColor: colors['border-secondary'] },
});
