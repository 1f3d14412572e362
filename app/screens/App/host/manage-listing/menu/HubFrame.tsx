/*
 * Draws the frame around a listing's hub: a hero with picture, title and status on top, and the
 * page's body below it. HubFrame hands its other props on to Hero and turns isLoaded into
 * isAwaited, so one flag decides both the status pill and the side margins of the body.
 * HubSkeleton fills the same frame with placeholder sections and gives it no title or picture.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  horizontalSpacing,
  LagunexSvg,
  moderateScale,
  ResponsiveImage,
  ScreenLayout,
  SkeletonLoader,
  verticalSpacing,
} from '@/components';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { MenuSkeleton } from '@/domain/hosting/menu/MenuSkeleton';
import { getUserFriendlyListingStatus } from '@/domain/listings/getUserFriendlyListingStatus';

/**
 * isAwaited is left out because HubFrame derives it from isLoaded. That is false by default, so a
 * caller who omits it gets no status pill, and a body with margins.
 */
type Props = Omit<ComponentProps<typeof Hero>, 'isAwaited'> & { isLoaded?: boolean; children: ReactNode };

/** The frame of the hub, which is the same while the listing loads and when that fails. */
export const HubFrame = ({ isLoaded = false, children, ...hero }: Props) => (
  <View style={styles.page}>
    <Hero {...hero} isAwaited={!isLoaded} />
    <ScreenLayout
      hideHeader
      preset="fixed"
      barStyle="light-content"
      safeAreaProps={{ edges: ['bottom'] }}
      // The menu reaches from edge to edge, and has margins of its own.
      addHorizontalSpacing={!isLoaded}
    >
      {children}
    </ScreenLayout>
  </View>
);

/**
 * Both the height of the wave and part of the padding beneath the title, so that the text ends
 * above the wave whatever the height.
 */
const SHORE_HEIGHT = 28;

type HeroProps = {
  /** Absent, as is the status, until the listing has arrived. */
  title?: string | null;
  /**
   * A missing status does not hide the pill by itself, isAwaited does.
   */
  status?: number | null;
  /**
   * Without one, the hero shows its accent colour and no shade.
   */
  picture?: string | null;
  isAwaited?: boolean;
};

/** The top of a listing's hub: its picture, which ends in the shore. */
function Hero({ title, status, picture, isAwaited = false }: HeroProps) {
  // The hero reaches up behind the status bar, so its content is pushed down by this inset; the
  // ScreenLayout below it takes care of the bottom edge alone.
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

/** Whether guests can book the listing, as a pill on its picture. */
function Status({ status }: { status: number | null | undefined }) {
  // The colour applies to the dot and the label alike; without one the text keeps that of its
  // preset.
  const { status: label, color } = getUserFriendlyListingStatus(status);
  return (
    <View style={styles.pill}>
      <Text preset="subheadline" weight="bold" style={!!color && { color }}>
        {`● ${label}`}
      </Text>
    </View>
  );
}

/**
 * Two sections, of three and five rows. The counts serve as keys too, so they have to differ.
 */
export const HubSkeleton = () => (
  <HubFrame>
    {[3, 5].map((rows) => (
      <View key={rows} style={styles.section}>
        <SkeletonLoader width="38%" height={24} style={styles.titleSkeleton} />
        <MenuSkeleton rows={rows} />
      </View>
    ))}
  </HubFrame>
);

/**
 * The hero's height is a minimum, so a title of two lines can stretch it. In the back button, an
 * icon of 28 centred in 44 starts 8 in, and the margin of -10 moves it to 2 left of the title's
 * edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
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
  shore: { position: 'absolute', bottom: -1, left: 0, right: 0 },
  pill: {
    paddingHorizontal: horizontalSpacing.small,
    paddingVertical: verticalSpacing.tiny / 2,
    borderRadius: moderateScale(6),
    backgroundColor: colors.white,
  },
  section: { gap: presets[2], paddingTop: presets[3] },
  titleSkeleton: { borderRadius: radius.sm },
});
