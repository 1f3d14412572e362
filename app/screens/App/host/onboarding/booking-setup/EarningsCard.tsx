/*
 * Shows what a number of guests means for earnings, as a sentence above a bar with two marks.
 * `rateEarnings` turns the chosen tier into the bar's progress and the colours, and `buildText`
 * gives the parts of the sentence. The sentences of all tiers are rendered together and differ in
 * opacity, so another choice swaps which one is seen.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/components/indicators/marked/ProgressBar';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import type { GuestTier } from '@/domain/listing-guests/guestDocuments';
import { FooterCard } from '@/screens/App/host/onboarding/FooterCard';
import { buildText } from './buildText';
import { rateEarnings } from './rateEarnings';

/**
 * The bar's markers and the legend below it share these entries, so their labels and colours
 * agree. The label is also the React key in the legend and has to be unique.
 */
const LEGEND = [
  { label: 'Most Lagunexs', position: 50, color: colors['dark-blue'] },
  { label: 'Top 10%', position: 90, color: colors['green-500'] },
];

type Props = {
  /**
   * `tier` is matched against these by identity, so it must be one of these very objects. With an
   * equal copy, every sentence would stay hidden.
   */
  tiers: readonly GuestTier[];
  /** The tier of the chosen number of guests. Without one, only the empty scale is shown. */
  tier: GuestTier | undefined;
  isLoading: boolean;
};

/** Compares what listings of this guest limit earn with all others. */
export function EarningsCard({ tiers, tier, isLoading }: Props) {
  // Without a tier the bar stands at 0 and gets no colour of its own.
  const { progress, barColor } = tier ? rateEarnings(tier) : { progress: 0 };

  return (
    <FooterCard>
      <Text role="heading" preset="headline" weight="bold">
        Allow more guests for more earnings!
      </Text>
      {/* The sentences of all tiers overlap, so the card is as high as the longest and doesn't move with the slider. */}
      <View style={styles.sentences}>
        {isLoading && <SkeletonLoader width="80%" height={TWO_LINES} style={styles.pending} />}
        {tiers.map((each) => (
          <View
            key={each.id}
            aria-hidden={each !== tier}
            style={[styles.sentence, each !== tier && styles.unseen]}
          >
            <EarningsSentence tier={each} />
          </View>
        ))}
      </View>
      {/* For screen readers, the sentence above says the same. */}
      <View aria-hidden>
        <ProgressBar progress={progress} overrideBarColor={barColor} markers={LEGEND} />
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

/**
 * Declared below its use, which works because it is read during rendering, after the module has
 * run.
 */
const TWO_LINES = 40;

function EarningsSentence({ tier }: { tier: GuestTier }) {
  const { strings, isEven } = buildText(tier);
  // The parts count by position: the middle one is highlighted.
  const [before, highlight, after] = strings;

  return (
    <Text preset="subheadline">
      {before}
      <Text preset="subheadline" weight={isEven ? undefined : 'bold'} color={rateEarnings(tier).textColor}>
        {highlight}
      </Text>
      {after}
    </Text>
  );
}

/**
 * The negative margin cancels a sentence's full width (100% - 100% = 0), so the next one starts at
 * the same left edge.
 */
const styles = StyleSheet.create({
  sentences: { flexDirection: 'row' },
  sentence: { width: '100%', marginRight: '-100%' },
  unseen: { opacity: 0 },
  pending: { borderRadius: radius.sm },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: presets[4],
    marginTop: presets[2],
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  dot: { width: 8, height: 8, borderRadius: radius.full },
});
