/*
 * Draws the head of a peeking sheet from one shared value, the sheet's animated index: -1 is
 * closed, 0 peeks and 1 is the next stop up. The fades and the wave's lift follow it on the UI
 * thread, while two flags derived from it redraw the component only when they turn. Nothing here
 * moves the sheet: presses go out through the two callbacks, and the owner's move comes back as a
 * new index.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { colors, Touchable } from 'korvane';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Icon } from '@/components/icon/Icon';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { useIsRaised } from '@/components/sheet/base/useIsRaised';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { WaveCrest } from './WaveCrest';

type Props = {
  animatedIndex: SharedValue<number>;
  text?: string;
  style?: StyleProp<ViewStyle>;
  onOpenPress(): void;
  onClosePress(): void;
};

/** The top of a sheet that peeks: a dark strip with a caption, which gives way to a close cross as it rises. */
export function Handle({ animatedIndex, text, style, onOpenPress, onClosePress }: Props) {
  // Both flags start false, so the strip can be neither pressed nor read out until the sheet has
  // left -1. At 0.25 both are true: the strip is hidden from screen readers though still three
  // quarters opaque, and the cross is mounted.
  const isShown = useIsRaised(animatedIndex, -1);
  const isRaised = useIsRaised(animatedIndex, 0);
  const bandFade = usePeekFade(animatedIndex);
  // The wave climbs 10 points on the way to the peek, -5 at index -0.5, and the clamp holds it
  // there while it fades.
  const waveMotion = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [0, 1], [1, 0], 'clamp'),
    transform: [{ translateY: interpolate(animatedIndex.get(), [-1, 0], [0, -10], 'clamp') }],
  }));
  const crossFade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [0, 1], [0, 1], 'clamp'),
  }));

  // The wave repeats the strip's press, so it stays out of the tab order and away from screen
  // readers. The cross comes last to lie on top, and is mounted only when raised, or it would take
  // presses from the strip while invisible.
  return (
    <View>
      <Animated.View renderToHardwareTextureAndroid style={[styles.band, style, bandFade]}>
        <Touchable
          pressedOpacity={1}
          aria-hidden={isRaised || !isShown}
          disabled={!isShown}
          onPress={onOpenPress}
          style={styles.row}
        >
          <Text preset="h5" weight="medium" color={colors.white} style={styles.caption}>
            {text}
          </Text>
          <Icon icon="bottomWaveArrow" />
        </Touchable>
      </Animated.View>
      <Animated.View aria-hidden style={[styles.wave, waveMotion]}>
        <Pressable tabIndex={-1} onPress={onOpenPress}>
          <WaveCrest fill={colors['accent-950']} height={11} />
        </Pressable>
      </Animated.View>
      {isRaised && (
        <Animated.View style={[styles.cross, crossFade]}>
          <OutlineGlyphIcon
            name="close"
            size={moderateScale(21)}
            color={colors['blackAlpha-45']}
            onPress={onClosePress}
          />
        </Animated.View>
      )}
    </View>
  );
}

/** Carries the strip's colour over the content while the sheet peeks. */
export function WaveCover() {
  // Has to be rendered inside the sheet, whose context supplies the index.
  const fade = usePeekFade(useBottomSheet().animatedIndex);
  return <Animated.View style={[styles.cover, fade]} />;
}

/**
 * Shared by strip and cover so that they fade in step: at index 0.4 both stand at 0.6.
 */
function usePeekFade(animatedIndex: SharedValue<number>) {
  return useAnimatedStyle(() => ({ opacity: interpolate(animatedIndex.get(), [0, 1], [1, 0], 'clamp') }));
}

const styles = StyleSheet.create({
  // The shadow closes the hairline that rounding leaves above the content.
  band: { backgroundColor: colors['accent-950'], boxShadow: `0 1px 0 ${colors['accent-950']}` },
  row: {
    minHeight: 2 * verticalSpacing.large,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: verticalSpacing.large,
    paddingBottom: verticalSpacing.small,
    paddingHorizontal: horizontalSpacing.large,
  },
  caption: { width: '75%' },
  wave: { position: 'absolute', top: 0, left: 0, right: 0 },
  cross: { position: 'absolute', top: verticalSpacing.large, left: horizontalSpacing.large },
  cover: {
    ...StyleSheet.absoluteFill,
    top: -1,
    backgroundColor: colors['accent-950'],
    pointerEvents: 'none',
  },
});
