/*
 * Draws one listing's price as a map marker and passes presses on to its owner. The listing's type
 * and any active partnership decide colour and shape, while isSelected changes size, shade, shadow
 * and stacking. It keeps no state of its own, so whoever renders it has to hold the selection.
 */
import { colors, MIN_TARGET, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { MapMarker, moderateScale } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { findPartnership } from '@/domain/partnerships/Partnership';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import { getPrice } from '@/domain/pricing/listingStatistics';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import type { LatLng } from '@/platform/maps/types';
import Water from './pin-water.svg';

/**
 * These count only where no partnership gives a colour. Any type outside this list, pools
 * included, is blue.
 */
const GREEN_TYPES = ['tennisCourt', 'pickleball', 'largeBackyard', 'basketballCourt'];
const GREENS = { plain: colors['green-500'], selected: colors['green-800'] };
const BLUES = { plain: colors['accent-500'], selected: colors['accent-700'] };
/**
 * Has to stay above the map's HOME_Z_INDEX of 5000, or the host's own marker would cover a
 * selected price.
 */
const SELECTED_Z_INDEX = 10_000;

type PricePinProps = { listing: SearchPool; coordinate: LatLng; isSelected: boolean; onPress(): void };

/** A listing's price on a map: a basin of water for a pool, a plot for any other space. */
export function PricePin({ listing, coordinate, isSelected, onPress }: PricePinProps) {
  const { title, listing_type: type, country_code } = listing;
  // Selects just the colour and not the list of partnerships, so a pin redraws only when its own
  // colour changes.
  const partnerColor = usePartnershipStore(
    (state) => findPartnership(state.activePartnerships, type)?.colorTheme,
  );
  // A partner's colour has no darker shade for the selected state. Such a pin shows its selection
  // by size, ring and shadow alone.
  const color =
    partnerColor || (GREEN_TYPES.includes(type) ? GREENS : BLUES)[isSelected ? 'selected' : 'plain'];
  // The listing's own country sets the currency, so 1200 in Canada reads "CAD $1,200".
  const price = Localization(country_code).formatCurrency(getPrice(listing));
  const isPool = type === 'pool';

  return (
    <MapMarker
      coordinate={coordinate}
      label={`${title}, ${price}`}
      isSelected={isSelected}
      zIndex={isSelected ? SELECTED_Z_INDEX : 0}
      testID="map-pin"
      onPress={onPress}
    >
      <View style={[styles.target, isSelected && styles.selectedTarget]}>
        <View
          style={[
            styles.outline,
            isPool && styles.round,
            isSelected && { boxShadow: `0 0 0 2.5px ${color}, ${LIFTED}` },
          ]}
        >
          <View
            style={[
              styles.body,
              isPool && styles.round,
              isSelected && styles.selectedBody,
              { backgroundColor: color },
            ]}
          >
            {isPool && <Water width={144} height={9} style={styles.water} />}
            <Text
              preset={isSelected ? 'headline' : 'subheadline-small'}
              weight="extrabold"
              color={colors.white}
              maxFontSizeMultiplier={1.3}
              numberOfLines={1}
            >
              {price}
            </Text>
          </View>
        </View>
      </View>
    </MapMarker>
  );
}

// Shorter than the kit's shadows: the phone cuts a marker off at its edge.
const RESTING = `0 1px 4px ${colors['blackAlpha-30']}`;
/**
 * Reaches 3 + 9 + 1 = 13 down, just what selectedTarget's padding leaves room for. A larger shadow
 * needs more padding.
 */
const LIFTED = `0 3px 9px 1px ${colors['blackAlpha-45']}`;
/**
 * Added to the outer radius so that both corners run parallel, and taken off the body's minimum
 * size twice, so that a resting pin with its outline measures at least 40 by 28 before scaling.
 */
const OUTLINE = 2;

const styles = StyleSheet.create({
  target: { minHeight: MIN_TARGET, justifyContent: 'center', padding: 4 },
  selectedTarget: { padding: 13 },
  outline: {
    padding: OUTLINE,
    borderRadius: radius.sm + OUTLINE,
    backgroundColor: colors.white,
    boxShadow: RESTING,
  },
  body: {
    minWidth: moderateScale(40) - 2 * OUTLINE,
    minHeight: moderateScale(28) - 2 * OUTLINE,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.sm,
  },
  selectedBody: { minHeight: moderateScale(32), paddingHorizontal: 12 },
  round: { borderRadius: radius.full },
  water: { position: 'absolute', left: 0, bottom: 0 },
});
