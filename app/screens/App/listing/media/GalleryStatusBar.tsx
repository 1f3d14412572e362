import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ScreenStatusBar } from '@/components';

type Props = { galleryHeight: number; scrollY: SharedValue<number> };

/** The clock is white over the pictures' dark edge, and dark once the header is solid. */
export function GalleryStatusBar({ galleryHeight, scrollY }: Props) {
  const [isOverPictures, setOverPictures] = useState(true);
  useAnimatedReaction(
    () => scrollY.get() < 0.9 * galleryHeight,
    (isOver, wasOver) => {
      if (wasOver !== null && isOver !== wasOver) scheduleOnRN(setOverPictures, isOver);
    },
  );

  return <ScreenStatusBar barStyle={isOverPictures ? 'light-content' : 'dark-content'} />;
}
