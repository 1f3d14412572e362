/*
 * Draws one step of the intro as a row, with its icon in a round disc and its three texts beside
 * it. The props are exactly a Step, so an entry of STEPS can be spread into it.
 */
import { colors, Icon, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Step } from './steps';

export const IntroStep = ({ label, title, description, icon }: Step) => (
  <View style={styles.row}>
    <View style={styles.disc}>
      <Icon name={icon} width={30} color="accent-500" />
    </View>
    <View style={styles.words}>
      <Text preset="subheadline-small" weight="bold" color="blue">
        {label}
      </Text>
      <Text preset="headline" weight="semibold">
        {title}
      </Text>
      <Text preset="subheadline" color="secondary">
        {description}
      </Text>
    </View>
  </View>
);

/**
 * The texts take the width that the disc leaves, so a long description wraps instead of running
 * off the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  disc: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1, gap: 2 },
});
