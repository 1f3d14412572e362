import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

const CREST = 'M0 17C22 17 28 3 60 3S92 12 120 12 150 1 180 1s32 11 60 11 28-9 60-9 38 14 60 14v2H0z';

type Props = { fill: string; height?: number; style?: StyleProp<ViewStyle> };

/** Three swells across its whole width, to stand on a surface of the same colour. */
export function WaveCrest({ fill, height = 18, style }: Props) {
  return (
    <View aria-hidden style={[styles.crest, style]}>
      <Svg width="100%" height={height} viewBox="0 0 360 18" preserveAspectRatio="none">
        <Path d={CREST} fill={fill} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  crest: { pointerEvents: 'none' },
});
