import { colors } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, Swipeable, Tour360Button, verticalSpacing } from '@/components';
import { UserPressed360TourEnteredFrom } from '@/core/analytics/plan/enums';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { getListingImageAndVideos } from '@/domain/listings/getListingImageAndVideos';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/mapListingTypeToTrackingProperty';
import { GalleryEntrance } from './GalleryEntrance';
import { GalleryOverlay } from './GalleryOverlay';
import { GallerySlide } from './GallerySlide';
import { ListingSameDayFloatingBanner } from './ListingSameDayFloatingBanner';

/** Slides are drawn, and so loaded, only just before they come into view. */
const WINDOW = 2;
/** Here the tour's button would cover the page dots. */
const NARROW = 360;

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
            keyExtractor: (_, index) => String(index),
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

const styles = StyleSheet.create({
  water: { overflow: 'hidden', backgroundColor: colors['accent-100'] },
  pages: { backgroundColor: colors.transparent },
  logo: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['background-accent'] },
  tour: { position: 'absolute', right: horizontalSpacing.midLarge, bottom: verticalSpacing.medium },
  aboveDots: { bottom: verticalSpacing.huge },
});
