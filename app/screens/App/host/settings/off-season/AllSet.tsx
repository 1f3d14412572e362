import { StackActions } from '@react-navigation/native';
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { horizontalSpacing } from '@/components/theme/spacing';
import { writeDay } from '@/components/utils/time/writeTime';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useUserStore } from '@/core/stores/userStore';
import { tellUndone } from '@/core/toast/tellRefusal';
import { getListingDetailsForAvailabilityScreen } from '@/domain/listing-availability/getListingDetailsForAvailabilityScreen';
import { initStoreWithListing } from '@/domain/listing-availability/initStoreWithListing';
import { Footer } from './Footer';
import { OffSeasonPhoto } from './OffSeasonPhoto';
import { SuccessOffSeasonTips } from './SuccessOffSeasonTips';

type Props = {
  listingId: string;
  coverUrl: string | undefined;
  /** "yyyy-MM-dd" */
  pauseStart: string | undefined;
  isDeepLink: boolean | undefined;
};

/** Confirms the off season, and leads on to the listing's status. */
export function AllSet({ listingId, coverUrl, pauseStart, isDeepLink }: Props) {
  const client = useApolloClient();
  const { width } = useWindowDimensions();
  const firstName = useUserStore((state) => state.user?.firstname);

  const [showStatus, isLoading] = useSubmit(async (isInFront) => {
    const data = await askServer(client, getListingDetailsForAvailabilityScreen, { id: Number(listingId) });
    if (!isInFront() || tellUndone({ done: !!data?.myPool }, 'Your listing did not load')) return;
    initStoreWithListing(data?.myPool);
    // Goes back to the status screen below. There is none if a link has led here.
    const open = isDeepLink ? StackActions.replace : StackActions.popTo;
    RootNavigation.dispatch(open('ListingStatus', { openListAnNivlo: true, isDeepLink }));
  });

  return (
    <ScreenLayout
      hideHeader
      applyBottom
      loading={isLoading}
      footer={<Footer label="See you next season!" onPress={showStatus} />}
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
        <Text role="heading" preset="title-3" weight="bold">
          {`You're all set. Thanks for an amazing season${firstName ? `, ${firstName}` : ''}!`}
        </Text>
        <Text preset="subheadline" color="secondary">
          You made this Lagunex season unforgettable. Before we say goodbye, here are a few quick tips to set
          you up for next summer:
        </Text>
        <SuccessOffSeasonTips />
      </View>
    </ScreenLayout>
  );
}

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
