/*
 * Draws a card with a heading and one row per tip, each led by a check mark. It takes no props and
 * keeps no state.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { FooterCard } from '@/screens/App/host/onboarding/FooterCard';

/**
 * Each text is also its row's React key, so no two tips may be the same.
 */
const TIPS = ['Clean and tidy space', 'Take horizontal, landscape photos', 'Have great lighting'];

export const PhotoTips = () => (
  <FooterCard>
    <Text weight="semibold">When taking photos, make sure to...</Text>
    {TIPS.map((tip) => (
      <View key={tip} style={styles.tip}>
        <LagunexSvg icon="Check" width={20} height={20} color={colors.white} fill={colors['green-500']} />
        <Text preset="subheadline" style={styles.words}>
          {tip}
        </Text>
      </View>
    ))}
  </FooterCard>
);

/**
 * The flex on the words makes a long tip wrap beside its icon.
 */
const styles = StyleSheet.create({
  tip: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  words: { flex: 1 },
});
