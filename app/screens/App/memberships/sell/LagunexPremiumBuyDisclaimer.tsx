/*
 * Shows the consent text under a purchase: the pass, the monthly charge and a link to the terms.
 * The link is a nested `Text`, so it wraps as part of the sentence.
 */
import { evenLines, Text } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import type { SheetHandle } from '@/components';
import { openTerms } from '@/screens/App/memberships/offer/openTerms';
import { usePremiumCurrency } from './usePremiumCurrency';

/**
 * `incomingPrice` is printed as it comes, right after the currency from `usePremiumCurrency`, so
 * it must be an amount in that same currency.
 */
type Props = {
  /** The sheet around it, which makes room for the terms. */
  sheetRef?: RefObject<SheetHandle | null>;
  /** Each month's, as a finished text. */
  incomingPrice: string;
  /**
   * Changes only the name of the pass in the sentence, not the price.
   */
  nivloMode?: boolean;
};

export function LagunexPremiumBuyDisclaimer({ sheetRef, incomingPrice, nivloMode }: Props) {
  const currency = usePremiumCurrency();

  return (
    <Text preset="caption" color="secondary" style={[styles.text, evenLines]}>
      {`By signing up for ${nivloMode ? 'Nivlo Pass' : 'Premium Pass'}, I agree to the `}
      <Text
        role="link"
        preset="caption"
        color="secondary"
        onPress={() => openTerms(sheetRef)}
        style={styles.link}
      >
        Terms
      </Text>
      {` and an automatic monthly charge of ${currency} ${incomingPrice} plus applicable tax until I cancel. Cancel in account prior to any renewal to avoid charges.`}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
