/*
 * Asks for the last confirmation before a summer pass or a monthly plan is bought. The type
 * decides the product name, the price suffix and whether the payment is one-time. The payment
 * choice and the purchase live in two hooks, whose results meet in the confirmation sheet, and
 * both report a guest who is a member through `onBuySuccess`.
 */
import { MIN_TARGET, SummerPassDisclaimerContent, Text, Touchable } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import type { SheetHandle } from '@/components';
import { PremiumType, type PurchaseSource } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { getSummerPassYear } from '@/domain/memberships/offer/getSummerPassYear';
import { PER_MONTH } from '@/domain/memberships/offer/offerCopy';
import { ConfirmationSheet } from '@/screens/App/memberships/purchase/ConfirmationSheet';
import {
  type CardChoiceCallbacks,
  usePaymentMethodSelection,
} from '@/screens/App/memberships/purchase/usePaymentMethodSelection';
import { usePurchasePremium } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { usePremiumCurrency } from '@/screens/App/memberships/sell/usePremiumCurrency';
import { openTerms } from './openTerms';

type Props = CardChoiceCallbacks & {
  sheetRef: RefObject<SheetHandle | null>;
  type: PremiumType;
  purchaseSource: PurchaseSource;
  /**
   * In currency units, like the two amounts below; it becomes cents only for the purchase.
   */
  total: number;
  fullPrice: number;
  /**
   * Zero leaves the discount row out.
   */
  discount: number;
  disclaimerCopy: string;
  onChange(): void;
  /** Without a record, the guest turned out to be a member and nothing was bought. */
  onBuySuccess(premium?: Premium): void;
  onDismiss?(): void;
};

export function SummerPassConfirmSubscription({
  sheetRef,
  type,
  purchaseSource,
  total,
  fullPrice,
  discount,
  disclaimerCopy,
  onChange,
  onBuySuccess,
  onDismiss,
  ...cardChoiceCallbacks
}: Props) {
  const isOneTime = type === PremiumType.SUMMER;
  // Shared by the hook and the sheet, so that both work from the same choice.
  const paymentChoice = { ...cardChoiceCallbacks, sheetRef, isOneTime, onPremiumAlreadyActive: onBuySuccess };
  const { hasPaymentMethod, onPayWith } = usePaymentMethodSelection(paymentChoice);
  // The expected price is rounded because 19.99 * 100 comes out just below 1999 in floating point,
  // and the cents have to be whole.
  const { isLoading, handleBuy, outcome } = usePurchasePremium({
    onBuySuccess,
    // A purchase that is confirmed late only closes this sheet; `onBuySuccess` is not called from
    // here.
    onBoughtLate: () => sheetRef.current?.dismiss(),
    premiumType: type,
    purchaseSource,
    expectedPriceCents: Math.round(total * 100),
  });

  const currency = usePremiumCurrency();
  // The suffix goes on every amount of a monthly plan, the discount included: 19.99 reads
  // "$19.99/mo" in US dollars.
  const formatPrice = (amount: number) =>
    Localization().formatCurrency(amount, { currency, showZeroCents: true }) + (isOneTime ? '' : PER_MONTH);

  // The pay button buys only if there is a payment method; otherwise it does what the payment row
  // does. The product name takes the last two digits of the year, so 2027 gives '27.
  return (
    <ConfirmationSheet
      paymentChoice={paymentChoice}
      isPaying={isLoading}
      icon="LagunexSummerPass"
      iconHeight={53}
      product={isOneTime ? `Zerazi Ziro (Summer '${getSummerPassYear() % 100})` : 'Monthly Pass'}
      fullPrice={formatPrice(fullPrice)}
      discount={discount ? { label: 'Limited time discount', price: formatPrice(discount) } : undefined}
      total={formatPrice(total)}
      outcome={outcome}
      payLabel="Confirm and pay"
      onPay={hasPaymentMethod ? handleBuy : onPayWith}
      onChange={onChange}
      onDismiss={onDismiss}
      disclaimer={<SummerPassBuyDisclaimer sheetRef={sheetRef} disclaimerCopy={disclaimerCopy} />}
    />
  );
}

type SummerPassBuyDisclaimerProps = { sheetRef: RefObject<SheetHandle | null>; disclaimerCopy: string };

function SummerPassBuyDisclaimer({ sheetRef, disclaimerCopy }: SummerPassBuyDisclaimerProps) {
  if (!disclaimerCopy) return null;

  return (
    <Touchable onPress={() => openTerms(sheetRef)} style={styles.block}>
      <Text preset="subheadline-small" color="secondary" style={styles.text}>
        <SummerPassDisclaimerContent disclaimerCopy={disclaimerCopy} />
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: MIN_TARGET },
  text: { textAlign: 'center' },
});
