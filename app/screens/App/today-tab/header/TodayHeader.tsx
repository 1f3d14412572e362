import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { HERO_HEIGHT } from '@/domain/passes/passLayout';
import { HeroBackdrop } from './HeroBackdrop';
import { stretch } from './stretch';
import { TodayHeaderContent } from './TodayHeaderContent';
import { useHeroPicture } from './useHeroPicture';

/** The band at the top of Home. `scrollY` is the page's offset, negative while it is pulled down. */
export function TodayHeader({ scrollY }: { scrollY: Animated.Value }) {
  const { width } = useWindowDimensions();
  const picture = useHeroPicture(width, HERO_HEIGHT);

  return (
    <Animated.View style={[styles.band, { transform: stretch(scrollY) }]}>
      <HeroBackdrop>
        {!!picture && (
          <ResponsiveImage
            source={picture}
            width={width}
            height={HERO_HEIGHT}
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

const styles = StyleSheet.create({
  // Large letters on a small phone may need more.
  band: { minHeight: HERO_HEIGHT },
});
