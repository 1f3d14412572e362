/*
 * Draws rows of rules in one panel, each with room for an icon, a heading and perhaps a
 * description. A row that brings `onReadMore` gets its description shortened with a link, while
 * the others show theirs in full.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { ReadMoreText } from './ReadMoreText';
import type { TextRow } from './ruleRows';

const ICON = 24;

/**
 * The heading is the key of its row, so no two rows of a list may share one. An empty description
 * is turned into `false`, since React Native takes no bare string inside a `View`.
 */
export const TextList = ({ textList }: { textList: readonly TextRow[] }) => (
  <View style={styles.panel}>
    {textList.map(({ icon, text, description, onReadMore }) => (
      <View key={text} style={styles.row}>
        {/* Keeps its room, so that all the texts begin on one line. */}
        <View style={styles.icon}>
          {icon && <LagunexSvg icon={icon} width={ICON} height={ICON} color={colors['text-primary']} />}
        </View>
        <View style={styles.words}>
          <Text preset="subheadline" weight="semibold">
            {text}
          </Text>
          {!!description &&
            (onReadMore ? (
              <ReadMoreText onReadMore={onReadMore}>{description}</ReadMoreText>
            ) : (
              <Text preset="subheadline" color="secondary">
                {description}
              </Text>
            ))}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  row: { flexDirection: 'row', gap: presets[3] },
  icon: { width: ICON, minHeight: ICON },
  words: { flex: 1, justifyContent: 'center', gap: presets[1] },
});
