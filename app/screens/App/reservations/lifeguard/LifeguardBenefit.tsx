/*
 * Draws one line of a list of advantages: a small icon with its description beside it.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, verticalSpacing } from '@/components';

type Props = { icon: IconName; description: string };

export const LifeguardBenefit = ({ icon, description }: Props) => (
  <View style={styles.row}>
    <LagunexSvg icon={icon} width={20} height={20} color={colors['accent-500']} />
    <Text preset="subheadline-small" weight="medium" color="secondary" style={styles.words}>
      {description}
    </Text>
  </View>
);

/**
 * `words` takes the width that the icon leaves, so that a long description wraps within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[4], marginTop: verticalSpacing.medium },
  words: { flex: 1 },
});
