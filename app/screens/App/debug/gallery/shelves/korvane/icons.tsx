/*
 * Shows the icon set as one exhibit: samples of width and colour, then a searchable grid of all
 * icon names. The sample arrays feed both the icons and their captions, so the two cannot drift
 * apart. IconFinder keeps only the query as state and works out the matches again on each render.
 */
import { ICON_NAMES, Icon, presets, TextInput, Typography } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

const SIZES = [16, 20, 24, 32, 48];
const COLORS = ['primary', 'tertiary', 'blue', 'green', 'red', 'yellow-600'];

export const icons: Exhibit[] = [
  {
    name: 'Icon',
    use: 'Every pictogram, by name. Test a name from the server with isIconName first.',
    Demo: () => (
      <>
        <Specimen caption={`width ${SIZES.join(', ')}`} row>
          {SIZES.map((size) => (
            <Icon key={size} name="duckie" width={size} />
          ))}
        </Specimen>
        <Specimen caption={`color ${COLORS.join(', ')}`} row>
          {COLORS.map((color) => (
            <Icon key={color} name="duck-two-tone" width={32} color={color} />
          ))}
        </Specimen>
        <IconFinder />
      </>
    ),
  },
];

function IconFinder() {
  const [query, setQuery] = useState('');
  // An empty query splits into one empty string, which every name includes, so the full grid shows
  // at first. A trailing space is harmless for the same reason.
  const words = query.toLowerCase().split(/\s+/);
  // All words must occur, in any order and as parts of words: "tone duck" finds "duck-two-tone".
  // Only the query is lowercased, so matching relies on names in lower case.
  const names = ICON_NAMES.filter((name) => words.every((word) => name.includes(word)));

  // The placeholder counts the whole set, not the matches. Names are selectable so that one can be
  // copied from the grid.
  return (
    <>
      <TextInput
        accessibilityLabel="Filter icons"
        placeholder={`Filter ${ICON_NAMES.length} icons`}
        autoCapitalize="none"
        autoCorrect={false}
        value={query}
        onChangeText={setQuery}
        containerStyle={styles.filter}
      />
      {names.length === 0 && <Typography color="text-secondary">No icon has that in its name.</Typography>}
      <View style={styles.grid}>
        {names.map((name) => (
          <View key={name} style={styles.cell}>
            <Icon name={name} width={32} />
            <Typography selectable size="xxs" color="text-secondary" style={styles.name}>
              {name}
            </Typography>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * Four cells of 25% fill a row exactly. Only rowGap is set, because a gap between columns would
 * push the fourth cell onto the next line; the cells' own padding separates them instead.
 */
const styles = StyleSheet.create({
  filter: { height: 44, paddingVertical: 0 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[3] },
  cell: { alignItems: 'center', gap: presets[1], width: '25%', paddingHorizontal: presets[1] },
  name: { textAlign: 'center' },
});
