import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type SheetHandle } from '@/components';
import type { GlobalListingType } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ListingBadgesSheet } from './ListingBadgesSheet';
import { ListingBadgeKind, listingBadges } from './listingBadges';

type Props = {
  showQualityBadge?: boolean;
  showFanFavoriteBadge?: boolean;
  hostName?: string | null;
  listingId: string;
  listingType: GlobalListingType;
};

/** What the listing has earned. A press explains it. */
export function ListingBadgeRow({
  showQualityBadge = false,
  showFanFavoriteBadge = false,
  hostName,
  listingId,
  listingType,
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  const kinds = [
    ...(showQualityBadge ? [ListingBadgeKind.Quality] : []),
    ...(showFanFavoriteBadge ? [ListingBadgeKind.FanFavorite] : []),
  ];
  if (kinds.length === 0) return null;

  function explain() {
    SegmentService.client?.userPressedBadgeInfoCard({
      isFanFavorite: showFanFavoriteBadge,
      isTopLagunex: showQualityBadge,
      listingId,
      globalListingType: listingType,
    });
    sheet.current?.present();
  }

  return (
    <View style={styles.row}>
      {kinds.map((kind) => (
        <Touchable key={kind} drawnHeight={30} onPress={explain} style={styles.badge}>
          <LagunexSvg icon={listingBadges[kind].icon} width={12} height={12} color={colors.white} />
          <Text preset="subheadline" weight="bold" color="white">
            {listingBadges[kind].title}
          </Text>
        </Touchable>
      ))}
      <ListingBadgesSheet kinds={[...kinds].reverse()} hostName={hostName} forwardRef={sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2], marginTop: presets[3] },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1] + 2,
    paddingHorizontal: presets[2] + presets[1],
    paddingVertical: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
