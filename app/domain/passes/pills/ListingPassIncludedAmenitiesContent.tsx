/*
 * Lists the amenities that come with a pass under a heading, each as a view-only row. It neither
 * filters nor sorts: the caller decides what is included.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { OfferedAmenity } from '@/domain/passes/amenities/getIncludedAmenities';
import { PassAmenity } from '@/domain/passes/amenities/PassAmenity';

type Props = {
  /**
   * Ids serve as keys, so they must be unique. An empty list leaves the heading alone.
   */
  amenities: readonly OfferedAmenity[];
  /**
   * True unless the caller says otherwise.
   */
  hidePrice?: boolean;
  /** Of the listing, for the prices. */
  countryCode?: string | null;
};

/** In a sheet that scrolls: what comes with a pass. */
export const ListingPassIncludedAmenitiesContent = ({ amenities, hidePrice = true, countryCode }: Props) => (
  <View style={styles.list}>
    <Text role="heading" preset="title-4" weight="bold">
      Amenities included with Pass
    </Text>
    {amenities.map((amenity) => (
      <PassAmenity
        key={amenity.id}
        amenity={amenity}
        isViewOnly
        hidePrice={hidePrice}
        countryCode={countryCode}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
});
