/*
 * Lays out an icon beside a title, with an optional smaller description beneath it. An undefined
 * or empty description adds no second line, because `!!` turns it into `false`, which React Native
 * renders as nothing.
 */
import { Icon, type IconName, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { icon: IconName; title: string; description?: string };

export const InfoRow = ({ icon, title, description }: Props) => (
  <View style={styles.row}>
    <Icon name={icon} width={32} color="background-danger" />
    <View style={styles.words}>
      <Typography weight="semibold">{title}</Typography>
      {!!description && (
        <Typography size="sm" color="text-secondary">
          {description}
        </Typography>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  words: { flex: 1, gap: presets[1], paddingTop: presets[1] },
});
