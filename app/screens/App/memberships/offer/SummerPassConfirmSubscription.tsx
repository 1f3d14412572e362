import { Button, colors, presets, Touchable, Typography } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type SheetHandle } from '@/components';
import { PremiumType, type PurchaseSource } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { LagunexPremiumPaymentSection } from '@/screens/App/memberships/purchase/LagunexPremiumPaymentSection';
import { PriceRow } from '@/screens/App/memberships/purchase/PriceRow';
import { PurchaseSheet } from '@/screens/App/memberships/purchase/PurchaseSheet';
import {
  type CardChoiceCallbacks,
  usePaymentMethodSelection,
} from '@/screens/App/memberships/purchase/usePaymentMethodSelection';
import { usePurchasePremium } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { PER_MONTH } from './offerCopy';
import { SummerPassBuyDisclaimer } from './SummerPassBuyDisclaimer';

const TITLE = 'Confirm subscription';

type Props = CardChoiceCallbacks & {
  sheetRef: RefObject<SheetHandle | null>;
  type: PremiumType;
  purchaseSource: PurchaseSource;
  total: number;
  fullPrice: number;
  discount: number;
  disclaimerCopy: string;
  onChange(): void;
  /** Without a record, the guest turned out to be a member and nothing was bought. */
  onBuySuccess(premium?: Premium): void;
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
  ...cardChoiceCallbacks
}: Props) {
  const isOneTime = type === PremiumType.SUMMER;
  const paymentChoice = { ...cardChoiceCallbacks, sheetRef, isOneTime, onPremiumAlreadyActive: onBuySuccess };
  const { hasPaymentMethod, onPayWith } = usePaymentMethodSelection(paymentChoice);
  const { isLoading, handleBuy } = usePurchasePremium({
    onBuySuccess,
    premiumType: type,
    purchaseSource,
    expectedPriceCents: Math.round(total * 100),
  });

  const formatPrice = (amount: number) =>
    Localization().formatCurrency(amount, { showZeroCents: true }) + (isOneTime ? '' : PER_MONTH);

  return (
    <PurchaseSheet sheetRef={sheetRef} accessibilityLabel={TITLE} hasGrip isPaying={isLoading}>
      <View style={styles.heading}>
        <LagunexSvg icon="LagunexSummerPass" width={75} height={53} />
        <Typography role="heading" variant="title" size="md" weight="extrabold">
          {TITLE}
        </Typography>
      </View>

      <View style={styles.prices}>
        <PriceRow
          label={isOneTime ? "Zerazi Ziro (Summer '26)" : 'Monthly Pass'}
          price={formatPrice(fullPrice)}
        >
          <Touchable drawnHeight={24} onPress={() => onChange()}>
            <Typography weight="bold" color="accent-500">
              Change
            </Typography>
          </Touchable>
        </PriceRow>
        {discount !== 0 && (
          <PriceRow label="Limited time discount" price={`-${formatPrice(discount)}`} color="accent-500" />
        )}
        <View style={styles.rule} />
        <PriceRow label="Total" price={formatPrice(total)} size="lg" weight="extrabold" />
      </View>

      <LagunexPremiumPaymentSection {...paymentChoice} />
      <Button size="xl" buttonStyle="capsule" fullWidth onPress={hasPaymentMethod ? handleBuy : onPayWith}>
        Confirm and pay
      </Button>
      <SummerPassBuyDisclaimer sheetRef={sheetRef} disclaimerCopy={disclaimerCopy} />
    </PurchaseSheet>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: presets[2] },
  prices: { gap: 12, paddingVertical: presets[2] },
  rule: { height: 1, backgroundColor: colors['border-secondary'] },
});
