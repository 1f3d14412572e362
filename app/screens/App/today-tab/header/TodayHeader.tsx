import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { HeroBackdrop } from './HeroBackdrop';
import { stretch } from './stretch';
import { TodayHeaderContent } from './TodayHeaderContent';
import { useHeroPicture } from './useHeroPicture';
import { useHeroSize } from './useHeroSize';

/** The band at the top of Home. `scrollY` is the page's offset, negative while it is pulled down. */
export function TodayHeader({ scrollY }: { scrollY: Animated.Value }) {
  const { width } = useWindowDimensions();
  const { height } = useHeroSize();
  const picture = useHeroPicture(width, height);

  return (
    // Large letters on a small phone may need more.
    <Animated.View style={{ minHeight: height, transform: stretch(scrollY) }}>
      <HeroBackdrop>
        {!!picture && (
          <ResponsiveImage
            source={picture}
            width={width}
            height={height}
            transparentBackground
            transition={300}
            containerStyle={StyleSheet.absoluteFill}
          />
        )}
      </HeroBackdrop>
      <TodayHeaderContent />
    </Animated.View>
  );
}
