/*
 * Holds the place of Home from the moment the launch screen is gone until the page opens. It keeps
 * no state and asks the server nothing; its sizes come from the window, the insets and
 * useHeroSize. The band at the top stands on the same HeroBackdrop as the real header and has the
 * same height, so the wave stays put when the page takes over.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SkeletonLoader, type SkeletonLoaderProps } from '@/components/loader/SkeletonLoader';
import { Spacer } from '@/components/primitives/Spacer';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { HeroBackdrop } from './header/HeroBackdrop';
import { useHeroSize } from './header/useHeroSize';
import { BookingCardSkeleton } from './plans/BookingCardSkeleton';

/**
 * Takes an unscaled width and scales it here, while a Pill is given its width already scaled or as
 * a percentage.
 */
const Title = ({ width }: { width: number }) => (
  <SkeletonLoader width={moderateScale(width)} height={moderateScale(24)} style={styles.title} />
);
/**
 * The caller's style comes last and wins: on the water, onWater replaces the full rounding with
 * moderateScale(24) and adds the white.
 */
const Pill = ({ style, ...rest }: SkeletonLoaderProps) => (
  <SkeletonLoader {...rest} style={[styles.pill, style]} />
);

/** Home before its first answers, in the shape of its first sections. */
export function TodayTabSkeleton() {
  const insets = useSafeAreaInsets();
  // Needed for the two cards at the end. Each is half a window wide, so with the gap and the side
  // padding they run past the edge, like a row that scrolls on.
  const { width } = useWindowDimensions();
  const { height, waveHeight } = useHeroSize();
  // The bottom padding is the sum that TodayHeaderContent uses, so the lowest bar ends where the
  // button will. The blocks are stacked up from there.
  const hero = { height, paddingTop: insets.top, paddingBottom: waveHeight + verticalSpacing.large };

  // `accessible` makes one element of it all, so a screen reader announces a single "Loading" and
  // not each block. The pill sizes below serve as keys too, so they must differ.
  return (
    <View accessible role="progressbar" aria-label="Loading" style={styles.screen}>
      <View style={[styles.hero, hero]}>
        <HeroBackdrop />
        <SkeletonLoader width={moderateScale(200)} height={moderateScale(28)} style={styles.onWater} />
        <Spacer height={5} />
        <SkeletonLoader width={moderateScale(80)} height={moderateScale(28)} style={styles.onWater} />
        <Spacer height={10} />
        <Pill width="100%" height={moderateScale(48)} style={styles.onWater} />
      </View>

      <View style={styles.inset}>
        <Title width={115} />
        <Spacer height={verticalSpacing.massive} />
        <SkeletonLoader width="100%" height={moderateScale(108)} style={styles.card} />
        <Spacer height={2.5 * verticalSpacing.medium} />

        <Title width={210} />
        <Spacer height={10} />
        <View style={styles.pills}>
          {[56, 86, 96].map((size) => (
            <Pill key={size} width={moderateScale(size)} height={moderateScale(34)} />
          ))}
        </View>
        <Spacer height={10} />
        <BookingCardSkeleton />

        <Title width={175} />
        <Spacer height={verticalSpacing.small} />
        <View style={styles.cards}>
          <SkeletonLoader width={width / 2} height={moderateScale(180)} style={styles.card} />
          <SkeletonLoader width={width / 2} height={moderateScale(180)} style={styles.card} />
        </View>
      </View>
    </View>
  );
}

/**
 * Nothing scrolls here, so overflow cuts off what a short phone has no room for.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors['background-primary'] },
  hero: { justifyContent: 'flex-end', paddingHorizontal: horizontalSpacing.midLarge },
  onWater: { borderRadius: moderateScale(24), backgroundColor: colors.white },
  inset: { paddingHorizontal: horizontalSpacing.midLarge },
  title: { borderRadius: moderateScale(4) },
  pill: { borderRadius: radius.full },
  card: { borderRadius: moderateScale(16) },
  pills: { flexDirection: 'row', gap: 5 },
  cards: { flexDirection: 'row', gap: horizontalSpacing.midLarge },
});
