/*
 * Shows the subtotal of the pass and, below it, the lines that make it up. A price wins over
 * everything else; without one, dots show that it is loading, unless hasFailed says that none will
 * come.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components';
import type { PassLineItems } from '@/domain/passes/guestPassDocuments';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';

type Props = {
  pricingSummary?: PassLineItems;
  /** There is no price to wait for. */
  hasFailed?: boolean;
};

export function PassCheckoutPricingSection({ pricingSummary, hasFailed }: Props) {
  // Until there is a price, PriceSummary gets an empty list, and the heading stays in place, so it
  // doesn't jump when the amount arrives.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" preset="title-4" weight="bold" style={styles.title}>
          Subtotal
        </Text>
        {pricingSummary && (
          <Text aria-live="polite" preset="title-4" weight="bold">
            {pricingSummary.totalDisplayPrice}
          </Text>
        )}
        {!pricingSummary && !hasFailed && <DotsLoader size={8} dotCount={3} />}
      </View>
      <PriceSummary isCondensed showInfo sections={pricingSummary?.displaySections ?? []} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: presets[3] },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  title: { flex: 1 },
});
