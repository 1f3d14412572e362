/*
 * Shows a listing's photos and videos as a grid under its title, and opens the pressed one in a
 * zoomable viewer. The gallery passes the items in; they are split into rows for the list but stay
 * one flat array for the viewer, so a pressed item has to be turned back into its position in that
 * array. The list's scroll offset goes through a shared value to the header. Scrolling the list or
 * turning a page in the viewer also dismisses the toast about saved favourites.
 */
import { colors, presets, radius, Spacer, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  DoubleTapGuard,
  horizontalSpacing,
  onListDrag,
  ResponsiveImage,
  ScreenLayout,
  Tour360Button,
  ZoomViewer,
} from '@/components';
import { underBottomBar } from '@/components/frames/header-scaffold/underBottomBar';
import { UserPressed360TourEnteredFrom } from '@/core/analytics/plan/enums';
import type { ScreenProps } from '@/core/navigation/routes';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { dismissFavoritesSavedToastOnScroll } from '@/domain/favorites/favoritesSavedToast';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { MediaItem } from '@/domain/listings/getSearchListingImageAndVideos';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { ListingScreenHeader } from '@/screens/App/listing/header/ListingScreenHeader';
import { createImageRows } from './createImageRows';

/**
 * Registers the route and its parameters with the app's navigation types. The listing is required,
 * while missing images count as an empty grid.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingPhotosListScreen: { listing: ListingRecord; images?: MediaItem[] };
  }
}

/** All of a listing's pictures, each to open in the viewer. */
export function ListingPhotosListScreen({ route }: ScreenProps<'ListingPhotosListScreen'>) {
  const { listing, images = [] } = route.params;
  // Added below the last row, so that it can be scrolled clear of the system's bottom bar.
  const { bottom } = useSafeAreaInsets();
  // Closing changes only the visibility and leaves the page as it was, so the viewer isn't sent to
  // another picture as it goes.
  const [viewer, setViewer] = useState({ isVisible: false, page: 0 });
  const scrollY = useSharedValue(0);
  // Writes to a shared value and not to state, so scrolling doesn't render the grid again.
  const onScroll = useAnimatedScrollHandler((event) => {
    scrollY.value = event.contentOffset.y;
  });

  // A video's poster may also be one of the photos.
  const open = ({ url, playbackUrl }: MediaItem) =>
    setViewer({
      isVisible: true,
      page: images.findIndex((image) => image.url === url && image.playbackUrl === playbackUrl),
    });

  // The layout's own header is hidden because ListingScreenHeader takes its place. It comes after
  // the layout, and so is drawn over the list.
  return (
    <CollectionsDialogs>
      <ScreenLayout hideHeader preset="fixed" safeAreaProps={underBottomBar}>
        <Animated.FlatList
          data={createImageRows(images)}
          keyExtractor={(_, index) => String(index)}
          // A double tap on the gallery must not open a picture of the grid too.
          renderItem={({ item: row }) => (
            <DoubleTapGuard>
              <PhotosRow row={row} images={images} onPress={open} />
            </DoubleTapGuard>
          )}
          ListHeaderComponent={<PhotosListHeader listing={listing} />}
          ItemSeparatorComponent={Gap}
          initialNumToRender={5}
          showsVerticalScrollIndicator={false}
          onScroll={onScroll}
          scrollEventThrottle={16}
          contentContainerStyle={[styles.grid, { paddingBottom: bottom }]}
          {...onListDrag(dismissFavoritesSavedToastOnScroll)}
        />
      </ScreenLayout>
      <ListingScreenHeader listingId={listing.id} listing={listing} scrollY={scrollY} threshold={0} />
      <ZoomViewer
        isVisible={viewer.isVisible}
        initialIndex={viewer.page}
        images={images.map(({ url, playbackUrl }) => ({
          url,
          isVideo: !!playbackUrl,
          videoUrl: playbackUrl,
        }))}
        onChange={dismissFavoritesSavedToastOnScroll}
        onClose={() => setViewer({ ...viewer, isVisible: false })}
      />
    </CollectionsDialogs>
  );
}

/**
 * Defined outside the screen to remain the same component between renders; an inline one would be
 * mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

type PhotosRowProps = {
  row: MediaItem[];
  /** All that the rows show. */
  images: MediaItem[];
  onPress(item: MediaItem): void;
};

/**
 * Finds positions with indexOf, which compares by identity, so a row has to hold the very objects
 * of images and not copies: a copy would give -1 and the label Photo 0. Videos take up a number
 * without showing it, so a photo, a video and a photo read Photo 1, Video, Photo 3, in step with
 * the viewer's pages.
 */
function PhotosRow({ row, images, onPress }: PhotosRowProps) {
  return (
    <View style={styles.row}>
      {row.map((item) => (
        <Touchable
          key={images.indexOf(item)}
          aria-label={item.playbackUrl ? 'Video' : `Photo ${images.indexOf(item) + 1}`}
          style={styles.tile}
          onPress={() => onPress(item)}
        >
          <ResponsiveImage
            source={item.url}
            isVideoThumbnail={!!item.playbackUrl}
            containerStyle={StyleSheet.absoluteFill}
          />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Scrolls away with the grid, as it is the list's header. The banner for the tour appears just for
 * a listing that has a tour URL.
 */
function PhotosListHeader({ listing }: { listing: ListingRecord }) {
  return (
    <View style={styles.header}>
      <Spacer height={6} />
      <Text role="heading" preset="headline" weight="semibold" style={styles.title}>
        {listing.title}
      </Text>
      {!!listing.tour_360_url && (
        <View style={styles.banner}>
          <Text preset="subheadline" style={styles.words}>
            Explore every corner with our 360 Tour.
          </Text>
          <Tour360Button
            tour360URL={listing.tour_360_url}
            enteredFrom={UserPressed360TourEnteredFrom.Photos}
            listingId={listing.id}
            listingType={mapListingTypeToTrackingProperty(listing.listingType.name)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Tiles share their row evenly and take their height from the ratio. In a row 358 wide with a gap
 * of 8, two tiles are 175 wide and about 98 high, while a single tile fills the 358 and is about
 * 201 high. In the banner, the words take the space that the button leaves.
 */
const styles = StyleSheet.create({
  grid: { paddingHorizontal: horizontalSpacing.midLarge },
  gap: { height: presets[2] },
  row: { flexDirection: 'row', gap: presets[2] },
  tile: {
    flex: 1,
    aspectRatio: 16 / 9,
    borderRadius: radius.md,
    overflow: 'hidden',
    backgroundColor: colors['accent-100'],
  },
  header: { gap: presets[3], paddingBottom: presets[3] },
  title: { textAlign: 'center' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1 },
});
