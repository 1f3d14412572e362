/*
 * Merges two optional feature lists into one grid with two entries to a row, each an icon and its
 * text. Up to four entries stand alone; a longer list starts cut to four, and a button below opens
 * and closes it. Whether it is open lives in this component's own state.
 */
import { colors, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { ListingOutlineButton } from '@/domain/listings/ListingOutlineButton';
import type { FeatureLists } from './getFeatureLists';

const SHOWN_AT_FIRST = 4;

export function Features({ spaceFeatures, features, combined = false }: FeatureLists) {
  const [isExpanded, setIsExpanded] = useState(false);
  // Blank entries go before anything is counted: two space features and four others, one of them
  // blank, give "Show all 5 features". A null list counts as empty.
  const all = [...(spaceFeatures ?? []), ...(features ?? [])].filter(({ value }) => value);
  // Has to stay below `useState`, as hooks must run on every render.
  if (all.length === 0) return null;

  const invitation = combined ? 'Show all spaces and features' : `Show all ${all.length} features`;

  return (
    <View style={styles.features}>
      <View style={styles.grid}>
        {all.slice(0, isExpanded ? undefined : SHOWN_AT_FIRST).map(({ value, icon }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: both lists may name the same thing
          <View key={place} style={styles.feature}>
            <LagunexSvg icon={icon} width={20} height={20} color={colors['accent-600']} />
            <Text preset="subheadline" style={styles.text}>
              {value}
            </Text>
          </View>
        ))}
      </View>
      {all.length > SHOWN_AT_FIRST && (
        <ListingOutlineButton
          title={isExpanded ? 'Show less' : invitation}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  features: { gap: presets[3] },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[3] },
  feature: { flexDirection: 'row', gap: presets[2], width: '50%', paddingRight: presets[2] },
  text: { flexShrink: 1 },
});
