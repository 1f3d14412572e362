/*
 * Draws the bar over a listing's page, with a back button and, for a live or paused listing, a
 * heart and a share button. The page owns `scrollY`, and two animated styles turn it into a look:
 * the white backdrop fades in towards `threshold` while the shadows of the discs fade out. Both
 * run as worklets, so scrolling does not render the header again. Presses on the heart and on
 * share are reported with the same details.
 */
import { NavigationContext } from '@react-navigation/native';
import { colors, MIN_TARGET, presets, radius, Touchable } from 'korvane';
import { Fragment, type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  DoubleTapGuard,
  horizontalSpacing,
  LagunexSvg,
  moderateScale,
  StrokeGlyphIcon,
  useSubmit,
} from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { SocialIcons } from '@/domain/favorites/SocialIcons';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { isLiveOrPaused } from '@/domain/listings/ListingStatus';
import { shareListing } from '@/domain/listings/shareListing';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { solidityBetween } from './solidityBetween';

type Props = {
  listingId: string;
  /**
   * Written by the page as it scrolls and only read here.
   */
  scrollY: SharedValue<number>;
  /** The offset at which the bar is solid. */
  threshold: number;
  /**
   * May be absent or empty while the page loads, in which case only the back button shows.
   */
  listing?: ListingRecord | EmptyListing;
  preferPasses?: boolean;
};

/** Floats over the top of a listing's page. Needs a `CollectionsDialogs` around it. */
export function ListingScreenHeader({ listingId, scrollY, threshold, listing, preferPasses }: Props) {
  const { top } = useSafeAreaInsets();
  const { searchId } = useSearchAnalytics();
  // Read from the context rather than with `useNavigation`, which throws outside a navigator. Here
  // `screen` is then undefined and the press does nothing.
  const screen = use(NavigationContext);
  // The `id` check also narrows the type from an empty listing to a full one, which the heart and
  // share handlers rely on.
  const shared = listing?.id && isLiveOrPaused(listing) ? listing : undefined;

  // With a threshold of 320 the fade runs from 256 to 320. At 288 the opacity is 0.5 and touches
  // still pass through, and just beyond that the bar starts to take them.
  const backdrop = useAnimatedStyle(() => {
    const opacity = solidityBetween(0.8 * threshold, threshold, scrollY.value);
    // What a solid bar covers must not be pressed through it.
    return { opacity, pointerEvents: opacity > 0.5 ? 'auto' : 'none' };
  });

  // A double press must leave only one screen. Its second half could meet this one, when the one above has just closed.
  const isInFront = useIsScreenFocused();
  // Stays true once this screen has been covered. Setting it while rendering makes React render
  // again at once with the new value, and the `!wasCovered` check stops that from looping.
  const [wasCovered, setWasCovered] = useState(false);
  if (!isInFront && !wasCovered) setWasCovered(true);
  // A screen that was never covered gets a plain Fragment, so its first press is not held up. The
  // `key` below changes with the focus, so the guard is mounted afresh when the screen comes back
  // to the front.
  const ReturnGuard = wasCovered ? DoubleTapGuard : Fragment;

  // The search id is read from its ref at the moment of the press, so the event carries the
  // current one and not that of the last render.
  const describePress = (pressed: ListingRecord) => ({
    listingId,
    searchId: searchId.current,
    globalListingType: mapListingTypeToTrackingProperty(pressed.listingType.name),
  });

  // The hook has to run on every render, even with nothing to share, hence the check inside. The
  // event goes out before the share sheet is asked for, so it counts presses and not completed
  // shares.
  const [share] = useSubmit(async () => {
    if (!shared) return;
    SegmentService.client?.userPressedToSharePLP(describePress(shared));
    await shareListing(listingId, shared, preferPasses);
  });

  // One set of values for the discs, so that they lose their shadows together.
  const disc = { scrollY, threshold };
  return (
    <View style={[styles.header, { paddingTop: top + presets[2] }]}>
      <Animated.View style={[styles.backdrop, backdrop]} />
      <RaisedDisc {...disc}>
        <ReturnGuard key={String(isInFront)}>
          <Touchable aria-label="Go back" onPress={() => screen?.goBack()} style={styles.target}>
            <StrokeGlyphIcon name="chevron-left" size={20} color={colors['text-primary']} />
          </Touchable>
        </ReturnGuard>
      </RaisedDisc>
      {shared && (
        <View style={styles.actions}>
          <RaisedDisc {...disc}>
            <SocialIcons
              poolId={Number(listingId)}
              filledHeart={FilledHeart}
              unfilledHeart={UnfilledHeart}
              onFavorite={() => SegmentService.client?.userPressedToFavorite(describePress(shared))}
            />
          </RaisedDisc>
          <RaisedDisc {...disc}>
            <Touchable aria-label="Share" onPress={share} style={styles.target}>
              <LagunexSvg icon="Share" width={22} height={22} color={colors['text-primary']} />
            </Touchable>
          </RaisedDisc>
        </View>
      )}
    </View>
  );
}

const SIZE = moderateScale(40);
/**
 * The disc scales with the screen, but the room around it is never smaller than the minimum press
 * target. Without this a small disc would leave its button larger than its box.
 */
const ROOM = Math.max(SIZE, MIN_TARGET);

/**
 * The shadow fades over a longer stretch than the backdrop: for a threshold of 320 it starts at
 * 96, is half gone at 208 and has vanished at 320.
 */
type RaisedDiscProps = { scrollY: SharedValue<number>; threshold: number; children: ReactNode };

/** The white disc of a header's button: raised on a picture, and flat once the bar behind it is white too. */
function RaisedDisc({ scrollY, threshold, children }: RaisedDiscProps) {
  // A layer of its own fades: Android cannot animate a shadow.
  const raise = useAnimatedStyle(() => ({
    opacity: 1 - solidityBetween(0.3 * threshold, threshold, scrollY.value),
  }));

  // Order matters: the plain disc lies below, the shadowed one fades on top of it, and the
  // children come last so that the icon stays visible.
  return (
    <View style={styles.room}>
      <View style={styles.disc} />
      <Animated.View style={[styles.disc, styles.raised, raise]} />
      {children}
    </View>
  );
}

const HEART = 22;

/**
 * Defined outside the header so that their identity stays the same between renders. Inline
 * components would be new types each time and would be mounted again.
 */
const FilledHeart = () => <LagunexSvg icon="HeartRed" width={HEART} height={HEART} />;
const UnfilledHeart = () => (
  <LagunexSvg icon="Heart" width={HEART} height={HEART} color={colors['text-primary']} />
);

/**
 * `box-none` on the header and the actions lets touches between the buttons reach the page below,
 * while the buttons themselves still take theirs.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    pointerEvents: 'box-none',
  },
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.white,
    boxShadow: `0 4px 12px ${colors['blackAlpha-14']}`,
  },
  actions: { flexDirection: 'row', gap: presets[1], pointerEvents: 'box-none' },
  target: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  room: { width: ROOM, height: ROOM, alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  raised: { boxShadow: `0 0 1px ${colors['blackAlpha-30']}, 0 4px 12px ${colors['blackAlpha-30']}` },
});
