/*
 * Draws one plan as a radio card with a band on top, the monthly hours, the monthly price where
 * known, and a discount pill on the lower edge. It keeps no state: the parent says whether it is
 * selected, and a press gives a haptic tick and calls onSelect.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { TIC_OPTIONS } from '@/core/constants';
import { PassType } from '@/core/enums/passes';
import { Localization } from '@/core/localization/Localization';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getMonthlyPrice } from '@/domain/passes/upsell/getPassUpsellInfo';
import { haptics } from '@/platform/haptics';

type Props = {
  pass: Pick<HostPassV2, 'discount' | 'hoursPerMonth'>;
  /**
   * May be missing; the discount then comes from the pass and the band shows the saving.
   */
  pricing?: ListingPass;
  countryCode?: string | null;
  hideFees: boolean;
  isSelected: boolean;
  onSelect(): void;
};

/** One of the host's plans, among which the guest chooses. */
export function PassPlanCard({ pass, pricing, countryCode, hideFees, isSelected, onSelect }: Props) {
  // False as well when there is no pricing, so such a plan is drawn like a titled one, pill
  // included.
  const isHourBundle = pricing?.type === PassType.FIXED_HOURS;
  // The price row is left out only for undefined; a price of 0 would still be printed.
  const price = getMonthlyPrice(pricing, hideFees);
  // The pricing's discount wins even when it is 0, since ?? passes over null and undefined alone.
  // With 0 there and 40 on the pass, the result is 0 and no pill appears.
  const percentOff = pricing?.discount ?? pass.discount;
  const saving = `Save ${percentOff ?? 0}%`;

  // The percentage is meant for one place at a time. At 40 percent, an hour bundle has "Save 40%"
  // in the band and no pill, while a plan titled VIP has its title there and "40% OFF" in the
  // pill. An empty title falls back to the saving. The pill is a sibling of the card because the
  // card's hidden overflow would cut it.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      onPress={() => {
        haptics.trigger('impactLight', TIC_OPTIONS);
        onSelect();
      }}
      style={styles.place}
    >
      <View style={[styles.card, isSelected && styles.selected]}>
        <View style={[styles.band, isSelected && styles.selectedBand]}>
          <Text
            preset="caption"
            weight="bold"
            color={isSelected ? 'white' : 'primary'}
            style={styles.centred}
          >
            {isHourBundle ? saving : pricing?.title || saving}
          </Text>
        </View>
        <View style={styles.terms}>
          <Text preset="headline" weight="bold" style={styles.centred}>
            {`${pass.hoursPerMonth ?? 0} hours`}
          </Text>
          {price !== undefined && (
            <Text preset="subheadline-small" color="secondary" style={styles.centred}>
              {`${Localization(countryCode).formatCurrency(price)}/mo`}
            </Text>
          )}
        </View>
      </View>
      {!isHourBundle && !!percentOff && (
        <View style={styles.pill}>
          <Text preset="caption" weight="bold" color="white">
            {`${percentOff}% OFF`}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * A basis of 96 with growth lets the cards share a row evenly and wrap when it is full.
 */
const styles = StyleSheet.create({
  // Half of the pill hangs over the card's edge.
  place: { flexGrow: 1, flexBasis: 96, alignItems: 'center', paddingBottom: 11 },
  card: {
    flexGrow: 1,
    alignSelf: 'stretch',
    borderWidth: 1.5,
    borderColor: colors['border-secondary'],
    borderRadius: radius.md,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  selected: {
    borderColor: colors['border-accent'],
    backgroundColor: colors['card-alternate-selected-background'],
  },
  band: {
    flexGrow: 1,
    justifyContent: 'center',
    padding: presets[1],
    minHeight: 36,
    backgroundColor: colors['background-tertiary'],
  },
  selectedBand: { backgroundColor: colors['background-accent'] },
  terms: { gap: 2, paddingHorizontal: presets[1], paddingTop: presets[3], paddingBottom: presets[4] },
  centred: { textAlign: 'center' },
  pill: {
    position: 'absolute',
    bottom: 0,
    paddingVertical: 3,
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['background-success'],
  },
});
