/*
 * Shows a sentence about earnings above a bar that marks where other listings stand. The tier goes
 * to buildText for the words and to rateEarnings for the bar's progress and both colours. LEGEND
 * feeds the markers on the bar as well as the dots and captions below it, so the two stay in step.
 */
import { colors, presets, radius, Text, textPresets } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ProgressBar } from '@/components/indicators/marked/ProgressBar';
import type { GuestTier } from '@/domain/listing-guests/guestDocuments';
import { FooterCard } from '@/screens/App/host/onboarding/FooterCard';
import { buildText } from './buildText';
import { rateEarnings } from './rateEarnings';

/**
 * Positions are on the same scale as the bar's progress. The labels are also React keys, so they
 * must be unique.
 */
const LEGEND = [
  { label: 'Most Lagunexs', position: 50, color: colors['dark-blue'] },
  { label: 'Top 10%', position: 90, color: colors.green },
];

/**
 * Two lines at the normal text size. The card multiplies this by the font scale, so at 1.5 it
 * keeps the height of three unscaled lines.
 */
const SENTENCE_HEIGHT = 2 * textPresets.proxima.subheadline.lineHeight;

type Props = { tier: GuestTier | undefined };

/** What a listing earns that takes so many guests, beside others. Without a tier, only the scale stands. */
export function EarningsCard({ tier }: Props) {
  const { fontScale } = useWindowDimensions();
  // This runs without a tier too, so buildText has to accept undefined and still return its
  // strings.
  const {
    strings: [before, highlight, after],
    isEven,
  } = buildText(tier);
  // Without a tier the bar is at 0, and both colours are undefined, so nothing is overridden.
  const { progress, bar, stress } = tier ? rateEarnings(tier) : { progress: 0 };

  return (
    <FooterCard>
      <Text role="heading" preset="headline" weight="bold">
        Allow more guests for more earnings!
      </Text>
      {/* Room for the longest sentence, so that nothing moves while the host slides. */}
      <Text preset="subheadline" style={{ minHeight: SENTENCE_HEIGHT * fontScale }}>
        {before}
        <Text preset="subheadline" weight={isEven ? undefined : 'bold'} color={stress}>
          {highlight}
        </Text>
        {after}
      </Text>
      {/* The sentence says it. */}
      <View aria-hidden>
        <ProgressBar progress={progress} overrideBarColor={bar} markers={LEGEND} />
        <View style={styles.legend}>
          {LEGEND.map(({ label, color }) => (
            <View key={label} style={styles.entry}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text preset="caption" weight="semibold" color={color}>
                {label}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </FooterCard>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', justifyContent: 'center', gap: presets[4], marginTop: presets[2] },
  entry: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  dot: { width: 8, height: 8, borderRadius: radius.full },
});
