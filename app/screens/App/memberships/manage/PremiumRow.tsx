/*
 * Draws one line of the billing history, and the placeholder that holds its place during loading.
 * A charge that went through shows its label, day and amount; a failed one has label and amount
 * struck through and says in red when it failed. Neither row keeps any state: the list in
 * LagunexPremiumHistory passes the entry and says whether a divider follows.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, LoadingText } from '@/components';
import type { BillingHistoryQuery } from '@/core/graphql/generated';
import { Localization } from '@/core/localization/Localization';
import { formatDay } from './membershipState';

/**
 * The answer is a union with an error that has no entries, so the result type is picked out first.
 * Taken from the generated query, the type follows the fields that the billingHistory document
 * selects.
 */
type BillingEntry = Extract<
  BillingHistoryQuery['billingHistory'],
  { __typename?: 'BillingHistoryResult' }
>['entries'][number];

type Props = { data: BillingEntry; showDivider: boolean };

/** A charge, or an attempt at one. */
export function PremiumRow({ data, showDivider }: Props) {
  const { status, createdAt, lineItems } = data;
  // The first line item names the charge and its price, again in hundredths: 1999 becomes 19.99.
  // An entry without items leaves `line` undefined, so it gets the general label and no amount.
  const [line] = lineItems;
  // Any status but SUCCESS counts as failed, so a status new to the server would be struck through
  // here too.
  const hasFailed = status !== 'SUCCESS';
  const date = formatDay(createdAt, 'July 04, 2024');

  return (
    <View accessible style={[styles.row, showDivider && styles.divider]}>
      <LagunexSvg icon="DuckCardStraight" />
      <View style={styles.words}>
        <Text preset="subheadline" weight="bold" style={hasFailed && styles.struck}>
          {line?.label ?? 'Lagunex membership'}
        </Text>
        {hasFailed ? (
          <View style={styles.failure}>
            <LagunexSvg icon="Alert" width={12} height={12} color={colors['red-500']} />
            <Text preset="caption" color="red">
              {`Payment failed on ${date}`}
            </Text>
          </View>
        ) : (
          <Text preset="caption" color="tertiary">
            {date}
          </Text>
        )}
      </View>
      {line && (
        <Text weight="bold" color="secondary" style={hasFailed && styles.struck}>
          {Localization().formatCurrency(line.amount / 100, { currency: line.currency })}
        </Text>
      )}
    </View>
  );
}

/** Stands in for a charge while the history loads. */
export const PremiumRowLoading = ({ showDivider }: Pick<Props, 'showDivider'>) => (
  <View aria-hidden style={[styles.row, showDivider && styles.divider]}>
    <LagunexSvg icon="DuckCardStraight" />
    <View style={styles.words}>
      <LoadingText loading preset="subheadline" weight="bold">
        Premium Pass
      </LoadingText>
      <LoadingText loading preset="caption">
        December 19, 2026
      </LoadingText>
    </View>
    <LoadingText loading weight="bold">
      $19.99
    </LoadingText>
  </View>
);

/**
 * The charge and its placeholder share row, divider and words. Keep it so, or the list would shift
 * when the charges take the placeholders' place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: presets[3] },
  divider: { borderBottomWidth: 1, borderBottomColor: colors['border-tertiary'] },
  words: { flex: 1, gap: 2 },
  failure: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  struck: { textDecorationLine: 'line-through' },
});
