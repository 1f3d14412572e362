/*
 * Lays out a pricing type as an icon in a disc beside its title and subtitle, with a "Recommended"
 * mark where the data asks for it. It handles no presses, so it serves both as the card's heading
 * and inside a pressable row.
 */
import { colors, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { PricingDisplayData } from './pricingTypes';

/**
 * Centered in the disc of 44, this leaves 10 on each side.
 */
const ICON_SIZE = 24;

export function PricingDetails({ displayData }: { displayData?: PricingDisplayData }) {
  // Callers may pass the result of a find, which is undefined when nothing matches.
  if (!displayData) return null;
  const { icon, title, subtitle, isRecommended } = displayData;

  return (
    <View style={styles.details}>
      <View style={styles.disc}>
        <LagunexSvg icon={icon} width={ICON_SIZE} height={ICON_SIZE} color={colors['text-accent']} />
      </View>
      <View style={styles.words}>
        <Text weight="semibold">
          {title}
          {isRecommended && (
            <Text weight="bold" color="blue">
              {' Recommended'}
            </Text>
          )}
        </Text>
        <Text preset="subheadline-small" color="secondary">
          {subtitle}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  details: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1, gap: 2 },
});
