import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { GalleryStatusBar } from './GalleryStatusBar';
import { ListingImages } from './ListingImages';

type Props = { imageHeight: number; scrollY: SharedValue<number> };

/** For each point that the page is pulled down. */
const STRETCH = 0.7 / 300;

/** The pictures at the top of the page. They stay at its edge and grow when it is pulled down. */
export function ListingImageGallery({ imageHeight, scrollY }: Props) {
  const { listing } = ListingDetailContext.useListingDetailContext();
  const stretch = useAnimatedStyle(() => {
    const pull = Math.min(0, scrollY.get());
    return { transform: [{ translateY: pull }, { scale: 1 - pull * STRETCH }] };
  });

  return (
    <Animated.View testID="listing-gallery" style={stretch}>
      {!!listing?.id && <GalleryStatusBar galleryHeight={imageHeight} scrollY={scrollY} />}
      <ListingImages imageHeight={imageHeight} />
    </Animated.View>
  );
}
