/*
 * Draws a listing's photo with a wave along its lower edge and a closing cross in the corner. When
 * startAnimation turns true, a dark veil and the "open" sign fade in over the photo together.
 */
import { colors, useReducedMotion } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { CloseCorner } from '@/components/sheet/parts/SheetCross';
import { WaveHandle } from '@/components/sheet/wave/WaveHandle';
import { ListingPhoto } from '@/domain/results/photos/ListingPhoto';

/**
 * Applies from a window height of about 834 on. Below that the share decides: a window of 700
 * gives 252.
 */
const HEIGHT = 300;
/** The largest share of the window's height, so that a low one has room for the question. */
const LARGEST_SHARE = 0.36;
const VEIL_MS = 1000;
const SIGN_MS = 1200;

type Props = {
  /** The address of the listing's photo. */
  image?: string;
  /** Shows the sign "open" over the photo. */
  startAnimation: boolean;
  onClosePress(): void;
};

export function Header({ image, startAnimation, onClosePress }: Props) {
  const { width, height } = useWindowDimensions();
  // With reduced motion the duration is 0, so veil and sign still appear, but at once.
  const isStill = useReducedMotion();
  // Both layers stay mounted at opacity 0, as a transition needs an earlier value to start from.
  // The veil then goes to 0.5 and the sign to 1, finishing 200 ms later.
  const fade = (opacity: number, ms: number) => ({
    opacity: startAnimation ? opacity : 0,
    transitionProperty: 'opacity' as const,
    transitionDuration: isStill ? 0 : ms,
  });

  return (
    <View style={{ height: Math.min(HEIGHT, height * LARGEST_SHARE) }}>
      <View style={styles.photo}>
        <ListingPhoto url={image} width={width} />
        <Animated.View style={[styles.veil, fade(0.5, VEIL_MS)]} />
        <Animated.View aria-hidden={!startAnimation} style={[styles.sign, fade(1, SIGN_MS)]}>
          <LagunexSvg icon="OpenForBusiness" width={220} height={176} />
        </Animated.View>
      </View>
      <View style={styles.shore}>
        <WaveHandle horizontalMargin={0} />
      </View>
      <CloseCorner onPress={onClosePress} />
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { flex: 1, overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors['blackAlpha-full'] },
  sign: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  shore: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
