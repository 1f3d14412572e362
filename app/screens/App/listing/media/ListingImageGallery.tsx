import { useState } from 'react';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ScreenStatusBar } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingImages } from './ListingImages';

type Props = { imageHeight: number; scrollY: SharedValue<number> };

/** How much the pictures grow for each point that the page is pulled down. */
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

type GalleryStatusBarProps = { galleryHeight: number; scrollY: SharedValue<number> };

/** The clock is white over the pictures' dark edge, and dark once the header is solid. */
function GalleryStatusBar({ galleryHeight, scrollY }: GalleryStatusBarProps) {
  const [isOverPictures, setOverPictures] = useState(true);
  useAnimatedReaction(
    () => scrollY.get() < 0.9 * galleryHeight,
    (isOver, wasOver) => {
      if (wasOver !== null && isOver !== wasOver) scheduleOnRN(setOverPictures, isOver);
    },
  );

  return <ScreenStatusBar barStyle={isOverPictures ? 'light-content' : 'dark-content'} />;
}
