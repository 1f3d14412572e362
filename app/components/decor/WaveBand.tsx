import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

const WIDTH = 375;
const HEIGHT = 15;
const BLEED = 1;

const WAVE =
  'M0 8C16 3 30 1.5 47 1.5 80 1.5 92 13 125 13S170 3 200 3s45 10 76 10 42-11 70-11c11 0 20 2 29 6v9H0z';

type Props = {
  edge: 'top' | 'bottom';
  color?: string;
  /** The band is filled with `color`, and the wave cut out of it in this one. */
  cutOutColor?: string;
};

/** The wavy edge of a section. */
export function WaveBand({ edge, color, cutOutColor }: Props) {
  const height = Math.round((useWindowDimensions().width * HEIGHT) / WIDTH);
  const isCutOut = cutOutColor !== undefined;
  const flipped = isCutOut ? edge === 'top' : edge === 'bottom';
  // Shifted towards the section: an edge that falls between two pixels would show as a hairline.
  const ground = {
    [edge === 'top' ? 'bottom' : 'top']: -BLEED,
    height: isCutOut ? height : 2 * BLEED,
    backgroundColor: color,
  };

  return (
    <View aria-hidden testID="waveBand" style={{ height }}>
      <View style={[styles.ground, ground]} />
      <Svg
        style={styles.wave}
        width="100%"
        height="100%"
        viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
        preserveAspectRatio="xMidYMid slice"
      >
        <Path
          d={WAVE}
          fill={cutOutColor ?? color ?? 'none'}
          transform={flipped ? `rotate(180 ${WIDTH / 2} ${HEIGHT / 2})` : undefined}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', left: 0, right: 0 },
  // Otherwise a browser paints the band over the wave.
  wave: { position: 'relative' },
});
