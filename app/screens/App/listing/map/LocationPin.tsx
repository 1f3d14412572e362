import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale } from '@/components';
import type { ListingTypeName } from '@/core/enums/listing';
import { getListingTypeColor } from './getListingTypeColor';
import { getListingTypeIcon } from './getListingTypeIcon';

const ICON_SIZE = moderateScale(24);
const HALO_ALPHA = '4D';

/** The halo says "around here": the address is for those who have booked. */
export function LocationPin({ type }: { type: ListingTypeName }) {
  const color = getListingTypeColor(type);
  const Icon = getListingTypeIcon(type);

  return (
    <View style={[styles.halo, { backgroundColor: color + HALO_ALPHA }]}>
      <View style={[styles.disc, { backgroundColor: color }]}>
        <Icon aria-hidden fill={colors.white} width={ICON_SIZE} height={ICON_SIZE} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  halo: { padding: horizontalSpacing.midLarge, borderRadius: radius.full },
  disc: { padding: horizontalSpacing.medium, borderRadius: radius.full },
});
