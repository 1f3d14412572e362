/*
 * Draws the button that leads to a purchase, with the price in its label once that is known.
 * `getBuyOffer` turns the guest's choice into a label and an action, and the action in turn
 * determines which price is looked up. A press buys nothing here: it passes the mode and the
 * action to `onConfirm`. Without an action the button is disabled and its background faded.
 */
import { presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ChildlessGradient } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { PER_MONTH } from '@/domain/memberships/offer/offerCopy';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { getBuyOffer, type PassChoice } from './getBuyOffer';
import { NivloPass, PremiumPass } from './passStyles';
import { usePremiumCurrency } from './usePremiumCurrency';
import { usePremiumPrice } from './usePremiumPrice';

type Props = PassChoice & { onConfirm(nivloMode: boolean, actionType: PremiumActionType): void };

export function LagunexPremiumBuyButton({ onConfirm, ...choice }: Props) {
  const { touchpointScreen, nivloMode, mostRecentPass } = choice;
  const { label, isPriced: expectsPrice, actionType } = getBuyOffer(choice);
  const price = usePremiumPrice({ nivloMode, actionType, mostRecentPass });
  const currency = usePremiumCurrency();
  const formatPrice = (amount: number) =>
    Localization().formatCurrency(amount, { currency, showZeroCents: true });
  // The offer must call for a price and the price must have arrived. Until then the label loses
  // its dangling ending: "Join for " becomes "Join".
  const isPriced = expectsPrice && price.isPriced;
  const look = nivloMode ? new NivloPass() : new PremiumPass(touchpointScreen);

  // The full price is struck through only when it is higher: 15 against 10 shows both, 10 against
  // 10 shows one.
  return (
    <Touchable
      disabled={!actionType}
      onPress={() => actionType && onConfirm(nivloMode, actionType)}
      style={styles.button}
    >
      <View style={[styles.fill, !actionType && styles.disabled]}>
        <ChildlessGradient colors={look.getGradientColors()} angle={160} />
      </View>
      <Typography size="md" weight="bold" color="white" style={styles.label}>
        {isPriced ? label : label.replace(/( for)+ $/, '')}
        {isPriced && formatPrice(price.monthlyPrice) + PER_MONTH}
        {isPriced && price.monthlyFullPrice > price.monthlyPrice && (
          <>
            {' '}
            <Typography size="sm" weight="semibold" color={look.getUrgencyColor()} style={styles.struck}>
              {formatPrice(price.monthlyFullPrice)}
            </Typography>
          </>
        )}
      </Typography>
    </Touchable>
  );
}

/**
 * `overflow: 'hidden'` clips the gradient to the rounded ends. The fill comes before the label, so
 * it lies behind the words.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: presets[4],
    paddingVertical: presets[2],
    borderRadius: radius.full,
    overflow: 'hidden',
  },
  fill: { ...StyleSheet.absoluteFill },
  // The words still say why it can't be pressed.
  disabled: { opacity: 0.3 },
  label: { textAlign: 'center' },
  struck: { textDecorationLine: 'line-through' },
});
