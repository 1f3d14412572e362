/*
 * Shows a listing's pictures as a swipeable gallery, with an award, a same-day banner and a 360
 * tour button above them. Until the listing has an id it draws a plain coloured box, and a listing
 * without pictures gets a logo of the same size, so the page doesn't jump. Otherwise the pictures
 * go through an entrance animation, and a press on one of them opens the grid of all. The overlay
 * sits inside the entrance and so arrives with the pictures, while the banner and the tour button
 * stay outside it.
 */
import { AwardMedallion, colors, LinearGradient, Touchable } from 'korvane';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {
  horizontalSpacing,
  LagunexSvg,
  ResponsiveImage,
  Swipeable,
  scale,
  Tour360Button,
  verticalSpacing,
} from '@/components';
import { UserPressed360TourEnteredFrom } from '@/core/analytics/plan/enums';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { getListingImageAndVideos } from '@/domain/listings/getListingImageAndVideos';
import type { MediaItem } from '@/domain/listings/getSearchListingImageAndVideos';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { useShownAward } from '@/domain/results/card/useShownAward';
import { ListingSameDayFloatingBanner } from './ListingSameDayFloatingBanner';

/** Slides are drawn, and so loaded, only just before they come into view. */
const WINDOW = 2;
/** In a window narrower than this, the tour's button would cover the page dots. */
const NARROW = 360;

/**
 * Keep the hooks above the early returns: React needs the same hooks in the same order on each
 * render, and the listing arrives after the first one.
 */
export function ListingImages({ imageHeight }: { imageHeight: number }) {
  const { listing } = ListingDetailContext.useListingDetailContext();
  const { searchId } = useSearchAnalytics();
  const navigation = useAppNavigation();
  const { width } = useWindowDimensions();
  const size = { width, height: imageHeight };

  // Calm water, until the listing has arrived.
  if (!listing?.id) return <View style={[styles.water, size]} />;
  const images = getListingImageAndVideos(listing);
  if (images.length === 0) {
    return (
      <View testID="gallery-logo" style={[styles.logo, size]}>
        <LagunexSvg icon="LagunexLogo" width={width / 2} height={imageHeight / 2} />
      </View>
    );
  }

  // Shared by all slides, so the grid isn't told which picture was pressed. The search id is read
  // from its ref at the press, not at render. The images are passed along so that the grid shows
  // the same items in the same order.
  const openPhotos = () => {
    const press = { listingId: listing.id, searchId: searchId.current };
    SegmentService.client?.userPressedViewAllListingPhotosAndVideos(press);
    SegmentService.client?.userPressedListingPhoto(press);
    navigation.navigate('ListingPhotosListScreen', { listing, images });
  };

  return (
    <View style={[styles.water, size]}>
      <ListingSameDayFloatingBanner />
      <GalleryEntrance count={images.length}>
        <Swipeable
          accessibilityLabel="Photos"
          style={size}
          flatListProps={{
            data: images,
            // The position serves as key because a video's poster can have the same URL as a
            // photo.
            keyExtractor: (_, index) => String(index),
            // Pages are all as wide as the window, so a position needs no measuring: at a width of
            // 390, page 3 starts at 1170. This has to agree with the slide's size and with
            // snapToInterval, or swipes would settle between pictures.
            getItemLayout: (_, index) => ({ index, length: width, offset: width * index }),
            renderItem: ({ item, index }) => (
              <GallerySlide
                item={item}
                label={`Photo ${index + 1} of ${images.length}`}
                size={size}
                onPress={openPhotos}
              />
            ),
            snapToInterval: width,
            initialNumToRender: WINDOW,
            maxToRenderPerBatch: WINDOW,
            windowSize: WINDOW,
            style: styles.pages,
          }}
        />
        <GalleryOverlay badges={listing.badges} city={listing.city} />
      </GalleryEntrance>
      <Tour360Button
        tour360URL={listing.tour_360_url}
        enteredFrom={UserPressed360TourEnteredFrom.PDP}
        listingId={listing.id}
        listingType={mapListingTypeToTrackingProperty(listing.listingType.name)}
        style={[styles.tour, width < NARROW && styles.aboveDots]}
      />
    </View>
  );
}

const FIRST = { duration: 200 };
/** Beyond its rest, the picture would leave a gap at its edges. */
const SPRING = { stiffness: 230, damping: 22, overshootClamping: true };

/** Brings the pictures in as soon as a listing has some. They load meanwhile. */
function GalleryEntrance({ count, children }: { count: number; children: ReactNode }) {
  // These match the first step of each sequence below, so the first frame is already invisible,
  // enlarged and low, and nothing flashes before the effect runs.
  const opacity = useSharedValue(0);
  // Hides the imported scale() within this component.
  const scale = useSharedValue(1.1);
  const offset = useSharedValue(15);

  // A changed count plays the entrance again. The steps of zero duration put opacity and scale
  // back to their start first, since by then they rest at 1.
  useEffect(() => {
    if (count === 0) return;
    // Reaches 0.3 after 200 ms and full opacity after 600 ms.
    opacity.set(
      withSequence(withTiming(0, { duration: 0 }), withTiming(0.3, FIRST), withTiming(1, { duration: 400 })),
    );
    scale.set(withSequence(withTiming(1.1, { duration: 0 }), withTiming(1.05, FIRST), withSpring(1, SPRING)));
    // On the first run the value is already 15, so the first step merely holds it for 200 ms. The
    // pictures then rise for 500 ms and come to rest at 700 ms.
    offset.set(withSequence(withTiming(15, FIRST), withTiming(0, { duration: 500 })));
  }, [count, opacity, scale, offset]);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }, { scale: scale.get() }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}

type GallerySlideProps = {
  item: MediaItem;
  label: string;
  size: { width: number; height: number };
  onPress(): void;
};

/**
 * The full pressed opacity keeps a picture from dimming when a swipe begins on it. The width is
 * rounded for the image source, so 411.4 asks for 411, while the touchable keeps the exact size.
 */
function GallerySlide({ item, label, size, onPress }: GallerySlideProps) {
  return (
    <Touchable aria-label={label} pressedOpacity={1} style={size} onPress={onPress}>
      <ResponsiveImage
        source={item.url}
        width={Math.round(size.width)}
        isVideoThumbnail={!!item.playbackUrl}
        containerStyle={StyleSheet.absoluteFill}
      />
    </Touchable>
  );
}

/**
 * Needs the form #rrggbb, because the gradient adds 00 to it for a transparent end of the same
 * colour.
 */
const NIGHT = colors['accent-950'];

type GalleryOverlayProps = { badges?: readonly string[] | null; city?: string | null };

/** What every picture shows. It stands still while they are swiped. */
function GalleryOverlay({ badges, city }: GalleryOverlayProps) {
  // Without an award the medallion is left out and the shade alone remains.
  const award = useShownAward(badges);

  return (
    <View style={styles.overlay}>
      <LinearGradient colors={[NIGHT, `${NIGHT}00`]} style={styles.shade} />
      {award && (
        <View style={styles.medallion}>
          <AwardMedallion
            type={award.medallionType}
            rank={award.rank}
            city={city ?? ''}
            year={new Date().getFullYear()}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The box clips its content, which matters while the entrance holds the pictures above their full
 * size. For the tour button, aboveDots comes after tour in the style array and so replaces its
 * bottom: a window of 320 raises the button, one of exactly 360 doesn't.
 */
const styles = StyleSheet.create({
  water: { overflow: 'hidden', backgroundColor: colors['accent-100'] },
  pages: { backgroundColor: colors.transparent },
  logo: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['background-accent'] },
  tour: { position: 'absolute', right: horizontalSpacing.midLarge, bottom: verticalSpacing.medium },
  aboveDots: { bottom: verticalSpacing.huge },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  shade: { height: scale(100), maxHeight: '40%' },
  medallion: { position: 'absolute', left: horizontalSpacing.midLarge, bottom: verticalSpacing.medium },
});
