/*
 * Shows the closing screen of the off-season steps: the cover photo with the first day off, a
 * thank-you and tips for next season. It saves nothing and loads no listing itself, but works from
 * the record handed to it. Its single button calls `showStatus` with the listing's id and two
 * hints about what should follow.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { horizontalSpacing } from '@/components/theme/spacing';
import { writeDay } from '@/components/utils/time/writeTime';
import { ListingType } from '@/core/enums/listing';
import { useUserStore } from '@/core/stores/userStore';
import { ListingName } from '@/domain/listing-selector/ListingName';
import type { ListingForStatus } from '@/screens/App/host/settings/listing-status/useListingStatus';
import { Footer } from './Footer';
import { OffSeasonPhoto } from './OffSeasonPhoto';
import { SuccessOffSeasonTips } from './SuccessOffSeasonTips';
import { showStatus } from './showStatus';

type Props = {
  listing: ListingForStatus;
  /**
   * Undefined when neither the route's params nor the listing has a picture; `OffSeasonPhoto` is
   * given it either way.
   */
  coverUrl: string | undefined;
  /** "yyyy-MM-dd" */
  pauseStart: string | undefined;
  leadsHome: boolean | undefined;
};

/** Confirms the off season, and leads on to the listing's status. */
export function AllSet({ listing, coverUrl, pauseStart, leadsHome }: Props) {
  // The photo spans the whole window, so its width follows a rotation or resize, while the height
  // stays at 300.
  const { width } = useWindowDimensions();
  // A missing or empty first name drops the comma too, so the heading ends in "an amazing
  // season!".
  const firstName = useUserStore((state) => state.user?.firstname);
  // For a nivlo the `openListAnNivlo` key is left out altogether rather than set to false; a pool
  // gets it as true. A record without a listing type counts as not a nivlo.
  const isNivlo = listing.listingType?.name === ListingType.nivlo;

  return (
    <ScreenLayout
      hideHeader
      applyBottom
      footer={
        <Footer
          label="See you next season!"
          onPress={() =>
            showStatus({ listingId: listing.id, ...(!isNivlo && { openListAnNivlo: true }), leadsHome })
          }
        />
      }
    >
      <View style={styles.cover}>
        <OffSeasonPhoto url={coverUrl} width={width} context="GoOffSeason" />
        {pauseStart && (
          <View style={styles.pill}>
            <View style={styles.badge}>
              <LagunexSvg icon="Check" width={12} height={12} color={colors['blackAlpha-full']} />
            </View>
            <Text preset="subheadline-small" weight="bold" color="white">
              {`Offseason starting ${writeDay(pauseStart, 'Jul 4')}`}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.words}>
        <ListingName listing={listing} />
        <Text role="heading" preset="title-3" weight="bold">
          {`You're all set. Thanks for an amazing season${firstName ? `, ${firstName}` : ''}!`}
        </Text>
        <Text preset="subheadline" color="secondary">
          You made this Lagunex season unforgettable. Before we say goodbye, here are a few quick tips to set
          you up for next season:
        </Text>
        <SuccessOffSeasonTips />
      </View>
    </ScreenLayout>
  );
}

/**
 * The pill is taken out of the layout to lie over the photo, so nothing moves when there is no
 * start day to show.
 */
const styles = StyleSheet.create({
  cover: { height: 300 },
  pill: {
    position: 'absolute',
    left: horizontalSpacing.midLarge,
    bottom: presets[3],
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingVertical: presets[2],
    paddingHorizontal: 12,
    borderRadius: radius.full,
    backgroundColor: colors['blackAlpha-full'],
  },
  badge: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  words: {
    gap: presets[3],
    paddingTop: presets[4],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
