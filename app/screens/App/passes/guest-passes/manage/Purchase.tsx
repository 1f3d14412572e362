import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { GuestPassState } from '@/core/enums/passes';
import { Localization } from '@/core/localization/Localization';
import type { GuestPass } from '@/domain/passes/passFragments';

/** A month of a pass that was paid for. */
export function Purchase({ guestPass, isLast }: { guestPass: GuestPass; isLast: boolean }) {
  const { pass, price, start, state } = guestPass;
  const { formatCurrency, formatDate } = Localization();

  return (
    <View accessible style={[styles.row, !isLast && styles.divider]}>
      <LagunexSvg icon="earlyBird" />
      <View style={styles.words}>
        <Text preset="headline" weight="bold">
          {pass.name}
        </Text>
        <Text preset="subheadline" weight="bold" color="secondary">
          {pass.listing?.title}
        </Text>
        <Text preset="subheadline" color="tertiary">
          {formatDate(new Date(start), { dateStyle: 'medium' })}
        </Text>
      </View>
      <View style={styles.price}>
        <Text weight="bold" color="secondary">
          {formatCurrency(price, { currency: pass.price.currencyCode })}
        </Text>
        {state === GuestPassState.CANCELED && (
          <Text preset="subheadline" weight="bold" color="tertiary">
            Cancelled
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  divider: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  words: { flex: 1, gap: 2 },
  price: { alignItems: 'flex-end', gap: 2 },
});
