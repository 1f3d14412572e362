/*
 * Shows a listing's typed passes, one card for each type, under a heading that depends on whether
 * there are any. Loading starts when the screen opens or its listing changes, and again through
 * useOnReturn. usePasses supplies the loading flags, which choose between placeholders, cards and
 * a failure notice with a retry. The screen gives each card just the type and the listing, and the
 * card reads its own pass from the store.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GenericWave,
  horizontalSpacing,
  LagunexSvg,
  LoadFailure,
  ScreenLayout,
  SkeletonLoader,
} from '@/components';
import { underBottomBar } from '@/components/frames/header-scaffold/underBottomBar';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ZENDESK_HOST_PASSES_LINK } from '@/core/constants';
import type { ScreenProps } from '@/core/navigation/routes';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { GetHelp } from '@/domain/passes/GetHelp';
import { passFamilyOf, TYPED_PASSES } from '@/domain/passes/host/passFamilies';
import { LearnAboutPasses } from '@/domain/passes/LearnAboutPasses';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';
import { PassCard } from './PassCard';

/**
 * Declaration merging adds this route to the app's shared route types, which is what lets
 * `ScreenProps<'PassSetup'>` know its parameters.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetup: { listingID: number };
  }
}

const GUIDE = 'A Host’s Guide to Passes';

/** A listing's typed passes. */
export function PassSetupScreen({ navigation, route }: ScreenProps<'PassSetup'>) {
  const { listingID } = route.params;
  const { allPassesForListing, loadingPasses, hasLoaded, failedToLoad, initialize } = usePasses(listingID);
  // A failure counts only while nothing has loaded and no load is running. If a later refresh
  // fails, the cards stay, and during a retry the placeholders take the place of the notice.
  const hasFailed = failedToLoad && !loadingPasses && !hasLoaded;
  // Passes of other families do not count: a listing that has nothing but those still reads "Set
  // up Passes".
  const hasPasses = allPassesForListing.some((pass) => passFamilyOf(pass) === 'typed');

  // An effect event sees the latest `initialize` without being a dependency, so the effect runs
  // again for a new listing and not whenever that function changes.
  const load = useEffectEvent(() => void initialize());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each listing has its own
  useEffect(() => load(), [listingID]);
  useOnReturn(initialize);

  function openGuide() {
    // The event names the link by the same text that the host pressed.
    SegmentService.client?.hostPressedPassFAQ({ linkName: GUIDE, linkURL: ZENDESK_HOST_PASSES_LINK });
    navigation.navigate('WebViewComponent', { url: ZENDESK_HOST_PASSES_LINK });
  }

  // The heading's wording needs the passes, so a skeleton holds its place until they are known.
  // After a failure it reads "Your Passes", since "Set up Passes" would claim that there are none.
  // The cards' area is one of three: the notice, a card per type, or as many placeholders under a
  // single progress role.
  return (
    <ScreenLayout right={<GetHelp isHost />} safeAreaProps={underBottomBar}>
      <View style={styles.head}>
        <View style={styles.title}>
          {hasLoaded || hasFailed ? (
            <Text role="heading" preset="title-2" weight="extrabold" style={styles.words}>
              {hasPasses || hasFailed ? 'Your Passes' : 'Set up Passes'}
            </Text>
          ) : (
            <View style={styles.words}>
              <SkeletonLoader width="70%" height={38} style={styles.block} />
            </View>
          )}
          <LagunexSvg icon="PassesColored" width={38} height={33} />
        </View>
        <Text preset="headline" color="blue">
          You’re in control with Passes
        </Text>
        <Text color="secondary">
          Passholders still have to book your space to visit! Manage visitors by keeping your calendar updated
          and accepting bookings.
        </Text>
      </View>

      {hasFailed ? (
        <View style={styles.failure}>
          <LoadFailure message="We couldn’t load your passes." onRetry={() => void initialize()} />
        </View>
      ) : (
        <GenericWave fillColor={colors['accent-100']} childrenStyle={styles.cards}>
          {hasLoaded ? (
            TYPED_PASSES.map((passType) => (
              <PassCard key={passType} passType={passType} listingID={listingID} />
            ))
          ) : (
            <View role="progressbar" aria-label="Loading your passes" style={styles.loading}>
              {TYPED_PASSES.map((passType) => (
                <PassCardLoading key={passType} />
              ))}
            </View>
          )}
        </GenericWave>
      )}

      <LearnAboutPasses text={GUIDE} onPress={openGuide} />
    </ScreenLayout>
  );
}

/**
 * The widths are used as React keys as well, so no two may be equal.
 */
const PILLS = [132, 112, 96, 140, 104];

/** In the shape of a `PassManageCard`. */
const PassCardLoading = () => (
  <View aria-hidden style={styles.loadingCard}>
    <View style={styles.loadingContent}>
      <View style={styles.loadingHead}>
        <View style={styles.loadingTitle}>
          <SkeletonLoader width={64} height={26} style={styles.round} />
          <SkeletonLoader width="75%" height={26} style={styles.loadingBlock} />
        </View>
        <SkeletonLoader width={48} height={48} style={styles.round} />
      </View>
      <View style={styles.pills}>
        {PILLS.map((width) => (
          <SkeletonLoader key={width} width={width} height={30} style={styles.round} />
        ))}
      </View>
      <SkeletonLoader width="50%" height={36} style={[styles.loadingBlock, styles.price]} />
      <SkeletonLoader width="65%" height={16} style={styles.loadingBlock} />
    </View>
    <View style={styles.loadingBar} />
  </View>
);

/**
 * The styles that begin with `loading` repeat the measures of `PassCardFrame`, such as the 48
 * point bar and the padding. If they drift apart, the page shifts when the cards replace their
 * placeholders.
 */
const styles = StyleSheet.create({
  head: {
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[2],
    paddingBottom: presets[4],
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
  block: { borderRadius: 12 },
  cards: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
  loading: { gap: presets[3] },
  failure: { paddingHorizontal: horizontalSpacing.midLarge },
  loadingCard: {
    borderRadius: radius.lg,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  loadingContent: { gap: presets[2], padding: presets[3] },
  loadingHead: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[3] },
  loadingTitle: { flex: 1, gap: presets[2] },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  price: { marginTop: presets[2] },
  loadingBar: { height: 48, backgroundColor: colors['accent-200'] },
  loadingBlock: { borderRadius: radius.md },
  round: { borderRadius: radius.full },
});
