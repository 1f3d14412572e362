/*
 * Shows the intro slides as a paged list, one slide to a window width. The width goes both to
 * usePager as its interval and to the slide itself, so the two have to stay equal or pages would
 * stop between slides. A slide is a title, a row of icons and a picture with a flipped wave laid
 * over its top edge.
 */
import { Image } from 'expo-image';
import { colors, presets, Text } from 'korvane';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LagunexSvg, poolDefaultImage } from '@/components';
import { usePager } from '@/components/pager/usePager';

/**
 * With its top at -1, the wave covers the first 31 points of the picture.
 */
const WAVE_HEIGHT = 32;

export function IntroSwiper() {
  const { width } = useWindowDimensions();
  const { list, listProps } = usePager<(typeof introSlides)[number]>({ interval: width });

  return (
    <Animated.FlatList
      {...listProps}
      ref={list}
      bounces={false}
      overScrollMode="never"
      scrollEventThrottle={32}
      data={introSlides}
      keyExtractor={({ title }) => title}
      renderItem={({ item: { title, icons, picture } }) => (
        <View style={[styles.slide, { width }]}>
          <Text role="heading" preset="title-2" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <View style={styles.icons}>
            {icons.map((icon) => (
              <LagunexSvg key={icon} icon={icon} width={45} height={45} color={colors['accent-500']} />
            ))}
          </View>
          <View aria-hidden>
            <Image source={picture} style={styles.picture} />
            <View style={styles.wave}>
              <LagunexSvg icon="PartnershipWave" width={width} height={WAVE_HEIGHT} />
            </View>
          </View>
        </View>
      )}
    />
  );
}

/**
 * Titles serve as list keys and icon names as keys within a slide, so neither may repeat there.
 */
const introSlides = [
  {
    title: 'Enjoy private local experiences',
    icons: ['Pool', 'Paddle', 'Racquet', 'Hoops'],
    picture: poolDefaultImage,
  },
] as const;

const styles = StyleSheet.create({
  slide: { gap: presets[4], paddingTop: presets[4], backgroundColor: colors.white },
  title: { width: '90%', alignSelf: 'center', textAlign: 'center' },
  icons: { flexDirection: 'row', justifyContent: 'center', gap: presets[4] },
  picture: { width: '100%', aspectRatio: 1.4 },
  // A point higher than the picture, or its edge shows as a hairline.
  wave: { position: 'absolute', top: -1, transform: [{ scaleY: -1 }] },
});
