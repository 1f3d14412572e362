/*
 * Draws the hub's header in layers: picture, dark shade, content, and a wave across the lower
 * edge. Without a picture, the hero's accent colour is the background. The safe-area inset is
 * padding on the hero, so the picture reaches up behind the status bar while the back button
 * starts below it.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LagunexSvg, ResponsiveImage } from '@/components';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { Status } from './Status';

/**
 * Used twice, as the wave's height and in the content's bottom padding, so that title and status
 * end above the wave.
 */
const SHORE_HEIGHT = 28;

type Props = {
  /** Both are absent until the listing has arrived. */
  title?: string | null;
  status?: number | null;
  picture?: string | null;
  /**
   * HubFrame sets it whenever the listing is not loaded, also after a failure. Status is then left
   * out rather than shown for an unknown value.
   */
  isAwaited?: boolean;
};

/** The top of a listing's hub: its picture, which ends in the shore. */
export function Hero({ title, status, picture, isAwaited = false }: Props) {
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.hero, { paddingTop: top }]}>
      {!!picture && (
        <>
          <ResponsiveImage source={picture} containerStyle={StyleSheet.absoluteFill} />
          <View style={styles.shade} />
        </>
      )}
      <View style={styles.content}>
        <Touchable aria-label="Go back" hitSlop={8} onPress={RootNavigation.goBack} style={styles.back}>
          <StrokeGlyphIcon name="chevron-left" size={28} color={colors.white} />
        </Touchable>
        <Text role="heading" preset="title-1" weight="extrabold" color="white" numberOfLines={2}>
          {title}
        </Text>
        {!isAwaited && <Status status={status} />}
      </View>
      <LagunexSvg icon="TodayWave" width="100%" height={SHORE_HEIGHT} style={styles.shore} />
    </View>
  );
}

/**
 * The back button is 44 wide around an icon of 28, which leaves 8 on each side. The margin of -10
 * therefore puts the icon's box 2 to the left of the title's edge. The hero has a minimum height
 * only, so a title of two lines can make it taller.
 */
const styles = StyleSheet.create({
  hero: { minHeight: '30%', backgroundColor: colors['accent-600'] },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: colors['blackAlpha-45'] },
  content: {
    flexGrow: 1,
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingHorizontal: horizontalSpacing.midLarge,
    gap: presets[1],
    paddingTop: presets[1],
    paddingBottom: SHORE_HEIGHT + presets[1],
  },
  back: { width: 44, height: 44, marginLeft: -10, alignItems: 'center', justifyContent: 'center' },
  // A pixel lower, or the picture shines through below it.
  shore: { position: 'absolute', bottom: -1, left: 0, right: 0 },
});
