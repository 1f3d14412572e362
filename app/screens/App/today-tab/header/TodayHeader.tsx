import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { renditionUrl } from '@/components/image/rendition';
import { config } from '@/core/config';
import { FeatureFlags, getFeatureFlagFromList } from '@/core/flags/FeatureFlags';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { storage } from '@/platform/storage';
import { HeroBackdrop } from './HeroBackdrop';
import { stretch } from './stretch';
import { TodayHeaderContent } from './TodayHeaderContent';
import { useHeroSize } from './useHeroSize';

/** The band at the top of Home. `scrollY` is the page's offset, negative while it is pulled down. */
export function TodayHeader({ scrollY }: { scrollY: Animated.Value }) {
  const { width } = useWindowDimensions();
  const { height } = useHeroSize();
  const picture = useHeroPicture(width, height);

  return (
    // Only a minimum: large letters on a small phone need more.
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

const KEY = 'todayHeaderHeroImage';
const address = (file: string) => `${config.LAGUNEX_STATIC_BASE_URL}app/home/${file}`;

/** The season's picture. The last one shown holds its place until the flags and the new picture have come. */
function useHeroPicture(width: number, height: number) {
  const { data, loading } = useQuery(featureFlagsQuery, {
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  const isCold = getFeatureFlagFromList(data?.featureFlagsForUser, FeatureFlags.NIVLO_PASS_UPSELL);
  const due = loading ? undefined : address(isCold ? 'hero-nivlo-cropped.avif' : 'hero-old.png');
  const [last, setLast] = useState<string | null>();

  useEffect(() => {
    storage.getItem(KEY).then(setLast, () => setLast(null));
  }, []);

  useEffect(() => {
    if (!due || last === undefined || last === due) return;
    let isCurrent = true;
    // In the size in which it will be drawn, or it would be fetched a second time.
    Image.prefetch(renditionUrl(due, { width, height })).then(
      (isThere) => {
        if (!isThere || !isCurrent) return;
        setLast(due);
        storage.setItem(KEY, due).catch(() => {});
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [due, last, width, height]);

  // Nothing shows before the last picture is known: the new one would give way to it, and then come back.
  return last === undefined ? undefined : (last ?? due);
}
