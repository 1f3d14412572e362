/*
 * Lists the conditions of a code as bullet lines, the last of them only on request.
 */
import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';

/**
 * Without a code, or without a limit on it, the first line falls back to one: "Limit 1 redemption
 * per guest". A limit of 3 gives "Limit 3 redemptions per guest".
 */
type Props = {
  promo?: ListingPromocode;
  /** Says also which listing the code is for. */
  isListingNamed?: boolean;
};

/** The small print of a code. */
export const PromoTerms = ({ promo, isListingNamed = false }: Props) => (
  <View style={styles.terms}>
    <Term text={`Limit ${pluralize('redemption', promo?.redemptionRuleLimit ?? 1, true)} per guest`} />
    <Term text="Discount amount will be deducted from host payout" />
    {isListingNamed && <Term text="Promo code is associated with host listing" />}
  </View>
);

const Term = ({ text }: { text: string }) => (
  <Text preset="subheadline-small" color="secondary">
    {`• ${text}`}
  </Text>
);

const styles = StyleSheet.create({
  terms: { gap: presets[1] },
});
