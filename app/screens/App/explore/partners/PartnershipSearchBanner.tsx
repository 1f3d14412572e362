import { colors, Touchable } from 'korvane';
import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, moderateScale, verticalSpacing } from '@/components';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { openPartnerCategory } from './openPartnerCategory';

const CLOSE_SIZE = moderateScale(24);
/** Width over height, until the banner's own is known. */
const USUAL_ASPECT_RATIO = 2.5;

/** Advertises the first programme while no category is selected. Its parent keeps the side margins. */
export const PartnershipSearchBanner = memo(function PartnershipSearchBanner() {
  const [partnership] = useActivePartnerships().partnerships;
  const hasCategory = useCategoryStore((state) => !!state.selectedSpaceType?.space_type.id);
  const [visible, setVisible] = useState(true);
  const width = useWindowDimensions().width - 2 * horizontalSpacing.midLarge;

  if (!partnership?.showBanners || !partnership.mobileBannerToInsert || hasCategory || !visible) return null;

  return (
    <View style={styles.banner}>
      <Touchable aria-label={`Explore ${partnership.name}`} onPress={() => openPartnerCategory(partnership)}>
        <LagunexSvg
          url={partnership.mobileBannerToInsert}
          width={width}
          height={width / USUAL_ASPECT_RATIO}
          calculateAspectRatio
        />
      </Touchable>
      <Touchable aria-label="Close banner" style={styles.close} onPress={() => setVisible(false)}>
        <LagunexSvg icon="Close" color={colors.white} width={CLOSE_SIZE} height={CLOSE_SIZE} />
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  banner: {
    marginTop: verticalSpacing.small,
    marginBottom: verticalSpacing.large,
    borderRadius: moderateScale(10),
    overflow: 'hidden',
    // Until the picture is there.
    backgroundColor: colors['background-quaternary'],
  },
  // The target fills the corner: a thumb that just misses the cross would open the category.
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingTop: verticalSpacing.medium,
    paddingRight: horizontalSpacing.large,
    padding: 25,
  },
});
