/*
 * Shows a small icon beside one sentence built from text segments, passing the accent colour for
 * the bold ones. The words take the remaining width through `flex: 1`, so a long sentence wraps
 * beside the icon.
 */
import { Icon, type IconName, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SegmentedText, type TextSegment } from '@/domain/hosting/SegmentedText';

type Props = { icon: IconName; description: readonly TextSegment[] };

/** What holds for verified guests. */
export const VerfiedRow = ({ icon, description }: Props) => (
  <View style={styles.row}>
    <Icon name={icon} width={20} color="text-primary" />
    <View style={styles.words}>
      <SegmentedText segments={description} boldColor="text-accent" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  words: { flex: 1 },
});
