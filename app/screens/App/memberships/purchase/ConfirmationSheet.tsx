/*
 * Lays out the final step of a purchase in a PurchaseSheet: the prices, the way to pay, what went
 * wrong last time and the button that pays. The caller owns the purchase and passes in finished
 * texts, isPaying and the last outcome; nothing here calculates or buys. While unpriced is given,
 * it stands in for all of that below the title.
 */
import { Button, colors, presets, radius, Touchable, Typography, type TypographyProps } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';
import type { PremiumOutcome } from './buyPremium';
import { PaymentMark } from './PaymentMark';
import { PurchaseSheet } from './PurchaseSheet';
import { type PaymentChoice, usePaymentMethodSelection } from './usePaymentMethodSelection';

const TITLE = 'Confirm subscription';

type Props = {
  /**
   * Its sheetRef is the ref of this very sheet, and the whole choice also goes to the payment row.
   */
  paymentChoice: PaymentChoice;
  isPaying: boolean;
  icon: IconName;
  iconHeight: number;
  product: string;
  /** All prices are finished texts. */
  fullPrice: string;
  /**
   * The price comes without a sign: "$15" is drawn as "-$15".
   */
  discount?: { label: string; price: string };
  total: string;
  /** Of the last press. */
  outcome?: PremiumOutcome;
  payLabel: string;
  /**
   * The button has no disabled state of its own; it is isPaying that makes PurchaseSheet put the
   * content out of reach.
   */
  onPay(): void;
  /** Offers the way back to the choice of a membership. */
  onChange?(): void;
  /** In place of all that follows the title, while there is no price to agree to. */
  unpriced?: ReactNode;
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
  unpriced,
  footnote,
  disclaimer,
  onDismiss,
}: Props) {
  // The fallback below uses ??, so just null or undefined lets the prices through. An unpriced of
  // false would leave the title with nothing under it.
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

      {unpriced ?? (
        <>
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
        </>
      )}
    </PurchaseSheet>
  );
}

type PriceRowProps = Pick<TypographyProps, 'color' | 'size' | 'weight'> & {
  label: string;
  price: string;
  /** Follows the label. */
  children?: ReactNode;
};

/**
 * The look applies to label and price alike, so the two match; children such as the Change link
 * keep their own.
 */
function PriceRow({ label, price, children, ...look }: PriceRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Typography {...look}>{label}</Typography>
        {children}
      </View>
      <Typography {...look}>{price}</Typography>
    </View>
  );
}

/**
 * Mounted with the prices, so while unpriced is shown neither the selection hook nor PaymentMark's
 * request for missing cards runs from here.
 */
function LagunexPremiumPaymentSection(choice: PaymentChoice) {
  const { payment, onPayWith } = usePaymentMethodSelection(choice);

  return (
    <Touchable onPress={onPayWith} style={styles.payment}>
      <PaymentMark icon={payment.icon} />
      <Typography size="sm" weight="extrabold" color="gray-dark" style={styles.paymentWords}>
        {payment.description}
      </Typography>
      <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
    </Touchable>
  );
}

/**
 * Why the last press has bought nothing, or that nobody can tell yet. Only the latter outlives the sheet it stands in.
 */
function PurchaseProblem({ outcome }: Pick<Props, 'outcome'>) {
  // Keeps the outcome present at mounting and ignores later ones, which makes it the mark for what
  // is old.
  const [atOpening] = useState(outcome);
  // Compared by identity: opened with none, a failed press brings a new object and is shown.
  // Mounted again with that same object, it is old and hidden, unless isUnheard is set. A second
  // failure with the same words is a new object, so it shows again.
  const isNews = outcome !== atOpening || outcome?.isUnheard;
  // An outcome can come without a message, as after a purchase or a sign-out, and then there is
  // nothing to say.
  if (!isNews || !outcome?.message) return null;
  return <FieldError message={outcome.message} weight="bold" style={styles.problem} />;
}

/**
 * The label takes the width the price leaves and wraps, so a long product name pushes Change onto
 * the next line and not into the price.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: presets[2] },
  prices: { gap: 12, paddingVertical: presets[2] },
  rule: { height: 1, backgroundColor: colors['border-secondary'] },
  row: { flexDirection: 'row', gap: presets[2] },
  label: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: presets[2] },
  payment: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-100'],
  },
  paymentWords: { flex: 1 },
  problem: { textAlign: 'center' },
});
