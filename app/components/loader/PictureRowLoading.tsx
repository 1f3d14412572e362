import { presets, radius } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SkeletonLoader } from './SkeletonLoader';

type Props = {
  pictureSize: number;
  /** Of the two lines beside the picture. */
  widths: readonly [`${number}%`, `${number}%`];
  style?: StyleProp<ViewStyle>;
};

/** A row of a list that is on its way: a picture, a name, and a line about it. */
export const PictureRowLoading = ({ pictureSize, widths: [name, words], style }: Props) => (
  <View style={[styles.row, style]}>
    <SkeletonLoader width={pictureSize} height={pictureSize} style={styles.round} />
    <View style={styles.lines}>
      <SkeletonLoader width={name} height={18} style={styles.round} />
      <SkeletonLoader width={words} height={14} style={styles.round} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  lines: { flex: 1, gap: presets[2] },
  round: { borderRadius: radius.full },
});
