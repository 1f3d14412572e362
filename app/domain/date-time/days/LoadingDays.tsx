/*
 * Shows a row of ten placeholder cards, marked as busy, in the card size, gap and padding of the
 * real strip.
 */
import { radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, SkeletonLoader } from '@/components';
import { BADGE_RISE } from './DayCard';
import { DAY_GAP, DAY_HEIGHT, DAY_LOOKS, type DayGeneration } from './dayLooks';

const PLACES = Array.from({ length: 10 }, (_, place) => place);

const DayLoadingCard = ({ generation }: { generation: DayGeneration }) => (
  <SkeletonLoader width={DAY_LOOKS[generation].width} height={DAY_HEIGHT} style={styles.card} />
);

export const LoadingDays = ({ generation }: { generation: DayGeneration }) => (
  <View aria-busy aria-label="Loading days" style={styles.days}>
    {PLACES.map((place) => (
      <DayLoadingCard key={place} generation={generation} />
    ))}
  </View>
);

/**
 * The top padding matches the room WeekStrip keeps for month badges; without it the cards would
 * drop by 10 points when the days arrive.
 */
const styles = StyleSheet.create({
  card: { borderRadius: radius.md },
  days: {
    flexDirection: 'row',
    gap: DAY_GAP,
    overflow: 'hidden',
    paddingTop: BADGE_RISE,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
