/*
 * Shows a filter's description with a switch at the end of the row. The switch gets `value` from
 * the parent and passes its toggle straight to `onValueUpdated`, so no state is kept here. The
 * generation picks the text component and the colour of the track.
 */
import { colors, presets, Text, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Switch } from '@/components';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import type { OnOffFilterProps } from './OnOffFilterProps';

type Props = OnOffFilterProps & { generation: SearchGeneration };

export const FilterToggle = ({ generation, filter, value, onValueUpdated }: Props) => (
  <View style={styles.row}>
    {generation === 'v2' ? (
      <Typography size="sm" color="text-secondary" style={styles.words}>
        {filter.description}
      </Typography>
    ) : (
      <Text preset="subheadline" color="secondary" weight="regular" style={styles.words}>
        {filter.description}
      </Text>
    )}
    <Switch
      accessibilityLabel={filter.label}
      value={value}
      onToggle={onValueUpdated}
      trackOnStyle={tracks[generation]}
    />
  </View>
);

/**
 * The words take the width that the switch leaves, which keeps the switch at the far end even
 * after a short description.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
});

/**
 * These are looked up by generation, so a new generation needs an entry here.
 */
const tracks = StyleSheet.create({
  v1: { borderColor: colors['blackAlpha-full'], backgroundColor: colors['blackAlpha-full'] },
  v2: { borderColor: colors['background-accent'], backgroundColor: colors['background-accent'] },
});
