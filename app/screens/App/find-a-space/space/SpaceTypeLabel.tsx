import { Text, Typography } from 'korvane';
import { StyleSheet } from 'react-native';

export const SpaceTypeLabel = ({ name, selected }: { name: string; selected: boolean }) =>
  selected ? (
    <Text preset="subheadline" weight="extrabold" numberOfLines={2} style={styles.label}>
      {name}
    </Text>
  ) : (
    <Typography size="sm" weight="semibold" color="text-secondary" numberOfLines={2} style={styles.label}>
      {name}
    </Typography>
  );

const styles = StyleSheet.create({
  label: { textAlign: 'center' },
});
