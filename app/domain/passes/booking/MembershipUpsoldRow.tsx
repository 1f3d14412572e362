/*
 * Renders the pass that was sold with a booking as a pill with its name and monthly price, and on
 * request a box of terms below it. A reservation without a pass name renders nothing. The price is
 * formatted once, by the pool's country, and shown in both the pill and the box. The pool's
 * listing type adapts the wording of the terms.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import { Localization } from '@/core/localization/Localization';
import { PassPill } from './PassPill';

type Props = {
  reservation: {
    /**
     * Decides alone whether the row shows; the other parts may each be missing without hiding it.
     */
    guestPassName?: string | null;
    guestPass?: { price_no_fees: number } | null;
    poolPrivate?: { country_code?: string | null; listingType?: { name: ListingTypeName } | null } | null;
  };
  /** Explains what the sale means for the host, who is about to answer. */
  hasToAcceptChanges?: boolean;
};

/**
 * Each sentence is also the React key of its line, so no two may be equal.
 */
const TERMS = [
  'The trial swim amount goes towards the price of the first month',
  'Guest has 24 hours to cancel Pass after trial swim',
  'If guest cancels the Pass, they will be charged the discount difference upon cancellation',
];

/** "weekday pass" for "Blue Lagoon - Weekday Pass", and "all-star Pass" for "All-Star". */
function nameOf(guestPassName: string) {
  // A name that ends in the separator leaves an empty last piece, and the whole name is used
  // instead. Lowercasing comes first, so the test for "pass" needs no case flag.
  const name = (guestPassName.split(' - ').at(-1)?.trim() || guestPassName).toLowerCase();
  // Only the whole word counts: "weekday pass" stays as it is, while "day passes" becomes "day
  // passes Pass".
  return /\bpass\b/.test(name) ? name : `${name} Pass`;
}

/** For the host: the pass that was sold with a booking. */
export function MembershipUpsoldRow({ reservation, hasToAcceptChanges = false }: Props) {
  const { guestPassName, guestPass, poolPrivate } = reservation;
  // Covers an empty name as well as null, so nameOf has some text to work on.
  if (!guestPassName) return null;

  // Tests the pass object and not the number, so a price of 0 is still written out. Without the
  // object the value is null or undefined, which renders as nothing.
  const price =
    guestPass &&
    `${Localization(poolPrivate?.country_code).formatCurrency(guestPass.price_no_fees, { showZeroCents: true })}/mo`;
  return (
    <View style={styles.column}>
      <PassPill>
        <Text preset="caption" weight="semibold" style={styles.name}>
          {nameOf(guestPassName)}
        </Text>
        <Text preset="caption" weight="semibold">
          {price}
        </Text>
      </PassPill>
      {hasToAcceptChanges && (
        <View style={styles.box}>
          <View style={styles.title}>
            <LagunexSvg icon="Discover" width={moderateScale(20)} height={moderateScale(20)} />
            <Text preset="subheadline" weight="semibold" style={styles.words}>
              Pass purchased as part of this booking
            </Text>
          </View>
          <Text preset="subheadline">
            <Text preset="subheadline" weight="bold">
              Pass price:{' '}
            </Text>
            {price}
          </Text>
          {TERMS.map((term) => (
            <Text key={term} preset="subheadline" color="secondary">
              • {wordForSpace(term, poolPrivate?.listingType?.name)}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The flex on name and words gives them the width that their row leaves over, so a long text wraps
 * beside the price or icon.
 */
const styles = StyleSheet.create({
  column: { gap: presets[2] },
  words: { flex: 1 },
  name: { flex: 1 },
  box: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
});
