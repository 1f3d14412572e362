import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DoubleTapGuard, horizontalSpacing, onListDrag, ScreenLayout, ZoomViewer } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { dismissFavoritesSavedToastOnScroll } from '@/domain/favorites/favoritesSavedToast';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { MediaItem } from '@/domain/listings/getSearchListingImageAndVideos';
import { ListingScreenHeader } from '@/screens/App/listing/header/ListingScreenHeader';
import { createImageRows } from './createImageRows';
import { PhotosListHeader } from './PhotosListHeader';
import { PhotosRow } from './PhotosRow';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingPhotosListScreen: { listing: ListingRecord; images?: MediaItem[] };
  }
}

/** All of a listing's pictures, each to open in the viewer. */
export function ListingPhotosListScreen({ route }: ScreenProps<'ListingPhotosListScreen'>) {
  const { listing, images = [] } = route.params;
  const { bottom } = useSafeAreaInsets();
  const [viewer, setViewer] = useState({ isVisible: false, page: 0 });
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => {
    scrollY.value = event.contentOffset.y;
  });

  // A video's poster may also be one of the photos.
  const open = ({ url, playbackUrl }: MediaItem) =>
    setViewer({
      isVisible: true,
      page: images.findIndex((image) => image.url === url && image.playbackUrl === playbackUrl),
    });

  return (
    <CollectionsDialogs>
      <ScreenLayout hideHeader preset="fixed" safeAreaProps={{ edges: ['top', 'left', 'right'] }}>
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

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  grid: { paddingHorizontal: horizontalSpacing.midLarge },
  gap: { height: presets[2] },
});
