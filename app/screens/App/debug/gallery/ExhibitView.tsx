import { colors, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from './Exhibit';

export function ExhibitView({ name, from = 'korvane', use, Demo }: Exhibit) {
  return (
    <View testID={`exhibit-${name}`} style={styles.exhibit}>
      <View>
        <Typography role="heading" variant="title" size="sm">
          {name}
        </Typography>
        <Typography size="xs" weight="semibold" color="text-accent" selectable>
          {from}
        </Typography>
        <Typography size="sm" color="text-secondary">
          {use}
        </Typography>
      </View>
      <Demo />
    </View>
  );
}

const styles = StyleSheet.create({
  exhibit: {
    gap: presets[3],
    paddingHorizontal: presets[3],
    paddingVertical: presets[4],
    borderBottomWidth: 1,
    borderColor: colors['border-secondary'],
  },
});
