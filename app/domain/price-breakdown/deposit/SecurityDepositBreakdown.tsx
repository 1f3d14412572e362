/*
 * Draws a tinted box that names the refundable deposit and gives its amount, with a link that
 * explains more. The amount is formatted once, in the currency that belongs to the listing's
 * country code, and that same text goes both into the sentence and on to DepositExplanation. That
 * component hands back a callback through its child function, and the link calls it when pressed.
 */
import { colors, presets, radius, type SpacingStep, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { GuestPressedSecurityDepositLearnMoreEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { Localization } from '@/core/localization/Localization';
import { DepositExplanation } from './DepositExplanation';

export type DepositListing = {
  id?: string | number | null;
  country_code?: string | null;
  /**
   * Passed on as the threshold of the explanation: from this many guests on, a deposit is asked.
   */
  security_deposit_min_guests?: number | null;
};

type Props = {
  listing?: DepositListing;
  /** As it was priced: the host may have set another one since the listing was loaded. */
  amount: number;
  space?: SpacingStep;
};

/** Below the price of a booking that asks for a deposit. */
export function SecurityDepositBreakdown({ listing, amount, space = 5 }: Props) {
  // The listing may be undefined, so the country code may be too; the amount comes from the
  // property and not from the listing.
  const deposit = Localization(listing?.country_code).formatCurrency(amount);

  return (
    <View style={[styles.box, { marginTop: presets[space] }]}>
      <Text preset="subheadline" weight="bold">
        Refundable security deposit
      </Text>
      <Text preset="caption" color="secondary">
        A {deposit} security deposit will be collected at checkout. The deposit will be returned 24 hours
        after the booking is completed, provided that the host does not report any damage or other issues.
      </Text>
      <DepositExplanation
        enteredFrom={EnteredFrom.Checkout}
        listingId={listing?.id}
        amount={deposit}
        threshold={listing?.security_deposit_min_guests}
      >
        {(explain) => (
          <Touchable onPress={explain} style={styles.link}>
            <Text preset="caption" weight="semibold" style={styles.words}>
              Learn more about how security deposits work
            </Text>
            <LagunexSvg icon="ChevronRight" width={moderateScale(8)} height={moderateScale(8)} />
          </Touchable>
        )}
      </DepositExplanation>
    </View>
  );
}

/**
 * The 1A after the colour is a hexadecimal opacity, 26 of 255 or about 10%, which needs a
 * six-digit hex colour before it.
 */
const styles = StyleSheet.create({
  box: {
    gap: presets[1],
    paddingTop: presets[3],
    paddingHorizontal: presets[3],
    borderRadius: radius.sm,
    backgroundColor: `${colors['accent-400']}1A`,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  words: { flex: 1 },
});
