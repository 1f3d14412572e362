/*
 * Placeholder for the hours of a day, laid out by HourRows like the real ones and read out as a
 * single progress bar.
 */
import { radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { HourRows } from './HourRows';
import { HOUR_HEIGHT } from './TimeItem';

/**
 * 37 cells make seven full rows and an eighth with two.
 */
const CELLS = Array.from({ length: 37 }, (_, cell) => cell);

export const LoadingHours = () => (
  <View accessible role="progressbar" aria-label="Loading times">
    <HourRows
      items={CELLS}
      draw={(cell) => (
        <View key={cell} style={styles.place}>
          <SkeletonLoader height={HOUR_HEIGHT} style={styles.cell} />
        </View>
      )}
    />
  </View>
);

const styles = StyleSheet.create({ place: { flex: 1 }, cell: { borderRadius: radius.sm } });
