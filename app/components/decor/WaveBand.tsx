import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { windowWidth } from '@/components/theme/scaling';

const WIDTH = 375;
const HEIGHT = 15;

// Reaches past the foot of the band, so that no seam shows against the colour that it stands on.
const WAVE =
  'M0 8C16 3 30 1.5 47 1.5 80 1.5 92 13 125 13S170 3 200 3s45 10 76 10 42-11 70-11c11 0 20 2 29 6v9H0z';

type Props = { fill?: string; background?: string; flipped?: boolean };

/** Water along the foot of a strip, or, flipped, hanging from its top. */
export function WaveBand({ fill = 'none', background, flipped = false }: Props) {
  return (
    <View aria-hidden testID="waveBand" style={[styles.band, { backgroundColor: background }]}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`} preserveAspectRatio="xMidYMid slice">
        <Path
          d={WAVE}
          fill={fill}
          transform={flipped ? `rotate(180 ${WIDTH / 2} ${HEIGHT / 2})` : undefined}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: Math.round((windowWidth * HEIGHT) / WIDTH), overflow: 'hidden' },
});
