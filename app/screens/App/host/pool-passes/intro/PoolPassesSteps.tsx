/*
 * Explains how passes work as a numbered list under a heading in capitals. The numbers come from
 * the position in the copy, so the first item gets 1 and reordering the copy renumbers the steps.
 * The texts also serve as keys and must therefore differ.
 */
import { poolPassesIntro, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { CircleBadge } from './CircleBadge';

const { title, items } = poolPassesIntro.howItWorks;

export const PoolPassesSteps = () => (
  <View style={styles.steps}>
    <Typography role="heading" size="sm" weight="bold" letterSpacing={0.8} color="accent-500">
      {title.toUpperCase()}
    </Typography>
    <View role="list" style={styles.steps}>
      {items.map((text, index) => (
        <View key={text} role="listitem" style={styles.step}>
          <CircleBadge>{index + 1}</CircleBadge>
          <Typography style={styles.text}>{text}</Typography>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  steps: { gap: presets[3] },
  step: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[3] },
  // Level with the number beside its first line.
  text: { flex: 1, marginTop: presets[1] },
});
