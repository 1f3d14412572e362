/*
 * Draws a tinted card with a title, a line of text and one full-width button that hands its press
 * to the caller. An alarming card gains an alert icon before the title and a red ground.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, LagunexSvg } from '@/components';
import type { NextStep } from './describeNextStep';

type Props = NextStep & { onPress(): void };

export const NextStepCard = ({ title, text, button, isAlarming = false, onPress }: Props) => (
  <View style={[styles.card, isAlarming && styles.alarming]}>
    <View style={styles.heading}>
      {isAlarming && <LagunexSvg icon="Alert" width={20} height={20} color={colors.red} />}
      <Text preset="headline" style={styles.title}>
        {title}
      </Text>
    </View>
    <Text preset="subheadline" color="secondary">
      {text}
    </Text>
    <Button preset="fullWidthBlue" text={button} onPress={onPress} style={styles.button} />
  </View>
);

/**
 * The alarming style holds only a background and is applied after the card style, so it overrides
 * that one colour. The title may shrink, which lets long words wrap beside the icon.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[1],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  alarming: { backgroundColor: colors['red-100'] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flexShrink: 1 },
  button: { marginTop: 12 },
});
