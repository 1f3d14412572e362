import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LoadingText, SkeletonLoader, verticalSpacing } from '@/components';

type Props = {
  /** Closes the row with a line, as in a list. */
  addDivider?: boolean;
};

export function ConversationMessageSkeleton({ addDivider }: Props) {
  return (
    <View>
      <View style={styles.row}>
        <SkeletonLoader width={40} height={40} style={styles.photo} />
        <View style={styles.lines}>
          <LoadingText loading preset="subheadline" loaderWidth={60} />
          <LoadingText loading preset="subheadline" loaderWidth={185} />
          <LoadingText loading preset="subheadline" loaderWidth={150} />
        </View>
        <LoadingText loading preset="subheadline" loaderWidth={45} />
      </View>
      {addDivider && <SkeletonLoader width="100%" height={1} style={styles.divider} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // As the rows that take their place.
  row: { flexDirection: 'row', gap: presets[3] },
  photo: { borderRadius: radius.full },
  lines: { flex: 1, gap: presets[1] },
  divider: { marginTop: verticalSpacing.medium },
});
