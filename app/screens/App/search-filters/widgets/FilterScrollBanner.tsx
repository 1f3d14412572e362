import { colors, Icon, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';

type Props = {
  /** The filter whose choices name the space types. */
  filter?: SearchFilter;
  selectedSpace?: string;
  width: number;
};

/** Says that the space type's own filters follow further down. */
export function FilterScrollBanner({ filter, selectedSpace, width }: Props) {
  const space = filter?.choices.find(({ key }) => key === selectedSpace);

  return (
    <View style={[styles.bar, { width }]}>
      <Icon name="caret-down" width={16} color="white" />
      <Text preset="subheadline-small" weight="bold" color="white" style={styles.words}>
        {`Scroll down for ${space?.label || 'more'} filters`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    // A paler grey does not carry white words.
    backgroundColor: colors['gray-blue'],
  },
  words: { flexShrink: 1 },
});
